/*
 * Sets up a kitchen level from two text layers of the same size: the first holds the ground and
 * the walls, the second what stands on them. A letter of the second layer is looked up in Things
 * if a resource path is enough, or in Cast if it needs a direction, values of its own or a shift.
 * Goal names the letter of the cube, which lies in a walled room at the top left.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// Three rows of tins, with scorpions behind them, which strike over every wall. A tin in each row lies on its side: one after the other, they are a tunnel to
/// where the scorpions are.
/// </summary>
[Resource("Game_SA_E3_1")]
public sealed class TinAlley : KitchenLevel
{
    /// <summary>
    /// The layers have to be changed together. Every row of tins is open at columns 13 and 14,
    /// counted from 0, and the u in the second layer is at 13, since LyingTin moves itself half a
    /// cell to the right to fill both. The room has no door: one spring, i, is outside its right
    /// wall, and the other, o, is inside, with a wall between it and the cube.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2222222222222222222222
        2222222222222222222222
        22SSSSSSS...........22
        22S....S............22
        22S.S..S............22
        22SSSSSSS...........22
        22..................22
        22...SSSSSSSS..SSSSS22
        22..................22
        22..................22
        22SSSSSSSSSSS..SSS..22
        22..................22
        22..................22
        22..SSSSSSSSS..SSSSS22
        22..................22
        22..................22
        22..................22
        22.*................22
        2211111111111111111122
        2222222222222222222222
        """,
        """
        ......................
        ......................
        ................z.....
        ........i.............
        ...o.?..i.k..K........
        ..........k...........
        .....J................
        .............u........
        ......E.........K.....
        ......................
        .............u........
        ........K.......J.....
        ......................
        .............u........
        ......................
        ......................
        ........mr.@..d.......
        ......................
        ......................
        ......................
        """)
    {
        Marks = "o",
        Theme = Kitchen.Theme with
        {
            Foreground = -0.5f,
            Width = 1.12f,
            Draw = static map => new KitchenModel(map) { HasFruit = true, IsTidy = true, Tiles = (Color.Hex(0x58DCD2), Color.Hex(0x48D0C8)), Joint = Color.Hex(0x8CEEE4), Sun = default },
        },
        Things = new Dictionary<char, string> { ['z'] = "Belongings/Spoon", ['k'] = "Props/LostBlock", ['u'] = "Props/LyingTin" },
    };

    protected override BattleMap Ground => Map;
    protected override char? Goal => '?';

    /// <summary>
    /// A function given to Prop adjusts the thing that was made. The shifts are in metres and are
    /// added to where the cell puts it, so moving a letter in the map keeps them.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0, back: 0.9f),
        ['K'] = Enemy(TankType.E3, BTAILevel.DodgeFire, yaw: 180, hp: 2600, damage: 240, speed: 2),
        ['E'] = Enemy(TankType.E2, BTAILevel.Simple, yaw: 180, hp: 2350, damage: 160),
        ['J'] = Enemy(TankType.E2, BTAILevel.Chasing, yaw: 180, hp: 2350, damage: 160),
        ['i'] = Prop("Devices/Spring/Way", yaw: 270, static spring => spring.Add(new Obstacle { Size = new(BattleMap.CellSize), IsThere = false })), // others would never come out again
        ['o'] = Prop("Devices/Spring/Way", yaw: 180),
        ['m'] = Prop("Props/ToyScorpion", yaw: 0, static scorpion => scorpion.LocalPosition += new Vector3(0.4f, 0, -0.1f)),
        ['r'] = Prop("Props/LemonSlice", yaw: 0, static slice => slice.LocalPosition += new Vector3(6, 0, 0.3f)),
        ['d'] = Prop("Props/DizzyOrange", yaw: 0, static orange => orange.LocalPosition += new Vector3(-0.4f, 0, 0.3f)),
        ['?'] = Cube(),
    };
}

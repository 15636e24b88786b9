/*
 * Describes a level by two character maps, a table of roles and some scenery placed around the
 * player's start. A hit on the Faucet turns the Basin; above 0.3 m of water Adrift carries the
 * cube to the player, and above 0.4 m WetPowder stops a tank's gun and makes hits count more.
 * These components do not call each other but read the water.
 */
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>
/// Scorpions in a castle of sponges. Whoever turns on the tap sees its walls swim away, and their powder gets wet. The cube is inside, and swims to who waits for it.
/// </summary>
[Resource("Game_SA_E6_0")]
public sealed class SpongeCastle : BathLevel
{
    /// <summary>
    /// Small letters are the castle's walls at yaw 0, capitals those at yaw 90, around four E tanks
    /// and the cube.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        SS..............SS
        SS..BB..........SS
        SS..........BB..SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SS..............SS
        SSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSS
        """,
        """
        ..................
        ..................
        ..............K...
        ..................
        .......pypy.......
        ......YE..EP......
        ......P..?.Y......
        ....K.YE..EP......
        .......ypyp.......
        ..................
        ..................
        .....t..@.........
        ..................
        ..................
        ..................
        ..................
        """)
    { Marks = "P", Theme = Bathroom.Theme with { Draw = DrawFloor, Foreground = -1.5f, Width = 1.1f } };

    protected override BattleMap Ground => Map;
    protected override char? Goal => 'E';

    /// <summary>
    /// K tanks get no WetPowder, so high water does not stop their guns as it does those of E.
    /// </summary>
    protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
    {
        ['@'] = Player(yaw: 0),
        ['K'] = Enemy(TankType.T61, BTAILevel.DodgeFire, yaw: 180, hp: 2350, damage: 100),
        ['E'] = With(Enemy(TankType.E3, BTAILevel.Simple, yaw: 180, hp: 3900, damage: 270, speed: 0.5f), static () => new WetPowder()),
        ['p'] = Wall("Pink", yaw: 0),
        ['P'] = Wall("Pink", yaw: 90),
        ['y'] = Wall("Yellow", yaw: 0),
        ['Y'] = Wall("Yellow", yaw: 90),
        ['t'] = Prop(Faucet.Build),
        ['?'] = With(Cube(), static () => new Adrift()),
    };

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        // The basin is not needed here, but Faucet and Adrift look it up in the scene and use it
        // unchecked, so this water must be there before they update.
        scene.Add(Water(isFull: false, change: 5, stay: 22, out _));
        // Scaled by 0.6, the outline's 4 by 3 m become about 2.4 m to each side and 1.8 m ahead.
        scene.Add(new SceneObject("mat", at: Middle('@') + new Vector3(0.3f, 0, 0), scale: new(0.6f)) { Model.Of<ScallopsModel>().Stand() });
        // Placed relative to the start, so it moves along with @ in the map. The obstacle follows
        // DiverModel.Size, but the blind spot has its own numbers and must be adapted by hand.
        scene.Add(new SceneObject("diver", at: Middle('@') + new Vector3(8.6f, 0, 0.8f))
        {
            new Obstacle { Size = DiverModel.Size },
            Lively.Stand<DiverModel>(),
            BlindSpot.Build(at: new(2.7f, 3.2f), size: new(5.5f, 4)),
        });
    }

    /// <summary>Lilac, on which yellow sponge and blue water stand out.</summary>
    static BathroomModel DrawFloor(BattleMap map) => new(map) { Windows = [], Shade = Color.Hex(0x7A30FF), Grout = Color.Hex(0xD8C4FF) };

    static Role Wall(string color, float yaw) => new(Things, () => BattleMap.Draft($"Arenas/Sponge/{color}", yaw));
}

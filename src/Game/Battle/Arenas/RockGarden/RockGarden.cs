using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>A garden for the desk: sand, stones and a rake. Somebody plays in it with two torches and his sister's mirrors, and every five seconds light fences in the mat.</summary>
[Resource("Game_OL_4")]
public sealed class RockGarden : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS..*.......b....*....SS
        SS....................SS
        SS.S...SS......S......SS
        SS......S...b..S.SS...SS
        SS..b..........S.SS.b.SS
        SS....................SS
        """,
        """
        ........................
        ........................
        .......+.............a.
        .........\..../...\.....
        ........................
        .....c..............a...
        .......?...x............
        ...........ZZ........a..
        """)
    {
        Theme = new() { Draw = static map => new RockGardenModel(map), Softness = 1, Leaves = [Color.Hex(0x6E8C4A), Color.Hex(0x86A056)], Table = Color.Hex(0x6B4A36) },
        Things = new Dictionary<char, string> { ['/'] = "Props/Mirror/Slash", ['\\'] = "Props/Mirror/Backslash" },
        Ways = new Dictionary<string, string>
        {
            ["Props/Torch"] =
                """
                ........................
                ........................
                ........................
                ....>...................
                ........................
                ........................
                ........................
                ........................
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;

    /// <summary>It is evening: light shows, and one always sees where the mirrors send it. A frog on a rock beside each start basks in it, and looks at whoever plays.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var torch in scene.FindAllBelow<BunkerTurret>(inactive: true))
            torch.AlwaysShowsWay = true;
        scene.Add(Evening());
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("frog", at: new(side * RockGardenModel.Rock.X, BattleMap.BlockHeight, side * RockGardenModel.Rock.Y), scale: new(1.1f)) { Lively.Stand<FrogModel>(), new Onlooker { Bow = 38 } });
    }

    static Daylight Evening() => new()
    {
        Sun = Color.Hex(0xFFDCB4),
        SunStrength = 2.4f,
        Sky = Color.Hex(0xA8B4E0),
        SkyStrength = 0.75f,
        Haze = Color.Hex(0x4A3A44),
        Zenith = Color.Hex(0x2C2A40),
        Clouds = Color.Hex(0x5A4650),
        CloudShade = 0,
    };
}

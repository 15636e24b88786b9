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
        SS.S..SSS...SS...SS...SS
        SS...............SS...SS
        SS....................SS
        SS....................SS
        """,
        """
        ........................
        ........................
        .......+.............a..
        .........\..............
        ........................
        .....c.?............a...
        ...........x............
        ...........ZZ........a..
        """)
    {
        Theme = new() { Draw = static map => new RockGardenModel(map), Softness = 1, Leaves = [Color.Hex(0x6E8C4A), Color.Hex(0x86A056)], Table = Color.Hex(0x8E6244) },
        Things = new Dictionary<char, string> { ['\\'] = "Props/Mirror/Backslash" },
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

    /// <summary>A frog can't see enough of itself.</summary>
    static readonly Clip Posing = new Clip("posing") { IsEndless = true }
        .Turn(FrogModel.Body, [(0, new(0, 0, -2)), (1.2f, new(0, 0, 3)), (2.4f, new(0, 0, -2))])
        .Turn(FrogModel.Hand, [(0, default), (0.4f, new(0, 0, -10)), (0.8f, default), (1.2f, new(0, 0, -10)), (1.6f, default), (2.4f, default)]);

    /// <summary>It is evening: light shows, and one always sees where the mirrors send it. On the water lily beside each start sits a frog, and in its mirror it is a prince.</summary>
    protected override void Decorate(SceneObject scene)
    {
        foreach (var torch in scene.FindAllBelow<BunkerTurret>(inactive: true))
            torch.AlwaysShowsWay = true;
        scene.Add(Evening());
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("frog", at: new(side * RockGardenModel.Lily.X, BattleMap.BlockHeight, side * RockGardenModel.Lily.Y), turn: new(-40, 180, 0), scale: new(0.84f))
            {
                Lively.Stand<FrogModel>(Posing),
                new Onlooker { Bow = 15 },
            });
    }

    static Daylight Evening() => new()
    {
        Sun = Color.Hex(0xFFEEDC),
        SunStrength = 2.4f,
        Sky = Color.Hex(0xA8B4E0),
        SkyStrength = 0.75f,
        Haze = Color.Hex(0x4A3A44),
        Zenith = Color.Hex(0x2C2A40),
        Clouds = Color.Hex(0x5A4650),
        CloudShade = 0,
    };
}

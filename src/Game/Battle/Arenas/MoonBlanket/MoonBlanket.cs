using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>The light is out, and the blanket is the sky. A flying saucer hovers beside each team, and a spring carries a tank right into the middle.</summary>
[Resource("Game_OL_11")]
public sealed class MoonBlanket : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS.......b............SS
        SS...BB..b..........a.SS
        SS....................SS
        SS.b....BB........a...SS
        SS......BB..b.........SS
        SS.b................a.SS
        """,
        """
        ........................
        ........................
        ...+.........?..........
        ........................
        .......O....c...........
        .......................
        ..........x.............
        ...........ZZ...........
        """)
    {
        Theme = new() { Draw = static map => new MoonBlanketModel(map), Softness = 0.4f, Table = Color.Hex(0x6E5A52) },
        Ways = new Dictionary<string, string>
        {
            ["Devices/Spring/Way"] =
                """
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                ........................
                .....>..................
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;
    protected override BattleSceneType Place => BattleSceneType.Moon;

    /// <summary>On the pillows at both ends lies a planet that looks at whoever plays.</summary>
    protected override void Decorate(SceneObject scene)
    {
        scene.Add(Saucer.Build());
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("planet", at: new(side * 30.8f, BattleMap.BlockHeight + 1.3f, side * 4.7f), scale: new(0.95f)) { Model.Of<PlanetModel>().Stand(), new Onlooker { Bow = 0 } });
        scene.Add(Moonlight());
    }

    /// <summary>It comes through the window, as bright as day.</summary>
    static Daylight Moonlight() => new()
    {
        Sun = Color.Hex(0xFFF2E6),
        SunStrength = 2.7f,
        Sky = Color.Hex(0xCCC8FF),
        SkyStrength = 0.95f,
        Haze = Color.Hex(0x4A3A8C),
        Zenith = Color.Hex(0x2A2060),
        Clouds = Color.Hex(0x4A3A8C),
        CloudShade = 0,
    };
}

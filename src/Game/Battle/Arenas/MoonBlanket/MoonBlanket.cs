using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>The light is out, and the blanket is the sky. A rocket has come down beside each team, and springs carry a tank half across it.</summary>
[Resource("Game_OL_11")]
public sealed class MoonBlanket : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS.......b............SS
        SS...BB..b...........aSS
        SS....................SS
        SS.b....BB..........a.SS
        SS......BB..b.........SS
        SS.b.................aSS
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
                .....>............<.....
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;
    protected override BattleSceneType Place => BattleSceneType.Moon;

    /// <summary>On the pillows at both ends lies a planet that looks at whoever plays.</summary>
    protected override void Decorate(SceneObject scene)
    {
        scene.Add(Rocket.Build());
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("planet", at: new(side * 31.2f, BattleMap.BlockHeight + 1.4f, side * 9.2f), scale: new(0.9f)) { Model.Of<PlanetModel>().Stand(), new Onlooker { Bow = 0 } });
        scene.Add(Moonlight());
    }

    /// <summary>It comes through the window, and from the door a little of the lamp in the hall.</summary>
    static Daylight Moonlight() => new()
    {
        Sun = Color.Hex(0xE2E4FF),
        SunStrength = 2.1f,
        Sky = Color.Hex(0xA4AEE8),
        SkyStrength = 0.85f,
        Bounce = Color.Hex(0xFFC890),
        BounceStrength = 0.3f,
        Haze = Color.Hex(0x2A3158),
        Zenith = Color.Hex(0x141A3C),
        Clouds = Color.Hex(0x2A3560),
        CloudShade = 0,
    };
}

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>The light is out, and the blanket is the moon. Springs carry a tank half across it, right to the foot of the rocket.</summary>
[Resource("Game_OL_11")]
public sealed class MoonBlanket : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS.......b............SS
        SS...BB..b.......B...aSS
        SS...............B....SS
        SS.b....BB....b.....a.SS
        SS......BB.......b....SS
        SS.b.................aSS
        """,
        """
        ........................
        ........................
        ...+.........?..........
        ........................
        .......O....c...........
        .......................
        ..............x.........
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

    /// <summary>Through the window comes moonlight, and from the door a little of the lamp in the hall.</summary>
    protected override void Decorate(SceneObject scene) => scene.Add(new Daylight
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
    });
}

using Game.Devices.Detectors;

namespace Game.Battle.Arenas.UnderSink;

/// <summary>The cupboard under the sink, so narrow that one looks down more steeply. The pipes swallow tanks, and spit them out on the other side.</summary>
[Resource("Game_OL_14")]
public sealed class UnderSink : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        SSSSSSSSSSSSSSSSSSSSSSSS
        SSSSSSSSSSSSSSSSSSSSSSSS
        SS...........B...b....SS
        SS.BBBBBB....B...b..s.SS
        SS...........B........SS
        SS..s.................SS
        SS.....bb......B......SS
        SS.s..................SS
        """,
        """
        ........................
        ........................
        .....+..................
        ..............?.........
        .....c..................
        ....................a...
        ...c.......x............
        .....?...&........a.a...
        """)
    {
        Theme = new() { Draw = static map => new UnderSinkModel(map), Softness = 0, Table = Color.Hex(0xD9D2C4) },
        Ways = new Dictionary<string, string>
        {
            ["Devices/Pipe"] =
                """
                ........................
                ........................
                ........................
                .........>..............
                ........................
                .............v..........
                ..............<.........
                ........................
                """,
        },
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.TeamFight;

    /// <summary>An octopus bathes beside each start, and his child sits on the pipes.</summary>
    protected override void Decorate(SceneObject scene)
    {
        scene.Add(new SceneObject("below") { new RotateCameraRegionX { wantedRotation = 72, simpleBound = new(Ground.Size.X, 100, Ground.Size.Y) } });
        foreach (var turn in new[] { 0, 180 })
            scene.Add(new SceneObject("octopuses", turn: new(0, turn, 0)) { Octopus(at: new(-14.4f, 0, -4.6f), size: 1), Octopus(at: new(-30.8f, 2.4f, -2.9f), size: 0.38f) });

        static SceneObject Octopus(Vector3 at, float size)
        {
            var octopus = Draft("Arenas/Octopus");
            (octopus.LocalPosition, octopus.LocalScale) = (at, new(size));
            return octopus;
        }
    }
}

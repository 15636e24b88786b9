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
        SS..s...bb............SS
        SS.............B......SS
        SS.s..................SS
        """,
        """
        ........................
        ........................
        .....+..................
        ..............?.........
        .....c..................
        ....................a...
        ...c....?..x............
        .........&........a.a...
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

    /// <summary>An octopus brushes his teeth beside each start. One of his arms lies on the end of a pipe.</summary>
    protected override void Decorate(SceneObject scene)
    {
        scene.Add(new SceneObject("below") { new RotateCameraRegionX { wantedRotation = 72, simpleBound = new(Ground.Size.X, 100, Ground.Size.Y) } });
        foreach (var turn in new[] { 0, 180 })
        {
            var octopus = Draft("Arenas/Octopus");
            octopus.LocalPosition = new(-13.1f, 0, -4.2f);
            scene.Add(new SceneObject("bath", turn: new(0, turn, 0)) { octopus });
        }
    }
}

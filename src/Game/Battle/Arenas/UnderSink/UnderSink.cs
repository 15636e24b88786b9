using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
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
        SS.....bb......BBBB...SS
        SS.s..................SS
        """,
        """
        ........................
        ........................
        .....+..................
        ..............?.........
        .....c..................
        .....................a..
        ...c.......x............
        .....?...&.........a.a..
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

    /// <summary>A pipe beside each start has raised its head, and looks at whoever plays.</summary>
    protected override void Decorate(SceneObject scene)
    {
        scene.Add(new SceneObject("below") { new RotateCameraRegionX { wantedRotation = 72, simpleBound = new(Ground.Size.X, 100, Ground.Size.Y) } });
        foreach (var side in new[] { -1, 1 })
            scene.Add(new SceneObject("bent pipe", at: new(side * 18.2f, 0, side * 4.7f))
            {
                new Obstacle { Size = new(5, 3, 4.6f) }, // nobody hides below the head
                new SceneObject("head", at: new(0, 3.1f, 0), turn: new(-66, 90 + side * 90, 0)) { Model.Of<PipeHeadModel>().Stand(), new Onlooker { Bow = 0 } },
            });
    }
}

using Game.Battlefield.Cameras;
using Game.Battlefield.Scenery;
using Game.Garage.Showcase;

namespace Game.Garage.Home;

/// <summary>The place itself: a lawn with the turntable, and the camera before it.</summary>
static class HomeStage
{
    static readonly BattleMap Map = new(
        """
        2222211.....1122222
        2TP2T1...T...1T2PT2
        22T11..P...n..112P2
        2211...........*112
        1P..*....n.......T1
        ..sb......*......b.
        1.T...::::::::..b.1
        ....:::::::::::....
        ...::::::::::::*...
        ..:::::::::::::....
        """);

    static readonly Vector3 StandPlace = new(0, 0, -7);

    /// <param name="stand">What the player turns.</param>
    /// <param name="view">Where the home screen is seen from.</param>
    public static SceneObject Build(out SceneObject stand, out SceneObject view)
    {
        var table = Model.Of<StandModel>().Stand();
        table.LocalPosition = StandPlace;
        stand = table.Part("plate");
        stand.Add(new SceneObject("tanks", at: new(0, StandModel.Height - 0.15f, 0), turn: new(0, 212, 0)) { new ShowSingleTankController() });
        view = new SceneObject("0HomeViewTrans", at: StandPlace + new Vector3(0, 2.35f, -6.6f), turn: new(12.5f, 0, 0));
        return new("stage")
        {
            Map.Build(),
            table,
            view,
            new("camera", at: view.LocalPosition, turn: new(12.5f, 0, 0))
            {
                new Camera { FieldOfView = 33, Miniature = 0.25f },
                new CameraController(),
                new VTransform { duration = 0.5f },
                new VBlur { duration = 0.2f, to = 1.6f },
                new VFov { from = 33, to = 40 },
            },
        };
    }
}

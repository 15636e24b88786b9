using Game.Battlefield.Scenery;
using Game.Presentation.Cameras;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>The place itself: a lawn with the turntable, and the camera before it.</summary>
static class HomeStage
{
    static readonly BattleMap Map = new(
        """
        2211111111122
        2111111111112
        11...........
        .............
        ......n......
        .............
        .............
        ..:::::::::..
        ..:::::::::..
        ..:::::::::..
        """,
        """
        T.P.T.P.T.P.T
        .P.T.*.P.T..P
        .P.........P.
        ...........*.
        .*...........
        ...........*.
        *............
        .............
        .............
        .............
        """);

    static readonly Vector3 StandPlace = new(0, 0, -7);

    static SceneObject Stood(Model model, Vector3 at)
    {
        var thing = model.Stand();
        thing.LocalPosition = at;
        return thing;
    }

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
            new("light") { new Daylight { Haze = Color.Hex(0xCFE6F5), Zenith = Color.Hex(0x5FAEE8), HazeStart = 30 } },
            Stood(new BuntingModel(8.6f, 3.25f), new(0, 0, -2.2f)),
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

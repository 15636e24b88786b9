/*
 * Builds the scenery of the home scene, with the stand for the tanks and the camera that looks at
 * it. Build makes the whole stage once its turntable is ready, while Front gives views a camera
 * place of their own. Both use the same position and tilt, so the camera starts exactly where
 * Front without an offset puts it.
 */
using Game.Battlefield.Scenery;
using Game.Garage.Supplies;
using Game.Presentation.Cameras;
using Game.Showcase;

namespace Game.Garage.Home;

/// <summary>The place itself: a lawn before the doll's house, with the turntable and the camera before it.</summary>
static class HomeStage
{
    /// <summary>
    /// Both drawings have ten rows of thirteen characters.
    /// </summary>
    static readonly BattleMap Map = new(
        """
        2211:::::1122
        2111:::::1112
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
        T.P.......P.T
        .P.T.....T..P
        .P.........P.
        ...........*.
        .*...........
        ...........*.
        *............
        .............
        .............
        .............
        """);

    /// <summary>
    /// Static fields are set in the order they are written, so StandPlace must come before
    /// FrontPlace, which works out to (0, 2.35, -13.6).
    /// </summary>
    static readonly Vector3 StandPlace = new(0, 0, -7), FrontPlace = StandPlace + new Vector3(0, 2.35f, -6.6f), LooksDown = new(12.5f, 0, 0);

    /// <summary>A place for the camera in front of the stand.</summary>
    /// <param name="aside">Metres to the right of it.</param>
    public static SceneObject Front(float aside = 0) => new("0HomeViewTrans", at: FrontPlace + new Vector3(aside, 0, 0), turn: LooksDown);

    /// <summary>
    /// Stand takes no position, so the model is moved after it is made.
    /// </summary>
    static SceneObject Stood(Model model, Vector3 at)
    {
        var thing = model.Stand();
        thing.LocalPosition = at;
        return thing;
    }

    public static SceneObject Build()
    {
        // Not made through Stood, because its plate is needed below.
        var table = Model.Of<StandModel>().Stand();
        table.LocalPosition = StandPlace;
        // The tanks hang on the plate, not on the stage, so their height counts from it and they
        // follow when it moves.
        table.Part("plate").Add(new SceneObject("tanks", at: new(0, StandModel.Height - 0.15f, 0), turn: new(0, 212, 0)) { new ShowSingleTankController(), new TankSprings() });
        // VFov starts from the camera's own FieldOfView of 33; change both together.
        return new("stage")
        {
            Map.Build(),
            new("light") { new Daylight { Haze = Color.Hex(0xCFE6F5), Zenith = Color.Hex(0x5FAEE8), HazeStart = 30 } },
            Stood(Model.Of<PlayhouseModel>(), new(0, 0, 8.5f)),
            Stood(new BuntingModel(8.6f, 3.25f, "WELCOME"), new(0, 0, -2.2f)),
            table,
            SupplyLorry.Build(new(-2.5f, 0, -7.75f), yaw: 208),
            new("camera", at: FrontPlace, turn: LooksDown)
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

using Game.Data.Scenes;
using Game.Presentation.Cameras;
using Game.Showcase;
using Game.Workshop.Blocks;

namespace Game.Workshop.Design;

/// <summary>Where players build their maps.</summary>
[Resource(SceneFacts.DesignScene)]
sealed class ConstructDesignScene : Template
{
    /// <summary>Metres: from there one sees all of a small map, and each of its cells.</summary>
    const float FirstDistance = 18;

    /// <summary>Where the ruler stands, seen from the first cell of a map.</summary>
    static readonly Vector3 Ruler = new(-3, 0, -0.6f);

    /// <summary>Metres from the camera: even a map that one sees whole is in clear air.</summary>
    const float Haze = 90;

    protected override SceneObject Build(string name)
    {
        var (rig, distance) = BuildCamera();
        var target = new SceneObject("target", at: new(10, CMapCommon.RECT_HEIGHT, 2.5f))
        {
            new SwipePinchController { distanceTrans = distance }.As(out var swipe),
            new DesignCamera { Distance = distance },
        };
        rig.Get<SmoothFollow>().Target = target;
        var spectator = Spectator.Build();
        return new(name)
        {
            new("map")
            {
                new("looks") { new BlockViews { Interval = 0 }.As(out var views) },
                new CMapRoot { Views = views }.As(out var root),
                new CMapDesignSceneModule { targetRoot = root, Spectator = spectator.Get<Spectator>(), swipeObject = swipe }.As(out var map),
                new DesignPointer().As(out var pointer),
                new DesignFinger(),
            },
            new DesignSceneController { Map = map, Pointer = pointer },
            new NextScene { Path = SceneFacts.BuiltScene },
            new Photographer(),
            new("daylight") { new Daylight { CloudShade = 0, HazeStart = Haze } },
            new("bench", at: CuttingMat.Middle) { Model.Of<Workbench>().Stand(), Model.Of<CuttingMat>().Stand() },
            FloorRuler.Build(Ruler),
            FirstStep.Build(),
            spectator,
            target,
            rig,
            DesignScreen.Build(map, target),
            new UiObject("at the pointer") { new Canvas(), DesignTag.Build(pointer) }, // over all keys
        };
    }

    static (SceneObject Rig, SceneObject Distance) BuildCamera()
    {
        var rig = Draft("System/CameraRig");
        var (zoom, lean) = (rig.FindBelow<CameraZoom>()!, rig.FindBelow<CameraLean>()!);
        var distance = zoom.Object;
        distance.Remove(zoom); // it hears the wheel, too, and knows how near the player wants to be to his tank
        lean.Object.Remove(lean);
        distance.LocalPosition = new(0, 0, -FirstDistance);
        rig.Get<SmoothFollow>().UseDamp = false;
        return (rig, distance);
    }
}

using Game.Battle.Screens;
using Game.Combat;
using Game.Combat.Driving;
using Game.Combat.Strips;
using Game.Data.Scenes;
using Game.Presentation.Cameras;
using Game.Workshop.Design;

namespace Game.Workshop.Review;

/// <summary>The tools of who judges a map: he looks at it from all sides, and at all of it from above, as its builder does.</summary>
public sealed class CMapReviewHelper : VComponent
{
    /// <summary>Metres to the camera: at least, and for each metre of the map's longer side.</summary>
    const float Usual = 30, PerMetre = 1.2f;

    /// <summary>Metres from the camera: all of a map is in clear air.</summary>
    const float Haze = 120;

    SceneObject? rootDummy;
    SwipePinchController spCtrl = null!;
    SmoothFollow smoothFollow = null!;
    CameraZoom zoom = null!;
    CameraLean lean = null!;
    Vector3 tankCamDistancePos;
    Quaternion tankPitch;
    IDisposable? idle, silent;

    /// <summary>Whether he sees all of the map. Then the keys Q and E turn it, and no skill is used.</summary>
    public bool activate { get; private set; }

    internal IReadOnlyList<KeyMark> TurnMarks { get; init; } = [];

    public static UiObject Build()
    {
        CMapReviewHelper helper = null!;
        var (left, right) = (new KeyMark(""), new KeyMark(""));
        helper = new() { TurnMarks = [left, right] };
        var overview = Tool("eye", 0, helper.OnShowPinchButtonClick, new("M"));
        overview.Add(new Shortcut { Key = Key.M });
        return new("review tools", Anchor.TopLeft, at: new(16, -84), size: new(58, 200))
        {
            helper, new KeepsStripsOff(), overview, Tool("turn_left", 1, helper.OnViewTurnLeftButtonClick, left), Tool("turn_right", 2, helper.OnViewTurnRightButtonClick, right),
        };
    }

    public void OnShowPinchButtonClick()
    {
        if (activate)
            ReturnToTank();
        else
            ShowMap();
        activate = !activate;
        foreach (var (mark, key) in TurnMarks.Zip([Key.Q, Key.E]))
            mark.Name = activate ? Keyboard.LabelOf(key) : "";
    }

    public void OnViewTurnLeftButtonClick() => CameraController.instance?.ViewTurnLeft90();
    public void OnViewTurnRightButtonClick() => CameraController.instance?.ViewTurnRight90();

    protected override void OnStart()
    {
        if (!SceneFacts.Here.IsReview || !PlayerData.Singleton.HasReviewPermission)
            Object.Destroy();
    }

    /// <summary>His tank may have died meanwhile: the one in which he comes back takes the camera.</summary>
    protected override void OnUpdate()
    {
        if (activate && smoothFollow.Target != spCtrl.Object)
            OnShowPinchButtonClick();
    }

    void ShowMap()
    {
        rootDummy ??= FindRig();
        var (map, size) = (CMapGameSceneModule.Instance!.targetRoot,
            new Vector3(CMapGameSceneModule.Instance.targetRoot.boundXZ.x, 0, CMapGameSceneModule.Instance.targetRoot.boundXZ.z) * CMapCommon.RECT_WIDTH);
        (rootDummy.Position, rootDummy.Rotation) = (map.Object.Position, map.Object.Rotation);
        spCtrl.MoveLimitMax = size with { Y = 200 };
        spCtrl.Object.LocalPosition = size / 2;
        spCtrl.Object.SetActive(true);
        (tankCamDistancePos, tankPitch) = (zoom.Object.LocalPosition, lean.Object.LocalRotation);
        zoom.IsEnabled = lean.IsEnabled = smoothFollow.UseDamp = false;
        (zoom.Object.LocalPosition, lean.Object.LocalPosition) = (new(0, 0, -Math.Max(Usual, PerMetre * Math.Max(size.X, size.Z))), default);
        smoothFollow.Target = spCtrl.Object;
        if (BaseCampObject.localCampObject is not NetTankBody tank)
            return;
        tank.JoyStickStop();
        (idle, silent) = (tank.Object.Find<JoyStickController>()?.Hold(), tank.Object.FindBelow<TapTurretController>()?.Hold());
    }

    void ReturnToTank()
    {
        spCtrl.Object.SetActive(false);
        (zoom.Object.LocalPosition, lean.Object.LocalRotation) = (tankCamDistancePos, tankPitch);
        zoom.IsEnabled = lean.IsEnabled = smoothFollow.UseDamp = true;
        BaseCampObject.localCampObject?.SetTargetForCameraFollow();
        idle?.Dispose();
        silent?.Dispose();
    }

    /// <summary>The camera's rig, and what it follows over the map.</summary>
    SceneObject FindRig()
    {
        var camera = CameraController.instance!.Object;
        (smoothFollow, zoom, lean) = (camera.FindAbove<SmoothFollow>()!, camera.FindAbove<CameraZoom>()!, camera.FindAbove<CameraLean>()!);
        spCtrl = new() { distanceTrans = zoom.Object, limitDistance = new(10, 90) };
        return Scene.Active.Add(new SceneObject("RootDummy")
        {
            new("PinchTargetRoot", active: false) { spCtrl, new DesignCamera { Distance = zoom.Object }, new Daylight { HazeStart = Haze } },
        });
    }

    static UiObject Tool(string icon, int place, Action clicked, KeyMark mark) => new(icon, Anchor.Top, at: new(0, -66 * place), size: new(58, 54))
    {
        new Button { Icon = icon, Clicked = clicked },
        new("mark", Anchor.TopRight, at: new(9, 9), size: new(0, 27)) { mark },
    };
}

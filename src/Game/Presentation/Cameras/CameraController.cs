using Game.Data.Scenes;

namespace Game.Presentation.Cameras;

/// <summary>
/// Moves the cameras of a scene, which are on its object or below. Its tweens lie on the same object: <see cref="VTransform"/>, <see cref="VBlur"/>
/// and <see cref="VFov"/>; those that turn the rig lie above. <see cref="CameraRig"/> is a rig as battles have it.
/// </summary>
public sealed partial class CameraController : VComponent
{
    VTransform? camVTransform;
    VBlur? vBlur;
    VFov? vFov;
    SceneObject? startTransform;

    /// <summary>That of the scene; the newest, if there are several.</summary>
    [field: ThreadStatic] public static CameraController? instance { get; private set; }

    /// <summary>Lets the camera glide to a place from where it is.</summary>
    public void GoToTransform(SceneObject anchor) => GoTo(anchor, percent: 0);

    /// <summary>Puts the camera in a place at once.</summary>
    public void GoToTransformImmediatly(SceneObject anchor) => GoTo(anchor, percent: 1);

    /// <summary>Blurs the scene, as behind a menu, or makes it sharp again.</summary>
    public void EnableBlur(bool blur) => (vBlur ??= Object.Get<VBlur>()).Play(blur);

    /// <summary>Widens the view, or narrows it again.</summary>
    public void AnimateFOV(bool show) => (vFov ??= Object.Get<VFov>()).Play(show);

    /// <summary>Lets the player look at a thing from all sides and from near or far, or no more.</summary>
    public void SetFocusMode(bool focus, SceneObject? target)
    {
        var (rotating, zooming) = (VTool_Tank.ForceGetComponent<RotateZoomCameraX>(Object), VTool_Tank.ForceGetComponent<PinchZoom>(Object));
        if (focus)
            rotating.target = zooming.target = target;
        rotating.IsEnabled = zooming.IsEnabled = focus;
    }

    /// <summary>Goes back to where the home screen is seen from. In other scenes it stays.</summary>
    public void Reset()
    {
        if (SceneFacts.Here.IsHome && Scene.FindNamed("0HomeViewTrans") is { } home)
            (Object.Position, Object.Rotation) = (home.Position, home.Rotation);
    }

    protected override void OnCreate()
    {
        instance = this;
        TakeCamera3D();
        CollectCameras();
    }

    protected override void OnLateUpdate()
    {
        MoveByBlows();
        WatchScreen();
        BlendIsolation();
    }

    /// <summary>What shows the interface that stands in the scene has to look the same way.</summary>
    void TakeCamera3D()
    {
        if (Scene.FindNamed("Camera3D") is not { } camera || camera.Parent == Object)
            return;
        camera.SetParent(Object, keepPlace: false);
        (camera.LocalPosition, camera.LocalRotation) = (default, Quaternion.Identity);
    }

    void GoTo(SceneObject anchor, float percent)
    {
        startTransform ??= Scene.Active.Add(new SceneObject("CamStartTransform"));
        (startTransform.Position, startTransform.Rotation) = (Object.Position, Object.Rotation);
        camVTransform ??= Object.Get<VTransform>();
        (camVTransform.from, camVTransform.to) = (startTransform, anchor);
        camVTransform.SetPercent(percent);
        camVTransform.Play(true);
    }
}

namespace Game.Battlefield;

/// <summary>Moves the camera of a scene. Its tweens lie on the same object: <see cref="VTransform"/>, <see cref="VBlur"/> and <see cref="VFov"/>.</summary>
public sealed class CameraController : VComponent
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

    protected override void OnCreate() => instance = this;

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

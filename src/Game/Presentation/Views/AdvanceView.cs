using Game.Presentation.Cameras;

namespace Game.Presentation.Views;

/// <summary>A screen with the scene behind it: when it opens, the camera goes where it looks best. Closing leaves the camera there.</summary>
public class AdvanceView : BaseView
{
    /// <summary>Where the camera goes; it stays where it is, unless given.</summary>
    public SceneObject? camTransform { get; set; }

    /// <summary>Whether it has a say in the blur of the scene, and then whether there is some while it is open.</summary>
    public bool controlBlur { get; set; }

    public bool enableBlur { get; set; }

    /// <summary>Whether it has a say in the camera's angle, and then whether that is wide while it is open.</summary>
    public bool controlFOV { get; init; }

    public bool enableFOV { get; init; }

    public override void PresentView(bool present)
    {
        base.PresentView(present);
        Direct(present, static (camera, place) => camera.GoToTransform(place));
    }

    public override void PresentViewImmediatly(bool present)
    {
        base.PresentViewImmediatly(present);
        Direct(present, static (camera, place) => camera.GoToTransformImmediatly(place));
    }

    void Direct(bool present, Action<CameraController, SceneObject> move)
    {
        if (CameraController.instance.Alive() is not { } camera)
            return;
        if (present && camTransform.Alive() is { } place)
            move(camera, place);
        if (controlBlur)
            camera.EnableBlur(present && enableBlur);
        if (controlFOV)
            camera.AnimateFOV(present && enableFOV);
    }
}

namespace Game.Presentation.Cameras;

/// <summary>
/// The camera of a battle. Its top follows the player's tank and is turned to his team's side, below it the view is tilted, and the camera stands off
/// from there. What moves the camera itself, such as a shake, leaves all that alone.
/// </summary>
[Resource("System/CameraRig")]
public sealed class CameraRig : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new SmoothFollow(),
        new VRotation { duration = 0.5f },
        new VController { disableAfterFinish = false, group = Yaw }.As(out var yaw),
        new("pitch", turn: new(CameraController.ORIGION_ROTATION_X, 0, 0))
        {
            new VRotation { duration = 0.5f, group = Pitch },
            new VController { disableAfterFinish = false, group = Pitch }.As(out var pitch),
            new CameraLean(),
            new("distance")
            {
                new CameraZoom(),
                new("camera")
                {
                    new Camera { Miniature = 0.2f },
                    new CameraDepthTexSetter(),
                    new CameraController { vController = yaw, vVerticalController = pitch },
                    new VTransform { group = Own },
                    new VBlur { group = Own },
                    new VFov { group = Own },
                },
            },
        },
    };

    /// <summary>Each turn is played alone, though one lies below the other.</summary>
    const ushort Yaw = 0, Pitch = 1, Own = 2;
}

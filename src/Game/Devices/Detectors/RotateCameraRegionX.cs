using Game.Presentation.Cameras;

namespace Game.Devices.Detectors;

/// <summary>A box in which the battle is seen more steeply, or less.</summary>
public sealed class RotateCameraRegionX : SimpleTankEnterDetector
{
    /// <summary>How far the camera looks down there, in degrees.</summary>
    public float wantedRotation { get; init; } = 89;

    protected override void OnStart() => Object.Find<ModelView>()?.IsEnabled = false;

    protected override void OnTankEnter(bool enter)
    {
        base.OnTankEnter(enter);
        CameraController.instance?.RootGoToRotationX(enter ? wantedRotation : CameraController.ORIGION_ROTATION_X);
    }
}

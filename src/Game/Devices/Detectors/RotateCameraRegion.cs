using Game.Presentation.Cameras;

namespace Game.Devices.Detectors;

/// <summary>A box in which the battle is seen from another side: the camera turns as its object is turned. It stays so until the tank enters another one.</summary>
public sealed class RotateCameraRegion : SimpleTankEnterDetector
{
    [ThreadStatic] static RotateCameraRegion? currentRotateRegion;

    /// <summary>Those that the tank is in, the first one first.</summary>
    [field: ThreadStatic] static List<RotateCameraRegion> enteredPool => field ??= [];

    /// <summary>Forgets that the tank was here.</summary>
    public void ResetThisRegion()
    {
        enteredPool.Remove(this);
        if (currentRotateRegion == this)
            currentRotateRegion = null;
    }

    protected override void OnStart() => Object.Find<ModelView>()?.IsEnabled = false;
    protected override void OnDestroy() => ResetThisRegion();

    protected override void OnTankEnter(bool enter)
    {
        base.OnTankEnter(enter);
        if (!enter)
        {
            enteredPool.Remove(this);
            if (currentRotateRegion == this && enteredPool is [var first, ..])
                first.GoToMyRotation();
            return;
        }
        if (!enteredPool.Contains(this))
            enteredPool.Add(this);
        if (currentRotateRegion != this)
            GoToMyRotation();
    }

    void GoToMyRotation()
    {
        currentRotateRegion = this;
        CameraController.instance?.RootGoToRotation(Object.Degrees, dontActionOnPlaying: false);
    }
}

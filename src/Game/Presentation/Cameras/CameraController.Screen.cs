namespace Game.Presentation.Cameras;

/// <content>Fits the angle of view to the shape of the screen: on a narrow one, as much is seen to the sides as on a usual one.</content>
public sealed partial class CameraController
{
    /// <summary>Seconds between two looks at the size of the screen.</summary>
    const int CHECK_FOV_INTERVAL = 2;

    /// <summary>Width by height of a usual screen. A hair less than 16 : 9 counts as that.</summary>
    const float UsualAspect = 16 / 9f, LeastUsualAspect = 1.7767777f;

    /// <summary>With the angle that each was written with, in degrees.</summary>
    (Camera Camera, float FieldOfView)[] cams = [];

    Vector2 screenSize;
    float checkFOVTime;

    void CollectCameras()
    {
        cams = [.. Object.FindAllBelow<Camera>(inactive: true).Select(camera => (camera, camera.FieldOfView))];
        FitFieldOfView();
    }

    void WatchScreen()
    {
        checkFOVTime += Time.RealDelta; // players also change it during a pause
        if (checkFOVTime <= CHECK_FOV_INTERVAL)
            return;
        checkFOVTime = 0;
        FitFieldOfView();
    }

    void FitFieldOfView()
    {
        if (screenSize == Screen.Size)
            return;
        screenSize = Screen.Size;
        var aspect = screenSize.X / screenSize.Y;
        foreach (var (camera, usual) in cams)
            camera.FieldOfView = aspect >= LeastUsualAspect ? usual
                : 2 * float.RadiansToDegrees(MathF.Atan(MathF.Tan(float.DegreesToRadians(usual / 2)) * UsualAspect / aspect));
    }
}

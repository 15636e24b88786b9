namespace Game.Presentation.Cameras;

/// <summary>Moves a camera over a map from above: one finger drags the ground along, two bring it nearer. It lies on the rig that the camera hangs on.</summary>
public sealed class SwipePinchController : VComponent
{
    float moveMulti, startFingerDis, startCamDis;

    [ThreadStatic] static bool startSwipe, startPinch;

    /// <summary>Whether the player moves a camera just now.</summary>
    public static bool InCameraControl => startSwipe || startPinch;

    /// <summary>Holds the camera off, along its own z.</summary>
    public required SceneObject distanceTrans { get; init; }

    /// <summary>The corners of the room that the rig keeps to, in its parent.</summary>
    public Vector3 moveLimitMin { get; init; }

    /// <inheritdoc cref="moveLimitMin"/>
    public Vector3 MoveLimitMax
    {
        get;
        set
        {
            field = value;
            if (IsActive)
                CheckAndLimitInRange();
        }
    } = new(50, 50, 40);

    /// <summary>The least and the most metres to the camera.</summary>
    public Vector2 limitDistance { get; init; } = new(10, 50);

    public void CheckAndLimitInRange() => Object.LocalPosition = Vector3.Min(Vector3.Max(Object.LocalPosition, moveLimitMin), MoveLimitMax);

    /// <summary>From now on the ground stays below the finger that drags it.</summary>
    public void UpdateMoveMulti()
    {
        if (Camera.Main is { } camera)
            moveMulti = Distance(camera) * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2)) * 2 / Screen.Size.Y;
    }

    /// <summary>Moves the ground under the pointer, as a finger does, by keys or another button.</summary>
    /// <param name="pixels">To the right and up.</param>
    public void Drag(Vector2 pixels)
    {
        UpdateMoveMulti();
        Pull(pixels);
    }

    protected override void OnStart() => CheckAndLimitInRange();

    protected override void OnEnable()
    {
        Gestures.TouchStarted += BeginSwipe;
        Gestures.TouchHeld += Swipe;
        Gestures.TouchEnded += EndSwipe;
        Gestures.PinchStarted += BeginPinch;
        Gestures.PinchHeld += Pinch;
        Gestures.PinchEnded += EndPinch;
    }

    protected override void OnDisable()
    {
        Gestures.TouchStarted -= BeginSwipe;
        Gestures.TouchHeld -= Swipe;
        Gestures.TouchEnded -= EndSwipe;
        Gestures.PinchStarted -= BeginPinch;
        Gestures.PinchHeld -= Pinch;
        Gestures.PinchEnded -= EndPinch;
        startSwipe = startPinch = false;
    }

    void BeginSwipe(Gesture gesture)
    {
        if (gesture.FingerCount != 1)
            return;
        startSwipe = !VTool_Tank.IfHitUI(gesture.Start);
        if (startSwipe)
            UpdateMoveMulti();
    }

    void Swipe(Gesture gesture)
    {
        startSwipe &= gesture.FingerCount == 1;
        if (startSwipe)
            Pull(gesture.Delta);
    }

    void Pull(Vector2 pixels)
    {
        if (Camera.Main?.Object is not { } camera)
            return;
        var forward = (camera.Forward with { Y = 0 }).Normalised();
        Object.Position -= (forward * pixels.Y + camera.Right * pixels.X) * moveMulti;
        CheckAndLimitInRange();
    }

    void EndSwipe(Gesture gesture) => startSwipe = false;

    void BeginPinch(Gesture gesture)
    {
        startPinch = !VTool_Tank.IfHitUI(gesture.Start);
        if (!startPinch)
            DLoger.L("pinch打到UI", LogLevel.Test);
        (startFingerDis, startCamDis) = (gesture.Distance, Camera.Main is { } camera ? Distance(camera) : 0);
    }

    void Pinch(Gesture gesture)
    {
        if (startPinch && startFingerDis > 0 && gesture.Distance > 0)
            distanceTrans.LocalPosition = new(0, 0, -Math.Clamp(startCamDis * startFingerDis / gesture.Distance, limitDistance.X, limitDistance.Y));
    }

    void EndPinch(Gesture gesture) => startPinch = false;

    float Distance(Camera camera) => Vector3.Distance(Object.Position, camera.Object.Position);
}

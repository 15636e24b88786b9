namespace Game.Presentation.Cameras;

/// <summary>
/// Lets the player look at a thing from all sides: he drags the camera round it. Up and down it goes hard near the end, and swings back from there.
/// See <see cref="CameraController.SetFocusMode"/>.
/// </summary>
public sealed class RotateZoomCameraX : VComponent
{
    /// <summary>Degrees for each pixel that a finger goes: round the thing, and up and down.</summary>
    const float rotateCameraYMulti = 0.3f, rotateMultiply = 0.4f;

    /// <summary>The share of a drag that counts at the very end, before its third power is taken.</summary>
    const float LeastDrag = 0.2f;

    /// <summary>Seconds of the way back.</summary>
    const float duration = 0.6f;

    float springStart, springEnd, currentTime;
    bool startRotate, isSpring;

    public SceneObject? target { get; set; }

    /// <summary>The camera rests between these pitches, in degrees.</summary>
    public float upDegree { get; set; } = 30;

    /// <inheritdoc cref="upDegree"/>
    public float downDegree { get; set; } = 10;

    /// <summary>How far beyond them it can be dragged.</summary>
    public float dumpDegree { get; set; } = 30;

    /// <summary>Whether the camera goes round the thing; else that turns before it.</summary>
    public bool rotateCameraNotTarget { get; set; } = true;

    float MaxDegree => Math.Min(90, upDegree + dumpDegree);
    float MinDegree => Math.Max(-90, downDegree - dumpDegree);

    /// <summary>How much of a drag up or down counts at this pitch: all within the limits, and ever less beyond them.</summary>
    public float DragMultiply(float localRotationX)
    {
        var left = localRotationX > upDegree ? MaxDegree - localRotationX : localRotationX < downDegree ? localRotationX - MinDegree : dumpDegree;
        return MathF.Pow((left + LeastDrag * dumpDegree) / ((1 + LeastDrag) * dumpDegree), 3);
    }

    /// <summary>Begins to swing back, if the camera is beyond a limit.</summary>
    public void CheckSpring()
    {
        springStart = Pitch();
        springEnd = Math.Clamp(springStart, downDegree, upDegree);
        (isSpring, currentTime) = (springStart != springEnd, 0);
    }

    protected override void OnEnable()
    {
        Gestures.TouchStarted += Begin;
        Gestures.TouchHeld += Drag;
        Gestures.TouchEnded += End;
    }

    protected override void OnDisable()
    {
        Gestures.TouchStarted -= Begin;
        Gestures.TouchHeld -= Drag;
        Gestures.TouchEnded -= End;
        startRotate = isSpring = false;
    }

    protected override void OnLateUpdate()
    {
        if (!isSpring || target.Alive() is not { } thing)
            return;
        currentTime += Time.Delta;
        isSpring = currentTime < duration;
        var share = VTool_Tank.SmoothLerp01(Math.Min(1, currentTime / duration));
        Look(thing, float.Lerp(springStart, springEnd, share), Object.LocalDegrees.Y);
    }

    void Begin(Gesture gesture)
    {
        if (gesture.FingerCount == 1)
            (startRotate, isSpring) = (true, false);
    }

    void Drag(Gesture gesture)
    {
        if (!startRotate || target.Alive() is not { } thing)
            return;
        if (gesture.FingerCount > 1)
        {
            End(gesture);
            return;
        }
        var (pitch, round) = (Pitch(), gesture.Delta.X * rotateCameraYMulti);
        if (!rotateCameraNotTarget)
            thing.LocalDegrees -= new Vector3(0, round, 0);
        Look(thing, Math.Clamp(pitch - gesture.Delta.Y * DragMultiply(pitch) * rotateMultiply, MinDegree, MaxDegree),
            Object.LocalDegrees.Y + (rotateCameraNotTarget ? round : 0));
    }

    void End(Gesture gesture)
    {
        if (!startRotate)
            return;
        startRotate = false;
        CheckSpring();
    }

    /// <summary>From -180 to 180.</summary>
    float Pitch() => Object.LocalDegrees.X is var pitch && pitch > 180 ? pitch - 360 : Object.LocalDegrees.X;

    /// <summary>Turns the camera and keeps the thing in the middle, as far away as before.</summary>
    void Look(SceneObject thing, float pitch, float yaw)
    {
        var distance = Vector3.Distance(Object.Position, thing.Position);
        Object.LocalDegrees = new(pitch, yaw, 0);
        Object.Position = thing.Position - Object.Forward * distance;
    }
}

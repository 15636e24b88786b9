namespace Game.Presentation.Cameras;

/// <summary>Brings the camera nearer to a thing or farther away, with two fingers or the wheel. See <see cref="CameraController.SetFocusMode"/>.</summary>
public sealed class PinchZoom : VComponent
{
    /// <summary>Seconds of the way back from where the camera may not stay.</summary>
    const float duration = 1;

    float startFingerDis, startCamDis, startDis, endDis, currentTime;
    bool startPinch, isSpring;

    public SceneObject? target { get; set; }

    /// <summary>Metres between which the camera rests.</summary>
    public float minDis { get; set; } = 5;

    /// <inheritdoc cref="minDis"/>
    public float maxDis { get; set; } = 6;

    /// <summary>How many metres nearer, and farther, it can be held.</summary>
    public float minBufferDis { get; set; } = 1;

    /// <inheritdoc cref="minBufferDis"/>
    public float maxBufferDis { get; set; } = 2;

    protected override void OnEnable()
    {
        Gestures.PinchStarted += Begin;
        Gestures.PinchHeld += Zoom;
        Gestures.PinchEnded += End;
    }

    protected override void OnDisable()
    {
        Gestures.PinchStarted -= Begin;
        Gestures.PinchHeld -= Zoom;
        Gestures.PinchEnded -= End;
        startPinch = isSpring = false;
    }

    protected override void OnUpdate()
    {
        if (!isSpring)
            return;
        currentTime += Time.Delta;
        isSpring = currentTime < duration;
        Stand(float.Lerp(startDis, endDis, VTool_Tank.SmoothLerp01(Math.Min(1, currentTime / duration))));
    }

    void Begin(Gesture gesture)
    {
        startPinch = target.Alive() != null && !VTool_Tank.IfHitUI(gesture.Start, onlyUI2D: true);
        isSpring = false;
        Grip(gesture);
    }

    void Zoom(Gesture gesture)
    {
        if (!startPinch || startFingerDis == 0 || gesture.Distance == 0)
            return;
        var wanted = startCamDis * startFingerDis / gesture.Distance;
        var distance = Math.Clamp(wanted, minDis - minBufferDis, maxDis + maxBufferDis);
        Stand(distance);
        if (distance != wanted)
            Grip(gesture); // it turns round at once
    }

    void End(Gesture gesture)
    {
        if (!startPinch)
            return;
        startPinch = false;
        startDis = Distance();
        endDis = Math.Clamp(startDis, minDis, maxDis);
        (isSpring, currentTime) = (startDis != endDis, 0);
    }

    void Grip(Gesture gesture) => (startFingerDis, startCamDis) = (gesture.Distance, Distance());

    float Distance() => target.Alive() is { } thing ? Vector3.Distance(Object.Position, thing.Position) : 0;

    void Stand(float distance)
    {
        if (target.Alive() is { } thing)
            Object.Position = thing.Position - Object.Forward * distance;
    }
}

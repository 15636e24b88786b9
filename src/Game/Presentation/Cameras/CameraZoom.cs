namespace Game.Presentation.Cameras;

/// <summary>
/// Brings the camera nearer to the tank or farther away: with two fingers, the wheel, or the keys + and -. It lies on the object that holds the camera off,
/// and remembers what the player likes.
/// </summary>
public sealed class CameraZoom : VComponent
{
    /// <summary>Metres from the tank to the camera: at first, and how the player can have it.</summary>
    public const float Usual = 16, Nearest = 10, Farthest = 24;

    const string Liked = "CameraDistance";

    /// <summary>Metres times pixels: what stays the same while two fingers move.</summary>
    float? grip;

    /// <summary>Whoever sets it changes it for this scene alone.</summary>
    public float Distance
    {
        get => -Object.LocalPosition.Z;
        set => Object.LocalPosition = new(0, 0, -Math.Clamp(value, Nearest, Farthest));
    }

    /// <summary>How many times as far off it is in this scene as the player has it elsewhere.</summary>
    public float Width { get; set; } = 1;

    protected override void OnCreate() => Distance = Width * (LocalDBCtrl.HasKey(Liked) ? LocalDBCtrl.GetFloat(Liked) : Usual);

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
    }

    void Begin(Gesture gesture) => grip = VTool_Tank.IfHitUI(gesture.Start, onlyUI2D: true) ? null : Distance * gesture.Distance;

    void Zoom(Gesture gesture)
    {
        if (grip is not { } held || gesture.Distance <= 0)
            return;
        Distance = held / gesture.Distance;
        grip = Distance * gesture.Distance; // at the end of its way it turns round at once
    }

    void End(Gesture gesture)
    {
        if (grip != null)
            LocalDBCtrl.SetFloat(Liked, Distance / Width);
        grip = null;
    }
}

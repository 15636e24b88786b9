namespace Engine.Input;

/// <summary>
/// What the player's fingers mean, told once a frame before the steps; the mouse with its left button down is a finger too.
/// A finger of the user interface is not heard of here, unless <see cref="ReachThrough"/> says so. Whoever has heard a start hears an end.
/// </summary>
public static class Gestures
{
    /// <summary>Seconds of real time within which a second tap makes a double one.</summary>
    public const float DoubleTapTime = 0.3f;

    /// <summary>Whether fingers of the user interface make gestures too.</summary>
    [field: ThreadStatic] public static bool ReachThrough { get; set; }

    [field: ThreadStatic] public static event Action<Gesture>? TouchStarted;

    /// <summary>Comes every frame, whether the finger moves or not.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? TouchHeld;

    /// <summary>Comes before the tap or the swipe that the touch was.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? TouchEnded;

    /// <summary>A short touch; its position is where the finger came down.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? Tapped;

    /// <summary>Comes instead of the second of two quick taps at one place.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? DoubleTapped;

    /// <summary>A finger has left the screen after a quick way.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? Swiped;

    /// <summary>Two fingers are on the screen. They are a pair only while somebody listens to pairs; else each acts for itself.
    /// With one mouse, the wheel and the keys + and - pinch, and with Shift they twist.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? PinchStarted;

    /// <summary>Comes every frame, whether the fingers move or not.</summary>
    [field: ThreadStatic] public static event Action<Gesture>? PinchHeld;

    [field: ThreadStatic] public static event Action<Gesture>? PinchEnded;

    internal static bool ArePinchesHeard => PinchStarted != null || PinchHeld != null || PinchEnded != null;

    internal static void StartTouch(Gesture gesture) => TouchStarted.Tell(gesture);
    internal static void HoldTouch(Gesture gesture) => TouchHeld.Tell(gesture);
    internal static void EndTouch(Gesture gesture) => TouchEnded.Tell(gesture);
    internal static void Tap(Gesture gesture, bool isDouble) => (isDouble ? DoubleTapped : Tapped).Tell(gesture);
    internal static void Swipe(Gesture gesture) => Swiped.Tell(gesture);
    internal static void StartPinch(Gesture gesture) => PinchStarted.Tell(gesture);
    internal static void HoldPinch(Gesture gesture) => PinchHeld.Tell(gesture);
    internal static void EndPinch(Gesture gesture) => PinchEnded.Tell(gesture);
}

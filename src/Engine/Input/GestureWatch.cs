/*
 * Turns the touches of a frame into calls on Gestures. An unclaimed press enters the list of free
 * fingers; after that, Follow reports it as held, or removes it, reports its end and lets Judge
 * choose between tap, swipe and neither. The pair watch reads the same list afterwards, so a
 * finger lifted in this frame ends its pair in this frame too.
 */
namespace Engine.Input;

/// <summary>Makes gestures of one application's touches. Lengths are shares of the screen's height.</summary>
sealed class GestureWatch
{
    const float LongestTap = 0.5f, TapDrift = 0.025f;

    /// <summary>Who clicks while the mouse flies means a click, not a swipe.</summary>
    const float LongestClick = 0.12f, ClickDrift = 0.15f;

    const float LongestSwipe = 1, ShortestWay = 0.08f;

    /// <summary>How far from the first tap the second may be to make a double one.</summary>
    const float DoubleTapDrift = 0.1f;

    readonly List<Touch> free = [];
    readonly PairWatch pair = new();
    readonly WheelPinch wheel = new();
    (double Time, Vector2 At)? lastTap;

    public void Watch()
    {
        foreach (var touch in InputDevices.Touches)
            if (free.Contains(touch))
                Follow(touch);
            else if (touch is { Phase: TouchPhase.Pressed, IsClaimed: false })
            {
                // Added before it is described, so that FingerCount includes the new finger.
                free.Add(touch);
                Gestures.StartTouch(Describe(touch));
            }
        pair.Watch(free);
        wheel.Watch();
    }

    void Follow(Touch touch)
    {
        var gesture = Describe(touch);
        if (touch is { Phase: TouchPhase.Held, IsClaimed: false })
        {
            Gestures.HoldTouch(gesture);
            return;
        }
        // A finger claimed while it is down also ends here, but is not judged.
        free.Remove(touch);
        Gestures.EndTouch(gesture);
        if (touch is { IsClaimed: false, WasPaired: false })
            Judge(gesture, touch.PressedAt);
    }

    void Judge(Gesture gesture, double pressedAt)
    {
        var seconds = Time.RealNow - pressedAt;
        var way = Share(gesture.Start, gesture.Position);
        // On a screen 1000 pixels high, 100 pixels in 0.1 s are a click, though long enough for a
        // swipe, because this is asked first; 50 pixels in 0.3 s are neither.
        if (seconds <= LongestTap && way <= TapDrift || seconds <= LongestClick && way <= ClickDrift)
        {
            // The pause runs from the end of the first tap to the press of the second.
            var isDouble = lastTap is { } last && pressedAt - last.Time <= Gestures.DoubleTapTime && Share(last.At, gesture.Start) <= DoubleTapDrift;
            // Forgotten after a double tap, so a third quick tap counts as a first one.
            lastTap = isDouble ? null : (Time.RealNow, gesture.Start);
            Gestures.Tap(gesture with { Position = gesture.Start }, isDouble);
        }
        else if (seconds <= LongestSwipe && way >= ShortestWay)
            Gestures.Swipe(gesture);
    }

    Gesture Describe(Touch touch) =>
        new() { Finger = touch.Finger, Start = touch.Start, Position = touch.Position, Delta = touch.Delta, FingerCount = free.Count };

    static float Share(Vector2 one, Vector2 other) => Vector2.Distance(one, other) / Screen.Size.Y;
}

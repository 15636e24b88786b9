namespace Engine.Input;

/// <summary>Lets the wheel, or the keys + and -, stand in for two fingers around the pointer. They move softly, as fingers do.</summary>
sealed class WheelPinch
{
    /// <summary>By how much a step of the wheel spreads the fingers, and by how many degrees it turns them with Shift.</summary>
    const float Growth = 1.15f, Turn = 15;

    /// <summary>The steps of the wheel that a held key makes in a second.</summary>
    const float KeySpeed = 10;

    /// <summary>Seconds: the fingers follow in the first and leave the screen after the second.</summary>
    const float Lag = 0.05f, Patience = 0.3f;

    bool isOn;
    Gesture last;
    float distance, turn;
    double endsAt;

    public void Watch()
    {
        var steps = InputDevices.Wheel + (Sign(Key.Equal) - Sign(Key.Minus)) * KeySpeed * Time.RealDelta;
        if (isOn)
            Go(steps);
        else if (steps != 0 && Gestures.ArePinchesHeard)
        {
            isOn = true;
            (distance, turn) = (Screen.Size.Y / 4, 0);
            last = new() { Start = InputDevices.Pointer, Position = InputDevices.Pointer, FingerCount = 2, Distance = distance };
            Aim(steps);
            Gestures.StartPinch(last);
        }
    }

    void Go(float steps)
    {
        Aim(steps);
        var isOver = Time.RealNow >= endsAt;
        var share = isOver ? 1 : 1 - MathF.Exp(-Time.RealDelta / Lag);
        last = last with { Distance = float.Lerp(last.Distance, distance, share), Twist = turn * share };
        turn -= last.Twist;
        Gestures.HoldPinch(last);
        if (!isOver)
            return;
        isOn = false;
        Gestures.EndPinch(last with { Twist = 0 });
    }

    void Aim(float steps)
    {
        if (steps == 0)
            return;
        endsAt = Time.RealNow + Patience;
        if (InputDevices.IsHeld(Key.Shift))
            turn += steps * Turn;
        else
            distance *= MathF.Pow(Growth, steps);
    }

    static int Sign(Key key) => GameKeys.IsHeld(key) ? 1 : 0;
}

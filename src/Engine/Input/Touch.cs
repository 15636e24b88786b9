namespace Engine.Input;

public enum TouchPhase : byte { Pressed, Held, Released }

/// <summary>A finger on the screen, or the mouse with its left button down (finger 0). It is listed from the frame in which it comes
/// to the frame in which it goes. Places are pixels from the lower left corner.</summary>
public sealed class Touch
{
    public int Finger { get; internal init; }
    public TouchPhase Phase { get; internal set; }
    public Vector2 Start { get; internal init; }
    public Vector2 Position { get; internal set; }

    /// <summary>The way since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Real time, as <see cref="Time.RealNow"/>.</summary>
    public double PressedAt { get; internal init; }
}

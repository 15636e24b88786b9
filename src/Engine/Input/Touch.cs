namespace Engine.Input;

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

    /// <summary>Whether the user interface has taken this finger.</summary>
    public bool IsClaimed { get; private set; }

    /// <summary>Whether it has made a pair with another one: then it is no tap and no swipe any more.</summary>
    internal bool WasPaired { get; set; }

    /// <summary>"This finger is mine": from now on it is part of no gesture, until it leaves the screen.
    /// Call it while <see cref="Application.Pointing"/>, and the game hears nothing of the finger at all.</summary>
    public void Claim() => IsClaimed = true;
}

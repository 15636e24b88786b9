namespace Engine.Drawing;

/// <summary>The picture that the player looks at, in pixels. A window keeps it up to date; without one it has the usual size.</summary>
public static class Screen
{
    public static readonly Vector2 UsualSize = new(1280, 720);

    [ThreadStatic] static Vector2? given;
    [ThreadStatic] static int? givenRate;
    [ThreadStatic] static Quality? wanted;
    [ThreadStatic] static bool hasGaps;

    /// <summary>While the window is minimised, and has none, it is still the last one.</summary>
    public static Vector2 Size { get => given ?? UsualSize; set => given = value.X > 0 && value.Y > 0 ? value : Size; }

    /// <summary>How many pictures the screen can show in a second.</summary>
    public static int RefreshRate { get => givenRate ?? 60; set => givenRate = value; }

    /// <summary>Whether the window is to fill its monitor. It follows with the next frame.</summary>
    [field: ThreadStatic] public static bool IsFull { get; set; }

    /// <summary>Whether there is a window. Without one, as on a battle server, nothing need be made that is only looked at.</summary>
    public static bool IsWatched => given != null;

    /// <summary>Whether the last picture had everything in it. It has not while models that nobody has seen before are still being made.</summary>
    public static bool IsWhole { get => !hasGaps; set => hasGaps = !value; }

    /// <summary>May change at any time, while playing too. Of what is no quality, such as a damaged setting, it takes the nearest.</summary>
    public static Quality Quality { get => wanted ?? Quality.High; set => wanted = (Quality)Math.Clamp((int)value, (int)Quality.Low, (int)Quality.High); }
}

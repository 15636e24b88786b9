namespace Engine.Animation;

/// <summary>How something gets from 0 to 1 while time does.</summary>
public static class Ease
{
    public static float Linear(float part) => part;

    /// <summary>Sets out gently and arrives gently.</summary>
    public static float Smooth(float part) => part * part * (3 - 2 * part);

    /// <summary>Gathers speed.</summary>
    public static float In(float part) => part * part;

    /// <summary>Arrives gently.</summary>
    public static float Out(float part) => part * (2 - part);

    /// <summary>Goes a tenth too far and comes back, as if on a spring.</summary>
    public static float Spring(float part) => 1 + (2.7f * (part - 1) + 1.7f) * (part - 1) * (part - 1);

    /// <summary>Drops and bounces twice.</summary>
    public static float Bounce(float part) => part switch
    {
        < 0.5f => 4 * part * part,
        < 0.8f => 1 - 0.25f + 11.1f * (part - 0.65f) * (part - 0.65f),
        _ => 1 - 0.06f + 6 * (part - 0.9f) * (part - 0.9f),
    };

    /// <summary>Waits, and is there at the end.</summary>
    public static float Jump(float part) => part < 1 ? 0 : 1;

    /// <summary>The smooth way from 0 to 1 between two values of anything.</summary>
    public static float Between(float from, float to, float value) => Smooth(Math.Clamp((value - from) / (to - from), 0, 1));
}

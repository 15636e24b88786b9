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

    /// <summary>The smooth way from 0 to 1 between two values of anything.</summary>
    public static float Between(float from, float to, float value) => Smooth(Math.Clamp((value - from) / (to - from), 0, 1));
}

namespace Engine;

/// <summary>All luck of the game comes from here, so that a test can decide it.</summary>
public static class Chance
{
    /// <summary>Gives numbers from 0 to 1. Set it to <c>() => 0.5</c>, or to <c>new Random(7).NextDouble</c> for the same game each time.</summary>
    [field: ThreadStatic] public static Func<double> Source { get => field ??= Draw; set; }

    /// <summary>From 0 to 1, each as likely as the others, both ends included.</summary>
    public static float Next() => (float)Source();

    /// <summary>Both ends included.</summary>
    public static float Between(float least, float most) => (float)(least + (most - least) * Source());

    /// <summary>A whole number, both ends included.</summary>
    public static int Between(int least, int most) => (int)Math.Min(most, Math.Floor(least + (most - least + 1.0) * Source()));

    public static T Of<T>(IReadOnlyList<T> choices) => choices[Between(0, choices.Count - 1)];

    static double Draw() => Random.Shared.NextInt64((1L << 53) + 1) / (double)(1L << 53);
}

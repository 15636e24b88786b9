namespace Game.Tanks.T101;

/// <summary>How the giant and the mouse move.</summary>
static class T101Clips
{
    /// <summary>How high the deck is, in metres: it crouches, leaps up, and trembles until it lies still.</summary>
    static readonly (float Time, float Height)[] Leap =
        [(0, 0), (0.14f, -0.1f), (0.3f, -0.12f), (0.4f, 0.95f), (0.54f, 0.12f), (0.64f, 0.42f), (0.73f, -0.05f), (0.8f, 0.12f), (0.9f, 0)];

    /// <summary>The mouse takes part in it, and its ears come after.</summary>
    public static readonly Clip Kick = new Clip("kick")
        .Move("deck", Lift(0))
        .Move("turret", Lift(0.02f))
        .Scale("springs", [.. Leap.Select(key => (key.Time, new Vector3(1, 1 + key.Height / T101Model.SpringHeight, 1)))])
        .Scale("turret", [(0, Vector3.One), (0.14f, new(1.07f, 0.78f, 1.07f)), (0.3f, new(1.09f, 0.72f, 1.09f)), (0.38f, new(0.93f, 1.22f, 0.93f)),
            (0.46f, Vector3.One), (0.55f, new(1.06f, 0.84f, 1.06f)), (0.66f, new(0.98f, 1.05f, 0.98f)), (0.8f, Vector3.One)])
        .Turn("ears", [(0, default), (0.2f, new(-26, 0, 0)), (0.32f, new(-30, 0, 0)), (0.42f, new(-70, 0, 0)), (0.54f, new(34, 0, 0)), (0.66f, new(-26, 0, 0)),
            (0.78f, new(12, 0, 0)), (0.9f, default)]);

    /// <summary>Ears back, tail up: it is about to run up a wall.</summary>
    public static readonly Clip Ears = new Clip("ears")
        .Turn("ears", [(0, default), (0.14f, new(16, 0, 0)), (0.32f, new(-62, 0, 0)), (0.4f, new(-54, 0, 0))])
        .Turn("tail", [(0.1f, default), (0.34f, new(-46, 0, 0)), (0.4f, new(-38, 0, 0))])
        .Show("field", (0, false), (0.3f, true));

    /// <summary>The mouse crouches, stretches, and draws its gun in.</summary>
    public static readonly Clip LetOut = new Clip("let out")
        .Scale("gun", [(0, Vector3.One), (0.3f, new(1, 1, 0.62f))], Ease.Spring)
        .Turn("ears", [(0, new(-50, 0, 0)), (0.2f, new(-60, 0, 0)), (0.4f, new(14, 0, 0)), (0.5f, default)])
        .Show("gun 2", (0, false));

    /// <param name="late">Seconds by which something comes after the deck while it is in the air.</param>
    static (float, Vector3)[] Lift(float late) => [.. Leap.Select((key, i) => (key.Time + (i is > 3 and < 8 ? late : 0), new Vector3(0, key.Height, 0)))];
}

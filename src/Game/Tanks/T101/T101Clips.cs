namespace Game.Tanks.T101;

/// <summary>How the giant and the mouse move.</summary>
static class T101Clips
{
    /// <summary>The deck crouches, leaps up on its springs, and trembles until it lies still.</summary>
    public static readonly Clip Kick = new Clip("kick")
        .Move("deck", [(0, default), (0.26f, new(0, -0.08f, 0)), (0.38f, new(0, 0.5f, 0)), (0.52f, new(0, 0.1f, 0)), (0.64f, new(0, 0.24f, 0)), (0.76f, new(0, -0.03f, 0)), (0.9f, default)])
        .Move("turret", [(0, default), (0.26f, new(0, -0.08f, 0)), (0.38f, new(0, 0.52f, 0)), (0.56f, new(0, 0.14f, 0)), (0.66f, new(0, 0.24f, 0)), (0.78f, new(0, -0.02f, 0)), (0.9f, default)]);

    /// <summary>The mouse crouches, stretches, and draws its gun in.</summary>
    public static readonly Clip LetOut = new Clip("let out")
        .Scale("gun", [(0, Vector3.One), (0.3f, new(1, 1, 0.62f))], Ease.Spring)
        .Turn("ears", [(0, new(-50, 0, 0)), (0.2f, new(-60, 0, 0)), (0.4f, new(14, 0, 0)), (0.5f, default)])
        .Show("gun 2", (0, false));
}

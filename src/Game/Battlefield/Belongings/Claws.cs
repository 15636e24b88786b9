namespace Game.Battlefield.Belongings;

/// <summary>What crabs and scorpions pinch with.</summary>
static class Claws
{
    /// <summary>An open claw, three metres long along y, with its thumb towards -x. The wrist is at the pen.</summary>
    /// <param name="tip">The radius of its ends, in metres: those of babies are round.</param>
    public static void Claw(this Pen pen, Paint shell, float tip = 0.1f)
    {
        pen.In(shell).Bolster(20, (default, 0.72f), (new(0.55f, 0.9f, 0), 0.82f), (new(0.6f, 1.9f, 0), 0.5f), (new(0.15f, 2.7f, 0), tip));
        pen.In(shell).Bolster(16, (default, 0.7f), (new(-0.75f, 0.75f, 0), 0.5f), (new(-0.95f, 1.5f, 0), 0.34f), (new(-0.6f, 2.2f, 0), 0.8f * tip));
    }
}

namespace Game.Battle.Chapters.E3;

/// <summary>What one wears in the ring.</summary>
static class BoxingGloves
{
    static readonly Paint Leather = new(0xFF4FA0, 0.45f, glow: 0.3f), Cuff = new(0xFFFFFF, 0.2f, glow: 0.35f);

    /// <summary>Almost four metres long, with its wrist at the pen. It hits along y.</summary>
    public static void BoxingGlove(this Pen pen)
    {
        pen.In(Cuff).Lathe(28, (0.7f, -0.1f), (1.02f, 0), (1.05f, 0.6f), (0.8f, 0.7f));
        pen.In(Leather).Bolster(28, (new(0, 1.3f, 0), 1.1f), (new(0, 2.3f, 0), 1.4f));
        pen.In(Leather).Bolster(16, (new(0.9f, 1, 0.6f), 0.5f), (new(1.1f, 2.1f, 0.9f), 0.55f));
    }
}

namespace Game.Battle.Chapters.E1;

/// <summary>What the <see cref="StrandedDonkey"/> was taking to market.</summary>
static class Carrots
{
    static readonly Paint Skin = new(0xFF9226, 0.1f, glow: 0.26f), Leaf = new(0x3DB83A, 0.05f, glow: 0.2f);

    /// <summary>One that begins at the pen, with its leaves behind it and its tip along y, three metres away.</summary>
    public static void Carrot(this Pen pen)
    {
        pen.In(Skin).Lathe(22, static (_, height) => 1 - 0.05f * MathF.Max(0, MathF.Sin(height * 9)),
            (0, -0.12f), (0.4f, -0.05f), (0.62f, 0.15f), (0.68f, 0.5f), (0.6f, 1.1f), (0.46f, 1.8f), (0.3f, 2.5f), (0.12f, 3.05f), (0, 3.15f));
        foreach (var x in new[] { -0.6f, 0, 0.6f })
            pen.In(Leaf).Bolster(12, (default, 0.14f), (new(x, -0.8f, 0.1f), 0.32f), (new(1.5f * x, -1.35f, 0), 0.16f));
    }
}

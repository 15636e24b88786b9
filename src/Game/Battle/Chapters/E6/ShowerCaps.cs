namespace Game.Battle.Chapters.E6;

/// <summary>What animals wear in the bathroom.</summary>
static class ShowerCaps
{
    static readonly Vector3 Middle = new(0, 0.5f, 0), Size = new(1.7f, 1.25f, 1.6f);
    static readonly Paint White = new(0xFFFFFF, 0.25f, glow: 0.25f);

    /// <summary>A cap with dots around the pen, which is in the middle of its rim. It is full of air, and has a frill.</summary>
    public static void ShowerCap(this Pen pen, Paint paint)
    {
        pen.In(White).Lathe(36, static (angle, _) => 1 + 0.05f * MathF.Sin(9 * angle), (1.1f, -0.05f), (1.6f, -0.12f), (1.68f, 0.08f), (1.2f, 0.22f));
        pen.In(paint).Egg(Middle, Size, segments: 30);
        for (var i = 0; i < 9; i++)
        {
            var (side, up) = (MathF.SinCos(i * 0.7f), i % 2 == 0 ? 0.3f : 0.95f);
            var way = new Vector3(side.Cos, up, side.Sin).Normalised();
            pen.Along(Middle + way * Size, way / Size).In(White).Dome(default, 0.27f, squash: 0.25f, segments: 24);
        }
    }
}

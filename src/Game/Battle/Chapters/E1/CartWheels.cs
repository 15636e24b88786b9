namespace Game.Battle.Chapters.E1;

/// <summary>What the cart of the <see cref="StrandedDonkey"/> rolls on, as long as they are on it.</summary>
static class CartWheels
{
    static readonly Paint Wood = new(0xFFC81C, 0.1f, glow: 0.3f), Hub = new(0x12AFC0, 0.2f, glow: 0.15f);

    /// <summary>One that turns about y, with few thick spokes.</summary>
    public static void CartWheel(this Pen pen, float radius)
    {
        const int Spokes = 6;
        pen = pen.At(default, scale: radius);
        pen.In(Wood).Hoop(default, Vector3.UnitY, 0.85f, 0.15f, segments: 40);
        for (var spoke = 0; spoke < Spokes / 2; spoke++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * spoke / Spokes);
            var end = new Vector3(cosine, 0, sine) * 0.8f;
            pen.In(Wood).Rod(end, -end, 0.1f);
        }
        pen.In(Hub).Disc(new(0, -0.16f, 0), Vector3.UnitY, 0.27f, 0.34f, segments: 24);
    }
}

namespace Game.Battle.Chapters.E4;

/// <summary>What lamps wear, and whoever wants to be taken for one.</summary>
static class Lampshades
{
    static readonly Paint Trim = new(0xFF5C8E, 0, glow: 0.45f), Bulb = new(0xFFF6C0, 0, glow: 1);
    static readonly Color Warm = Color.Hex(0xFFE650), Deep = Color.Hex(0xFFA010);

    /// <summary>A pleated one, lit from within, around y. The pen is in the middle of its lower rim.</summary>
    /// <param name="radius">Of that rim, in metres.</param>
    public static void Lampshade(this Pen pen, float radius)
    {
        const float Top = 0.6f, Height = 0.92f;
        const int Pleats = 12;
        pen = pen.At(default, scale: radius);
        pen.In(new Paint(Color.White, 0, Glow: 0.75f)).Shaded(static (at, _) => Color.Lerp(Warm, Deep, at.Y / Height))
            .Lathe(4 * Pleats, static (angle, _) => 1 + 0.03f * MathF.Cos(Pleats * angle), (1, 0), (0.8f, Height / 2), (Top, Height), (0, Height));
        pen.In(Bulb).Lathe(28, (0, 0.03f), (1, 0.02f));
        pen.In(Trim).Hoop(default, Vector3.UnitY, 1, 0.075f, segments: 32);
        pen.In(Trim).Hoop(new(0, Height, 0), Vector3.UnitY, Top, 0.06f, segments: 24);
    }
}

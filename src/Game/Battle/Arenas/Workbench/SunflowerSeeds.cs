namespace Game.Battle.Arenas.Workbench;

/// <summary>What the engine of the tin robot runs on.</summary>
static class SunflowerSeeds
{
    static readonly Color Shell = Color.Hex(0x2E2630), Stripe = Color.Hex(0xFFF3DC);

    /// <summary>A striped one, a metre long. It lies flat around the pen, with its tip towards y.</summary>
    public static void SunflowerSeed(this Pen pen)
    {
        const int Stripes = 6;
        pen.At(Matrix4x4.CreateScale(1, 1, 0.55f)).In(new Paint(Shell, 0.3f, Glow: 0.1f))
            .Shaded(static (place, shell) => Color.Lerp(shell, Stripe, Math.Clamp(0.3f + 3 * MathF.Cos(Stripes * MathF.Atan2(place.Z, place.X)), 0, 1)))
            .Lathe(10 * Stripes, (0, -0.5f), (0.17f, -0.45f), (0.28f, -0.3f), (0.32f, -0.1f), (0.25f, 0.17f), (0, 0.5f));
    }
}

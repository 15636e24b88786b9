/*
 * One curve shapes both shell and cracks: Side gives a radius and height, Draw spins them into the
 * shell, and OnShell sets crack points on the same curve, so reshaping Side moves both.
 */
namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>An egg with room for a tank. It has cracks, which are seen when somebody wants out.</summary>
sealed class EggModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.6f, Height = 3.5f;

    static readonly Paint Shell = new(0xFFEFD8, 0.3f), Crack = new(0x6A4630, 0.1f);
    static readonly Color Freckle = Color.Hex(0xC98A58);

    protected override Baking Baking => Baking.Toy with { Reach = 0.8f };

    protected override void Draw(Pen pen)
    {
        // Noise below 11/14, about 0.79, leaves the shell plain; above it freckles blend in, to at
        // most 0.85.
        pen.Shaded(static (place, shell) => Color.Lerp(shell, Freckle, Math.Clamp(Noise.Smooth(place * 6) * 14 - 11, 0, 0.85f))).In(Shell)
            .Lathe(36, [.. Enumerable.Range(0, 21).Select(static i => Side(i / 20f))]);
        var cracks = pen.Piece("cracks", baking: Baking with { Darkens = false });
        // The first zigzag turns 18 * 20 = 360 degrees and closes on itself; the second spans only
        // 198.
        for (var ring = 0; ring < 2; ring++)
            cracks.In(Crack).Tube(0.05f, [.. Enumerable.Range(0, 19).Select(i => OnShell(0.5f + 0.14f * ring + (i % 2 == 0 ? 0.045f : -0.045f), i * (ring == 0 ? 20 : 11) - 190))]);
    }

    /// <param name="part">From its foot, 0, to its tip, 1.</param>
    static (float Radius, float Height) Side(float part)
    {
        // The cosine is positive in the lower half, which makes the egg widest below its middle.
        var (sine, cosine) = MathF.SinCos(part * MathF.PI);
        return (Radius * sine * (1 + 0.16f * cosine), Height * (1 - cosine) / 2 - 0.05f);
    }

    static Vector3 OnShell(float part, float degrees)
    {
        var ((radius, height), (sine, cosine)) = (Side(part), MathF.SinCos(float.DegreesToRadians(degrees)));
        return new(radius * sine, height, radius * cosine);
    }
}

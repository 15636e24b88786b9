using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>A slice of a great trunk: rings of light wood, and bark around them.</summary>
sealed class TrunkSliceModel : Model
{
    /// <summary>To the outer edge of its bark, how thick that is, and how much of its side one sees, in metres.</summary>
    const float Radius = 5.1f, Bark = 0.6f, Side = 0.6f;

    const float Layer = 0.02f;

    static readonly Paint Shade = new(0x4A3020, 0), Rind = new(0x7A5034, 0, glow: 0.08f), Young = new(0xFFF0C8, 0, glow: 0.35f),
        Old = new(0xFFDFA0, 0, glow: 0.3f), Ring = new(0xEBAE62, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.08f, 0);
        pen.At(0, 0, -Side).In(Shade).Patch(Furrows, square: 3, around: 96);
        pen.At(0, Layer, 0).In(Rind).Patch(Furrows, square: 3, around: 96);
        pen.At(0, 2 * Layer, 0).In(Young).Patch(static angle => (Radius - Bark) * Grown(angle), square: 2);
        pen.At(0, 3 * Layer, 0).In(Old).Patch(static angle => 0.5f * Radius * Grown(angle), square: 2);
        foreach (var (ring, half) in new[] { (0.35f, 0.16f), (1.1f, 0.07f), (1.85f, 0.09f), (2.8f, 0.12f), (3.45f, 0.07f), (4.1f, 0.09f) })
            pen.At(0, 4 * Layer, 0).In(Ring).Lathe(60, static (angle, _) => Grown(angle), (ring + half, 0), (ring - half, 0));
    }

    static float Furrows(float angle) => Radius * Grown(angle) + 0.09f * MathF.Sin(24 * angle);

    /// <summary>No tree is quite round.</summary>
    static float Grown(float angle) => 1 + 0.035f * MathF.Sin(2 * angle + 1) + 0.02f * MathF.Sin(5 * angle);
}

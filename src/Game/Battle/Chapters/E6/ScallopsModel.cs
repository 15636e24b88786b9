using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A flat white patch with scallops and a pale hem: foam around what is great in the water, or a mat below it, on which one sees a tank at once.</summary>
sealed class ScallopsModel : Model
{
    const int Count = 15;

    /// <summary>Metres, across and ahead.</summary>
    const float Wide = 4, Deep = 3;

    static readonly Paint White = new(0xFFFFFF, 0, glow: 0.8f), Pale = new(0x9CE8FF, 0, glow: 0.35f);

    protected override Baking Baking => Baking.None;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.04f, 0).In(White).Patch(static angle => Outline(angle), square: 9, around: 6 * Count);
        pen.At(0, 0.02f, 0).In(Pale).Patch(static angle => 1.13f * Outline(angle), square: 9, around: 6 * Count);
    }

    static float Outline(float angle)
    {
        var (ahead, aside) = MathF.SinCos(angle);
        return (1 + 0.07f * MathF.Abs(MathF.Sin(angle * Count / 2))) / MathF.Sqrt(aside * aside / (Wide * Wide) + ahead * ahead / (Deep * Deep));
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>A sunflower cut out of felt, as large as a pond, on which a team begins. One drives over it.</summary>
sealed class SunflowerMatModel : Model
{
    const int Petals = 14;

    /// <summary>To the tips of its petals and to where they part, and that of the seeds, in metres.</summary>
    const float Radius = 5.8f, Notch = 3.9f, Heart = 2.9f;

    /// <summary>For patches of one colour, which are one piece: there is no shade on a mat.</summary>
    const float Whole = 2 * Radius;

    static readonly Paint Hem = new(0xFFF6DC, 0, glow: 0.25f), Green = new(0x3FB65A, 0, glow: 0.15f), Amber = new(0xFF9F1C, 0, glow: 0.2f), Yellow = new(0xFFD02E, 0, glow: 0.25f),
        Honey = new(0xFFDC98, 0, glow: 0.2f), Brown = new(0x8A4B24, 0, glow: 0.1f), Seed = new(0xB4682A, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        foreach (var turn in new[] { 38, 142, 218, 322 })
        {
            var leaf = pen.At(default, turn: new(0, turn, 0)).At(0.93f * Radius, 0, 0);
            leaf.At(0, 0.012f, 0).In(Hem).Patch(static angle => Leaf(angle) + 0.2f, square: Whole, around: 36);
            leaf.At(0, 0.02f, 0).In(Green).Patch(Leaf, square: Whole, around: 36);
        }
        DrawPetals(pen.At(new(0, 0.028f, 0), turn: new(0, 180f / Petals, 0)), Amber);
        DrawPetals(pen.At(0, 0.044f, 0), Yellow);
        pen.At(0, 0.06f, 0).In(Brown).Round(Heart, square: Whole);
        pen.At(0, 0.068f, 0).In(Honey).Round(0.8f * Heart, square: Whole);
        const int Seeds = 54;
        for (var i = 2; i < Seeds; i++) // each a golden angle on from the last, as they grow
            pen.At(new Vector3(MathF.Cos(2.4f * i), 0, MathF.Sin(2.4f * i)) * 0.92f * Heart * MathF.Sqrt((float)i / Seeds) + new Vector3(0, 0.076f, 0))
                .In(Seed).Round(0.11f, square: Whole, around: 8);
    }

    static void DrawPetals(Pen pen, Paint paint)
    {
        pen.In(Hem).Patch(static angle => Petal(angle) + 0.16f, square: Whole, around: 10 * Petals);
        pen.At(0, 0.008f, 0).In(paint).Shaded(static (place, paint) => paint * float.Lerp(0.72f, 1, Math.Clamp((place.Length() - Heart) / (Notch - Heart), 0, 1)))
            .Patch(Petal, square: 2, around: 10 * Petals);
    }

    /// <summary>How far the petals reach at an angle.</summary>
    static float Petal(float angle) => float.Lerp(Radius, Notch, MathF.Pow(MathF.Abs(2 * (angle * Petals / MathF.Tau % 1) - 1), 1.7f));

    static float Leaf(float angle) => 1.1f + 0.9f * MathF.Pow(MathF.Abs(MathF.Cos(angle)), 3);
}

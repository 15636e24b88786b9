using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A letter as large as a room. It is closed with a heart, which lies where the pen is. One drives over it.</summary>
sealed class LetterModel : Model
{
    /// <summary>Metres: from the seal to the sides, to the upper and to the lower edge.</summary>
    const float Aside = 8, Above = 6.8f, Below = 3.1f;

    /// <summary>From one layer to the next, and how wide its white lines are, in metres.</summary>
    const float Layer = 0.005f, Line = 0.32f;

    static readonly Paint Hem = new(0xFFFDF8, 0, glow: 0.3f), Pink = new(0xF53C92, 0, glow: 0.1f), Fold = new(0xD42678, 0, glow: 0.05f), Flap = new(0xFF64AC, 0, glow: 0.12f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        Lay(pen.In(Hem), 1, new(-Aside, -Below), new(Aside, -Below), new(Aside, Above), new(-Aside, Above));
        Lay(pen.In(Pink), 2, new(Line - Aside, Line - Below), new(Aside - Line, Line - Below), new(Aside - Line, Above - Line), new(Line - Aside, Above - Line));
        Lay(pen.In(Fold), 3, new(Line - Aside, Line - Below), new(Aside - Line, Line - Below), new(0, 1.3f));
        Lay(pen.In(Pink), 4, new(2.5f * Line - Aside, Line - Below), new(Aside - 2.5f * Line, Line - Below), new(0, 0.9f));
        Lay(pen.In(Hem), 5, new(Line - Aside, Above - Line), new(0, -1.3f), new(Aside - Line, Above - Line));
        Lay(pen.In(Flap), 6, new(2.5f * Line - Aside, Above - Line), new(0, -0.7f), new(Aside - 2.5f * Line, Above - Line));
        pen.At(0, 7 * Layer, 1.25f).In(Fold).Heart(3.95f, Layer / 2);
        pen.At(0, 8 * Layer, 1.25f).In(Hem).Heart(3.6f, Layer / 2);
    }

    static void Lay(Pen pen, int layer, params Vector2[] outline) => pen.Plate(outline, layer * Layer, (layer + 0.5f) * Layer, 0);
}

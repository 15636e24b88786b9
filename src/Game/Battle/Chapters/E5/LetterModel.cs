using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>A letter as large as a room. It is closed with a seal, which lies where the pen is. One drives over it.</summary>
sealed class LetterModel : Model
{
    /// <summary>Metres: from the seal to the sides, to the upper and to the lower edge.</summary>
    const float Aside = 8, Above = 6.8f, Below = 4.6f;

    /// <summary>From one layer to the next, and how wide its white lines are, in metres.</summary>
    const float Layer = 0.005f, Line = 0.32f;

    static readonly Paint Hem = new(0xFFFDF8, 0, glow: 0.3f), Pink = new(0xFF82B6, 0, glow: 0.2f), Flap = new(0xFFA6CB, 0, glow: 0.22f), Wax = new(0xF2559A, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        Lay(pen.In(Hem), 1, new(-Aside, -Below), new(Aside, -Below), new(Aside, Above), new(-Aside, Above));
        Lay(pen.In(Pink), 2, new(Line - Aside, Line - Below), new(Aside - Line, Line - Below), new(Aside - Line, Above - Line), new(Line - Aside, Above - Line));
        Lay(pen.In(Hem), 3, new(Line - Aside, Line - Below), new(Aside - Line, Line - Below), new(0, 1.3f));
        Lay(pen.In(Pink), 4, new(2.5f * Line - Aside, Line - Below), new(Aside - 2.5f * Line, Line - Below), new(0, 0.7f));
        Lay(pen.In(Hem), 5, new(Line - Aside, Above - Line), new(0, -1.3f), new(Aside - Line, Above - Line));
        Lay(pen.In(Flap), 6, new(2.5f * Line - Aside, Above - Line), new(0, -0.7f), new(Aside - 2.5f * Line, Above - Line));
        pen.At(0, 7 * Layer, 0).In(Wax).Patch(static angle => 2.5f + 0.13f * MathF.Cos(12 * angle), square: 9, around: 96);
        pen.At(0, 8 * Layer, 0).In(Hem).Round(2.05f, square: 9);
    }

    static void Lay(Pen pen, int layer, params Vector2[] outline) => pen.Plate(outline, layer * Layer, (layer + 0.5f) * Layer, 0);
}

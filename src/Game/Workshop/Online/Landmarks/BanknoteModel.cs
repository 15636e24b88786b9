using Game.Battlefield.Scenery;
using Game.Workshop.Online.Savings;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A banknote as large as a rug. In its middle is room for a portrait, and on both sides of that a white field for whoever begins there.</summary>
sealed class BanknoteModel : Model
{
    /// <summary>Metres: its size, and the breadth of its margin.</summary>
    const float Width = 19.4f, Depth = 11.4f, Margin = 0.45f;

    /// <summary>By how much each colour lies above the one below.</summary>
    const float Layer = 0.01f;

    static readonly Paint Shade = new(0x5A45A0, 0), Paper = new(0xFFF6DC, 0, glow: 0.1f), Mint = new(0x7FE08E, 0), Ink = new(0x1F9A62, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0.2f, Layer, -0.35f).In(Shade).Sheet(Width, Depth, square: 2);
        foreach (var (i, paint) in new[] { Paper, Ink, Mint }.Index())
            pen.At(0, (2 + i) * Layer, 0).In(paint).Sheet(Width - 2 * i * Margin, Depth - 2 * i * Margin, square: 0.6f);
        var print = pen.At(0, 5 * Layer, 0);
        DrawField(print, 4, Ink);
        foreach (var side in new[] { -1, 1 })
        {
            DrawField(print.At(side * PigFightMode.Aside, 0, 0), 1.85f, Paper);
            foreach (var end in new[] { -1, 1 })
                print.At(new(side * PigFightMode.Aside, 0, end * 3.65f), turn: new(90, 0, 0)).In(Ink).Write("100", height: 1.05f, stroke: 0.3f);
        }
    }

    /// <summary>A round one with a rim.</summary>
    static void DrawField(Pen pen, float radius, Paint paint)
    {
        pen.In(Ink).Round(radius + 0.4f, square: 2);
        pen.At(0, Layer, 0).In(Paper).Round(radius + 0.2f, square: 2);
        pen.At(0, 2 * Layer, 0).In(paint).Round(radius, square: 0.6f);
    }
}

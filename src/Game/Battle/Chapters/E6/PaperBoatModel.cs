/*
 * Draws the boat from two convex paper solids, a hull and a peak, then sets a duckling near one
 * end. The duckling is drawn around its own middle, so moving its pen moves it whole.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A duckling puts to sea in a boat folded from a sheet of paper.</summary>
sealed class PaperBoatModel : Model
{
    /// <summary>In metres.</summary>
    public static readonly Vector3 Size = new(6.5f, 2.5f, 3.4f);

    const float Lean = 35;

    static readonly Paint Paper = new(0xFFFFFF, 0.05f, glow: 0.3f), Rubber = new(0xFFCC2C, 0.3f, glow: 0.1f), Beak = new(0xF2702A, 0.3f), Blush = new(0xFF9648, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.8f };

    protected override void Draw(Pen pen)
    {
        // The half turn lies outside the lean, so -35 about x comes out as +35 in the model's
        // axes. All that is drawn below inherits both, and the scale.
        pen = pen.At(new(0, 0.3f, -1), turn: new(0, 180, 0), scale: 1.25f).At(default, turn: new(-Lean, 0, 0));
        pen.In(Paper).Convex(0.03f, new(-3.5f, 2.1f, 0), new(3.5f, 2.1f, 0), new(-1.9f, 0, 0.3f), new(1.9f, 0, 0.3f), new(-1.9f, 0, -0.3f), new(1.9f, 0, -0.3f), new(0, 1.6f, 1.1f), new(0, 1.6f, -1.1f));
        // The foot of the peak, at 1.5, is sunk into the hull, whose ridge is at 2.1, so no gap
        // shows.
        pen.In(Paper).Convex(0.03f, new(-1.9f, 1.5f, -0.2f), new(1.9f, 1.5f, -0.2f), new(0, 1.5f, 0.5f), new(0, 1.5f, -0.6f), new(0, 4.4f, -0.2f));
        DrawDuckling(pen.At(-1.75f, 2.3f, 0.3f));
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawDuckling(Pen pen)
    {
        pen.In(Rubber).Egg(default, new(0.95f, 0.75f, 0.9f), segments: 20);
        pen.In(Rubber).Egg(new(0, 1.15f, 0.15f), new(0.78f, 0.74f, 0.72f), segments: 24);
        pen.In(Beak).Egg(new(0, 0.98f, 0.9f), new(0.36f, 0.16f, 0.34f), segments: 16);
        foreach (var side in new[] { -1, 1 })
        {
            // Offset and roll both take the sign of the side, which mirrors the wings.
            pen.In(Rubber).At(new(side * 0.9f, 0.1f, 0.1f), turn: new(0, 0, side * 35)).Egg(default, new(0.42f, 0.22f, 0.5f), segments: 14);
            pen.Along(new(side * 0.34f, 1.38f, 0.72f), new(0, 0.1f, 1)).Eye(0.2f);
            pen.In(Blush).Along(new(side * 0.55f, 1.02f, 0.64f), new(side * 0.7f, 0, 1)).Dome(default, 0.15f, squash: 0.3f);
        }
    }
}

/*
 * Draws a flat slice of cheese in four thin steps, rind, cheese, shade and hole, each ending
 * higher than the last, so that none flickers through another.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A slice of cheese, as a rug that one drives over.</summary>
sealed class CheeseRugModel : Model
{
    static readonly Paint Rind = new(0xFF7A08, 0, glow: 0.25f), Cheese = new(0xFFAC14, 0, glow: 0.3f), Hole = new(0xFF8A0C, 0, glow: 0.25f), Shade = new(0xE87808, 0, glow: 0.2f);

    static readonly Vector2[] Outline = [new(0, 7.6f), new(5.2f, -2.6f), new(2.8f, -3.9f), new(0, -4.3f), new(-2.8f, -3.9f), new(-5.2f, -2.6f)];

    static readonly (float X, float Z, float Radius)[] Holes = [(0.2f, 4.4f, 0.75f), (-1.9f, 1.7f, 0.95f), (1.9f, 1.5f, 0.6f), (-3.3f, -1.7f, 0.8f), (3.2f, -1.6f, 0.95f), (0.3f, -3.2f, 0.6f)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.In(Rind).Plate(Outline, 0, 0.02f, 0);
        // Shrinking alone would leave 0.53 of rind at the tip and 0.3 at the back; the shift by
        // 0.1 evens that out to about 0.43 and 0.4.
        pen.At(0, 0, 0.1f).In(Cheese).Plate([.. Outline.Select(static corner => 0.93f * corner)], 0, 0.03f, 0);
        foreach (var (x, z, radius) in Holes)
        {
            pen.At(x, 0.04f, z).In(Shade).Round(radius, square: 3);
            // The shift and the radius add up to 0.98 of the shade's radius, so the hole stays
            // inside it.
            pen.At(x, 0.05f, z - radius * 0.12f).In(Hole).Round(radius * 0.86f, square: 3); // its upper edge lies in the shade
        }
    }
}

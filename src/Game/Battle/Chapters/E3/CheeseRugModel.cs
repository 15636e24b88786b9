/*
 * Draws a flat cheese as thin rounds laid on each other, from rind to holes.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A whole cheese, as a round rug that one drives over.</summary>
sealed class CheeseRugModel : Model
{
    const float Radius = 8, Square = 3;

    static readonly Paint Rind = new(0xFF8A08, 0, glow: 0.25f), Cheese = new(0xFFBE16, 0, glow: 0.35f), Hole = new(0xFF8E14, 0, glow: 0.25f), Shade = new(0xDC6404, 0, glow: 0.2f);

    /// <summary>
    /// None of these overlap, so they can share the same two heights.
    /// </summary>
    static readonly (float X, float Z, float Radius)[] Holes =
    [
        (1.2f, 5, 1.35f), (4.4f, 4.5f, 0.7f), (2.4f, 1.4f, 0.95f), (-5.9f, 3.3f, 0.7f), (0.6f, -3, 1.2f), (4.2f, -4.2f, 0.8f), (-2, -4.9f, 0.8f), (-4.9f, -2.9f, 1.1f),
    ];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // Each layer lies 0.01 above the last; at equal heights they would flicker through each
        // other.
        pen.At(0, 0.01f, 0).In(Rind).Round(Radius, square: Square);
        pen.At(0, 0.02f, 0).In(Cheese).Round(Radius * 0.95f, square: Square);
        foreach (var (x, z, radius) in Holes)
        {
            pen.At(x, 0.03f, z).In(Shade).Round(radius, square: Square);
            // Smaller and shifted by 0.12 of the radius, it leaves 0.26 of the radius in shade on
            // one edge and only 0.02 on the other.
            pen.At(x, 0.04f, z - radius * 0.12f).In(Hole).Round(radius * 0.86f, square: Square); // its upper edge lies in the shade
        }
    }
}

/*
 * Draws the bomb as a dark ball with a tilted hoop and a lamp at either end. Sizes are shares of
 * the radius, so the small one on the tank looks like the one left behind.
 */
using static Game.Presentation.Paints;

namespace Game.Tanks.SpaceTank;

/// <summary>A small dark planet with a ring of light.</summary>
public sealed class SpaceBombModel : Model
{
    public const float Radius = 0.3f;

    static readonly Paint Violet = new(0xB26BFF, 0.3f, glow: 1);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen) => DrawBomb(pen, Radius);

    /// <summary>Also as the Saucer carries it.</summary>
    public static void DrawBomb(Pen pen, float radius)
    {
        pen.In(Dark).Ball(default, radius, segments: 18);
        pen.In(Violet).Hoop(default, new(0.25f, 1, 0), radius * 1.12f, radius * 0.13f, 24);
        foreach (var side in new[] { -1, 1 })
        {
            // The sign of side sets both place and facing, so each disc looks outwards.
            pen.In(Brass).Disc(new(0, 0, side * radius * 0.93f), Vector3.UnitZ * side, radius * 0.36f, radius * 0.12f);
            pen.In(Lamp).Disc(new(0, 0, side * radius * 1.03f), Vector3.UnitZ * side, radius * 0.2f, radius * 0.08f);
        }
    }
}

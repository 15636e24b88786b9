/*
 * Builds three separate pieces 0.62 apart, centred on x = 0, each with a blue drop, a light rim
 * and a small highlight.
 */
using Game.Combat.Paints;

namespace Game.Battle.Chapters.E5;

/// <summary>Three drops in a row that look at the camera: "drop 0" to "drop 2".</summary>
sealed class PaintDropsModel : Model
{
    static readonly Paint Blue = new(TeamColors.Own, 0, Glow: 1), Rim = new(0xF4F8FF, 0, glow: 1);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 3; i++)
        {
            var drop = pen.Piece($"drop {i}", at: new(0.62f * (i - 1), 0, 0));
            // The same shape, larger and 0.3 further back, so only its edge shows round the blue
            // one.
            Drop(drop.At(0, 0, 0.3f).In(Rim), rim: 0.05f);
            Drop(drop.In(Blue), rim: 0);
            drop.In(Rim).Ball(new(-0.08f, 0.02f, -0.2f), 0.04f, segments: 8);
        }
    }

    /// <summary>
    /// The tip grows by twice the rim: 0.38 becomes 0.48 for 0.05.
    /// </summary>
    static void Drop(Pen pen, float rim) =>
        pen.Lathe(18, (0, -0.22f - rim), (0.14f + rim * 0.7f, -0.18f - rim * 0.7f), (0.22f + rim, 0), (0.17f + rim, 0.13f), (0.06f + rim, 0.3f), (0, 0.38f + 2 * rim));
}

/*
 * Turns a round foot from a grained top at height 0, a pale rim and a darker side that goes down
 * to -0.4.
 */
namespace Game.DevTools.Gallery.Exhibits;

/// <summary>A round wooden foot for one thing.</summary>
/// <param name="radius">Metres.</param>
sealed class PlinthModel(float radius) : Model
{
    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen)
    {
        // Noise runs twenty times faster along z than along x, which draws the grain out into
        // streaks along x.
        var wood = pen.In(0xC98F58, 0.02f).Shaded((at, color) => color * (0.9f + 0.16f * Noise.Rough(new(at.X * 0.35f, 3, at.Z * 7))));
        // Twelve flat rings make up the top: at radius 1.2 the first covers 0 to 0.1 and the last
        // 1.1 to 1.2.
        for (var ring = 0; ring < 12; ring++)
            wood.Lathe(72, (radius * (ring + 1) / 12, 0), (radius * ring / 12, 0));
        pen.In(0xF6EBD4, 0.1f).Lathe(72, (radius + 0.02f, -0.05f), (radius + 0.04f, -0.02f), (radius + 0.02f, 0.015f), (radius, 0.015f), (radius - 0.02f, 0));
        pen.In(0xB67E4B, 0.05f).Lathe(72, (radius + 0.12f, -0.4f), (radius + 0.12f, -0.12f), (radius + 0.02f, -0.05f));
    }
}

/*
 * Draws a scalloped disc of grass just above a paler one that is wider by Hem, so that a rim shows
 * all round, and sets two daisies on top.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A round piece of grass with a scalloped edge, and two daisies.</summary>
sealed class LawnModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 3.1f, Hem = 0.3f;

    const int Scallops = 14;

    static readonly Paint Grass = new(0x8EE04E, 0, glow: 0.1f), Edge = new(0xFFF8E0, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.035f, 0.8f);
        pen.In(Edge).Patch(static angle => OutlineAt(angle) + Hem, square: 3, around: 8 * Scallops);
        pen.At(0, 0.015f, 0).In(Grass).Patch(OutlineAt, square: 3, around: 8 * Scallops);
        foreach (var (x, z, size) in new[] { (-1.9f, -1.5f, 0.5f), (1.5f, -1.9f, 0.6f) })
            DaisiesModel.DrawDaisy(pen.At(new(x, 0.03f, z), scale: size), DaisiesModel.White);
    }

    /// <summary>
    /// Seven sine waves a turn, folded by Abs, give 14 humps: the radius is 2.8 in the notches and
    /// 3.1 at the tips.
    /// </summary>
    static float OutlineAt(float angle) => Radius - 0.3f + 0.3f * MathF.Abs(MathF.Sin(angle * Scallops / 2));
}

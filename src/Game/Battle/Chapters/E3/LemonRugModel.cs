/*
 * Draws a glowing oval rug from two flat patches, a pale hem and a yellow middle above it, both
 * stretched along x.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>An oval, nineteen metres wide, with a scalloped hem.</summary>
sealed class LemonRugModel : Model
{
    const float Radius = 4.1f;
    const int Scallops = 22;

    static readonly Paint Lemon = new(0xFFE25A, 0, glow: 0.3f), Hem = new(0xFFFFF4, 0, glow: 0.3f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(Matrix4x4.CreateScale(2.3f, 1, 1));
        // The sine runs through 11 waves, and without its sign that makes 22 scallops, with eight
        // points around for each.
        pen.At(0, 0.015f, 0).In(Hem).Patch(static way => Radius + 0.4f * MathF.Abs(MathF.Sin(way * Scallops / 2)), square: 4, around: 8 * Scallops);
        pen.At(0, 0.03f, 0).In(Lemon).Patch(static _ => Radius - 0.1f, square: 4, around: 72);
    }
}

/*
 * Gives the round rug its two colours and the flower for its wreath, while the base class places
 * each flower and chooses its radius.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Flowers in the grass.</summary>
sealed class MeadowRugModel() : RoundRugModel(ground: new(0x3FA45C, 0, glow: 0.06f), rim: new(0xFFE08A, 0, glow: 0.08f))
{
    const int Petals = 5;

    static readonly Paint Petal = new(0xFFF2F6, 0, glow: 0.12f), Middle = new(0xFFB930, 0, glow: 0.12f);

    protected override void DrawFigure(Pen pen, float radius)
    {
        // The cosine peaks once per petal, so the edge swings between 0.5 and 1.1 of the radius;
        // the golden middle, at 0.36, stays within the notches.
        pen.In(Petal).Patch(way => radius * (0.8f + 0.3f * MathF.Cos(Petals * way)), square: 1, around: 6 * Petals);
        pen.At(0, 0.02f, 0).In(Middle).Patch(_ => radius * 0.36f, square: 1, around: 14);
    }
}

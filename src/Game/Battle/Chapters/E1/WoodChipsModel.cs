/*
 * Strews flat chips in a spiral, each a patch of wood over a shifted patch of lacquer.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>Flat chips with a rim of lacquer.</summary>
sealed class WoodChipsModel : Model
{
    const int Count = 13;

    /// <summary>Of the heap, in metres.</summary>
    const float Radius = 2.2f;

    static readonly Paint Wood = new(0xF6BE6A, 0.05f, glow: 0.14f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var index = 0; index < Count; index++)
        {
            // Steps of 2.4 radians with a root for the distance spread them evenly: the first lies
            // 0.43 from the middle, the last 2.16.
            var (way, away) = (MathF.SinCos(2.4f * index), Radius * MathF.Sqrt((index + 0.5f) / Count));
            // Three heights in turn, 0.03 apart, keep neighbours in the count from sharing a
            // plane.
            var chip = pen.At(new(way.Cos * away, 0.05f + 0.03f * (index % 3), 0.6f * way.Sin * away), turn: new(0, 360 * Noise.Pick(index, 3), 0));
            chip.At(0.04f, 0, 0.1f).In(BeaverModel.Lacquer).Patch(Outline, square: 1, around: 5);
            chip.At(0, 0.015f, 0).In(Wood).Patch(Outline, square: 1, around: 5);
        }
    }

    /// <summary>Long, with sharp corners.</summary>
    static float Outline(float angle) => 0.17f + 0.22f * MathF.Abs(MathF.Cos(angle));
}

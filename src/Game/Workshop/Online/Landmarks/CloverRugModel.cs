using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A rug in the shape of a clover with four leaves, twenty metres wide.</summary>
sealed class CloverRugModel : Model
{
    /// <summary>From the middle of a leaf to the sides of its tip, and from the middle of the rug to a tip, in metres.</summary>
    const float Leaf = 3.2f, Gap = 0.3f;

    static readonly Paint Green = new(0x238C4A, 0), Pale = new(0x7CD07E, 0), Cream = new(0xFFF0CC, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 4; i++)
        {
            var leaf = pen.At(default, turn: new(0, 90 * i, 0)).At(0, 0.03f, Gap + Leaf * MathF.Sqrt(2));
            foreach (var (layer, (paint, size)) in new[] { (Cream, 1), (Green, 0.89f), (Pale, 0.56f), (Green, 0.4f) }.Index())
                leaf.At(0, 0.015f * layer, 0).In(paint).Patch(angle => size * Heart(angle), square: Leaf, around: 72);
        }
    }

    /// <summary>From its middle to its outline: a square that stands on its tip, with half a disc on each of its upper sides.</summary>
    static float Heart(float angle)
    {
        var (right, left) = (MathF.Cos(angle - MathF.PI / 4), MathF.Cos(angle - 3 * MathF.PI / 4));
        return Leaf * Math.Max(1 / Math.Max(Math.Abs(right), Math.Abs(left)), 2 * Math.Max(right, left));
    }
}

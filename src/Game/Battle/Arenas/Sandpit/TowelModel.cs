using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A great white beach towel with two bands at each end, on which somebody does his exercises. It lies flat: one drives over it.</summary>
sealed class TowelModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 15.4f, Depth = 9.6f;

    static readonly Paint White = new(0xFFFAF0, 0, glow: 0.25f), Turquoise = new(0x12B4CC, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.05f, 0);
        pen.In(White).Sheet(Width, Depth, square: 3);
        foreach (var end in new[] { -1, 1 })
            foreach (var (inset, breadth) in new[] { (0.6f, 0.3f), (1.5f, 0.9f) })
                pen.At(end * (Width / 2 - inset), 0.01f, 0).In(Turquoise).Sheet(breadth, Depth, square: 3);
    }
}

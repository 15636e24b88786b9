using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Such as keeps people away from a building site, torn off, along x.</summary>
sealed class BarrierTapeModel : Model
{
    static readonly Paint Red = new(0xE5483A, 0.1f), White = new(0xFFF8EC, 0.1f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        const int Stripes = 15;
        const float Length = 0.62f;
        for (var i = 0; i < Stripes; i++)
            pen.At(0, 0.03f, 0).In(i % 2 == 0 ? Red : White).Ribbon(static at => new(at, 0.75f * MathF.Sin(at * 0.85f)), (i - Stripes / 2f) * Length, (i + 1 - Stripes / 2f) * Length, breadth: 0.9f, slant: 0.6f);
    }
}

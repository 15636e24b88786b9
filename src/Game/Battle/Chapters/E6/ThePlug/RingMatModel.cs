using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A mat that looks like the swim ring of a hippo, with water in it: whoever begins there might be the next.</summary>
sealed class RingMatModel : Model
{
    const int Stripes = 12;

    /// <summary>In metres: from its middle to that of the ring, and how broad that is.</summary>
    const float Radius = 2.4f, Breadth = 0.85f;

    static readonly Paint Water = new(0xD4F8FF, 0, glow: 0.35f), White = new(0xFFFFFF, 0, glow: 0.4f), Pink = new(0xFF4FA0, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Water).Round(Radius, square: 9);
        for (var i = 0; i < Stripes; i++)
            pen.At(0, 0.03f, 0).In(i % 2 == 0 ? Pink : White).Arc(Radius, 360f * i / Stripes, 360f * (i + 1) / Stripes, Breadth);
    }
}

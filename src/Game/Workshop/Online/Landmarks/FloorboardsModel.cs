using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Honey-coloured boards, broad enough to look calm where they look out from under a map.</summary>
sealed class FloorboardsModel : Model
{
    /// <summary>Metres: how far they reach, how broad a board is, and the gap beside it.</summary>
    const float Radius = 180, Breadth = 12, Gap = 0.5f;

    static readonly Paint Honey = new(0xB07450, 0), Dark = new(0x7C4C36, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.In(Dark).Sheet(2 * Radius, 2 * Radius, square: Radius);
        for (var at = -Radius; at < Radius; at += Breadth)
            pen.At(at + Breadth / 2, 0.3f, 0).In(Honey).Shaded((_, wood) => wood * (0.92f + 0.14f * Noise.Pick((int)at, 5))).Sheet(Breadth - Gap, 2 * Radius, square: Radius);
    }
}

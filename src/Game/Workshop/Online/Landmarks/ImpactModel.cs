using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>A jagged flash on the floor, as in a comic: here something heavy has come down.</summary>
sealed class ImpactModel : Model
{
    /// <summary>Metres from its middle to its longest tips.</summary>
    const float Radius = 8.2f;

    const int Tips = 13;

    static readonly Paint Red = new(0xFF5A3C, 0), Yellow = new(0xFFD034, 0), Cream = new(0xFFF6DC, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, paint) in new[] { Red, Yellow, Cream }.Index())
            pen.At(0, 0.032f + 0.012f * layer, 0).In(paint).Patch(angle => OutlineAt(angle) - 0.95f * layer, square: 3, around: 2 * Tips);
    }

    /// <summary>Tips and notches by turns, none as long as the next.</summary>
    static float OutlineAt(float angle)
    {
        var corner = (int)MathF.Round(angle / MathF.Tau * 2 * Tips) % (2 * Tips);
        return Radius * (corner % 2 == 0 ? 1 - 0.14f * Noise.Pick(corner, 3) : 0.66f);
    }
}

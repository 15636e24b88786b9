using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>A jagged flash on the floor, as in a comic: here something has hit.</summary>
/// <param name="radius">Metres from its middle to its longest tips.</param>
/// <param name="layers">From the outside in.</param>
sealed class ImpactModel(float radius, params Paint[] layers) : Model
{
    const int Tips = 13;

    /// <summary>By how much each layer is smaller than the one below, as a share of the radius.</summary>
    const float Rim = 0.116f;

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, paint) in layers.Index())
            pen.At(0, 0.032f + 0.012f * layer, 0).In(paint).Patch(angle => radius * (OutlineAt(angle) - Rim * layer), square: 3, around: 2 * Tips);
    }

    /// <summary>Tips and notches by turns, none as long as the next.</summary>
    static float OutlineAt(float angle)
    {
        var corner = (int)MathF.Round(angle / MathF.Tau * 2 * Tips) % (2 * Tips);
        return corner % 2 == 0 ? 1 - 0.14f * Noise.Pick(corner, 3) : 0.66f;
    }
}

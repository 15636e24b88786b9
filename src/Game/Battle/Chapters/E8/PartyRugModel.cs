using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A round rug with a scalloped edge, as wide as two great guests at their cake.</summary>
sealed class PartyRugModel : Model
{
    const int Scallops = 20;

    /// <summary>From the lowest to the uppermost: how far each layer reaches, in metres, and its colour.</summary>
    static readonly (float Radius, uint Color)[] Layers = [(5.7f, 0xFFF3D6), (5.1f, 0x22AFC0), (4.6f, 0xFFF3D6), (4.4f, 0x4CCFD2)];

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        foreach (var (layer, (radius, color)) in Layers.Index())
            pen.At(0, 0.045f + 0.012f * layer, 0).In(new Paint(color, 0, glow: 0.15f))
                .Patch(angle => layer == 0 ? radius + 0.4f * MathF.Abs(MathF.Sin(angle * Scallops / 2)) : radius, square: 9, around: 8 * Scallops);
    }
}

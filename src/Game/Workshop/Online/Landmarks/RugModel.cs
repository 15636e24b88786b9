using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Round, with a scalloped hem.</summary>
sealed class RugModel : Model
{
    /// <summary>Metres from its middle to the end of its hem, of the stripe inside it, and of the wool within.</summary>
    const float Radius = 8, Stripe = 6.6f, Middle = 6;

    const int Scallops = 36;

    static readonly Paint Wool = new(0xC8A6F4, 0, glow: 0.15f), Hem = new(0xFFFFFF, 0, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.06f, 0).In(Wool).Round(Middle, square: Radius);
        pen.At(0, 0.05f, 0).In(Hem).Round(Stripe, square: Radius);
        pen.At(0, 0.04f, 0).In(Wool).Round(Radius - 0.7f, square: Radius);
        pen.At(0, 0.03f, 0).In(Hem).Patch(static angle => Radius - 0.35f + 0.35f * MathF.Abs(MathF.Cos(Scallops / 2f * angle)), square: Radius, around: 6 * Scallops);
    }
}

/*
 * Builds the mesh of a flag 3.2 m high: a tapering pole, a knob and a foot disc in gold, and a
 * cloth coloured along its length.
 */
using Game.Battlefield.Scenery;

namespace Game.Battlefield.Props;

/// <summary>A red pennant on a pole with a golden knob.</summary>
public sealed class FlagModel : Model
{
    const float Height = 3.2f;

    static readonly Paint Pole = new(0xE9D3A8, 0.2f), Gold = new(0xF3C24B, 0.6f);

    /// <summary>Cloth lets light through.</summary>
    protected override Baking Baking => Baking.Toy with { Darkest = 0.75f };

    protected override void Draw(Pen pen)
    {
        const float Breadth = 0.8f;
        pen.In(Pole).Rod(default, new(0, Height, 0), 0.06f, 0.045f);
        pen.In(Gold).Ball(new(0, Height + 0.06f, 0), 0.11f);
        pen.In(Gold).Disc(default, Vector3.UnitY, 0.18f, 0.1f);
        // The cloth's origin lies at 3.2 - 0.15 - 0.4 = 2.65 m. Sway grows with the share, from 0
        // to 0.22, so the edge at share 0 stays still.
        pen.At(0.05f, Height - 0.15f - Breadth / 2, 0).Pennant(1.5f, Breadth, static share => new(share is > 0.35f and < 0.55f ? 0xFFF3DCu : 0xEE4230u, 0.05f, sway: 0.22f * share), sag: 0.12f);
    }
}

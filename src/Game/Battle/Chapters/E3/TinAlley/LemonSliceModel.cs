/*
 * Draws a flat slice, 8.4 metres across, by handing two paints to the pen's Citrus; the flesh
 * glows more than the skin.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>As large as a rug.</summary>
sealed class LemonSliceModel : Model
{
    static readonly Paint Skin = new(0xFFB400, 0, glow: 0.25f), Flesh = new(0xFFE640, 0, glow: 0.45f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen) => pen.Citrus(radius: 4.2f, Skin, Flesh, segments: 10);
}

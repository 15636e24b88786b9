/*
 * Draws the tongue's end as two flat, concentric eggs, a little narrower than a belt.
 */
using Game.Devices.Belts;

namespace Game.Battle.Chapters.E5;

/// <summary>The round end of it. One drives over it.</summary>
sealed class TongueTipModel : Model
{
    protected override Baking Baking => Baking.Scenery with { Darkens = false };

    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const float Half = BeltModel.Size / 2 - 0.08f;
        pen.In(TongueSkin.Rim).Egg(default, new(Half, 0.07f, Half), segments: 36);
        // It is 0.015 higher but 0.17 narrower, so the rim stays visible as a ring.
        pen.In(TongueSkin.Flesh).Egg(default, new(Half - 0.17f, 0.085f, Half - 0.17f), segments: 36);
    }
}

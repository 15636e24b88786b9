/*
 * Draws a flat puddle from two patches, foam beneath and water on top, which take their shape from
 * the same wavy outline.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>Water on a lawn, with a light rim.</summary>
sealed class BathPuddleModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 4.8f, Rim = 0.22f;

    static readonly Paint Foam = new(0xD8F6FF, 0.2f, glow: 0.3f), Water = new(0x45C6F5, 0.5f, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.08f, 0).In(Foam).Patch(static angle => Radius * Outline(angle), square: 3, around: 96);
        // It lies 0.02 above the foam, and Rim is subtracted after scaling, so the foam shows 0.22
        // wide along each radius, in lobes and hollows alike.
        pen.At(0, 0.1f, 0).In(Water).Patch(static angle => Radius * Outline(angle) - Rim, square: 3, around: 96);
    }

    /// <summary>It has run out in round lobes.</summary>
    static float Outline(float angle) => 1 + 0.07f * MathF.Sin(5 * angle) + 0.05f * MathF.Sin(8 * angle + 1);
}

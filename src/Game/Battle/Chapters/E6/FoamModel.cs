/*
 * Draws two flat patches from one scalloped outline: the pale one is 1.13 times as large and lies
 * 0.02 lower, so it shows as a rim round the white.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A flat collar of foam, where something great lies in the water around the pen.</summary>
sealed class FoamModel : Model
{
    const int Scallops = 15;

    /// <summary>Metres, across and ahead.</summary>
    const float Wide = 4, Deep = 3;

    static readonly Paint White = new(0xFFFFFF, 0, glow: 0.45f), Pale = new(0x9CE8FF, 0, glow: 0.25f);

    protected override Baking Baking => Baking.None;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.04f, 0).In(White).Patch(static angle => Outline(angle), square: 9, around: 6 * Scallops);
        pen.At(0, 0.02f, 0).In(Pale).Patch(static angle => 1.13f * Outline(angle), square: 9, around: 6 * Scallops);
    }

    /// <summary>
    /// Gives the radius of an ellipse at this angle, swollen by up to 7 percent. The absolute sine
    /// repeats every 1/15 turn, so the scallops meet without a seam; at angle 0 it is 4.
    /// </summary>
    static float Outline(float angle)
    {
        var (ahead, aside) = MathF.SinCos(angle);
        return (1 + 0.07f * MathF.Abs(MathF.Sin(angle * Scallops / 2))) / MathF.Sqrt(aside * aside / (Wide * Wide) + ahead * ahead / (Deep * Deep));
    }
}

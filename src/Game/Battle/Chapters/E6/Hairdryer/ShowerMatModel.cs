/*
 * Draws a flat mat as three stacked layers, each 0.012 above the last so that none coincide: a
 * scalloped rim, a round, and a ring of dots.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A round mat with scallops, on which somebody dries after a bath.</summary>
sealed class ShowerMatModel : Model
{
    const int Scallops = 18, Dots = 12;

    /// <summary>Of its middle, in metres.</summary>
    const float Radius = 4.2f;

    static readonly Paint Rim = new(0xFFFFFF, 0, glow: 0.15f), Terry = new(0xFF9CC4, 0, glow: 0.06f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // The absolute sine bulges once per half wave, so 9 waves make 18 scallops; the edge runs
        // from 4.6 to 4.9, sampled six times per scallop.
        pen.At(0, 0.02f, 0).In(Rim).Patch(static angle => Radius + 0.4f + 0.3f * MathF.Abs(MathF.Sin(angle * Scallops / 2)), square: 9, around: 6 * Scallops);
        pen.At(0, 0.032f, 0).In(Terry).Round(Radius, square: 9);
        for (var i = 0; i < Dots; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Dots);
            pen.At(new Vector3(cosine, 0, sine) * (Radius - 0.5f) + new Vector3(0, 0.044f, 0)).In(Rim).Round(0.2f, square: 9, around: 12);
        }
    }
}

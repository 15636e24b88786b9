/*
 * Lays a flat towel out of separate strips of cloth side by side, and sets short threads at both
 * ends of each strip.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E1;

/// <summary>Terry cloth with broad stripes along z, and fringes.</summary>
sealed class BathTowelModel : Model
{
    /// <summary>Metres.</summary>
    const float Stripe = 1.1f, Length = 7, Fringe = 0.4f;

    const int Stripes = 7, Threads = 3;

    static readonly Paint Pink = new(0xFF70AA, 0, glow: 0.15f), White = new(0xFFF8EC, 0, glow: 0.3f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.1f, 0);
        for (var stripe = 0; stripe < Stripes; stripe++)
        {
            // Centres run from -3.3 to 3.3, so the towel lies evenly about the pen; with an odd
            // number of stripes both outer ones are pink.
            var cloth = pen.In(stripe % 2 == 0 ? Pink : White).At((stripe - (Stripes - 1) / 2f) * Stripe, 0, 0);
            cloth.Sheet(Stripe, Length, square: 2);
            // Threads sit at -0.37, 0 and 0.37 across a stripe, and start at 3.5, where the cloth
            // ends.
            for (var thread = 0; thread < Threads; thread++)
                foreach (var end in new[] { -1, 1 })
                    cloth.At(((thread + 0.5f) / Threads - 0.5f) * Stripe, 0, end * (Length + Fringe) / 2).Sheet(0.55f * Stripe / Threads, Fringe, square: 2);
        }
    }
}

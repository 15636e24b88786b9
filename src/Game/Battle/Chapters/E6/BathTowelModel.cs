/*
 * Draws the towel flat on the floor: seven stripes side by side along x, then threads at both
 * ends.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A striped towel with a fringe, spread out where the sun comes in.</summary>
sealed class BathTowelModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 9.3f, Stripe = 1.4f, Fringe = 0.7f;

    const int Stripes = 7;

    public static readonly Paint Teal = new(0x12B5A0, 0, glow: 0.06f), Mint = new(0x46D2BC, 0, glow: 0.06f), White = new(0xFFF8E6, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        // Whole division gives centres from -3 to 3 stripes, -4.2 to 4.2 m. An even count would
        // lie half a stripe off the middle.
        for (var i = 0; i < Stripes; i++)
            pen.At((i - Stripes / 2) * Stripe, 0.04f, 0).In(i % 2 == 0 ? Teal : Mint).Sheet(Stripe, Length, 1);
        // Starts at (0.3 - 9.8) / 2 = -4.75, just inside the edge at -4.9. The sine bends each
        // thread differently, but alike at every drawing.
        for (var x = (0.3f - Stripes * Stripe) / 2; x < Stripes * Stripe / 2; x += 0.35f)
            foreach (var end in new[] { -1, 1 })
                pen.In(White).Rod(new(x, 0.03f, end * Length / 2), new(x + 0.1f * MathF.Sin(9 * x), 0.03f, end * (Length / 2 + Fringe)), 0.07f, segments: 5);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Striped terry cloth with fringes, as large as a team needs it.</summary>
sealed class BeachTowelModel : Model
{
    /// <summary>Metres.</summary>
    const float Length = 12.4f, Stripe = 1.16f, Fringe = 0.5f;

    /// <summary>Degrees: nobody has spread it out quite straight.</summary>
    const float Turn = -4;

    const int Stripes = 5;

    static readonly Paint Teal = new(0x5CD2E0, 0), White = new(0xFFF8E6, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.02f, 0), turn: new(0, Turn, 0));
        for (var i = 0; i < Stripes; i++)
        {
            var stripe = pen.At(0, 0, (i - Stripes / 2) * Stripe);
            stripe.In(i % 2 == 0 ? Teal : White).Sheet(Length, Stripe, square: 2);
            foreach (var end in new[] { -1, 1 })
                for (var thread = -1; thread <= 1; thread++)
                    stripe.At(end * (Length + Fringe) / 2, 0, thread * Stripe / 3).In(White).Sheet(Fringe, Stripe / 5, square: 2);
        }
    }
}

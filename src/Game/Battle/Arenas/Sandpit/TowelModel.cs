using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A striped beach towel with fringes, on which somebody does his exercises. It lies flat: one drives over it.</summary>
sealed class TowelModel : Model
{
    const int Stripes = 9, Threads = 22;

    /// <summary>Metres.</summary>
    const float Width = 11.4f, Depth = 9, Fringe = 0.5f;

    static readonly Paint White = new(0xFFFAF0, 0, glow: 0.2f), Lilac = new(0xB79CF4, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const float Stripe = Width / Stripes, Thread = Depth / Threads;
        pen = pen.At(new(0, 0.05f, 0), turn: new(0, -5, 0));
        for (var i = 0; i < Stripes; i++)
            pen.At((i - (Stripes - 1) / 2f) * Stripe, 0, 0).In(i % 2 == 0 ? Lilac : White).Sheet(Stripe, Depth, square: 9);
        for (var i = 0; i < Threads; i++)
            foreach (var end in new[] { -1, 1 })
                pen.At(end * (Width + Fringe) / 2, 0, (i - (Threads - 1) / 2f) * Thread).In(White).Sheet(Fringe, 0.55f * Thread, square: 9);
    }
}

using static Game.Presentation.Paints;

namespace Game.Tanks.T1500;

/// <summary>Ice cream that has stuck to a tank. It lies on the hull, and runs down its sides.</summary>
sealed class IcingModel : Model
{
    static readonly Paint Mint = new(0x9BE3C4, 0.35f), Cherry = new(0xD82C3A, 0.8f);

    protected override void Draw(Pen pen)
    {
        pen.In(Pink).Blob(new(0, 0.66f, 0), new(0.96f, 0.13f, 1.42f), dents: 0.1f);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / 11);
            pen.In(Pink).Blob(new(sin * 0.84f, 0.6f - i % 3 * 0.07f, cos * 1.24f), new(0.17f, 0.2f + i % 3 * 0.07f, 0.17f), dents: 0.05f, seed: i);
        }
        pen.In(Mint).Blob(new(0.5f, 0.78f, 0.86f), new(0.26f, 0.22f, 0.26f), dents: 0.08f, seed: 3);
        pen.In(White).Blob(new(-0.56f, 0.76f, -0.8f), new(0.24f, 0.2f, 0.24f), dents: 0.08f, seed: 5);
        pen.In(Cherry).Ball(new(0.5f, 1.03f, 0.88f), 0.085f, 10);
    }
}

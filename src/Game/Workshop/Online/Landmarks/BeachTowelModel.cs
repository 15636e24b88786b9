using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Pink terry cloth with fringes. On it is a marshmallow that bathes in the sun, in dark glasses.</summary>
sealed class BeachTowelModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 4.3f, Length = 5.2f, Fringe = 0.36f;

    /// <summary>Degrees: nobody has spread it out quite straight.</summary>
    const float Turn = 6;

    const int Threads = 8;

    /// <summary>By how much each layer of the print lies above the one below.</summary>
    const float Layer = 0.015f;

    static readonly Paint Pink = new(0xFF8FBE, 0, glow: 0.1f), White = new(0xFFF8EC, 0, glow: 0.2f), Toast = new(0xE9A552, 0, glow: 0.1f), Dark = new(0x35203F, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.02f, 0), turn: new(0, Turn, 0));
        pen.In(Pink).Sheet(Width, Length, square: 2);
        foreach (var end in new[] { -1, 1 })
        {
            pen.At(0, Layer, end * (Length / 2 - 0.5f)).In(White).Sheet(Width, 0.34f, square: 2);
            for (var thread = 0; thread < Threads; thread++)
                pen.At(((thread + 0.5f) / Threads - 0.5f) * Width, 0, end * (Length + Fringe) / 2).In(White).Sheet(0.55f * Width / Threads, Fringe, square: 2);
        }
        DrawMarshmallow(pen.At(0, Layer, 0));
    }

    /// <summary>Toasted on top.</summary>
    static void DrawMarshmallow(Pen pen)
    {
        Cushion(pen.In(Toast), 1.65f, 1.6f);
        Cushion(pen.At(0, Layer, -0.22f).In(White), 1.65f, 1.38f);
        pen = pen.At(0, 2 * Layer, 0);
        pen.At(0, 0, 0.5f).In(Dark).Sheet(2.7f, 0.16f, square: 3);
        foreach (var side in new[] { -1, 1 })
        {
            Cushion(pen.At(0.68f * side, 0, 0.22f).In(Dark), 0.56f, 0.42f);
            pen.At(new(0.68f * side - 0.14f, Layer, 0.28f), turn: new(0, 30, 0)).In(White).Sheet(0.12f, 0.4f);
            pen.At(1.1f * side, 0, -0.5f).In(Pink).Round(0.24f, square: 1);
        }
        pen.In(Dark).Ribbon(static at => new(at, 0.55f * at * at - 0.85f), -0.6f, 0.6f, breadth: 0.14f, steps: 10);
    }

    /// <summary>A rectangle with round corners and sides.</summary>
    /// <param name="width">From its middle to its side.</param>
    /// <param name="height">The same, along z.</param>
    static void Cushion(Pen pen, float width, float height) =>
        pen.Patch(angle => MathF.Pow(MathF.Pow(MathF.Cos(angle) / width, 4) + MathF.Pow(MathF.Sin(angle) / height, 4), -0.25f), square: 3, around: 48);
}

/*
 * Draws a pink sheet, and at both short ends a white stripe and a row of threads. All hang on one
 * pen that is raised and turned first, so they stay together.
 */
using Game.Battlefield.Scenery;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Pink terry cloth with fringes.</summary>
sealed class BeachTowelModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 4.3f, Length = 5.2f, Fringe = 0.36f;

    /// <summary>Degrees: nobody has spread it out quite straight.</summary>
    const float Turn = 6;

    const int Threads = 8;

    /// <summary>By how much its stripes lie above it.</summary>
    const float Layer = 0.015f;

    static readonly Paint Pink = new(0xFF8FBE, 0, glow: 0.1f), White = new(0xFFF8EC, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.02f, 0), turn: new(0, Turn, 0));
        pen.In(Pink).Sheet(Width, Length, square: 2);
        foreach (var end in new[] { -1, 1 })
        {
            pen.At(0, Layer, end * (Length / 2 - 0.5f)).In(White).Sheet(Width, 0.34f, square: 2);
            // Threads stand 4.3 / 8 = 0.54 apart and fill 0.55 of that, which leaves gaps. Their
            // middle lies at (5.2 + 0.36) / 2 = 2.78, so they begin at 2.6, where the cloth ends.
            for (var thread = 0; thread < Threads; thread++)
                pen.At(((thread + 0.5f) / Threads - 0.5f) * Width, 0, end * (Length + Fringe) / 2).In(White).Sheet(0.55f * Width / Threads, Fringe, square: 2);
        }
    }
}

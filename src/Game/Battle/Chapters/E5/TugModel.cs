using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>The pull of the raccoon's magnet, printed on the floor as a beam from its poles to the keg: wave after wave. A tank begins in it.</summary>
sealed class TugModel : Model
{
    /// <summary>Metres: how broad a wave is, the hem around them all, and how far one colour lies above another.</summary>
    const float Breadth = 1, Edge = 0.22f, Layer = 0.005f;

    /// <summary>Where the beam begins and ends, in metres from its source, and half the angle that it spans, in radians.</summary>
    const float Begin = 6.8f, End = 11.8f, Half = 0.28f;

    static readonly Paint Deep = new(0xFF62AE, 0, glow: 0.25f), Pale = new(0xFFF1E6, 0, glow: 0.3f), Hem = new(0xFFFFFF, 0, glow: 0.4f);

    /// <summary>Behind the magnet, in metres: so the beam is as broad as that where it begins.</summary>
    static readonly Vector2 Source = new(-9, 1.5f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.07f, 0);
        for (var (wave, from) = (0, Begin); from < End; wave++, from += Breadth)
            DrawWave(pen.In(wave % 2 == 0 ? Deep : Pale), from, from + Breadth, 0);
        DrawWave(pen.At(0, -Layer, 0).In(Hem), Begin - Edge, End + Edge, Edge);
    }

    /// <param name="hem">How much broader it is on both sides, in metres.</param>
    static void DrawWave(Pen pen, float from, float to, float hem)
    {
        var middle = (from + to) / 2;
        pen.Ribbon(angle => MathF.SinCos(angle) is var way ? Source + middle * new Vector2(way.Cos, way.Sin) : default, -Half - hem / middle, Half + hem / middle, to - from, steps: 24);
    }
}

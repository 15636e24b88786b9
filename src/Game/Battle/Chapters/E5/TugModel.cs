using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>The pull of the raccoon's magnet, printed on the floor from the frying pan to its poles: arrowhead after arrowhead. A tank begins on it.</summary>
sealed class TugModel : Model
{
    /// <summary>Metres: where it begins and ends, half as broad as it is, how long a yellow arrowhead and a pale one are, the hem around them all, and how far one colour lies above another.</summary>
    const float Begin = -3, End = 7.2f, Half = 2.5f, Long = 1.9f, Short = 0.65f, Edge = 0.28f, Layer = 0.005f;

    /// <summary>How far an arrowhead runs back, in metres to each metre aside.</summary>
    const float Sweep = 0.5f;

    static readonly Paint Bright = new(0xFFCB2E, 0, glow: 0.25f), Pale = new(0xFFF6DC, 0, glow: 0.4f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0.6f, 0.07f, 0.95f), turn: new(0, -4, 0));
        DrawHead(pen.At(0, -Layer, 0).In(Pale), Begin - Edge, End + Edge, Half + Edge);
        for (var from = Begin; from < End; from += Long + Short)
            DrawHead(pen.In(Bright), from, MathF.Min(from + Long, End), Half);
    }

    /// <summary>It points to the magnet, on the left.</summary>
    /// <param name="half">Half as broad as it is, in metres.</param>
    static void DrawHead(Pen pen, float from, float to, float half)
    {
        const int Strips = 3; // on each side: fine enough for shadows
        for (var strip = -Strips; strip < Strips; strip++)
        {
            var aside = (strip + 0.5f) * half / Strips;
            pen.Ribbon(at => new(at + Sweep * MathF.Abs(aside), aside), from, to, half / Strips, steps: (int)MathF.Ceiling(to - from), slant: Sweep * MathF.Sign(aside));
        }
    }
}

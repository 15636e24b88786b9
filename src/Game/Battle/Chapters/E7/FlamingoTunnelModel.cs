using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Drawn on the cheese, as if one saw into it: how the neck of a <see cref="FlamingoModel"/> goes from hole to hole.</summary>
sealed class FlamingoTunnelModel : Model
{
    /// <summary>How far before its feet the way lies, and half the breadth of the neck, in metres.</summary>
    const float Before = 2.9f, Neck = 0.8f;

    static readonly Paint Edge = new(0xFFF0C0, 0, glow: 0.2f), Tunnel = new(0x4A2260, 0);
    static readonly Color Dark = Color.Hex(0xC22E7C), Light = Color.Hex(0xFF66AC);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const int Strips = 10;
        const float Breadth = 2 * Neck / Strips;
        DrawStrip(pen.At(0, 0.02f, 0).In(Edge), 0, 2.7f);
        DrawStrip(pen.At(0, 0.03f, 0).In(Tunnel), 0, 2.3f);
        for (var strip = 0; strip < Strips; strip++) // it is round, and light falls on its far side
        {
            var aside = (strip + 0.5f) * Breadth - Neck;
            DrawStrip(pen.At(0, 0.04f, 0).In(new Paint(Color.Lerp(Light, Dark, Ease.Between(0.1f, 1.25f, MathF.Abs(aside / Neck + 0.3f))), Gloss: 0, Glow: 0.25f)), aside, Breadth);
        }
        foreach (var hole in new[] { FlamingoModel.Entry, FlamingoModel.Exit })
            HoleModel.Draw(pen.At(hole + new Vector3(0, 0.05f, 0)), 1.6f);
    }

    /// <summary>Half of a flat ring, from hole to hole.</summary>
    /// <param name="aside">From the middle of the way outwards, in metres.</param>
    static void DrawStrip(Pen pen, float aside, float breadth)
    {
        var (middle, half) = ((FlamingoModel.Exit + FlamingoModel.Entry).X / 2, (FlamingoModel.Exit - FlamingoModel.Entry).X / 2);
        pen.Ribbon(share => MathF.SinCos(MathF.PI * share) is var way ? new(middle - (half + aside) * way.Cos, -(Before + aside) * way.Sin) : default, 0, 1, breadth, steps: 36);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Drawn on the cheese, as if one saw into it: how the neck of a <see cref="FlamingoModel"/> goes from hole to hole.</summary>
sealed class FlamingoTunnelModel : Model
{
    /// <summary>How far before its feet the way lies, in metres.</summary>
    const float Before = 2.9f;

    static readonly Paint Tunnel = new(0x2B2A66, 0);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const int Stripes = 15, Strips = 14;
        const float Breadth = 2 * FlamingoModel.Neck / Strips;
        DrawStrip(pen.At(0, 0.02f, 0).In(Tunnel), 0, 1, 0, 2 * FlamingoModel.Neck + 0.5f);
        for (var stripe = 0; stripe < Stripes; stripe++)
            for (var strip = 0; strip < Strips; strip++) // it is round, and light falls on its far side
            {
                var aside = (strip + 0.5f) * Breadth - FlamingoModel.Neck;
                var color = (stripe % 2 == 0 ? FlamingoModel.Pink : FlamingoModel.Pale) * float.Lerp(1, 0.6f, Ease.Between(0.1f, 1.25f, MathF.Abs(aside / FlamingoModel.Neck + 0.3f)));
                DrawStrip(pen.At(0, 0.04f, 0).In(new Paint(color, Gloss: 0, Glow: 0.25f)), (float)stripe / Stripes, (stripe + 1f) / Stripes, aside, 1.4f * Breadth);
            }
        foreach (var hole in new[] { FlamingoModel.Entry, FlamingoModel.Exit })
            HoleModel.Draw(pen.At(hole + new Vector3(0, 0.05f, 0)), 1.6f, HoleModel.Cream);
    }

    /// <summary>A part of half a flat ring, from hole to hole.</summary>
    /// <param name="from">A share of the way, as is <paramref name="to"/>.</param>
    /// <param name="aside">From the middle of the way outwards, in metres.</param>
    static void DrawStrip(Pen pen, float from, float to, float aside, float breadth)
    {
        const float Evenness = 0.14f; // the ring is flat: without this, stripes near the holes would be shorter
        var (middle, half) = ((FlamingoModel.Exit + FlamingoModel.Entry).X / 2, (FlamingoModel.Exit - FlamingoModel.Entry).X / 2);
        pen.Ribbon(share => MathF.SinCos(MathF.PI * share + Evenness * MathF.Sin(MathF.Tau * share)) is var way ? new(middle - (half + aside) * way.Cos, -(Before + aside) * way.Sin) : default,
            from, to, breadth, steps: Math.Max(4, (int)(40 * (to - from))));
    }
}

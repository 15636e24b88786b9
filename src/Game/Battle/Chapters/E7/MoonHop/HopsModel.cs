using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>The trampoline on which one begins, and the leaps of the <see cref="MoonKangaroo"/>: from the <see cref="MoonMan"/> onto it, and off it again. The pen is in its middle.</summary>
sealed class HopsModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 3;

    static readonly Paint Cushion = new(0xFF5CA8, 0, glow: 0.2f), Gap = new(0x2A3A8A, 0), Spring = new(0xF4F6FF, 0, glow: 0.3f), Cloth = new(0xFFF6DC, 0, glow: 0.3f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        const int Springs = 20;
        foreach (var (layer, (paint, share)) in new[] { (Cushion, 1f), (Gap, 0.84f), (Cloth, 0.7f) }.Index())
            pen.At(0, 0.02f + 0.02f * layer, 0).In(paint).Round(Radius * share, square: 3);
        for (var spring = 0; spring < Springs; spring++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * spring / Springs);
            pen.At(0, 0.07f, 0).In(Spring).Ribbon(far => far * new Vector2(cosine, sine), 0.68f * Radius, 0.86f * Radius, 0.16f);
        }
        var line = pen.At(0, 0.04f, 0).In(Cloth);
        DrawLeap(line, from: new(7.6f, 5.6f), to: new(3, 1.6f), high: 3.5f);
        DrawLeap(line, from: new(-2.3f, 2.6f), to: new(-7, 5.4f), high: 2.2f);
    }

    /// <summary>Dashes, as in a comic.</summary>
    static void DrawLeap(Pen pen, Vector2 from, Vector2 to, float high)
    {
        const int Dashes = 6;
        for (var dash = 0; dash < Dashes; dash++)
            pen.Ribbon(share => Vector2.Lerp(from, to, share) + new Vector2(0, 4 * high * share * (1 - share)), (dash + 0.2f) / Dashes, (dash + 0.8f) / Dashes, 0.6f, steps: 4);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A pool as one draws it: deep blue with a white rim, and rings around the pen, where water falls in.</summary>
sealed class SplashPoolModel : Model
{
    /// <summary>Of its middle, in metres, across and ahead.</summary>
    const float Wide = 3.9f, Deep = 3.2f;

    static readonly Paint Rim = new(0xFFFFFF, 0, glow: 0.3f), Blue = new(0x0A62E0, 0.1f, glow: 0.2f), Ring = new(0x4CA8FF, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        var height = 0.02f;
        foreach (var (paint, size) in new[] { (Rim, 1.07f), (Blue, 1), (Ring, 0.74f), (Blue, 0.66f), (Ring, 0.46f), (Blue, 0.38f) })
            pen.At(0, height += 0.014f, 0).In(paint).Patch(angle => size * Outline(angle), square: 9, around: 80);
    }

    static float Outline(float angle)
    {
        var (ahead, aside) = MathF.SinCos(angle);
        return (1 + 0.03f * MathF.Sin(5 * angle + 1)) / MathF.Sqrt(aside * aside / (Wide * Wide) + ahead * ahead / (Deep * Deep));
    }
}

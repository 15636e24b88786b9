/*
 * Draws a flat puddle and four small drops from one wavy outline, each as three stacked patches of
 * paint.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>A puddle as one draws it, blue with a white rim, and the drops round it.</summary>
sealed class TapPuddleModel : Model
{
    /// <summary>Of its middle, in metres, across and ahead.</summary>
    const float Wide = 6.2f, Deep = 4;

    static readonly Paint Rim = new(0xFFFFFF, 0, glow: 0.2f), Blue = new(0x1687F2, 0.1f, glow: 0.12f), Light = new(0x62C8FF, 0.1f, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        DrawSplash(pen, 1);
        foreach (var (x, z, size) in new[] { (7.2f, 3.4f, 0.13f), (-4.6f, 4.3f, 0.12f), (5.4f, -4.1f, 0.14f), (-5.6f, -4, 0.1f) })
            DrawSplash(pen.At(x, 0, z), size);
    }

    static void DrawSplash(Pen pen, float size)
    {
        // The layers lie 0.014 m apart, or they would share one plane. The rim does not shrink in
        // step with the size: it is 0.3 m wide at size 1, and still 0.174 m at 0.1.
        foreach (var (paint, height, edge) in new[] { (Rim, 0.02f, 0.16f + 0.14f * size), (Blue, 0.034f, 0), (Light, 0.048f, -1.5f * size) })
            pen.At(0, height, 0).In(paint).Patch(angle => size * Outline(angle) + edge, square: 9, around: size < 1 ? 24 : 90);
    }

    static float Outline(float angle)
    {
        var (ahead, aside) = MathF.SinCos(angle);
        // The radius of an ellipse at this angle, times a wave of less than 14 percent. 5 and 8
        // must stay whole numbers, or the outline would not close after a full turn.
        return (1 + 0.09f * MathF.Sin(5 * angle + 1) + 0.05f * MathF.Sin(8 * angle)) / MathF.Sqrt(aside * aside / (Wide * Wide) + ahead * ahead / (Deep * Deep));
    }
}

/*
 * Draws the sign as a bent tube with a ball for its dot, twice over: in yellow, and larger in the
 * rim's paint.
 */
namespace Game.Battle.Levels;

/// <summary>A fat question mark of painted wood, as large as the <see cref="NoticeModel"/>.</summary>
public sealed class QuestionModel : Model
{
    static readonly Paint Yellow = new(0xFFB21E, gloss: 0.4f, glow: 0.6f), Rim = new(0x3A2410, gloss: 0.2f, glow: 0.5f);

    /// <summary>Metres.</summary>
    const float Thick = 0.14f, Edge = 0.08f;

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        // Ten points run round a circle from 170 to -82 degrees; the last two make the stem.
        var hook = Enumerable.Range(0, 10).Select(static i => Space.Turn(0, 0, 170 - i * 28)).Select(static turn => Vector3.Transform(new Vector3(0.33f, 0, 0), turn) + new Vector3(0, 0.97f, 0))
            .Append(new(0, 0.52f, 0)).Append(new(0, 0.34f, 0)).ToArray();
        // Without the shift the rim would swallow the yellow: its ball reaches 0.27 - 0.14 = 0.13
        // forward, the yellow one 0.19.
        foreach (var (paint, grown, back) in new[] { (Yellow, 0, 0), (Rim, Edge, 0.14f) })
        {
            var part = pen.In(paint).At(0, 0, back);
            part.Tube(Thick + grown, hook);
            part.Ball(new(0, 0.02f, 0), 0.19f + grown, segments: 18);
        }
    }
}

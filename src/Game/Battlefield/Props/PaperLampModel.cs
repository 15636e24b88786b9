/*
 * Draws the foot once and the ball three times, each ball in a named piece of its own around
 * Middle, where PaperLamp also puts its light. DrawBall makes the two whole balls, and the torn
 * one is turned from its own profiles.
 */
using static Game.Presentation.Paints;

namespace Game.Battlefield.Props;

/// <summary>The ball is there three times: lit, dark, and torn.</summary>
sealed class PaperLampModel : Model
{
    /// <summary>Where its bulb is.</summary>
    public static readonly Vector3 Middle = new(0, 1.85f, 0);

    const float Radius = 0.62f;

    static readonly Paint Foot = new(0x6A4A36, 0.2f), Paper = new(0xE6DAC2, 0), Lit = new(0xFFAE50, 0, glow: 1), Wire = new(0xB08A5A, 0), Glass = new(0x8A8FA0, 0.5f);

    protected override void Draw(Pen pen)
    {
        // The post ends at Middle.Y - Radius = 1.23, just where the ball begins.
        pen.In(Foot).Lathe(20, (0.5f, 0), (0.5f, 0.08f), (0.1f, 0.16f), (0.05f, 0.3f), (0.05f, Middle.Y - Radius));
        DrawBall(pen.Piece("lit", at: Middle), Lit, Lit with { Color = Lit.Color * 0.72f });
        DrawBall(pen.Piece("dark", at: Middle), Paper, Wire);
        var torn = pen.Piece("torn", at: Middle, turn: new(24, 40, 14));
        // Only the two points above -0.1 get the wavy radius, so the rim is ragged and the bowl
        // below stays round.
        torn.In(Paper).Lathe(22, static (angle, height) => height > -0.1f ? 1 + 0.13f * MathF.Sin(angle * 7) : 1, (0.1f, -Radius), (0.45f, -0.42f),
            (0.6f, -0.12f), (0.56f, 0.06f), (0.5f, 0.04f), (0.1f, -0.5f));
        torn.In(Glass).Lathe(10, (0.06f, -0.5f), (0.07f, -0.3f), (0.16f, -0.16f), (0.05f, -0.1f));
        torn.In(Steel).Rod(new(0, -Radius, 0), new(0, -0.3f, 0), 0.05f);
    }

    static void DrawBall(Pen pen, Paint paper, Paint wire)
    {
        pen.In(paper).Ball(default, Radius, segments: 24);
        for (var i = -2; i <= 2; i++)
        {
            // 0.0484 is 0.22 squared, so both must change together. For i = 2 the ring lies at
            // height 0.44 with radius 0.437 + 0.015, a little outside the paper.
            var (height, radius) = (i * 0.22f, MathF.Sqrt(Radius * Radius - 0.0484f * i * i) + 0.015f);
            pen.In(wire).Lathe(24, (radius, height - 0.018f), (radius, height + 0.018f));
        }
    }
}

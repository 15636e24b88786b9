using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>
/// A great blue sheet on the bench, for the plan of the tin robot who sits on it. It asks where the head belongs. Pins hold it at its corners, and one drives over it.
/// </summary>
sealed class RobotPlanModel : Model
{
    /// <summary>Of the sheet, of its squares, and how broad its white hem is, in metres.</summary>
    const float Width = 11.4f, Depth = 12, Square = 1.5f, Hem = 0.3f;

    static readonly Vector2 QuestionAt = new(4.1f, -1.9f);

    static readonly Paint Blue = new(0x2A3A90, 0, glow: 0.2f), Chalk = new(0xFFF8E6, 0, glow: 0.3f), Yellow = new(0xFFC93C, 0, glow: 0.25f), Faint = new(0x4C62BA, 0, glow: 0.2f),
        Pin = new(0xFFC93C, 0.5f, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.012f, 0).In(Chalk).Sheet(Width, Depth, Square);
        pen.At(0, 0.02f, 0).In(Blue).Sheet(Width - 2 * Hem, Depth - 2 * Hem, Square);
        var lines = pen.At(0, 0.026f, 0).In(Faint);
        var (right, far) = (Width / 2 - Hem, Depth / 2 - Hem);
        for (var x = Square / 2; x < right; x += Square)
            foreach (var side in new[] { -1, 1 })
                lines.Line(new(side * x, 0, -far), new(side * x, 0, far), 0.07f);
        for (var z = Square / 2; z < far; z += Square)
            foreach (var side in new[] { -1, 1 })
                lines.Line(new(-right, 0, side * z), new(right, 0, side * z), 0.07f);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                pen.In(Pin).Dome(new(x * (Width / 2 - 0.55f), 0, z * (Depth / 2 - 0.55f)), 0.4f, squash: 0.35f, segments: 20);
        DrawQuestion(pen.At(QuestionAt.X, 0.034f, QuestionAt.Y).In(Yellow));
    }

    /// <summary>Where does it belong?</summary>
    static void DrawQuestion(Pen pen)
    {
        pen.At(0, 0, 1.2f).Arc(1, -60, 185, 0.62f);
        pen.At(0.75f, 0, -0.1f).Arc(0.5f, 120, 180, 0.62f);
        pen.Line(new(0.25f, 0, -0.3f), new(0.25f, 0, -0.4f), 0.62f);
        pen.At(0.25f, 0, -1.6f).Round(0.42f);
    }
}

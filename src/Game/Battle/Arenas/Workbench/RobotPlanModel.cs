using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>
/// A great blue sheet on the bench, with the plan of the tin robot, who lies on it. Both his hands are up there, and an arrow shows where the arm belongs that lies
/// beside him. Pins hold the sheet at its corners, and one drives over it.
/// </summary>
sealed class RobotPlanModel : Model
{
    /// <summary>Of the sheet, of its squares, and how broad its white hem is, in metres.</summary>
    const float Width = 11.4f, Depth = 12, Square = 1.5f, Hem = 0.3f;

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
        DrawPlan(pen.At(0, 0.034f, 0).At(TinRobotModel.OnPlan.X, 0, TinRobotModel.OnPlan.Y));
    }

    static void DrawPlan(Pen pen)
    {
        var white = pen.In(Chalk);
        white.Lines(0.8f, new(2, 0, 0.8f), new(3.6f, 0, 1.2f), new(4.4f, 0, 2.4f));
        white.Lines(0.55f, [.. from i in Enumerable.Range(0, 15) let way = MathF.SinCos(float.DegreesToRadians(20 * i + 40)) select new Vector3(4.6f + 0.9f * way.Sin, 0, 3.5f + 0.9f * way.Cos)]);

        pen.In(Yellow).Lines(0.45f, [.. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(float.DegreesToRadians(18 * i - 80)) select new Vector3(4.75f + 1.4f * way.Cos, 0, -0.5f + 1.4f * way.Sin)]);
        pen.In(Yellow).Plate([new(5.1f, 0.1f), new(5.1f, 1.7f), new(3.9f, 0.9f)], 0, 0.005f, 0);

        DrawCog(pen.At(-3.1f, 0, -2.7f), radius: 1.15f, teeth: 9);
        DrawCog(pen.At(4.3f, 0, -4), radius: 1.35f, teeth: 11);
    }

    static void DrawCog(Pen pen, float radius, int teeth)
    {
        pen.In(Chalk).Patch(way => radius * (MathF.Sin(teeth * way) > 0 ? 1.1f : 0.85f), square: 1, around: 8 * teeth);
        pen.At(0, 0.012f, 0).In(Blue).Plate([.. Enumerable.Range(0, 36).Select(i => MathF.SinCos(MathF.Tau * i / 36) is var way ? new Vector2(way.Cos, way.Sin) * (0.45f * radius) : default)], 0, 0.005f, 0);
    }
}

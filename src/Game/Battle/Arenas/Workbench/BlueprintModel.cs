using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>A great blue sheet on the bench, with the plan of something in white. Pins hold it at its corners, and one drives over it.</summary>
/// <param name="width">In metres.</param>
/// <param name="depth">In metres.</param>
abstract class BlueprintModel(float width, float depth) : Model
{
    /// <summary>Of the squares, in metres; and how broad the white hem is.</summary>
    const float Square = 1.5f, Hem = 0.3f;

    protected static readonly Paint Blue = new(0x2A3A90, 0, glow: 0.2f), Chalk = new(0xFFF8E6, 0, glow: 0.3f), Yellow = new(0xFFC93C, 0, glow: 0.25f);

    static readonly Paint Faint = new(0x4C62BA, 0, glow: 0.2f), Pin = new(0xFFC93C, 0.5f, glow: 0.15f);

    protected override Baking Baking => Baking.Mat;

    protected sealed override void Draw(Pen pen)
    {
        pen.At(0, 0.012f, 0).In(Chalk).Sheet(width, depth, Square);
        pen.At(0, 0.02f, 0).In(Blue).Sheet(width - 2 * Hem, depth - 2 * Hem, Square);
        var lines = pen.At(0, 0.026f, 0).In(Faint);
        var (right, far) = (width / 2 - Hem, depth / 2 - Hem);
        for (var x = Square / 2; x < right; x += Square)
            foreach (var side in new[] { -1, 1 })
                lines.Line(new(side * x, 0, -far), new(side * x, 0, far), 0.07f);
        for (var z = Square / 2; z < far; z += Square)
            foreach (var side in new[] { -1, 1 })
                lines.Line(new(-right, 0, side * z), new(right, 0, side * z), 0.07f);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                pen.In(Pin).Dome(new(x * (width / 2 - 0.55f), 0, z * (depth / 2 - 0.55f)), 0.4f, squash: 0.35f, segments: 20);
        DrawPlan(pen.At(0, 0.034f, 0));
    }

    /// <param name="pen">In the middle of the sheet: z leads to its upper edge.</param>
    protected abstract void DrawPlan(Pen pen);

    protected static void DrawDisc(Pen pen, Vector2 middle, float radius) => pen.Plate(Ellipse(middle, new(radius)), 0, 0.005f, 0);

    protected static Vector2[] Ellipse(Vector2 middle, Vector2 radius) =>
        [.. Enumerable.Range(0, 36).Select(i => MathF.SinCos(MathF.Tau * i / 36) is var way ? middle + new Vector2(way.Cos, way.Sin) * radius : middle)];
}

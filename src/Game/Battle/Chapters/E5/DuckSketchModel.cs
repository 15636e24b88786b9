/*
 * Draws a duck from the side as pencil strokes just above the bench, with a measure and a figure
 * below it. The inner Draw takes flat points, lays their y along z and strokes them with the
 * raised blue pen. A stroke stays open unless its last point repeats the first.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>Somebody has measured a rubber duck, and drawn it on the bench with his thick pencil.</summary>
sealed class DuckSketchModel : Model
{
    const float Thick = 0.2f, Thin = 0.13f;

    static readonly Paint Blue = new(0x3A6E9C, 0);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.015f, 0).In(Blue);
        // The outline stays open between x 0.3 and 1.4, where the circle of the head fills the
        // gap.
        Draw(Thick, new(0.3f, 0.9f), new(-0.6f, 0.6f), new(-1.6f, 0.8f), new(-2.4f, 1.2f), new(-2.3f, 0.2f), new(-1.9f, -0.7f), new(-1.1f, -1.2f), new(0.2f, -1.3f), new(1.3f, -1), new(1.9f, -0.3f), new(1.8f, 0.5f), new(1.4f, 0.9f));
        Draw(Thick, Round(new(0.95f, 1.7f), 0.95f));
        Draw(Thick, new(1.85f, 1.95f), new(2.7f, 1.6f), new(1.8f, 1.4f));
        Draw(Thin, Round(new(1.2f, 1.95f), 0.14f));
        Draw(Thin, new(-1.2f, 0), new(-0.7f, -0.6f), new(0.2f, -0.7f), new(0.8f, -0.2f), new(-0.2f, -0.1f), new(-1.2f, 0));
        // Each arrow has its tip at end, in line with tail or beak, and its barbs 0.4 further in.
        foreach (var (end, back) in new[] { (-2.4f, -2), (2.7f, 2.3f) })
        {
            Draw(Thin, new(end, -1.7f), new(end, -2.5f));
            Draw(Thin, new(back, -1.9f), new(end, -2.1f), new(back, -2.3f));
        }
        Draw(Thin, new(-2.4f, -2.1f), new(2.7f, -2.1f));
        // With z upwards this reads as a 5, for a length of 2.4 + 2.7 = 5.1.
        Draw(Thin, new(0.5f, -2.4f), new(-0.1f, -2.4f), new(-0.1f, -2.8f), new(0.4f, -2.8f), new(0.5f, -3), new(0.4f, -3.2f), new(-0.1f, -3.2f));

        void Draw(float width, params Vector2[] line) => pen.Lines(width, [.. line.Select(static point => new Vector3(point.X, 0, point.Y))]);
    }

    /// <summary>
    /// The fifteenth point falls on the first and closes the circle.
    /// </summary>
    static Vector2[] Round(Vector2 middle, float radius) =>
        [.. Enumerable.Range(0, 15).Select(i => MathF.SinCos(MathF.Tau * i / 14) is var way ? middle + new Vector2(way.Cos, way.Sin) * radius : middle)];
}

namespace Game.Battlefield.Scenery;

/// <summary>Boxes with round edges, and soft enough corners for soft shadows.</summary>
public static class Cushions
{
    /// <summary>Stands on the pen's place.</summary>
    /// <param name="bend">The radius of its upper edges and of its corners, in metres.</param>
    public static void Cushion(this Pen pen, Vector3 size, float bend)
    {
        const int Steps = 4;
        const float Overlap = 0.04f; // metres, or dark specks would shine through where its top begins
        var core = new Vector2(size.X, size.Z) / 2 - new Vector2(bend);
        (Vector2 Place, Vector2 Out)[] around = [.. Around(core)];
        int[]? last = null;
        for (var ring = -2; ring <= Steps; ring++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Max(0, ring) * MathF.PI / 2 / Steps);
            var height = ring < 0 ? (size.Y - bend) * (ring + 2) / 2 : size.Y - bend * (1 - sine);
            int[] next = [.. from point in around let flat = point.Place + point.Out * bend * cosine
                select pen.Corner(new(flat.X, height, flat.Y), new Vector3(point.Out.X * cosine, sine, point.Out.Y * cosine))];
            for (var i = 0; last != null && i + 1 < next.Length; i++)
                pen.Quad(last[i], last[i + 1], next[i + 1], next[i]);
            last = next;
        }
        pen.At(0, size.Y, 0).Sheet(2 * core.X + Overlap, 2 * core.Y + Overlap, 0.5f);
    }

    /// <summary>A cord around it, where its cover is sewn together.</summary>
    public static void Piping(this Pen pen, Vector3 size, float bend, float height, float thickness = 0.06f) => pen.Taper(thickness, thickness, 6,
        [.. Around(new Vector2(size.X, size.Z) / 2 - new Vector2(bend)).Select(point => point.Place + point.Out * bend).Select(point => new Vector3(point.X, height, point.Y))]);

    /// <summary>Once round a rectangle, and back to the start; each point with the way out.</summary>
    static IEnumerable<(Vector2 Place, Vector2 Out)> Around(Vector2 core)
    {
        const int Steps = 4;
        const float Stride = 1;
        Vector2[] corners = [core, core with { X = -core.X }, -core, core with { Y = -core.Y }];
        for (var i = 0; i < 4; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % 4]);
            for (var step = 0; step <= Steps; step++)
                yield return (from, Way(i + (float)step / Steps));
            var strides = (int)(Vector2.Distance(from, to) / Stride);
            for (var stride = 1; stride < strides; stride++)
                yield return (Vector2.Lerp(from, to, (float)stride / strides), Way(i + 1));
        }
        yield return (core, Vector2.UnitX);

        static Vector2 Way(float quarters) => MathF.SinCos(quarters * MathF.PI / 2) is var way ? new(way.Cos, way.Sin) : default;
    }
}

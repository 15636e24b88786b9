namespace Engine.Modelling;

// Round solids.
public sealed partial record Pen
{
    /// <summary>By detail: the share of segments that are drawn.</summary>
    static readonly float[] Roundness = [1, 0.75f, 0.5f];

    /// <summary>What a lathe makes: a side view turned about y. Edges sharper than 45 degrees show.</summary>
    /// <param name="side">From the foot up.</param>
    public void Lathe(int segments, params (float Radius, float Height)[] side) => Lathe(segments, null, side);

    /// <param name="bulge">Widens or narrows it: gets the angle in radians and the height, and answers a factor.</param>
    public void Lathe(int segments, Func<float, float, float>? bulge, params (float Radius, float Height)[] side)
    {
        if (IsSketching() || IsTooSmall(side))
            return;
        segments = Math.Max(6, (int)MathF.Round(segments * Roundness[Detail]));
        Vector2[] points = [.. side.Select(point => new Vector2(point.Radius, point.Height))];
        Vector2[] normals = [.. points.Zip(points.Skip(1), (from, to) => Vector2.Normalize(new(to.Y - from.Y, from.X - to.X)))];
        for (var ring = 0; ring < normals.Length; ring++)
        {
            var foot = ring > 0 ? Soften(normals[ring], normals[ring - 1]) : normals[ring];
            var head = ring + 1 < normals.Length ? Soften(normals[ring], normals[ring + 1]) : normals[ring];
            var last = (Foot: 0, Head: 0);
            for (var i = 0; i <= segments; i++)
            {
                var next = (Foot: Turned(points[ring], foot, i), Head: Turned(points[ring + 1], head, i));
                if (i > 0)
                    Quad(last.Head, last.Foot, next.Foot, next.Head);
                last = next;
            }
        }

        int Turned(Vector2 point, Vector2 normal, int segment)
        {
            var angle = MathF.Tau * segment / segments;
            var (sine, cosine) = MathF.SinCos(angle);
            var radius = point.X * (bulge?.Invoke(angle, point.Y) ?? 1);
            return Corner(new(radius * cosine, point.Y, radius * sine), new(normal.X * cosine, normal.Y, normal.X * sine));
        }
    }

    /// <summary>A bent tube, closed at its ends.</summary>
    public void Tube(float radius, params Vector3[] way) => Taper(radius, radius, 8, way);

    /// <summary>A bent tube that grows thinner or thicker.</summary>
    public void Taper(float from, float to, int segments, params Vector3[] way)
    {
        if (IsSketching())
            return;
        segments = Math.Max(4, (int)MathF.Round(segments * Roundness[Detail]));
        var up = Vector3.Zero;
        var rings = new int[way.Length][];
        for (var i = 0; i < way.Length; i++)
        {
            var along = (way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]).Normalised();
            if (i == 0)
                up = MathF.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY;
            up = (up - along * Vector3.Dot(up, along)).Normalised();
            var side = Vector3.Cross(along, up);
            var radius = float.Lerp(from, to, i / (way.Length - 1f));
            Vector3[] spokes = [.. Enumerable.Range(0, segments + 1).Select(k => MathF.SinCos(MathF.Tau * k / segments))
                .Select(turn => up * turn.Cos + side * turn.Sin)];
            rings[i] = [.. spokes.Select(spoke => Corner(way[i] + spoke * radius, spoke))];
            if (i == 0)
                Fan([.. spokes.Take(segments).Select(spoke => Corner(way[i] + spoke * radius, -along))]);
            if (i == way.Length - 1)
                Fan([.. spokes.Take(segments).Reverse().Select(spoke => Corner(way[i] + spoke * radius, along))]);
        }
        for (var i = 0; i + 1 < way.Length; i++)
            for (var k = 0; k < segments; k++)
                Quad(rings[i][k], rings[i + 1][k], rings[i + 1][k + 1], rings[i][k + 1]);
    }

    /// <summary>A dented ball: leaves, bushes, stones.</summary>
    /// <param name="fineness">How often each of its 20 triangles is cut in four.</param>
    /// <param name="dents">Their depth, as a share of the radius.</param>
    /// <param name="dentSize">More is finer.</param>
    /// <param name="seed">Each number gives another shape.</param>
    public void Blob(Vector3 centre, Vector3 radius, int fineness = 2, float dents = 0.2f, float dentSize = 2.6f, int seed = 0)
    {
        if (IsSketching() || 2 * radius.Length() < Smallest[Detail].Solid)
            return;
        var (ball, triangles) = Globe.Of(Detail > 0 ? Math.Min(fineness, 3 - Detail) : fineness);
        var shift = new Vector3(seed * 7.3f);
        var points = Array.ConvertAll(ball, spoke => centre + spoke * radius * (1 + dents * (2 * Noise.Rough(spoke * dentSize + shift) - 1)));
        var normals = new Vector3[points.Length];
        foreach (var (a, b, c) in triangles)
        {
            var normal = Vector3.Cross(points[c] - points[a], points[b] - points[a]);
            normals[a] += normal;
            normals[b] += normal;
            normals[c] += normal;
        }
        int[] corners = [.. points.Zip(normals, Corner)];
        foreach (var (a, b, c) in triangles)
            Triangle(corners[a], corners[b], corners[c]);
    }

    static Vector2 Soften(Vector2 normal, Vector2 next) => Vector2.Dot(normal, next) > 0.7f ? normal + next : normal;

    bool IsTooSmall((float Radius, float Height)[] side) => 2 * side.Max(point => point.Radius) < 0.6f * Smallest[Detail].Solid
        && side.Max(point => point.Height) - side.Min(point => point.Height) < Smallest[Detail].Solid;
}

/*
 * Draws the pen's round solids: bodies turned about y, tubes, stuffed shapes and dented balls. The
 * work starts with IsSketching, then thins the segments or the fineness by Detail, finds points
 * and normals as the pen measures them, and hands these to Corner. Corner adds them to the sheet
 * and answers the numbers that Quad, Fan and Triangle join, so corners must exist before their
 * faces. Lathe gives each stretch of its side view its own corners, which lets edges stay sharp;
 * Bolster and Blob share corners between faces and sum the face normals, which makes them soft all
 * over.
 */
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
        // IsSketching comes first because it also notes that the piece has a shape, even if the
        // solid is then left out as too small.
        if (IsSketching() || IsTooSmall(side))
            return;
        // With 14 segments, detail 1 gives 10.5, rounded to the even 10, and detail 2 gives 7; it
        // never falls below 6.
        segments = Math.Max(6, (int)MathF.Round(segments * Roundness[Detail]));
        Vector2[] points = [.. side.Select(point => new Vector2(point.Radius, point.Height))];
        // Each stretch's direction turned by a right angle: straight up (0, 1) gives (1, 0), away
        // from the axis. A side view from head to foot would turn the normals inwards, and two
        // equal points in a row have no direction.
        Vector2[] normals = [.. points.Zip(points.Skip(1), (from, to) => Vector2.Normalize(new(to.Y - from.Y, from.X - to.X)))];
        // A lid of radius 0.3 and height 0.04 has a stretch of 0.27, over the limit of 0.14, so in
        // a battle its rim of 0.022 is left out.
        var isFlat = Detail > 0 && points.Zip(points.Skip(1), Vector2.Distance).Max() > 4 * Sliver;
        for (var ring = 0; ring < normals.Length; ring++)
        {
            if (isFlat && (ring == 0 || ring == normals.Length - 1) && Vector2.Distance(points[ring], points[ring + 1]) < Sliver)
                continue; // the side of a sheet
            // The stretch below gets the same sum for its head, so the light passes over a soft
            // edge without a seam.
            var foot = ring > 0 ? Soften(normals[ring], normals[ring - 1]) : normals[ring];
            var head = ring + 1 < normals.Length ? Soften(normals[ring], normals[ring + 1]) : normals[ring];
            var last = (Foot: 0, Head: 0);
            // Runs one step past the last segment, to close the ring with corners of its own at a
            // full turn. A bulge must therefore answer the same for 0 and for a full turn, or a
            // gap opens.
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
            // The bulge changes only the radius; the normal stays that of the plain side view.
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
            // The direction at a bend is taken from both neighbours, at an end from the only one.
            var along = (way[Math.Min(i + 1, way.Length - 1)] - way[Math.Max(i - 1, 0)]).Normalised();
            if (i == 0)
                up = MathF.Abs(along.Y) > 0.9f ? Vector3.UnitX : Vector3.UnitY;
            // Carries the last ring's up over to this one, less its part along the way, so that
            // the rings don't twist against each other.
            up = (up - along * Vector3.Dot(up, along)).Normalised();
            var side = Vector3.Cross(along, up);
            // Goes by the number of the place, not by distance, and needs at least two places.
            // From 0.1 to 0.04 over three places, the middle one gets 0.07.
            var radius = float.Lerp(from, to, i / (way.Length - 1f));
            // The last spoke repeats the first, so the quads close without wrapping round; the end
            // caps leave it out.
            Vector3[] spokes = [.. Enumerable.Range(0, segments + 1).Select(k => MathF.SinCos(MathF.Tau * k / segments))
                .Select(turn => up * turn.Cos + side * turn.Sin)];
            rings[i] = [.. spokes.Select(spoke => Corner(way[i] + spoke * radius, spoke))];
            if (i == 0)
                Fan([.. spokes.Take(segments).Select(spoke => Corner(way[i] + spoke * radius, -along))]);
            // Reversed, because this end is seen from the other side. Both caps have corners of
            // their own, which keeps their rims sharp.
            if (i == way.Length - 1)
                Fan([.. spokes.Take(segments).Reverse().Select(spoke => Corner(way[i] + spoke * radius, along))]);
        }
        for (var i = 0; i + 1 < way.Length; i++)
            for (var k = 0; k < segments; k++)
                Quad(rings[i][k], rings[i + 1][k], rings[i + 1][k + 1], rings[i][k + 1]);
    }

    /// <summary>A soft round body along a way, closed like a ball at its ends: tails, cushions, whatever is stuffed.</summary>
    /// <param name="segments">Around it.</param>
    /// <param name="spine">Places in its middle, with its radius there in metres. From each to the next it goes on smoothly.</param>
    public void Bolster(int segments, params (Vector3 Place, float Radius)[] spine)
    {
        if (IsSketching())
            return;
        segments = Math.Max(8, (int)MathF.Round(segments * Roundness[Detail]));
        (Vector3 Place, float Radius)[] rings = [.. RingsAlong(spine, segments)];
        var (points, normals) = (new Vector3[rings.Length * segments], new Vector3[rings.Length * segments]);
        var up = Vector3.UnitY;
        for (var i = 0; i < rings.Length; i++)
        {
            var along = (rings[Math.Min(i + 1, rings.Length - 1)].Place - rings[Math.Max(i - 1, 0)].Place).Normalised();
            // A way that starts straight up would leave nothing of up after the next step, so x
            // takes its place.
            if (MathF.Abs(Vector3.Dot(up, along)) > 0.99f)
                up = Vector3.UnitX;
            up = (up - along * Vector3.Dot(up, along)).Normalised();
            var side = Vector3.Cross(along, up);
            for (var k = 0; k < segments; k++)
            {
                var (sine, cosine) = MathF.SinCos(MathF.Tau * k / segments);
                points[i * segments + k] = rings[i].Place + (up * cosine + side * sine) * rings[i].Radius;
            }
        }
        (int A, int B, int C, int D)[] sides = [.. from i in Enumerable.Range(0, rings.Length - 1) from k in Enumerable.Range(0, segments)
            let next = (k + 1) % segments select (i * segments + k, (i + 1) * segments + k, (i + 1) * segments + next, i * segments + next)];
        foreach (var (a, b, c, d) in sides)
        {
            // The cross product of the diagonals is twice the quad's area, so larger faces weigh
            // more. Corner brings the sum to length one.
            var normal = Vector3.Cross(points[d] - points[b], points[c] - points[a]);
            foreach (var corner in (ReadOnlySpan<int>)[a, b, c, d])
                normals[corner] += normal;
        }
        int[] corners = [.. points.Zip(normals, Corner)];
        foreach (var (a, b, c, d) in sides)
            Quad(corners[a], corners[b], corners[c], corners[d]);
    }

    /// <summary>About as far apart as the corners of each are.</summary>
    static IEnumerable<(Vector3 Place, float Radius)> RingsAlong((Vector3 Place, float Radius)[] spine, int segments)
    {
        // Needs at least two places, as each cap takes its direction from the neighbour of its
        // end.
        var (first, last, caps) = (spine[0], spine[^1], Math.Max(2, segments / 4));
        // From the tip inwards, never quite a point: 8 segments give two rings, with 0.08 and 0.76
        // of the radius. The full ring is left to the first stretch.
        for (var i = 0; i < caps; i++)
            yield return Cap(first, (first.Place - spine[1].Place).Normalised(), 1 - (i + 0.1f) / caps);
        for (var i = 0; i + 1 < spine.Length; i++)
        {
            var (before, from, to, after) = (spine[Math.Max(0, i - 1)], spine[i], spine[i + 1], spine[Math.Min(i + 2, spine.Length - 1)]);
            // Length divided by the space between corners on a ring of mean radius: 0.5 m at
            // radius 0.2 with 12 segments gives 4.77, so 4 rings.
            var count = Math.Max(1, (int)(Vector3.Distance(from.Place, to.Place) * segments / (MathF.PI * (from.Radius + to.Radius))));
            // Stops before the next place, which the following stretch or the last cap draws. The
            // radius eases in and out: from 0.1 to 0.3 it is 0.129 after a quarter.
            for (var k = 0; k < count; k++)
                yield return (Between(before.Place, from.Place, to.Place, after.Place, (float)k / count),
                    float.Lerp(from.Radius, to.Radius, (1 - MathF.Cos(MathF.PI * k / count)) / 2));
        }
        for (var i = 0; i <= caps; i++)
            yield return Cap(last, (last.Place - spine[^2].Place).Normalised(), i * 0.985f / caps);

        // A Catmull-Rom curve: part 0 is from, part 1 is to, and the outer two only bend it.
        static Vector3 Between(Vector3 before, Vector3 from, Vector3 to, Vector3 after, float part) => from
            + part / 2 * (to - before + part * (2 * before - 5 * from + 4 * to - after + part * (3 * from - before - 3 * to + after)));

        static (Vector3, float) Cap((Vector3 Place, float Radius) end, Vector3 outward, float share)
        {
            var (sine, cosine) = MathF.SinCos(share * MathF.PI / 2);
            return (end.Place + outward * (end.Radius * sine), end.Radius * cosine);
        }
    }

    /// <summary>A dented ball: leaves, bushes, stones.</summary>
    /// <param name="fineness">How often each of its 20 triangles is cut in four.</param>
    /// <param name="dents">Their depth, as a share of the radius.</param>
    /// <param name="dentSize">More is finer.</param>
    /// <param name="seed">Each number gives another shape.</param>
    public void Blob(Vector3 centre, Vector3 radius, int fineness = 2, float dents = 0.2f, float dentSize = 2.6f, int seed = 0)
    {
        // Twice the radius vector's length is the diagonal of the box around it, the measure Solid
        // uses too.
        if (IsSketching() || 2 * radius.Length() < Smallest[Detail].Solid)
            return;
        var (ball, triangles) = Globe.Of(Detail > 0 ? Math.Min(fineness, 3 - Detail) : fineness);
        var shift = new Vector3(seed * 7.3f);
        // Noise of 0.5 leaves a point on the smooth body. It is read on the unstretched ball, so
        // dents stretch with the radius.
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

    /// <summary>
    /// Both must be small, so a long thin rod stays. Sizes are taken before the pen's scale: an
    /// Egg, a ball of radius 1 on a scaled pen, always passes.
    /// </summary>
    bool IsTooSmall((float Radius, float Height)[] side) => 2 * side.Max(point => point.Radius) < 0.6f * Smallest[Detail].Solid
        && side.Max(point => point.Height) - side.Min(point => point.Height) < Smallest[Detail].Solid;
}

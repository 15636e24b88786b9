namespace Engine.Modelling;

// Solids with flat faces. Each face keeps its own normal and is drawn a little smaller; the chamfers between them share the corners of the faces,
// so that the light rolls over the edges, as on a moulded toy.
public sealed partial record Pen
{
    static readonly int[][] BoxFaces = [[0, 1, 2, 3], [4, 5, 6, 7], [0, 1, 5, 4], [1, 2, 6, 5], [2, 3, 7, 6], [3, 0, 4, 7]];

    /// <summary>By detail: the smallest chamfer and the smallest solid that are drawn, in metres.</summary>
    static readonly (float Chamfer, float Solid)[] Smallest = [(0, 0), (0.012f, 0.07f), (1, 0.16f)];

    /// <summary>Metres that are less than a pixel in a battle.</summary>
    const float Sliver = 0.035f;

    /// <param name="topWidth">The width of the top, as a share of that of the foot.</param>
    public void Box(Vector3 centre, Vector3 size, float chamfer = 0.03f, float topWidth = 1, float topDepth = 1)
    {
        var half = size / 2;
        Vector3 Foot(int x, int z) => centre + half * new Vector3(x, -1, z);
        Vector3 Top(int x, int z) => centre + half * new Vector3(x * topWidth, 1, z * topDepth);
        Solid([Foot(-1, -1), Foot(1, -1), Foot(1, 1), Foot(-1, 1), Top(-1, -1), Top(1, -1), Top(1, 1), Top(-1, 1)], BoxFaces, chamfer);
    }

    /// <summary>A box by its centre and its size.</summary>
    public void Box(float x, float y, float z, float width, float height, float depth, float chamfer = 0.03f, float topWidth = 1, float topDepth = 1) =>
        Box(new(x, y, z), new(width, height, depth), chamfer, topWidth, topDepth);

    /// <summary>A convex side view, drawn out to both sides.</summary>
    /// <param name="side">Points (z, y) around it.</param>
    /// <param name="halfWidth">By height, in metres.</param>
    public void Prism(IReadOnlyList<Vector2> side, Func<float, float> halfWidth, float chamfer = 0.03f) => Bridge(
        [.. side.Select(point => new Vector3(-halfWidth(point.Y), point.Y, point.X))],
        [.. side.Select(point => new Vector3(halfWidth(point.Y), point.Y, point.X))], chamfer);

    /// <summary>A convex plan, built up from one height to another.</summary>
    /// <param name="plan">Points (x, z) around it.</param>
    public void Plate(IReadOnlyList<Vector2> plan, float from, float to, float chamfer) => Bridge(
        [.. plan.Select(point => new Vector3(point.X, from, point.Y))],
        [.. plan.Select(point => new Vector3(point.X, to, point.Y))], chamfer);

    /// <summary>The smallest convex solid that holds all points: say where the corners are, and it stands.</summary>
    public void Convex(float chamfer, params IEnumerable<Vector3> points)
    {
        if (IsSketching())
            return;
        Vector3[] corners = [.. points.Distinct()];
        Solid(corners, Outline.FacesAround(corners), chamfer);
    }

    /// <summary>A convex solid that is the same on both sides.</summary>
    /// <param name="half">The corners of the right half; those of the left are their mirror images.</param>
    public void Slab(float chamfer, params IEnumerable<(float X, float Y, float Z)> half) =>
        Convex(chamfer, half.SelectMany(corner => new Vector3[] { new(corner.X, corner.Y, corner.Z), new(-corner.X, corner.Y, corner.Z) }));

    /// <summary>Any convex solid.</summary>
    /// <param name="faces">The numbers of the points around each face.</param>
    public void Solid(IReadOnlyList<Vector3> points, IReadOnlyList<int[]> faces, float chamfer = 0.03f)
    {
        if (IsSketching() || SizeOf(points) < Smallest[Detail].Solid)
            return;
        chamfer = Fit(chamfer, points, faces);
        var centre = points.Aggregate(Vector3.Zero, (sum, point) => sum + point) / points.Count;
        var corners = new Dictionary<(int Face, int Point), int>();
        var faceAlong = new Dictionary<(int From, int To), int>();
        var outlines = new int[faces.Count][];
        var narrowest = chamfer <= 0 ? NarrowestOf(points, faces) : 0;
        for (var i = 0; i < outlines.Length; i++)
        {
            var (outline, normal) = SeenFromOutside(faces[i], points, centre);
            outlines[i] = outline;
            if (WidthOf(outline, points) < narrowest)
                continue;
            for (var k = 0; k < outline.Length; k++)
            {
                corners[(i, outline[k])] = Corner(points[outline[k]] + chamfer * Inset(outline, k, points, normal), normal);
                faceAlong[(outline[k], outline[(k + 1) % outline.Length])] = i;
            }
            Fan([.. outline.Select(point => corners[(i, point)])]);
        }
        if (chamfer <= 0)
            return;
        foreach (var ((from, to), face) in faceAlong.Where(edge => edge.Key.From < edge.Key.To))
        {
            var next = faceAlong[(to, from)];
            Quad(corners[(face, to)], corners[(face, from)], corners[(next, from)], corners[(next, to)]);
        }
        for (var point = 0; point < points.Count; point++)
            if (Array.FindIndex(outlines, outline => outline.Contains(point)) is var first and >= 0)
                Fan([.. FacesAt(point, first, outlines, faceAlong).Select(face => corners[(face, point)])]);
    }

    void Bridge(Vector3[] from, Vector3[] to, float chamfer)
    {
        var count = from.Length;
        int[][] sides = [.. Enumerable.Range(0, count).Select(i => new[] { i, (i + 1) % count, count + (i + 1) % count, count + i })];
        Solid([.. from, .. to], [[.. Enumerable.Range(0, count)], [.. Enumerable.Range(count, count)], .. sides], chamfer);
    }

    void Fan(int[] around)
    {
        for (var k = 2; k < around.Length; k++)
            Triangle(around[0], around[k - 1], around[k]);
    }

    /// <summary>Metres. The sides of a thin sheet would be dotted lines in a battle: there they are not drawn.</summary>
    float NarrowestOf(IReadOnlyList<Vector3> points, IReadOnlyList<int[]> faces) =>
        Detail > 0 && faces.Max(face => WidthOf(face, points)) > 4 * Sliver ? Sliver : 0;

    static float WidthOf(int[] face, IReadOnlyList<Vector3> points)
    {
        var (area, longest) = (Vector3.Zero, 0f);
        for (var k = 0; k < face.Length; k++)
        {
            var (from, to) = (points[face[k]] - points[face[0]], points[face[(k + 1) % face.Length]] - points[face[0]]);
            area += Vector3.Cross(from, to) / 2;
            longest = MathF.Max(longest, Vector3.Distance(from, to));
        }
        return area.Length() / longest;
    }

    static float SizeOf(IReadOnlyList<Vector3> points) => (points.Aggregate(Vector3.Max) - points.Aggregate(Vector3.Min)).Length();

    /// <summary>A chamfer never eats a plate, and where it could not be seen there is none.</summary>
    float Fit(float chamfer, IReadOnlyList<Vector3> points, IReadOnlyList<int[]> faces)
    {
        foreach (var face in faces)
            for (var k = 0; k < face.Length; k++)
                chamfer = MathF.Min(chamfer, 0.36f * Vector3.Distance(points[face[k]], points[face[(k + 1) % face.Length]]));
        return chamfer < Smallest[Detail].Chamfer ? 0 : chamfer;
    }

    static (int[] Outline, Vector3 Normal) SeenFromOutside(int[] face, IReadOnlyList<Vector3> points, Vector3 centre)
    {
        var normal = Vector3.Zero;
        for (var k = 2; k < face.Length; k++)
            normal += Vector3.Cross(points[face[k]] - points[face[0]], points[face[k - 1]] - points[face[0]]);
        normal = normal.Normalised();
        return Vector3.Dot(normal, points[face[0]] - centre) < 0 ? ([.. face.Reverse()], -normal) : (face, normal);
    }

    /// <summary>How a corner of a face moves, so that both edges there draw back by one metre.</summary>
    static Vector3 Inset(int[] outline, int k, IReadOnlyList<Vector3> points, Vector3 normal)
    {
        var count = outline.Length;
        var corner = points[outline[k]];
        var back = (points[outline[(k + count - 1) % count]] - corner).Normalised();
        var on = (points[outline[(k + 1) % count]] - corner).Normalised();
        var sine = Vector3.Cross(back, on).Length();
        if (sine >= 0.3f || Vector3.Dot(back, on) > 0)
            return (back + on) / MathF.Max(0.2f, sine);
        var inwards = Vector3.Cross(normal, on); // the edge runs on almost straight
        return Vector3.Dot(inwards, points[outline[(k + 2) % count]] - corner) < 0 ? -inwards : inwards;
    }

    /// <summary>The faces that meet at a point, in order around it.</summary>
    static IEnumerable<int> FacesAt(int point, int first, int[][] outlines, Dictionary<(int From, int To), int> faceAlong)
    {
        var face = first;
        do
        {
            yield return face;
            var outline = outlines[face];
            var before = outline[(Array.IndexOf(outline, point) + outline.Length - 1) % outline.Length];
            face = faceAlong[(point, before)];
        }
        while (face != first);
    }
}

using System.Runtime.InteropServices;

namespace Engine.Modelling;

/// <summary>Tells what a ray hits among many triangles, from either side.</summary>
sealed class TriangleTree
{
    const int MostInLeaf = 4;

    /// <summary>A box around triangles. A leaf holds some of them; other boxes are cut in two, and their first half follows them.</summary>
    record struct Node(Vector3 Low, Vector3 High, int First, int Count, int SecondHalf);

    readonly record struct Face(Vector3 Corner, Vector3 ToSecond, Vector3 ToThird)
    {
        public Vector3 Low => Corner + Vector3.Min(Vector3.Zero, Vector3.Min(ToSecond, ToThird));
        public Vector3 High => Corner + Vector3.Max(Vector3.Zero, Vector3.Max(ToSecond, ToThird));
        public Vector3 Middle => Corner + (ToSecond + ToThird) / 3;
    }

    readonly Face[] faces;
    readonly List<Node> building = [];
    readonly Node[] nodes;

    /// <param name="sheets">Their triangles are put where they stand in the model.</param>
    public TriangleTree(IEnumerable<Sheet> sheets)
    {
        var all = new List<Face>();
        foreach (var sheet in sheets)
        {
            var points = sheet.Vertices.ConvertAll(vertex => Vector3.Transform(vertex.Position, sheet.ToModel));
            for (var i = 0; i < sheet.Indices.Count; i += 3)
            {
                var corner = points[sheet.Indices[i]];
                all.Add(new(corner, points[sheet.Indices[i + 1]] - corner, points[sheet.Indices[i + 2]] - corner));
            }
        }
        faces = [.. all];
        if (faces.Length > 0)
            Build(0, faces.Length);
        nodes = [.. building];
    }

    /// <summary>The distance to the nearest hit, or the given reach if there is none.</summary>
    /// <param name="direction">Of length 1.</param>
    public float Hit(Vector3 from, Vector3 direction, float reach) => Cast(from, direction, reach, any: false);

    /// <summary>Whether nothing is in the way.</summary>
    public bool IsFree(Vector3 from, Vector3 direction, float reach = float.MaxValue) => Cast(from, direction, reach, any: true) >= reach;

    float Cast(Vector3 from, Vector3 direction, float reach, bool any)
    {
        if (nodes.Length == 0)
            return reach;
        var inverse = Vector3.One / direction;
        Span<int> open = stackalloc int[64];
        var count = 1;
        open[0] = 0;
        while (count > 0)
        {
            var at = open[--count];
            ref var node = ref nodes[at];
            var (one, other) = ((node.Low - from) * inverse, (node.High - from) * inverse);
            var (enter, leave) = (Vector3.Min(one, other), Vector3.Max(one, other));
            if (MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0)) > MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, reach)))
                continue;
            if (node.SecondHalf > 0)
            {
                open[count++] = node.SecondHalf;
                open[count++] = at + 1;
                continue;
            }
            foreach (ref readonly var face in faces.AsSpan(node.First, node.Count))
                if (Meets(face, from, direction) is var distance && distance < reach)
                {
                    reach = distance;
                    if (any)
                        return distance;
                }
        }
        return reach;
    }

    static float Meets(in Face face, Vector3 from, Vector3 direction)
    {
        const float Miss = float.PositiveInfinity;
        var across = Vector3.Cross(direction, face.ToThird);
        var slope = Vector3.Dot(face.ToSecond, across);
        if (MathF.Abs(slope) < 1e-9f)
            return Miss;
        var offset = from - face.Corner;
        var second = Vector3.Dot(offset, across) / slope;
        if (second is < 0 or > 1)
            return Miss;
        var along = Vector3.Cross(offset, face.ToSecond);
        var third = Vector3.Dot(direction, along) / slope;
        if (third < 0 || second + third > 1)
            return Miss;
        var distance = Vector3.Dot(face.ToThird, along) / slope;
        return distance > 1e-4f ? distance : Miss;
    }

    void Build(int first, int count)
    {
        var part = faces.AsSpan(first, count);
        var (low, high) = (part[0].Low, part[0].High);
        foreach (ref readonly var face in part)
            (low, high) = (Vector3.Min(low, face.Low), Vector3.Max(high, face.High));
        var me = building.Count;
        building.Add(new(low, high, first, count, 0));
        if (count <= MostInLeaf)
            return;
        var size = high - low;
        var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        var places = new float[count];
        for (var i = 0; i < count; i++)
            places[i] = part[i].Middle[axis];
        places.AsSpan().Sort(part);
        Build(first, count / 2);
        CollectionsMarshal.AsSpan(building)[me].SecondHalf = building.Count;
        Build(first + count / 2, count - count / 2);
    }
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Engine.Modelling;

/// <summary>Tells what rays hit among many triangles, from either side.</summary>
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

    /// <summary>How far each ray gets.</summary>
    /// <param name="reach">How far it would get without anything in its way.</param>
    public Vector256<float> Reach(in Rays rays, Vector256<float> reach) => Follow(rays, reach, stopAtFirst: false);

    /// <summary>How many of the rays nothing stops.</summary>
    public int CountFree(in Rays rays, float reach = 1e9f)
    {
        var stopped = Vector256.Equals(Follow(rays, Vector256.Create(reach), stopAtFirst: true), Vector256<float>.Zero);
        return Vector256<float>.Count - BitOperations.PopCount(stopped.ExtractMostSignificantBits());
    }

    /// <remarks>The very first start spends nearly all of its time here, and would be over before the compiler came back to it.</remarks>
    /// <param name="stopAtFirst">Whether any hit will do: such a ray then has no reach left.</param>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Vector256<float> Follow(in Rays rays, Vector256<float> reach, bool stopAtFirst)
    {
        if (nodes.Length == 0)
            return reach;
        var from = rays.From;
        var (inverseX, inverseY, inverseZ) = (Vector256<float>.One / rays.X, Vector256<float>.One / rays.Y, Vector256<float>.One / rays.Z);
        Span<int> open = stackalloc int[64];
        var count = 1;
        open[0] = 0;
        while (count > 0)
        {
            var at = open[--count];
            ref readonly var node = ref nodes[at];
            var (low, high) = (node.Low - from, node.High - from);
            var (lowX, highX) = (inverseX * low.X, inverseX * high.X);
            var (lowY, highY) = (inverseY * low.Y, inverseY * high.Y);
            var (lowZ, highZ) = (inverseZ * low.Z, inverseZ * high.Z);
            var enter = Vector256.MaxNative(Vector256.MaxNative(Vector256.MinNative(lowX, highX), Vector256.MinNative(lowY, highY)),
                Vector256.MaxNative(Vector256.MinNative(lowZ, highZ), Vector256<float>.Zero));
            var leave = Vector256.MinNative(Vector256.MinNative(Vector256.MaxNative(lowX, highX), Vector256.MaxNative(lowY, highY)),
                Vector256.MinNative(Vector256.MaxNative(lowZ, highZ), reach));
            if (Vector256.GreaterThanAll(enter, leave))
                continue;
            if (node.SecondHalf > 0)
            {
                open[count++] = node.SecondHalf;
                open[count++] = at + 1;
                continue;
            }
            foreach (ref readonly var face in faces.AsSpan(node.First, node.Count))
            {
                var distance = Meet(face, rays);
                var isNearer = Vector256.LessThan(distance, reach);
                reach = Vector256.ConditionalSelect(isNearer, stopAtFirst ? Vector256<float>.Zero : distance, reach);
            }
            if (stopAtFirst && reach == Vector256<float>.Zero)
                return reach;
        }
        return reach;
    }

    /// <summary>The distances at which rays meet a triangle. Since they begin at one point, most of the work is done once for all.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<float> Meet(in Face face, in Rays rays)
    {
        var offset = rays.From - face.Corner;
        var along = Vector3.Cross(offset, face.ToSecond);
        var slope = Vector256<float>.One / Dot(rays, Vector3.Cross(face.ToThird, face.ToSecond));
        var second = Dot(rays, Vector3.Cross(face.ToThird, offset)) * slope;
        var third = Dot(rays, along) * slope;
        var distance = slope * Vector3.Dot(face.ToThird, along);
        var isHit = Vector256.GreaterThanOrEqual(second, Vector256<float>.Zero) & Vector256.GreaterThanOrEqual(third, Vector256<float>.Zero)
            & Vector256.LessThanOrEqual(second + third, Vector256<float>.One) & Vector256.GreaterThan(distance, Vector256.Create(1e-4f));
        return Vector256.ConditionalSelect(isHit, distance, Vector256.Create(float.PositiveInfinity));
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector256<float> Dot(in Rays rays, Vector3 with) => rays.X * with.X + rays.Y * with.Y + rays.Z * with.Z;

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

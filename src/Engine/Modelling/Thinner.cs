using System.Runtime.InteropServices;

namespace Engine.Modelling;

/// <summary>
/// Leaves out corners that nobody would miss, because shape, colour and light run straight across them: most of those of a floor that is cut finely
/// for the shadows on it.
/// </summary>
sealed class Thinner
{
    /// <summary>Each one goes on with what the last one has left.</summary>
    const int Passes = 5;

    /// <summary>Metres. At low quality the light of lamps is worked out at corners only.</summary>
    const float LongestSide = 1.1f;

    static readonly Loss Unseen = new(Bump: 0.004f, Turn: 0.04f, Shade: 5, Fold: 0.995f), UnseenFromFar = new(Bump: 0.04f, Turn: 0.4f, Shade: 30, Fold: 0.7f);

    readonly Loss most;

    readonly Vertex[] vertices;
    readonly int[] indices;

    /// <summary>Corners that touch others of the same place: a seam must not open.</summary>
    readonly bool[] isSeam;

    /// <summary>Corners around which something has changed in this pass.</summary>
    readonly bool[] isBusy;

    /// <summary>The triangles of corner i lie from <c>starts[i]</c> to <c>starts[i + 1]</c>.</summary>
    readonly int[] starts, triangles;

    readonly List<int> around = [], ends = [];

    Thinner(Vertex[] vertices, int[] indices, in Loss most)
    {
        (this.vertices, this.indices, this.most) = (vertices, indices, most);
        (isSeam, isBusy) = (new bool[vertices.Length], new bool[vertices.Length]);
        (starts, triangles) = (new int[vertices.Length + 1], new int[indices.Length]);
        var places = new Dictionary<(int, int, int), int>();
        for (var i = 0; i < vertices.Length; i++)
        {
            var place = vertices[i].Position * 500;
            ref var first = ref CollectionsMarshal.GetValueRefOrAddDefault(places, ((int)MathF.Round(place.X), (int)MathF.Round(place.Y), (int)MathF.Round(place.Z)), out var isTaken);
            if (isTaken)
                isSeam[i] = isSeam[first] = true;
            else
                first = i;
        }
    }

    /// <returns>The indices of the triangles that are left. Corners stay where they are, also those that nothing uses any more.</returns>
    public static int[] Thin(Vertex[] vertices, int[] indices) => Thin(vertices, indices, Unseen, static _ => true);

    /// <summary>Leaves out what nobody would miss of the leaves of plants where a metre is no more than twenty pixels. All else stays as it is.</summary>
    /// <inheritdoc cref="Thin(Vertex[], int[])"/>
    public static int[] ThinLeaves(Vertex[] vertices, int[] indices) => Thin(vertices, indices, UnseenFromFar, IsLeaf);

    /// <summary>Whether it moves in the wind.</summary>
    public static bool IsLeaf(Vertex corner) => corner.Surface.W > 0;

    static int[] Thin(Vertex[] vertices, int[] indices, in Loss most, Predicate<Vertex> isThinned)
    {
        for (var pass = 0; pass < Passes; pass++)
        {
            var thinner = new Thinner(vertices, indices, most);
            thinner.Pass(isThinned);
            var left = thinner.Left();
            if (left.Length == indices.Length)
                break;
            indices = left;
        }
        return indices;
    }

    void Pass(Predicate<Vertex> isThinned)
    {
        foreach (var corner in indices)
            starts[corner]++;
        for (var (i, end) = (0, 0); i < starts.Length; i++)
            starts[i] = end += starts[i];
        for (var i = indices.Length - 1; i >= 0; i--)
            triangles[--starts[indices[i]]] = i / 3;
        for (var corner = 0; corner < vertices.Length; corner++)
            if (!isSeam[corner] && !isBusy[corner] && isThinned(vertices[corner]))
                TryRemove(corner);
    }

    int[] Left() => [.. Enumerable.Range(0, indices.Length / 3).Where(i => indices[3 * i] >= 0).SelectMany(i => indices[(3 * i)..(3 * i + 3)])];

    ReadOnlySpan<int> TrianglesOf(int corner) => triangles.AsSpan(starts[corner]..starts[corner + 1]);

    /// <summary>Pulls a corner onto the neighbour with which the surface changes least, if that is little enough.</summary>
    void TryRemove(int corner)
    {
        FindNeighbours(corner);
        if (ends.Count is not (0 or 2) || ends.Count == 2 && !IsBetween(vertices[corner].Position, vertices[ends[0]].Position, vertices[ends[1]].Position))
            return;
        var (best, least) = (-1, 1f);
        foreach (var neighbour in ends.Count == 0 ? around : ends) // an edge stays as it is
            if (ChangeAfter(corner, neighbour) is var change && change < least)
                (best, least) = (neighbour, change);
        if (best < 0)
            return;
        foreach (var triangle in TrianglesOf(corner))
        {
            var corners = indices.AsSpan(triangle * 3, 3);
            if (corners.Contains(best))
                corners.Fill(-1);
            else
                corners.Replace(corner, best);
        }
        isBusy[corner] = true;
        foreach (var neighbour in around)
            isBusy[neighbour] = true;
    }

    static bool IsBetween(Vector3 place, Vector3 from, Vector3 to) => Vector3.Distance(from, place) + Vector3.Distance(place, to) < Vector3.Distance(from, to) + 0.0001f;

    /// <summary>Collects all neighbours, and those to which an edge of the surface runs.</summary>
    void FindNeighbours(int corner)
    {
        around.Clear();
        ends.Clear();
        foreach (var triangle in TrianglesOf(corner))
            foreach (var neighbour in indices.AsSpan(triangle * 3, 3))
                if (neighbour != corner)
                {
                    if (!around.Contains(neighbour))
                        around.Add(neighbour);
                    if (!ends.Remove(neighbour))
                        ends.Add(neighbour);
                }
    }

    /// <returns>How much one would see of it: from 1 on too much.</returns>
    float ChangeAfter(int corner, int target)
    {
        var (place, least) = (vertices[corner].Position, 1f);
        foreach (var triangle in TrianglesOf(corner))
        {
            var corners = indices.AsSpan(triangle * 3, 3);
            if (corners.Contains(target))
                continue; // it closes up
            var first = corners.IndexOf(corner);
            var (next, last) = (corners[(first + 1) % 3], corners[(first + 2) % 3]);
            var (a, b, c) = (vertices[target].Position, vertices[next].Position, vertices[last].Position);
            var (before, after) = (Vector3.Cross(b - place, c - place), Vector3.Cross(b - a, c - a));
            var (size, side) = (after.Length(), MathF.Max(Vector3.Distance(a, b), Vector3.Distance(a, c)));
            if (side > LongestSide || size < 0.15f * side * side || Vector3.Dot(before, after) < most.Fold * before.Length() * size)
                return 1;
            var parts = new Vector3(Vector3.Dot(before, after), Vector3.Dot(Vector3.Cross(c - place, a - place), after), Vector3.Dot(Vector3.Cross(a - place, b - place), after)) / (size * size);
            if (MathF.Min(parts.X, MathF.Min(parts.Y, parts.Z)) > -0.01f) // it is this one that closes over the corner
                least = MathF.Min(least, Change(vertices[corner], vertices[target], vertices[next], vertices[last], parts));
        }
        return least;
    }

    /// <param name="parts">How much each corner of a triangle counts at the place of an old one.</param>
    float Change(in Vertex old, in Vertex a, in Vertex b, in Vertex c, Vector3 parts)
    {
        var bump = a.Position * parts.X + b.Position * parts.Y + c.Position * parts.Z - old.Position;
        var turn = a.Normal * parts.X + b.Normal * parts.Y + c.Normal * parts.Z - old.Normal;
        var color = Steps(a.Albedo) * parts.X + Steps(b.Albedo) * parts.Y + Steps(c.Albedo) * parts.Z - Steps(old.Albedo);
        var surface = Steps(a.Surface) * parts.X + Steps(b.Surface) * parts.Y + Steps(c.Surface) * parts.Z - Steps(old.Surface);
        return MathF.Max(MathF.Max(bump.Length() / most.Bump, turn.Length() / most.Turn), MathF.Max(color.Length(), surface.Length()) / most.Shade);

        static Vector4 Steps(Bytes4 bytes) => new(bytes.X, bytes.Y, bytes.Z, bytes.W);
    }

    /// <summary>How far a corner may lie beside the surface that closes over it.</summary>
    /// <param name="Bump">Metres.</param>
    /// <param name="Turn">Parts of a normal.</param>
    /// <param name="Shade">Steps of colour and light.</param>
    /// <param name="Fold">The least cosine between a triangle and what becomes of it.</param>
    readonly record struct Loss(float Bump, float Turn, float Shade, float Fold);
}

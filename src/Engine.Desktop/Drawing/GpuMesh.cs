using System.Buffers;

namespace Engine.Desktop.Drawing;

/// <summary>Triangles on the graphics card. They are in parts, since an index there has 16 bits only.</summary>
/// <param name="isSifted">Whether a view looks which of the triangles it can show.</param>
sealed class GpuMesh(bool isSifted = false) : IDisposable
{
    const int MostVertices = ushort.MaxValue;

    readonly List<GpuPart> parts = [];

    /// <summary>Replaces all triangles.</summary>
    public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices)
    {
        var count = 0;
        if (vertices.Length <= MostVertices)
            Put(count++, vertices, indices);
        else
            while (indices.Length > 0)
                indices = indices[Split(count++, vertices, indices)..];
        while (parts.Count > count)
        {
            parts[^1].Dispose();
            parts.RemoveAt(parts.Count - 1);
        }
    }

    /// <summary>Draws it once, as it stands in the world.</summary>
    public void Draw()
    {
        foreach (var part in parts)
            part.Draw();
    }

    /// <summary>Chooses what <see cref="DrawSeen"/> draws.</summary>
    /// <param name="isFar">Whether coarser leaves do.</param>
    public void Sift(in Frustum frustum, SeenTriangles to, bool isFar)
    {
        foreach (var part in parts)
            part.Sift(frustum, to, isFar);
    }

    /// <summary>Draws the triangles that a view can show, as they stand in the world.</summary>
    public void DrawSeen(SeenTriangles from)
    {
        foreach (var part in parts)
            part.DrawSeen(from);
    }

    /// <summary>Draws it once for each of several instances.</summary>
    /// <param name="first">The place of the first one in the buffer.</param>
    public void Draw(InstanceBuffer instances, int first, int count)
    {
        foreach (var part in parts)
            part.Draw(instances, first, count);
    }

    public void Dispose()
    {
        foreach (var part in parts)
            part.Dispose();
        parts.Clear();
    }

    /// <summary>Makes a part of as many triangles as fit.</summary>
    /// <returns>The number of indices that it took.</returns>
    int Split(int number, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices)
    {
        var places = new Dictionary<int, int>();
        var (own, taken) = (new List<Vertex>(), new List<int>());
        foreach (var index in indices)
        {
            if (taken.Count % 3 == 0 && own.Count > MostVertices - 3)
                break;
            if (places.TryAdd(index, own.Count))
                own.Add(vertices[index]);
            taken.Add(places[index]);
        }
        Put(number, own.ToArray(), taken.ToArray());
        return taken.Count;
    }

    void Put(int number, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<int> indices)
    {
        if (number == parts.Count)
            parts.Add(new(isSifted));
        var small = ArrayPool<ushort>.Shared.Rent(indices.Length);
        for (var i = 0; i < indices.Length; i++)
            small[i] = (ushort)indices[i];
        parts[number].Set(vertices, small.AsSpan(..indices.Length));
        ArrayPool<ushort>.Shared.Return(small);
    }
}

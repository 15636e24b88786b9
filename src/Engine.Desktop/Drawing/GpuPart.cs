/*
 * Holds one piece of a GpuMesh as a vertex array with a vertex and an index buffer, and draws it
 * whole, once per instance, or only where a view can see it. Set fills the buffers and, for a
 * sifted part, builds a sieve as well. For each view, Sift asks a sieve for a range in the given
 * SeenTriangles and DrawSeen draws that range, so Sift must come first and both need the same
 * SeenTriangles.
 */
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>A vertex array with its buffers. They grow when they must, and are written again otherwise.</summary>
/// <param name="isSifted">Whether a view looks which of the triangles it can show.</param>
sealed unsafe class GpuPart(bool isSifted) : IDisposable
{
    readonly uint array = Rlgl.LoadVertexArray();
    uint vertexBuffer, indexBuffer;
    int vertexRoom, indexRoom, indexCount;
    TriangleSieve? sieve;

    /// <summary>What it is made of, if plants are among it.</summary>
    (Vertex[] Vertices, ushort[] Indices)? leafy;

    /// <summary>The same with coarser leaves. It is made when somebody first looks from far away.</summary>
    Task<TriangleSieve>? farSieve;

    /// <summary>The last of these that was begun. They are made one after another: without a graphics card, all processors are busy with the picture.</summary>
    [ThreadStatic] static Task? thinning;

    (int First, int Count) seen;

    public void Set(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> indices)
    {
        indexCount = indices.Length;
        sieve = isSifted ? new(vertices, indices) : null;
        (leafy, farSieve) = (isSifted && HasLeaves(vertices) ? (vertices.ToArray(), indices.ToArray()) : null, null);
        // The buffers stay as they are for a later Set; an indexCount of 0 makes both Draw methods
        // return at once.
        if (indexCount == 0)
            return;
        Rlgl.EnableVertexArray(array);
        fixed (Vertex* first = vertices)
            if (vertices.Length <= vertexRoom)
                Rlgl.UpdateVertexBuffer(vertexBuffer, first, vertices.Length * sizeof(Vertex), 0);
            else
            {
                Rlgl.UnloadVertexBuffer(vertexBuffer);
                // The first buffer is made as static, a later one as dynamic, since its content
                // has then outgrown one before. After 100 vertices, 80 are written into the same
                // buffer, while 150 need a new one.
                vertexBuffer = Rlgl.LoadVertexBuffer(first, vertices.Length * sizeof(Vertex), vertexRoom > 0);
                vertexRoom = vertices.Length;
                // A vertex array remembers which buffer its attributes read from, so a new buffer
                // has to be described again.
                DescribeVertices();
            }
        fixed (ushort* first = indices)
            if (indexCount <= indexRoom)
                Rlgl.UpdateVertexBufferElements(indexBuffer, first, indexCount * sizeof(ushort), 0);
            else
            {
                Rlgl.UnloadVertexBuffer(indexBuffer);
                indexBuffer = Rlgl.LoadVertexBufferElement(first, indexCount * sizeof(ushort), indexRoom > 0);
                indexRoom = indexCount;
            }
        Rlgl.DisableVertexArray();
    }

    public void Draw()
    {
        if (indexCount == 0)
            return;
        Rlgl.EnableVertexArray(array);
        // The index buffer in use is part of the vertex array's state, so this makes sure that the
        // part's own indices count, whichever were attached last.
        Rlgl.EnableVertexBufferElement(indexBuffer);
        Rlgl.DrawVertexArrayElements(0, indexCount, null);
        DriverWork.Add(indexCount / 3);
    }

    /// <summary>Chooses what <see cref="DrawSeen"/> draws.</summary>
    /// <param name="isFar">Whether coarser leaves do.</param>
    public void Sift(in Frustum frustum, SeenTriangles to, bool isFar)
    {
        // A part that finds another thinning of this thread still at work tries again at its next
        // far Sift. Until its own is done, the fine sieve serves. If the task fails, farSieve
        // stays set, so the fine one serves until the next Set.
        if (isFar && farSieve == null && thinning is not { IsCompleted: false } && leafy is var (vertices, corners))
            thinning = farSieve = Workers.Run(() =>
            {
                // The task works on the arrays it began with; a Set meanwhile forgets the task, so
                // no outdated sieve is chosen.
                var thin = Thinner.ThinLeaves(vertices, Array.ConvertAll(corners, static index => (int)index));
                return new TriangleSieve(vertices, Array.ConvertAll(thin, static index => (ushort)index));
            });
        var chosen = isFar && farSieve is { IsCompletedSuccessfully: true } ? farSieve.Result : sieve;
        seen = chosen != null ? to.Add(chosen, frustum) : default;
    }

    public void DrawSeen(SeenTriangles from)
    {
        if (seen.Count == 0)
            return;
        Rlgl.EnableVertexArray(array);
        from.Attach();
        Rlgl.DrawVertexArrayElements(seen.First, seen.Count, null);
        DriverWork.Add(seen.Count / 3);
    }

    public void Draw(InstanceBuffer instances, int first, int count)
    {
        if (indexCount == 0)
            return;
        Rlgl.EnableVertexArray(array);
        instances.Attach(first);
        Rlgl.DrawVertexArrayElementsInstanced(0, indexCount, null, count);
        DriverWork.Add(indexCount / 3 * count);
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertexBuffer);
        Rlgl.UnloadVertexBuffer(indexBuffer);
    }

    static bool HasLeaves(ReadOnlySpan<Vertex> vertices)
    {
        foreach (ref readonly var vertex in vertices)
            if (Thinner.IsLeaf(vertex))
                return true;
        return false;
    }

    /// <summary>
    /// The offsets follow the layout of Vertex: three floats up to byte 12, three more up to 24,
    /// then twice four bytes. Those bytes are normalised, so that 255 reaches the shader as 1.
    /// </summary>
    static void DescribeVertices()
    {
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, sizeof(Vertex), 0);
        Rlgl.SetVertexAttribute(1, 3, Rlgl.FLOAT, false, sizeof(Vertex), 12);
        Rlgl.SetVertexAttribute(2, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(Vertex), 24);
        Rlgl.SetVertexAttribute(3, 4, Rlgl.UNSIGNED_BYTE, true, sizeof(Vertex), 28);
        for (uint attribute = 0; attribute < 4; attribute++)
            Rlgl.EnableVertexAttribute(attribute);
    }
}

using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>The indices of all merged triangles that a view can show, on the graphics card.</summary>
sealed unsafe class SeenTriangles : IDisposable
{
    ushort[] indices = new ushort[1 << 16];
    uint buffer;
    int count, room;

    public void Clear() => count = 0;

    /// <returns>Where they begin, and how many indices they are.</returns>
    public (int First, int Count) Add(TriangleSieve sieve, in Frustum frustum)
    {
        if (indices.Length < count + sieve.Room)
            Array.Resize(ref indices, Math.Max(indices.Length * 2, count + sieve.Room));
        var (first, added) = (count, sieve.Sift(frustum, indices.AsSpan(count)));
        count += added;
        return (first, added);
    }

    /// <summary>Brings all that have been added to the graphics card.</summary>
    public void Send()
    {
        Rlgl.DisableVertexArray(); // or it would take this buffer for its own
        fixed (ushort* first = indices)
            if (indices.Length == room)
                Rlgl.UpdateVertexBufferElements(buffer, first, count * sizeof(ushort), 0);
            else
            {
                Rlgl.UnloadVertexBuffer(buffer);
                buffer = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), true);
                room = indices.Length;
            }
    }

    /// <summary>Lets the vertex array in use take its triangles from here.</summary>
    public void Attach() => Rlgl.EnableVertexBufferElement(buffer);

    public void Dispose() => Rlgl.UnloadVertexBuffer(buffer);
}

/*
 * Draws quads of any number through one vertex buffer of fixed size, refilled for each part. The
 * constructor sets up the vertex layout and an index list that never changes; Draw then only
 * uploads corners.
 */
using Raylib_cs;

namespace Engine.Desktop.Effects;

/// <summary>Takes quads to the graphics card anew for each picture.</summary>
sealed unsafe class QuadBuffer : IDisposable
{
    /// <summary>More need another call; indices have 16 bits.</summary>
    const int QuadsPerCall = 4096;

    readonly uint array, vertices, indices;

    public QuadBuffer()
    {
        var size = sizeof(EffectVertex);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        vertices = Rlgl.LoadVertexBuffer(null, QuadsPerCall * 4 * size, true);
        // Offsets 0, 12, 24 and 28 must match the fields of EffectVertex, and the numbers 0 to 3
        // the inputs of the shader.
        Rlgl.SetVertexAttribute(0, 3, Rlgl.FLOAT, false, size, 0);
        Rlgl.SetVertexAttribute(1, 3, Rlgl.FLOAT, false, size, 12);
        Rlgl.SetVertexAttribute(2, 4, Rlgl.UNSIGNED_BYTE, true, size, 24);
        Rlgl.SetVertexAttribute(3, 4, Rlgl.UNSIGNED_BYTE, true, size, 28);
        for (uint i = 0; i < 4; i++)
            Rlgl.EnableVertexAttribute(i);
        var corners = new ushort[QuadsPerCall * 6];
        // Two triangles for each quad, sharing corners 0 and 2: the second quad gets 4, 5, 6, 4,
        // 6, 7.
        for (var i = 0; i < corners.Length; i++)
            corners[i] = (ushort)(i / 6 * 4 + (i % 6) switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        // Loaded while the vertex array is bound, which thereby remembers these indices for Draw.
        fixed (ushort* first = corners)
            indices = Rlgl.LoadVertexBufferElement(first, corners.Length * sizeof(ushort), false);
        Rlgl.DisableVertexArray();
    }

    /// <param name="corners">Four for each quad.</param>
    public void Draw(ReadOnlySpan<EffectVertex> corners)
    {
        Rlgl.EnableVertexArray(array);
        while (!corners.IsEmpty)
        {
            // 5000 quads are 20000 corners: a part of 16384, then one of 3616.
            var part = corners[..Math.Min(corners.Length, QuadsPerCall * 4)];
            fixed (EffectVertex* first = part)
                Rlgl.UpdateVertexBuffer(vertices, first, part.Length * sizeof(EffectVertex), 0);
            Rlgl.DrawVertexArrayElements(0, part.Length / 4 * 6, null);
            corners = corners[part.Length..];
        }
        Rlgl.DisableVertexArray();
    }

    public void Dispose()
    {
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(vertices);
        Rlgl.UnloadVertexBuffer(indices);
    }
}

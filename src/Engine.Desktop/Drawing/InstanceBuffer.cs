/*
 * Keeps the instances of a pass in one buffer that grows when needed. Set must fill it before
 * Attach points the vertex array in use at the first instance of a mesh.
 */
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>The instances of one pass, on the graphics card.</summary>
sealed unsafe class InstanceBuffer : IDisposable
{
    /// <summary>Those before belong to the corners of the shape.</summary>
    const uint FirstAttribute = 4;

    /// <summary>
    /// Nine vectors of 16 bytes make 144 bytes an instance, and take the attributes 4 to 12.
    /// </summary>
    static readonly int Vectors = sizeof(Instance) / sizeof(Vector4);

    uint buffer;
    int room;

    public void Set(ReadOnlySpan<Instance> instances)
    {
        fixed (Instance* first = instances)
            if (instances.Length <= room)
                Rlgl.UpdateVertexBuffer(buffer, first, instances.Length * sizeof(Instance), 0);
            else
            {
                Rlgl.UnloadVertexBuffer(buffer);
                // Twice the need, so that a pass that grows slowly seldom makes a new buffer: 100
                // instances give room for 200.
                room = instances.Length * 2;
                buffer = Rlgl.LoadVertexBuffer(null, room * sizeof(Instance), true);
                Rlgl.UpdateVertexBuffer(buffer, first, instances.Length * sizeof(Instance), 0);
            }
    }

    /// <summary>Lets the vertex array in use read from here.</summary>
    public void Attach(int first)
    {
        Rlgl.EnableVertexBuffer(buffer);
        for (uint i = 0; i < Vectors; i++)
        {
            // The draw call counts instances from 0, so the offset does the skipping: with first
            // 10, the third vector starts at 1440 + 32 = 1472.
            Rlgl.SetVertexAttribute(FirstAttribute + i, 4, Rlgl.FLOAT, false, sizeof(Instance), first * sizeof(Instance) + (int)i * sizeof(Vector4));
            Rlgl.EnableVertexAttribute(FirstAttribute + i);
            Rlgl.SetVertexAttributeDivisor(FirstAttribute + i, 1);
        }
        Rlgl.DisableVertexBuffer();
    }

    public void Dispose() => Rlgl.UnloadVertexBuffer(buffer);
}

using System.Runtime.InteropServices;
using Engine.Desktop.Drawing;
using Raylib_cs;

namespace Engine.Desktop.Ui;

/// <summary>Collects the quads of the interface, and hands them to the graphics card in one go.</summary>
sealed unsafe class QuadStream : IDisposable
{
    const int Capacity = 8192;

    /// <summary>The card may still read the last buffers while the next one is filled.</summary>
    const int BufferCount = 4;

    const int Corners = 4, Vectors = 4, Colors = 2;

    readonly Quad[] quads = new Quad[Capacity];
    readonly uint[] arrays = new uint[BufferCount], buffers = new uint[BufferCount];
    readonly Corner[] corners = new Corner[Capacity * Corners];
    readonly uint order;
    readonly ShaderProgram shader = new("ui", ShaderCode.Read("ui.vert"), ShaderCode.Read("ui.frag"));
    HashCode sum;
    int count, current;

    public QuadStream()
    {
        var indices = new ushort[Capacity * 6];
        for (var i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * Corners + (i % 6) switch { 0 or 3 => 0, 1 => 1, 2 or 4 => 2, _ => 3 });
        for (var i = 0; i < BufferCount; i++)
        {
            arrays[i] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(arrays[i]);
            buffers[i] = Rlgl.LoadVertexBuffer(null, corners.Length * sizeof(Corner), true);
            for (var place = 0; place < Vectors + Colors; place++)
                Describe((uint)place);
            if (order == 0)
                fixed (ushort* first = indices)
                    order = Rlgl.LoadVertexBufferElement(first, indices.Length * sizeof(ushort), false);
            else
                Rlgl.EnableVertexBufferElement(order);
            Rlgl.DisableVertexArray();
        }
    }

    /// <summary>Whether the quads leave the less alpha behind, the more they cover.</summary>
    public bool TakesAlpha { get; set; }

    /// <summary>Whether the quads that follow are seen, whatever stands before them.</summary>
    public bool ShowsThrough
    {
        get;
        set
        {
            if (value != field)
                Flush();
            field = value;
        }
    }

    /// <summary>Whether the quads are only added up, and not drawn.</summary>
    public bool IsCounted { get; set; }

    /// <summary>How many quads wait to be drawn.</summary>
    public int Count => count;

    /// <summary>How often the card was called.</summary>
    public int DrawCount { get; private set; }

    /// <summary>What the last quad takes its picture from.</summary>
    public uint Texture { get; private set; }

    /// <summary>A place for the next quad, to be filled at once.</summary>
    /// <param name="texture">What it takes its picture from. Another one than before costs a draw call.</param>
    public ref Quad Next(uint texture)
    {
        if (count == Capacity || texture != Texture)
            Flush();
        Texture = texture;
        return ref quads[count++];
    }

    /// <summary>Takes back the quad that was asked for last.</summary>
    public void Undo() => count--;

    public void Flush()
    {
        if (count == 0)
            return;
        if (IsCounted)
        {
            sum.AddBytes(MemoryMarshal.AsBytes(quads.AsSpan(..count)));
            count = 0;
            return;
        }
        Rlgl.DrawRenderBatchActive();
        if (ShowsThrough)
            Rlgl.DisableDepthTest();
        else
            Rlgl.EnableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.DisableDepthMask(); // the quads of a canvas lie in one plane: they ask for depth, but leave none
        Rlgl.SetBlendFactorsSeparate(Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA, TakesAlpha ? Rlgl.ZERO : Rlgl.ONE, Rlgl.ONE_MINUS_SRC_ALPHA, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        current = (current + 1) % BufferCount;
        for (var i = 0; i < count; i++)
            quads[i].Write(corners.AsSpan(i * Corners, Corners));
        fixed (Corner* first = corners)
            Rlgl.UpdateVertexBuffer(buffers[current], first, count * Corners * sizeof(Corner), 0);
        shader.Use();
        shader.SetTexture("picture", 0, Texture);
        Rlgl.EnableVertexArray(arrays[current]);
        Rlgl.DrawVertexArrayElements(0, count * 6, null);
        Rlgl.DisableVertexArray();
        Rlgl.DisableTexture();
        Rlgl.DisableShader();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();
        Rlgl.EnableBackfaceCulling();
        (DrawCount, count) = (DrawCount + 1, 0);
    }

    /// <summary>Another number if other quads have been added up since the last call.</summary>
    public int TakeSum()
    {
        var all = sum.ToHashCode();
        sum = default;
        return all;
    }

    /// <summary>Leaves out what has not been drawn yet.</summary>
    public void Forget() => count = 0;

    public void Dispose()
    {
        foreach (var array in arrays)
            Rlgl.UnloadVertexArray(array);
        foreach (var buffer in buffers)
            Rlgl.UnloadVertexBuffer(buffer);
        Rlgl.UnloadVertexBuffer(order);
        shader.Dispose();
    }

    /// <summary>Tells the card where an entry of <see cref="Corner"/> lies.</summary>
    static void Describe(uint place)
    {
        var isColor = place >= Vectors;
        var offset = isColor ? Vectors * sizeof(Vector4) + (int)(place - Vectors) * sizeof(uint) : (int)place * sizeof(Vector4);
        Rlgl.SetVertexAttribute(place, 4, isColor ? Rlgl.UNSIGNED_BYTE : Rlgl.FLOAT, isColor, sizeof(Corner), offset);
        Rlgl.EnableVertexAttribute(place);
    }
}

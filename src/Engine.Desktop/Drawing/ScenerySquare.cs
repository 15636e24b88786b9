using System.Buffers;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop.Drawing;

/// <summary>A square of the ground with all that stands on it, as one mesh in the space of the world.</summary>
sealed class ScenerySquare : IDisposable
{
    /// <summary>Among which the triangles are sorted.</summary>
    const int Layers = 256;

    readonly List<(SceneryPiece Piece, int[] Indices)> shares = [];
    readonly GpuMesh mesh = new(isSifted: true);
    bool isOld;

    public Bounds Bounds { get; private set; } = Bounds.None;

    /// <summary>Whether it has been drawn as it is, and would have to be merged anew for any change.</summary>
    public bool IsShown => !isOld && shares.Count > 0;

    /// <summary>How many corners it had when it was merged.</summary>
    public int Size { get; private set; }

    /// <param name="indices">The triangles that belong here: all of its mesh, or a few.</param>
    public void Add(SceneryPiece piece, int[] indices)
    {
        piece.Squares.Add(this);
        shares.Add((piece, indices));
        isOld = true;
    }

    public void Remove(SceneryPiece piece)
    {
        shares.RemoveAll(share => share.Piece == piece);
        isOld = true;
    }

    /// <summary>Merges anew if something has changed.</summary>
    /// <param name="vertices">Room to work in, as all of these.</param>
    /// <param name="places">Only zeros, before and after.</param>
    /// <returns>Whether it has.</returns>
    public bool Refresh(List<Vertex> vertices, List<int> indices, List<int> places)
    {
        if (!isOld)
            return false;
        isOld = false;
        vertices.Clear();
        indices.Clear();
        foreach (var (piece, chosen) in shares)
            Append(piece.Looks, chosen, vertices, indices, places);
        var all = Bounds.None;
        foreach (var vertex in vertices)
            all = all.With(vertex.Position);
        (Bounds, Size) = (all, vertices.Count);
        SortFromAbove(CollectionsMarshal.AsSpan(vertices), CollectionsMarshal.AsSpan(indices));
        mesh.Set(CollectionsMarshal.AsSpan(vertices), CollectionsMarshal.AsSpan(indices));
        return true;
    }

    /// <summary>Draws all of it, as the sun sees it.</summary>
    public void Draw() => mesh.Draw();

    /// <inheritdoc cref="GpuMesh.Sift"/>
    public void Sift(in Frustum frustum, SeenTriangles to, bool isFar) => mesh.Sift(frustum, to, isFar);

    /// <inheritdoc cref="GpuMesh.DrawSeen"/>
    public void DrawSeen(SeenTriangles from) => mesh.DrawSeen(from);

    public void Dispose() => mesh.Dispose();

    /// <summary>The highest triangles come first: battles are seen from above, and what is hidden then costs nothing. Neighbours stay together.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void SortFromAbove(ReadOnlySpan<Vertex> vertices, Span<int> indices)
    {
        Span<int> ends = stackalloc int[Layers];
        ends.Clear();
        var layers = ArrayPool<byte>.Shared.Rent(indices.Length / 3);
        var unsorted = ArrayPool<int>.Shared.Rent(indices.Length);
        indices.CopyTo(unsorted);
        for (var i = 0; i < indices.Length; i += 3)
        {
            var height = Math.Max(vertices[indices[i]].Position.Y, Math.Max(vertices[indices[i + 1]].Position.Y, vertices[indices[i + 2]].Position.Y));
            ends[layers[i / 3] = LayerOf(height)] += 3;
        }
        for (var (layer, end) = (Layers - 1, 0); layer >= 0; layer--)
            (ends[layer], end) = (end, end + ends[layer]);
        for (var i = 0; i < indices.Length; i += 3)
        {
            ref var place = ref ends[layers[i / 3]];
            unsorted.AsSpan(i, 3).CopyTo(indices[place..]);
            place += 3;
        }
        ArrayPool<byte>.Shared.Return(layers);
        ArrayPool<int>.Shared.Return(unsorted);
    }

    /// <summary>Floors of toys lie closely upon each other: there a layer is a centimetre high, and above half a metre.</summary>
    static byte LayerOf(float height)
    {
        const float Floor = 0.05f, Depth = 0.5f; // metres
        return (byte)(height < Floor ? Math.Max(0, (height + Depth) * 100) : Math.Min(Layers - 1, (Floor + Depth) * 100 + 1 + (height - Floor) * 2));
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // most of it is done before the first picture
    static void Append(in SceneryPiece.Look look, int[] chosen, List<Vertex> vertices, List<int> indices, List<int> places)
    {
        var (source, start) = (look.Mesh!.Vertices, vertices.Count);
        var tint = look.Color.Times(look.MaterialColor);
        if (chosen == look.Mesh!.Indices)
        {
            foreach (var vertex in source)
                vertices.Add(Put(vertex, look.Place, tint));
            foreach (var index in chosen)
                indices.Add(start + index);
            return;
        }
        CollectionsMarshal.SetCount(places, Math.Max(places.Count, source.Length));
        var afterIt = CollectionsMarshal.AsSpan(places); // the place behind a corner's new one, or 0 if it has none yet
        foreach (var index in chosen)
        {
            ref var next = ref afterIt[index];
            if (next == 0)
            {
                vertices.Add(Put(source[index], look.Place, tint));
                next = vertices.Count;
            }
            indices.Add(next - 1);
        }
        foreach (var index in chosen)
            afterIt[index] = 0;
    }

    static Vertex Put(Vertex vertex, in Matrix4x4 place, Color tint)
    {
        var (albedo, surface) = (vertex.Albedo, vertex.Surface);
        vertex.Surface = surface with { W = (byte)(surface.W * Math.Clamp(vertex.Position.Y, 0, 1)) }; // from here on nobody knows where its foot is
        vertex.Position = Vector3.Transform(vertex.Position, place);
        vertex.Normal = Vector3.TransformNormal(vertex.Normal, place) / new Vector3(place.M11, place.M12, place.M13).Length();
        if (tint != Color.White)
            vertex.Albedo = new((byte)(albedo.X * tint.R), (byte)(albedo.Y * tint.G), (byte)(albedo.Z * tint.B), albedo.W);
        return vertex;
    }
}

namespace Engine.Desktop.Drawing;

/// <summary>Brings meshes to the graphics card, and takes away those that nobody has drawn for a while.</summary>
sealed class MeshStore : IDisposable
{
    const int FramesToKeep = 600;

    readonly Dictionary<Mesh, Entry> entries = [];
    readonly List<Mesh> old = [];
    int frame;

    /// <summary>Whether something had to be left out of this picture, because it is still being baked.</summary>
    public bool HasGaps { get; private set; }

    public void Advance()
    {
        HasGaps = false;
        if (++frame % FramesToKeep != 0)
            return;
        foreach (var (mesh, entry) in entries)
            if (entry.LastUse < frame - FramesToKeep)
                old.Add(mesh);
        foreach (var mesh in old)
        {
            entries[mesh].Triangles.Dispose();
            entries.Remove(mesh);
        }
        old.Clear();
    }

    /// <summary>The triangles of a shape. While those of this detail are baked, others serve; at first there are none.</summary>
    public Mesh? Find(Shape shape, int detail)
    {
        if (shape is not ModelPiece piece)
            return shape as Mesh;
        if ((Bakery.Get(piece, detail) ?? Bakery.GetAny(piece)) is { } mesh)
            return mesh;
        HasGaps |= !Bakery.Hurry(piece, detail);
        return null;
    }

    public GpuMesh Get(Mesh mesh)
    {
        if (!entries.TryGetValue(mesh, out var entry))
            entries[mesh] = entry = new();
        if (entry.Version != mesh.Version)
        {
            entry.Version = mesh.Version;
            entry.Triangles.Set(mesh.Vertices, mesh.Indices);
        }
        entry.LastUse = frame;
        return entry.Triangles;
    }

    public void Dispose()
    {
        foreach (var entry in entries.Values)
            entry.Triangles.Dispose();
        entries.Clear();
    }

    sealed class Entry
    {
        public readonly GpuMesh Triangles = new();
        public int Version, LastUse;
    }
}

namespace Engine.Modelling;

/// <summary>Triangles that game code makes or changes itself. Seen from outside, corners run counter-clockwise.</summary>
public sealed class Mesh : Shape
{
    Bounds? bounds;

    /// <summary>Whether it stands where it was built, as ground and walls do. Its corners then hold baked sun in the place of the team's share,
    /// and a window merges it with its neighbours.</summary>
    public bool IsScenery { get; init; }

    public Vertex[] Vertices { get; private set; } = [];
    public int[] Indices { get; private set; } = [];

    /// <summary>Grows with each change, so that a window knows when to fetch it again.</summary>
    public int Version { get; private set; }

    public Bounds Bounds => bounds ??= Measure();

    /// <summary>Takes new triangles, or the same arrays with other values in them.</summary>
    public Mesh Set(Vertex[] vertices, int[] indices)
    {
        (Vertices, Indices, bounds) = (vertices, indices, null);
        Version++;
        return this;
    }

    /// <summary>Works out anew which way the surface faces at each corner: smooth where triangles share one.</summary>
    public Mesh RefreshNormals()
    {
        foreach (ref var vertex in Vertices.AsSpan())
            vertex.Normal = default;
        for (var i = 0; i < Indices.Length; i += 3)
        {
            var (a, b, c) = (Indices[i], Indices[i + 1], Indices[i + 2]);
            var face = Vector3.Cross(Vertices[c].Position - Vertices[a].Position, Vertices[b].Position - Vertices[a].Position); // the larger, the longer
            Vertices[a].Normal += face;
            Vertices[b].Normal += face;
            Vertices[c].Normal += face;
        }
        foreach (ref var vertex in Vertices.AsSpan())
            vertex.Normal = vertex.Normal.Normalised();
        Version++;
        return this;
    }

    Bounds Measure()
    {
        var all = Bounds.None;
        foreach (ref readonly var vertex in Vertices.AsSpan())
            all = all.With(vertex.Position);
        return all;
    }
}

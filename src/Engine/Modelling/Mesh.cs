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

    Bounds Measure()
    {
        var all = Bounds.None;
        foreach (ref readonly var vertex in Vertices.AsSpan())
            all = all.With(vertex.Position);
        return all;
    }
}

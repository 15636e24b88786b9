namespace Engine.Modelling;

/// <summary>Triangles that game code makes or changes itself. Seen from outside, corners run counter-clockwise.</summary>
public sealed class Mesh : Shape
{
    public Vertex[] Vertices { get; private set; } = [];
    public int[] Indices { get; private set; } = [];

    /// <summary>Grows with each change, so that a window knows when to fetch it again.</summary>
    public int Version { get; private set; }

    public Mesh Set(Vertex[] vertices, int[] indices)
    {
        (Vertices, Indices) = (vertices, indices);
        Version++;
        return this;
    }
}

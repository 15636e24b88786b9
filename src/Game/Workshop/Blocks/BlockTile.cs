namespace Game.Workshop.Blocks;

/// <summary>The look of a block's side, drawn once and then stamped thousands of times. Its corners lie from 0 to 1 across and up, and in metres outwards.</summary>
public sealed class BlockTile
{
    /// <param name="width">Metres.</param>
    /// <param name="draw">Draws it round the middle, with its face towards z. Its colours are only shades: the stamp brings the colour.</param>
    public BlockTile(float width, float height, Action<Pen> draw)
    {
        var pen = new Pen(detail: 1);
        draw(pen);
        var drawn = pen.ToMesh();
        var seen = drawn.Indices.Chunk(3).Where(corners => corners.Sum(corner => drawn.Vertices[corner].Normal.Z) > 0.5f).SelectMany(static corners => corners).ToArray();
        var used = seen.Distinct().ToArray();
        Corners = [.. used.Select(corner => drawn.Vertices[corner] with { Position = drawn.Vertices[corner].Position / new Vector3(width, height, 1) + new Vector3(0.5f, 0.5f, 0) })];
        Indices = [.. seen.Select(corner => Array.IndexOf(used, corner))];
    }

    public IReadOnlyList<Vertex> Corners { get; }
    public IReadOnlyList<int> Indices { get; }
}

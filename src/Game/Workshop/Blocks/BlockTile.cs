namespace Game.Workshop.Blocks;

/// <summary>The look of a block's side, drawn once and then stamped thousands of times. Its corners lie from 0 to 1 across and up, and in metres outwards.</summary>
public sealed class BlockTile
{
    /// <param name="width">Metres.</param>
    /// <param name="draw">
    /// Draws it round the middle, with its face towards z. Its colours are only shades, and the team's share is that of the second colour: the stamp brings both.
    /// </param>
    /// <param name="isFlat">Whether nothing of it stands out so far that one sees its sides.</param>
    public BlockTile(float width, float height, Action<Pen> draw, bool isFlat = true)
    {
        var pen = new Pen(detail: 1);
        draw(pen);
        var drawn = pen.ToMesh();
        var places = new Dictionary<Vertex, int>();
        var indices = new List<int>();
        foreach (var corners in drawn.Indices.Chunk(3))
            if (corners.Sum(corner => drawn.Vertices[corner].Normal.Z) > (isFlat ? 0.5f : -0.5f))
                foreach (var corner in corners)
                {
                    if (!places.TryGetValue(drawn.Vertices[corner], out var place))
                        places.Add(drawn.Vertices[corner], place = places.Count);
                    indices.Add(place);
                }
        Corners = [.. places.Keys.Select(corner => corner with { Position = corner.Position / new Vector3(width, height, 1) + new Vector3(0.5f, 0.5f, 0) })];
        Indices = [.. indices];
    }

    public Vertex[] Corners { get; }
    public int[] Indices { get; }
}

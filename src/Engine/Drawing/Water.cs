namespace Engine.Drawing;

/// <summary>Shows a sheet of water where its object is.</summary>
public sealed class Water : Visual<Water>
{
    /// <summary>A level sheet. The red of its corners tells the depth: 0 at the shore, 1 where one sees no ground.</summary>
    public required Shape Shape { get; set; }

    public Color Shallow { get; set; } = Color.Hex(0x6FCECB);
    public Color Deep { get; set; } = Color.Hex(0x3494B0);

    /// <summary>From 0 to 1: how much one sees of the ground where it is deep.</summary>
    public float Clearness { get; set; }

    /// <summary>Whether it is one clean colour: the sun neither sparkles on it nor draws a net on the ground, and there is no foam where it is shallow.</summary>
    public bool IsCalm { get; set; }

    /// <summary>How much higher the surface is than when its shape was drawn, in the measure of its corners.</summary>
    public float Rise { get; set; }

    /// <summary>Metres of water above the ground of a <see cref="Sheet"/> that are 1 in its corners.</summary>
    public const float Murky = 1.2f;

    /// <summary>Makes such a sheet around the middle of the object.</summary>
    /// <param name="size">Metres to the right and forward.</param>
    /// <param name="depth">Tells how deep the water is at a place of the sheet, in metres; below 0 is land.</param>
    /// <param name="grain">Metres from one corner to the next.</param>
    public static Mesh Sheet(Vector2 size, Func<Vector2, float> depth, float grain = 0.3f)
    {
        var (columns, rows) = ((int)MathF.Ceiling(size.X / grain), (int)MathF.Ceiling(size.Y / grain));
        var vertices = new Vertex[(columns + 1) * (rows + 1)];
        var indices = new List<int>();
        for (var i = 0; i < vertices.Length; i++)
        {
            var (column, row) = (i % (columns + 1), i / (columns + 1));
            var place = new Vector2((float)column / columns - 0.5f, (float)row / rows - 0.5f) * size;
            vertices[i] = new()
            {
                Position = new(place.X, 0, place.Y),
                Normal = Vector3.UnitY,
                Albedo = new(depth(place) / Murky + 0.1f, 0, 0, 1),
            };
            if (column < columns && row < rows)
                indices.AddRange([i, i + 1, i + columns + 2, i, i + columns + 2, i + columns + 1]);
        }
        return new Mesh().Set(vertices, [.. indices]);
    }
}

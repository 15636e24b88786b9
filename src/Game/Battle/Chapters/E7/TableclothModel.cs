namespace Game.Battle.Chapters.E7;

/// <summary>A great chequered cloth with scallops, laid over the moon: it hangs down wherever that curves away. It stands in the middle of the moon.</summary>
sealed class TableclothModel : Model
{
    /// <summary>Squares. Their numbers are odd, so that both ends look the same.</summary>
    const int Columns = 11, Rows = 5;

    /// <summary>Metres: the side of a square, how far a scallop reaches beyond the hem, and how far down the cloth hangs at most, along the moon.</summary>
    const float Square = 3, Scallop = 0.75f, Hang = 5;

    /// <summary>Into how many parts the side of a square is bent.</summary>
    const int Bends = 6;

    /// <summary>By how many of the two dyed threads cross there.</summary>
    static readonly Paint[] Threads = [new(0xFFFCF6, 0, glow: 0.45f), new(0xFFB4D0, 0, glow: 0.3f), new(0xFF7CAC, 0, glow: 0.25f)];

    /// <summary>Of the cloth, in metres from the middle of the moon.</summary>
    public required Vector2 Middle { get; init; }

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        for (var column = 0; column < Columns; column++)
            for (var row = 0; row < Rows; row++)
                DrawSquare(pen.In(Threads[2 - column % 2 - row % 2]), new Vector2(column, row) * Square);
        var size = new Vector2(Columns, Rows) * Square;
        var hem = pen.In(Threads[0]);
        DrawHem(hem, size with { X = 0 }, Vector2.UnitX, Columns);
        DrawHem(hem, size, -Vector2.UnitY, Rows);
        DrawHem(hem, size with { Y = 0 }, -Vector2.UnitX, Columns);
        DrawHem(hem, default, Vector2.UnitY, Rows);
    }

    void DrawSquare(Pen pen, Vector2 corner)
    {
        var corners = new int[Bends + 1, Bends + 1];
        for (var x = 0; x <= Bends; x++)
            for (var z = 0; z <= Bends; z++)
                corners[x, z] = Corner(pen, corner + new Vector2(x, z) * Square / Bends);
        for (var x = 0; x < Bends; x++)
            for (var z = 0; z < Bends; z++)
                pen.Quad(corners[x, z], corners[x + 1, z], corners[x + 1, z + 1], corners[x, z + 1]);
    }

    /// <summary>Two round scallops on each square, to the left of the way along the hem.</summary>
    void DrawHem(Pen pen, Vector2 from, Vector2 way, int squares)
    {
        const int Scallops = 2, Steps = 10;
        var (last, aside) = ((Inner: 0, Outer: 0), new Vector2(-way.Y, way.X));
        for (var step = 0; step <= squares * Scallops * Steps; step++)
        {
            var place = from + way * (Square * step / (Scallops * Steps));
            var across = 2f * (step % Steps) / Steps - 1;
            var next = (Inner: Corner(pen, place), Outer: Corner(pen, place + aside * (0.1f + Scallop * MathF.Sqrt(1 - across * across))));
            if (step > 0)
                pen.Quad(last.Inner, next.Inner, next.Outer, last.Outer);
            last = next;
        }
    }

    /// <param name="place">In metres from the corner of the cloth that is at the front on the left.</param>
    int Corner(Pen pen, Vector2 place)
    {
        place += Middle - new Vector2(Columns, Rows) * Square / 2;
        var way = MathF.Min(place.Length(), Horizon.Radius + Hang);
        var (at, up) = Horizon.On(MathF.Atan2(place.Y, place.X), way);
        return pen.Corner(at + up * (0.016f + 0.03f * Math.Clamp(way - Horizon.Radius + 0.3f, 0, 1)), up);
    }
}

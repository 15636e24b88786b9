namespace Game.Battle.Arenas.Pyramid;

/// <summary>The snail's dinner, as wide as the lower blocks. Its stalk lies at their edge, its veins lead up to the next layer, and two bites are missing.</summary>
static class SaladLeaf
{
    /// <summary>From the pen to its edge, in metres: aside, back to its stalk, and ahead.</summary>
    const float Aside = 11.2f, Back = 4.7f, Ahead = 6.2f;

    /// <summary>2 would make it an ellipse; more fills the corners.</summary>
    const float Full = 2.4f;

    /// <summary>Metres between what lies upon each other.</summary>
    const float Layer = 0.015f;

    static readonly Paint Edge = new(0x2F8F3A, 0), Leaf = new(0x6CCB3C, 0.05f), Vein = new(0xE6F7B0, 0);

    /// <summary>X and z of their middle, and their radius, in metres.</summary>
    static readonly Vector3[] Bites = [new(-9, -3.5f, 2), new(-5.6f, -4.7f, 1.8f)];

    /// <param name="pen">In its middle. Its tip lies along z.</param>
    public static void Draw(Pen pen)
    {
        DrawBlade(pen.In(Edge), 0);
        DrawBlade(pen.At(0, Layer, 0).In(Leaf), 0.3f);
        var vein = pen.At(0, 2 * Layer, 0).In(Vein);
        DrawVein(vein, new(0, -Back - 0.5f), new(0, 0), new(0, Ahead), 0.95f);
        foreach (var side in new[] { -1, 1 })
            foreach (var (start, bend, end) in new (float, Vector2, Vector2)[] { (-4.2f, new(4.5f, -3.2f), new(8.6f, -0.6f)), (-3.2f, new(4.5f, -1.6f), new(9.2f, 2)), (-1.6f, new(3, 0), new(6, 4)) })
                DrawVein(vein, new(0, start), bend with { X = side * bend.X }, end with { X = side * end.X }, 0.5f);
    }

    /// <summary>Its corners go by squares, as the shadows of the blocks do.</summary>
    /// <param name="inside">How far within its edge, in metres.</param>
    static void DrawBlade(Pen pen, float inside)
    {
        const int Columns = 72, Rows = 24;
        var last = new int[Rows + 1];
        for (var column = 0; column <= Columns; column++)
        {
            var x = (Aside - inside) * MathF.Sin(MathF.PI * ((float)column / Columns - 0.5f)); // closer to each other where its edge is steep
            var (near, far) = EdgesAt(x, inside);
            int[] next = [.. from row in Enumerable.Range(0, Rows + 1) select pen.Corner(new(x, 0, Math.Clamp(float.Lerp(-Back, Ahead, (float)row / Rows), near, far)), Vector3.UnitY)];
            for (var row = 0; column > 0 && row < Rows; row++)
                pen.Quad(last[row], next[row], next[row + 1], last[row + 1]);
            last = next;
        }
    }

    static (float Near, float Far) EdgesAt(float x, float inside)
    {
        var wide = MathF.Pow(MathF.Max(0, 1 - MathF.Pow(MathF.Abs(x) / (Aside - inside), Full)), 1 / Full);
        var (near, far) = ((inside - Back + 0.12f * MathF.Sin(2.6f * x)) * wide, (Ahead - inside) * wide);
        foreach (var bite in Bites)
            if (MathF.Abs(x - bite.X) is var aside && aside < bite.Z + inside)
                near = MathF.Max(near, bite.Y + MathF.Sqrt((bite.Z + inside) * (bite.Z + inside) - aside * aside));
        return (MathF.Min(near, far), far);
    }

    /// <summary>It bends, and grows thinner.</summary>
    static void DrawVein(Pen pen, Vector2 from, Vector2 bend, Vector2 to, float breadth)
    {
        const int Steps = 10;
        var last = (Left: 0, Right: 0);
        for (var step = 0; step <= Steps; step++)
        {
            var share = (float)step / Steps;
            var place = Vector2.Lerp(Vector2.Lerp(from, bend, share), Vector2.Lerp(bend, to, share), share);
            var across = Vector2.Normalize(Vector2.Lerp(bend - from, to - bend, share)) * breadth * (1 - 0.85f * share) / 2;
            var next = (Left: pen.Corner(new(place.X - across.Y, 0, place.Y + across.X), Vector3.UnitY), Right: pen.Corner(new(place.X + across.Y, 0, place.Y - across.X), Vector3.UnitY));
            if (step > 0)
                pen.Quad(last.Right, next.Right, next.Left, last.Left);
            last = next;
        }
    }
}

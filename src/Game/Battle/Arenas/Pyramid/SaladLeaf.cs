namespace Game.Battle.Arenas.Pyramid;

/// <summary>The snail's dinner, as long as a room. A great mouthful is missing before the snail.</summary>
static class SaladLeaf
{
    /// <summary>In metres, without its stalk.</summary>
    const float Length = 19.5f, Width = 5.5f;

    /// <summary>Metres between what lies upon each other.</summary>
    const float Layer = 0.015f;

    static readonly Paint Edge = new(0x2F8F3A, 0), Leaf = new(0x6CCB3C, 0.05f), Vein = new(0xE6F7B0, 0);

    /// <summary>What each tooth took: how far from the foot of the leaf, and from its edge.</summary>
    static readonly (float Place, float Deep)[] Teeth = [(6.6f, 0.4f), (7.7f, 1.2f), (9.2f, 1.2f), (10.3f, 0.4f)];

    /// <summary>How far a tooth reaches around itself, in metres.</summary>
    const float Tooth = 0.9f;

    /// <param name="pen">Where its stalk ends. Its tip lies along z.</param>
    public static void Draw(Pen pen)
    {
        DrawBlade(pen.In(Edge), 0);
        DrawBlade(pen.At(0, Layer, 0).In(Leaf), 0.32f);
        var vein = pen.At(0, 2 * Layer, 0).In(Vein);
        DrawVein(vein, new(0, -1.8f), new(0, 4), new(0, Length - 1), 0.8f);
        foreach (var side in new[] { -1, 1 })
            for (var start = 2.6f; start < Length - 3; start += 2.6f)
            {
                if (side < 0 && Teeth.Any(tooth => MathF.Abs(start + 1.5f - tooth.Place) < Tooth))
                    continue;
                var reach = 0.8f * HalfAt(start + 1.6f);
                DrawVein(vein, new(0, start), new(0.6f * side * reach, start + 0.5f), new(side * reach, start + 1.9f), 0.42f);
            }
    }

    /// <summary>Half as wide as the leaf is there, with its waves.</summary>
    static float HalfAt(float place) => Width / 2 * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(Math.Clamp(place / Length, 0, 1), 0.8f))), 0.75f) * (1 + 0.05f * MathF.Sin(3.2f * place));

    /// <summary>Its corners are close enough to each other to show the shadows of the blocks.</summary>
    /// <param name="inside">How far within its edge, in metres.</param>
    static void DrawBlade(Pen pen, float inside)
    {
        const int Rows = 120, Columns = 6;
        var (last, reach) = (new int[Columns + 1], Tooth + inside);
        for (var row = 0; row <= Rows; row++)
        {
            var place = float.Lerp(inside, Length - 1.6f * inside, (1 - MathF.Cos(MathF.PI * row / Rows)) / 2); // closer to each other where it is round
            var half = MathF.Max(0, HalfAt(place) - inside);
            var bitten = half;
            foreach (var (tooth, deep) in Teeth)
                if (MathF.Abs(place - tooth) is var aside && aside < reach)
                    bitten = MathF.Min(bitten, HalfAt(tooth) - deep - MathF.Sqrt(reach * reach - aside * aside));
            int[] next = [.. from column in Enumerable.Range(0, Columns + 1) select pen.Corner(new(float.Lerp(-bitten, half, (float)column / Columns), 0, place), Vector3.UnitY)];
            for (var column = 0; row > 0 && column < Columns; column++)
                pen.Quad(last[column], last[column + 1], next[column + 1], next[column]);
            last = next;
        }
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

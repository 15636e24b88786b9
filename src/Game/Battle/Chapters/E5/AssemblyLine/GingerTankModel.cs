namespace Game.Battle.Chapters.E5;

/// <summary>What the baker is proud of: a tank of gingerbread on a baking mat. Its gun has broken off, and is taped on again. One drives over it.</summary>
sealed class GingerTankModel : Model
{
    /// <summary>From one layer to the next, in metres.</summary>
    const float Layer = 0.005f;

    static readonly Paint Mat = new(0x7CDCD0, 0, glow: 0.12f), Hem = new(0xFFF8E6, 0, glow: 0.25f), Crust = new(0x8C4A20, 0, glow: 0.15f), Dough = new(0xD08A45, 0, glow: 0.2f),
        Icing = new(0xFFFDF4, 0, glow: 0.35f), Black = new(0x3A2030, 0, glow: 0.1f), Mint = new(0x35C8BE, 0, glow: 0.25f),
        Yellow = new(0xFFD23E, 0, glow: 0.25f), Lilac = new(0x9A6AE0, 0, glow: 0.25f);

    /// <summary>Of the mat, in metres.</summary>
    static readonly Vector2 Size = new(20.6f, 10.6f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        Lay(pen.In(Hem), 2, Box(default, Size, 1.6f));
        Lay(pen.In(Mat), 3, Box(default, Size - new Vector2(0.9f), 1.2f));
        pen = pen.At(new(1.9f, 4 * Layer, 0.1f), scale: 1.04f);
        Bake(pen, 0, Box(new(-0.6f, -2.2f), new(8.8f, 2.9f), 1.44f));
        foreach (var (x, sweet) in new[] { (-3.6f, Mint), (-1.6f, Yellow), (0.4f, Lilac), (2.4f, Mint) })
            Lay(pen.In(sweet), 4, Oval(new(x, -2.2f), new(0.7f)));
        Bake(pen, 4, [new(-4.4f, -1.1f), new(3.2f, -1.1f), new(2.5f, 0.6f), new(-3.6f, 0.6f)]);
        Bake(pen, 8, Oval(new(-0.6f, 1.2f), new(2.7f, 2.4f)));
        DrawFace(pen.At(-0.6f, 12 * Layer, 1.3f));
        var gun = pen.At(new(2.5f, 0, 1.5f), turn: new(0, 9, 0));
        Bake(gun, 0, Box(new(2, 0), new(3.6f, 2), 0.25f));
        Bake(gun, 4, Box(new(4, 0), new(1.4f, 3), 0.35f));
        DrawTape(pen.At(new(2.6f, 13 * Layer, 1.5f), turn: new(0, 78, 0)));
    }

    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            Lay(pen.In(Icing), 0, Oval(new(side * 0.95f, 0.5f), new(0.8f, 0.9f)));
            Lay(pen.In(Black), 1, Oval(new(side * 0.95f + 0.15f, 0.4f), new(0.48f, 0.58f)));
            Lay(pen.In(Icing), 2, Oval(new(side * 0.95f + 0.3f, 0.65f), new(0.17f)));
        }
        Lay(pen.In(Icing), 0, [.. Oval(new(0, -0.6f), new(0.9f, 0.8f)).Where(static point => point.Y < -0.59f)]);
    }

    /// <summary>A strip with a torn edge at both ends, with the same print as on those who come out.</summary>
    static void DrawTape(Pen pen)
    {
        const float Half = 1.9f, Wide = 1.2f;
        Lay(pen.In(BandsModel.Tape), 0, Box(default, new(2 * Half, Wide), 0));
        foreach (var side in new[] { -1, 1 })
            for (var z = -1; z <= 1; z++)
                Lay(pen.In(BandsModel.Tape), 0, [new(side * Half, (z - 0.5f) * Wide / 3), new(side * (Half + 0.25f), z * Wide / 3), new(side * Half, (z + 0.5f) * Wide / 3)]);
        for (var x = 0.4f - Half; x < Half; x += 0.75f)
            Lay(pen.In(Icing), 1, [new(x - 0.3f, -Wide / 2), new(x, -Wide / 2), new(x + 0.3f, Wide / 2), new(x, Wide / 2)]);
    }

    /// <summary>A piece of gingerbread, as thick as its crust shows, with a line of icing.</summary>
    static void Bake(Pen pen, int layer, Vector2[] outline)
    {
        Lay(pen.In(Crust), layer, [.. Within(outline, 0.02f).Select(static point => point - new Vector2(0, 0.32f))]);
        Lay(pen.In(Dough), layer + 1, outline);
        Lay(pen.In(Icing), layer + 2, Within(outline, 0.22f));
        Lay(pen.In(Dough), layer + 3, Within(outline, 0.4f));
    }

    static void Lay(Pen pen, int layer, Vector2[] outline) => pen.Plate(outline, layer * Layer, (layer + 0.5f) * Layer, 0);

    /// <summary>A smaller one, by so many metres on each side.</summary>
    static Vector2[] Within(Vector2[] outline, float hem)
    {
        var (from, to) = (outline.Aggregate(Vector2.Min), outline.Aggregate(Vector2.Max));
        return [.. outline.Select(point => (from + to) / 2 + (point - (from + to) / 2) * (Vector2.One - new Vector2(2 * hem) / (to - from)))];
    }

    static Vector2[] Oval(Vector2 middle, Vector2 radius) =>
        [.. Enumerable.Range(0, 32).Select(i => MathF.SinCos(MathF.Tau * i / 32) is var way ? middle + radius * new Vector2(way.Cos, way.Sin) : middle)];

    /// <summary>With round corners.</summary>
    static Vector2[] Box(Vector2 middle, Vector2 size, float round) =>
        [.. Oval(default, new(MathF.Max(round, 0.01f))).Select(point => middle + point + new Vector2(MathF.Sign(point.X + 0.0001f), MathF.Sign(point.Y + 0.0001f)) * (size / 2 - new Vector2(round)))];
}

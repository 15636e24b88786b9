namespace Game.Garage.Maps;

/// <summary>What somebody has drawn who wants to build, pinned to the wall behind the boxes: one sees it as long as there is room on the shelf.</summary>
static class PinnedPlans
{
    static readonly Paint Pin = new(0xF0B030, 0.5f), Paper = new(0xFFF6E0, 0), Blue = new(0x3E78B8, 0), Chalk = new(0xEAF6FF, 0), Grass = new(0x7DBB5A, 0), Sky = new(0xA9DDF0, 0),
        Sun = new(0xFFC93C, 0), Brick = new(0xD9704A, 0), Tank = new(0x2F86DE, 0), Ink = new(0x45505E, 0);

    /// <param name="pen">In the middle of the screen, with the wall so many metres behind it.</param>
    public static void Draw(Pen pen, float wall)
    {
        DrawBlueprint(Sheet(pen.At(new(0.62f, 0.7f, wall), turn: new(0, 0, 3)), Blue, 1.02f, 0.66f));
        DrawCastle(Sheet(pen.At(new(1.92f, 0.69f, wall), turn: new(0, 0, -4)), Sky, 0.94f, 0.66f));
        DrawLeap(Sheet(pen.At(new(-0.3f, -0.56f, wall), turn: new(0, 0, -3)), Paper, 0.94f, 0.6f));
        DrawWay(Sheet(pen.At(new(2.53f, -0.54f, wall), turn: new(0, 0, 4), scale: 0.86f), Grass, 0.94f, 0.6f));
    }

    /// <returns>A pen on it that measures in decimetres: so fine lines are no trifles, and stay at low quality, too.</returns>
    static Pen Sheet(Pen pen, Paint paint, float width, float height)
    {
        pen.In(Paper).Box(0, 0, -0.004f, width + 0.06f, height + 0.06f, 0.006f, 0);
        pen.In(paint).Box(0, 0, -0.009f, width, height, 0.006f, 0);
        pen = pen.At(new(0, 0, -0.014f), scale: 0.1f);
        foreach (var side in new[] { -1, 1 })
            pen.In(Pin).Ball(new(side * (width * 5 - 0.3f), height * 5 - 0.2f, -0.1f), 0.28f, segments: 10);
        return pen;
    }

    /// <summary>A tank from the side, with the lines that say how long and how high it is.</summary>
    static void DrawBlueprint(Pen pen)
    {
        DrawTank(pen.At(new(-0.3f, -0.4f, 0), scale: 1.5f), Chalk, Blue);
        Line(pen.In(Chalk), new(-3.6f, -2.4f), new(3.6f, -2.4f), 0.12f);
        Line(pen.In(Chalk), new(-4.3f, -1.7f), new(-4.3f, 1.8f), 0.12f);
        foreach (var x in new[] { -3.6f, 3.6f })
            Line(pen.In(Chalk), new(x, -2.7f), new(x, -2.1f), 0.12f);
        foreach (var y in new[] { -1.7f, 1.8f })
            Line(pen.In(Chalk), new(-4.6f, y), new(-4, y), 0.12f);
    }

    static void DrawCastle(Pen pen)
    {
        pen.In(Grass).Box(0, -2.4f, 0, 9.4f, 1.8f, 0.04f, 0);
        pen.In(Sun).Disc(new(-3.2f, 1.8f, 0), -Vector3.UnitZ, 0.85f, 0.03f, segments: 20);
        pen.In(Brick).Box(1.2f, -0.7f, -0.03f, 4, 2, 0.04f, 0);
        foreach (var x in new[] { -1, 3.4f })
        {
            pen.In(Brick).Box(x, -0.2f, -0.06f, 1.3f, 3.2f, 0.04f, 0);
            Line(pen.In(Ink), new(x, 1.3f), new(x, 2.7f), 0.12f);
            pen.In(Sun).Box(x + 0.5f, 2.35f, -0.03f, 0.9f, 0.6f, 0.04f, 0);
        }
        pen.In(Ink).Box(1.2f, -1.2f, -0.08f, 1, 1.1f, 0.04f, 0);
        DrawTank(pen.At(new(-3, -1.7f, -0.1f), scale: 0.55f), Tank, Ink);
    }

    /// <summary>Over a gap, in a high bow.</summary>
    static void DrawLeap(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
            pen.In(Brick).Box(side * 3.2f, -2, 0, 2.6f, 1.4f, 0.04f, 0);
        for (var i = 0; i < 9; i++)
            pen.In(Ink).Disc(new(0.7f * (i - 4), 1 - 0.14f * (i - 4) * (i - 4), 0), -Vector3.UnitZ, 0.13f, 0.03f, segments: 8);
        DrawTank(pen.At(new(0, 1.3f, -0.04f), turn: new(0, 0, 8), scale: 0.8f), Tank, Ink);
    }

    /// <summary>From above, to a cross.</summary>
    static void DrawWay(Pen pen)
    {
        foreach (var (x, y, width, height) in new[] { (-1.4f, 1, 1, 3), (1.4f, -1, 1, 3) })
            pen.In(Brick).Box(x, y, 0, width, height, 0.04f, 0);
        for (var i = 0; i < 12; i++)
            pen.In(Paper).Box(0.58f * (i - 6), -1.7f * MathF.Cos(i * 0.57f), 0, 0.3f, 0.3f, 0.04f, 0);
        foreach (var side in new[] { -1, 1 })
            Line(pen.In(Sun), new(2.8f, -0.6f * side - 1.5f), new(4, 0.6f * side - 1.5f), 0.3f);
        DrawTank(pen.At(new(-3.5f, -0.2f, 0), scale: 0.45f), Tank, Ink);
    }

    static void DrawTank(Pen pen, Paint paint, Paint wheels)
    {
        pen.In(paint).Box(0, 0, 0, 4, 0.9f, 0.04f, 0);
        pen.In(paint).Box(0, -0.6f, 0, 4.6f, 0.8f, 0.04f, 0);
        pen.In(paint).Disc(new(-0.3f, 0.5f, 0), -Vector3.UnitZ, 0.95f, 0.03f, segments: 20);
        Line(pen.In(paint), new(0, 0.75f), new(2.7f, 1.05f), 0.34f);
        for (var i = 0; i < 4; i++)
            pen.In(wheels).Disc(new(1.1f * (i - 1.5f), -0.6f, -0.03f), -Vector3.UnitZ, 0.32f, 0.03f, segments: 12);
    }

    static void Line(Pen pen, Vector2 from, Vector2 to, float width)
    {
        var way = to - from;
        pen.At(new((from + to) / 2, 0), turn: new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI)).Box(0, 0, -0.02f, way.Length(), width, 0.04f, 0);
    }
}

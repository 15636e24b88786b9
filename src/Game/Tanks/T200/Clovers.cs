namespace Game.Tanks.T200;

/// <summary>The clover leaves with which the Clover tank marks all that is its own.</summary>
static class Clovers
{
    public static readonly Paint Green = new(0x4FB24C, 0.3f), Gold = new(0xF4B92E, 0.5f);

    /// <summary>A small one, to fly about.</summary>
    [field: ThreadStatic] public static Shape[] Shapes => field ??= [Small(Green), Small(Gold)];

    /// <summary>Draws a leaf that lies flat. Its tip is behind the pen, and its two rounds are before it.</summary>
    /// <param name="bottom">The height of its lower side, in metres, and <paramref name="top"/> that of the upper.</param>
    /// <param name="size">Metres from the middle to the tip.</param>
    public static void Leaf(this Pen pen, Paint paint, float bottom, float top, float size) => pen.In(paint).OnBothSides(half =>
    {
        var round = Enumerable.Range(0, 12).Select(static i => MathF.SinCos(MathF.Tau * i / 12))
            .Select(static way => new Vector2(0.42f + 0.46f * way.Cos, 0.28f + 0.46f * way.Sin));
        half.Convex(0.01f, from point in round.Where(static point => point.X >= 0).Append(new(0, -1)).Append(new(0, 0.42f))
                           from height in new[] { bottom, top }
                           select new Vector3(point.X * size, height, point.Y * size));
    });

    /// <summary>Draws all four leaves.</summary>
    public static void Clover(this Pen pen, Paint paint, float size, float thickness)
    {
        for (var i = 0; i < 4; i++)
            pen.At(default, turn: new(0, 90 * i, 0)).At(0, 0, size).Leaf(paint, -thickness / 2, thickness / 2, size);
    }

    static Mesh Small(Paint paint)
    {
        var pen = new Pen(detail: 1);
        pen.Clover(paint, 0.1f, 0.025f);
        return pen.ToMesh();
    }
}

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A building brick with four studs by two, and a bite in the middle of its long side.</summary>
static class BittenBrick
{
    /// <summary>Half as long and half as deep as it is, and its height, in metres.</summary>
    const float Length = 2, Depth = 1, Height = 1.2f;

    public static readonly Paint Yellow = new(0xFFBC22, 0.3f, glow: 0.4f);
    static readonly Paint Inside = new(0xFFE48C, 0.05f, glow: 0.6f);

    /// <summary>Where each tooth was: its place, and how far it reached, in metres.</summary>
    static readonly (Vector2 Place, float Reach)[] Teeth = [(new(-0.68f, -0.7f), 0.52f), (new(0, -0.5f), 0.62f), (new(0.68f, -0.7f), 0.52f)];

    /// <param name="pen">In the middle of its foot. The bite is towards -z.</param>
    public static void Draw(Pen pen)
    {
        const int Columns = 40;
        Vector2[] back = [.. from i in Enumerable.Range(0, Columns + 1) let x = Length * (2f * i / Columns - 1) select new Vector2(x, BackAt(x))];
        var brick = pen.In(Yellow);
        for (var i = 0; i < Columns; i++)
        {
            DrawSide(MathF.Max(back[i].Y, back[i + 1].Y) > -Depth ? pen.In(Inside) : brick, back[i], back[i + 1]);
            brick.Quad(TopAt(back[i]), TopAt(back[i + 1]), TopAt(back[i + 1] with { Y = Depth }), TopAt(back[i] with { Y = Depth }));
        }
        DrawSide(brick, new(Length, -Depth), new(Length, Depth));
        DrawSide(brick, new(Length, Depth), new(-Length, Depth));
        DrawSide(brick, new(-Length, Depth), new(-Length, -Depth));
        for (var x = 0.5f - Length; x < Length; x++)
            foreach (var z in new[] { -0.5f, 0.5f })
                if (z - BackAt(x) > 0.3f)
                    brick.At(x, Height, z).Lathe(20, (0.3f, 0), (0.3f, 0.2f), (0, 0.2f));

        int TopAt(Vector2 place) => brick.Corner(new(place.X, Height, place.Y), Vector3.UnitY);
    }

    /// <summary>An upright face. Seen from above, its outside is to the left of the way.</summary>
    static void DrawSide(Pen pen, Vector2 from, Vector2 to)
    {
        var normal = new Vector3(to.Y - from.Y, 0, from.X - to.X);
        pen.Quad(CornerAt(from, 0), CornerAt(to, 0), CornerAt(to, Height), CornerAt(from, Height));

        int CornerAt(Vector2 place, float height) => pen.Corner(new(place.X, height, place.Y), normal);
    }

    /// <summary>How far the brick still reaches back.</summary>
    static float BackAt(float x)
    {
        var back = -Depth;
        foreach (var (place, reach) in Teeth)
            if (MathF.Abs(x - place.X) is var aside && aside < reach)
                back = MathF.Max(back, place.Y + MathF.Sqrt(reach * reach - aside * aside));
        return back;
    }
}

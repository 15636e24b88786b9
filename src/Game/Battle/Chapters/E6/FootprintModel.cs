namespace Game.Battle.Chapters.E6;

/// <summary>Still wet: somebody has just got out of the tub. It points ahead, and is three times as long as a tank.</summary>
sealed class FootprintModel(bool isRight) : Model
{
    /// <summary>Metres above the floor.</summary>
    const float Film = 0.02f;

    static readonly Paint Wet = new(0x3E7C96, 0.6f);

    /// <summary>Where the toes of a left foot are, and how large, in metres.</summary>
    static readonly Vector3[] Toes = [new(1.15f, 4.05f, 0.85f), new(-0.15f, 4.4f, 0.56f), new(-1, 4.1f, 0.5f), new(-1.7f, 3.6f, 0.45f), new(-2.25f, 2.95f, 0.4f)];

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen = (isRight ? pen.Mirrored() : pen).At(0, Film, 0).In(Wet);
        DrawFilm(pen, [new(-0.15f, -4.2f), new(0.75f, -3.8f), new(1.15f, -2.8f), new(0.85f, -1.2f), new(1.1f, 0.4f), new(1.75f, 1.7f), new(1.5f, 2.7f), new(0.3f, 3.15f), new(-1, 2.9f), new(-1.95f, 2),
            new(-2.1f, 0.8f), new(-1.75f, -0.8f), new(-1.35f, -2.6f), new(-0.95f, -3.8f)]);
        foreach (var toe in Toes)
            DrawFilm(pen.At(toe.X, 0, toe.Y), [.. Enumerable.Range(0, 14).Select(i => MathF.SinCos(MathF.Tau * i / 14) is var way ? new Vector2(way.Cos, way.Sin * 1.15f) * toe.Z : default)]);
    }

    /// <param name="edge">Counter-clockwise as seen from above, as x and z.</param>
    static void DrawFilm(Pen pen, Vector2[] edge)
    {
        var middle = pen.Corner(default, Vector3.UnitY);
        int[] corners = [.. edge.Select(point => pen.Corner(new(point.X, 0, point.Y), Vector3.UnitY))];
        for (var i = 0; i < corners.Length; i++)
            pen.Triangle(middle, corners[i], corners[(i + 1) % corners.Length]);
    }
}

namespace Game.Battle.Chapters.E6;

/// <summary>Still wet: somebody has just got out of the tub. It points ahead, and is three times as long as a tank.</summary>
sealed class FootprintModel(bool isRight) : Model
{
    /// <summary>Metres above the floor.</summary>
    const float Film = 0.02f;

    static readonly Paint Wet = new(0x2F7890, 0.6f);

    /// <summary>Where the toes of a left foot are, and how large, in metres.</summary>
    static readonly Vector3[] Toes = [new(1.2f, 4.15f, 0.78f), new(-0.15f, 4.5f, 0.5f), new(-1.08f, 4.15f, 0.43f), new(-1.82f, 3.6f, 0.38f), new(-2.4f, 2.95f, 0.33f)];

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    public override SceneObject Stand(Color? team = null)
    {
        var print = base.Stand(team);
        print.Get<ModelView>().Color = Color.White.Fade(0.5f); // one sees the tiles through it
        return print;
    }

    protected override void Draw(Pen pen)
    {
        pen = (isRight ? pen.Mirrored() : pen).At(0, Film, 0).In(Wet);
        DrawFilm(pen, [.. Rounded([new(-0.15f, -4.2f), new(0.95f, -3.4f), new(0.9f, -1.2f), new(1.2f, 0.5f), new(1.75f, 1.9f), new(1.1f, 3), new(-0.4f, 3.15f), new(-1.9f, 2), new(-2, 0.6f), new(-1.55f, -1.2f),
            new(-1.3f, -3.2f)])]);
        foreach (var toe in Toes)
            DrawFilm(pen.At(toe.X, 0, toe.Y), [.. Enumerable.Range(0, 18).Select(i => MathF.SinCos(MathF.Tau * i / 18) is var way ? new Vector2(way.Cos, way.Sin * 1.15f) * toe.Z : default)]);
    }

    /// <summary>Goes on smoothly from each point to the next, and back to the first.</summary>
    static IEnumerable<Vector2> Rounded(Vector2[] points)
    {
        const int Steps = 4;
        for (var i = 0; i < points.Length; i++)
            for (var step = 0; step < Steps; step++)
            {
                var (before, from, to, after, part) = (points[(i + points.Length - 1) % points.Length], points[i], points[(i + 1) % points.Length], points[(i + 2) % points.Length], (float)step / Steps);
                yield return from + part / 2 * (to - before + part * (2 * before - 5 * from + 4 * to - after + part * (3 * from - before - 3 * to + after)));
            }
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

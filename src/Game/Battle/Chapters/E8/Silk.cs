namespace Game.Battle.Chapters.E8;

/// <summary>Cloth that has been laid down.</summary>
static class Silk
{
    static readonly Vector3 ToLight = Vector3.Normalize(new(-0.6f, 1, 0.4f));

    /// <summary>A net of squares over a shape. What looks to the light shines.</summary>
    /// <param name="place">Gets two shares, from 0 to 1: along its columns, from left to right, and along its rows, ahead.</param>
    public static void Drape(this Pen pen, Paint paint, int columns, int rows, Func<float, float, Vector3> place)
    {
        const float Relief = 4; // folds are shaded as if they were so many times as deep: tanks drive over them, so they must be flat
        var corners = new int[columns + 1, rows + 1];
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++)
            {
                const float Step = 0.02f;
                var (x, z) = ((float)i / columns, (float)j / rows);
                var (along, ahead) = (place(x + Step, z) - place(x - Step, z), place(x, z + Step) - place(x, z - Step));
                var up = Vector3.Cross(ahead with { Y = Relief * ahead.Y }, along with { Y = Relief * along.Y }).Normalised();
                var light = Math.Max(0, Vector3.Dot(up, ToLight));
                corners[i, j] = pen.In(paint with { Color = Color.Lerp(paint.Color * (0.5f + 0.65f * light), Color.White, 0.5f * MathF.Pow(light, 16)) }).Corner(place(x, z), Vector3.UnitY);
            }
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                pen.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
    }

    /// <summary>A bow, 5 m wide, on a ribbon that runs along x.</summary>
    /// <param name="folds">How finely they are drawn.</param>
    public static void Bow(this Pen pen, Paint cloth, int folds)
    {
        const float Long = 2.5f, Half = 1.25f, High = 0.5f;
        foreach (var half in new[] { pen, pen.Mirrored() })
        {
            half.Drape(cloth, 5, 3, static (along, across) => // an end, broader the farther out
                new(0.2f + 2.3f * along + 0.4f * MathF.Abs(across - 0.5f), 0.16f + 0.06f * MathF.Sin(5 * along + 3 * across), -0.2f - 1.7f * along + (across - 0.5f) * (0.5f + 0.8f * along)));
            half.Drape(cloth, folds + 1, folds, static (along, across) =>
            {
                var (away, side) = (Math.Clamp(along, 0, 1), 2 * across - 1);
                var wide = 0.22f * (1 - away) + Half * MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Pow(away, 1.5f))), 0.6f);
                var plump = MathF.Sqrt(MathF.Max(0, 1 - side * side)) * MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * away)));
                return new(Long * along, 0.2f + High * plump + 0.07f * (1 - away) * MathF.Cos(9 * side), wide * side + 0.35f * away);
            });
        }
        pen.At(0, 0.35f, 0).Drape(cloth, folds / 2, 6, static (along, across) => // the knot
            new(0.9f * (along - 0.5f), 0.45f * MathF.Sin(MathF.PI * Math.Clamp(across, 0, 1)) * (1 - 1.6f * MathF.Pow(along - 0.5f, 2)), 1.1f * (across - 0.5f)));
    }
}

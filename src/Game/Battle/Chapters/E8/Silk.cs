namespace Game.Battle.Chapters.E8;

/// <summary>Cloth that has been laid down.</summary>
static class Silk
{
    static readonly Vector3 ToLight = Vector3.Normalize(new(-0.6f, 1, 0.4f));

    /// <summary>A net of squares over a shape. What looks to the light shines.</summary>
    /// <param name="place">Gets two shares, from 0 to 1: along its columns, from left to right, and along its rows, ahead.</param>
    /// <param name="relief">Folds are shaded as if they were so many times as deep: tanks drive over them, so they must be flat.</param>
    public static void Drape(this Pen pen, Paint paint, int columns, int rows, Func<float, float, Vector3> place, float relief = 4)
    {
        var corners = new int[columns + 1, rows + 1];
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++)
            {
                const float Step = 0.02f;
                var (x, z) = ((float)i / columns, (float)j / rows);
                var (along, ahead) = (place(x + Step, z) - place(x - Step, z), place(x, z + Step) - place(x, z - Step));
                var up = Vector3.Cross(ahead with { Y = relief * ahead.Y }, along with { Y = relief * along.Y }).Normalised();
                var light = Math.Max(0, Vector3.Dot(up, ToLight));
                corners[i, j] = pen.In(paint with { Color = Color.Lerp(paint.Color * (0.5f + 0.65f * light), Color.White, 0.5f * MathF.Pow(light, 16)) }).Corner(place(x, z), Vector3.UnitY);
            }
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                pen.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
    }
}

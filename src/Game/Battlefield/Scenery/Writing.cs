namespace Game.Battlefield.Scenery;

/// <summary>Words of straight strokes, as one scratches, chalks or sews them: <c>pen.Write("OUCH", height: 0.4f, stroke: 0.05f)</c>.</summary>
public static class Writing
{
    /// <summary>Steps of the grid that the strokes go by: a letter is 4 wide and 6 high, and the next one begins after 6.</summary>
    const float Wide = 4, High = 6, Step = 6;

    /// <summary>From A on, lines of points (x, y).</summary>
    static readonly string[] Letters =
    [
        "00 26 40|12 32", "00 06 36 45 44 33 03|33 42 41 30 00", "45 36 16 05 01 10 30 41", "00 06 26 44 42 20 00", "46 06 00 40|03 33", "46 06 00|03 33",
        "45 36 16 05 01 10 30 41 43 23", "00 06|40 46|03 43", "20 26", "46 41 30 10 01", "00 06|46 03 40", "06 00 40", "00 06 23 46 40", "00 06 40 46",
        "16 05 01 10 30 41 45 36 16", "00 06 36 45 44 33 03", "16 05 01 10 30 41 45 36 16|22 40", "00 06 36 45 44 33 03|23 40",
        "45 36 16 05 04 13 33 42 41 30 10 01", "06 46|26 20", "06 01 10 30 41 46", "06 20 46", "06 10 23 30 46", "00 46|06 40", "06 23 46|23 20", "06 46 00 40",
    ];

    /// <summary>The strokes of the digits from 0 on, and of a colon.</summary>
    static readonly string[] Digits =
    [
        "16 05 01 10 30 41 45 36 16", "15 26 20|10 30", "05 16 36 45 44 00 40", "05 16 36 45 44 33 13|33 42 41 30 10 01", "30 36 02 42",
        "46 06 03 33 42 41 30 10 01", "45 36 16 05 01 10 30 41 42 33 13 02", "06 46 10", "13 04 05 16 36 45 44 33 13 02 01 10 30 41 42 33", "01 10 30 41 45 36 16 05 04 13 33 44", "21 22|24 25",
    ];

    /// <summary>Writes a word or a time around the pen, for somebody who looks along z.</summary>
    /// <param name="height">Of the letters, in metres, as the others.</param>
    /// <param name="stroke">How wide the lines are.</param>
    /// <param name="care">1 for a steady hand; with less of it, the letters dance.</param>
    public static void Write(this Pen pen, string word, float height, float stroke, float care = 1)
    {
        var unit = height / High;
        for (var i = 0; i < word.Length; i++)
        {
            float Dance(int what) => (1 - care) * (2 * Noise.Pick(i, word.Length, what) - 1);
            var letter = pen.At(new((i - (word.Length - 1) / 2f) * Step * unit, Dance(1) * height * 0.2f, 0), turn: new(0, 0, Dance(2) * 20));
            foreach (var line in (word[i] >= 'A' ? Letters[word[i] - 'A'] : Digits[word[i] - '0']).Split('|'))
                letter.Line(stroke, [.. from point in line.Split(' ') select new Vector2(point[0] - '0' - Wide / 2, point[1] - '0' - High / 2) * unit]);
        }
    }

    /// <summary>Draws a line from point to point, as the words are written.</summary>
    /// <param name="stroke">How wide it is, in metres.</param>
    public static void Line(this Pen pen, float stroke, params ReadOnlySpan<Vector2> points)
    {
        for (var i = 1; i < points.Length; i++)
            Stroke(pen, points[i - 1], points[i], stroke / 2);
    }

    /// <summary>Its ends are round, so that a line bends without a notch.</summary>
    static void Stroke(Pen pen, Vector2 from, Vector2 to, float half)
    {
        const float Slant = 0.7f;
        var along = Vector2.Normalize(to - from) * half;
        var aside = new Vector2(-along.Y, along.X);
        int[] rim = [Corner(from - aside), Corner(to - aside), Corner(to + (along - aside) * Slant), Corner(to + along), Corner(to + (along + aside) * Slant),
            Corner(to + aside), Corner(from + aside), Corner(from + (aside - along) * Slant), Corner(from - along), Corner(from - (along + aside) * Slant)];
        for (var i = 1; i + 1 < rim.Length; i++)
            pen.Triangle(rim[0], rim[i], rim[i + 1]);

        int Corner(Vector2 place) => pen.Corner(new(place, 0), -Vector3.UnitZ);
    }
}

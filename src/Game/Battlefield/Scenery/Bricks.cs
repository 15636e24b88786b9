namespace Game.Battlefield.Scenery;

/// <summary>Studded building bricks, one metre high, with a stud every metre. Stretch the pen for larger ones.</summary>
public static class Bricks
{
    /// <summary>Studs of so many metres or less are those of plates, which take their shade from the floor.</summary>
    const float Low = 0.1f;

    /// <summary>Metres between two bricks at their top. At their foot they touch, or one would see through the joint.</summary>
    const float Joint = 0.03f;

    /// <summary>A wall that stands on the pen's place: two colours, and a few bricks of others.</summary>
    public static void BrickWall(this Pen pen, Vector3 size, int seed, IReadOnlyList<uint> colors)
    {
        for (var course = 0; course < size.Y; course++)
            for (var (row, from) = (0, 0f); from < size.Z; row++)
            {
                var depth = MathF.Min(course % 2 == 0 || row > 0 ? 2 : 1, size.Z - from);
                for (var (i, start) = (0, 0f); start < size.X; i++)
                {
                    var length = MathF.Min(i > 0 ? 4 : 2 + (course + row) % 2 * 2, size.X - start);
                    var pick = Noise.Pick(seed + i, course * 3 + row, seed);
                    var color = Color.Hex(colors[(seed + (pick > 0.72f ? 1 + (int)(pick * 50) : 0)) % colors.Count]);
                    pen.At(start + (length - size.X) / 2, course, from + (depth - size.Z) / 2)
                        .In(new Paint(color * (0.95f + 0.08f * pick), 0.25f)).Brick(length, depth, hasStuds: course + 1 >= size.Y);
                    start += length;
                }
                from += depth;
            }
    }

    public static void Brick(this Pen pen, float length, float depth, bool hasStuds = true)
    {
        pen.Box(0, 0.49f, 0, length, 1, depth, 0.045f, topWidth: 1 - Joint / length, topDepth: 1 - Joint / depth); // down into the one below
        if (!hasStuds)
            return;
        if (pen.Detail == 2)
            pen.At(0, 0.992f, 0).Sheet(length - 0.05f, depth - 0.05f, 0.5f); // corners enough for the shade of its studs
        pen.At(0, 0.99f, 0).Studs(length, depth, 0.2f);
    }

    public static void Studs(this Pen pen, float length, float depth, float height)
    {
        for (var x = 0.5f; x < length; x++)
            for (var z = 0.5f; z < depth; z++)
                if (pen.At(x - length / 2, 0, z - depth / 2) is var stud && pen.Detail < (height > Low ? 2 : 1))
                    stud.Lathe(20, (0.3f, 0), (0.3f, height), (0, height));
                else
                    stud.FlatStud(hasTop: height > Low);
    }

    /// <summary>
    /// For far away. It only takes the light as if it stood out: the shadows of real ones are finer than the corners of what they fall on, and the sides of
    /// low ones would be dotted lines.
    /// </summary>
    /// <param name="hasTop">Else that looks like what the stud stands on.</param>
    static void FlatStud(this Pen pen, bool hasTop)
    {
        const float Outer = 0.37f, Inner = 0.28f, Slope = 0.8f;
        var sides = pen.Detail < 2 ? 20 : 10;
        var (outer, inner, top) = (Ring(Outer, 0.003f, Slope), Ring(Inner, 0.01f, Slope), hasTop ? Ring(Inner, 0.01f, 0) : []);
        for (var i = 0; i < sides; i++)
        {
            var next = (i + 1) % sides;
            pen.Quad(outer[i], outer[next], inner[next], inner[i]);
            if (hasTop && next > 1)
                pen.Triangle(top[0], top[i], top[next]);
        }

        int[] Ring(float radius, float height, float slope) => [.. from i in Enumerable.Range(0, sides) let way = MathF.SinCos(MathF.Tau * i / sides)
            select pen.Corner(new(radius * way.Cos, height, radius * way.Sin), new(slope * way.Cos, 1 - slope * 0.5f, slope * way.Sin))];
    }
}

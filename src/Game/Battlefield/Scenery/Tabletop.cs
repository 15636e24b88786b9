namespace Game.Battlefield.Scenery;

/// <summary>Level surfaces, with corners enough to show soft shadows.</summary>
public static class Tabletop
{
    /// <summary>Floorboards as far as one sees, around the place of the pen.</summary>
    public static void Boards(this Pen pen, Color wood)
    {
        const float Reach = 144, Width = 6, Length = 36, Gap = 0.12f;
        pen.At(0, -0.1f, 0).In(new Paint(wood * 0.45f, 0)).Sheet(Reach, Reach, Width);
        for (var row = 0; row < Reach / Width; row++)
            for (var start = -Noise.Pick(row, 7) * Length; start < Reach; start += Length)
            {
                var (from, to) = (MathF.Max(0, start), MathF.Min(Reach, start + Length));
                pen.At((from + to - Reach) / 2, 0, (row + 0.5f) * Width - Reach / 2).In(new Paint(wood * (0.9f + 0.16f * Noise.Pick(row, (int)start)), 0.05f))
                    .Shaded(static (place, color) => color * (0.94f + 0.1f * Noise.Smooth(new(place.X * 0.2f, 1, place.Z * 2)))).Sheet(to - from - Gap, Width - Gap, 1.5f);
            }
    }

    /// <summary>A level rectangle with the pen in its middle.</summary>
    /// <param name="square">About how long the squares are in which the light is worked out, in metres.</param>
    public static void Sheet(this Pen pen, float width, float depth, float square = 0.375f)
    {
        var (columns, rows) = (Math.Max(1, (int)MathF.Round(width / square)), Math.Max(1, (int)MathF.Round(depth / square)));
        var corners = new int[columns + 1, rows + 1];
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++)
                corners[i, j] = pen.Corner(new(width * ((float)i / columns - 0.5f), 0, depth * ((float)j / rows - 0.5f)), Vector3.UnitY);
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                pen.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
    }

    /// <summary>A level round patch around the pen, or a slice of it, from x on towards z.</summary>
    /// <param name="share">1 for the whole, 0.5 for a half.</param>
    /// <param name="square">As for a <see cref="Sheet"/>.</param>
    public static void Round(this Pen pen, float radius, float share = 1, float square = 0.75f, int around = 40) => pen.Patch(_ => radius, share, square, around);

    /// <summary>Draws a flat piece with any outline that one sees whole from the pen.</summary>
    /// <param name="radius">By the angle, in radians from x on towards z.</param>
    /// <param name="around">How many corners the whole outline has.</param>
    public static void Patch(this Pen pen, Func<float, float> radius, float share = 1, float square = 0.4f, int around = 60)
    {
        Vector3[] rim = [.. from end in Enumerable.Range(0, (int)(around * share) + 1) let angle = MathF.Tau * end / around select new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * radius(angle)];
        var rings = Math.Max(1, (int)MathF.Round(rim.Max(point => point.Length()) / square));
        var middle = pen.Corner(default, Vector3.UnitY);
        int[] last = [];
        for (var ring = 1; ring <= rings; ring++)
        {
            int[] next = [.. from point in rim select pen.Corner(point * ring / rings, Vector3.UnitY)];
            for (var end = 0; end + 1 < rim.Length; end++)
                if (ring == 1)
                    pen.Triangle(middle, next[end], next[end + 1]);
                else
                    pen.Quad(last[end], next[end], next[end + 1], last[end + 1]);
            last = next;
        }
    }

    /// <summary>A level strip of paper or cloth.</summary>
    /// <param name="way">Its middle line, x and z, by the metres along it.</param>
    /// <param name="from">The part of it that is drawn, in metres along it.</param>
    /// <param name="to">Where that part ends.</param>
    /// <param name="slant">How far its ends are cut aslant: metres along it to each metre across.</param>
    public static void Ribbon(this Pen pen, Func<float, Vector2> way, float from, float to, float breadth, int steps = 1, float slant = 0) => pen.Ribbon(way, from, to, _ => breadth, steps, slant);

    /// <summary>One that grows broader or narrower on its way.</summary>
    /// <param name="breadth">By the metres along it.</param>
    public static void Ribbon(this Pen pen, Func<float, Vector2> way, float from, float to, Func<float, float> breadth, int steps = 1, float slant = 0)
    {
        var last = (Near: 0, Far: 0);
        for (var step = 0; step <= steps; step++)
        {
            var at = float.Lerp(from, to, (float)step / steps);
            var next = (Near: Corner(at, -breadth(at) / 2), Far: Corner(at, breadth(at) / 2));
            if (step > 0)
                pen.Quad(last.Near, next.Near, next.Far, last.Far);
            last = next;
        }

        int Corner(float at, float aside)
        {
            const float Little = 0.01f;
            at += slant * aside;
            var place = way(at);
            var along = (way(at + Little) - place).Normalised();
            return pen.Corner(new(place.X - along.Y * aside, 0, place.Y + along.X * aside), Vector3.UnitY);
        }
    }

    /// <summary>A level star with five rays, around the pen.</summary>
    /// <param name="square">As for a <see cref="Sheet"/>.</param>
    public static void Star(this Pen pen, float radius, float square = 0.5f)
    {
        const int Ends = 10;
        const float Notch = 0.52f; // how far in, as a share of the radius
        var steps = Math.Max(1, (int)MathF.Round(radius / square));
        for (var end = 0; end < Ends; end++)
        {
            var (from, to) = (EndOf(end), EndOf(end + 1));
            int[] last = [pen.Corner(default, Vector3.UnitY)];
            for (var step = 1; step <= steps; step++)
            {
                int[] next = [.. Enumerable.Range(0, step + 1).Select(i => pen.Corner(Vector3.Lerp(from, to, (float)i / step) * step / steps, Vector3.UnitY))];
                for (var i = 0; i < step; i++)
                {
                    pen.Triangle(last[i], next[i], next[i + 1]);
                    if (i > 0)
                        pen.Triangle(last[i - 1], next[i], last[i]);
                }
                last = next;
            }
        }

        Vector3 EndOf(int end) => MathF.SinCos(MathF.Tau * end / Ends) is var way ? new Vector3(way.Cos, 0, way.Sin) * radius * (end % 2 == 0 ? 1 : Notch) : default;
    }
}

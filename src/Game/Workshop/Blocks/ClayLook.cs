namespace Game.Workshop.Blocks;

/// <summary>Small bricks of clay. First they chip, then some are missing.</summary>
sealed class ClayLook : QuadLook
{
    public static readonly ClayLook Instance = new();

    const float Length = 0.75f, Course = 0.5f, Joint = 0.028f;

    /// <summary>How deep the joints are: light makes them look deeper, and nobody sees through where two walls meet.</summary>
    const float Depth = 0.012f;

    protected override BlockPaint PaintOf(BlockDress dress) => new(dress.Clay.Skin, 0.05f, dress.Clay.Heart, 0.03f);

    protected override BlockTile[] Sides { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Height, pen => Lay(pen, Height, wear)))];
    protected override BlockTile[] Tops { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Half, pen => Lay(pen, Half, wear)))];

    /// <summary>Every other brick still sticks out.</summary>
    protected override BlockTile Torn { get; } = new(Half, Height, static pen =>
    {
        pen.In(new Paint(Color.White * 0.6f, 0)).Box(0, 0, -0.1f, Half, Height, 0.1f, 0);
        for (var row = 0; row < Height / Course; row++)
            for (var i = 0; i < 2; i++)
                if ((row + i) % 2 == 0)
                    pen.In(new Paint(Color.White * (0.85f + 0.15f * Noise.Pick(row, i)), 0, Team: 1)).Box((i - 0.5f) * Length, (row + 0.5f) * Course - Height / 2, 0, Length - 0.06f, Course - 0.06f, 0.14f + 0.2f * Noise.Pick(i, row, 4), 0);
    }, isFlat: false);

    static void Lay(Pen pen, float height, int wear)
    {
        Plate(pen.In(new Paint(Color.White * 0.76f, 0)), -Half / 2, -height / 2 - (height > Half ? Skirt : 0), Half / 2, height / 2, -Depth, 0);
        for (var row = 0; row < height / Course; row++)
            for (var start = row % 2 * -Length / 2; start < Half - 0.01f; start += Length)
            {
                var (left, right) = (Math.Max(0, start), Math.Min(Half, start + Length)); // what is cut off here lies in the next quarter
                var isWhole = right - left > Length - 0.01f;
                var pick = isWhole ? Noise.Pick(row, (int)(start * 8), 7) : 0.5f;
                var ink = pen.In(new Paint(Color.White * (0.93f + 0.07f * pick), 0));
                Plate(ink, left - Half / 2 + (left > start ? 0 : Joint), row * Course - height / 2 + (row > 0 ? Joint : 0), right - Half / 2 - (right < start + Length ? 0 : Joint), (row + 1) * Course - height / 2 - Joint, 0, isWhole ? 0.12f : 0.08f);
            }
        (float X, float Y, float Size)[] craters = [(-0.3f, 0.26f, 0.3f), (0.36f, -0.3f, 0.24f), (0.08f, 0.02f, 0.46f), (-0.42f, -0.42f, 0.22f)];
        for (var i = 0; i < 2 * wear; i++)
            Crater(pen, craters[i].X, craters[i].Y * height / Half, craters[i].Size, i, isDeep: wear > 1 && i != 1);
    }

    /// <summary>Where clay has burst off it is light and rough; deep inside it is dark.</summary>
    static void Crater(Pen pen, float x, float y, float size, int seed, bool isDeep)
    {
        const int Corners = 9;
        var height = 0.012f + 0.008f * seed; // one upon the other
        Pen rim = pen.In(new Paint(Color.White, 0, Team: 1)), edge = pen.In(new Paint(Color.White * 0.8f, 0, Team: 1)), heart = pen.In(new Paint(Color.White * (isDeep ? 0.16f : 0.86f), 0, Team: isDeep ? 0 : 1));
        var middle = heart.Corner(new(x, y, height), Vector3.UnitZ);
        for (var i = 0; i < Corners; i++)
        {
            Vector3 from = At(i, 1), to = At(i + 1, 1), inFrom = At(i, 0.62f), inTo = At(i + 1, 0.62f);
            var ink = i % 2 == 0 ? rim : edge;
            ink.Quad(ink.Corner(from, Facing(from)), ink.Corner(inFrom, Facing(from)), ink.Corner(inTo, Facing(to)), ink.Corner(to, Facing(to)));
            heart.Triangle(middle, heart.Corner(inTo, Vector3.UnitZ), heart.Corner(inFrom, Vector3.UnitZ));
        }

        Vector3 At(int i, float share)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Corners);
            var far = size * share * (0.65f + 0.6f * Noise.Pick(i % Corners, seed, 3));
            return new(x + cosine * far * 1.15f, y + sine * far, height);
        }

        Vector3 Facing(Vector3 place) => new((x - place.X) / size * 0.7f, (y - place.Y) / size * 0.7f, 1);
    }

    /// <param name="lean">How far its ends lean back, so that light rolls over it.</param>
    public static void Plate(Pen pen, float x0, float y0, float x1, float y1, float z, float lean) => pen.Quad(
        pen.Corner(new(x0, y0, z), new(-lean, -lean, 1)), pen.Corner(new(x0, y1, z), new(-lean, lean, 1)),
        pen.Corner(new(x1, y1, z), new(lean, lean, 1)), pen.Corner(new(x1, y0, z), new(lean, -lean, 1)));
}

using Game.Battlefield.Scenery;

namespace Game.Workshop.Blocks;

/// <summary>Small bricks of clay, with slabs on top and a light rim of stone. First they chip, then some are missing. Here and there somebody has put a plaster on them.</summary>
sealed class ClayLook : QuadLook
{
    public static readonly ClayLook Instance = new();

    const float Length = 0.75f, Course = 0.5f, Joint = 0.028f;

    /// <summary>How deep the joints are: light makes them look deeper, and nobody sees through where two walls meet.</summary>
    const float Depth = 0.012f;

    protected override BlockPaint PaintOf(BlockDress dress, XYZPos cell) => new(dress.Clay(cell).Skin, 0.05f, dress.Clay(cell).Heart, 0.03f);

    protected override BlockTile[] Sides { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Height, pen => Lay(pen, wear)))];
    protected override BlockTile[] Tops { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Half, pen => Pave(pen, wear)))];

    /// <summary>Every other brick still sticks out.</summary>
    protected override BlockTile Torn { get; } = new(Half, Height, static pen =>
    {
        pen.In(new Paint(Color.White * 0.6f, 0)).Box(0, 0, -0.1f, Half, Height, 0.1f, 0);
        for (var row = 0; row < Height / Course; row++)
            for (var i = 0; i < 2; i++)
                if ((row + i) % 2 == 0)
                    pen.In(new Paint(Color.White * (0.85f + 0.15f * Noise.Pick(row, i)), 0, Team: 1)).Box((i - 0.5f) * Length,
                        (row + 0.5f) * Course - Height / 2, 0, Length - 0.06f, Course - 0.06f, 0.14f + 0.2f * Noise.Pick(i, row, 4), 0);
    }, isFlat: false);

    /// <summary>How broad the rim is, and how far it stands out, in metres.</summary>
    const float Rim = 0.34f, Lip = 0.05f;

    /// <summary>The share of whole bricks that have a plaster.</summary>
    const float PlasterShare = 0.07f;

    /// <summary>A piece of the rim. It looks over the edge.</summary>
    static readonly BlockTile RimStone = new(Half, Rim, static pen =>
    {
        var stone = pen.In(new Paint(Color.White, 0));
        Plate(stone, -Half / 2 + Joint, -Rim / 2, Half / 2 - Joint, Rim / 2 + Lip, Lip, 0.1f);
        stone = pen.In(new Paint(Color.White * 0.8f, 0));
        int Corner(float x, float z) => stone.Corner(new(x, Rim / 2 + Lip, z), Vector3.UnitY);
        stone.Quad(Corner(Half / 2 - Joint, Lip), Corner(Half / 2 - Joint, -0.2f), Corner(Joint - Half / 2, -0.2f), Corner(Joint - Half / 2, Lip));
    }, isFlat: false);

    /// <summary>Where the rim goes round a corner that looks into the wall.</summary>
    static readonly BlockTile CornerStone = new(Rim, Rim, static pen => Plate(pen.In(new Paint(Color.White, 0)), -Rim / 2, -Rim / 2, Rim / 2 + Lip, Rim / 2 + Lip, Lip, 0.1f));

    /// <summary>Two strips across each other.</summary>
    static readonly BlockTile Plaster = new(Width, Width, static pen =>
    {
        foreach (var turn in new[] { -38, 48 })
        {
            var strip = pen.At(new(0, 0, turn > 0 ? 0.03f : 0.015f), turn: new(0, 180, turn));
            strip.In(new Paint(Color.White, 0)).Line(0.62f, new(-0.8f, 0), new(0.8f, 0));
        }
        Plate(pen.At(new(0, 0, 0.04f), turn: new(0, 0, -48)).In(new Paint(Color.White, 0, Team: 1)), -0.3f, -0.24f, 0.3f, 0.24f, 0, 0);
    });

    protected override void Crown(BlockStamp stamp, XYZPos cell, int quarter, Vector3 middle)
    {
        var (wear, paint) = (stamp.Blocks[cell].Wear, new BlockPaint(stamp.Dress.Rim, 0.05f));
        if (quarter == 0 && wear.IsWhole && Noise.Pick(cell.x, cell.z, 25) < PlasterShare)
            stamp.Lay(Plaster, cell, BlockSide.Top, new(Color.Hex(0xF6C79C), 0.05f, Color.Hex(0xFFF3E0), 0));
        for (var i = 0; i < BlockSide.Walls.Count; i++)
        {
            var (way, next) = (BlockSide.Walls[i].Out, BlockSide.Walls[(i + 1) % BlockSide.Walls.Count].Out);
            var (isOpen, isNextOpen) = (IsOpen(way), IsOpen(next));
            if (isOpen)
            {
                var right = Vector3.Cross(way, Vector3.UnitY) * Half;
                stamp.Lay(RimStone, middle + way * (Half / 2 - Rim) - right / 2, right, way * Rim, paint);
            }
            else if (!isNextOpen && IsOpen(way + next))
                stamp.Lay(CornerStone, middle + (way + next) * (Half / 2 - Rim), way * Rim, next * Rim, paint);
        }

        bool IsOpen(Vector3 way) => !stamp.Blocks.IsSolidAt(middle - new Vector3(0, Height / 2, 0) + way * Half);
    }

    /// <summary>A slab for each quarter.</summary>
    static void Pave(Pen pen, int wear)
    {
        Plate(pen.In(new Paint(Color.White * 0.76f, 0)), -Half / 2, -Half / 2, Half / 2, Half / 2, -Depth, 0);
        Plate(pen.In(new Paint(Color.White, 0)), Joint - Half / 2, Joint - Half / 2, Half / 2 - Joint, Half / 2 - Joint, 0, 0.1f);
        Chip(pen, Half, wear);
    }

    static void Lay(Pen pen, int wear)
    {
        Plate(pen.In(new Paint(Color.White * 0.76f, 0)), -Half / 2, -Height / 2 - Skirt, Half / 2, Height / 2, -Depth, 0);
        for (var row = 0; row < Height / Course; row++)
            for (var start = row % 2 * -Length / 2; start < Half - 0.01f; start += Length)
            {
                var (left, right) = (Math.Max(0, start), Math.Min(Half, start + Length)); // what is cut off here lies in the next quarter
                var isWhole = right - left > Length - 0.01f;
                var pick = isWhole ? Noise.Pick(row, (int)(start * 8), 7) : 0.5f;
                var ink = pen.In(new Paint(Color.White * (0.93f + 0.07f * pick), 0));
                Plate(ink, left - Half / 2 + (left > start ? 0 : Joint), row * Course - Height / 2 + (row > 0 ? Joint : 0),
                    right - Half / 2 - (right < start + Length ? 0 : Joint), (row + 1) * Course - Height / 2 - Joint, 0, isWhole ? 0.12f : 0.08f);
            }
        Chip(pen, Height, wear);
    }

    /// <summary>Draws what shells have done to a side as wide as a quarter.</summary>
    public static void Chip(Pen pen, float height, int wear)
    {
        (float X, float Y, float Size)[] craters = [(-0.3f, 0.26f, 0.3f), (0.36f, -0.3f, 0.24f), (0.08f, 0.02f, 0.46f), (-0.42f, -0.42f, 0.22f)];
        for (var i = 0; i < 2 * wear; i++)
            Crater(pen, craters[i].X, craters[i].Y * height / Half, craters[i].Size, i, isDeep: wear > 1 && i != 1);
    }

    /// <summary>Where clay has burst off it is light and rough; deep inside it is dark.</summary>
    static void Crater(Pen pen, float x, float y, float size, int seed, bool isDeep)
    {
        const int Corners = 9;
        var height = 0.012f + 0.008f * seed; // one upon the other
        Pen rim = pen.In(new Paint(Color.White, 0, Team: 1)), edge = pen.In(new Paint(Color.White * 0.8f, 0, Team: 1)),
            heart = pen.In(new Paint(Color.White * (isDeep ? 0.16f : 0.86f), 0, Team: isDeep ? 0 : 1));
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

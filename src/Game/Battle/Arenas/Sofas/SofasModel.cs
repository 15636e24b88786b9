using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>Two sofas, and a rug in the gap. Somebody has left her knitting.</summary>
sealed class SofasModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the edge of a cushion is bent, in metres.</summary>
    const float Bend = 0.3f;

    /// <summary>What a sofa is covered with: its seats, and the back one leans on.</summary>
    static readonly (Color Seat, Color Back) Mint = (Color.Hex(0x55C2BC), Color.Hex(0x36A0A4)), Apple = (Color.Hex(0x93CC68), Color.Hex(0x6CAE4C));

    static readonly Color Lilac = Color.Hex(0xB7A6C8), Cream = Color.Hex(0xF1E6CF), Wool = Color.Hex(0xE3B04A), Teal = Color.Hex(0x3F8F8A);
    static readonly Paint Thread = new(0x5B4860, 0), Blush = new(0xEFA08C, 0);
    static readonly uint[] Pillows = [0x8E78B0, 0xF1E6CF, 0xA893D4, 0x3F8F8A];

    protected override int LongestOf(Stuff stuff) => 9;

    /// <summary>A plain rug: what lies on it is to be seen.</summary>
    protected override void DrawFloor(Pen pen, int x, int z) => Cloth(pen, Lilac).Sheet(Cell, Cell, 0.5f);

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var (seat, back) = thing.Place.X < 0.5f ? Mint : Apple;
        var size = thing.Size;
        if (thing.Stuff == Stuff.Grass)
        {
            const float Base = 0.8f;
            Cloth(pen, back).Box(0, Base / 2, 0, size.X - 0.02f, Base, size.Z - 0.02f, 0.05f);
            DrawCushion(pen.At(0, Base, 0), seat, size with { Y = size.Y - Base }, Bend);
        }
        else if (thing.IsEdge && thing.Place.X is > 0.37f and < 0.63f)
            for (var i = 0; i < 3; i++) // what has slid into the gap
                DrawPillow(pen.At((i - 1) * size.X / 3, 0, 0), new(size.X / 3, size.Y, size.Z), thing.Seed + i);
        else if (thing.IsEdge)
            DrawCushion(pen, back, size, 0.75f);
        else
            DrawPillow(pen, size, thing.Seed, thing.Upright);
    }

    /// <summary>A wedge of foam. Its stripes say that one can drive up there.</summary>
    protected override void DrawRamp(Pen pen, int seed)
    {
        Wedge(Cloth(pen, Teal), 0.2f);
        var slope = pen.At(new(0, Block / 2 + 0.01f, 0), turn: new(-float.RadiansToDegrees(MathF.Atan2(Block, Cell)), 0, 0));
        for (var i = -1; i <= 1; i++)
            Cloth(slope, Cream).Box(0, 0, i * 1.1f, 2.5f, 0.02f, 0.4f, 0);
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.3f, 0).Boards(Map.Theme.Table);
        pen.In(new Paint(Lilac, 0)).Box(0, -0.17f, 0, 21, 0.3f, Map.Size.Y + 26, 0.1f);
        for (var x = -10f; x <= 10; x += 0.5f)
            foreach (var end in new[] { -1, 1 })
                pen.In(new Paint(Cream, 0)).Rod(new(x, -0.2f, end * (Map.Size.Y / 2 + 12.9f)),
                    new(x + 0.3f * Noise.Pick((int)(x * 2), end), -0.25f, end * (Map.Size.Y / 2 + 14.4f)), 0.1f, segments: 5);
        DrawKnitting(pen.At(1, 4.9f, Map.Size.Y / 2 + 6.5f));
    }

    static void DrawCushion(Pen pen, Color fabric, Vector3 size, float bend)
    {
        Cloth(pen, fabric).Cushion(size - new Vector3(0.04f, 0, 0.04f), bend);
        Cloth(pen, Cream).Piping(size - new Vector3(0.04f, 0, 0.04f), bend, size.Y - bend, thickness: 0.1f);
    }

    /// <summary>Plump, with a face that sleeps.</summary>
    static void DrawPillow(Pen pen, Vector3 size, int seed, float upright = 0)
    {
        const float Corners = 5; // more are sharper
        var (color, high) = (Color.Hex(Pillows[seed % Pillows.Length]), size.Y);
        var stuffed = pen.At(Matrix4x4.CreateScale(size.X / 2 - 0.02f, 1, size.Z / 2 - 0.02f));
        Cloth(stuffed, color).Lathe(48, Square, (0.86f, 0), (0.95f, 0.2f * high), (0.99f, 0.5f * high));
        Cloth(stuffed, Cream).Lathe(48, Square, (0.99f, 0.5f * high), (1, 0.56f * high), (0.98f, 0.63f * high));
        Cloth(stuffed, color).Lathe(48, Square, (0.98f, 0.63f * high), (0.92f, 0.83f * high), (0.8f, 0.95f * high), (0.55f, high), (0, high));
        pen.At(new(0, high + 0.012f, 0), turn: new(0, upright, 0)).Face(0.85f, Thread, Blush);

        static float Square(float angle, float _) => MathF.Pow(MathF.Pow(MathF.Abs(MathF.Cos(angle)), Corners) + MathF.Pow(MathF.Abs(MathF.Sin(angle)), Corners), -1 / Corners);
    }

    /// <summary>A ball of wool with both needles in it, and a thread that has rolled off.</summary>
    static void DrawKnitting(Pen pen)
    {
        const float Radius = 4.8f;
        pen.In(new Paint(Wool * 0.75f, 0)).Ball(default, Radius - 0.1f, segments: 26);
        for (var i = 0; i < 34; i++)
        {
            var axis = new Vector3(Noise.Pick(i / 4, 1) - 0.5f, Noise.Pick(i / 4, 2) - 0.5f, Noise.Pick(i / 4, 3) - 0.5f).Normalised();
            var shift = (i % 4 - 1.5f) * 0.55f;
            pen.In(new Paint(Wool * (0.9f + 0.15f * Noise.Pick(i, 4)), 0)).Hoop(axis * shift, axis, MathF.Sqrt(Radius * Radius - shift * shift), 0.27f, segments: 36);
        }
        foreach (var side in new[] { -1, 1 })
        {
            var way = new Vector3(side * 0.75f, 0.75f, -0.35f).Normalised();
            pen.In(0xC9A26A, gloss: 0.3f).Rod(way * -7, way * 9.5f, 0.24f, segments: 12);
            pen.In(0x55788A, gloss: 0.3f).Ball(way * 9.5f, 0.6f);
        }
        pen.In(new Paint(Wool, 0)).Tube(0.2f, [.. Enumerable.Range(0, 30).Select(static i => new Vector3(3.5f + i * 0.35f, -4.75f, 1.8f * MathF.Sin(i * 0.45f) - 1))]);
    }

    /// <summary>Plain: from a battle's distance a weave is only stains.</summary>
    static Pen Cloth(Pen pen, Color fabric) => pen.In(new Paint(fabric, 0.02f));
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sofas;

/// <summary>Daisies on both sofas, and a rug in the gap. Somebody has left her knitting.</summary>
sealed class SofasModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the edge of a cushion is bent, in metres.</summary>
    const float Bend = 0.3f;

    /// <summary>What a sofa is covered with: its seats, and the back one leans on.</summary>
    static readonly (Color Seat, Color Back) Mint = (Color.Hex(0x8CCBAE), Color.Hex(0x62A58F)), Honey = (Color.Hex(0xE8C987), Color.Hex(0xD0A048));

    static readonly Color Lilac = Color.Hex(0xB7A6C8), Cream = Color.Hex(0xF1E6CF), Mustard = Color.Hex(0xE0AE3E), Wool = Color.Hex(0xE3B04A), Teal = Color.Hex(0x3F8F8A);
    static readonly uint[] Pillows = [0x8E78B0, 0xF1E6CF, 0xE0AE3E, 0x3F8F8A];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Grass ? 3 : 9;

    /// <summary>A rug with broad stripes across the gap, each of its own piece: so they stay sharp.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        for (var band = 0; band < 3; band++)
            Cloth(pen.At(0, 0, band - 1), (z * 3 + band) % 6 < 2 ? Cream : Lilac).Sheet(Cell, Cell / 3, 0.5f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var (seat, back) = thing.Place.X < 0.5f ? Mint : Honey;
        var size = thing.Size;
        if (thing.Stuff == Stuff.Grass)
        {
            const float Base = 0.8f;
            Cloth(pen, back).Box(0, Base / 2, 0, size.X - 0.02f, Base, size.Z - 0.02f, 0.05f);
            DrawCushion(pen.At(0, Base, 0), seat, size with { Y = size.Y - Base }, Bend);
            for (var x = 0; x * Cell < size.X; x++)
                for (var z = x % 2; z * Cell < size.Z; z += 2) // on every second cell
                    DrawDaisy(pen.At((x + 0.5f) * Cell - size.X / 2, size.Y + 0.01f, (z + 0.5f) * Cell - size.Z / 2), Color.Lerp(seat, Cream, 0.65f), 1.05f + 0.3f * Noise.Pick(thing.Seed, x, z));
        }
        else if (thing.IsEdge && thing.Place.X is > 0.37f and < 0.63f)
            for (var i = 0; i < 3; i++) // what has slid into the gap
                DrawPillow(pen.At((i - 1) * size.X / 3, 0, 0), new(size.X / 3, size.Y, size.Z), thing.Seed + i);
        else if (thing.IsEdge)
            DrawCushion(pen, back, size, 0.75f);
        else
            DrawPillow(pen, size, thing.Seed);
    }

    /// <summary>Printed on the cloth.</summary>
    static void DrawDaisy(Pen pen, Color petals, float radius)
    {
        Cloth(pen, petals).Lathe(64, static (angle, _) => 0.55f + 0.45f * MathF.Sqrt(MathF.Abs(MathF.Cos(angle * 4))), (radius, 0), (0, 0));
        Cloth(pen, Mustard).Lathe(16, (radius * 0.26f, 0.01f), (0, 0.01f));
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
                pen.In(new Paint(Cream, 0)).Rod(new(x, -0.2f, end * (Map.Size.Y / 2 + 12.9f)), new(x + 0.3f * Noise.Pick((int)(x * 2), end), -0.25f, end * (Map.Size.Y / 2 + 14.4f)), 0.1f, segments: 5);
        DrawKnitting(pen.At(1, 4.9f, Map.Size.Y / 2 + 6.5f));
        foreach (var end in new[] { 0, 180 })
            DrawRemote(pen.At(default, turn: new(0, end, 0)).At(new(3.8f - Map.Size.X / 2, 2 * Block, -10.8f), turn: new(0, -8, 0), scale: 0.62f));
    }

    static void DrawCushion(Pen pen, Color fabric, Vector3 size, float bend)
    {
        Cloth(pen, fabric).Cushion(size - new Vector3(0.04f, 0, 0.04f), bend);
        Cloth(pen, Cream).Piping(size - new Vector3(0.04f, 0, 0.04f), bend, size.Y - bend, thickness: 0.1f);
    }

    /// <summary>With a button in its middle, and stripes.</summary>
    static void DrawPillow(Pen pen, Vector3 size, int seed)
    {
        var color = Color.Hex(Pillows[seed % Pillows.Length]);
        DrawCushion(pen, color, size, 0.45f);
        foreach (var side in new[] { -1, 1 })
            pen.In(new Paint(Cream, 0)).Box(side * (size.X / 2 - 0.85f), size.Y + 0.004f, 0, 0.2f, 0.02f, size.Z - 0.9f, 0);
        pen.In(new Paint(Cream, 0.1f)).Disc(new(0, size.Y, 0), Vector3.UnitY, 0.3f, 0.01f);
    }

    /// <summary>Everybody looks for it. It lies on a back cushion, and one end sticks out over the seat.</summary>
    static void DrawRemote(Pen pen)
    {
        pen.In(new Paint(0x3C424E, 0.2f)).Box(0, 0.5f, 0, 3.4f, 1, 11.5f, 0.3f);
        pen.In(new Paint(0x59616F, 0.2f)).Hoop(new(0, 1, 2.4f), Vector3.UnitY, 0.95f, 0.2f, segments: 24);
        pen.In(new Paint(Mustard, 0.3f)).Disc(new(0, 1, 2.4f), Vector3.UnitY, 0.5f, 0.16f, segments: 18);
        pen.In(new Paint(0x5CB08A, 0.3f)).Disc(new(-1, 1, 4.7f), Vector3.UnitY, 0.42f, 0.18f, segments: 18);
        for (var i = 0; i < 12; i++)
            pen.In(new Paint(i < 9 ? Cream : Color.Hex(Pillows[i % 3 + 1]), 0.25f)).Box((i % 3 - 1) * 1, 1.05f, 0.2f - i / 3 * 1.3f, 0.7f, 0.24f, 0.7f, 0.08f);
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

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>Beech with a court on it, rulers round it, and offcuts, pencils and tins upon it. On them stands the vice.</summary>
class WorkbenchModel(BattleMap map) : ToyGround(map)
{
    protected static readonly Color Beech = Color.Hex(0xC99A6A), Pine = Color.Hex(0xE2C08A), Walnut = Color.Hex(0x8E6244);
    protected static readonly Paint Steel = new(0xB9C0C8, 0.55f);
    static readonly Paint Chalk = new(0xF7F3E8, 0), Key = new(0xB8604A, 0.04f), Rule = new(0xE9C95A, 0.2f), Ink = new(0x3A3430, 0.05f), Iron = new(0x3F6A8A, 0.3f), Lead = new(0x4A4A50, 0.3f);
    static readonly uint[] Pencils = [0xC9473C, 0x3F7A66, 0x3F83A8], Tins = [0x4F7F93, 0xB9483E, 0x6F8E58];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 1 : 6;

    /// <summary>Strips that have been glued together.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Strip = Cell / 2;
        for (var i = 0; i < 2; i++)
        {
            var row = z * 2 + i;
            var tone = 0.9f + 0.17f * Noise.Pick(row, (x + row * 5) / 7);
            pen.At(0, 0, (i - 0.5f) * Strip).In(new Paint(Beech * tone, 0.08f)).Shaded((place, wood) => wood * (0.93f + 0.13f * Noise.Smooth(new((place.X + x * Cell) * 0.3f, row, place.Z * 6)))).Sheet(Cell, Strip - 0.03f, 0.375f);
        }
        if (Noise.Pick(x, z, 5) > 0.86f)
            pen.In(new Paint(Walnut * 0.55f, 0)).Disc(new(2 * Noise.Pick(x, z) - 1, 0, 2 * Noise.Pick(z, x) - 1), Vector3.UnitY, 0.2f, 0.008f, segments: 14);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
            DrawRule(pen, size);
        else if (thing.Stuff == Stuff.Stone)
            DrawTin(pen, size, Tins[thing.Seed % Tins.Length]);
        else if (size.Y > Block / 2)
            DrawOffcuts(pen, size, thing.Seed);
        else
            DrawPencil(pen, size, Pencils[thing.Seed % Pencils.Length]);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Pine, 0.08f)));

    protected override void DrawRoom(Pen pen)
    {
        pen.In(new Paint(Beech * 0.85f, 0.08f)).Box(0, -1.56f, 6, Map.Size.X + 12, 3, Map.Size.Y + 24, 0.2f);
        pen.At(0, -24, 0).Boards(Map.Theme.Table);
        DrawCourt(pen);
        foreach (var side in ForBothTeams(pen)) // on the rule, its handle over the court
            DrawVice(side.At(new(2 - Map.Size.X / 2, Block, -8), turn: new(0, -90, 0), scale: 0.7f));
    }

    /// <summary>A ring in the middle, a line between the halves, and a key before each basket.</summary>
    void DrawCourt(Pen pen)
    {
        const float Line = 0.2f, Middle = 5, Shot = 6.75f;
        Ring(pen.In(Chalk), Middle, share: 1);
        var field = Map.Size - new Vector2(14, 14);
        foreach (var side in new[] { 0, 180 })
        {
            var half = pen.At(default, turn: new(0, side, 0));
            half.In(Chalk).Box(0, 0.012f, field.Y / 2, field.X, 0.02f, Line, 0);
            half.In(Chalk).Box(field.X / 2, 0.012f, 0, Line, 0.02f, field.Y, 0);
            half.In(Chalk).Box(0, 0.012f, (field.Y / 2 + Middle) / 2, Line, 0.02f, field.Y / 2 - Middle, 0);
            var basket = half.At(new(2.5f * Cell - Map.Size.X / 2, 0, Cell / 2), turn: new(0, 90, 0));
            basket.In(Key).Box(0, 0.006f, 2.4f, 5, 0.01f, 5.6f, 0);
            Ring(basket.In(Chalk), Shot, share: 0.5f);
        }
    }

    static void Ring(Pen pen, float radius, float share)
    {
        const int Steps = 64;
        for (var i = 0; i < share * Steps; i++)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + 0.5f) / Steps);
            pen.At(new(cosine * radius, 0.014f, sine * radius), turn: new(0, -360 * (i + 0.5f) / Steps, 0)).Box(0, 0, 0, 0.2f, 0.02f, MathF.Tau * radius / Steps + 0.02f, 0);
        }
    }

    /// <summary>A folding rule, with its numbers rubbed off.</summary>
    static void DrawRule(Pen pen, Vector3 size)
    {
        pen.In(Rule).Box(0, size.Y / 2, 0, size.X - 0.04f, size.Y, size.Z - 0.04f, 0.1f);
        pen.In(Rule).At(0, size.Y + 0.004f, 0).Sheet(size.X - 0.3f, size.Z - 0.3f, 0.5f);
        for (var i = 0; i < size.X * 2; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var length = i % 10 == 0 ? 1.7f : i % 5 == 0 ? 1.25f : 0.7f;
                pen.In(Ink).Box(i * 0.5f + 0.25f - size.X / 2, size.Y + 0.01f, side * (size.Z / 2 - 0.12f - length / 2), 0.09f, 0.02f, length, 0);
            }
        foreach (var end in new[] { -1, 1 })
            pen.In(Steel).Disc(new(end * (size.X / 2 - 1.3f), size.Y, 0), Vector3.UnitY, 0.75f, 0.08f, segments: 26);
    }

    static void DrawOffcuts(Pen pen, Vector3 size, int seed)
    {
        const int Layers = 3;
        for (var layer = 0; layer < Layers; layer++)
            for (var row = 0; row < 2; row++)
            {
                var (wood, shorter) = (Noise.Pick(seed, layer, row) > 0.6f ? Walnut : Pine, layer == Layers - 1 ? 0.25f * Noise.Pick(seed, row) : 0.05f);
                var plank = pen.In(new Paint(wood * (0.92f + 0.14f * Noise.Pick(layer, seed, row)), 0.08f)).Shaded(static (place, color) => color * (0.88f + 0.2f * Noise.Smooth(new(place.X * 0.4f, place.Y * 4, place.Z * 5))));
                var height = size.Y / Layers;
                plank.Box(shorter, (layer + 0.5f) * height, (row - 0.5f) * size.Z / 2, size.X - 0.1f - shorter, height - 0.03f, size.Z / 2 - 0.06f, 0.05f);
                if (layer == Layers - 1)
                    plank.At(shorter, size.Y, (row - 0.5f) * size.Z / 2).Sheet(size.X - 0.4f - shorter, size.Z / 2 - 0.2f, 0.4f);
            }
    }

    /// <summary>A stump of one, with six sides.</summary>
    static void DrawPencil(Pen pen, Vector3 size, uint lacquer)
    {
        const float Tip = 1.7f;
        var radius = size.Y / 2;
        foreach (var side in new[] { -1, 1 })
        {
            var pencil = pen.Along(new(side * (0.12f - size.X / 2), radius, side * size.Z / 4), Vector3.UnitX * side);
            pencil.In(lacquer, gloss: 0.35f).Plate([.. Enumerable.Range(0, 6).Select(i => MathF.SinCos(MathF.PI * i / 3) is var way ? new Vector2(way.Cos, way.Sin) * radius * 1.25f : default)], 0, size.X - Tip, 0.03f);
            pencil.In(new Paint(Pine, 0.05f)).Lathe(18, (radius * 1.1f, size.X - Tip - 0.02f), (0.2f, size.X - 0.65f));
            pencil.In(Lead).Lathe(12, (0.2f, size.X - 0.66f), (0, size.X - 0.25f));
        }
    }

    /// <summary>Full of nails.</summary>
    static void DrawTin(Pen pen, Vector3 size, uint label)
    {
        pen.In(Steel).Lathe(34, (1.38f, 0), (1.44f, 0.06f), (1.38f, 0.14f), (1.38f, size.Y - 0.1f), (1.44f, size.Y - 0.05f), (1.38f, size.Y), (1.3f, size.Y - 0.02f), (1.3f, size.Y - 0.35f), (0, size.Y - 0.35f));
        pen.In(label, gloss: 0.2f).Lathe(34, (1.4f, 0.2f), (1.4f, size.Y - 0.2f));
        for (var i = 0; i < 16; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(cosine, 0, sine) * 0.28f * MathF.Sqrt(i) + new Vector3(0, size.Y - 0.35f, 0);
            var head = foot + new Vector3(0.3f * sine, 0.45f + 0.3f * Noise.Pick(i), 0.3f * cosine);
            pen.In(Steel).Rod(foot, head, 0.06f, segments: 6);
            pen.Along(head, head - foot).In(Steel).Lathe(10, (0, 0), (0.17f, 0), (0.17f, 0.05f), (0, 0.05f));
        }
    }

    /// <summary>It holds a piece of wood.</summary>
    static void DrawVice(Pen pen)
    {
        pen.In(Iron).Box(0, 1, 0, 11, 2, 8, 0.4f);
        foreach (var (z, depth) in new[] { (-2.9f, 2.4f), (2.6f, 3f) })
        {
            pen.In(Iron).Box(0, 4.4f, z, 10, 5.4f, depth, 0.5f, topWidth: 1.1f);
            pen.In(Steel).Box(0, 6.6f, z + (z < 0 ? 1.3f : -1.6f), 10.4f, 1.6f, 0.5f, 0.08f);
        }
        pen.In(new Paint(Pine, 0.08f)).Shaded(static (place, color) => color * (0.88f + 0.2f * Noise.Smooth(new(place.X * 4, place.Y * 0.4f, place.Z * 4)))).Box(1, 7.5f, -0.25f, 5, 5.6f, 2.3f, 0.1f);
        pen.In(Steel).Rod(new(0, 3.4f, -4), new(0, 3.4f, -7.4f), 0.8f, segments: 20);
        pen.In(Steel).Rod(new(-4.4f, 3.1f, -6.7f), new(4.8f, 3.7f, -6.7f), 0.32f, segments: 12);
        foreach (var end in new[] { new Vector3(-4.6f, 3.1f, -6.7f), new Vector3(5, 3.7f, -6.7f) })
            pen.In(Steel).Ball(end, 0.62f);
    }
}

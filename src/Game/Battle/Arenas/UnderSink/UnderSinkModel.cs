using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.UnderSink;

/// <summary>Old linoleum, copper pipes, and all that cleans. Under the trap stands a bucket, for it drips.</summary>
sealed class UnderSinkModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Linoleum = Color.Hex(0x8DAE9C), Fleck = Color.Hex(0xC9D6C4), Copper = Color.Hex(0xC98257);
    static readonly Paint Brass = new(0xD8A64A, 0.55f), Board = new(0xE9E4D8, 0.12f), Chrome = new(0xC6CFD6, 0.6f), Plastic = new(0x4E86A8, 0.35f), Water = new(0xA9D6DE, 0.7f), Foam = new(0xEFC95A, 0),
        Rough = new(0x55906A, 0);
    static readonly (uint Body, uint Cap)[] Bottles = [(0xE6A23C, 0xC9473C), (0x5B9C72, 0xF2EDE2), (0xD8708A, 0xF2EDE2), (0xF2EDE2, 0x3F83A8)];

    protected override int LongestOf(Stuff stuff) => 8;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x, 0, z) * Cell;
        pen.In(new Paint(Linoleum, 0.14f)).Shaded((place, color) => color * (0.93f + 0.13f * Noise.Rough((place + corner) * 0.22f))).Sheet(Cell, Cell, 0.5f);
        for (var i = 0; i < 9; i++)
            pen.In(new Paint(Color.Lerp(Linoleum * 0.78f, Fleck, Noise.Pick(x, z, i + 40) > 0.4f ? 1 : 0), 0.1f))
                .At(new(2.8f * Noise.Pick(x, z, i) - 1.4f, 0.006f, 2.8f * Noise.Pick(z, x, i + 20) - 1.4f), turn: new(0, 180 * Noise.Pick(i, x, z), 0)).Box(0, 0, 0, 0.1f + 0.3f * Noise.Pick(i, z, x), 0.01f, 0.07f, 0);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
        {
            pen.In(Board).Box(0, size.Y / 2 - 0.3f, 0, size.X - 0.03f, size.Y - 0.6f, size.Z - 0.03f, 0.06f);
            foreach (var side in new[] { -1, 1 })
                DrawPipe(pen.At(0, size.Y - 0.4f, side * 1.45f), size.X, 0.95f, new(side > 0 ? Copper : Chrome.Color, 0.5f));
        }
        else if (thing.Stuff == Stuff.Brick && size.Y > Block / 2)
            DrawPipe(pen.At(0, 0.8f, 0), size.X, 1.25f, new(Copper * (0.95f + 0.1f * Noise.Pick(thing.Seed)), 0.5f));
        else if (thing.Stuff == Stuff.Brick)
            DrawSponge(pen, size, thing.Seed);
        else
            DrawBottle(pen, size, Bottles[thing.Seed % Bottles.Length]);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Board));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.3f, 0).Boards(Map.Theme.Table);
        DrawBucket(pen.At(4, -0.3f, Map.Size.Y / 2 + 6));
        foreach (var (place, radius) in new[] { (new Vector3(4, 0, 1.5f), 2.6f), (new Vector3(17, 0, -8), 1.7f), (new Vector3(-12, 0, -3), 1.2f) })
            foreach (var side in new[] { -1, 1 })
                pen.In(Water).At(place * side).Lathe(40, (angle, _) => 1 + 0.1f * MathF.Sin(3 * angle + radius) + 0.06f * MathF.Sin(5 * angle), (radius, 0.005f), (radius * 0.93f, 0.03f), (0, 0.03f));
    }

    /// <summary>It lies along x, with a collar at each joint.</summary>
    static void DrawPipe(Pen pen, float length, float radius, Paint metal)
    {
        var pipe = pen.Along(new(-length / 2, 0, 0), Vector3.UnitX);
        pipe.In(metal).Lathe(28, (0, 0), (radius, 0), (radius, length / 2), (radius, length), (0, length));
        for (var at = 0f; at <= length + 0.1f; at += 6)
            pipe.At(0, Math.Clamp(at - 0.35f, 0, length - 0.7f), 0).In(Brass).Lathe(24, static (angle, _) => 1 + 0.035f * MathF.Cos(6 * angle), (radius, 0), (radius + 0.13f, 0.05f), (radius + 0.13f, 0.65f), (radius, 0.7f));
    }

    static void DrawSponge(Pen pen, Vector3 size, int seed)
    {
        pen.In(Foam).Cushion(size - new Vector3(0.2f, 0.35f, 0.2f), 0.14f);
        pen.At(0, size.Y - 0.4f, 0).In(Rough).Cushion(new(size.X - 0.22f, 0.4f, size.Z - 0.22f), 0.1f);
        for (var i = 0; i < size.X * 7; i++)
            pen.In(Rough with { Color = Rough.Color * (0.8f + 0.5f * Noise.Pick(i, seed)) }).At(new((size.X - 0.9f) * (Noise.Pick(i, seed, 1) - 0.5f), size.Y, (size.Z - 0.9f) * (Noise.Pick(i, seed, 2) - 0.5f)), turn: new(0, 180 * Noise.Pick(i), 0))
                .Box(0, 0, 0, 0.5f, 0.02f, 0.06f, 0);
    }

    /// <summary>Upright, so that one sees mostly its cap.</summary>
    static void DrawBottle(Pen pen, Vector3 size, (uint Body, uint Cap) look)
    {
        pen.In(look.Body, gloss: 0.4f).Lathe(32, (1.35f, 0), (1.42f, 0.2f), (1.42f, size.Y * 0.6f), (1.1f, size.Y * 0.85f), (0.6f, size.Y), (0, size.Y));
        pen.At(0, size.Y, 0).In(look.Cap, gloss: 0.35f).Lathe(30, static (angle, _) => 1 + 0.03f * MathF.Cos(15 * angle), (0.72f, -0.1f), (0.72f, 0.5f), (0.62f, 0.58f), (0, 0.58f));
    }

    /// <summary>And the trap above it.</summary>
    static void DrawBucket(Pen pen)
    {
        pen.In(Plastic).Lathe(48, (5.2f, 0), (6.4f, 8.6f), (6.8f, 8.7f), (6.8f, 9.2f), (6.3f, 9.2f), (6, 7), (0, 7));
        pen.In(Water).Lathe(48, (6.1f, 7.4f), (0, 7.42f));
        foreach (var radius in new[] { 0.8f, 1.8f, 3.1f })
            pen.In(Board).Hoop(new(0.6f, 7.42f, 0.4f), Vector3.UnitY, radius, 0.06f, segments: 40);
        pen.In(Chrome).Tube(0.22f, [.. Enumerable.Range(0, 19).Select(static i => MathF.SinCos(MathF.PI * i / 18) is var way ? new Vector3(6.9f * way.Cos, 8.9f, -7.4f * way.Sin) : default)]);
        pen.In(Chrome).Taper(1.9f, 1.9f, 24, [.. Enumerable.Range(0, 17).Select(static i => MathF.SinCos(MathF.PI * i / 16) is var way ? new Vector3(9 + 4 * way.Cos, 11 - 4 * way.Sin, 3) : default)]);
        pen.In(Brass).Hoop(new(5, 11, 3), Vector3.UnitY, 2.1f, 0.5f, segments: 30);
        pen.In(Brass).Hoop(new(13, 11, 3), Vector3.UnitY, 2.1f, 0.5f, segments: 30);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.GardenPath;

/// <summary>Sunny flagstones, flower pots, and a lawn on all sides.</summary>
sealed class GardenPathModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Stone = Color.Hex(0xC6B2D2), Lawn = Color.Hex(0x74B83E), Soil = Color.Hex(0x5F4636), Leaf = Color.Hex(0x5F8F46);
    static readonly Paint Slab = new(0xFF7C46, 0.06f, glow: 0.05f), Grout = new(0xEC6C3A, 0), Grass = new(0x3FA058, 0), Heart = new(0xF1C24B, 0), Ink = new(0x5E5040, 0), Blush = new(0xE8A08C, 0);
    static readonly uint[] Glazes = [0xE07C58, 0x4F7F93, 0xE2D6BC, 0x7D9A6A], Blossoms = [0xF2EDE2, 0xE8808A, 0xF0B44A, 0xB08AC8, 0xE6604E];

    protected override int LongestOf(Stuff stuff) => 2;

    /// <summary>The slabs are larger than cells.</summary>
    protected override void DrawFloor(Pen pen, int x, int z) { }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
            return; // the bank is there
        if (size.Y < Block)
        {
            DrawStone(pen, size, thing.Seed);
            pen.At(new(0, size.Y + 0.015f, 0), turn: new(0, thing.Upright, 0)).Face(1, Ink, Blush);
        }
        else
        {
            DrawPot(pen, size, Color.Hex(Glazes[thing.Seed % Glazes.Length]));
            DrawBed(pen.At(0, size.Y, 0), size, thing.Seed);
        }
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Slab));

    protected override void DrawRoom(Pen pen)
    {
        DrawBank(pen.In(Grass));
        DrawSlabs(pen);
    }

    /// <summary>Large and straight, and all of one colour: they are quiet below what one plays with.</summary>
    void DrawSlabs(Pen pen)
    {
        const float Length = 12, Depth = 6, Joint = 0.12f;
        var field = Map.Size - new Vector2(2 * BattleMap.WildEdge * Cell);
        pen.In(Slab).Sheet(field.X + 0.5f, field.Y + 0.5f, 0.6f);
        var joints = pen.At(-field.X / 2, 0.012f, -field.Y / 2).In(Grout);
        for (var row = 0; row * Depth < field.Y; row++)
        {
            joints.At(field.X / 2, 0, row * Depth).Sheet(field.X, Joint, 0.6f);
            for (var x = row % 2 == 0 ? Length : Length / 2; x < field.X; x += Length)
                joints.At(x, 0, (row + 0.5f) * Depth).Sheet(Joint, Depth, 0.6f);
        }
    }

    /// <summary>Square, with a thick rim.</summary>
    static void DrawPot(Pen pen, Vector3 size, Color glaze)
    {
        const float Rim = 0.6f;
        var clay = pen.In(new Paint(glaze, 0.12f));
        clay.Cushion(size - new Vector3(0.5f, Rim, 0.5f), 0.25f);
        clay.At(0, size.Y - Rim, 0).Cushion(new Vector3(size.X - 0.06f, Rim, size.Z - 0.06f), 0.25f);
    }

    /// <summary>Full of leaves and flowers.</summary>
    static void DrawBed(Pen pen, Vector3 size, int seed)
    {
        pen.In(new Paint(Soil, 0)).Box(0, 0, 0, size.X - 0.8f, 0.06f, size.Z - 0.8f, 0);
        var count = (int)(size.X * size.Z / 2.6f);
        for (var i = 0; i < count; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * 2.4f + seed);
            var far = MathF.Sqrt((i + 0.5f) / count) * 0.5f;
            var place = new Vector3((size.X - 1.5f) * far * cosine, 0.1f, (size.Z - 1.5f) * far * sine);
            pen.In(new Paint(Leaf * (0.8f + 0.4f * Noise.Pick(i, seed)), 0, Sway: 0.03f)).Blob(place, new(0.75f, 0.4f, 0.75f), fineness: 1, dents: 0.35f, seed: seed + i);
            if (i % 4 != 3)
                DrawFlower(pen.At(place + new Vector3(0, 0.35f + 0.3f * Noise.Pick(seed, i), 0), turn: new(24 * sine, 40 * i, -24 * cosine)), Blossoms[(seed + (i % 5 == 0 ? 1 : 0)) % Blossoms.Length], 0.42f + 0.2f * Noise.Pick(i, 3));
        }
    }

    static void DrawFlower(Pen pen, uint petals, float radius)
    {
        pen.In(new Paint(petals, 0, sway: 0.03f)).Lathe(36, static (angle, _) => 1 + 0.2f * MathF.Cos(angle * 6), (0, -0.12f), (radius, 0.02f), (radius * 0.9f, 0.06f), (0, 0));
        pen.In(Heart).Dome(new(0, 0, 0), radius * 0.32f, squash: 0.7f, segments: 10);
    }

    static void DrawStone(Pen pen, Vector3 size, int seed) =>
        pen.In(new Paint(Stone * (0.97f + 0.06f * Noise.Pick(seed)), 0.05f)).Shaded(static (place, stone) => Color.Lerp(stone, Lawn, 0.8f * Math.Clamp(Noise.Rough(place * 0.9f) * 4 - 2.2f, 0, 1)))
            .Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.42f);
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A hollow on a beach of smooth, warm sand, with a castle, buckets and moulds. All of the ground has one colour: what one plays with stands out.</summary>
sealed class SandpitModel(BattleMap map) : ToyGround(map)
{
    static readonly Paint Dry = new(0xFFA34E, 0, glow: 0.08f), Bank = new(0xF89640, 0, glow: 0.08f), Damp = new(SandWallModel.Wet, 0), White = new(0xF3EDE0, 0.3f), Wood = new(0xC79A66, 0.1f);
    static readonly uint[] Plastics = [0xE88A2E, 0x2FA39A, 0xEDBB38, 0x8A6AB8];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 8 : 1;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell;
        pen.In(Dry).Shaded((place, sand) => sand * (0.97f + 0.05f * Noise.Smooth((place + corner) * 0.22f))).Sheet(Cell, Cell, 0.75f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            return; // the bank is there
        if (thing.Stuff == Stuff.Stone && thing.Size.Y > Block / 2)
            DrawTower(pen);
        else if (thing.Stuff == Stuff.Stone)
            SandWallModel.Sand(pen).Cushion(thing.Size - new Vector3(0.06f, 0.1f, 0.06f), 0.4f);
        else if (thing.Size.Y > Block / 2)
            DrawBucket(pen, Plastics[thing.Seed % Plastics.Length]);
        else
            DrawMould(pen, thing.Size, Plastics[(thing.Seed + 1) % Plastics.Length]);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Wood));

    /// <summary>Upside down, as one leaves it when the tower stands; as high as a block, and a cell wide.</summary>
    static void DrawBucket(Pen pen, uint plastic)
    {
        pen.In(plastic, gloss: 0.35f).Lathe(56, (1.46f, 0), (1.46f, 0.25f), (1.36f, 0.3f), (1.14f, Block - 0.16f), (1.04f, Block - 0.05f), (0.8f, Block - 0.05f), (0.76f, Block - 0.12f), (0, Block - 0.12f));
        pen.In(White).Lathe(56, (1.32f, 0.75f), (1.25f, 1.15f));
        pen.At(0, Block - 0.1f, 0).In(White).Star(0.55f);
        pen.In(White).Tube(0.07f, [.. Enumerable.Range(0, 13).Select(static i => MathF.SinCos(MathF.PI * i / 12) is var way ? new Vector3(1.62f * way.Cos, 0.1f, 1.62f * way.Sin) : default)]);
    }

    protected override void DrawRoom(Pen pen)
    {
        DrawBank(pen.In(Bank));
        pen.At(0, 0.012f, 0).In(Damp).Sheet(ZoneMat.Size + 1.6f, ZoneMat.Size + 1.6f, 0.8f); // or the mat is hard to see on the sand
    }

    /// <summary>A corner of the castle: out of a bucket, and with battlements all around.</summary>
    static void DrawTower(Pen pen)
    {
        const int Merlons = 8;
        const float Neck = Block - 0.5f;
        SandWallModel.Sand(pen).Lathe(40, (1.5f, 0), (1.5f, 0.3f), (1.3f, Neck - 0.1f), (1.46f, Neck), (1.48f, Block - 0.04f), (1.42f, Block), (0.9f, Block), (0.4f, Block), (0, Block));
        for (var i = 0; i < Merlons; i++)
            SandWallModel.Sand(pen.At(default, turn: new(0, 360f / Merlons * i, 0))).Box(0, Block + 0.2f, 1.22f, 0.6f, 0.5f, 0.42f, 0.1f, topWidth: 0.88f, topDepth: 0.88f);
    }

    /// <summary>A star, upside down, and a lighter one on its bottom.</summary>
    static void DrawMould(Pen pen, Vector3 size, uint plastic)
    {
        DrawStar(pen.In(plastic, gloss: 0.2f), 1.8f, 0, size.Y);
        DrawStar(pen.In(new Paint(Color.Lerp(Color.Hex(plastic), Color.White, 0.55f), 0.1f)), 1.1f, size.Y, size.Y + 0.03f);
    }

    static void DrawStar(Pen pen, float radius, float from, float to)
    {
        const float Notch = 0.6f; // how far in, as a share of the radius
        for (var ray = 0; ray < 5; ray++)
            pen.Plate([default, At(2 * ray - 1), At(2 * ray), At(2 * ray + 1)], from, to, 0);

        Vector2 At(int end) => MathF.SinCos(MathF.PI * end / 5) is var way ? radius * (end % 2 == 0 ? 1 : Notch) * new Vector2(way.Sin, way.Cos) : default;
    }
}

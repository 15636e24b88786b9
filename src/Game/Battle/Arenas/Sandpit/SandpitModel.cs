using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>A bank of smooth, warm sand with a castle, buckets and moulds. Around it the sea stands as high as a wave.</summary>
sealed class SandpitModel(BattleMap map) : ToyGround(map)
{
    static readonly Paint Dry = new(0xFFBC58, 0, glow: 0.08f), Sea = new(0x10B4D6, 0.2f, glow: 0.08f), Damp = new(SandWallModel.Wet, 0), White = new(0xF3EDE0, 0.3f), Wood = new(0xC79A66, 0.1f);
    static readonly Color Foam = Color.Hex(0xF4FCFF);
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
            return; // the sea is there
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
        pen.In(plastic, gloss: 0.35f).Lathe(56, (1.46f, 0), (1.46f, 0.25f), (1.36f, 0.3f), (1.14f, Block - 0.16f), (1.04f, Block - 0.05f),
            (0.8f, Block - 0.05f), (0.76f, Block - 0.12f), (0, Block - 0.12f));
        pen.In(White).Lathe(56, (1.32f, 0.75f), (1.25f, 1.15f));
        pen.At(0, Block - 0.1f, 0).In(White).Star(0.55f);
        pen.In(White).Tube(0.07f, [.. Enumerable.Range(0, 13).Select(static i => MathF.SinCos(MathF.PI * i / 12) is var way ? new Vector3(1.62f * way.Cos, 0.1f, 1.62f * way.Sin) : default)]);
    }

    protected override void DrawRoom(Pen pen)
    {
        DrawSea(pen);
        pen.At(0, 0.012f, 0).In(Damp).Sheet(ZoneMat.Size + 1.6f, ZoneMat.Size + 1.6f, 0.8f); // or the mat is hard to see on the sand
    }

    /// <summary>Around the map it rises in a wave with a white crest, and goes on as far as one sees.</summary>
    /// <param name="pen">In the middle of the map.</param>
    void DrawSea(Pen pen)
    {
        const float Bend = 1.7f, Crest = 0.3f, Reach = 45;
        const int Steps = 60, Arc = 5;
        (float Far, float High, float Upwards)[] profile = [(0, -0.1f, 0), (0, 0.4f, 0),
            .. from i in Enumerable.Range(0, Arc + 1) let way = MathF.SinCos(MathF.PI / 2 * i / Arc) select (Bend * (1 - way.Cos), Block - Bend * (1 - way.Sin), way.Sin),
            (1.4f * Bend, Block + Crest, 1), (2.6f * Bend, Block, 1), (Reach, Block, 1)];
        pen = pen.In(Sea).Shaded(static (place, sea) => Color.Lerp(sea, Foam, Math.Clamp((place.Y - Block) / Crest, 0, 1)));
        var half = Map.Size / 2 - new Vector2(BattleMap.WildEdge * Cell);
        for (var side = 0; side < 4; side++)
        {
            var (aside, ahead) = side % 2 == 0 ? (half.X, half.Y) : (half.Y, half.X);
            var towards = pen.At(default, turn: new(0, 90 * side, 0));
            int[]? last = null;
            foreach (var (far, high, upwards) in profile)
            {
                int[] next = [.. from i in Enumerable.Range(0, Steps + 1)
                    select towards.Corner(new((aside + far) * (2f * i / Steps - 1), high, ahead + far), new Vector3(0, upwards, -MathF.Sqrt(1 - upwards * upwards)))];
                for (var i = 0; last != null && i < Steps; i++)
                    towards.Quad(last[i], last[i + 1], next[i + 1], next[i]);
                last = next;
            }
        }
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

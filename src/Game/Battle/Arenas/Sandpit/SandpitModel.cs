using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>Smooth, warm sand in a wooden frame on the lawn, with buckets and moulds. The castle stands in shallow water with one clean edge.</summary>
sealed class SandpitModel(BattleMap map) : ToyGround(map)
{
    /// <summary>From the middle of the castle to the outside of its walls, in metres.</summary>
    const float Castle = 12;

    static readonly Color Plank = Color.Hex(0x2FA8A4);
    static readonly Paint Dry = new(0xF9A858, 0, glow: 0.06f), Damp = new(0xD98A58, 0), Foam = new(0xFFFFFF, 0.2f, glow: 0.3f), Water = new(0x1FC4D6, 0.5f, glow: 0.08f),
        White = new(0xF3EDE0, 0.3f), Flag = new(0xFF6FA8, 0.05f, glow: 0.5f), Wood = new(0xC79A66, 0.1f);
    static readonly uint[] Plastics = [0xE88A2E, 0x2FA39A, 0xEDBB38, 0x8A6AB8];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 8 : 1;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell;
        var way = Vector2.Abs(new Vector2(corner.X, corner.Z) - Map.Size / 2);
        pen.In(MathF.Max(way.X, way.Y) < Castle ? Damp : Dry).Shaded((place, sand) => sand * (0.95f + 0.08f * Noise.Smooth((place + corner) * 0.22f))).Sheet(Cell, Cell, 0.75f);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            DrawFrame(pen, thing.Size, thing.Seed);
        else if (thing.Stuff == Stuff.Stone && thing.Size.Y > Block / 2)
            DrawTower(pen, thing.Place.X < 0.5f == thing.Place.Y < 0.5f ? pen.Mirrored() : pen);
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
        pen.At(0, -0.3f, 0).In(new Paint(Map.Theme.Grass, 0)).Shaded((place, grass) => Color.Lerp(grass, Map.Theme.GrassLight, 0.6f * Noise.Rough(place * 0.4f))).Sheet(150, 120, 1);
        for (var far = 0.4f; far < 3; far += 0.7f)
            DrawRing(pen.At(0, 0.03f, 0).In(Water), far, breadth: 0.76f);
        DrawRing(pen.At(0, 0.04f, 0).In(Foam), far: 3.1f, breadth: 0.5f);
    }

    /// <summary>A part of the water, so shallow that one drives through it.</summary>
    /// <param name="pen">In the middle of the castle.</param>
    /// <param name="far">From the castle's walls to its middle line, in metres.</param>
    static void DrawRing(Pen pen, float far, float breadth)
    {
        const float Straight = 2 * (Castle - 1);
        var corner = 1 + far;
        for (var side = 0; side < 4; side++)
            pen.At(default, turn: new(0, 90 * side, 0)).Ribbon(along =>
            {
                var (sine, cosine) = MathF.SinCos(Math.Max(0, along - Straight) / corner);
                return new(Math.Min(along, Straight) - Straight / 2 + corner * sine, Straight / 2 + corner * cosine);
            }, 0, Straight + corner * MathF.PI / 2, breadth, steps: 40);
    }

    /// <summary>Planks on which one sits.</summary>
    static void DrawFrame(Pen pen, Vector3 size, int seed)
    {
        for (var i = 0; i < 2; i++)
        {
            var plank = pen.In(new Paint(Plank * (0.92f + 0.14f * Noise.Pick(seed, i)), 0.04f)).Shaded(static (place, wood) => wood * (0.88f + 0.2f * Noise.Smooth(new(place.X * 0.3f, place.Y, place.Z * 5))));
            var aside = (i - 0.5f) * size.Z / 2;
            plank.Box(0, size.Y / 2, aside, size.X - 0.06f, size.Y, size.Z / 2 - 0.06f, 0.1f);
            plank.At(0, size.Y + 0.004f, aside).Sheet(size.X - 0.3f, size.Z / 2 - 0.3f, 0.4f);
        }
    }

    /// <summary>A corner of the castle, with a paper flag, which leans back, for one looks down on it.</summary>
    /// <param name="outwards">With x away from the castle.</param>
    static void DrawTower(Pen pen, Pen outwards)
    {
        const float Merlon = 0.9f, Aside = (Cell - Merlon) / 2;
        SandWallModel.Sand(pen).Cushion(new(Cell, Block, Cell), 0.12f);
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            SandWallModel.Sand(pen.At(x * Aside, Block - 0.03f, z * Aside)).Box(0, 0.3f, 0, Merlon, 0.6f, Merlon, 0.1f, topWidth: 0.88f, topDepth: 0.88f);
        var mast = outwards.At(new(0, Block, 0), turn: new(42, 0, 0));
        mast.In(White).Rod(default, new(0, 3.2f, 0), 0.09f, segments: 8);
        mast.In(Flag).Convex(0, new(0, 3.1f, 0), new(0, 1.6f, 0), new(2.1f, 2.35f, 0), new(0.1f, 2.35f, 0.04f));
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

using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.Sandpit;

/// <summary>Sand in a wooden frame on the lawn, raked in rings around each crab, with buckets and moulds. Around the castle leads a moat.</summary>
sealed class SandpitModel(BattleMap map) : ToyGround(map)
{
    /// <summary>The castle without its moat, from the middle to its walls, in metres.</summary>
    static readonly Vector2 Castle = new(12, 12);

    static readonly Color Dry = Color.Hex(0xE8BE74), Light = Color.Hex(0xF5D892), Plank = Color.Hex(0x45A8A2);
    static readonly Paint White = new(0xF3EDE0, 0.3f), Flag = new(0xFFD23C, 0.05f, glow: 0.5f), Damp = new(0xC9985A, 0.1f), Shallow = new(0x8FE4DC, 0.5f), Water = new(0x35BCCB, 0.6f), Wood = new(0xC79A66, 0.1f);
    const uint Tower = 0xFF6FA8;
    static readonly uint[] Plastics = [0xE88A2E, 0x2FA39A, 0xEDBB38, 0x8A6AB8];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 8 : 1;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell - new Vector3(Map.Size.X, 0, Map.Size.Y) / 2;
        pen.In(new Paint(Dry, 0.02f)).Shaded((place, sand) =>
        {
            const float Furrow = 1.7f;
            var at = place + corner;
            var toCrab = Vector3.Distance(at.X < 0 ? at : -at, Sandpit.Crab) + 0.5f * Noise.Smooth(at * 0.25f);
            var way = Vector2.Abs(new(at.X, at.Z)) - Castle;
            var rake = 0.5f + 0.5f * MathF.Sin(toCrab * MathF.Tau / Furrow) * Between(-0.5f, 0.5f, MathF.Max(way.X, way.Y));
            var color = Color.Lerp(sand, Light, rake);
            return pen.Detail == 2 ? color : color * (0.97f + 0.07f * (Noise.Rough(at * 2.5f) - 0.5f)); // finer than its corners
        }).Sheet(Cell, Cell, 0.25f);
        if (Noise.Pick(x, z, 4) > 0.75f)
            pen.Pebble(new(Noise.Pick(x, z, 5) * 2 - 1, 0, Noise.Pick(x, z, 6) * 2 - 1), 0.7f, x + 7 * z, Color.Hex(Noise.Pick(z, x) > 0.5f ? 0xEFE3D0u : 0xB9A48Cu));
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
        for (var i = 0; i < 420; i++)
        {
            var place = new Vector3(110 * (Noise.Pick(i, 1) - 0.5f), -0.3f, 80 * (Noise.Pick(i, 2) - 0.5f));
            if (MathF.Abs(place.X) > Map.Size.X / 2 + 0.8f || MathF.Abs(place.Z) > Map.Size.Y / 2 + 0.8f)
                pen.Tuft(place, 2.6f, Map.Theme.GrassLight, i);
        }
        foreach (var (paint, breadth, height) in new[] { (Damp, 3, 0.015f), (Shallow, 2.5f, 0.025f), (Water, 1.9f, 0.035f) })
            DrawMoat(pen.At(0, height, 0).In(paint), breadth);
    }

    /// <summary>So shallow that one drives through it.</summary>
    /// <param name="pen">In the middle of the castle.</param>
    static void DrawMoat(Pen pen, float breadth)
    {
        const float Away = 2, Corner = 3.6f, Turn = Corner * MathF.PI / 2;
        var straight = 2 * (Castle.X + Away - Corner);
        for (var side = 0; side < 4; side++)
            pen.At(default, turn: new(0, 90 * side, 0)).Ribbon(along =>
            {
                var (sine, cosine) = MathF.SinCos(Math.Max(0, along - straight) / Corner);
                return new(Math.Min(along, straight) - straight / 2 + Corner * sine, straight / 2 + Corner * cosine);
            }, 0, straight + Turn, breadth, steps: 40);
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
            foreach (var end in new[] { -1, 1 })
                pen.In(0x6E5B4C, gloss: 0.4f).Disc(new(end * (size.X / 2 - 0.5f), size.Y, aside), Vector3.UnitY, 0.16f, 0.04f, segments: 10);
        }
    }

    /// <summary>The bucket that it came out of still stands on it, with a paper flag, which leans back, for one looks down on it.</summary>
    /// <param name="outwards">With x away from the castle.</param>
    static void DrawTower(Pen pen, Pen outwards)
    {
        DrawBucket(pen, Tower);
        var mast = outwards.At(new(0, Block - 0.1f, 0), turn: new(42, 0, 0));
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

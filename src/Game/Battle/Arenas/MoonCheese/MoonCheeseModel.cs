using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>A whole cheese in dark wax on a board, with craters like the moon, and pieces of other sorts in wax of their own.</summary>
class MoonCheeseModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the board lies below the top of the cheese, in metres.</summary>
    const float Board = -5;

    protected static readonly Color Cheese = Color.Hex(0xE0BC62), Pale = Color.Hex(0xF0D689), Deep = Color.Hex(0xA97F3E), Cheddar = Color.Hex(0xE8AC62), CheddarDeep = Color.Hex(0xB06A30);
    static readonly Color Gold = Color.Hex(0xFFCA50), Lemon = Color.Hex(0xFFE07A), Amber = Color.Hex(0xE89A2C);
    static readonly Paint Ink = new(0x7A4322, 0), Blush = new(0xE8784A, 0), Wax = new(0x8D5CE0, 0.3f), Grape = new(0x6A4A78, 0.4f), Stalk = new(0x7A8A4A, 0.1f), Milk = new(0xFFF6DC, 0, glow: 0.25f),
        Mint = new(0x22B5AC, 0.3f), Star = new(0x62D8CC, 0), Berry = new(0xE4527E, 0.3f);

    /// <summary>Beside the first start of team 1, in metres from the middle: a cloth like the sky at night.</summary>
    static readonly Vector2 Cloth = new(-8.6f, -20);

    const float ClothRadius = 5.1f;

    /// <summary>Ahead of that start, in metres from the middle: the dish that runs away.</summary>
    public static readonly Vector2 Print = new(1.8f, -16);

    /// <summary>Where the small holes are, in metres from the middle, and how large. Each is there twice.</summary>
    static readonly Vector3[] Craters = [.. Enumerable.Range(0, 60).Select(static i => MathF.SinCos(i * 2.4f) is var way
        ? new Vector3(way.Cos * 3.3f * MathF.Sqrt(i), 0.35f + 1.3f * MathF.Pow(Noise.Pick(i, 3), 2), way.Sin * 3.3f * MathF.Sqrt(i)) : default)
        .Where(static hole => hole.Z >= 0 && hole.Length() < Rind.Radius - 1 && (hole.Z < 18 || hole.X is < -2 or > 5) // nobody begins on a hole
            && IsOutside(hole, Cloth, ClothRadius) && IsOutside(hole, Print, RunawayDishModel.Reach))];

    static bool IsOutside(Vector3 hole, Vector2 middle, float radius) => Vector2.Distance(new(hole.X, hole.Z), -middle) > radius + 0.2f + hole.Y;

    /// <summary>The whole floor is one round piece.</summary>
    protected override void DrawFloor(Pen pen, int x, int z) { }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.Stuff == Stuff.Stone)
            return; // it is beyond the rind
        var size = thing.Size;
        var (light, dark) = IsWaxed ? (Lemon, Amber) : IsCheddar(thing) ? (Cheddar, CheddarDeep) : (Pale, Deep);
        var cheese = pen.In(new Paint(light * (0.94f + 0.1f * Noise.Pick(thing.Seed)), 0.15f));
        var edge = IsWaxed ? 0.7f : 0.4f; // there are no holes
        if (IsWaxed)
        {
            const float Thick = 0.1f;
            pen.In(IsCheddar(thing) ? Berry : Mint).Cushion(size - new Vector3(0.1f, Thick, 0.1f), 0.3f);
            cheese.At(0, size.Y - 2 * Thick, 0).Cushion(new(size.X - edge, 2 * Thick, size.Z - edge), Thick);
        }
        else
            cheese.Cushion(size - new Vector3(0.1f, 0, 0.1f), 0.16f);
        var isAsleep = IsAsleep(thing);
        if (isAsleep)
            pen.At(new(0, size.Y + 0.02f, 0), turn: new(0, thing.Upright, 0)).Face(1.1f, Ink, Blush);
        for (var i = 0; i < size.X * 2; i++)
        {
            var radius = 0.2f + 0.36f * Noise.Pick(i, thing.Seed);
            var (along, up) = ((Noise.Pick(thing.Seed, i, 1) - 0.5f) * (size.X - 2 * radius - edge), Noise.Pick(thing.Seed, i, 2));
            var hole = pen.In(new Paint(dark, 0.05f));
            if (i % 3 == 0 && !isAsleep)
                Gnaw(hole, new(along, size.Y + 0.015f, (up - 0.5f) * (size.Z - 2 * radius - edge)), Vector3.UnitY, radius);
            else if (i % 3 != 0 && !IsWaxed && radius * 2 < size.Y - 0.3f)
                Gnaw(hole, new(along, radius + up * (size.Y - 2 * radius - 0.3f), (i % 3 * 2 - 3) * (size.Z / 2 - 0.035f)), new(0, 0, i % 3 * 2 - 3), radius);
        }
    }

    /// <summary>Whether each piece is in wax, and bare only on its top.</summary>
    private protected virtual bool IsWaxed => true;

    /// <summary>Of which of two sorts a piece is.</summary>
    private protected virtual bool IsCheddar(Thing thing) => thing.Size.Y > Block / 2;

    /// <summary>Whether it has a face in the place of holes on its top.</summary>
    private protected virtual bool IsAsleep(Thing thing) => thing.Size.X > Cell && IsCheddar(thing);

    /// <summary>A hole is flat: there are many.</summary>
    static void Gnaw(Pen pen, Vector3 middle, Vector3 up, float radius) => pen.Along(middle, up).Lathe(18, (radius, 0), (0, 0));

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Pale, 0.15f)));

    protected override void DrawRoom(Pen pen)
    {
        DrawTop(pen);
        foreach (var side in ForBothTeams(pen))
            DrawCloth(side.At(Cloth.X, 0.015f, Cloth.Y));
        pen.In(Wax).Lathe(96, (Rind.Radius + 1.6f, Board), (Rind.Radius + 3.2f, Board + 1), (Rind.Radius + 3.5f, -2), (Rind.Radius + 3.1f, 0.6f), (Rind.Radius + 2.4f, 1.35f), (Rind.Radius + 1.3f, Rind.Height),
            (Rind.Radius + 0.45f, 1.45f), (Rind.Radius + 0.05f, 1), (Rind.Radius, -0.1f));
        pen.At(0, Board - 1.6f, 0).Boards(Map.Theme.Table);
        pen.At(0, Board - 1.6f, 0).In(new Paint(0xA87C52, 0.1f)).Shaded(static (place, wood) => wood * (0.86f + 0.2f * Noise.Smooth(new(place.X * 0.12f, 0, place.Z * 1.2f))))
            .Lathe(72, (38, 0), (39, 0.4f), (39, 1.2f), (38.4f, 1.6f), (30, 1.6f));
        DrawGrapes(pen.At(12, Board, 35.5f));
    }

    /// <summary>Its corners go by squares, as the shadows of the pieces do; and along the rind they go round, as its own shadow does.</summary>
    static void DrawTop(Pen pen)
    {
        const float Square = 0.4f, Inside = Rind.Radius - 2, Step = 0.3f;
        const int Reach = (int)((Inside + 0.8f) / Square), Rings = 8, Spokes = 200;
        var top = pen.In(new Paint(Gold, 0.12f)).Shaded(static (place, _) => ColorAt(place));
        var corners = new Dictionary<(int X, int Z), int>();
        for (var x = -Reach; x <= Reach; x++)
            for (var z = -Reach; z <= Reach; z++)
                if (x * x + z * z <= Reach * Reach)
                    corners[(x, z)] = top.Corner(new Vector3(x, 0, z) * Square, Vector3.UnitY);
        foreach (var ((x, z), corner) in corners)
            if (corners.TryGetValue((x + 1, z), out var right) && corners.TryGetValue((x + 1, z + 1), out var across) && corners.TryGetValue((x, z + 1), out var ahead))
                top.Quad(corner, right, across, ahead);
        int[] last = [];
        for (var ring = 0; ring < Rings; ring++)
        {
            int[] next = [.. Enumerable.Range(0, Spokes + 1).Select(i => MathF.SinCos(MathF.Tau * i / Spokes) is var way
                ? top.Corner(new Vector3(way.Cos, 0, way.Sin) * (Inside + ring * Step) + new Vector3(0, 0.004f, 0), Vector3.UnitY) : 0)];
            for (var i = 0; i + 1 < last.Length; i++)
                top.Quad(last[i], next[i], next[i + 1], last[i + 1]);
            last = next;
        }
        foreach (var hole in Craters)
            foreach (var side in new[] { -1, 1 })
            {
                var crater = pen.At(side * hole.X, 0, side * hole.Z);
                crater.In(new Paint(Lemon, 0.2f)).Disc(default, Vector3.UnitY, hole.Y + 0.07f, 0.008f, segments: 26);
                crater.In(new Paint(Amber, 0.05f)).Disc(new(0, 0.006f, 0), Vector3.UnitY, hole.Y, 0.012f, segments: 24);
                crater.In(new Paint(Amber * 0.85f, 0.05f)).Disc(new(-0.12f * hole.Y, 0.014f, -0.12f * hole.Y), Vector3.UnitY, hole.Y * 0.78f, 0.012f, segments: 24);
            }
    }

    /// <summary>Round, with a hem, and stars around its middle.</summary>
    static void DrawCloth(Pen pen)
    {
        const float Layer = 0.012f;
        const int Stars = 12;
        pen.In(Milk).Round(ClothRadius);
        pen.At(0, Layer, 0).In(Mint with { Gloss = 0.05f }).Round(ClothRadius - 0.4f);
        for (var i = 0; i < Stars; i++)
            pen.At(new Vector3(0, 2 * Layer, 0) + Vector3.Transform(new(0, 0, ClothRadius - 1.5f), Space.Turn(0, i * 360f / Stars, 0))).In(Star).Star(i % 2 == 0 ? 0.75f : 0.4f, square: 1);
    }

    static Color ColorAt(Vector3 place) => Color.Lerp(Gold, Lemon, Between(0.35f, 0.7f, Noise.Rough(place * 0.16f)));

    static void DrawGrapes(Pen pen)
    {
        for (var i = 0; i < 26; i++)
        {
            var (layer, way) = (i < 14 ? 0 : i < 22 ? 1 : 2, MathF.SinCos(i * 2.4f));
            var spread = (4.2f - 1.4f * layer) * MathF.Sqrt(Noise.Pick(i, 5));
            pen.In(Grape with { Color = Grape.Color * (0.85f + 0.3f * Noise.Pick(i)) }).Ball(new(way.Cos * spread * 1.5f, 1.3f + 1.9f * layer, way.Sin * spread), 1.45f);
        }
        pen.In(Stalk).Taper(0.3f, 0.16f, 8, new(0, 5, 0), new(1.5f, 7, 0.4f), new(4.4f, 7.8f, 1.4f), new(7, 7.2f, 2));
    }
}

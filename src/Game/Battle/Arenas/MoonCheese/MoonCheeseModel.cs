using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>A whole cheese on a board, in wax like the sky at night, and pieces of other sorts in wax of their own.</summary>
class MoonCheeseModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the board lies below the top of the cheese, in metres.</summary>
    const float Board = -5;

    protected static readonly Color Cheese = Color.Hex(0xE0BC62);
    static readonly Color Pale = Color.Hex(0xF0D689), Night = Color.Hex(0x5140B4), Lemon = Color.Hex(0xFFE07A);
    static readonly Paint Ink = new(0x7A4322, 0), Blush = new(0xE8784A, 0), Wax = new(0x1C9CA0, 0.3f), Grape = new(0x6A4A78, 0.4f), Stalk = new(0x7A8A4A, 0.1f),
        Mint = new(0x22B5AC, 0.3f), Orchid = new(0xD060C8, 0.3f),
        Star = new(0xFFE47A, 0, glow: 0.5f), Hole = new(0xE89A2C, 0.05f);

    /// <summary>Where the moon of team 1 lies, in metres from the middle.</summary>
    static readonly Vector2 Moon = new(-8, -21.5f);

    /// <summary>The rings of light around it, and their radii in metres.</summary>
    static readonly (Color Color, float Radius)[] Shine = [(Color.Hex(0xC6BAFF), 7), (Color.Hex(0xA896F6), 11.5f), (Color.Hex(0x7A68DC), 17)];

    /// <summary>Stars on the floor of team 1, in metres from the middle, and how large.</summary>
    static readonly (Vector2 Place, float Radius)[] Stars =
    [
        (new(4.7f, -14.5f), 1.1f), (new(4.2f, -20.5f), 0.6f), (new(5.2f, -9), 0.7f), (new(-4.5f, -10), 0.55f), (new(-17, -15), 0.8f),
        (new(-13, -5), 1.1f), (new(1.5f, -5), 0.7f), (new(13.5f, -4), 1), (new(-21.5f, -1), 0.7f),
    ];

    /// <summary>The whole floor is one round piece.</summary>
    protected override void DrawFloor(Pen pen, int x, int z) { }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.Stuff == Stuff.Stone)
            return; // it is beyond the rind
        const float Thick = 0.1f, Edge = 0.7f; // of the wax, around the bare top
        var size = thing.Size;
        pen.In(IsCheddar(thing) ? Orchid : Mint).Cushion(size - new Vector3(0.1f, Thick, 0.1f), 0.3f);
        pen.In(new Paint(Lemon * (0.94f + 0.1f * Noise.Pick(thing.Seed)), 0.15f)).At(0, size.Y - 2 * Thick, 0).Cushion(new(size.X - Edge, 2 * Thick, size.Z - Edge), Thick);
        if (size.X > Cell && IsCheddar(thing))
        {
            pen.At(new(0, size.Y + 0.02f, 0), turn: new(0, thing.Upright, 0)).Face(1.1f, Ink, Blush);
            return;
        }
        for (var i = 0; i < size.X * 2; i += 3)
        {
            var radius = 0.2f + 0.36f * Noise.Pick(i, thing.Seed);
            var (x, z) = (Noise.Pick(thing.Seed, i, 1) - 0.5f, Noise.Pick(thing.Seed, i, 2) - 0.5f);
            pen.In(Hole).At(x * (size.X - 2 * radius - Edge), size.Y + 0.015f, z * (size.Z - 2 * radius - Edge)).Lathe(18, (radius, 0), (0, 0));
        }
    }

    /// <summary>Of which of two sorts a piece is.</summary>
    static bool IsCheddar(Thing thing) => thing.Size.Y > Block / 2;

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Pale, 0.15f)));

    protected override void DrawRoom(Pen pen)
    {
        DrawTop(pen);
        foreach (var side in ForBothTeams(pen))
            DrawSky(side);
        pen.In(Wax).Lathe(96, (Rind.Radius + 1.6f, Board), (Rind.Radius + 3.2f, Board + 1), (Rind.Radius + 3.5f, -2), (Rind.Radius + 3.1f, 0.6f),
            (Rind.Radius + 2.4f, 1.35f), (Rind.Radius + 1.3f, Rind.Height),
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
        var top = pen.In(new Paint(Night, 0.08f));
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
    }

    /// <summary>The light of the moon, in rings, and stars. The upper pieces come first: what they hide then costs nothing.</summary>
    static void DrawSky(Pen pen)
    {
        const float Layer = 0.012f;
        foreach (var (place, radius) in Stars)
            pen.At(new(place.X, (Shine.Length + 1) * Layer, place.Y), turn: new(0, place.X * 40, 0)).In(Star).Star(radius, square: 1);
        foreach (var (ring, (color, radius)) in Shine.Index())
            pen.At(Moon.X, (Shine.Length - ring) * Layer, Moon.Y).In(new Paint(color, 0.05f)).Patch(angle => Math.Min(radius, ToRind(angle)), square: 0.6f, around: 90);
    }

    /// <summary>How far it is from the moon to the rind, in metres.</summary>
    static float ToRind(float angle)
    {
        var along = Vector2.Dot(Moon, new(MathF.Cos(angle), MathF.Sin(angle)));
        return MathF.Sqrt(along * along + Rind.Radius * Rind.Radius - Moon.LengthSquared()) - along;
    }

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

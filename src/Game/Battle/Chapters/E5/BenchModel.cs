using Game.Battle.Arenas.Workbench;
using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E5;

/// <summary>The bench after work. One lamp still burns where the player begins: there one sees that it is of beech. The vice looks over the edge.</summary>
sealed partial class BenchModel(BattleMap map) : WorkbenchModel(map)
{
    /// <summary>So far from the middle of the light it is bright, in metres.</summary>
    const float Bright = 4;

    /// <summary>What the evening leaves of the wood, and its colour at the rim and in the middle of the light.</summary>
    static readonly Color Dusk = Color.Hex(0x6E5FA8), Amber = Color.Hex(0xD49A80), Honey = Color.Hex(0xFFD79A);
    static readonly Paint Beam = new(0x2E9C9E, 0.15f), Grip = new(0xC4702E, 0.3f), Brass = new(0xD8A64A, 0.5f), Black = new(0x2E3234, 0.2f);

    /// <summary>The coats of paint that offcuts get, and how they shine.</summary>
    static readonly Paint[] Coats = [new(0xFFC93C, 0.4f, glow: 0.1f), new(0xF27CA8, 0.4f, glow: 0.1f), new(0x9A6AD8, 0.4f, glow: 0.1f)];
    static readonly Paint Shine = new(0xFFFFFF, 0.5f, glow: 0.4f);

    /// <summary>Whether somebody has painted the offcuts.</summary>
    public bool IsPainted { get; init; }

    /// <summary>Whether a vice looks over the edge, if there is room.</summary>
    public bool HasVice { get; init; } = true;

    /// <summary>From here on there is no light, in metres from its middle.</summary>
    public float Dark { get; init; } = 14;

    readonly Vector3 lamp = LampOn(map) + new Vector3(map.Size.X, 0, map.Size.Y) / 2;

    /// <summary>The middle of the light, from that of a map: the player begins at its rim, and looks in.</summary>
    public static Vector3 LampOn(BattleMap map) => map.CellsOf('@').Select(start => map.FloorOf(start.X, start.Z)).FirstOrDefault() + new Vector3(0, 0, 5.5f);

    /// <summary>The middle between its jaws, from that of the map: where the left wall ends, beside the player. Null where something is built there.</summary>
    Vector3? Vice
    {
        get
        {
            var place = new Vector3(BattleMap.WildEdge * Cell - Map.Size.X / 2 + 0.5f, 0, LampOn(Map).Z - 1.3f);
            return HasVice && Map[place + new Vector3(Map.Size.X + Cell, 0, Map.Size.Y) / 2].Walls.Count == 0 ? place : null;
        }
    }

    /// <summary>Planks, each a little lighter or darker than the next.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const int Planks = 2;
        const float Width = Cell / Planks, Gap = 0.06f;
        const int Length = 6; // cells
        for (var i = 0; i < Planks; i++)
        {
            var row = z * Planks + i;
            var (plank, isEnd) = ((x + row * 4) / Length, (x + row * 4) % Length == 0);
            var place = new Vector3(0, 0, (i + 0.5f) * Width - Cell / 2);
            var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell + place;
            var tone = 0.88f + 0.18f * Noise.Pick(row, plank);
            pen.At(place + new Vector3(isEnd ? Gap / 2 : 0, 0, 0)).In(new Paint(Color.White, 0.08f)).Shaded((at, _) => ColorAt(at + corner) * tone).Sheet(Cell - (isEnd ? Gap : 0), Width - Gap, 0.5f);
        }
    }

    /// <summary>Lamplight fades over many metres: from honey through amber into the evening.</summary>
    Color ColorAt(Vector3 place)
    {
        var light = Ease.Between(Dark, Bright, Vector2.Distance(new(place.X, place.Z), new(lamp.X, lamp.Z)));
        return light < 0.5f ? Color.Lerp(Dusk, Amber, 2 * light) : Color.Lerp(Amber, Honey, 2 * light - 1);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            DrawBeam(pen, thing.Size, thing.Seed, hasTool: HasTools(thing.Place * Map.Size));
        else
        {
            base.DrawThing(pen, thing);
            if (IsPainted && thing.Stuff != Stuff.Stone && thing.Size.Y > Block / 2 && thing.Size.X <= 2 * Cell)
                DrawCoat(pen.In(Coats[thing.Seed / 3 % Coats.Length]), thing.Size, thing.Seed);
        }
    }

    /// <summary>Poured over it from above: it has run down on all sides.</summary>
    static void DrawCoat(Pen pen, Vector3 size, int seed)
    {
        const float Wide = 0.5f, Thick = 0.14f;
        pen.Box(0, size.Y, 0, size.X + 0.1f, 2 * Thick, size.Z + 0.1f, Thick);
        pen.In(Shine).Bolster(10, (new(0.6f - size.X / 2, size.Y + Thick, size.Z / 2 - 0.6f), 0.1f), (new(1.8f - size.X / 2, size.Y + Thick, size.Z / 2 - 0.6f), 0.1f));
        foreach (var (length, away, yaw) in new[] { (size.X, size.Z, 0), (size.Z, size.X, 90), (size.X, size.Z, 180), (size.Z, size.X, 270) })
        {
            var side = pen.At(default, turn: new(0, yaw, 0));
            for (var i = 0; i < (int)(length / Wide); i++)
                side.Bolster(8, (new((i + 0.5f) * Wide - length / 2, size.Y - 0.18f, away / 2 - 0.12f), 0.27f),
                    (new((i + 0.5f) * Wide - length / 2, size.Y - 0.25f - Noise.Pick(seed, i, yaw), away / 2 - 0.12f), 0.24f));
        }
    }

    /// <summary>Whether tools may lie on a beam there: round the field, but not below the vice.</summary>
    bool HasTools(Vector2 middle)
    {
        const float Room = 13;
        var inside = Vector2.Min(middle, Map.Size - middle);
        return MathF.Min(inside.X, inside.Y) <= BattleMap.WildEdge * Cell && (Vice is not { } vice || Vector2.Distance(new Vector2(vice.X, vice.Z) + Map.Size / 2, middle) > Room);
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.03f, 0).In(new Paint(Dusk * 0.3f, 0)).Sheet(Map.Size.X, Map.Size.Y, 4);
        pen.In(new Paint(Dusk * 0.6f, 0.08f)).Box(0, -1.56f, 6, Map.Size.X + 12, 3, Map.Size.Y + 24, 0.2f);
        pen.At(0, -24, 0).Boards(Map.Theme.Table);
        if (Vice is { } vice)
        {
            DrawVice(pen.At(vice, scale: 0.86f));
            // between the jaws, and rather flat
            DuckModel.Sit(pen.At(Matrix4x4.CreateScale(0.8f, 1.6f, 1.5f) * Matrix4x4.CreateFromQuaternion(Space.Turn(0, 104))
                * Matrix4x4.CreateTranslation(vice + new Vector3(-0.9f, 3.1f, 0))));
        }
    }

    /// <summary>On a long one may lie a tool.</summary>
    static void DrawBeam(Pen pen, Vector3 size, int seed, bool hasTool)
    {
        pen.In(Beam).Shaded(static (place, color) => color * (0.9f + 0.2f * Noise.Smooth(new(place.X * 0.3f, place.Y * 3, place.Z * 3))))
            .Box(0, size.Y / 2, 0, size.X - 0.06f, size.Y, size.Z - 0.06f, 0.14f);
        for (var at = 1.2f - size.X / 2; at < size.X / 2; at += size.X - 2.4f)
            foreach (var side in new[] { -1, 1 })
                pen.In(Brass).Disc(new(at, size.Y - 0.02f, side * (size.Z / 2 - 1)), Vector3.UnitY, 0.32f, 0.1f, segments: 12);
        var tool = pen.At(new(0, size.Y, 0), turn: new(0, 8 - 16 * Noise.Pick(seed), 0));
        if (!hasTool || size.X < 3 * Cell)
            return;
        switch (seed % 3)
        {
            case 0: DrawSpanner(tool); break;
            case 1: DrawDriver(tool); break;
            case 2: DrawFile(tool); break;
        }
    }

    static void DrawSpanner(Pen pen)
    {
        pen.In(Steel).Box(0, 0.2f, 0, 6, 0.4f, 0.8f, 0.1f);
        pen.In(Steel).Hoop(new(3.5f, 0.25f, 0), Vector3.UnitY, 0.85f, 0.3f, segments: 18);
        Vector2[] jaw = [new(-2.8f, 0.1f), new(-3.2f, 0.95f), new(-4.5f, 0.85f), new(-4.3f, 0.45f), new(-3.3f, 0.35f)];
        foreach (var side in new[] { -1, 1 })
            pen.In(Steel).Convex(0.06f, from y in new[] { 0, 0.5f } from corner in jaw select new Vector3(corner.X, y, side * corner.Y));
    }

    static void DrawDriver(Pen pen)
    {
        var driver = pen.Along(new(-4, 0.75f, 0), Vector3.UnitX);
        driver.In(Grip).Lathe(20, static (angle, _) => 1 + 0.06f * MathF.Cos(6 * angle), (0, 0), (0.6f, 0.1f), (0.75f, 0.7f), (0.7f, 2.6f), (0.45f, 3.1f), (0.6f, 3.4f), (0, 3.4f));
        driver.In(Steel).Lathe(10, (0.2f, 3.4f), (0.2f, 7.4f), (0.1f, 7.6f));
        driver.In(Steel).Box(0, 7.7f, 0, 0.55f, 0.7f, 0.12f, 0.03f);
    }

    static void DrawFile(Pen pen)
    {
        pen.In(Grip).Along(new(-4, 0.6f, 0), Vector3.UnitX).Lathe(18, (0, 0), (0.5f, 0.1f), (0.6f, 0.8f), (0.45f, 2.2f), (0, 2.3f));
        pen.In(Steel).Box(1.2f, 0.55f, 0, 6, 0.25f, 0.9f, 0.04f);
        for (var i = 0; i < 12; i++)
            pen.At(new(0.45f * i - 1.3f, 0.69f, 0), turn: new(0, 30, 0)).In(Black).Box(0, 0, 0, 0.06f, 0.02f, 0.9f, 0);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>Studded bricks on a plate with roads, and the buckets from which they came.</summary>
sealed class BaseplateModel(BattleMap map) : ToyGround(map)
{
    const float Floorboards = -0.5f;

    /// <summary>Metres from stud to stud.</summary>
    const float Pitch = 1.5f;

    /// <summary>Where one crosses the roads on foot, in cells from the middle.</summary>
    const float Crossing = 4.5f;

    static readonly Matrix4x4 Large = Matrix4x4.CreateScale(Pitch, 1, Pitch);

    static readonly Paint Plate = new(0x58AC4C, 0.12f), Road = new(0xF2CF94, 0.08f), Line = new(0xFFFDF4, 0.1f, glow: 0.15f);

    /// <summary>Of what lies about.</summary>
    static readonly uint[] Colors = [0x8D6DB3, 0xE5AE3C, 0x3F9E94, 0xE58FA6, 0xE0853C, 0x9DBE4A], Rim = [0xB4A6D6, 0xBFB2DE, 0xA99ACD];

    /// <summary>All walls on the field are as calm as what they stand on.</summary>
    static readonly uint[] Calm = [0xF7B733];

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        if (PicnicClothModel.Hides(Map.FloorOf(x, z), reach: Cell * 0.71f))
            return; // it would be drawn below the cloth
        var isRoad = Map[x, z].Surface == Stuff.Sand;
        pen.In(isRoad ? Road : Plate).Sheet(Cell, Cell);
        if (!isRoad)
        {
            pen.At(Large).In(Plate).Studs(Cell / Pitch, Cell / Pitch, 0.06f);
            return;
        }
        var (isAcross, isAhead) = (IsRoad(x - 1, z) && IsRoad(x + 1, z), IsRoad(x, z - 1) && IsRoad(x, z + 1));
        var way = Vector2.Abs(new Vector2(x, z) + new Vector2(0.5f) - new Vector2(Map.Width, Map.Depth) / 2); // in cells, from the crossroads
        var isCrossing = MathF.Max(way.X, way.Y) == Crossing;
        for (var bar = -1; isCrossing && bar <= 1; bar++)
            if (isAhead)
                Mark(bar, 0, 0.55f, 2.2f);
            else
                Mark(0, bar, 2.2f, 0.55f);
        foreach (var side in new[] { -1, 1 })
        {
            if (!isAhead && !IsRoad(x, z + side))
                Mark(0, side * 1.3f, Cell, 0.2f);
            if (!isAcross && !IsRoad(x + side, z))
                Mark(side * 1.3f, 0, 0.2f, Cell);
            if (isAcross && !isAhead && !isCrossing && IsRoad(x, z + side))
                Mark(0, side * 1.42f, 1.6f, 0.16f);
            if (isAhead && !isAcross && !isCrossing && IsRoad(x + side, z))
                Mark(side * 1.42f, 0, 0.16f, 1.6f);
        }

        void Mark(float x, float z, float width, float depth) => pen.In(Line).At(x, 0.03f, z).Sheet(width, depth);
        bool IsRoad(int column, int row) => Map[column, row] is { Surface: Stuff.Sand };
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        pen.At(Large).BrickWall(thing.Size / new Vector3(Pitch, 1, Pitch), thing.Seed, thing.IsEdge ? Rim : Calm);
        if (thing.IsEdge && thing.Size is { X: > 9, Y: 1 } && thing.Place.X is < 0.15f or > 0.85f)
            DrawTree(pen.At(new(0, thing.Size.Y, 0), scale: 0.85f));
    }

    /// <summary>A fir of bricks too, with a golden tip.</summary>
    static void DrawTree(Pen pen)
    {
        pen.In(0xC08A56, gloss: 0.2f).Brick(1, 1, hasStuds: false);
        for (var tier = 0; tier < 3; tier++)
            pen.At(0, 0.8f * tier + 0.8f, 0).In(tier == 2 ? 0xF2C23Eu : tier == 1 ? 0x8CC456u : 0x5E9E4Cu, gloss: 0.25f).Brick(3 - tier, 3 - tier);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Colors[seed % Colors.Length], 0.2f)));

    protected override void DrawRoom(Pen pen)
    {
        pen.In(Plate).Box(0, -0.27f, 0, Map.Size.X + 0.1f, 0.5f, Map.Size.Y + 0.1f, 0.06f);
        pen.At(0, Floorboards, 0).Boards(Map.Theme.Table);
        foreach (var side in ForBothTeams(pen))
            DrawBucket(side.At(new(4.5f - Map.Size.X / 2, Block / 2, -0.9f), turn: new(0, 24, 0), scale: 0.3f).At(Matrix4x4.CreateScale(1, 0.8f, 1))); // the road leads to it
        for (var i = 0; i < 28; i++)
        {
            var (angle, way) = (Noise.Pick(i, 1) * MathF.Tau, 27.5f + 15 * Noise.Pick(i, 2));
            var place = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle)) * way * 1.15f + new Vector3(0, Floorboards, 0);
            if (Math.Max(Math.Abs(place.X), Math.Abs(place.Z)) > Map.Size.X / 2 + 1.6f)
                pen.At(place, turn: new(0, 360 * Noise.Pick(i, 3), 0)).In(new Paint(Colors[i % Colors.Length], 0.25f)).Brick(i % 3 == 0 ? 2 : 4, 2);
        }
    }

    /// <summary>Full of bricks, eleven metres wide.</summary>
    static void DrawBucket(Pen pen)
    {
        Paint orange = new(0xFFA148, 0.3f), cream = new(0xF6ECD4, 0.3f);
        pen.In(orange).Lathe(36, (4.2f, 0), (4.4f, 0.2f), (4.6f, 3), (4.8f, 6), (5, 9), (5.35f, 9.1f), (5.35f, 9.7f), (4.85f, 9.7f), (4.7f, 7));
        pen.In(cream).Lathe(36, (4.67f, 3), (4.87f, 6));
        for (var i = 0; i < 14; i++)
        {
            var (way, far) = (MathF.SinCos(i * 2.4f), 0.95f * MathF.Sqrt(i));
            pen.At(new(way.Cos * far, 8.6f - 0.35f * far + 0.3f * Noise.Pick(i, 2), way.Sin * far), turn: new(30 * Noise.Pick(i, 4) - 15, 360 * Noise.Pick(i, 5), 30 * Noise.Pick(i, 6) - 15), scale: 2)
                .In(new Paint(Colors[i % Colors.Length], 0.25f)).Brick(i % 3 == 0 ? 1 : 2, 1);
        }
        pen.In(cream).Tube(0.24f, [.. Enumerable.Range(0, 17).Select(static i => MathF.SinCos(MathF.PI * i / 16) is var way ? new Vector3(5.4f * way.Cos, 9.4f + 1.5f * way.Sin, -5.6f * way.Sin) : default)]);
    }
}

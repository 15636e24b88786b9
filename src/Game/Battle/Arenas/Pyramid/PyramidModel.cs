using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Building blocks on a kitchen table: the wall dark, the first layer purple, with a race track on its lawn, and on it the winner's podium. On the wall stand cocoa and biscuits.</summary>
sealed class PyramidModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Walnut = Color.Hex(0x8E5A3C);

    /// <summary>One for each layer of the pile, for one sees from above how high it is.</summary>
    static readonly Color[] Layers = [Color.Hex(0x8462E2), Color.Hex(0xF47FA8)];

    static readonly Paint Lawn = new(0x6FCB58, 0.05f), Cream = new(0xFBF0D6, 0.05f);

    static readonly Paint[] Checks = [new(0x74D0CE, 0), new(0x62C6C8, 0), new(0x52BCC0, 0)];
    static readonly Paint Glaze = new(0x22B0A6, 0.4f), Drink = new(0x6B3A20, 0.4f), Marshmallow = new(0xFFFFFF, 0.05f);
    static readonly uint[] Paints = [0xF0C03C, 0x4FA37A, 0x9A6CB4];

    /// <summary>What stands on the ways up: an arrow, and on the podium's the place of whoever gets there.</summary>
    static readonly Vector2[] Arrow = [new(-1.2f, -0.55f), new(0, 0.55f), new(1.2f, -0.55f)], One = [new(-0.7f, 0.7f), new(0, 1.25f), new(0, -0.7f)];

    protected override int LongestOf(Stuff stuff) => 8;

    protected override void DrawFloor(Pen pen, int x, int z) => pen.In(ClothAt(x, z)).Sheet(Cell, Cell);

    /// <summary>A tablecloth with pale checks, each as large as a cell: on it one sees where the blocks begin.</summary>
    static Paint ClothAt(int x, int z) => Checks[(x & 1) + (z & 1)];

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.Stuff == Stuff.Grass)
            DrawLayer(pen, thing.Size);
        else
            DrawWall(pen, thing);
    }

    /// <summary>What is below lies within the layer below.</summary>
    static void DrawLayer(Pen pen, Vector3 size)
    {
        var (foot, wood) = (size.Y - Block, Layers[size.Y > Block ? 1 : 0]);
        for (var x = Cell / 2; x < size.X; x += Cell)
            pen.In(new Paint(wood * 0.8f, 0.08f)).Box(x - size.X / 2, foot + Block / 2, 0, Cell, Block - 0.01f, size.Z, 0);
        pen.At(0, size.Y + 0.002f, 0).In(foot > 0 ? new Paint(wood, 0.08f) : Lawn).Sheet(size.X, size.Z, 0.5f);
    }

    static void DrawWall(Pen pen, Thing thing)
    {
        var size = thing.Size;
        pen.In(new Paint(Walnut * 0.5f, 0)).Box(0, size.Y / 2, 0, size.X - 0.1f, size.Y - 0.1f, size.Z - 0.1f, 0); // or light would fall through between the blocks
        for (var z = 0f; z < size.Z; z += Cell)
            for (var (i, x) = ((int)(z / Cell) % 2, 0f); x < size.X; i++)
            {
                var length = MathF.Min(x == 0 && i % 2 == 1 ? Cell : 2 * Cell, size.X - x);
                DrawBlock(pen.At(x + (length - size.X) / 2, 0, z + (Cell - size.Z) / 2), length, size.Y, Walnut * (0.97f + 0.06f * Noise.Pick(thing.Seed * 7 + i * 3 + (int)z, 9)));
                x += length;
            }
        if (thing.Place.Y is < 0.1f or > 0.9f)
            for (var x = 10f; x < size.X; x += 7)
                DrawCrayon(pen.At(new(x - size.X / 2, size.Y, 2.2f), turn: new(0, 16 * Noise.Pick((int)x, 4) - 8, 0)), (int)x);
    }

    /// <summary>The lower ones are pieces of the race track, and planks lead up to the podium. There are always two beside each other, which share a great
    /// sign: one sees at once where one gets up.</summary>
    protected override void DrawRamp(Pen pen, int seed)
    {
        const float Half = Cell / 2;
        var isOfPodium = pen.Place.Y >= Block;
        var wood = Layers[isOfPodium ? 1 : 0];
        var isLeft = Map[pen.At(Cell, 0, 0).Place].Slope == Map[pen.Place].Slope;
        pen.In(new Paint(wood * 0.8f, 0.08f)).Slab(0, (Half, 0, -Half), (Half, 0, Half), (Half, Block, Half));
        var way = pen.At(new(0, Block / 2, 0), turn: new(-float.RadiansToDegrees(MathF.Atan2(Block, Cell)), 0, 0));
        const int Planks = 4;
        const float Lap = 0.1f; // over the rounded edge of the block above
        var length = MathF.Sqrt(Cell * Cell + Block * Block) + Lap;
        for (var i = 0; i < Planks; i++)
        {
            var plank = way.At(0, 0.02f, Lap / 2 + ((i + 0.5f) / Planks - 0.5f) * length);
            if (isOfPodium)
            {
                plank.In(new Paint(wood * (i % 2 == 0 ? 1.04f : 1.16f), 0.05f)).Sheet(Cell, length / Planks, 1.5f);
                continue;
            }
            const float Under = 0.03f; // the kerb: further there, it would show at its upper end
            var outside = isLeft ? -1 : 1;
            plank.At(outside * (Under - RaceTrack.Kerb) / 2, 0, 0).In(RaceTrack.Tarmac).Sheet(Cell - RaceTrack.Kerb + Under, length / Planks, 1.5f);
            plank.At(outside * (Half - RaceTrack.Kerb / 2), 0.015f, 0).In(RaceTrack.Stones[i % 2]).Sheet(RaceTrack.Kerb, length / Planks, 1.5f);
        }
        if (isLeft)
            way.At(new(Half, 0.05f, 0), turn: new(90, 0, 0)).In(Cream).Line(0.7f, isOfPodium ? One : Arrow);
    }

    protected override void DrawRoom(Pen pen)
    {
        const float Under = -0.12f;
        const int Around = 8; // cells of the cloth, on each side of the map
        for (var z = -Around; z < Map.Depth + Around; z++)
            for (var x = -Around; x < Map.Width + Around; x++)
                if (x < 1 || z < 1 || x > Map.Width - 2 || z > Map.Depth - 2) // the rest lies under the blocks
                    pen.At((x + 0.5f) * Cell - Map.Size.X / 2, Under, (z + 0.5f) * Cell - Map.Size.Y / 2).In(ClothAt(x, z)).Sheet(Cell, Cell, 1.5f);
        pen.At(0, Under - 0.3f, 0).Boards(Map.Theme.Table);
        var prints = pen.Piece("prints", baking: Baking with { Darkens = false });
        DrawRim(prints.At(0, Block + 0.02f, 0), 8 * Cell, 8 * Cell);
        DrawRim(prints.At(0, 2 * Block + 0.02f, 0), 2 * Cell, 2 * Cell);
        DrawDaisy(prints.At(0, 2 * Block + 0.02f, 0));
        RaceTrack.Draw(prints.At(0, Block + 0.02f, 0));
        foreach (var side in ForBothTeams(prints))
            RaceTrack.DrawStart(side.At(0, Block + 0.02f, 0));
        foreach (var side in ForBothTeams(pen))
        {
            DrawBiscuits(side.At(new(3.2f - Map.Size.X / 2, Block, 17), turn: new(0, 290, 0), scale: 0.66f));
            DrawCocoa(side.At(new(4.1f - Map.Size.X / 2, Block, 6.3f), turn: new(0, 12, 0), scale: 0.85f));
        }
    }

    /// <summary>A light edge around a layer: there it goes down.</summary>
    static void DrawRim(Pen pen, float width, float depth)
    {
        const float Breadth = 0.5f;
        foreach (var side in new[] { -0.5f, 0.5f })
        {
            pen.At(0, 0, side * (depth - Breadth)).In(Cream).Sheet(width, Breadth);
            pen.At(side * (width - Breadth), 0, 0).In(Cream).Sheet(Breadth, depth - 2 * Breadth);
        }
    }

    static void DrawBlock(Pen pen, float length, float height, Color wood)
    {
        pen.In(new Paint(wood * 0.84f, 0.08f)).Shaded(Grain).Box(0, height / 2, 0, length, height - 0.01f, Cell, 0.09f);
        pen.At(0, height + 0.002f, 0).In(new Paint(wood, 0.08f)).Shaded(Grain).Sheet(length - 0.2f, Cell - 0.2f, 0.7f);
    }

    /// <summary>It lies along x, in its paper.</summary>
    static void DrawCrayon(Pen pen, int seed)
    {
        const float Radius = 0.5f;
        var (wax, crayon) = (Color.Hex(Paints[seed % Paints.Length]), pen.Along(new(-2.2f, Radius, 0), Vector3.UnitX));
        crayon.In(new Paint(wax, 0.2f)).Lathe(24, (0, 0), (Radius, 0), (Radius, 0.5f));
        crayon.In(new Paint(wax * 0.75f, 0.05f)).Lathe(24, (Radius + 0.03f, 0.5f), (Radius + 0.03f, 3.4f));
        crayon.In(Cream).Lathe(24, (Radius + 0.05f, 1), (Radius + 0.05f, 1.25f));
        crayon.In(new Paint(wax, 0.2f)).Lathe(24, (Radius, 3.4f), (Radius, 3.6f), (0.16f, 4.4f), (0, 4.45f));
    }

    /// <summary>Painted on the topmost blocks, and so small that one sees all of it from each start. What one fights for lies in its middle.</summary>
    static void DrawDaisy(Pen pen)
    {
        pen.At(0, 0.015f, 0).In(0xF4BC3C, 0).Round(0.9f, square: 0.9f);
        pen.In(Cream).Patch(static angle => 1.2f + 1.2f * MathF.Sqrt(MathF.Abs(MathF.Cos(4 * angle))), square: 3, around: 80);
    }

    /// <summary>Somebody bathes in it, between marshmallows, and looks back along z.</summary>
    static void DrawCocoa(Pen pen)
    {
        const float Full = 2.5f;
        pen.In(Glaze).Lathe(52, (0, 0.1f), (1.6f, 0), (1.9f, 0.15f), (2.45f, 1.15f), (2.75f, 2.3f), (2.8f, 2.9f));
        pen.In(Cream).Lathe(52, (2.8f, 2.9f), (2.8f, 3.08f), (2.68f, 3.15f), (2.52f, 3.08f), (2.48f, 2.9f), (2.45f, Full - 0.1f));
        pen.At(0, Full, 0).In(Drink).Round(2.48f, square: 0.5f);
        pen.At(new(0, 1.6f, 0), turn: new(-40, -45, 0)).In(Glaze)
            .Tube(0.32f, [.. from i in Enumerable.Range(0, 13) let way = MathF.SinCos(MathF.PI * i / 12) select new Vector3(2.3f + 1.35f * way.Sin, way.Cos, 0)]);
        foreach (var (x, z, turn) in new[] { (-1.35f, 1.3f, 20), (0.05f, 1.85f, 70), (1.3f, 1.35f, 110), (-1.6f, -1.2f, 40), (1.6f, -1.2f, 0) })
            pen.At(new(x, Full - 0.15f, z), turn: new(14, turn, 10)).In(Marshmallow).Lathe(18, (0.36f, 0), (0.45f, 0.1f), (0.45f, 0.55f), (0.36f, 0.66f), (0, 0.68f));
        GingerbreadMan.Draw(pen.At(0, Full, 0));
    }

    static void DrawBiscuits(Pen pen)
    {
        for (var i = 0; i < 4; i++)
        {
            var biscuit = i == 3 ? pen.At(new(6.2f, 0.7f, -1.5f), turn: new(0, 20, 9)) : pen.At(0.3f * (i % 2), i * 0.95f, 0.25f * i);
            biscuit.In(0xC98F4E, gloss: 0.03f).Lathe(48, i == 3 ? Bitten : null, (0, 0), (3.1f, 0), (3.3f, 0.2f), (3.3f, 0.65f), (3.05f, 0.9f), (0, 0.95f));
            for (var k = 1; k < 10 && i > 1; k++) // nobody sees them on those below
                biscuit.In(0x5A3420, gloss: 0.2f).Blob(new(MathF.Cos(k * 2.4f) * 0.9f * MathF.Sqrt(k), 0.93f, MathF.Sin(k * 2.4f) * 0.9f * MathF.Sqrt(k)),
                    new(0.38f, 0.22f, 0.34f), fineness: 1, seed: k);
        }
    }

    /// <summary>Two bites are missing.</summary>
    static float Bitten(float angle, float height) => 1 - 0.3f * MathF.Max(Bite(angle - 1.9f), Bite(angle - 2.4f));

    static float Bite(float aside) => MathF.Sqrt(MathF.Max(0, 1 - aside * aside * 11));

    static Color Grain(Vector3 place, Color wood) => wood * (0.97f + 0.06f * Noise.Smooth(new(place.X * 0.5f, place.Y * 3, place.Z * 4)));
}

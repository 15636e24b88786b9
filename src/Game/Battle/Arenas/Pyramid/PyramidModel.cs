using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Building blocks on a kitchen table: the wall dark, the first layer like honey, the second green. What bars the way has a letter. On the wall stand cocoa and biscuits.</summary>
sealed class PyramidModel(BattleMap map) : ToyGround(map)
{
    static readonly Color Walnut = Color.Hex(0x9A6440);

    /// <summary>One for each layer of the pile, for one sees from above how high it is.</summary>
    static readonly Color[] Layers = [Color.Hex(0xEDAA62), Color.Hex(0x8CCB8E)];

    static readonly Paint Cream = new(0xFBF0D6, 0.05f), Arrow = new(0xF2BE78, 0.05f);
    static readonly uint[] Paints = [0xF0C03C, 0x4FA37A, 0x9A6CB4], Frames = [0x9A6CB4, 0x2F9A94, 0xE8853A];

    /// <summary>They read the same from both sides of the table.</summary>
    const string Letters = "OX";

    protected override int LongestOf(Stuff stuff) => 8;

    /// <summary>A chequered tablecloth.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Check = Cell / 2;
        for (var i = 0; i < 2; i++)
            for (var j = 0; j < 2; j++)
                pen.At((i - 0.5f) * Check, 0, (j - 0.5f) * Check).In(Cloth(x * 2 + i, z * 2 + j)).Sheet(Check, Check);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var isFloor = thing.Stuff == Stuff.Grass;
        if (!isFloor && !thing.IsEdge)
        {
            DrawLetter(pen, thing.Size, thing.Seed / 7);
            return;
        }
        var foot = isFloor ? thing.Size.Y - Block : 0; // what is below lies within the layer below
        var height = thing.Size.Y - foot;
        pen.In(new Paint(Walnut * 0.5f, 0)).Box(0, foot + height / 2, 0, thing.Size.X - 0.1f, height - 0.1f, thing.Size.Z - 0.1f, 0); // or light would fall through between the blocks
        for (var z = 0f; z < thing.Size.Z; z += Cell)
            for (var (i, x) = ((int)(z / Cell) % 2, 0f); x < thing.Size.X; i++)
            {
                var length = MathF.Min(x == 0 && i % 2 == 1 ? Cell : 2 * Cell, thing.Size.X - x);
                var seed = thing.Seed * 7 + i * 3 + (int)z;
                var place = pen.At(x + (length - thing.Size.X) / 2, foot, z + (Cell - thing.Size.Z) / 2);
                DrawBlock(place, length, height, (isFloor ? Layers[foot > 0 ? 1 : 0] : Walnut) * (0.92f + 0.13f * Noise.Pick(seed, 9)));
                x += length;
            }
        if (thing.IsEdge && thing.Place.Y is < 0.1f or > 0.9f)
            for (var x = 3f; x < thing.Size.X; x += 7)
                DrawCrayon(pen.At(new(x - thing.Size.X / 2, thing.Size.Y, 2.2f), turn: new(0, 16 * Noise.Pick((int)x, 4) - 8, 0)), (int)x);
    }

    /// <summary>Two arrows show the way up.</summary>
    protected override void DrawRamp(Pen pen, int seed)
    {
        Wedge(pen.In(Cream));
        var slope = pen.At(new(0, Block / 2 + 0.02f, 0), turn: new(-float.RadiansToDegrees(MathF.Atan2(Block, Cell)), 0, 0)).In(Arrow);
        foreach (var foot in new[] { -1.2f, 0.1f })
            slope.OnBothSides(half =>
            {
                int Corner(float x, float z) => half.Corner(new(x, 0, foot + z), Vector3.UnitY);
                half.Quad(Corner(0, 0.5f), Corner(1, 0), Corner(1, 0.55f), Corner(0, 1.05f));
            });
    }

    protected override void DrawRoom(Pen pen)
    {
        const float Under = -0.12f, Check = 3;
        for (var i = -16; i < 16; i++)
            for (var j = -16; j < 16; j++)
                pen.At((i + 0.5f) * Check, Under, (j + 0.5f) * Check).In(Cloth(i, j)).Sheet(Check, Check, 1.5f);
        pen.At(0, Under - 0.3f, 0).Boards(Map.Theme.Table);
        var prints = pen.Piece("prints", baking: Baking with { Darkens = false });
        DrawDaisy(prints.At(0, 2 * Block + 0.02f, 0));
        foreach (var side in ForBothTeams(prints))
            DrawSnail(side.At(new(-3, Block + 0.02f, 8.05f), turn: new(0, 176, 0)));
        foreach (var side in ForBothTeams(pen))
        {
            DrawCup(side.At(new(4 - Map.Size.X / 2, Block, -12.9f), turn: new(0, 70, 0), scale: 0.46f).At(Matrix4x4.CreateScale(1, 0.45f, 1)));
            DrawBiscuits(side.At(new(3.2f - Map.Size.X / 2, Block, 13), turn: new(0, 70, 0), scale: 0.66f));
            DrawGingerbread(side.At(new(3.2f - Map.Size.X / 2, Block, -2.2f), turn: new(0, 38, 0), scale: 0.72f));
            DrawTank(side.At(new(-15.3f, 0.03f, 11.4f), turn: new(0, 187, 0), scale: 0.8f));
            DrawGame(side.At(new(8.6f, 0.03f, 15.2f), turn: new(0, 172, 0)));
        }
    }

    static void DrawLetter(Pen pen, Vector3 size, int seed)
    {
        var paint = new Paint(Frames[seed % Frames.Length], 0.1f);
        pen.In(paint).Box(0, size.Y / 2, 0, size.X - 0.1f, size.Y, size.Z - 0.1f, 0.12f);
        pen.At(0, size.Y + 0.01f, 0).In(Cream).Sheet(size.X - 0.7f, size.Z - 0.7f);
        pen.At(new(0, size.Y + 0.03f, 0), turn: new(90, 0, 0)).In(paint).Write(Letters[seed / 3 % Letters.Length].ToString(), height: 1.5f, stroke: 0.36f);
    }

    static void DrawBlock(Pen pen, float length, float height, Color wood)
    {
        pen.In(new Paint(wood * 0.84f, 0.08f)).Shaded(Grain).Box(0, height / 2, 0, length, height - 0.01f, Cell, 0.09f);
        pen.At(0, height + 0.002f, 0).In(new Paint(wood, 0.08f)).Shaded(Grain).Sheet(length - 0.2f, Cell - 0.2f);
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

    /// <summary>What a child has drawn on a sheet of paper: a tank in the sun.</summary>
    static void DrawTank(Pen pen)
    {
        pen.In(Cream).Sheet(6, 4, 2);
        var crayon = pen.At(new(0, 0.015f, 0), turn: new(90, 0, 0));
        crayon.In(0xF2B32E, 0).Line(1.1f, new(-1.95f, 1), new(-1.85f, 1));
        for (var i = 0; i < 8; i++)
            if (MathF.SinCos(i * MathF.PI / 4) is var way)
                crayon.In(0xF2B32E, 0).Line(0.13f, new(-1.9f + 0.72f * way.Cos, 1 + 0.72f * way.Sin), new(-1.9f + way.Cos, 1 + way.Sin));
        crayon.In(0x5FAE6A, 0).Line(0.22f, new(-2.7f, -1.45f), new(-1, -1.35f), new(1, -1.5f), new(2.7f, -1.4f));
        var tank = crayon.In(0x3F7FD0, 0);
        tank.Line(0.62f, new(-0.5f, -0.35f), new(1.7f, -0.35f));
        tank.Line(0.7f, new(0.4f, 0.25f), new(0.8f, 0.25f));
        tank.Line(0.2f, new(1, 0.35f), new(2.3f, 0.75f));
        foreach (var x in new[] { -0.5f, 0.2f, 0.9f, 1.6f })
            crayon.At(0, 0, -0.01f).In(0x4A4450, 0).Line(0.46f, new(x, -0.95f), new(x + 0.05f, -0.95f));
    }

    /// <summary>Painted all over the topmost blocks. What one fights for lies in its middle.</summary>
    static void DrawDaisy(Pen pen)
    {
        pen.At(0, 0.015f, 0).In(0xF4BC3C, 0).Round(1.7f, square: 1.7f);
        pen.In(Cream).Patch(static angle => 2.4f + 2.5f * MathF.Sqrt(MathF.Abs(MathF.Cos(4 * angle))), square: 5, around: 80);
    }

    /// <summary>On its way along the blocks, to the right.</summary>
    static void DrawSnail(Pen pen)
    {
        var crayon = pen.At(default, turn: new(90, 0, 0));
        var body = crayon.In(Paints[1], 0);
        body.Line(0.7f, new(-2.6f, -1.1f), new(1.7f, -1.1f), new(2.2f, 0));
        body.Line(0.16f, new(2.2f, 0), new(1.9f, 0.95f));
        body.Line(0.16f, new(2.3f, 0), new(2.75f, 0.85f));
        var shell = new Vector3(-0.4f, 0.2f, -0.01f);
        crayon.At(shell, turn: new(-90, 0, 0)).In(Paints[2], 0).Round(1.4f, square: 1.4f);
        crayon.At(shell with { Z = -0.02f }).In(Cream).Line(0.2f, [.. from step in Enumerable.Range(0, 17) let way = MathF.SinCos(step * 0.7f) select new Vector2(way.Sin, way.Cos) * (0.06f + 0.065f * step)]);
    }

    /// <summary>Noughts and crosses, before the last move.</summary>
    static void DrawGame(Pen pen)
    {
        pen.In(Cream).Sheet(4.2f, 4.2f, 2);
        var crayon = pen.At(new(0, 0.015f, 0), turn: new(90, 0, 0));
        foreach (var line in new[] { -0.6f, 0.62f })
        {
            crayon.In(Paints[1], 0).Line(0.13f, new(line, -1.8f), new(line + 0.08f, 1.75f));
            crayon.In(Paints[1], 0).Line(0.13f, new(-1.8f, line), new(1.75f, line - 0.08f));
        }
        foreach (var (mark, x, y) in new[] { ("X", -1, 1), ("X", 0, 0), ("X", -1, -1), ("O", 1, -1), ("O", -1, 0) })
            crayon.At(1.22f * x, 1.22f * y, 0).In(mark == "X" ? Paints[2] : Frames[2], 0).Write(mark, height: 0.8f, stroke: 0.15f);
    }

    static void DrawCup(Pen pen)
    {
        Paint glaze = new(0x2FA79A, 0.3f), inside = new(0xF3EBDA, 0.3f), cocoa = new(0x6B3F26, 0.3f), foam = new(0xF6EEDF, 0.1f);
        pen.In(inside).Lathe(48, (0, 0), (4.5f, 0), (6.5f, 0.9f), (6.7f, 1.1f), (6.3f, 1.1f), (4.5f, 0.35f), (0, 0.35f));
        pen.In(glaze).Lathe(52, (0, 0.4f), (4, 0.4f), (4.7f, 0.8f), (5, 1.8f), (5, 9.6f), (4.9f, 9.9f), (4.7f, 9.9f));
        pen.In(inside).Lathe(52, (5.02f, 3.4f), (5.02f, 4.1f));
        pen.In(inside).Lathe(52, (5.02f, 4.6f), (5.02f, 4.9f));
        pen.In(inside).Lathe(52, (4.7f, 9.9f), (4.6f, 9.6f), (4.6f, 8.4f));
        pen.At(0, 8.7f, 0).In(cocoa).Lathe(36, (4.65f, 0), (0, 0.05f));
        for (var i = 0; i < 5; i++)
            pen.In(foam).At(new(MathF.Cos(i * 1.9f) * (1.2f + 0.35f * i), 8.85f, MathF.Sin(i * 1.9f) * (1.2f + 0.35f * i)), turn: new(9 * i, 40 * i, 14)).Box(0, 0, 0, 1.5f, 1.1f, 1.5f, 0.35f);
        pen.In(glaze).Tube(0.65f, [.. Enumerable.Range(0, 15).Select(static i =>
        {
            var (sine, cosine) = MathF.SinCos(MathF.PI * i / 14);
            return new Vector3(4.7f + 3 * sine, 5.3f + 2.8f * cosine, 0);
        })]);
    }

    static void DrawBiscuits(Pen pen)
    {
        for (var i = 0; i < 4; i++)
        {
            var biscuit = i == 3 ? pen.At(new(6.2f, 0.7f, -1.5f), turn: new(0, 20, 9)) : pen.At(0.3f * (i % 2), i * 0.95f, 0.25f * i);
            biscuit.In(0xC98F4E, gloss: 0.03f).Lathe(48, i == 3 ? Bitten : null, (0, 0), (3.1f, 0), (3.3f, 0.2f), (3.3f, 0.65f), (3.05f, 0.9f), (0, 0.95f));
            for (var k = 1; k < 10; k++)
                biscuit.In(0x5A3420, gloss: 0.2f).Blob(new(MathF.Cos(k * 2.4f) * 0.9f * MathF.Sqrt(k), 0.93f, MathF.Sin(k * 2.4f) * 0.9f * MathF.Sqrt(k)), new(0.38f, 0.22f, 0.34f), fineness: 1, seed: k);
        }
    }

    /// <summary>A little man with icing lies on a napkin, with his head ahead.</summary>
    static void DrawGingerbread(Pen pen)
    {
        const float Top = 0.7f;
        pen.At(new(0, 0.04f, -0.1f), turn: new(0, -12, 0)).In(Cream).Sheet(7.4f, 7.8f, 2);
        pen.In(0xCE8C48, gloss: 0.05f).Lathe(96, Gingerbread, (0.98f, 0), (1.02f, 0.25f), (1, 0.5f), (0.92f, Top), (0, Top));
        var icing = pen.At(new(0, Top + 0.03f, 0), turn: new(90, 0, 0)).In(Cream);
        icing.Line(0.17f, new(-0.55f, 2.1f), new(-0.25f, 1.82f), new(0.25f, 1.82f), new(0.55f, 2.1f));
        foreach (var side in new[] { -1, 1 })
        {
            icing.Line(0.17f, new(side * 2, 1.05f), new(side * 2.15f, 0.5f), new(side * 2.15f, -0.1f));
            icing.Line(0.17f, new(side * 0.65f, -2.3f), new(side * 1.25f, -2.1f), new(side * 1.75f, -1.65f));
            pen.In(0x5A3420, gloss: 0.2f).Dome(new(side * 0.42f, Top, 2.6f), 0.2f, segments: 16);
        }
        foreach (var z in new[] { 1.05f, 0.4f, -0.35f }) // beside the very middle, whose light would spread all over him
            pen.In(Paints[1], gloss: 0.2f).Dome(new(0, Top, z), 0.24f, segments: 16);
    }

    /// <summary>His outline: a head, two arms and two legs around a belly.</summary>
    static float Gingerbread(float angle, float height)
    {
        (float Way, float Length, float Breadth)[] limbs = [(MathF.PI / 2, 1.95f, 0.42f), (0.2f, 1.5f, 0.3f), (MathF.PI - 0.2f, 1.5f, 0.3f), (-1.02f, 1.8f, 0.31f), (1.02f - MathF.PI, 1.8f, 0.31f)];
        return 1.3f + limbs.Sum(limb => limb.Length * MathF.Exp(-MathF.Pow(MathF.IEEERemainder(angle - limb.Way, MathF.Tau) / limb.Breadth, 4)));
    }

    /// <summary>Two bites are missing.</summary>
    static float Bitten(float angle, float height) => 1 - 0.3f * MathF.Max(Bite(angle - 1.9f), Bite(angle - 2.4f));

    static float Bite(float aside) => MathF.Sqrt(MathF.Max(0, 1 - aside * aside * 11));

    static Paint Cloth(int x, int z) => new(((x & 1) + (z & 1)) switch { 0 => 0xE9E1D0u, 1 => 0xB9C6C4u, _ => 0x8FA9AEu }, 0);

    static Color Grain(Vector3 place, Color wood) => wood * (0.97f + 0.06f * Noise.Smooth(new(place.X * 0.5f, place.Y * 3, place.Z * 4)));
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Building blocks of beech, some of them painted, on a kitchen table. On them steams a mug.</summary>
sealed class PyramidModel(BattleMap map) : ToyGround(map)
{
    const float Gap = 0.03f;

    /// <summary>Two tones for each layer of the pile: the higher, the lighter.</summary>
    static readonly (Color Dark, Color Light)[] Woods =
        [(Color.Hex(0xC0905C), Color.Hex(0xD0A26D)), (Color.Hex(0xE3C497), Color.Hex(0xEBD2AB))];

    static readonly uint[] Paints = [0xB25C4E, 0xD3A653, 0x6A9270, 0x5F84A0, 0xCB8659];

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
        var foot = isFloor ? thing.Size.Y - Block : 0; // what is below lies within the layer below
        var height = thing.Size.Y - foot;
        pen.In(new Paint(Woods[0].Dark * 0.5f, 0)).Box(0, foot + height / 2, 0, thing.Size.X - 0.1f, height - 0.1f, thing.Size.Z - 0.1f, 0); // or light would fall through between the blocks
        for (var z = 0f; z < thing.Size.Z; z += Cell)
            for (var (i, x) = ((int)(z / Cell) % 2, 0f); x < thing.Size.X; i++)
            {
                var length = MathF.Min(x == 0 && i % 2 == 1 ? Cell : 2 * Cell, thing.Size.X - x);
                var seed = thing.Seed * 7 + i * 3 + (int)z;
                DrawBlock(pen.At(x + (length - thing.Size.X) / 2, foot, z + (Cell - thing.Size.Z) / 2), length, height, seed, Woods[foot > 0 ? 1 : 0], isFloor ? 0.1f : 0.4f);
                if (thing.IsEdge && seed % 4 != 0)
                    DrawCrown(pen.At(x + (length - thing.Size.X) / 2, thing.Size.Y, z + (Cell - thing.Size.Z) / 2), seed);
                x += length;
            }
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Paints[seed % Paints.Length], 0.12f)).Shaded(Grain));

    protected override void DrawRoom(Pen pen)
    {
        const float Under = -0.12f, Check = 3;
        for (var i = -16; i < 16; i++)
            for (var j = -16; j < 16; j++)
                pen.At((i + 0.5f) * Check, Under, (j + 0.5f) * Check).In(Cloth(i, j)).Sheet(Check, Check, 1.5f);
        pen.At(0, Under - 0.3f, 0).Boards(Map.Theme.Table);
        foreach (var side in ForBothTeams(pen))
            DrawMug(side.At(new(1 - Map.Size.X / 2, Block, -14), turn: new(0, 35, 0), scale: 0.6f));
        DrawBiscuits(pen.At(12, Under, 34));
    }

    static void DrawBlock(Pen pen, float length, float height, int seed, (Color Dark, Color Light) wood, float painted)
    {
        var pick = Noise.Pick(seed, 4);
        var paint = new Paint(pick < painted ? Color.Hex(Paints[seed % Paints.Length]) : Color.Lerp(wood.Dark, wood.Light, Noise.Pick(seed, 9)), 0.1f);
        var block = pen.In(paint).Shaded(Grain);
        block.Box(0, height / 2, 0, length - Gap, height - 0.01f, Cell - Gap, 0.09f);
        block.At(0, height + 0.002f, 0).Sheet(length - 0.24f, Cell - 0.24f);
    }

    /// <summary>What a child puts on a wall when the blocks run out.</summary>
    static void DrawCrown(Pen pen, int seed)
    {
        var paint = pen.In(new Paint(Paints[(seed / 2) % Paints.Length], 0.12f)).Shaded(Grain);
        switch (seed % 4)
        {
            case 1: paint.Slab(0.06f, (1.2f, 0, -0.7f), (1.2f, 0, 0.7f), (0, 1.1f, -0.7f), (0, 1.1f, 0.7f)); break;
            case 2: paint.Lathe(28, (0, 0), (0.8f, 0), (0.85f, 0.06f), (0.85f, 0.9f), (0.78f, 0.98f), (0, 0.98f)); break;
            case 3: paint.Lathe(24, (0, 0), (0.95f, 0), (0.95f, 0.12f), (0.05f, 1.3f), (0, 1.3f)); break;
        }
    }

    static void DrawMug(Pen pen)
    {
        Paint glaze = new(0x4C86A0, 0.35f), inside = new(0xF3EBDA, 0.3f), cocoa = new(0x6B3F26, 0.3f), foam = new(0xF6EEDF, 0.1f);
        pen.In(inside).Lathe(40, (0, 0), (5.5f, 0), (9, 0.9f), (9.2f, 1.1f), (8.8f, 1.1f), (5.5f, 0.35f), (0, 0.35f));
        pen.In(glaze).Lathe(44, (0, 0.4f), (4, 0.4f), (4.7f, 0.8f), (5, 1.8f), (5, 9.6f), (4.9f, 9.9f), (4.7f, 9.9f));
        pen.In(inside).Lathe(44, (5.02f, 3.4f), (5.02f, 4.1f));
        pen.In(inside).Lathe(44, (5.02f, 4.6f), (5.02f, 4.9f));
        pen.In(inside).Lathe(44, (4.7f, 9.9f), (4.6f, 9.6f), (4.6f, 8.4f));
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
            biscuit.In(0xC98F4E, gloss: 0.03f).Lathe(30, static (angle, _) => 1 + 0.035f * MathF.Cos(angle * 15), (0, 0), (3.1f, 0), (3.3f, 0.2f), (3.3f, 0.65f), (3.05f, 0.9f), (0, 0.95f));
            for (var k = 0; k < 9; k++)
                biscuit.In(0x5A3420, gloss: 0.2f).Blob(new(MathF.Cos(k * 2.4f) * 0.9f * MathF.Sqrt(k), 0.93f, MathF.Sin(k * 2.4f) * 0.9f * MathF.Sqrt(k)), new(0.38f, 0.22f, 0.34f), fineness: 1, seed: k);
        }
    }

    static Paint Cloth(int x, int z) => new(((x & 1) + (z & 1)) switch { 0 => 0xE9E1D0u, 1 => 0xB9C6C4u, _ => 0x8FA9AEu }, 0);

    static Color Grain(Vector3 place, Color wood) => wood * (0.9f + 0.16f * Noise.Smooth(new(place.X * 0.5f, place.Y * 3, place.Z * 4)));
}

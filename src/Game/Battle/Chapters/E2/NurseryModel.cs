using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>
/// A play rug with large pictures printed on it, building bricks and cushions. Heights are cushions, one upon the other; walls of brick are studded bricks; the edge is made of
/// wooden blocks, and sand is a road. Over the far edge looks the toy chest, which somebody has left open.
/// </summary>
sealed partial class NurseryModel(BattleMap map, string word, IReadOnlyList<(char Mark, Action<Pen> Draw)> prints) : ToyGround(map)
{
    const float Floorboards = -0.35f;

    /// <summary>How far the letters of the word lie above the middle of their blocks, in metres: what the player is told covers the lower edge of the picture.</summary>
    const float Raised = 0.2f;

    public static readonly Color Road = Color.Hex(0xFFD368);
    static readonly Color Rug = Color.Hex(0x5FA350), Hill = Color.Hex(0x6DB05A), Seam = Color.Hex(0xEFE6D0), Wood = Color.Hex(0xC98F58), Foam = Color.Hex(0x9C8CD0);
    static readonly uint[] Blocks = [0xC47F68, 0xCFA860, 0x7EA17C, 0x9683A8, 0x789FAE];

    /// <summary>Whether its low walls are festive too.</summary>
    public bool IsFestive { get; init; }

    protected override int LongestOf(Stuff stuff) => 6;

    protected override void DrawFloor(Pen pen, int x, int z) => pen.In(new Paint(Rug, 0)).Sheet(Cell, Cell, 0.375f);

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.Stuff == Stuff.Brick && IsFestive)
            DrawFestiveWall(pen, thing, Lilac, Golden);
        else if (thing.Stuff == Stuff.Brick)
            pen.BrickWall(thing.Size, thing.Seed, Motley);
        else if (thing.IsEdge)
            DrawBlocks(pen, thing);
        else if (thing.Stuff != Stuff.Grass) // cushions are larger than things may be
            DrawFestiveWall(pen, thing, Rosy, Candy);
    }

    /// <summary>A wedge of foam.</summary>
    protected override void DrawRamp(Pen pen, int seed)
    {
        Wedge(pen.In(new Paint(Foam, 0.1f)));
        var slope = pen.At(new(0, Block / 2 + 0.015f, 0), turn: new(-float.RadiansToDegrees(MathF.Atan2(Block, Cell)), 0, 0)).In(new Paint(Color.Lerp(Foam, Seam, 0.6f), 0));
        foreach (var side in new[] { -1, 1 })
        {
            slope.At(side * (Cell / 2 - 0.1f), 0, 0).Sheet(0.24f, MathF.Sqrt(Block * Block + Cell * Cell), 0.6f);
            foreach (var row in new[] { -1, 0, 1 }) // one sees from above which way it leads
                slope.At(new(side * 0.42f, 0, row), turn: new(0, side * 45, 0)).Sheet(1.25f, 0.26f, 0.6f);
        }
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, Floorboards, 0).Boards(Map.Theme.Table);
        pen.In(new Paint(Rug * 0.8f, 0)).Box(0, Floorboards / 2 - 0.02f, 0, Map.Size.X + 3, -Floorboards, Map.Size.Y + 3, 0.1f);
        for (var x = -Map.Size.X / 2; x < Map.Size.X / 2; x += 0.7f)
            foreach (var end in new[] { -1, 1 })
                pen.In(new Paint(Seam, 0)).Rod(new(x, -0.2f, end * (Map.Size.Y / 2 + 1.4f)),
                    new(x + 0.3f * Noise.Pick((int)(x * 2), end), Floorboards + 0.05f, end * (Map.Size.Y / 2 + 2.8f)), 0.1f, segments: 5);
        var corner = pen.At(-Map.Size.X / 2, 0, -Map.Size.Y / 2);
        DrawPrints(corner.Piece("prints", baking: Baking with { Darkens = false }));
        DrawCushions(corner);
        DrawChest(pen.At(0, Floorboards, Map.Size.Y / 2 + 9));
    }

    /// <summary>Round hills as in a picture book, upon them the large pictures, and then the roads.</summary>
    /// <param name="pen">In the lower left corner of the map.</param>
    void DrawPrints(Pen pen)
    {
        const float Apart = 13, Roads = 8 * RugPrints.Layer;
        for (var x = 0; x < Map.Size.X / Apart; x++)
            for (var z = 0; z < Map.Size.Y / Apart; z++)
                pen.At((x + 0.4f + 0.2f * Noise.Pick(x, z, 3)) * Apart, RugPrints.Layer, (z + 0.4f + 0.2f * Noise.Pick(z, x, 5)) * Apart).In(new Paint(Hill, 0))
                    .Round(3.8f + 1.4f * Noise.Pick(x, z), square: 0.4f, around: 60);
        foreach (var (mark, draw) in prints)
            foreach (var (x, z) in Map.CellsOf(mark))
                draw(pen.At((x + 0.5f) * Cell, 2 * RugPrints.Layer, (z + 0.5f) * Cell));
        for (var x = 0; x < Map.Width; x++)
            for (var z = 0; z < Map.Depth; z++)
                if (IsRoad(x, z))
                    DrawRoad(pen.At((x + 0.5f) * Cell, Roads, (z + 0.5f) * Cell), x, z);
    }

    bool IsRoad(int x, int z) => Map[x, z].Surface == Stuff.Sand;

    /// <summary>A white line along each side, and dashes to where it leads.</summary>
    void DrawRoad(Pen pen, int x, int z)
    {
        pen.In(new Paint(Road, 0)).Sheet(Cell, Cell, 0.375f);
        foreach (var (way, turn) in new[] { ((X: 0, Z: 1), 0), ((X: 1, Z: 0), 90), ((X: 0, Z: -1), 180), ((X: -1, Z: 0), 270) })
        {
            var side = pen.At(default, turn: new(0, turn, 0)).In(new Paint(Seam, 0));
            if (IsRoad(x + way.X, z + way.Z))
                side.At(0, RugPrints.Layer, 0.75f).Sheet(0.16f, 0.8f);
            else
                side.At(0, RugPrints.Layer, 1.4f).Sheet(Cell, 0.12f);
        }
    }

    /// <summary>Children learn to read with them.</summary>
    void DrawBlocks(Pen pen, Thing thing)
    {
        var (columns, rows) = ((int)MathF.Round(thing.Size.X / Cell), (int)MathF.Round(thing.Size.Z / Cell));
        var light = thing.Place.X < 0.12f ? 1.45f : 1.2f; // of those on the left one sees only the sides in the shade
        for (var i = 0; i < columns * rows; i++)
        {
            var (seed, high) = (thing.Seed + i * 7, thing.Size.Y + 0.14f * Noise.Pick(thing.Seed, i));
            var block = pen.At(new((i % columns + 0.5f) * Cell - thing.Size.X / 2, 0, (i / columns + 0.5f) * Cell - thing.Size.Z / 2), turn: new(0, 4 * Noise.Pick(i, seed) - 2, 0));
            block.In(new Paint(Wood * (0.94f + 0.1f * Noise.Pick(seed, i)), 0.15f)).Shaded((place, wood) => place.Y < high / 2 ? wood * light : wood)
                .Box(0, high / 2, 0, Cell - 0.06f, high, Cell - 0.06f, 0.16f);
            var corner = new Vector2(thing.Place.X * Map.Width - columns / 2f, thing.Place.Y * Map.Depth - rows / 2f);
            DrawFace(block.At(new(0, high + 0.005f, 0), turn: new(90, 0, 0)), seed, Cell, LetterAt((int)MathF.Round(corner.X) + i % columns, (int)MathF.Round(corner.Y) + i / columns));
            for (var side = 0; side < 4; side++)
                DrawFace(block.At(default, turn: new(0, side * 90, 0)).At(0, high - Block / 2, 0.03f - Cell / 2 - 0.005f), seed + side + 1, Block, light: light);
        }
    }

    /// <summary>The letter of the word that a block behind the start has, if it is one of them.</summary>
    char? LetterAt(int x, int z)
    {
        if (word == "")
            return null;
        var start = Map.CellsOf('@').First();
        while (start.Z > 0 && Map[start.X, start.Z].Floor == 0)
            start.Z--;
        var place = x - start.X + word.Length / 2;
        return z == start.Z && place >= 0 && place < word.Length ? word[place] : null;
    }

    /// <summary>A coloured field: with a letter if the blocks say something there, else now and then with a star.</summary>
    /// <param name="pen">In its middle, for somebody who looks along z.</param>
    /// <param name="light">More for the sides: half of them lie in the shade.</param>
    static void DrawFace(Pen pen, int seed, float high, char? letter = null, float light = 1)
    {
        var field = Color.Hex(Blocks[seed % Blocks.Length]) * light;
        var flat = pen.At(default, turn: new(-90, 0, 0));
        flat.In(new Paint(field, 0.05f)).Sheet(Cell - 0.66f, high - 0.66f, 0.6f);
        if (letter is { } sign)
            pen.At(0, Raised, -0.012f).In(new Paint(Seam, 0)).Write(sign.ToString(), height: high * 0.5f, stroke: high * 0.1f);
        else if (Noise.Pick(seed, 3) < 0.2f)
            flat.At(0, 0.01f, 0).In(new Paint(Color.Lerp(field, Seam * light, 0.25f), 0)).Star(high * 0.32f);
    }

    /// <summary>A bear, a ball and a horn look out of it.</summary>
    static void DrawChest(Pen pen)
    {
        Paint wood = new(Wood, 0.2f), dark = new(Wood * 0.35f, 0), band = new(0x5E8C96, 0.3f), fur = new(0xA97848, 0), snout = new(0xE4C79C, 0), eye = new(0x2A2420, 0.7f);
        pen.In(wood).Box(0, 3.4f, 0, 22, 6.8f, 10, 0.35f);
        pen.In(dark).Box(0, 6.9f, 0, 20.6f, 0.1f, 8.6f, 0);
        foreach (var side in new[] { -7.5f, 7.5f })
            pen.In(band).Box(side, 3.4f, 0, 1.4f, 6.95f, 10.2f, 0.1f);
        pen.At(new(0, 6.6f, 5), turn: new(-72, 0, 0)).In(wood).Box(0, 0.5f, 5, 22, 1, 10, 0.35f);
        var bear = pen.At(-4.5f, 8.2f, -1.5f);
        bear.In(fur).Ball(default, 3, segments: 26);
        bear.In(snout).Ball(new(0, -0.7f, -2.4f), 1.25f, segments: 18);
        bear.In(eye).Ball(new(0, -0.2f, -3.5f), 0.4f);
        foreach (var side in new[] { -1, 1 })
        {
            bear.In(fur).Ball(new(side * 2.3f, 2.3f, 0), 1.1f, segments: 18);
            bear.In(eye).Ball(new(side * 1.05f, 0.6f, -2.65f), 0.34f);
            bear.In(fur).Ball(new(side * 3.1f, -1.6f, -2.6f), 1, segments: 16);
        }
        pen.At(4.2f, 7.6f, -1).In(0xC9473C, gloss: 0.5f).Ball(default, 2.5f, segments: 26);
        pen.At(4.2f, 7.6f, -1).In(0xF2E6CC, gloss: 0.5f).Hoop(default, new Vector3(0.3f, 1, 0.2f).Normalised(), 2.42f, 0.3f, segments: 36);
        pen.Along(new(8, 6.5f, 1), new Vector3(0.35f, 1, -0.2f).Normalised()).In(0xD9A23E, gloss: 0.6f).Lathe(24, (0.4f, 0), (0.5f, 2.5f), (0.9f, 3.6f), (1.9f, 4.4f), (1.7f, 4.4f), (0.6f, 3.4f));
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A play rug with cushions and building bricks on it. Over its far edge looks the toy chest, which somebody has left open.</summary>
sealed partial class NurseryModel(BattleMap map) : ToyGround(map)
{
    const float Floorboards = -0.35f;

    static readonly Color Rug = Color.Hex(0x7F9E86), Leaf = Color.Hex(0x6C8C78), Road = Color.Hex(0xB9B2A4), Seam = Color.Hex(0xEFE6D0), Wood = Color.Hex(0xC98F58);
    static readonly uint[] Bricks = [0xB9483E, 0xD9A23E, 0x4F9C93, 0xE6DCC6, 0xD0713F], Cushions = [0xC98A7A, 0xD9B36A, 0x9C87B0, 0xE2D2B4], Blocks = [0xC9584A, 0xD9A23E, 0x5E9C6E, 0x8A6FA8];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Grass ? 4 : 6;

    /// <summary>Printed with roads, and with leaves between them.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3(x, 0, z) * Cell;
        var isRoad = Map[x, z].Surface == Stuff.Sand;
        pen.In(new Paint(isRoad ? Road : Rug, 0)).Shaded((place, color) =>
        {
            var at = place + corner;
            var weave = 0.93f + 0.12f * Noise.Pick((int)MathF.Floor(at.X * 5), (int)MathF.Floor(at.Z * 5));
            return (isRoad ? color : Color.Lerp(color, Leaf, Noise.Rough(at * 0.35f) > 0.55f ? 0.8f : 0)) * weave;
        }).Sheet(Cell, Cell, 0.25f);
        if (isRoad)
            foreach (var (way, turn) in new[] { ((X: 0, Z: 1), 0), ((X: 1, Z: 0), 90), ((X: 0, Z: -1), 180), ((X: -1, Z: 0), 270) })
                if (Map[x + way.X, z + way.Z].Surface != Stuff.Sand)
                    pen.At(default, turn: new(0, turn, 0)).In(new Paint(Seam, 0)).Box(0, 0.004f, 1.36f, Cell, 0.012f, 0.14f, 0);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            DrawBlocks(pen, thing);
        else if (thing.Stuff == Stuff.Grass)
            DrawCushions(pen, thing);
        else
            pen.BrickWall(thing.Size, thing.Seed, Bricks);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Color.Hex(Bricks[seed % Bricks.Length]), 0.2f)));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, Floorboards, 0).Boards(Map.Theme.Table);
        pen.In(new Paint(Leaf * 0.8f, 0)).Box(0, Floorboards / 2 - 0.02f, 0, Map.Size.X + 3, -Floorboards, Map.Size.Y + 3, 0.1f);
        for (var x = -Map.Size.X / 2; x < Map.Size.X / 2; x += 0.7f)
            foreach (var end in new[] { -1, 1 })
                pen.In(new Paint(Seam, 0)).Rod(new(x, -0.2f, end * (Map.Size.Y / 2 + 1.4f)), new(x + 0.3f * Noise.Pick((int)(x * 2), end), Floorboards + 0.05f, end * (Map.Size.Y / 2 + 2.8f)), 0.1f, segments: 5);
        DrawChest(pen.At(0, Floorboards, Map.Size.Y / 2 + 9));
    }

    /// <summary>One above the other for each block of height, in the same place a little askew.</summary>
    static void DrawCushions(Pen pen, Thing thing)
    {
        for (var height = 0f; height < thing.Size.Y; height += Block)
        {
            var fabric = Color.Hex(Cushions[(thing.Seed + (int)height) % Cushions.Length]);
            var size = thing.Size with { Y = Block } - new Vector3(0.05f, 0, 0.05f);
            var cushion = pen.At(0, height, 0);
            cushion.In(new Paint(fabric, 0)).Shaded(static (place, color) => color * (0.94f + 0.1f * Noise.Pick((int)MathF.Floor(place.X * 3), (int)MathF.Floor(place.Z * 3)))).Cushion(size, 0.3f);
            cushion.In(new Paint(fabric * 0.7f, 0)).Piping(size, 0.3f, Block - 0.3f);
        }
    }

    /// <summary>The edge is made of wooden blocks with a picture on each.</summary>
    static void DrawBlocks(Pen pen, Thing thing)
    {
        var count = Math.Max(1, (int)MathF.Round(thing.Size.X / thing.Size.Z));
        var length = thing.Size.X / count;
        for (var i = 0; i < count; i++)
        {
            var block = pen.At((i + 0.5f) * length - thing.Size.X / 2, 0, 0);
            var color = Color.Hex(Blocks[(thing.Seed + i) % Blocks.Length]);
            var (width, depth) = (length - 0.08f, thing.Size.Z - 0.08f);
            block.In(new Paint(Wood * (0.94f + 0.1f * Noise.Pick(thing.Seed, i)), 0.15f)).Box(0, thing.Size.Y / 2, 0, width, thing.Size.Y, depth, 0.16f);
            var top = block.At(0, thing.Size.Y + 0.005f, 0);
            top.In(new Paint(color, 0.1f)).Sheet(width - 0.7f, depth - 0.7f);
            top.In(new Paint(Seam, 0.1f)).At(0, 0.01f, 0).Star(MathF.Min(width, depth) * 0.3f);
        }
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

using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Wooden blocks to learn to read with: a picture on the top, which is the same from both sides of the table, and its first letter around it.</summary>
static class PictureBlocks
{
    /// <summary>Metres between what is printed upon each other.</summary>
    const float Layer = 0.02f;

    static readonly Paint Maple = new(0xF2C488, 0.1f), White = new(0xFFFBF0, 0.05f), Sky = new(0x1C7FE0, 0.05f), Sun = new(0xFFC60A, 0.05f), Core = new(0xFF9A14, 0.05f),
        Meadow = new(0x1FA85A, 0.05f), Wing = new(0xFF5FA2, 0.05f), Trunk = new(0x4A2A6A, 0.05f);

    public static void DrawSun(Pen pen, Vector3 size)
    {
        var print = DrawBlock(pen, size, Sky, "S");
        print.In(Sun).Patch(static angle => 0.82f + 0.2f * MathF.Cos(10 * angle), square: 1, around: 80);
        print.At(0, Layer, 0).In(Core).Round(0.46f);
    }

    public static void DrawButterfly(Pen pen, Vector3 size)
    {
        var print = DrawBlock(pen, size, Meadow, "B");
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, z, radius) in new[] { (0.52f, 0.34f, 0.5f), (0.42f, -0.46f, 0.38f) })
            {
                print.At(side * x, 0, z).In(Wing).Round(radius);
                print.At(side * x, Layer, z).In(White).Round(0.42f * radius);
            }
        print.At(new(0, 2 * Layer, 0), turn: new(90, 0, 0)).In(Trunk).Line(0.24f, new(0, -0.6f), new(0, 0.6f));
    }

    /// <summary>Answers a pen on its top, for the picture.</summary>
    static Pen DrawBlock(Pen pen, Vector3 size, Paint print, string letter)
    {
        const float Gap = 0.1f, Edge = 0.3f; // beside the block, and around its picture
        var width = size.X - Gap;
        pen.In(Maple).Box(0, size.Y / 2, 0, width, size.Y, width, 0.16f);
        for (var turn = 0; turn < 360; turn += 90)
            pen.At(default, turn: new(0, turn, 0)).At(0, size.Y / 2, -width / 2 - Layer).In(print).Write(letter, height: 1.15f, stroke: 0.34f);
        pen.At(0, size.Y + Layer, 0).In(print).Sheet(width - 2 * Edge, width - 2 * Edge);
        return pen.At(0, size.Y + 2 * Layer, 0);
    }
}

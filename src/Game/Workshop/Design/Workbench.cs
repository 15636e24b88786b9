/*
 * Draws a plank table with a pencil, scissors, a glue bottle and loose blocks around the mat. Draw
 * places a pen for each thing and hands it to a method that works around its own origin, so a
 * thing can be moved or turned there alone. Places are reckoned from Mat, the edge of the mat, and
 * move along if its length changes; the table's own size does not.
 */
using Game.Battlefield.Scenery;

namespace Game.Workshop.Design;

/// <summary>The table below the <see cref="CuttingMat"/>, with all that one needs to build.</summary>
sealed class Workbench : Model
{
    /// <summary>Metres: of the table, how far it stands out in front of the mat, and from the middle of the mat to its edge.</summary>
    const float Width = 230, Depth = 200, Front = -64, Mat = CuttingMat.Length / 2;

    static readonly Paint Graphite = new(0x3A3D44, 0.2f), Lacquer = new(0xC9473C, 0.35f), Rubber = new(0xE7A1A1, 0.05f), Brass = new(0xD7B25A, 0.5f),
        Steel = new(0xB9C4CF, 0.6f), Handle = new(0xE07A2F, 0.4f);
    static readonly uint[] Offcuts = [0xE3AE54, 0x8DB26A, 0xF0DFB4, 0xCB7550];

    protected override Baking Baking { get; } = Baking.Scenery with { Reach = 3 };

    protected override void Draw(Pen pen)
    {
        DrawBoards(pen.At(0, -0.25f, 0));
        DrawPencil(pen.At(new(-Mat - 7, 0.2f, 17 - Mat), turn: new(0, 64, 0)));
        DrawScissors(pen.At(new(Mat + 9, 0, 20 - Mat), turn: new(0, 24, 0)));
        DrawGlue(pen.At(-Mat - 8, -0.2f, 34 - Mat));
        // The boards lie at -0.25. A block is 2 high with its middle at 0.8, so its underside is
        // at -0.2, just above them. Nine blocks share the four colours in turn.
        for (var i = 0; i < 9; i++)
            pen.At(new(Mat + 6 + 9 * Noise.Pick(i, 1), 0.8f, 26 * Noise.Pick(i, 2) - 6), turn: new(0, 360 * Noise.Pick(i, 3), 0))
                .In(new Paint(Offcuts[i % Offcuts.Length], 0.08f)).Box(default, new(3, 2, 3), 0.1f);
    }

    static void DrawBoards(Pen pen)
    {
        const float Plank = 9, Gap = 0.22f;
        var wood = Color.Hex(0xB98757);
        // 200 / 9 is 22.2, so there are 23 rows, and the last reaches past Depth to 207.
        for (var row = 0; row < Depth / Plank; row++)
        {
            pen.At(0, 0, Front + (row + 0.5f) * Plank).In(new Paint(wood * (0.9f + 0.16f * Noise.Pick(row, 5)), 0.08f)).Sheet(Width, Plank - Gap, 12);
            // A dark strip twice as wide as the gap, a little lower, so that it reaches 0.11 under
            // the plank on either side and no hole shows.
            pen.At(0, -0.1f, Front + row * Plank).In(new Paint(wood * 0.45f, 0)).Sheet(Width, 2 * Gap, 12); // a whole sheet below the planks takes half a minute to be lit
        }
        pen.In(new Paint(wood * 0.8f, 0.08f)).Box(0, -2.2f, Front + 0.2f, Width, 4, 0.5f, 0.1f);
    }

    /// <summary>It lies along x.</summary>
    static void DrawPencil(Pen pen)
    {
        // The parts meet end to end, and each cone starts as wide as the one before it ends;
        // whoever moves an end must move its neighbour's too.
        pen.In(Lacquer).Rod(new(-5, 0, 0), new(4, 0, 0), 0.42f, segments: 6);
        pen.In(0xE8CFA0).Rod(new(4, 0, 0), new(5.2f, 0, 0), 0.42f, 0.14f, segments: 6);
        pen.In(Graphite).Rod(new(5.2f, 0, 0), new(5.6f, 0, 0), 0.14f, 0.02f, segments: 6);
        pen.In(Brass).Rod(new(-5.6f, 0, 0), new(-5, 0, 0), 0.45f, segments: 12);
        pen.In(Rubber).Rod(new(-6.3f, 0, 0), new(-5.6f, 0, 0), 0.4f, segments: 12);
    }

    static void DrawScissors(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The halves mirror each other, 30 degrees apart, and cross at the origin. One lies at
            // 0.02 and the other at 0.18; at 0.12 thick they pass without cutting into each other.
            var blade = pen.At(new(0, 0.1f + 0.08f * side, 0), turn: new(0, side * 15, 0));
            blade.In(Steel).Box(0, 0, 4.2f, 0.9f, 0.12f, 8.4f, 0.04f);
            blade.In(Handle).Hoop(new(-side * 0.5f, 0, -4.4f), Vector3.UnitY, 1.5f, 0.3f);
            blade.In(Handle).Rod(new(0, 0, 0.4f), new(-side * 0.3f, 0, -3), 0.3f);
        }
        pen.In(Brass).Disc(new(0, 0.2f, 0), Vector3.UnitY, 0.35f, 0.1f);
    }

    static void DrawGlue(Pen pen)
    {
        pen.In(new Paint(0xF4F1E8, 0.35f)).Lathe(18, (2, 0), (2.1f, 0.3f), (2.1f, 5), (1.7f, 6), (0.9f, 6.5f), (0.9f, 7), (0, 7));
        pen.In(Lacquer).Lathe(14, (0.8f, 7), (0.7f, 8), (0.25f, 9.4f), (0, 9.5f));
        // The label is a sleeve 0.03 to 0.04 wider than the bottle's straight wall, so it is not
        // hidden in it.
        pen.In(new Paint(0x4579AE, 0.1f)).Lathe(18, (2.13f, 1.2f), (2.14f, 1.25f), (2.14f, 4.2f), (2.13f, 4.25f));
    }
}

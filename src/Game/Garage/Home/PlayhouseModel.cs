/*
 * Draws a house front from boxes, sheets, blobs and balls, in metres. Draw sets the order, from
 * the things before the windows back to the body and the roof, and hands each helper a pen that is
 * already moved to its place, except for the door and the roof, which are drawn in the coordinates
 * of the house. Smaller z is nearer to the viewer, so the offsets in z decide what covers what.
 */
using Game.Battlefield.Scenery;

namespace Game.Garage.Home;

/// <summary>The doll's house, as one sees it from the lawn: somebody is at home. Its front is at z = 0, and looks back. Beside it a tank is a mouse.</summary>
sealed class PlayhouseModel : Model
{
    /// <summary>Metres.</summary>
    const float Width = 12, Depth = 3.2f, Eaves = 6, Ridge = 10;

    static readonly Paint Board = new(0x6FA3A8, 0.05f), Foot = new(0x3E6D78, 0.05f), Cream = new(0xF6EBD2, 0.08f), Light = new(0xFFC96A, 0, glow: 1),
        Door = new(0xD99A34, 0.2f), Brass = new(0xE0A63E, 0.5f),
        Earth = new(0x9A5F3C, 0.05f), Leaf = new(0x4F8F45, 0), Bear = new(0x8A5630, 0), Black = new(0x2A2228, 0.4f);
    static readonly uint[] Tiles = [0xA8473C, 0xB6553F, 0x9C3F3B], Blossoms = [0xF6C945, 0xFFF1D6, 0xE98FA6];

    protected override Baking Baking => Baking.Scenery with { Rays = 16 };

    /// <remarks>What is in front comes first: so nothing is painted that it hides.</remarks>
    protected override void Draw(Pen pen)
    {
        const int Boards = 9;
        // The boards share the wall above the foot, which is 0.5 high: 5.5 / 9 gives about 0.61
        // for each.
        const float High = (Eaves - 0.5f) / Boards;
        DrawBear(pen.At(-4.1f, 1.2f, -0.2f));
        DrawBlossoms(pen.At(3.75f, 0.8f, -0.3f));
        DrawDoor(pen);
        foreach (var side in new[] { -1, 1 })
        {
            // At z = -0.12 the windows stand out before the boards, which lie at -0.06; nearer to
            // zero, the boards would cover the panes.
            DrawWindow(pen.At(side * 3.75f, 0.95f, -0.12f), 2.9f, 2.1f);
            DrawWindow(pen.At(side * 3.75f, 4.2f, -0.12f), 2, 1.3f);
            pen.In(Cream).Box(side * (Width / 2 - 0.15f), Eaves / 2 + 0.2f, -0.06f, 0.42f, Eaves - 0.4f, 0.2f, 0.03f);
        }
        for (var i = 0; i < Boards; i++)
            pen.At(new(0, 0.5f + (i + 0.5f) * High, -0.06f), turn: new(-87, 0, 0)).In(Board with { Color = Board.Color * (0.95f + 0.08f * (i * 5 % 3)) }).Sheet(Width, High - 0.04f, 1.5f);
        pen.In(Foot).Box(0, 0.25f, Depth / 2, Width + 0.3f, 0.5f, Depth + 0.3f, 0.05f);
        pen.In(Foot).Box(0, Eaves / 2, Depth / 2, Width, Eaves, Depth, 0);
        DrawRoof(pen);
    }

    /// <param name="pen">In the middle of its sill.</param>
    static void DrawWindow(Pen pen, float width, float height)
    {
        pen.In(Cream).Box(0, -0.08f, -0.14f, width + 0.6f, 0.16f, 0.34f, 0.03f);
        pen.In(Cream).Box(0, height + 0.07f, -0.06f, width + 0.4f, 0.2f, 0.16f, 0.03f);
        // The two outer posts are 0.2 wide and the middle one 0.1. The comparison with zero is
        // exact, as the middle x is a literal 0.
        foreach (var x in new[] { -width / 2, 0, width / 2 })
            pen.In(Cream).Box(x, height / 2, -0.06f, x == 0 ? 0.1f : 0.2f, height, 0.12f, 0.02f);
        pen.In(Cream).Box(0, height * 0.62f, -0.06f, width, 0.09f, 0.1f, 0.02f);
        // The pane comes last and furthest back, behind the frame and its bars.
        pen.In(Light).Box(0, height / 2, 0, width, height, 0.04f, 0);
    }

    /// <summary>He looks out all day.</summary>
    static void DrawBear(Pen pen)
    {
        pen.In(Bear).Blob(new(0, 0.15f, 0), new(0.5f, 0.45f, 0.08f), dents: 0);
        pen.In(Bear).Blob(new(0, 0.8f, 0), new(0.42f, 0.38f, 0.1f), dents: 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Bear).Blob(new(side * 0.32f, 1.13f, 0), new(0.16f, 0.16f, 0.08f), fineness: 1, dents: 0);
            // Eyes and nose need a z below zero to stand out of the head towards the viewer.
            pen.In(Black).Ball(new(side * 0.15f, 0.88f, -0.09f), 0.05f, segments: 8);
        }
        pen.In(Black).Ball(new(0, 0.74f, -0.1f), 0.07f, segments: 8);
    }

    /// <summary>In a box below a window.</summary>
    static void DrawBlossoms(Pen pen)
    {
        pen.In(Earth).Box(0, -0.1f, 0, 2.9f, 0.42f, 0.4f, 0.04f);
        for (var i = 0; i < 8; i++)
        {
            // Eight plants from -1.26 to 1.26 stay inside the box, which reaches 1.45 to either
            // side. The index is also the seed, so they differ from each other but come out the
            // same at each drawing.
            var x = (i - 3.5f) * 0.36f;
            pen.In(Leaf).Blob(new(x, 0.16f, 0), new(0.22f, 0.2f, 0.2f), fineness: 1, dents: 0.3f, seed: i);
            pen.In(new Paint(Blossoms[i % Blossoms.Length], 0.05f)).Ball(new(x, 0.36f + 0.12f * Noise.Pick(i, 2), -0.12f), 0.13f, segments: 6);
        }
    }

    static void DrawDoor(Pen pen)
    {
        pen.In(Door).Box(0, 1.85f, -0.18f, 2, 3.3f, 0.2f, 0.03f);
        pen.In(Light).Disc(new(0, 2.75f, -0.28f), -Vector3.UnitZ, 0.42f, 0.03f, segments: 20);
        pen.In(Cream).Hoop(new(0, 2.75f, -0.31f), Vector3.UnitZ, 0.44f, 0.06f, segments: 20);
        pen.In(Brass).Ball(new(0.75f, 1.7f, -0.36f), 0.12f, segments: 10);
        pen.In(Foot).Box(0, 0.15f, -0.45f, 3, 0.3f, 0.9f, 0.05f);
        // The frame is larger than the door but lies behind it, so only a rim shows: 0.25 at
        // either side and 0.3 on top.
        pen.In(Cream).Box(0, 1.95f, -0.04f, 2.5f, 3.7f, 0.2f, 0.04f);
    }

    static void DrawRoof(Pen pen)
    {
        const int Rows = 6;
        pen.In(Cream).Box(0, Eaves + 0.1f, -0.25f, Width + 0.7f, 0.25f, 0.2f, 0.04f);
        // The roof rises 4 over a depth of 3.2, which is about 51 degrees.
        var slope = float.RadiansToDegrees(MathF.Atan2(Ridge - Eaves, Depth));
        for (var i = 0; i < Rows; i++)
        {
            var part = (i + 0.5f) / Rows;
            // Each row lies 5 degrees flatter than the slope, so its edge stands out like a
            // tile's. The slope is about 5.12 long, or 0.85 for each of six rows; at 1.1 deep they
            // overlap and leave no gap.
            pen.At(new(0, float.Lerp(Eaves, Ridge, part) + 0.2f, Depth * part - 0.2f), turn: new(5 - slope, 0, 0)).In(new Paint(Tiles[i % Tiles.Length], 0.08f))
                .Box(0, 0, 0, Width + 0.8f, 0.2f, 1.1f, 0.05f);
        }
        pen.In(0xB96850).Box(-3.4f, Ridge + 0.4f, Depth * 0.7f, 1.1f, 3.2f, 1.1f, 0.05f);
    }
}

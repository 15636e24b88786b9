/*
 * Draws a pegboard in its frame, and on it a wrench, a hammer, a saw, a screwdriver and a folding
 * rule. Draw makes the board and gives each tool a pen moved to its place, so that the methods for
 * the tools work in coordinates of their own. ToolBoard reads Height to know how deep the board
 * must sink to be out of sight.
 */
using Game.Battlefield.Scenery;

namespace Game.Garage;

/// <summary>A board with tools for people: each is longer than a tank. It stands on its lower edge, and its front looks back.</summary>
sealed class ToolBoardModel : Model
{
    /// <summary>Metres.</summary>
    public const float Height = 3.4f;

    /// <summary>
    /// Step is the distance between the peg holes, and also from the outer ones to the left, right
    /// and lower edge.
    /// </summary>
    const float Width = 12, Step = 0.48f;

    static readonly Paint Birch = new(0xD9B98C, 0.03f), Frame = new(0x8A5B3A, 0.08f), Hole = new(0x7A5A3C, 0), Steel = new(0xB4C0CA, 0.5f),
        Edge = new(0xDDE4E8, 0.5f), Beech = new(0xB9773F, 0.15f), Blue = new(0x2F6FA8, 0.25f),
        Yellow = new(0xF0B93A, 0.3f), Ink = new(0x4A3A30, 0);

    protected override Baking Baking => Baking.Toy with { Zenith = 0, Reach = 0.6f, IsOnGround = false };

    /// <param name="pen">Its tools are drawn as they lie: y is towards who looks at them, and z is up.</param>
    protected override void Draw(Pen pen)
    {
        pen.In(Frame).Box(0, Height / 2, 0.12f, Width, Height, 0.14f, 0.03f);
        foreach (var height in new[] { 0.08f, Height - 0.08f })
            pen.In(Frame).Box(0, height, 0.02f, Width + 0.1f, 0.18f, 0.16f, 0.03f);
        // The turn maps y to -z and z to y, so what is drawn lying down stands up and faces back.
        // At 0.04 the board lies just before the face of the frame, which is at 0.12 - 0.07 =
        // 0.05.
        var board = pen.At(new(0, 0, 0.04f), turn: new(-90, 0, 0));
        // The noise changes ten times as fast upwards as sideways, which draws the grain along the
        // board.
        board.At(0, 0, Height / 2).In(Birch).Shaded(static (at, wood) => wood * (0.9f + 0.16f * Noise.Smooth(new(at.X * 0.5f, 2, at.Z * 5)))).Sheet(Width - 0.1f, Height - 0.3f, 0.25f);
        // Holes run from x = -5.52 to 5.52 and from z = 0.48 to 2.88: 24 columns of 6. The limits
        // stop them before they reach the frame.
        for (var x = -Width / 2 + Step; x < Width / 2 - 0.1f; x += Step)
            for (var z = Step; z < Height - 0.2f; z += Step)
                board.In(Hole).Disc(new(x, 0, z), Vector3.UnitY, 0.035f, 0.004f, segments: 6);
        board = board.At(-1, 0, 0); // on the right, panels lie over it
        // The second number of each place lifts the tool off the board, towards who looks at it.
        DrawWrench(board.At(new(-2.5f, 0.12f, 0), turn: new(0, -4, 0)));
        DrawHammer(board.At(new(-1.35f, 0.2f, 0.1f), turn: new(0, 3, 0)));
        DrawSaw(board.At(0.35f, 0.08f, 2));
        DrawScrewdriver(board.At(2.3f, 0.2f, 0.15f));
        DrawRule(board.At(3.3f, 0.08f, 0.3f));
    }

    static void DrawWrench(Pen pen)
    {
        pen.In(Steel).Box(0, 0, 1.55f, 0.3f, 0.12f, 2, 0.04f);
        pen.In(Steel).Hoop(new(0, 0, 0.4f), Vector3.UnitY, 0.26f, 0.1f, segments: 20);
        var jaw = pen.At(new(0, 0, 2.5f), turn: new(0, 15, 0)).In(Steel);
        jaw.Plate([new(-0.24f, -0.2f), new(0.24f, -0.2f), new(0.46f, 0.1f), new(0.44f, 0.24f), new(-0.44f, 0.24f), new(-0.46f, 0.1f)], -0.09f, 0.09f, 0.03f);
        // The prongs reach inwards to 0.32 - 0.12 = 0.2 on each side, which leaves a mouth 0.4
        // wide.
        foreach (var side in new[] { -1, 1 })
            jaw.Box(side * 0.32f, 0, 0.42f, 0.24f, 0.18f, 0.46f, 0.04f);
    }

    static void DrawHammer(Pen pen)
    {
        pen.In(Beech).Taper(0.13f, 0.09f, 12, new(0, 0, 0.1f), new(0, 0, 1), new(0, 0, 2.5f));
        pen.In(Blue).Rod(new(0, 0, 0), new(0, 0, 0.7f), 0.145f, segments: 12);
        pen.In(Steel).Box(0, 0, 2.55f, 0.4f, 0.36f, 0.4f, 0.06f);
        pen.In(Steel).Rod(new(-0.15f, 0, 2.55f), new(-0.62f, 0, 2.55f), 0.15f, 0.22f, segments: 16);
        pen.In(Edge).Rod(new(-0.62f, 0, 2.55f), new(-0.7f, 0, 2.55f), 0.22f, 0.2f, segments: 16);
        // The claw is a wedge: 0.32 high where it leaves the head at x = 0.15, and a mere edge at
        // x = 0.66.
        pen.In(Steel).Convex(0.02f, new(0.15f, -0.16f, 2.72f), new(0.15f, 0.16f, 2.72f), new(0.15f, -0.16f, 2.4f), new(0.15f, 0.16f, 2.4f), new(0.66f, -0.16f, 2.44f), new(0.66f, 0.16f, 2.44f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawSaw(Pen pen)
    {
        const int Teeth = 16;
        Vector2 tip = new(-1.15f, 0.16f), heel = new(1, -0.22f);
        pen.In(Edge).Plate([tip, heel, new(1, 0.46f), new(-1.15f, 0.46f)], 0, 0.04f, 0.005f);
        // Each tooth is a triangle under its share of the slanting edge, with its point 0.1 below
        // the end of that share.
        for (var i = 0; i < Teeth; i++)
        {
            // Without the cast the division would be one of whole numbers, and every tooth would
            // start at the tip. Tooth 15 ends at 16 / 16, exactly at the heel.
            var (from, to) = (Vector2.Lerp(tip, heel, (float)i / Teeth), Vector2.Lerp(tip, heel, (i + 1f) / Teeth));
            pen.In(Steel).Plate([from, to - new Vector2(0, 0.1f), to], 0, 0.04f, 0);
        }
        pen.In(Beech).Box(1.1f, 0.03f, 0.12f, 0.34f, 0.16f, 0.74f, 0.05f);
        pen.In(Beech).Hoop(new(1.42f, 0.03f, 0.1f), Vector3.UnitY, 0.27f, 0.1f, segments: 20);
        foreach (var height in new[] { -0.08f, 0.3f })
            pen.In(Yellow).Disc(new(1.08f, 0.1f, height), Vector3.UnitY, 0.05f, 0.03f, segments: 10);
    }

    static void DrawScrewdriver(Pen pen)
    {
        pen.In(Steel).Rod(new(0, 0, 0.15f), new(0, 0, 1.6f), 0.07f, segments: 10);
        pen.In(Steel).Box(0, 0, 0.1f, 0.2f, 0.05f, 0.24f, 0.01f);
        // The turn sets the axis of the lathe upright. The handle begins at 1.55, below the end of
        // the shaft at 1.6, so no gap shows between them. Its radius swings by a twentieth around
        // the outline.
        pen.At(new(0, 0, 1.55f), turn: new(90, 0, 0)).In(Yellow).Lathe(20, static (angle, _) => 1 + 0.05f * MathF.Cos(angle * 8), (0, 0), (0.16f, 0),
            (0.19f, 0.12f), (0.15f, 0.3f), (0.23f, 0.6f), (0.24f, 1.05f), (0.16f, 1.25f), (0, 1.28f));
    }

    /// <summary>It folds.</summary>
    static void DrawRule(Pen pen)
    {
        // The parts lean by turns to one side and the other, like a zigzag, and each lies 0.03
        // further forward than the one before.
        for (var i = 0; i < 3; i++)
        {
            var part = pen.At(new(0.3f * i - 0.3f, 0.03f * i, 1.35f), turn: new(0, i % 2 == 0 ? 8 : -8, 0));
            part.In(Yellow).Box(0, 0, 0, 0.24f, 0.05f, 2.3f, 0.02f);
            // Marks run from -1 to 0.98, inside the part that ends at 1.15 either way. Numbers 0,
            // 5 and 10 are the long ones.
            for (var mark = 0; mark < 12; mark++)
                part.In(Ink).Box(-0.06f, 0.026f, mark * 0.18f - 1, mark % 5 == 0 ? 0.12f : 0.07f, 0.006f, 0.02f, 0);
        }
    }
}

/*
 * Prints a flat poster out of thin coloured shapes, each a Layer or more above what it covers,
 * because surfaces at one height would flicker through each other. Draw lays the border and the
 * paper, then hands a pen on the third layer to DrawFace and DrawReward, which count their own
 * layers from there. A new shape in between needs higher numbers for whatever lies over it; two
 * shapes may share a number only where they do not overlap.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>It lies on the tiles, and everybody in the kitchen knows the face on it: a mouse with a mask. There is a piece of cheese for whoever catches him.</summary>
sealed class WantedPosterModel : Model
{
    /// <summary>Metres; <see cref="Layer"/> from one colour to the next that is printed upon it.</summary>
    const float Width = 9.4f, Depth = 12, Hem = 0.32f, Square = 1.5f, Layer = 0.012f;

    static readonly Paint Paper = new(0xF2A646, 0, glow: 0.15f), Light = new(0xFFF0C8, 0, glow: 0.25f), Ink = new(0x4A2A3C, 0, glow: 0.05f),
        Felt = new(0x8A88C6, 0, glow: 0.1f), Pink = new(0xF47C98, 0, glow: 0.1f),
        Mask = new(0x2B2740, 0), White = new(0xFFFFFF, 0, glow: 0.3f), Wool = new(0xE0483E, 0, glow: 0.15f), Cheese = new(0xFFD02E, 0, glow: 0.25f), Hole = new(0xE09A1C, 0, glow: 0.1f);

    protected override Baking Baking => Baking.Mat;

    protected override void Draw(Pen pen)
    {
        pen.At(0, Layer, 0).In(Ink).Sheet(Width, Depth, Square);
        // The ink below is left to show as the border: the paper is 8.76 by 11.36, so 0.32 remains
        // on each side.
        pen.At(0, 2 * Layer, 0).In(Paper).Sheet(Width - 2 * Hem, Depth - 2 * Hem, Square);
        pen = pen.At(0, 3 * Layer, 0);
        pen.At(new(0, 0, 4.45f), turn: new(90, 0, 0)).In(Ink).Write("WANTED", height: 1.4f, stroke: 0.42f);
        // At 1.1 the face is 8.25 wide and still fits the 8.76 of paper. Its layers are stretched
        // too, from 0.012 to 0.0132.
        DrawFace(pen.At(new(0, 0, 0.05f), scale: 1.1f));
        DrawReward(pen.At(0, 0, -4.4f));
    }

    /// <param name="pen">Between his eyes.</param>
    static void DrawFace(Pen pen)
    {
        Spot(pen, Light, 0, 0, 0, 3.75f, 3.1f);
        foreach (var side in new[] { -1, 1 })
        {
            Spot(pen, Felt, 1, side * 2.3f, 1.55f, 1.45f, 1.45f);
            Spot(pen, Pink, 2, side * 2.3f, 1.55f, 1, 1);
        }
        Spot(pen, Wool, 3, 0, 1.6f, 1.6f, 1.1f);
        Spot(pen, White, 4, 0, 2.65f, 0.45f, 0.45f);
        // The head covers the lower part of the cap, so it must lie above it. It can share layer 4
        // with the bobble, which begins at z 2.2, while the head ends at 1.7.
        Spot(pen, Felt, 4, 0, -0.4f, 2.45f, 2.1f);
        Spot(pen, Mask, 5, 0, 0.15f, 2.4f, 0.95f);
        foreach (var side in new[] { -1, 1 })
        {
            Spot(pen, White, 6, side * 0.95f, 0.15f, 0.74f, 0.74f);
            // The 0.2 is not multiplied by side, so the pupils sit at -0.75 and 1.15 and both look
            // the same way.
            Spot(pen, Mask, 7, side * 0.95f + 0.2f, 0.1f, 0.42f, 0.42f);
            Spot(pen, White, 8, side * 0.95f + 0.08f, 0.3f, 0.14f, 0.14f);
        }
        Spot(pen, Light, 6, 0, -1.35f, 1.15f, 0.8f);
        Spot(pen, Pink, 7, 0, -0.95f, 0.48f, 0.38f);
        var whiskers = pen.At(new(0, 7 * Layer, 0), turn: new(90, 0, 0)).In(Ink);
        foreach (var side in new[] { -1, 1 })
            foreach (var slant in new[] { -0.35f, 0.15f })
                whiskers.Line(0.1f, new(side * 1.3f, -1.3f + 0.3f * slant), new(side * 3.1f, -1.3f + slant));
        whiskers.Line(0.14f, new(-0.7f, -1.5f), new(-0.3f, -1.75f), new(0.3f, -1.75f), new(0.7f, -1.5f));
    }

    /// <summary>A wedge with holes.</summary>
    static void DrawReward(Pen pen)
    {
        Wedge(pen, Ink, rim: 0.2f);
        Wedge(pen.At(0, Layer, 0), Cheese, rim: 0);
        foreach (var (x, z, radius) in new[] { (1.5f, 0.15f, 0.42f), (0.2f, -0.3f, 0.34f), (-1.1f, -0.45f, 0.22f) })
            Spot(pen, Hole, 2, x, z, radius, radius);

        static void Wedge(Pen pen, Paint paint, float rim)
        {
            // The rim counts twice at the thin end: the ink runs from -3.1 to 2.6 around cheese
            // from -2.7 to 2.4. Quad joins the corners by position, so they must stay in order
            // around the wedge.
            Vector2[] outline = [new(-2.7f - 2 * rim, -0.85f - rim), new(2.4f + rim, -0.85f - rim), new(2.4f + rim, 0.95f + rim), new(-2.7f - 2 * rim, -0.35f + rim)];
            pen = pen.In(paint);
            int[] corners = [.. outline.Select(corner => pen.Corner(new(corner.X, 0, corner.Y), Vector3.UnitY))];
            pen.Quad(corners[0], corners[1], corners[2], corners[3]);
        }
    }

    /// <summary>An ellipse.</summary>
    /// <param name="layer">How many colours lie below it.</param>
    static void Spot(Pen pen, Paint paint, int layer, float x, float z, float width, float depth) =>
        pen.At(x, layer * Layer, z).At(Matrix4x4.CreateScale(width, 1, depth)).In(paint).Round(1, square: 9);
}

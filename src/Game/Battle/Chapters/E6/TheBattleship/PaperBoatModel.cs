/*
 * Draws a folded boat with a duckling in it, all within one piece that Captain's clip lifts and
 * rocks. Draw places the hull, the sail and the duckling with pens that derive from that piece,
 * and DrawDuckling hangs the face and the cap on a pen for the head. Whatever is drawn with
 * another pen would stay behind when the boat reels.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E6;

/// <summary>A duckling is the captain of a boat folded from a sheet of paper, and has lost the sea below it. One sees it from the side, against z.</summary>
sealed class PaperBoatModel : Model
{
    /// <summary>
    /// Captain's clip finds the piece by this name.
    /// </summary>
    public const string Boat = "boat";

    static readonly Paint Paper = new(0xFFFFFF, 0.05f, glow: 0.34f), Fold = new(0xD4E4FF, 0.05f, glow: 0.24f), Rubber = new(0xFFCC2C, 0.3f, glow: 0.12f), Beak = new(0xFF7A22, 0.3f, glow: 0.12f),
        Throat = new(0x8E1F3F, 0.1f), Blush = new(0xFF9648, 0.2f), Felt = new(0xFFFFFF, 0.15f, glow: 0.2f), Gold = new(0xFFC838, 0.4f), Navy = new(0x1E2250, 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.8f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.Piece(Boat).At(default, turn: new(0, 180, 0), scale: 0.84f);
        pen.In(Paper).Convex(0.03f, new(-3.6f, 2.2f, 0), new(3.6f, 2.2f, 0), new(-1.9f, 0, 0.3f), new(1.9f, 0, 0.3f), new(-1.9f, 0, -0.3f),
            new(1.9f, 0, -0.3f), new(0, 1.5f, 1.2f), new(0, 1.5f, -1.1f));
        // The sail starts at 1.4, below the ends of the hull at 2.2, so no gap shows between them.
        pen.In(Fold).Convex(0.03f, new(-0.7f, 1.4f, -0.3f), new(2.8f, 1.4f, -0.3f), new(1.1f, 1.4f, 0.4f), new(1.1f, 1.4f, -0.7f), new(1.1f, 4.5f, -0.3f));
        DrawDuckling(pen.At(new(-0.9f, 1.95f, 0.5f), turn: new(0, 8, 6), scale: 1.22f));
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawDuckling(Pen pen)
    {
        pen.In(Rubber).Egg(default, new(0.95f, 0.8f, 0.85f), segments: 22);
        // The face and the cap are placed from here, so they follow when the head is moved. It
        // reaches 0.43 into the body, which serves as a neck.
        var head = pen.At(0, 1.35f, 0.15f);
        head.In(Rubber).Egg(default, new(1.08f, 0.98f, 0.95f), segments: 28);
        // It shows in the gap between the two halves of the beak, from -0.51 to -0.23. Moving one
        // of these moves the edge of the open mouth.
        head.In(Throat).Egg(new(0, -0.34f, 0.86f), new(0.32f, 0.3f, 0.2f), segments: 18);
        head.In(Beak).Egg(new(0, -0.08f, 1.05f), new(0.46f, 0.15f, 0.36f), segments: 18);
        head.In(Beak).Egg(new(0, -0.64f, 0.92f), new(0.34f, 0.13f, 0.32f), segments: 18);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Rubber).Bolster(14, (new(side * 0.75f, 0.1f, 0.1f), 0.36f), (new(side * 1.3f, 0.65f, 0.2f), 0.36f), (new(side * 1.65f, 1.3f, 0.25f), 0.18f));
            head.Along(new(side * 0.44f, 0.3f, 0.74f), new(side * 0.15f, 0.02f, 1)).Eye(0.37f, pupil: 62, segments: 20); // small pupils, as in a fright
            head.In(Blush).Along(new(side * 0.82f, -0.2f, 0.56f), new(side * 0.8f, -0.1f, 0.7f)).Dome(default, 0.17f, squash: 0.3f);
        }
        head.At(new(0.1f, 0.82f, -0.05f), turn: new(4, 0, -10), scale: 0.66f).PeakedCap(Felt, Gold, Navy);
    }
}

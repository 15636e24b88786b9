/*
 * Draws each pair of wings as a piece of its own, named left or right, whose origin is at the root
 * of the wing, so that it can be turned there apart from the other. The feelers belong to neither
 * piece and stay where they are.
 */
namespace Game.Battle.Chapters.E4;

/// <summary>Four wings with an eye on each of the large ones, and two feelers.</summary>
sealed class WingsModel : Model
{
    static readonly Paint Wing = new(0xE6D6B8, 0.03f), Edge = new(0xC8543E, 0.03f), Ring = new(0xFFF0C0, 0.03f, glow: 0.3f), Pupil = new(0x3A2430, 0.1f), Feeler = new(0xD9BC84, 0.1f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.75f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            var wing = pen.Piece(side < 0 ? "left" : "right", at: new(side * 0.18f, 0, 0));
            // The outlines below are those of the right side, with x leading outwards; the left
            // piece mirrors them.
            wing = side < 0 ? wing.Mirrored() : wing;
            wing.In(Edge).Plate([new(0, -0.1f), new(1.5f, 0.25f), new(2, 1), new(1.75f, 1.3f), new(0.4f, 0.75f), new(0, 0.4f)], 0, 0.03f, 0.01f);
            // Smaller than the edge but thicker, from -0.02 to 0.05 against 0 to 0.03, so a rim of
            // the edge's colour shows around it.
            wing.In(Wing).Plate([new(0, 0), new(1.35f, 0.32f), new(1.78f, 0.95f), new(1.62f, 1.12f), new(0.45f, 0.62f), new(0, 0.35f)], -0.02f, 0.05f, 0.01f);
            wing.In(Edge).Plate([new(0, 0), new(1.3f, 0.1f), new(1.35f, -0.45f), new(0.75f, -0.85f), new(0, -0.3f)], -0.03f, 0, 0.01f);
            wing.In(Wing).Plate([new(0, -0.02f), new(1.18f, 0), new(1.2f, -0.38f), new(0.72f, -0.7f), new(0, -0.25f)], -0.05f, 0.02f, 0.01f);
            wing.In(Ring).Disc(new(1.25f, 0.04f, 0.66f), Vector3.UnitY, 0.27f, 0.03f, segments: 14);
            wing.In(Pupil).Disc(new(1.28f, 0.06f, 0.68f), Vector3.UnitY, 0.15f, 0.03f, segments: 10);
            pen.In(Feeler).Taper(0.05f, 0.02f, 6, new(side * 0.2f, 0.1f, 1), new(side * 0.45f, 0.45f, 1.4f), new(side * 0.8f, 0.5f, 1.75f));
            pen.In(Feeler).Ball(new(side * 0.8f, 0.5f, 1.75f), 0.08f);
        }
    }
}

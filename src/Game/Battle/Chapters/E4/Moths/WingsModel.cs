/*
 * Draws a moth's wings as two movable pieces, and its feelers as a fixed part. Wings looks up the
 * pieces by the names "left" and "right" and turns them about z to make them beat, so these names
 * have to stay the same in both.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>Four wings with an eye on each of the large ones, and two feelers.</summary>
sealed class WingsModel : Model
{
    static readonly Paint Wing = new(0xFF4A32, 0.03f, glow: 0.35f), Edge = new(0xFFE8C0, 0.03f, glow: 0.3f), Ring = new(0xFFE8A0, 0.03f, glow: 0.4f),
        Pupil = new(0x3A1430, 0.1f), Feeler = new(0xFFE0A0, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.75f };

    protected override void Draw(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The piece's origin is the hinge on which it beats, 0.18 from the middle. All that
            // follows is drawn for the right side, and mirrored for the left.
            var wing = pen.Piece(side < 0 ? "left" : "right", at: new(side * 0.18f, 0, 0));
            wing = side < 0 ? wing.Mirrored() : wing;
            DrawWing(wing.At(new(1.05f, 0, 0.68f), turn: new(0, -32, 0)), length: 1.22f, breadth: 0.68f);
            DrawWing(wing.At(new(0.75f, -0.03f, -0.42f), turn: new(0, 28, 0)), length: 0.88f, breadth: 0.56f);
            wing.At(1.36f, 0.05f, 0.86f).In(Ring).Round(0.32f, square: 9, around: 14);
            wing.At(1.39f, 0.07f, 0.88f).In(Pupil).Round(0.18f, square: 9, around: 10);
            // Drawn with the body's pen, not the wing's, so the feelers keep still while the wings
            // beat.
            pen.In(Feeler).Taper(0.05f, 0.02f, 6, new(side * 0.2f, 0.1f, 1), new(side * 0.45f, 0.45f, 1.4f), new(side * 0.8f, 0.5f, 1.75f));
            pen.In(Feeler).Ball(new(side * 0.8f, 0.5f, 1.75f), 0.08f);
        }
    }

    /// <summary>An oval with a seam, thin as paper.</summary>
    static void DrawWing(Pen pen, float length, float breadth)
    {
        const float Seam = 0.13f;
        var edge = pen.In(Edge).At(Matrix4x4.CreateScale(length, 1, breadth));
        edge.Round(1, square: 9, around: 20);
        // The same oval upside down, so that the wing has an underside too when it is raised.
        edge.At(Matrix4x4.CreateScale(1, -1, 1)).Round(1, square: 9, around: 20);
        // Lifted by 0.02 so that it does not lie in the same plane as the edge, which shows around
        // it as a seam.
        pen.At(0, 0.02f, 0).In(Wing).At(Matrix4x4.CreateScale(length - Seam, 1, breadth - Seam)).Round(1, square: 9, around: 20);
    }
}

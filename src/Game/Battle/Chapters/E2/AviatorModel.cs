/*
 * Adds the plane to the great Jack: DrawHome builds the cockpit round his belly, then turns the
 * pen about for DrawPlane, which works with the nose towards +z. The propeller is a piece of its
 * own under a public name, by which the clip in Aviator turns it.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>He sits in a plump yellow plane, which flies to where he looks. Tanks fit under its wings.</summary>
sealed class AviatorModel : GreatJackModel
{
    public const string Propeller = "propeller";

    static readonly Paint Yellow = new(0xFFD02E, 0.3f, glow: 0.24f), Cream = new(0xFFF6E4, 0.25f, glow: 0.2f), Purple = new(0x8A4FC0, 0.2f, glow: 0.1f), Dark = new(0x33223E, 0);

    protected override float Glance => 26;

    protected override void DrawHome(Pen pen)
    {
        Vector3 seat = new(0, 1.5f, 0.3f), rim = new(0, 2.55f, 0.7f);
        pen.In(Yellow).Rod(seat, rim, 1.2f, 1.05f, segments: 36);
        pen.In(Dark).Disc(rim, rim - seat, 0.95f, 0.03f, segments: 32);
        pen.In(Purple).Hoop(rim, rim - seat, 1, 0.2f, segments: 36);
        // Two halves side by side, green and purple, which run from the rim up to below his neck.
        foreach (var (side, felt) in new[] { (-0.16f, Green), (0.16f, Purple) }) // his belly fills it
            pen.In(felt).Bolster(28, (rim + new Vector3(side, 0, -0.06f), 0.74f), (Neck + new Vector3(side, -0.4f, -0.3f), 0.6f));
        DrawPlane(pen.At(new(0, 1.1f, 0), turn: new(-8, 180, 0)));
    }

    /// <param name="pen">In the middle of its body. It flies along z.</param>
    static void DrawPlane(Pen pen)
    {
        const float Span = 4.3f, Thick = 0.17f;
        pen.In(Yellow).Bolster(36, (new(0, 0.4f, -3.2f), 0.35f), (new(0, 0.1f, -1.4f), 1), (new(0, 0, 0.6f), 1.25f), (new(0, 0, 1.9f), 1.1f));
        // The scale flattens the wing to 0.17 of its height, and heights within it too. Hence the
        // division: 0.4 / 0.17 is squeezed back to 0.4, the rise of the tips.
        pen.At(0, 0.7f, 0.9f).At(Matrix4x4.CreateScale(1, Thick, 1)).In(Yellow).Bolster(28, (new(-Span, 0.4f / Thick, -0.2f), 1), (default, 1.45f), (new(Span, 0.4f / Thick, -0.2f), 1));
        pen.At(0, 0.5f, -3.2f).At(Matrix4x4.CreateScale(Thick, 1, 1)).In(Purple).Bolster(20, (default, 0.7f), (new(0, 1.2f, -0.3f), 0.55f));
        foreach (var side in new[] { -1, 1 })
        {
            // Its axis leans inwards by 0.09, as the wing rises 0.4 over 4.3, so the disc lies
            // flat on it.
            var roundel = pen.Along(new(side * 3.3f, 1.2f, 0.8f), new(side * -0.09f, 1, 0));
            roundel.In(Purple).Disc(default, Vector3.UnitY, 0.85f, 0.04f, segments: 32);
            roundel.At(new(0, 0.06f, 0), turn: new(0, 180, 0)).In(Cream).Star(0.68f);
        }
        var nose = pen.At(new(0, 0, 2.1f), turn: new(-35, 0, 0));
        nose.In(Purple).Rod(default, new(0, 0, 1.3f), 1.2f, 0.95f, segments: 36);
        // Its origin is the hub and its z the axle, for the clip turns it round z. Blades drawn
        // off that axis would wobble.
        var propeller = nose.Piece(Propeller, at: new(0, 0, 1.4f));
        propeller.In(Yellow).Egg(default, new(0.45f, 0.45f, 0.6f), segments: 24);
        // Turned first and flattened after, so each blade is thin along the axle.
        for (var blade = 0; blade < 3; blade++)
            propeller.At(default, turn: new(0, 0, 120 * blade)).At(Matrix4x4.CreateScale(1, 1, 0.25f)).In(Cream).Bolster(16, (new(0, 0.5f, 0), 0.26f), (new(0, 1.7f, 0), 0.45f));
    }
}

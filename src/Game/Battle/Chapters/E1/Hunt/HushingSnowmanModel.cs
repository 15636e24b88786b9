/*
 * Builds a snowman who holds a lantern in one hand and a finger of the other to his lips. Draw
 * leaves the lowest ball upright, leans and turns the rest on one pen, and gives head and lantern
 * pieces of their own, which DrawHead and DrawLantern fill. HushingSnowman moves these two by name
 * and looks up the flame, so the names, and the origins about which the pieces turn, matter beyond
 * the looks.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>As tall as a house beside a toy, with a lantern towards whoever begins beside him. He leans back, for one looks down on him.</summary>
sealed class HushingSnowmanModel : Model
{
    /// <summary>
    /// Head and Lantern name pieces that a clip turns; Flame names only a mark, a place without a
    /// shape.
    /// </summary>
    public const string Head = "head", Lantern = "lantern", Flame = "flame";

    const float Large = 1.28f, Lean = 44;

    /// <summary>Degrees by which he turns to whoever begins beside him.</summary>
    const float Turn = 16;

    /// <summary>Metres from the middle of his head to an ear, to his crown, and to his face.</summary>
    static readonly Vector3 Skull = new(1.85f, 1.6f, 1.65f);

    static readonly Paint Snow = new(0xE4EEFF, 0.05f, glow: 0.3f), Coal = new(0x241C30, 0.5f), Carrot = new(0xFF8A1E, 0.2f, glow: 0.15f), Blush = new(0xFF9EB4, 0.05f, glow: 0.2f),
        Wool = new(0xF0489E, 0, glow: 0.2f), Stripe = new(0xFFF3D6, 0, glow: 0.35f), Mitten = new(0x2CB8E0, 0, glow: 0.2f),
        Stick = new(0x8A5230, 0, glow: 0.1f), Tin = new(0x168A62, 0.3f, glow: 0.16f), Glass = new(0xFFF0A0, 0, glow: 1);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Zenith = 0.06f, Darkest = 0.5f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 180, 0), scale: Large);
        // The ball reaches down to 1.5 - 1.8 = -0.3, so it sits in the ground with a broad foot
        // instead of touching it at one point.
        pen.In(Snow).Egg(new(0, 1.5f, 0), new(2.15f, 1.8f, 2), segments: 36);
        // The turn is nested in the lean, so he turns about his own leaning axis and not about the
        // upright one.
        var body = pen.At(new(0, 1.5f, 0), turn: new(-Lean, 0, 0)).At(default, turn: new(0, Turn, 0));
        foreach (var y in new[] { 0.35f, -0.5f })
            body.In(Coal).Ball(new(0, y, 1.9f), 0.22f, segments: 12);
        body.In(Wool).Hoop(new(0, 1.6f, 0), Vector3.UnitY, 1.25f, 0.4f, segments: 32);
        DrawHead(body.Piece(Head, at: new(0, 2.9f, 0), turn: new(0, 0, 4)).At(default, scale: Large));
        // Arm, mitten and lantern share this point. It is also the lantern's origin, so the
        // lantern swings about the hand that holds it.
        var hand = new Vector3(3.1f, 2.1f, 0.9f);
        body.In(Stick).Tube(0.15f, new(1.2f, 0.9f, 0.2f), new(2.3f, 1.7f, 0.7f), hand);
        body.In(Mitten).Ball(hand, 0.5f, segments: 16);
        DrawLantern(body.Piece(Lantern, at: hand, turn: new(-14, 0, 0)).At(default, scale: Large));
    }

    /// <summary>With a finger on his lips.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Snow).Egg(default, Skull, segments: 34);
        pen.In(Carrot).Rod(new(0, 0, 1.5f), new(0.15f, 0, 2.5f), 0.3f, 0.08f, segments: 18);
        // A smile of eleven points: x runs from -0.95 to 0.95, and y from about -0.49 at the
        // corners down to -0.78 in the middle.
        pen.In(Coal).Tube(0.1f, [.. from step in Enumerable.Range(-5, 11) let x = 0.19f * step select Skull.Front(x, 0.32f * x * x - 0.78f)]);
        pen.OnBothSides(static side => side.In(Blush).Egg(Skull.Front(1.25f, -0.3f), new(0.3f, 0.24f, 0.14f), segments: 18));
        // Both eyes look to the same side, x being about 0.17 for the one and 0.03 for the other,
        // so they also converge a little. A mirror could not do that.
        foreach (var x in new[] { -0.68f, 0.68f })
            pen.Along(new(x, 0.32f, 1.2f), new(0.1f - 0.1f * x, 0.05f, 1)).Eye(0.7f, pupil: 55, segments: 24);
        var hat = pen.At(new(0, 0.95f, -0.3f), turn: new(-16, 0, -6), scale: 0.9f);
        hat.In(Wool).Dome(default, 1.68f, segments: 28);
        hat.In(Stripe).Lathe(32, (1.3f, -0.28f), (1.72f, -0.28f), (1.95f, -0.12f), (2, 0.1f), (1.9f, 0.34f), (1.65f, 0.45f), (1.3f, 0.45f));
        hat.In(Stripe).Ball(new(0, 1.9f, 0), 0.55f, segments: 16);
        // This arm belongs to the head and not to the body, so the finger stays on the lips when
        // the clip tilts the head.
        pen.In(Stick).Tube(0.15f, new(-1.5f, -2, 0.4f), new(-2.4f, -2.2f, 1.2f), new(-0.7f, -1.8f, 2));
        pen.At(-0.3f, -1.6f, 2.1f).In(Mitten).HushingHand();
    }

    /// <param name="pen">In the hand that holds it.</param>
    static void DrawLantern(Pen pen)
    {
        pen.In(Tin).Hoop(new(0, -0.6f, 0), Vector3.UnitZ, 0.42f, 0.09f, segments: 24);
        pen.In(Tin).Lathe(24, (0, -1.45f), (0.8f, -1.45f), (0.8f, -1.3f), (0.25f, -0.95f), (0, -0.9f));
        var flame = new Vector3(0, -2.1f, 0);
        pen.In(Glass).Egg(flame, new(0.78f, 0.85f, 0.78f), segments: 20);
        // Without this mark, HushingSnowman would find no part to hang its glow on.
        pen.Mark(Flame, at: flame);
        pen.In(Tin).Lathe(24, (0, -3.1f), (0.85f, -3.1f), (0.85f, -2.85f), (0.65f, -2.7f), (0, -2.7f));
    }
}

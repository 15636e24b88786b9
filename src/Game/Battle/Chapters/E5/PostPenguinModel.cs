/*
 * Builds a penguin with a bag and a parcel from overlapping rounded solids and boxes. Draw turns
 * him to face -z, sets his feet on the floor and gives DrawBody a raised, tilted pen, on which
 * trunk, bag, arm, parcel and head lean back together. The arm is a piece of its own, which the
 * clip in PostPenguin turns to weigh the parcel.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>He brings the post, in a red cap and with a bag. He leans back to be seen from above, and balances a parcel.</summary>
sealed class PostPenguinModel : Model
{
    /// <summary>
    /// Lean is in degrees. PostPenguin hands on Size as it stands, so a change to Large does not
    /// reach it.
    /// </summary>
    const float Lean = 44, Large = 0.98f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 4.6f);

    static readonly Paint Coat = new(0x35406E, 0.08f, glow: 0.06f), White = new(0xFFFDF6, 0.03f, glow: 0.24f), Orange = new(0xFF9A1F, 0.25f, glow: 0.15f), Mouth = new(0x9A2F3A, 0.1f), Blush = new(0xFFA3A8, 0.03f, glow: 0.1f),
        Felt = new(0xEE3D3A, 0.05f, glow: 0.12f), Gold = new(0xFFD23F, 0.5f, glow: 0.15f), Dark = new(0x1E1A26, 0.6f), Leather = new(0xC9702E, 0.25f, glow: 0.05f), Kraft = new(0xE8B878, 0.03f, glow: 0.08f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var penguin = pen.At(default, turn: new(0, 180, 0), scale: Large);
        penguin.OnBothSides(static side =>
        {
            // Three toes fan out from one heel. They are drawn on the level pen, so they stay flat
            // while the body leans.
            foreach (var toe in new[] { 0.65f, 1.15f, 1.65f })
                side.In(Orange).Bolster(18, (new(1.05f, 0.45f, 1.1f), 0.42f), (new(toe, 0.4f, 2.35f), 0.36f));
        });
        DrawBody(penguin.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Coat).Bolster(44, (new(0, 1.5f, 0), 2.05f), (new(0, 3, 0), 1.55f));
        // Comes out to z = 2.25, past the coat's 2.05, but is narrower, 1.6 against 2.05, so the
        // coat still frames it at the sides.
        pen.In(White).Egg(new(0, 1.75f, 0.6f), new(1.6f, 1.85f, 1.65f), segments: 44);
        pen.In(Coat).Bolster(20, (new(1.3f, 3.1f, 0.2f), 0.5f), (new(2.3f, 2.3f, 0.6f), 0.46f), (new(2.75f, 1.4f, 0.9f), 0.24f));
        DrawBag(pen);
        // The clip finds this piece by the name "arm", so both must change together. Its origin is
        // the shoulder, about which the wing turns.
        var arm = pen.Piece("arm", at: new(-1.2f, 3.1f, 0.2f)).At(default, scale: Large);
        arm.In(Coat).Bolster(20, (default, 0.5f), (new(-1.3f, -0.1f, 0.4f), 0.48f), (new(-2.4f, 0.5f, 0.7f), 0.34f));
        // Drawn on the arm's pen, so it swings along. Its underside, at about 1.6 - 0.9 = 0.7,
        // sinks a little into the wing tip, whose top is at 0.84, so no gap opens.
        DrawParcel(arm.At(new(-2.2f, 1.6f, 0.7f), turn: new(0, 0, -8)));
        DrawHead(pen.At(new(0, 4.6f, 0.2f), turn: new(0, 8, -6)));
    }

    /// <summary>Its strap goes over his belly.</summary>
    static void DrawBag(Pen pen)
    {
        // The strap's middle runs along the surface of the belly, so about half its thickness
        // shows.
        pen.In(Leather).Bolster(12, (new(-1.75f, 2.9f, 0.35f), 0.17f), (new(-1.35f, 2.5f, 1.2f), 0.17f), (new(-0.7f, 2, 2.05f), 0.17f), (new(0, 1.5f, 2.25f), 0.17f), (new(0.8f, 1, 1.95f), 0.17f), (new(1.5f, 0.6f, 1.6f), 0.17f));
        var bag = pen.At(new(1.9f, 0.3f, 1.6f), turn: new(0, 24, 8));
        // The letters reach 1.25 and the leather only 0.75, so the upper 0.5 sticks out of the
        // bag.
        bag.In(White).Box(0.1f, 0.75f, 0, 1.2f, 1, 0.12f, 0.03f);
        bag.In(Leather).Box(0, 0, 0, 1.9f, 1.5f, 0.8f, 0.16f);
        bag.In(Felt).Box(0, 0.35f, 0.4f, 1.95f, 0.8f, 0.16f, 0.07f);
        bag.In(Gold).Egg(new(0, 0, 0.5f), new(0.2f, 0.2f, 0.12f), segments: 16);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawParcel(Pen pen)
    {
        pen.In(Kraft).Box(0, 0, 0, 2.3f, 1.8f, 1.6f, 0.08f);
        // Both ribbons are 0.08 larger than the box where they wrap it, so they stand out by 0.04
        // on each face and are not swallowed by it.
        pen.In(Felt).Box(0, 0, 0, 0.34f, 1.88f, 1.68f, 0.03f);
        pen.In(Felt).Box(0, 0, 0, 2.38f, 0.34f, 1.68f, 0.03f);
        foreach (var side in new[] { -1, 1 })
            pen.At(new(side * 0.42f, 1.1f, 0.5f), turn: new(0, 0, side * 24)).In(Felt).Egg(default, new(0.5f, 0.28f, 0.24f), segments: 20);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Coat).Egg(default, new(1.8f, 1.55f, 1.45f), segments: 44);
        // The upper bill ends below at -0.51 and the lower begins at -0.60; the mouth lies further
        // back and shows through that gap, so the beak looks open.
        pen.In(Mouth).Egg(new(0, -0.55f, 1.4f), new(0.42f, 0.3f, 0.4f), segments: 24);
        pen.In(Orange).Egg(new(0, -0.76f, 1.45f), new(0.42f, 0.16f, 0.5f), segments: 24);
        pen.In(Orange).Egg(new(0, -0.26f, 1.6f), new(0.6f, 0.25f, 0.72f), segments: 28);
        pen.OnBothSides(static side =>
        {
            side.In(White).Egg(new(0.66f, -0.1f, 0.62f), new(0.86f, 0.98f, 0.95f), segments: 36);
            side.In(Dark).Egg(new(0.72f, 0.2f, 1.42f), new(0.32f, 0.42f, 0.2f), segments: 28);
            side.In(White).Ball(new(0.82f, 0.38f, 1.59f), 0.12f, segments: 12);
            side.In(Blush).Egg(new(1.08f, -0.42f, 1.26f), new(0.28f, 0.2f, 0.16f), segments: 20);
        });
        pen.At(new(0.1f, 1.05f, 0), turn: new(-8, 0, -6)).PeakedCap(Felt, Gold, Dark);
    }
}

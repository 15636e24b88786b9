/*
 * Shapes the donkey and his cart out of simple solids, in frames nested one in another. Draw sets
 * the tilted frame of the cart and hands it to DrawCart, to the hind legs and, leant back, to
 * DrawBody, which hangs the head on its own frame in turn. Each helper works in the space of the
 * pen it gets, so a change to an outer frame carries along whatever is drawn within it.
 */
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E1;

/// <summary>Of felt, and as tall as a house beside a toy. He sits in his cart and leans back, for one looks down on him.</summary>
sealed class StrandedDonkeyModel : Model
{
    /// <summary>
    /// In degrees. It tips the trunk, arms and head, but not the hind legs, which stay level with
    /// the cart.
    /// </summary>
    const float Lean = 22;

    static readonly Paint Felt = new(0x8FA3C8, 0.02f, glow: 0.06f), Cream = new(0xFBEFD8, 0.02f, glow: 0.08f), Pink = new(0xF0A0A0, 0.02f), Mane = new(0x453B55, 0.02f), Hoof = new(0x5B4038, 0.3f),
        Collar = new(0x2FB5A6, 0.2f), Bell = new(0xF2C23E, 0.7f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x2B2A2E, 0.6f), Frame = new(0x9C5A2C, 0.08f);
    /// <summary>
    /// The floor takes the middle one and the two rows of the walls take 0 and 2, so there must be
    /// at least three.
    /// </summary>
    static readonly Paint[] Boards = [new(0xE09A50, 0.06f, glow: 0.06f), new(0xD08840, 0.06f, glow: 0.06f), new(0xEBAA62, 0.06f, glow: 0.06f)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        // The tilt is a step of its own after the half turn, so it goes by the axes of the cart.
        // Sizes further in grow by 1.22: a floor 5.4 long comes out at about 6.6.
        var cart = pen.At(new(0, 0.8f, 0), turn: new(0, 180, 0), scale: 1.22f).At(default, turn: new(-20, -6, -8)); // it sinks to where the wheel is gone
        DrawCart(cart);
        cart.OnBothSides(static side => Leg(side, new(0.6f, 1, 0.3f), new(0.95f, 1.6f, 1.2f), new(1.15f, 1.6f, 2)));
        DrawBody(cart.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawCart(Pen pen)
    {
        const float Long = 5.4f, Broad = 3.2f;
        pen.In(Boards[1]).Box(0, 0.1f, 0, Long, 0.2f, Broad);
        // Two rows of boards, centred at 0.45 and 1 and each 0.5 high, which leaves a gap of 0.05
        // between them. The same sign serves the long walls along z and the short ones along x.
        for (var i = 0; i < 2; i++)
            foreach (var side in new[] { -1, 1 })
            {
                pen.In(Boards[i * 2]).Box(0, 0.45f + i * 0.55f, side * Broad / 2, Long, 0.5f, 0.18f, 0.05f);
                pen.In(Boards[i * 2]).Box(side * Long / 2, 0.45f + i * 0.55f, 0, 0.18f, 0.5f, Broad, 0.05f);
            }
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                pen.In(Frame).Box(x * Long / 2, 0.65f, z * Broad / 2, 0.34f, 1.5f, 0.34f, 0.06f);
        // The bare axle, which sticks out beyond the wall at z = 1.6. The wheel below is on the
        // same side, at the other end.
        pen.In(Frame).Rod(new(1.7f, 0, 1.4f), new(1.7f, 0, 2.3f), 0.14f);
        WagonModel.Wheel(pen.At(new(-1.75f, 0.25f, 1.95f), turn: new(90, 0, 0), scale: 2.1f), around: 36);
    }

    /// <summary>It ends in a hoof.</summary>
    static void Leg(Pen pen, Vector3 from, Vector3 knee, Vector3 to)
    {
        pen.In(Felt).Bolster(14, (from, 0.52f), (knee, 0.44f), (to, 0.4f));
        // Set along the shin, so the hoof follows however the leg is bent. It begins at 0.42, a
        // little wider than the leg's end of 0.4, and covers it.
        pen.Along(to, to - knee).In(Hoof).Lathe(20, (0.42f, 0), (0.52f, 0.5f), (0.46f, 0.58f), (0, 0.6f));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Felt).Bolster(26, (new(0, 0.7f, 0), 1.3f), (new(0, 1.9f, 0), 0.95f));
        pen.In(Cream).Blob(new(0, 0.95f, 0.62f), new(0.9f, 1, 0.8f), 3, dents: 0);
        Leg(pen, new(-0.9f, 1.9f, 0.1f), new(-1.95f, 2.2f, 0.5f), new(-1.6f, 2.95f, 0.6f)); // he scratches his head
        Leg(pen, new(0.9f, 1.9f, 0.1f), new(1.7f, 1.5f, 0.6f), new(2.4f, 1.6f, 1));
        pen.In(Collar).Hoop(new(0, 2.15f, 0.1f), new Vector3(0, 1, 0.25f), 0.95f, 0.24f, segments: 32);
        pen.In(Bell).Ball(new(0, 1.7f, 1.2f), 0.32f, segments: 16);
        DrawHead(pen.At(new(0, 3.15f, 0), turn: new(0, 14, -6)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Felt).Blob(new(0, 0.15f, 0), new(1.08f, 1.1f, 1), 4, dents: 0);
        pen.In(Cream).Blob(new(0, -0.5f, 0.9f), new(0.92f, 0.68f, 0.85f), 4, dents: 0);
        pen.In(Dark).Blob(new(0, -0.78f, 1.5f), new(0.36f, 0.22f, 0.2f), 3, dents: 0);
        pen.In(White).Box(0, -0.66f, 1.68f, 0.34f, 0.2f, 0.1f, 0.03f);
        foreach (var (x, y, z) in new[] { (0, 1.2f, 0.45f), (0.3f, 1.28f, 0.2f), (-0.28f, 1.3f, 0.2f), (0, 1.4f, 0), (0, 1.15f, -0.5f) })
            pen.In(Mane).Blob(new(x, y, z), new(0.3f, 0.42f, 0.34f), 2, dents: 0.1f);
        foreach (var x in new[] { -0.43f, 0.43f }) // he looks at his wheel
        {
            // Both pupils move towards +x, while the whites are mirrored at 0.43. Drawn on both
            // sides instead, they would squint.
            pen.In(Dark).Ball(new(x + 0.13f, 0.36f, 0.98f), 0.24f, segments: 14);
            pen.In(White).Ball(new(x + 0.12f, 0.49f, 1.17f), 0.08f, segments: 8);
        }
        Ear(pen, new(1.05f, 1.95f, 0), new(1.35f, 2.9f, 0.05f));
        // Its points are given as for the right ear, and the mirrored pen puts the tip at x =
        // -2.2.
        Ear(pen.Mirrored(), new(1.2f, 1.75f, 0), new(2.2f, 1.75f, 0.2f));
        pen.OnBothSides(static side =>
        {
            side.In(White).Ball(new(0.43f, 0.42f, 0.75f), 0.42f, segments: 20);
            side.In(Mane).Tube(0.07f, new(0.2f, 1, 0.82f), new(0.72f, 0.82f, 0.72f));
            side.In(Hoof).Ball(new(0.34f, -0.2f, 1.58f), 0.1f, segments: 10);
        });
    }

    /// <summary>The right one.</summary>
    static void Ear(Pen pen, Vector3 middle, Vector3 tip)
    {
        // The lining is pushed forwards by 0.2 to come out of the felt: in the middle it reaches
        // 0.2 + 0.3 = 0.5, and the felt only 0.42.
        Vector3 root = new(0.6f, 0.9f, -0.05f), forwards = new(0, 0, 0.2f);
        pen.In(Felt).Bolster(14, (root, 0.26f), (middle, 0.42f), (tip, 0.14f));
        pen.In(Pink).Bolster(12, (Vector3.Lerp(root, middle, 0.4f) + forwards, 0.16f), (middle + forwards, 0.3f), (Vector3.Lerp(middle, tip, 0.7f) + forwards, 0.08f));
    }
}

/*
 * Builds the mesh of an elephant disguised as a lamp, by passing pens down a chain of nested
 * frames. Draw sets up one turned and enlarged frame, and draws the legs and DrawTail's cable in
 * it, so they stay level on the floor. DrawBody gets that frame tipped back, and DrawHead a
 * further turned one inside it, so the turns add up. A number in DrawHead is therefore measured
 * from the middle of the head, not from the floor.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E4;

/// <summary>Of plush, with the shade of a lamp on its head. It sits as stiff as a lamp, leans back to be seen from above, and has forgotten to put its tail's plug in.</summary>
sealed class HidingElephantModel : Model
{
    const float Lean = 46, Large = 1.04f;

    static readonly Paint Plush = new(0x80C2FF, 0.02f, glow: 0.42f), Light = new(0xF2FAFF, 0.02f, glow: 0.42f), Pink = new(0xFF6FA8, 0.02f, glow: 0.42f),
        Trim = new(0xFF5C8E, 0, glow: 0.45f), Cord = new(0xFFF0D0, 0.2f, glow: 0.4f), Brass = new(0xFFB428, 0.5f, glow: 0.35f);

    /// <summary>
    /// Half-axes of the head. Mouth, cheeks and eyes are placed from them and follow a change;
    /// trunk, ears and lampshade have numbers of their own and must be moved by hand.
    /// </summary>
    static readonly Vector3 Head = new(2.35f, 2.05f, 1.95f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.55f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var elephant = pen.At(new(0.6f, 0, -1.2f), turn: new(0, 178, 0), scale: Large); // it looks along z, and its left is at x
        elephant.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(14, (new(0.9f, 0.9f, 0.2f), 1), (new(1.6f, 0.9f, 1.55f), 0.98f));
            side.Along(new(1.7f, 1.05f, 2.05f), new(0.1f, 1, 0.72f)).At(default, scale: 1.12f).ElephantFoot(Plush, Pink);
        });
        DrawTail(elephant);
        DrawBody(elephant.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>The cable of a lamp, with its plug beside him.</summary>
    static void DrawTail(Pen pen)
    {
        // The last point lies just past the plug's origin, so the cord ends inside the plug.
        pen.In(Cord).Bolster(8, (new(-1.2f, 0.3f, -1), 0.24f), (new(-3.5f, 0.25f, -1), 0.24f), (new(-4.9f, 0.25f, 0.1f), 0.24f), (new(-4.1f, 0.25f, 1), 0.24f), (new(-4.2f, 0.25f, 1.5f), 0.24f));
        var plug = pen.Along(new(-4.2f, 0.2f, 1.3f), new(-0.3f, 0, 1));
        plug.In(Trim).Egg(new(0, 0.6f, 0), new(0.72f, 0.72f, 0.3f), segments: 18);
        // The prongs start at 1, inside the egg, which ends at 0.6 + 0.72 = 1.32, and stick out to
        // 1.9.
        foreach (var side in new[] { -0.36f, 0.36f })
            plug.In(Brass).Rod(new(side, 1, 0), new(side, 1.9f, 0), 0.15f);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.3f, 0), new(2, 1.95f, 1.5f), segments: 22);
        pen.In(Light).Bump(new(0, 1.05f, 0.8f), new(1.35f, 1.4f, 0.95f), segments: 32);
        pen.OnBothSides(static side => side.In(Plush).Bolster(14, (new(1.3f, 2.3f, 0.3f), 0.62f), (new(2.1f, 1.5f, 0.9f), 0.6f), (new(2, 0.8f, 1.5f), 0.62f)));
        DrawHead(pen.At(new(0, 4.25f, 0.3f), turn: new(-8, -18, 2)));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(default, Head, segments: 32);
        pen.At(default, turn: new(0, -16, 0), scale: 1.06f).Laugh(Head, half: 1.02f, height: -0.66f, deep: 0.82f);
        pen.In(Plush).Bolster(20, (new(0.05f, -0.1f, 1.7f), 0.54f), (new(0.4f, -0.95f, 2.45f), 0.52f), (new(0.8f, -1.95f, 2.65f), 0.48f),
            (new(1.35f, -2.6f, 2.6f), 0.45f), (new(2, -2.4f, 2.5f), 0.43f), (new(2.3f, -1.8f, 2.5f), 0.43f));
        // Caps the trunk's last point, 0.38 above it; move both together.
        pen.In(Pink).Egg(new(2.36f, -1.42f, 2.52f), new(0.29f, 0.13f, 0.29f), segments: 14);
        pen.OnBothSides(static side =>
        {
            side.At(new(3.1f, -0.1f, -0.5f), turn: new(0, 14, -8)).ElephantEar(Plush, Pink);
            side.OnFront(Head, 1.78f, -0.38f).In(Pink).Egg(default, new(0.4f, 0.1f, 0.28f), segments: 16);
        });
        // The sideways aim comes to -0.34 and -0.1, so both eyes look to the same side instead of
        // straight ahead.
        foreach (var eye in new[] { -1, 1 }) // to the player
            pen.Along(Head.Front(eye * 0.98f, 0.28f) - new Vector3(0, 0, 0.42f), new(eye * 0.12f - 0.22f, 0.1f, 1)).Eye(0.7f);
        pen.At(new(0.1f, 1.72f, -0.3f), turn: new(-14, 0, -7)).Lampshade(2.1f);
    }
}

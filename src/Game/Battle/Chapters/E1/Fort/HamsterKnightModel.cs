/*
 * Builds a seated hamster in a helmet who holds a biscuit, out of rounded shapes. Draw works with
 * two pens: an upright one for the legs and the arm that rests on the ground, and one tilted back
 * by Lean for the belly, the biscuit, the other arm and the head. The head is a Piece, so that
 * HamsterKnight's clip can turn it by name, and DrawHead puts helmet and face on it.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of plush, in a helmet of tin, and as tall as a house beside a toy. He sits and leans back, for one looks down on him.</summary>
sealed class HamsterKnightModel : Model
{
    public const string Head = "head";

    /// <summary>How far he leans back, in degrees.</summary>
    const float Lean = 46;

    /// <summary>Of his head and of his muzzle, from the middle to the surface.</summary>
    static readonly Vector3 Skull = new(2.2f, 1.95f, 1.75f), Muzzle = new(0.95f, 0.66f, 0.6f);

    static readonly Paint Fur = new(0xFFA436, 0.02f, glow: 0.14f), Cream = new(0xFFF6E2, 0.02f, glow: 0.3f), Pink = new(0xFF8FA6, 0.1f, glow: 0.2f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.5f),
        Steel = new(0xCBD9EA, 0.6f, glow: 0.1f), Gold = new(0xFFC62E, 0.5f, glow: 0.25f), Tunic = new(0x2878F0, 0.05f, glow: 0.14f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.55f, Zenith = 0.08f };

    /// <summary>For whom he faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        var knight = pen.At(new(-0.25f, 0, -0.2f), turn: new(0, 180, 0));
        knight.OnBothSides(static side =>
        {
            side.In(Tunic).Bolster(14, (new(0.9f, 1, 0.6f), 0.85f), (new(1.45f, 0.95f, 1.6f), 0.72f));
            side.Along(new(1.55f, 1, 2), new(-0.04f, 0.72f, 0.7f)).Paw(1, Cream, Pink);
        });
        // Drawn with the upright pen, so that the paw stays on the ground whatever Lean is. Its
        // shoulder does not follow the body: after a change of Lean, move it by hand.
        DrawArm(knight, new(1.3f, 2.6f, -0.9f), new(2.4f, 1.9f, -0.4f), new(2.75f, 0.85f, 0.7f)); // on the rug
        var body = knight.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0));
        body.In(Tunic).Egg(new(0, 1.9f, 0), new(2.3f, 2.3f, 1.8f), segments: 28);
        DrawBiscuit(body.At(-0.1f, 1.3f, 1.95f));
        DrawArm(body, new(-1.4f, 2.9f, 0.2f), new(-2.6f, 1.6f, 0.9f), new(-1.7f, 1, 2.2f));
        // The joint is 0.6 below the pen that DrawHead gets, so the head nods about the neck and
        // not about its own middle.
        DrawHead(body.Piece(Head, at: new(0, 4.3f, 0.1f)).At(0, 0.6f, 0));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 paw)
    {
        // The sleeve stops 70 per cent of the way from elbow to paw. For the arm on the rug that
        // is (2.645, 1.165, 0.37), about 0.47 from the paw's middle and thus inside its egg, which
        // hides the end.
        pen.In(Tunic).Bolster(16, (shoulder, 0.85f), (elbow, 0.85f), (Vector3.Lerp(elbow, paw, 0.7f), 0.78f));
        pen = pen.In(Cream).At(paw);
        pen.Egg(default, new(0.85f, 0.8f, 0.8f), segments: 22);
        foreach (var finger in new[] { -0.5f, 0, 0.5f })
            pen.Egg(new(finger, -0.4f, 0.5f), new(0.34f, 0.5f, 0.4f), segments: 14);
    }

    /// <summary>With a bite below his mouth.</summary>
    static void DrawBiscuit(Pen pen)
    {
        const float Radius = 1.6f, Crust = 0.14f;
        var biscuit = pen.At(default, turn: new(0, 0, -40)).Along(default, new(0, 0, 1));
        // Rim gives shares of the radius, so the crust's metres are divided by it. At 48 degrees,
        // deep in the bite, the rim is 0.47: the dough ends at 0.75 and the crust at 0.89, still
        // 0.14 further out.
        biscuit.In(Biscuits.Crust).Lathe(80, static (angle, _) => Biscuits.Rim(angle) + Crust / Radius, (0.9f * Radius, -0.25f), (Radius, -0.1f), (Radius, 0.05f), (0.8f * Radius, 0.1f));
        biscuit.In(Biscuits.Dough).Lathe(80, static (angle, _) => Biscuits.Rim(angle), (Radius, 0.05f), (0.97f * Radius, 0.2f), (0.88f * Radius, 0.33f), (0.5f * Radius, 0.42f), (0, 0.44f));
        foreach (var chip in Biscuits.Chips)
            biscuit.In(Biscuits.Chocolate).Dome(new(Radius * chip.X, 0.34f, Radius * chip.Y), 0.28f, squash: 0.7f, segments: 14);
    }

    /// <param name="pen">In the middle of his skull. He looks along z, and at the player with his eyes.</param>
    static void DrawHead(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 6, -5));
        DrawHelmet(pen);
        // Only after the helmet, which keeps to the pen further back; the face and skull come 0.55
        // forward from it.
        pen = pen.At(0, 0, 0.55f);
        pen.In(Fur).Egg(default, Skull, segments: 28);
        var muzzle = pen.At(0, -0.62f, 1.45f);
        muzzle.In(Cream).Egg(default, Muzzle, segments: 22);
        muzzle.In(Pink).Egg(Muzzle.Front(0, 0.36f), new(0.32f, 0.24f, 0.2f), segments: 18);
        muzzle.Laugh(Muzzle, half: 0.66f, height: -0.02f, deep: 0.56f);
        muzzle.At(Muzzle.Front(0, -0.2f)).In(Tooth).Box(default, new(0.4f, 0.3f, 0.16f), 0.05f);
        pen.OnBothSides(static side =>
        {
            side.In(Cream).Egg(new(1.45f, -0.82f, 0.6f), new(1.32f, 1.05f, 1.1f), segments: 24); // full of biscuit
            // Repeats the middle and the half axes of the cheek above, so that the blush lies on
            // its skin; change both together.
            side.At(1.45f, -0.82f, 0.6f).OnFront(new(1.32f, 1.05f, 1.1f), 0.4f, 0.25f).In(Pink).Dome(default, 0.36f, squash: 0.25f);
        });
        // Not OnBothSides: a mirrored pen would flip the 0.42 as well, and the eyes would no
        // longer look the same way.
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.9f * side, 0.36f, 1.1f), new(0.42f, -0.2f, 1)).Eye(0.86f, pupil: 55, segments: 26);
    }

    /// <summary>No more than a cap: it leaves his face and his ears free.</summary>
    static void DrawHelmet(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.6f, 1.4f, 0), turn: new(0, 0, -42));
            ear.In(Fur).Egg(new(0, 0.4f, 0), new(0.82f, 0.85f, 0.35f), segments: 16);
            ear.In(Pink).Bump(new(0, 0.45f, 0.16f), new(0.52f, 0.55f, 0.25f));
        });
        var cap = pen.At(new(0, 1, 0.38f), turn: new(-18, 0, 0));
        cap.At(Matrix4x4.CreateScale(1.95f, 1.5f, 1.55f)).In(Steel).Dome(default, 1, segments: 36);
        // The rim follows the half axes 1.95 and 1.55 of the stretched dome. Of its 37 points, ten
        // degrees apart, the last falls on the first and closes the loop.
        cap.In(Gold).Taper(0.2f, 0.2f, 12, [.. from step in Enumerable.Range(0, 37) let way = MathF.SinCos(MathF.Tau * step / 36) select new Vector3(1.95f * way.Sin, 0, -1.55f * way.Cos)]);
        cap.In(Gold).Tube(0.15f, [.. from step in Enumerable.Range(0, 13) let way = MathF.SinCos(MathF.PI * step / 12) select new Vector3(0, 1.52f * way.Sin, 1.56f * way.Cos)]);
        // Each plume is as far above its root as it is half high, so its lower end stays at the
        // root whatever its length.
        foreach (var (lean, length) in new[] { (42, 0.7f), (-42, 0.7f), (0, 0.9f) })
            cap.At(new(0, 1.3f, -0.2f), turn: new(0, 0, lean)).In(Tunic).Egg(new(0, length, 0), new(0.58f, length, 0.5f), segments: 16);
    }
}

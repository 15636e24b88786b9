/*
 * Builds a plush hamster who sits in armour and faces -z. Draw puts his legs on an upright pen and
 * the rest on one that leans back, then hands pens taken from the latter to DrawSword, DrawShield
 * and DrawHead, which calls DrawHelmet. Each of these draws around its own origin, so a part is
 * moved, turned or scaled by the pen it gets. The paints and half sizes are static fields, for the
 * static lambdas that draw mirrored parts can capture nothing.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of plush, in a helmet of tin, and as tall as a house beside a toy. He sits and leans back, for one looks down on him.</summary>
sealed class HamsterKnightModel : Model
{
    /// <summary>
    /// Names the piece that holds head and helmet, so that whoever knows the name can move both
    /// without the body.
    /// </summary>
    public const string Head = "head";

    /// <summary>How far he leans back, in degrees.</summary>
    const float Lean = 46;

    /// <summary>Of his head and of his muzzle, from the middle to the surface.</summary>
    static readonly Vector3 Skull = new(2.2f, 1.95f, 1.75f), Muzzle = new(0.95f, 0.66f, 0.6f);

    static readonly Paint Fur = new(0xFFA436, 0.02f, glow: 0.14f), Cream = new(0xFFF6E2, 0.02f, glow: 0.3f), Pink = new(0xFF8FA6, 0.1f, glow: 0.2f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.5f),
        Steel = new(0xCBD9EA, 0.6f, glow: 0.1f), Visor = new(0x93A9C8, 0.6f, glow: 0.05f), Slit = new(0x232844, 0.2f), Gold = new(0xFFC62E, 0.5f, glow: 0.12f), Tunic = new(0x2878F0, 0.05f, glow: 0.14f);

    /// <summary>
    /// The with expression changes a copy, so Baking.Toy keeps its values for the other models.
    /// </summary>
    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.55f, Zenith = 0.08f };

    /// <summary>For whom he faces, x is to the left.</summary>
    protected override void Draw(Pen pen)
    {
        var knight = pen.At(new(-0.25f, 0, -0.2f), turn: new(0, 180, 0));
        // Legs and paws hang on knight and not on body, so they stay on the ground whatever Lean
        // is.
        knight.OnBothSides(static side =>
        {
            side.In(Tunic).Bolster(14, (new(0.9f, 1, 0.6f), 0.85f), (new(1.45f, 0.95f, 1.6f), 0.72f));
            side.Along(new(1.55f, 1, 2), new(-0.04f, 0.72f, 0.7f)).Paw(1, Fur, Pink);
        });
        var body = knight.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0));
        body.In(Tunic).Egg(new(0, 1.9f, 0), new(2.3f, 2.3f, 1.8f), segments: 28);
        DrawSword(body.At(new(-3.1f, 2.1f, 1.2f), turn: new(0, 0, -10), scale: 1.12f));
        DrawShield(body.At(new(2.7f, 1.6f, 1.95f), turn: new(0, 0, 8)));
        // The piece begins at the neck and the middle of the skull lies 0.8 above it, so a turn of
        // the piece nods the head instead of spinning it about its middle.
        DrawHead(body.Piece(Head, at: new(0, 4.3f, 0.1f)).At(0, 0.8f, 0));
    }

    /// <summary>He leans on it.</summary>
    static void DrawSword(Pen pen)
    {
        pen.In(Gold).Ball(new(0, 0.95f, 0), 0.4f, segments: 18);
        pen.In(Gold).Box(0, -0.75f, 0, 2.1f, 0.46f, 0.6f, 0.16f);
        // Front and back corners come in pairs down the blade: half a width of 0.52 at the guard,
        // 0.5 at -2.7, and 0 at -3.4, where both edges meet in the tip.
        pen.In(Steel).Slab(0.05f, (0.52f, -0.9f, 0.12f), (0.52f, -0.9f, -0.12f), (0.5f, -2.7f, 0.12f), (0.5f, -2.7f, -0.12f), (0, -3.4f, 0.1f), (0, -3.4f, -0.1f));
        pen.In(Tunic).Bolster(16, (new(1.4f, 0.75f, -1), 0.72f), (new(0.55f, 0.3f, -0.2f), 0.64f));
        pen.In(Fur).Egg(new(0, 0.1f, 0.1f), new(0.76f, 0.7f, 0.72f), segments: 18);
    }

    /// <summary>A biscuit.</summary>
    static void DrawShield(Pen pen)
    {
        const float Radius = 2.05f, Crust = 0.14f;
        var biscuit = pen.Along(default, new(0.12f, 0.1f, 1));
        // Rim gives a share of the radius, so the crust's 0.14 is divided by Radius: 0.14 / 2.05
        // adds about 0.07, and the crust stands 0.14 out beyond the dough where the profile is
        // widest.
        biscuit.In(Biscuits.Crust).Lathe(80, static (angle, _) => Biscuits.Rim(angle) + Crust / Radius, (0.9f * Radius, -0.25f), (Radius, -0.1f), (Radius, 0.05f), (0.8f * Radius, 0.1f));
        biscuit.In(Biscuits.Dough).Lathe(80, static (angle, _) => Biscuits.Rim(angle), (Radius, 0.05f), (0.97f * Radius, 0.2f), (0.88f * Radius, 0.33f), (0.5f * Radius, 0.42f), (0, 0.44f));
        foreach (var chip in Biscuits.Chips)
            biscuit.In(Biscuits.Chocolate).Dome(new(Radius * chip.X, 0.34f, Radius * chip.Y), 0.31f, squash: 0.7f, segments: 14);
        pen.In(Fur).Egg(new(1.92f, -0.35f, 0.25f), new(0.66f, 0.76f, 0.66f), segments: 18);
    }

    /// <param name="pen">In the middle of his skull. He looks along z, and a little to his right, where the player begins.</param>
    static void DrawHead(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 6, -5));
        // The helmet comes before the pen's step forward. Its shell ends at z = -0.3 + 2.1 = 1.8,
        // but the skull, moved by 0.55, reaches 2.3, and so the face looks out of a shell that has
        // no hole.
        DrawHelmet(pen);
        pen = pen.At(0, 0, 0.55f);
        pen.In(Fur).Egg(default, Skull, segments: 28);
        var muzzle = pen.At(0, -0.62f, 1.45f);
        muzzle.In(Cream).Egg(default, Muzzle, segments: 22);
        muzzle.In(Pink).Egg(Muzzle.Front(0, 0.36f), new(0.32f, 0.24f, 0.2f), segments: 18);
        muzzle.Laugh(Muzzle, half: 0.52f, height: -0.06f, deep: 0.42f);
        muzzle.At(Muzzle.Front(0, -0.2f)).In(Tooth).Box(default, new(0.4f, 0.3f, 0.16f), 0.05f);
        pen.OnBothSides(static side =>
        {
            side.In(Cream).Egg(new(1.45f, -0.82f, 0.6f), new(1.32f, 1.05f, 1.1f), segments: 24); // full of biscuit
            side.At(1.45f, -0.82f, 0.6f).OnFront(new(1.32f, 1.05f, 1.1f), 0.4f, 0.25f).In(Pink).Dome(default, 0.36f, squash: 0.25f);
        });
        // The eyes are not mirrored with OnBothSides, for both have to look the same way: x is
        // 0.14 in either direction, and a mirror would make him squint.
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.9f * side, 0.36f, 1.1f), new(0.14f, -0.04f, 1)).Eye(0.79f, pupil: 57, segments: 24);
    }

    /// <summary>It is open before his face, and has room for his ears.</summary>
    static void DrawHelmet(Pen pen)
    {
        pen.In(Steel).Egg(new(0, 0.25f, -0.3f), new(2.85f, 2.65f, 2.1f), segments: 32);
        // The matrix stretches a ring of radius 1 to an oval 2.26 wide and 1.85 high to each side,
        // and moves it only afterwards, so the offset is not stretched.
        pen.At(Matrix4x4.CreateScale(2.26f, 1.85f, 2) * Matrix4x4.CreateTranslation(0, 0.24f, 1.12f)).In(Gold).Hoop(default, Vector3.UnitZ, 1, 0.1f, segments: 36);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.78f, 2.1f, -0.2f), turn: new(0, 0, -34));
            ear.In(Fur).Egg(new(0, 0.4f, 0), new(0.78f, 0.85f, 0.35f), segments: 16);
            ear.In(Pink).Bump(new(0, 0.45f, 0.16f), new(0.5f, 0.55f, 0.25f));
        });
        Vector3 visor = new(2, 0.62f, 1.1f);
        var lifted = pen.At(new(0, 1.98f, 0.85f), turn: new(-36, 0, 0));
        lifted.In(Visor).Egg(default, visor, segments: 26);
        // The slits follow the curve of the visor: from -1.12 to 1.12 across, each is turned by 15
        // degrees more than the one before, from -30 to 30.
        foreach (var slit in new[] { -2, -1, 0, 1, 2 })
            lifted.At(visor.Front(0.56f * slit, 0), turn: new(0, 15 * slit, 0)).In(Slit).Bump(default, new(0.11f, 0.36f, 0.1f), segments: 10);
        // Each plume is lifted by half its own length, so its lower end stays at the pen's origin,
        // and all three grow from one root however they lean.
        foreach (var (lean, length) in new[] { (38, 0.95f), (-38, 0.95f), (0, 1.2f) })
            pen.At(new(0, 2.55f, -0.4f), turn: new(0, 0, lean)).In(Tunic).Egg(new(0, length, 0), new(0.58f, length, 0.5f), segments: 16);
    }
}

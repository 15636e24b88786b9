/*
 * Draws a sitting monkey for SignalMonkey, which puts him in the level and moves him. Draw makes
 * one turned and enlarged pen, draws tail and legs with it, and hands a tilted one to DrawBody,
 * which goes on to DrawBanana and DrawHead. Each method thus works in the space of its caller, and
 * moving a pen carries along whatever is drawn from it.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>The master of the station is a monkey, and he eats a banana, whatever comes along the rails. He sits, and leans back to be seen from above.</summary>
sealed class SignalMonkeyModel : Model
{
    /// <summary>
    /// Degrees and scale. Size below does not follow from them: whoever changes Large has to adapt
    /// it by hand.
    /// </summary>
    const float Lean = 42, Large = 1.16f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.4f, 4, 5);

    static readonly Paint Fur = new(0xB8682E, 0.03f, glow: 0.1f), Skin = new(0xFFDDAE, 0.05f, glow: 0.2f), Coat = new(0x3F52D8, 0.05f, glow: 0.14f),
        Gold = new(0xFFCB36, 0.5f, glow: 0.18f), White = new(0xFFFFFF, 0.3f, glow: 0.28f),
        Dark = new(0x2A1E28, 0.5f), Blush = new(0xFFA890, 0.03f, glow: 0.12f),
        Peel = new(0xFFD21F, 0.2f, glow: 0.25f), Flesh = new(0xFFF3C4, 0.05f, glow: 0.28f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var monkey = pen.At(default, turn: new(0, 180, 0), scale: Large);
        // The tail is on one side only, so it stays out of OnBothSides.
        monkey.In(Fur).Bolster(12, (new(0.6f, 0.5f, -0.5f), 0.28f), (new(2.2f, 0.5f, -0.9f), 0.3f), (new(3.3f, 0.8f, -0.3f), 0.3f),
            (new(3.35f, 1, 0.7f), 0.28f), (new(2.65f, 1.1f, 0.9f), 0.26f), (new(2.5f, 1.1f, 0.3f), 0.2f));
        monkey.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.75f, 0.7f, 0.1f), 0.66f), (new(1.4f, 0.62f, 1.4f), 0.5f));
            side.Along(new(1.55f, 0.82f, 1.95f), new(0.15f, 0.6f, 0.8f)).Paw(0.74f, Fur, Skin);
        });
        // Only from here on does he lean: tail and legs come from the upright pen and stay flat on
        // the ground.
        DrawBody(monkey.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>In a coat with two rows of buttons.</summary>
    static void DrawBody(Pen pen)
    {
        pen.In(Coat).Bolster(26, (new(0, 0.8f, 0), 1.38f), (new(0, 2.1f, 0), 1.12f));
        pen.In(White).Egg(new(0, 2.55f, 0.55f), new(0.5f, 0.6f, 0.62f), segments: 20);
        // The coat narrows upwards, so higher buttons sit further back: z is about 1.21 at height
        // 0.45, and 1.08 at 1.85.
        foreach (var height in new[] { 0.45f, 1.15f, 1.85f })
            foreach (var side in new[] { -1, 1 })
                pen.In(Gold).Egg(new(side * 0.45f, height, 1.22f - 0.07f * height * height * 0.6f), new(0.19f, 0.19f, 0.16f), segments: 10);
        pen.In(Coat).Bolster(12, (new(1, 2.2f, 0.2f), 0.5f), (new(1.9f, 1.4f, 0.8f), 0.44f), (new(1.45f, 0.75f, 1.4f), 0.4f));
        pen.In(Gold).Hoop(new(1.4f, 0.72f, 1.43f), new(-0.8f, -0.2f, 0.3f), 0.38f, 0.12f, segments: 14);
        pen.In(Skin).Egg(new(1, 0.62f, 1.6f), new(0.56f, 0.48f, 0.4f), segments: 18);
        // The clip in SignalMonkey finds this piece by the name "arm" and turns it around the
        // shoulder, where its origin lies. Large applies here a second time, so arm and banana
        // come out 1.16 * 1.16, about 1.35 times as large as drawn.
        var arm = pen.Piece("arm", at: new(-1, 2.2f, 0)).At(default, scale: Large);
        arm.In(Coat).Bolster(12, (default, 0.5f), (new(-1.3f, -0.25f, 0.45f), 0.45f), (new(-2.1f, 0.35f, 0.6f), 0.41f));
        arm.In(Gold).Hoop(new(-2.14f, 0.42f, 0.62f), new(-0.3f, 1, 0.1f), 0.38f, 0.12f, segments: 14);
        DrawBanana(arm.At(new(-2.35f, 0.8f, 0.7f), turn: new(0, 0, 8)));
        // Further along z than the banana, so that the fingers show in front of the peel.
        arm.In(Skin).Egg(new(-2.25f, 0.75f, 1.25f), new(0.62f, 0.5f, 0.4f), segments: 18);
        pen.OnBothSides(static side => side.In(Gold).Egg(new(1.05f, 2.62f, 0.05f), new(0.62f, 0.2f, 0.5f), segments: 14));
        DrawHead(pen.At(new(0, 3.9f, 0.15f), turn: new(0, -16, 6)));
    }

    /// <summary>A great one, half peeled. It stands around the pen, and bends towards x.</summary>
    static void DrawBanana(Pen pen)
    {
        pen.In(Dark).Ball(new(0.62f, -1.5f, 0), 0.24f, segments: 12);
        pen.In(Peel).Bolster(20, (new(0.5f, -1.25f, 0), 0.36f), (new(0.05f, -0.4f, 0), 0.62f), (new(-0.1f, 0.6f, 0), 0.7f));
        // Begins at the very point where the peel ends, but thinner, 0.58 against 0.7, so no gap
        // opens between them.
        pen.In(Flesh).Bolster(20, (new(-0.1f, 0.6f, 0), 0.58f), (new(0, 1.7f, 0), 0.56f), (new(0.4f, 2.7f, 0), 0.42f));
        // Three flaps a quarter turn apart: the half circle from 190 round to 10 stays free and
        // leaves the flesh in view.
        foreach (var turn in new[] { 10, 100, 190 })
        {
            var flap = pen.At(new(-0.1f, 0.75f, 0), turn: new(0, turn, 0));
            flap.In(Peel).Bolster(12, (new(0.42f, -0.1f, 0), 0.3f), (new(1.05f, 0.3f, 0), 0.36f), (new(1.55f, -0.2f, 0), 0.32f), (new(1.65f, -0.95f, 0), 0.14f));
            // The lining follows the flap a little higher and thinner, so it shows on top only,
            // and it stops before the tip.
            flap.In(Flesh).Bolster(12, (new(0.45f, 0.06f, 0), 0.24f), (new(1.05f, 0.46f, 0), 0.28f), (new(1.62f, 0.02f, 0), 0.2f));
        }
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.3f, 0), new(1.55f, 1.4f, 1.25f), segments: 40);
        pen.In(Skin).Egg(new(0, -0.42f, 0.72f), new(1.15f, 0.78f, 0.86f), segments: 36);
        // Takes middle and radii of the muzzle above: change them together, or the mouth leaves
        // the skin.
        pen.At(0, -0.42f, 0.72f).Laugh(new(1.15f, 0.78f, 0.86f), half: 0.74f, height: 0.06f, deep: 0.56f);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Egg(new(0.52f, 0.42f, 0.66f), new(0.72f, 0.72f, 0.66f), segments: 26);
            side.In(Fur).Egg(new(1.9f, 0, -0.1f), new(0.84f, 0.9f, 0.36f), segments: 28);
            side.In(Skin).Egg(new(1.95f, -0.02f, 0.12f), new(0.58f, 0.64f, 0.24f), segments: 14);
            side.In(Dark).Egg(new(0.14f, -0.06f, 1.52f), new(0.09f, 0.07f, 0.08f), segments: 10);
            side.In(Blush).Egg(new(0.92f, -0.24f, 1.12f), new(0.26f, 0.2f, 0.16f), segments: 14);
            side.In(White).Egg(new(0.48f, 0.44f, 1.08f), new(0.4f, 0.46f, 0.34f), segments: 20);
        });
        // Not mirrored, for both pupils move 0.1 the same way, to -0.58 and 0.38, and he glances
        // aside; mirrored, he would squint.
        foreach (var eye in new[] { -0.48f, 0.48f })
        {
            pen.In(Dark).Egg(new(eye - 0.1f, 0.42f, 1.26f), new(0.28f, 0.34f, 0.22f), segments: 20);
            pen.In(White).Ball(new(eye, 0.56f, 1.46f), 0.1f, segments: 10);
        }
        pen.At(new(0.05f, 1.22f, 0), turn: new(-8, 0, -5), scale: 0.9f).PeakedCap(Coat, Gold, Dark);
    }
}

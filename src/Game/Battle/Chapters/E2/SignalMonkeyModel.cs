/*
 * Builds the seated monkey out of simple solids. Draw sets the scale and direction, puts tail and
 * legs on the ground, and hands a raised, tilted pen to DrawBody. From there DrawWatch, DrawSignal
 * and DrawHead each get a pen already moved to its place, so their numbers are local and a change
 * to a parent pen carries along whatever hangs on it. The raised arm is a piece of its own, which
 * the clip in SignalMonkey turns by name.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E2;

/// <summary>The master of the station is a monkey, with a watch in one hand and a signal in the other. He sits, and leans back to be seen from above.</summary>
sealed class SignalMonkeyModel : Model
{
    const float Lean = 42, Large = 1.16f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.4f, 4, 5);

    static readonly Paint Fur = new(0xB8682E, 0.03f, glow: 0.1f), Skin = new(0xFFDDAE, 0.05f, glow: 0.2f), Coat = new(0x3F52D8, 0.05f, glow: 0.14f), Gold = new(0xFFCB36, 0.5f, glow: 0.18f), White = new(0xFFFFFF, 0.3f, glow: 0.28f),
        Dark = new(0x2A1E28, 0.5f), Blush = new(0xFFA890, 0.03f, glow: 0.12f), Go = new(0x1FB56A, 0.2f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The parts below are drawn with their front towards z; this half turn makes the whole
        // figure face the other way.
        var monkey = pen.At(default, turn: new(0, 180, 0), scale: Large);
        // The tail starts behind the body and curls round one side. It uses the upright pen, so it
        // stays low when the body leans.
        monkey.In(Fur).Bolster(12, (new(0.6f, 0.5f, -0.5f), 0.28f), (new(2.2f, 0.5f, -0.9f), 0.3f), (new(3.3f, 0.8f, -0.3f), 0.3f), (new(3.35f, 1, 0.7f), 0.28f), (new(2.65f, 1.1f, 0.9f), 0.26f), (new(2.5f, 1.1f, 0.3f), 0.2f));
        monkey.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.75f, 0.7f, 0.1f), 0.66f), (new(1.4f, 0.62f, 1.4f), 0.5f));
            side.Along(new(1.55f, 0.82f, 1.95f), new(0.15f, 0.6f, 0.8f)).Paw(0.74f, Fur, Skin);
        });
        // A negative turn about x carries the top of the body towards negative z, which is
        // backwards here. The legs stay outside this pen and remain flat.
        DrawBody(monkey.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>In a coat with two rows of buttons.</summary>
    static void DrawBody(Pen pen)
    {
        pen.In(Coat).Bolster(26, (new(0, 0.8f, 0), 1.38f), (new(0, 2.1f, 0), 1.12f));
        pen.In(White).Egg(new(0, 2.55f, 0.55f), new(0.5f, 0.6f, 0.62f), segments: 20);
        // The buttons draw back as the coat narrows upwards: at height 0.45 z is about 1.21, at
        // 1.85 about 1.08. Change the curve along with the coat's radii, or buttons sink in or
        // float.
        foreach (var height in new[] { 0.45f, 1.15f, 1.85f })
            foreach (var side in new[] { -1, 1 })
                pen.In(Gold).Egg(new(side * 0.45f, height, 1.22f - 0.07f * height * height * 0.6f), new(0.19f, 0.19f, 0.16f), segments: 10);
        pen.In(Coat).Bolster(12, (new(1, 2.2f, 0.2f), 0.5f), (new(1.95f, 1.5f, 0.6f), 0.44f), (new(2, 0.9f, 1.05f), 0.4f));
        pen.In(Gold).Hoop(new(2, 0.85f, 1.1f), new(0, -0.8f, 0.6f), 0.38f, 0.12f, segments: 14);
        pen.In(Skin).Egg(new(2, 0.55f, 1.35f), new(0.5f), segments: 18);
        DrawWatch(pen.Along(new(2, 0.35f, 1.75f), new(0.05f, 0.1f, 1)));
        // The piece begins at the shoulder, so the clip swings the arm about that point. Its name
        // must stay the one the clip uses, and sleeve, hand and signal must be drawn with this pen
        // to move together.
        var arm = pen.Piece("arm", at: new(-1, 2.2f, 0)).At(default, scale: Large);
        arm.In(Coat).Bolster(12, (default, 0.5f), (new(-1.3f, -0.25f, 0.45f), 0.45f), (new(-2.1f, 0.35f, 0.6f), 0.41f));
        arm.In(Gold).Hoop(new(-2.14f, 0.42f, 0.62f), new(-0.3f, 1, 0.1f), 0.38f, 0.12f, segments: 14);
        arm.In(Skin).Egg(new(-2.25f, 0.8f, 0.7f), new(0.5f), segments: 14);
        DrawSignal(arm.At(new(-2.3f, 0.8f, 1), turn: new(0, 0, 18)));
        pen.OnBothSides(static side => side.In(Gold).Egg(new(1.05f, 2.62f, 0.05f), new(0.62f, 0.2f, 0.5f), segments: 14));
        DrawHead(pen.At(new(0, 3.9f, 0.15f), turn: new(0, -16, 6)));
    }

    /// <summary>It is three o'clock sharp. Its face looks along y, with twelve towards z.</summary>
    static void DrawWatch(Pen pen)
    {
        pen.In(Gold).Disc(default, Vector3.UnitY, 0.85f, 0.24f, segments: 26);
        pen.In(White).Disc(new(0, 0.22f, 0), Vector3.UnitY, 0.68f, 0.06f, segments: 26);
        // One bent tube makes both hands: 0.5 long towards z, then 0.34 along x from the middle.
        pen.In(Dark).Tube(0.07f, new(0, 0.3f, 0.5f), new(0, 0.3f, 0), new(0.34f, 0.3f, 0));
        pen.In(Gold).Hoop(new(0, 0.1f, 1.02f), Vector3.UnitY, 0.2f, 0.08f, segments: 16);
    }

    /// <summary>A round one on a stick: the way is free.</summary>
    static void DrawSignal(Pen pen)
    {
        pen.In(White).Rod(new(0, -0.8f, 0), new(0, 1.4f, 0), 0.14f, segments: 10);
        // Along points the pen's y towards z, so the offset of 0.2 puts the green disc before the
        // white one. Radii of 1.15 and 0.86 leave a white border 0.29 wide.
        var disc = pen.Along(new(0, 2.3f, -0.1f), new(0, 0, 1));
        disc.In(White).Disc(default, Vector3.UnitY, 1.15f, 0.22f, segments: 36);
        disc.In(Go).Disc(new(0, 0.2f, 0), Vector3.UnitY, 0.86f, 0.08f, segments: 26);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.3f, 0), new(1.55f, 1.4f, 1.25f), segments: 40);
        pen.In(Skin).Egg(new(0, -0.42f, 0.72f), new(1.15f, 0.78f, 0.86f), segments: 36);
        // Eleven points, i from -5 to 5, bend into a smile: the middle lies at y -0.68 and z 1.58,
        // the ends at y -0.18 and z 1.23, so the line follows the round muzzle backwards.
        pen.In(Dark).Tube(0.07f, [.. Enumerable.Range(-5, 11).Select(static i => new Vector3(0.14f * i, 0.02f * i * i - 0.68f, 1.58f - 0.014f * i * i))]);
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Egg(new(0.52f, 0.42f, 0.66f), new(0.72f, 0.72f, 0.66f), segments: 26);
            side.In(Fur).Egg(new(1.9f, 0, -0.1f), new(0.84f, 0.9f, 0.36f), segments: 28);
            side.In(Skin).Egg(new(1.95f, -0.02f, 0.12f), new(0.58f, 0.64f, 0.24f), segments: 14);
            side.In(Dark).Egg(new(0.14f, -0.06f, 1.52f), new(0.09f, 0.07f, 0.08f), segments: 10);
            side.In(Blush).Egg(new(0.86f, -0.3f, 1.16f), new(0.26f, 0.2f, 0.16f), segments: 14);
            // Each layer of the eye must reach further along z than the last to be seen: white to
            // 1.42, dark to 1.48, the glint to 1.56.
            side.In(White).Egg(new(0.48f, 0.44f, 1.08f), new(0.4f, 0.46f, 0.34f), segments: 20);
            side.In(Dark).Egg(new(0.45f, 0.42f, 1.26f), new(0.28f, 0.34f, 0.22f), segments: 20);
            side.In(White).Ball(new(0.54f, 0.56f, 1.46f), 0.1f, segments: 10);
        });
        pen.At(new(0.05f, 1.22f, 0), turn: new(-8, 0, -5), scale: 0.9f).PeakedCap(Coat, Gold, Dark);
    }
}

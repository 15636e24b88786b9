/*
 * Builds the dinosaur from rounded shapes, each part in the space of the pen it is given. Legs and
 * tail are drawn upright and stay on the ground; the body leans back and takes the brick, the arms
 * and the head with it. A change to the lean or to the place of the body therefore moves all of
 * these, but not the legs.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Baseplate;

/// <summary>A dinosaur that eats bricks. It has just bitten into one, and its cheeks are full. It faces whoever looks along z, and leans back, for one looks down on it.</summary>
sealed class DinosaurModel : Model
{
    const float Lean = 44;

    /// <summary>From the middle of its muzzle, and of a cheek, to the skin, in metres.</summary>
    static readonly Vector3 Muzzle = new(1.8f, 1.3f, 1.35f), Cheek = new(1.05f, 0.95f, 1);

    static readonly Paint Skin = new(0xFF7A28, 0.25f, glow: 0.12f), Sole = new(0xFFD89A, 0.2f, glow: 0.08f), Spike = new(0x5A48D8, 0.3f, glow: 0.12f), Blush = new(0xFF5A6E, 0.1f, glow: 0.15f),
        Pale = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x3A1C24, 0.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // All parts are built to face +z; the half turn makes it face -z, towards whoever looks
        // along z.
        pen = pen.At(new(0, 0, -2.9f), turn: new(0, 180, 0), scale: 1.04f);
        pen.OnBothSides(DrawLeg);
        DrawTail(pen);
        DrawBody(pen.At(default, turn: new(-Lean, 0, 0)));
    }

    /// <summary>One sees its sole.</summary>
    static void DrawLeg(Pen pen)
    {
        pen.In(Skin).Bolster(18, (new(1.2f, 0.95f, 0.2f), 0.95f), (new(2.1f, 0.9f, 1.7f), 0.8f));
        var foot = pen.At(new(2.25f, 1, 2.2f), turn: new(38, 14, 0));
        foot.In(Skin).Egg(default, new(0.98f, 0.7f, 1.05f), segments: 26);
        // The scale comes before the shift, so the sole is flattened but still sits 0.48 up, not
        // 0.48 * 0.3 = 0.144.
        foot.At(Matrix4x4.CreateScale(0.6f, 0.3f, 0.62f) * Matrix4x4.CreateTranslation(0, 0.48f, 0.12f)).In(Sole).Dome(default, 1, segments: 20);
        foreach (var toe in new[] { -1, 0, 1 })
            foot.In(Pale).Egg(new(0.52f * toe, 0.3f, -0.86f + 0.16f * toe * toe), new(0.25f, 0.25f, 0.34f), segments: 14);
    }

    static void DrawTail(Pen pen)
    {
        (Vector3 Place, float Radius)[] spine = [(new(-0.6f, 1, -0.9f), 1), (new(-2.3f, 0.85f, -1), 0.82f), (new(-3.6f, 0.8f, -0.4f), 0.58f),
            (new(-4.2f, 1.1f, 0.6f), 0.36f), (new(-4.1f, 1.5f, 1.3f), 0.16f)];
        pen.In(Skin).Bolster(18, spine);
        // The first and last points, root and tip, get no spike. Offsets grow with the radius of
        // the tail, so each foot stays sunk in the skin however thick the tail is there.
        foreach (var (place, radius) in spine[1..^1])
            pen.In(Spike).Bolster(10, (place + new Vector3(0, 0.6f, -0.2f) * radius, 0.55f * radius), (place + new Vector3(-0.3f, 1.75f, -0.6f) * radius, 0.14f * radius));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Bolster(26, (new(0, 1.4f, 0), 2.05f), (new(0, 3, 0), 1.6f));
        // This turn goes against the lean: the studs point forward, and the bitten side, -z of the
        // brick, comes up towards the mouth.
        BittenBrick.Draw(pen.At(new(0, 1.45f, 1.75f), turn: new(78, 0, 0), scale: 0.86f));
        pen.OnBothSides(static side =>
        {
            side.In(Skin).Bolster(14, (new(1.1f, 2.9f, 0.5f), 0.55f), (new(2.25f, 2.2f, 1.2f), 0.5f), (new(1.95f, 1.35f, 2.3f), 0.46f));
            // The scaled brick reaches 2 * 0.86 = 1.72 m to each side, so a hand at 1.75 holds its
            // end.
            side.In(Skin).Egg(new(1.75f, 1.25f, 2.65f), new(0.62f, 0.66f, 0.5f), segments: 22);
            foreach (var claw in new[] { -1, 0, 1 })
                side.In(Pale).Egg(new(1.2f + 0.12f * claw * claw, 1.25f + 0.42f * claw, 2.95f), new(0.32f, 0.18f, 0.2f), segments: 12);
        });
        DrawHead(pen.At(new(0, 4.35f, 0.15f), turn: new(4, 14, 5), scale: 1.14f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 0.55f, -0.2f), new(2.1f, 1.65f, 1.45f));
        // The nostrils below repeat this shift, so both must change together.
        var muzzle = pen.At(0, -0.15f, 0.8f);
        muzzle.In(Skin).Egg(default, Muzzle);
        muzzle.Laugh(Muzzle, half: 1.2f, height: 0.05f, deep: 1.05f);
        // Teeth hang from the curve of the lip: the inner ones begin at about 0.06, the outer ones
        // at 0.13, and all end 0.36 lower. Their roots are set back 0.05 so that no gap shows.
        foreach (var tooth in new[] { -0.75f, -0.25f, 0.25f, 0.75f })
            muzzle.In(Pale).Rod(Muzzle.Front(tooth, LipAt(tooth)) - new Vector3(0, 0, 0.05f), Muzzle.Front(tooth, LipAt(tooth) - 0.36f), 0.17f, endRadius: 0.03f);
        pen.OnBothSides(static side =>
        {
            var cheek = side.At(1.3f, -0.65f, 0.9f);
            cheek.In(Skin).Egg(default, Cheek, segments: 28);
            cheek.OnFront(Cheek, 0.32f, 0.1f).In(Blush).Dome(default, 0.36f, squash: 0.2f, segments: 20);
            side.At(0, -0.15f, 0.8f).OnFront(Muzzle, 0.38f, 0.75f).In(Dark).Dome(default, 0.15f, squash: 0.4f);
            side.In(Spike).Bolster(12, (new(1, 1.9f, -0.6f), 0.48f), (new(1.65f, 2.55f, -0.9f), 0.14f));
        });
        // Not drawn with OnBothSides, for a mirrored eye would look the other way; so both look in
        // one direction.
        foreach (var eye in new[] { -0.8f, 0.8f })
            pen.Along(new(eye, 1.25f, 0.75f), new(0.5f, -0.25f, 1)).Eye(0.8f, pupil: 52); // at what is on its plate
        pen.In(Spike).Bolster(12, (new(0, 2.1f, -0.5f), 0.54f), (new(0, 2.95f, -0.8f), 0.15f));
    }

    /// <summary>How high its mouth is, so far from the middle of the muzzle.</summary>
    static float LipAt(float x) => 0.15f * x * x + 0.05f;
}

/*
 * Builds a rhino that shows its back and turns its head round, out of simple solids. Draw makes
 * one pen that scales, leans, lifts and turns the whole figure, and DrawBody, DrawLegs and
 * DrawHead place their solids in that shared space. The body lies aslant along Back, and the legs
 * follow the same slant by numbers of their own.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has painted a target on its pants, where rhinos are thin. It looks over its shoulder at what comes flying, and blushes.</summary>
sealed class ShyRhinoModel : Model
{
    const float Large = 1.42f, Lean = 25;

    /// <summary>Of its body, in metres.</summary>
    const float Thick = 2.1f, Half = 2.7f;

    static readonly Paint Hide = new(0x7F9BD6, 0.1f), Pale = new(0xB4C8F2, 0.1f), Ivory = new(0xFFF6DC, 0.35f, glow: 0.15f), Pink = new(0xFF8FAE, 0.1f, glow: 0.1f), Ink = new(0x2C2440, 0.4f), Mouth = new(0x7A1E3C, 0.1f),
        Pants = new(0xFFFFFF, 0.05f, glow: 0.25f), Ring = new(0xFF4F8B, 0.1f, glow: 0.12f);

    /// <summary>From its middle to its tail, which it holds up.</summary>
    static readonly Vector3 Back = new Vector3(-0.76f, 0.32f, 0.56f).Normalised();

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The order counts: the figure is enlarged and leant about its own middle before it is
        // lifted, so the lift stays 2.4 whatever Large is. The half turn comes last.
        pen = pen.At(Matrix4x4.CreateScale(Large) * Matrix4x4.CreateFromQuaternion(Space.Turn(-Lean, 0, 0)) * Matrix4x4.CreateTranslation(0, 2.4f, 0) * Matrix4x4.CreateRotationY(MathF.PI));
        DrawBody(pen);
        DrawLegs(pen);
        DrawHead(pen.At(new(1.9f, 1.6f, 1.25f), turn: new(-22, -30, 4)));
    }

    static void DrawBody(Pen pen)
    {
        var stretch = Matrix4x4.CreateScale(Thick, Half, Thick);
        pen.Along(default, Back).At(stretch).In(Hide).Ball(default, 1, segments: 36);
        var pants = pen.Along(default, Back);
        // Each dome covers the body from its latitude, in degrees above the equator, up to the
        // tip. Later ones are slightly larger and hide the earlier: white shows from 14 to 50,
        // pink to 62, white to 75, and pink on the tip.
        foreach (var (latitude, size, paint) in new[] { (14, 1.03f, Pants), (50, 1.04f, Ring), (62, 1.05f, Pants), (75, 1.06f, Ring) }) // the target is in the middle
            pants.At(stretch).In(paint).Dome(default, size, latitude, segments: 36);
        // The band sits on the hem, as the sine of 14 degrees is 0.24. Without the stretch its
        // section stays round.
        pants.In(Ring).Hoop(new(0, 0.24f * Half, 0), Vector3.UnitY, Thick, 0.13f, segments: 36);
        pen.In(Hide).Bolster(10, (new(-0.9f, 2, 1), 0.2f), (new(-1.3f, 2.9f, 1.1f), 0.16f), (new(-1.9f, 3.2f, 1.1f), 0.14f)); // its tail
        pen.In(Ink).Egg(new(-2.2f, 3.2f, 1.1f), new(0.45f, 0.3f, 0.3f), segments: 14);
    }

    static void DrawLegs(Pen pen)
    {
        // Level and at right angles to each other. The first runs roughly against the level part
        // of Back, so the two must change together.
        var (ahead, aside) = (new Vector3(0.7f, 0, -0.7f), new Vector3(0.7f, 0, 0.7f));
        foreach (var (along, side) in new[] { (1, 1), (1, -1), (-1, 1), (-1, -1) })
        {
            var hip = along * 1.3f * ahead + side * 1.15f * aside - new Vector3(0, 0.9f, 0);
            var foot = hip - new Vector3(0, 1.4f, 0);
            pen.In(Hide).Bolster(16, (hip, 0.85f), (foot, 0.8f));
            for (var toe = -1; toe <= 1; toe++)
                pen.In(Ivory).Egg(foot + new Vector3(0.42f * toe, -0.35f, 0.68f - 0.1f * Math.Abs(toe)), new(0.2f, 0.24f, 0.16f), segments: 12);
        }
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Hide).Egg(default, new(1.75f, 1.55f, 1.45f), segments: 40);
        pen.In(Pale).Egg(new(0, -0.75f, 1), new(1.35f, 0.95f, 1.05f), segments: 36);
        pen.In(Ivory).Bolster(18, (new(0, -0.15f, 1.8f), 0.46f), (new(-0.2f, 0.55f, 2.3f), 0.32f), (new(-0.55f, 1.4f, 2.2f), 0.1f));
        pen.In(Ivory).Bolster(14, (new(-0.1f, 0.95f, 1.1f), 0.3f), (new(-0.3f, 1.6f, 1.3f), 0.08f));
        pen.In(Mouth).Egg(new(0.12f, -1.08f, 1.92f), new(0.36f, 0.32f, 0.18f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Ink).Egg(new(0.52f, -0.5f, 1.9f), new(0.14f, 0.19f, 0.12f), segments: 14);
            side.In(Pink).Egg(new(1.35f, -0.2f, 0.95f), new(0.36f, 0.27f, 0.3f), segments: 16);
            side.In(Hide).Egg(new(1.35f, 1.55f, -0.1f), new(0.5f, 0.72f, 0.3f), segments: 22);
            side.In(Pink).Egg(new(1.37f, 1.55f, 0.12f), new(0.3f, 0.5f, 0.16f), segments: 18);
            side.In(Ink).Bolster(8, (new(0.55f, 1.2f, 1.2f), 0.09f), (new(1.2f, 0.95f, 1.1f), 0.08f));
        });
        // Not mirrored like the rest of the face: both eyes turn towards negative x, so that they
        // glance the same way. Mirrored, they would squint.
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.88f * side, 0.38f, 1.05f), new(-0.55f, 0.25f, 1)).Eye(0.52f);
    }
}

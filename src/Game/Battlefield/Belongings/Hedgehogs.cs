namespace Game.Battlefield.Belongings;

/// <summary>What all stuffed hedgehogs have, whatever grows on their backs.</summary>
static class Hedgehogs
{
    static readonly Paint Fur = new(0xFFEED6, 0, glow: 0.38f), Limb = new(0xFFA47C, 0, glow: 0.25f), Pink = new(0xFF7F98, 0.1f, glow: 0.2f), Dark = new(0x2C1A20, 0.5f);

    /// <summary>Metres from the middle of a face to its side, its top and its front.</summary>
    static readonly Vector3 Face = new(2.1f, 1.72f, 1.55f);

    /// <summary>A laughing face around the pen, which looks along z.</summary>
    /// <param name="gaze">Where its eyes look.</param>
    public static void HedgehogFace(this Pen pen, Vector3 gaze)
    {
        pen.In(Fur).Bump(default, Face, segments: 32);
        pen.Laugh(Face, half: 0.95f, height: -0.55f, deep: 0.8f);
        pen.In(Fur).Bump(new(0, -0.14f, 1.4f), new(0.55f, 0.38f, 0.6f));
        pen.In(Dark).Bump(new(0, 0.02f, 1.92f), new(0.38f, 0.32f, 0.3f));
        pen.OnBothSides(static side => side.OnFront(Face, 1.52f, -0.4f).In(Pink).Egg(default, new(0.34f, 0.08f, 0.24f), segments: 14));
        foreach (var eye in new[] { -0.84f, 0.84f })
            pen.Along(Face.Front(eye, 0.5f) - new Vector3(0, 0, 0.3f), gaze + new Vector3(eye * 0.1f, 0, 0)).Eye(0.7f, pupil: 51);
    }

    /// <param name="ear">The right one, from the middle of the head.</param>
    public static void HedgehogEars(this Pen pen, Vector3 ear) => pen.OnBothSides(side =>
    {
        side.In(Limb).Egg(ear, new(0.54f, 0.54f, 0.32f), segments: 16);
        side.In(Pink).Bump(ear + new Vector3(0, 0, 0.17f), new(0.35f, 0.35f, 0.22f));
    });

    public static void HedgehogBelly(this Pen pen, Vector3 middle, Vector3 half) => pen.In(Fur).Bump(middle, half, segments: 28);

    /// <param name="turn">Of its paw, which then shows its pads.</param>
    public static void HedgehogArm(this Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 paw, Vector3 turn)
    {
        pen.In(Limb).Bolster(12, (shoulder, 0.5f), (elbow, 0.46f), (paw, 0.42f));
        pen.At(paw, turn).Paw(0.73f, Limb, Pink);
    }

    /// <summary>It is stretched out on the ground, and shows its sole.</summary>
    public static void HedgehogLeg(this Pen pen, Vector3 hip, Vector3 foot, Vector3 turn)
    {
        pen.In(Limb).Bolster(12, (hip, 0.7f), (foot + new Vector3(0, -0.27f, -0.47f), 0.6f));
        pen.At(foot, turn).Paw(0.82f, Limb, Pink);
    }
}

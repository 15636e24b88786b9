using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A hound that has found the mouse who steals cheese, and points at it. It looks through a magnifying glass, so that one of its eyes is enormous. It
/// leans back, for one looks down on it.</summary>
sealed class DetectiveModel : Model
{
    /// <summary>With the ground below the arm that points, in metres.</summary>
    public static readonly Vector3 Size = new(7.1f, 4, 6);

    const float Lean = 44, LensRadius = 1.42f;

    static readonly Paint Fur = new(0xFFF4E2, 0.05f, glow: 0.3f), Brown = new(0x9A5030, 0.05f, glow: 0.08f), Pink = new(0xFF9DA8, 0.1f, glow: 0.15f),
        Ink = new(0x2C2230, 0.5f), Coat = new(0x1FA596, 0.05f, glow: 0.12f),
        Dark = new(0x12695F, 0.05f, glow: 0.05f), Gold = new(0xFFB81E, 0.4f, glow: 0.15f), Iris = new(0x3F8AE8, 0.5f, glow: 0.25f);

    /// <summary>Metres from the middle of its head to its side, its top and its front.</summary>
    static readonly Vector3 Face = new(2.05f, 1.75f, 1.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        var dog = pen.At(Matrix4x4.CreateScale(1, 1, -1)).At(-0.55f, 0, 1.4f); // as one sees it: x to the right, z to whoever looks
        dog.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(14, (new(0.9f, 0.7f, 0.2f), 0.75f), (new(1.35f, 0.65f, 1.3f), 0.66f));
            side.At(new(1.45f, 0.9f, 1.8f), turn: new(34, 12, 0)).Paw(0.92f, Fur, Pink);
        });
        DrawBody(dog.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        Vector3 hand = new(-2.7f, 1.5f, 2.2f), lens = new(-1.2f, 4.85f, 2.3f);
        pen.In(Coat).Egg(new(0, 1.35f, 0), new(1.85f, 1.85f, 1.4f), segments: 26);
        foreach (var button in new[] { 0.5f, 1.35f })
            pen.In(Gold).Bump(new(0.1f, button, 1.3f), new(0.26f, 0.26f, 0.18f));
        DrawArm(pen, new(-1.1f, 2.1f, 0.5f), new(-2.3f, 1.1f, 1.3f), hand);
        Vector3 shoulder = new(1.1f, 2, 0.6f), paw = new(4, 4.2f, 1.7f), thief = (paw - shoulder).Normalised();
        DrawArm(pen, shoulder, (shoulder + paw) / 2, paw);
        pen.In(Fur).Bolster(14, (paw, 0.42f), (paw + 1.6f * thief, 0.36f)); // the finger that points
        pen.In(Fur).Bolster(12, (paw, 0.34f), (paw + new Vector3(-0.5f, 0.65f, 0.1f), 0.28f)); // its thumb
        DrawHead(pen.At(new(0, 4.3f, 0.1f), turn: new(-18, 12, -5)));
        pen.In(Brown).Rod(hand, lens + (hand - lens).Normalised() * LensRadius, 0.26f, segments: 14);
        DrawLens(pen.At(lens, turn: new(-10, 12, 0)));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Coat).Bolster(14, (shoulder, 0.6f), (elbow, 0.58f), (Vector3.Lerp(elbow, hand, 0.7f), 0.56f));
        pen.In(Fur).Ball(hand, 0.7f, segments: 18);
    }

    /// <summary>What one sees in it is the eye behind.</summary>
    static void DrawLens(Pen pen)
    {
        pen.In(Gold).Hoop(default, Vector3.UnitZ, LensRadius, 0.22f, segments: 40);
        pen.At(Matrix4x4.CreateScale(1, 1, 0.3f)).Along(default, new(0.16f, 0.12f, 1)).Eye(0.95f * LensRadius, Iris);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Face, segments: 30);
        pen.In(Brown).Bump(new(0.95f, 0.4f, 0.62f), new(0.85f, 0.9f, 0.78f), segments: 24);
        pen.Along(Face.Front(0.9f, 0.35f) - new Vector3(0, 0, 0.2f), new(0.5f, 0.4f, 1.4f)).Eye(0.54f, pupil: 44);
        pen.Laugh(Face, half: 0.75f, height: -0.9f, deep: 0.6f);
        pen.At(0.35f, 0, 0).OnBothSides(static side => side.In(Fur).Bump(new(0.42f, -0.68f, 1.2f), new(0.6f, 0.42f, 0.5f), segments: 22));
        pen.In(Ink).Bump(new(0.4f, -0.38f, 1.66f), new(0.5f, 0.36f, 0.34f), segments: 22);
        pen.In(Brown).Bolster(14, (new(1.6f, 0.9f, -0.1f), 0.5f), (new(2.5f, 0.1f, 0.2f), 0.66f), (new(2.6f, -1.2f, 0.4f), 0.62f));
        pen.In(Brown).Bolster(14, (new(-1.4f, 1.2f, -0.1f), 0.5f), (new(-2.7f, 1.9f, 0.1f), 0.62f), (new(-3.7f, 1.2f, 0.3f), 0.58f)); // it is pricked up
        DrawCap(pen.At(0, 1.05f, -0.25f));
    }

    /// <summary>With a peak in front, and a bow on top.</summary>
    static void DrawCap(Pen pen)
    {
        pen.In(Coat).Egg(new(0, 0.25f, 0), new(1.75f, 1.2f, 1.3f), segments: 26);
        pen.At(new(0, 0.25f, 1.2f), turn: new(-20, 0, 0)).In(Dark).Egg(default, new(1.2f, 0.22f, 0.7f), segments: 26);
        pen.OnBothSides(static side => side.In(Gold).Egg(new(0.4f, 1.5f, 0.3f), new(0.44f, 0.26f, 0.24f), segments: 14));
        pen.In(Gold).Ball(new(0, 1.48f, 0.4f), 0.2f, segments: 12);
    }
}

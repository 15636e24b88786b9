using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A plump fly that sits on the bench, holds its belly, and points at somebody on the left whose tongue cannot catch it. It leans back, for one looks down on it.</summary>
sealed class LaughingFlyModel : Model
{
    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(8.2f, 3, 6);

    const float Lean = 44, Large = 0.9f;

    /// <summary>How far it sits before the middle of its place: its head leans back over the rest, in metres.</summary>
    const float Seat = 0.6f;

    /// <summary>Metres from the middle of its head to a cheek, to its crown, and to its face.</summary>
    static readonly Vector3 Skull = new(2.1f, 1.7f, 1.6f);

    static readonly Paint Skin = new(0x1FC3CF, 0.2f, glow: 0.16f), Belly = new(0xC9F8E6, 0.1f, glow: 0.25f), Limb = new(0x4B4FC4, 0.2f, glow: 0.14f), Shoe = new(0xFFB52E, 0.3f, glow: 0.18f),
        Wing = new(0xEAF6FF, 0.5f, glow: 0.35f), Vein = new(0x9CC4F4, 0.2f, glow: 0.2f), Blush = new(0xFF8FB0, 0.1f, glow: 0.2f), Iris = new(0xFF4F9E, 0.5f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var fly = pen.At(Matrix4x4.CreateScale(Large, Large, -Large) * Matrix4x4.CreateTranslation(0, 0, -Seat)); // as one sees it: x to the right, z to whoever looks
        fly.OnBothSides(static side =>
        {
            side.In(Limb).Bolster(12, (new(1, 0.8f, 0.6f), 0.6f), (new(1.6f, 0.6f, 1.6f), 0.52f));
            side.At(new(1.75f, 0.95f, 1.85f), turn: new(-36, 12, -14)).In(Shoe).Egg(default, new(0.85f, 1.15f, 0.65f), segments: 22);
        });
        DrawBody(fly.At(new(0, 0.3f, 0), turn: new(-Lean, 0, 10)));
    }

    static void DrawBody(Pen pen)
    {
        pen.OnBothSides(static side => DrawWing(side.At(new(1.4f, 2.6f, -0.9f), turn: new(0, 0, 26), scale: 0.8f)));
        pen.In(Skin).Egg(new(0, 1.4f, 0), new(2.4f, 2.15f, 1.9f), segments: 34);
        pen.In(Belly).Bump(new(0, 1.1f, 0.8f), new(1.6f, 1.5f, 1.4f), segments: 34);
        DrawArm(pen, new(1.8f, 2.3f, 0.7f), new(3, 1.7f, 1.4f), new(1.3f, 1.3f, 2.2f));
        DrawArm(pen, new(-1.8f, 2.2f, 0.8f), new(-2.8f, 1.6f, 1.5f), new(-3.7f, 2.2f, 1.6f));
        pen.In(Limb).Bolster(10, (new(-3.7f, 2.2f, 1.6f), 0.3f), (new(-4.6f, 2.8f, 1.6f), 0.26f));
        DrawHead(pen.At(new(0, 4.2f, 0.2f), turn: new(-16, -8, 4)));
    }

    /// <param name="pen">At its root; it leads along x.</param>
    static void DrawWing(Pen pen)
    {
        pen.In(Wing).Egg(new(2.4f, 0.2f, 0), new(2.5f, 1.4f, 0.14f), segments: 30);
        foreach (var end in new[] { -0.5f, 0.2f, 0.9f })
            pen.In(Vein).Tube(0.06f, new(0.8f, 0.1f, 0.12f), new(2.4f, 0.1f + 0.6f * end, 0.15f), new(3.9f, end, 0.1f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Limb).Bolster(12, (shoulder, 0.46f), (elbow, 0.42f), (hand, 0.4f));
        pen.In(Limb).Ball(hand, 0.58f, segments: 18);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Skull, segments: 34);
        pen.Laugh(Skull, half: 1.15f, height: -0.42f, deep: 1.05f);
        pen.OnBothSides(static side =>
        {
            side.OnFront(Skull, 1.5f, -0.6f).In(Blush).Dome(default, 0.38f, squash: 0.2f, segments: 16);
            side.In(Limb).Bolster(10, (new(0.3f, 1.5f, 0.3f), 0.15f), (new(0.5f, 2.1f, 0.4f), 0.13f), (new(0.95f, 2.35f, 0.6f), 0.13f));
            side.In(Shoe).Ball(new(1, 2.4f, 0.6f), 0.3f, segments: 14);
        });
        foreach (var eye in new[] { -1.2f, 1.2f })
            pen.At(new(eye, 0.92f, 0.7f), turn: new(-10, -24, 0)).Along(default, Vector3.UnitZ).Eye(1.2f, Iris, pupil: 56, segments: 32);
    }
}

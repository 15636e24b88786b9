using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A hedgehog with nails for spines: a magnet on the left pulls at them, and it tickles. It leans back, for one looks down on it.</summary>
sealed class NailHedgehogModel : Model
{
    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(3, 3, 2.6f);

    const float Lean = 44, Large = 0.9f;

    static readonly Paint Skin = new(0x8A4C34, 0, glow: 0.12f), Fur = new(0xFFF0D8, 0, glow: 0.35f), Limb = new(0xFFB25E, 0, glow: 0.25f), Pink = new(0xFF7F98, 0.1f, glow: 0.2f),
        Dark = new(0x2C1A20, 0.5f), Steel = new(0x7C94CC, 0.6f, glow: 0.15f), Bright = new(0xF2F7FF, 0.6f, glow: 0.3f);

    /// <summary>Metres from the middle of its head to its sides, its crown and its front; and the same of its face.</summary>
    static readonly Vector3 Crown = new(2.35f, 2.05f, 1.6f), Face = new(2.1f, 1.72f, 1.55f);

    /// <summary>On its head, from the middle of that.</summary>
    static readonly Vector3 Ear = new(1.7f, 1.35f, 0.7f);

    /// <summary>Towards the magnet: there its nails lean, and there it looks.</summary>
    static readonly Vector3 Pull = new(-0.95f, 0.4f, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var hedgehog = pen.At(Matrix4x4.CreateScale(Large, Large, -Large)); // as one sees it: x to the right, z to whoever looks
        foreach (var (x, z) in new[] { (-0.7f, 2), (1.8f, 1.7f) })
        {
            hedgehog.In(Limb).Bolster(12, (new(x * 0.5f, 0.7f, 0.4f), 0.7f), (new(x, 0.65f, z - 0.5f), 0.6f));
            hedgehog.At(new(x - 0.1f, 0.95f, z), turn: new(34, -12, 10)).Paw(0.85f, Limb, Pink);
        }
        DrawBody(hedgehog.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 12)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, -0.2f), new(1.9f, 1.7f, 1.3f), segments: 22);
        pen.In(Fur).Bump(new(-0.1f, 1, 0.3f), new(1.4f, 1.35f, 1.2f), segments: 26);
        DrawArm(pen, new(1, 1.9f, 0.5f), new(2.1f, 2.1f, 1), new(3, 2.9f, 1.2f), turn: new(80, 0, -30));
        DrawArm(pen, new(-1, 1.8f, 0.5f), new(-2, 1.5f, 1.1f), new(-2.9f, 1.9f, 1.4f), turn: new(80, 0, 40));
        DrawHead(pen.At(new(-0.1f, 3.6f, 0), turn: new(-14, -8, 0)));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 paw, Vector3 turn)
    {
        pen.In(Limb).Bolster(12, (shoulder, 0.5f), (elbow, 0.46f), (paw, 0.42f));
        pen.At(paw, turn).Paw(0.72f, Limb, Pink);
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Crown, segments: 26);
        DrawNails(pen);
        var face = pen.At(0, -0.05f, 0.4f);
        face.In(Fur).Bump(default, Face, segments: 32);
        face.Laugh(Face, half: 0.95f, height: -0.55f, deep: 0.85f);
        face.In(Fur).Bump(new(0, -0.14f, 1.4f), new(0.55f, 0.38f, 0.6f));
        face.In(Dark).Bump(new(0, 0.02f, 1.92f), new(0.38f, 0.32f, 0.3f));
        face.OnBothSides(static side => side.OnFront(Face, 1.52f, -0.4f).In(Pink).Egg(default, new(0.34f, 0.08f, 0.24f), segments: 14));
        pen.OnBothSides(static side =>
        {
            side.In(Limb).Egg(Ear, new(0.55f, 0.55f, 0.32f), segments: 16);
            side.In(Pink).Bump(Ear + new Vector3(0, 0, 0.17f), new(0.36f, 0.36f, 0.22f));
        });
        foreach (var eye in new[] { -0.84f, 0.84f })
            face.Along(Face.Front(eye, 0.5f) - new Vector3(0, 0, 0.3f), new Vector3(eye * 0.1f, 0.15f, 1.5f) + Pull).Eye(0.74f, pupil: 50);
    }

    /// <summary>Thick ones wherever one sees its fur. They lean to the magnet, and those next to it are already half out.</summary>
    /// <param name="pen">In the middle of the head.</param>
    static void DrawNails(Pen pen)
    {
        foreach (var spoke in Skins.Spokes(60))
        {
            var root = spoke * Crown;
            var isFace = root.Z > 0 && new Vector2(root.X / 2.05f, root.Y / 1.5f).Length() < 1;
            if (spoke.Z < -0.3f || root.Y < -1.2f || isFace || Vector3.Distance(root with { X = MathF.Abs(root.X) }, Ear) < 0.5f)
                continue;
            var nail = pen.Along(root * 0.95f, spoke + 0.7f * Pull);
            var length = 0.95f - 0.45f * spoke.X;
            nail.In(Steel).Lathe(8, (0.2f, 0), (0.2f, length));
            nail.In(Bright).Lathe(16, (0.2f, length - 0.06f), (0.47f, length), (0.44f, length + 0.15f), (0, length + 0.2f));
        }
    }
}

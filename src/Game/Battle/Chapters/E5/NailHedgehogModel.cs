using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A hedgehog with nails for spines: a magnet on the left pulls at them, and it tickles. It leans back, for one looks down on it.</summary>
sealed class NailHedgehogModel : Model
{
    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(3, 3, 2.6f);

    const float Lean = 44, Large = 0.84f;

    static readonly Paint Skin = new(0x8A4C34, 0, glow: 0.12f), Steel = new(0x7C94CC, 0.6f, glow: 0.15f), Bright = new(0xF2F7FF, 0.6f, glow: 0.3f);

    /// <summary>Metres from the middle of its head to its sides, its crown and its front.</summary>
    static readonly Vector3 Crown = new(2.35f, 2.05f, 1.6f);

    /// <summary>On its head, from the middle of that.</summary>
    static readonly Vector3 Ear = new(1.7f, 1.35f, 0.7f);

    /// <summary>Towards the magnet: there its nails lean, and there it looks.</summary>
    static readonly Vector3 Pull = new(-0.95f, 0.4f, 0);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Zenith = 0.05f, Darkest = 0.6f };

    protected override void Draw(Pen pen)
    {
        var hedgehog = pen.At(Matrix4x4.CreateScale(Large, Large, -Large)); // as one sees it: x to the right, z to whoever looks
        foreach (var (x, z) in new[] { (-0.8f, 2), (1.7f, 1.7f) })
            hedgehog.HedgehogLeg(new(x * 0.5f, 0.7f, 0.4f), new(x, 0.95f, z), turn: new(34, -12, 10));
        DrawBody(hedgehog.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 12)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Skin).Egg(new(0, 1.2f, -0.2f), new(1.9f, 1.7f, 1.3f), segments: 22);
        pen.HedgehogBelly(new(-0.1f, 1, 0.3f), new(1.4f, 1.35f, 1.2f));
        pen.HedgehogArm(new(1, 1.9f, 0.5f), new(2.1f, 2.1f, 1), new(3, 2.9f, 1.2f), turn: new(80, 0, -30));
        pen.HedgehogArm(new(-1, 1.8f, 0.5f), new(-2, 1.5f, 1.1f), new(-2.9f, 1.9f, 1.4f), turn: new(80, 0, 40));
        DrawHead(pen.At(new(-0.1f, 3.6f, 0), turn: new(-14, -8, 0)));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Skin).Egg(default, Crown, segments: 26);
        DrawNails(pen);
        pen.HedgehogEars(Ear);
        pen.At(0, -0.05f, 0.4f).HedgehogFace(gaze: new Vector3(0, 0.15f, 1.5f) + Pull);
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

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// Of plush, with a paper hat, and as tall as a house beside a toy. It has just put up the last domino, has its paws around it still, squints at it, and doesn't dare to breathe.
/// It leans back, for one looks down on it.
/// </summary>
sealed class BreathlessBearModel : Model
{
    /// <summary>Without its arms, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 5);

    /// <summary>The place on the floor between its paws, from its own.</summary>
    public static readonly Vector3 Held = Vector3.Transform(new(0, 0, Ahead * Scale), Space.Turn(0, Yaw));

    /// <summary>Degrees: where its arms and legs point, and how far it leans back.</summary>
    const float Yaw = 215, Lean = 40;

    const float Scale = 1.25f, Ahead = 2.8f;

    /// <summary>Of a cheek full of air: from its middle to its skin, along each axis.</summary>
    static readonly Vector3 Cheek = new(0.92f, 0.82f, 0.8f);

    static readonly Paint Plush = new(0xF29A38, 0.02f, glow: 0.12f), Light = new(0xFFE9BE, 0.02f, glow: 0.15f), Dark = new(0x3A211C, 0.5f), Pink = new(0xF0607A, 0.1f, glow: 0.1f),
        Blush = new(0xFF7F7A, 0.05f, glow: 0.15f), Sweat = new(0x7FDCFF, 0.6f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: Scale);
        var limbs = pen.At(default, turn: new(0, Yaw, 0));
        limbs.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(0.85f, 0.66f, 0), 0.7f), (new(1.3f, 0.66f, 0.4f), 0.62f));
            side.In(Plush).Egg(new(1.45f, 0.95f, 0.75f), new(0.88f, 0.88f, 0.62f));
        });
        DrawArm(limbs, shoulder: new(1.5f, 2.1f, -0.6f), reach: Ahead - 0.5f);
        DrawArm(limbs.Mirrored(), shoulder: new(0.5f, 2.1f, -1.5f), reach: Ahead + 0.1f);
        var body = pen.At(new(0, 0.6f, 0), turn: new(-Lean, 180, 0));
        body.In(Plush).Egg(new(0, 1, 0), new(1.6f, 1.65f, 1.3f));
        body.In(Light).Egg(new(0, 0.85f, 0.45f), new(1.05f, 1.12f, 0.98f));
        DrawHead(body.At(new(0.35f, 2, 0.2f), turn: new(0, 10, 6), scale: 1.16f));
    }

    /// <summary>Round the domino, without a touch.</summary>
    static void DrawArm(Pen pen, Vector3 shoulder, float reach)
    {
        pen.In(Plush).Bolster(28, (shoulder, 0.6f), (new(2, 2, 0.5f), 0.58f), (new(1.55f, 1.7f, 1.9f), 0.52f), (new(1.2f, 1.6f, reach - 0.3f), 0.48f));
        pen.At(new(1.05f, 1.65f, reach), turn: new(-25, 0, 90)).At(default, turn: new(0, 180, 0)).Paw(0.7f, Plush, Pink);
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.1f, 0.1f), new(1.65f, 1.45f, 1.3f));
        pen.In(Light).Egg(new(0, 0.62f, 1.3f), new(0.6f, 0.5f, 0.4f), segments: 24);
        pen.In(Dark).Egg(new(0, 0.95f, 1.7f), new(0.36f, 0.25f, 0.2f), segments: 20);
        pen.In(Pink).Hoop(new(0, 0.42f, 1.7f), new(0, -0.2f, 1), 0.15f, 0.12f);
        pen.In(Dark).Ball(new(0, 0.42f, 1.66f), 0.09f);
        pen.OnBothSides(static side =>
        {
            var cheek = side.At(1.12f, 0.5f, 0.85f);
            cheek.In(Plush).Egg(default, Cheek);
            cheek.In(Blush).OnFront(Cheek, 0.2f, 0.05f).Dome(default, 0.52f, squash: 0.25f, segments: 28);
            side.In(Plush).Egg(new(1.35f, 2.25f, 0), new(0.6f, 0.6f, 0.32f), segments: 24);
            side.In(Pink).Egg(new(1.36f, 2.24f, 0.22f), new(0.36f, 0.36f, 0.16f), segments: 20);
            side.Along(new(0.56f, 1.65f, 0.98f), new(-0.5f, -0.4f, 1)).Eye(0.6f, pupil: 56);
            side.In(Dark).Bolster(10, (new(0.4f, 2.5f, 0.95f), 0.09f), (new(0.75f, 2.42f, 0.98f), 0.11f), (new(1.1f, 2.2f, 0.9f), 0.09f));
        });
        pen.At(new(1.85f, 1.55f, 0.7f), scale: 0.34f).In(Sweat).Lathe(22, (0, -1), (0.6f, -0.8f), (0.95f, -0.3f), (0.95f, 0.1f), (0.6f, 0.7f), (0.2f, 1.4f), (0, 1.8f));
        PaperHatModel.DrawOn(pen.At(new(0, 2.35f, -0.2f), turn: new(-6, 0, -6), scale: 1.6f), 1);
    }
}

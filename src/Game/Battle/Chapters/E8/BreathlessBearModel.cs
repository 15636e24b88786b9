using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>
/// Of plush, with a paper hat, and as tall as a house beside a toy. It has just put up the last domino before its feet, holds its paws away from it, squints at it, and doesn't dare to breathe.
/// It leans back, for one looks down on it.
/// </summary>
sealed class BreathlessBearModel : Model
{
    /// <summary>Without its feet, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 5);

    /// <summary>The place on the floor before its feet, from its own.</summary>
    public static readonly Vector3 Held = Scale * Vector3.Transform(new(0.65f, 0, 3.4f), Space.Turn(0, Yaw));

    /// <summary>Degrees: where it looks, and how far it leans back.</summary>
    const float Yaw = 187, Lean = 40;

    const float Scale = 1.12f;

    /// <summary>Of a cheek full of air: from its middle to its skin, along each axis.</summary>
    static readonly Vector3 Cheek = new(0.92f, 0.82f, 0.8f);

    static readonly Paint Plush = new(0xF29A38, 0.02f, glow: 0.12f), Light = new(0xFFE9BE, 0.02f, glow: 0.15f), Dark = new(0x3A211C, 0.5f), Pink = new(0xF0607A, 0.1f, glow: 0.1f),
        Blush = new(0xFF7F7A, 0.05f, glow: 0.15f), Sweat = new(0x7FDCFF, 0.6f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var bear = pen.At(default, turn: new(0, Yaw, 0), scale: Scale);
        bear.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(0.85f, 0.66f, 0), 0.7f), (new(1.6f, 0.66f, 1.3f), 0.62f));
            side.At(new(1.75f, 0.95f, 1.75f), turn: new(34, 10, 0)).Paw(0.88f, Plush, Pink);
        });
        bear.At(0.35f, 0, 0).OnBothSides(static side => // towards whoever begins, who sees both free of its feet
        {
            side.In(Plush).Bolster(22, (new(1.1f, 2.2f, -1), 0.52f), (new(2.45f, 2, -0.7f), 0.5f), (new(2.45f, 3.3f, 0.3f), 0.46f));
            side.At(new(2.45f, 3.7f, 0.6f), turn: new(44, 0, 14)).Paw(0.72f, Plush, Pink);
        });
        var body = bear.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0));
        body.In(Plush).Egg(new(0, 1, 0), new(1.6f, 1.65f, 1.3f));
        body.In(Light).Egg(new(0, 0.9f, 0.5f), new(1.2f, 1.25f, 1.05f));
        DrawHead(body.At(0, 2.3f, 0.1f));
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
        pen.At(new(1.85f, 1.55f, 0.7f), scale: 0.85f).In(Sweat).Drop();
        PaperHatModel.DrawOn(pen.At(new(0, 2.35f, -0.2f), turn: new(-6, 0, -6), scale: 1.6f), 1);
    }
}

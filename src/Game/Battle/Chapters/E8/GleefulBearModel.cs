using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>Of plush, with a paper hat, and as tall as a house beside a toy. It sits beside a domino with a finger at it, and laughs already. It keeps the next one in its lap. It leans back, for one looks down on it.</summary>
sealed class GleefulBearModel : Model
{
    /// <summary>Without its arms, in metres.</summary>
    public static readonly Vector3 Size = new(5, 4, 6.6f);

    /// <summary>The place on the floor under what it is about to push, from its own.</summary>
    public static readonly Vector3 Finger = new(-4.55f, 0, 1.55f);

    const float Lean = 42;

    static readonly Paint Plush = new(0xE8923A, 0.02f, glow: 0.12f), Light = new(0xFFE9BE, 0.02f, glow: 0.15f), Dark = new(0x3A211C, 0.5f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Pink = new(0xF0607A, 0.1f, glow: 0.1f),
        Bow = new(0x2F8FE0, 0.1f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var bear = pen.At(new(0, 0, -0.4f), turn: new(0, 180, 0), scale: 1.16f);
        bear.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(0.85f, 0.66f, 0.2f), 0.7f), (new(1.5f, 0.66f, 1.4f), 0.62f));
            side.At(new(1.65f, 0.95f, 1.85f), turn: new(30, 10, 0)).Paw(0.88f, Plush, Pink);
        });
        bear.In(Plush).Bolster(16, (new(1, 2, -1.1f), 0.5f), (new(1.95f, 1.5f, -0.9f), 0.5f), (new(2.6f, 1.5f, -1.3f), 0.54f));
        bear.In(Plush).Bolster(12, (new(2.75f, 1.5f, -1.35f), 0.27f), (new(3.4f, 1.4f, -1.5f), 0.2f));
        DrawBody(bear.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
        DominoModel.DrawStone(bear.At(new(0, 0.1f, 2.45f), turn: new(-Lean, 0, -5), scale: 1.3f), 5, 4, segments: 20);
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1, 0), new(1.55f, 1.65f, 1.3f));
        pen.In(Light).Egg(new(0, 0.85f, 0.45f), new(1.05f, 1.12f, 0.98f));
        pen.In(Plush).Bolster(16, (new(-1, 1.8f, 0.1f), 0.5f), (new(-1.85f, 1.1f, 0.7f), 0.48f), (new(-1.9f, 1.6f, 1.2f), 0.44f));
        pen.At(new(-1.95f, 2, 1.4f), turn: new(84, 0, 12)).Paw(0.7f, Plush, Pink);
        DrawHead(pen.At(new(0, 2.4f, 0.1f), turn: new(0, 12, -8)));
        pen.In(Bow).Ball(new(0, 2, 1.3f), 0.28f);
        pen.OnBothSides(static side => side.At(new(0.65f, 2, 1.2f), turn: new(0, 0, 8)).In(Bow).Egg(default, new(0.58f, 0.42f, 0.22f), segments: 20));
    }

    static void DrawHead(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1.1f, 0.1f), new(1.65f, 1.42f, 1.3f));
        pen.In(Dark).Egg(new(0, 0.36f, 1.1f), new(0.66f, 0.5f, 0.36f), segments: 24);
        pen.In(Pink).Egg(new(0, 0.16f, 1.28f), new(0.42f, 0.26f, 0.22f), segments: 20);
        pen.In(Dark).Egg(new(0, 1.08f, 1.66f), new(0.38f, 0.26f, 0.2f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Light).Egg(new(0.4f, 0.8f, 1.28f), new(0.52f, 0.36f, 0.36f), segments: 24);
            side.In(Pink).Egg(new(1.15f, 0.75f, 0.92f), new(0.28f, 0.2f, 0.16f), segments: 16);
            side.In(Plush).Egg(new(1.35f, 2.25f, 0), new(0.6f, 0.6f, 0.32f), segments: 24);
            side.In(Pink).Egg(new(1.36f, 2.24f, 0.22f), new(0.36f, 0.36f, 0.16f), segments: 20);
            side.In(White).Egg(new(0.56f, 1.62f, 1.08f), new(0.4f, 0.46f, 0.34f), segments: 24);
        });
        foreach (var eye in new[] { -0.56f, 0.56f }) // both look at the domino
        {
            pen.In(Dark).Egg(new(eye + 0.12f, 1.56f, 1.3f), new(0.25f, 0.3f, 0.2f), segments: 20);
            pen.In(White).Ball(new(eye + 0.2f, 1.7f, 1.46f), 0.09f, segments: 10);
        }
        PaperHatModel.DrawOn(pen.At(new(-0.1f, 2.3f, -0.1f), turn: new(-6, 0, 8), scale: 1.7f), 1);
    }
}

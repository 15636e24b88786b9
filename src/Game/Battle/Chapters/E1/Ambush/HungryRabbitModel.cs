using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Of plush. She stretches out a paw to her left, for what she looks at.</summary>
sealed class HungryRabbitModel : Model
{
    /// <summary>Degrees by which she leans back, for one looks down on her.</summary>
    const float Lean = 40;

    static readonly Paint Fur = new(0xFFA0C4, 0, glow: 0.32f), Cream = new(0xFFF6E8, 0, glow: 0.32f), Rose = new(0xFF6C9C, 0, glow: 0.2f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.5f);

    static readonly Vector3 Skull = new(1.55f, 1.3f, 1.2f);

    /// <summary>The paw that she stretches out for what she looks at.</summary>
    static readonly Vector3 Reach = new(-2.95f, 2.2f, 0.7f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.7f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, turn: new(0, 176, 0), scale: 0.9f);
        pen.OnBothSides(static side => side.Along(new(1, 0.95f, 1.05f), new(0.2f, 0.6f, 0.8f)).Paw(0.74f, Fur, Cream));
        var body = pen.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0));
        body.In(Fur).Egg(new(0, 0.95f, 0), new(1.5f, 1.6f, 1.25f), segments: 28);
        body.In(Cream).Bump(new(0, 0.95f, 0.28f), new(1.05f, 1.3f, 1.02f), segments: 22);
        body.In(Fur).Bolster(16, (new(1.15f, 1.7f, 0.4f), 0.42f), (new(0.95f, 1.3f, 1), 0.42f), (new(0.34f, 1.2f, 1.25f), 0.42f)); // a paw on her hungry belly
        body.In(Fur).Bolster(16, (new(-1, 1.8f, 0.3f), 0.44f), (new(-2, 1.75f, 0.5f), 0.4f), (Reach, 0.42f));
        body.Along(Reach, new(0.1f, -0.2f, 1)).Paw(0.62f, Fur, Cream);
        DrawHead(body.At(new(-0.2f, 3.05f, 0.35f), turn: new(-12, -20, 12), scale: 1.12f));
    }

    /// <param name="pen">In the middle of her skull. She looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 32);
        pen.Laugh(Skull, 0.4f, -0.3f, 0.5f);
        pen.In(Tooth).Box(Skull.Front(0, -0.39f), new(0.26f, 0.2f, 0.12f), 0.05f);
        pen.OnFront(Skull, 0, -0.1f).In(Rose).Egg(default, new(0.2f, 0.12f, 0.14f), segments: 14);
        pen.OnBothSides(static side =>
        {
            side.OnFront(Skull, 1.04f, -0.28f).In(Rose).Egg(default, new(0.27f, 0.06f, 0.21f), segments: 14);
            var ear = side.At(new(0.62f, 0.95f, -0.1f), turn: new(0, 0, -13));
            ear.In(Fur).Egg(new(0, 1.25f, 0), new(0.46f, 1.4f, 0.3f), segments: 22);
            ear.In(Cream).Bump(new(0, 1.15f, 0.12f), new(0.26f, 0.95f, 0.24f));
        });
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.58f * side, 0.32f, 0.7f), new(-0.36f, 0.22f, 1)).Eye(0.52f, pupil: 52, segments: 22);
    }
}

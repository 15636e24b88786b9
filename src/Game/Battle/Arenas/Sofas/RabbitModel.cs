using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.Sofas;

/// <summary>Of plush, in a film that looks so real that it reaches for it. It sits, leans back to be seen from above, and holds on to its popcorn.</summary>
sealed class RabbitModel : Model
{
    /// <summary>The arm that reaches, hung on its shoulder; and its head, which looks along z.</summary>
    public const string Arm = "arm", Head = "head";

    const float Lean = 42, Large = 1.25f;

    static readonly Paint Fur = new(0xFF8DB4, 0, glow: 0.28f), Pale = new(0xFFF8EC, 0, glow: 0.3f), Rose = new(0xF2437F, 0, glow: 0.15f), Tooth = new(0xFFFFFF, 0.3f, glow: 0.4f),
        Frame = new(0xFFFFFF, 0.2f, glow: 0.35f), Amber = new(0xFFB01E, 0.1f, glow: 0.25f), Blue = new(0x12B4F4, 0.1f, glow: 0.25f);

    static readonly Vector3 Skull = new(2.05f, 1.75f, 1.5f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.65f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var rabbit = pen.At(default, turn: new(0, 176, 0), scale: Large);
        rabbit.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(16, (new(0.9f, 0.7f, 0.2f), 0.72f), (new(1.9f, 0.66f, 1.5f), 0.62f));
            side.Along(new(2.05f, 0.95f, 1.95f), new(0.15f, 0.6f, 0.8f)).Paw(0.8f, Fur, Rose);
        });
        var body = rabbit.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0));
        body.In(Fur).Egg(new(0, 1.1f, 0), new(1.95f, 1.9f, 1.45f), segments: 30);
        body.In(Pale).Bump(new(0, 1, 0.62f), new(1.4f, 1.5f, 1.12f), segments: 30);
        Popcorn.DrawTub(body.At(new(0.1f, -0.1f, 2.6f), turn: new(6, 0, 0), scale: 0.6f));
        body.In(Fur).Bolster(16, (new(-1.1f, 2, 0.2f), 0.5f), (new(-2.3f, 1.2f, 1), 0.48f), (new(-1.5f, 0.95f, 2.4f), 0.5f)); // around the tub
        body.In(Fur).Egg(new(-1.4f, 0.95f, 2.6f), new(0.62f, 0.6f, 0.62f), segments: 22);
        var arm = body.Piece(Arm, at: new(1.1f, 2, 0.2f)).At(default, scale: Large);
        arm.In(Fur).Bolster(16, (default, 0.5f), (new(1.1f, -0.3f, 0.5f), 0.46f), (new(2.1f, 0.1f, 0.9f), 0.44f));
        arm.Along(new(2.3f, 0.2f, 1), new(0.1f, 0, 1)).Paw(0.72f, Fur, Rose);
        DrawHead(body.Piece(Head, at: new(0, 3.55f, 0.35f), baking: Baking.Flying).At(default, turn: new(0, -4, -4), scale: 0.9f * Large));
    }

    /// <param name="pen">In the middle of its skull. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 36);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(0.85f, 1.3f, -0.2f), turn: new(0, 0, -14));
            ear.In(Fur).Egg(new(0, 1.1f, 0), new(0.68f, 1.35f, 0.4f), segments: 26);
            ear.In(Rose).Bump(new(0, 1.05f, 0.14f), new(0.4f, 0.92f, 0.34f), segments: 22);
            side.OnFront(Skull, 1.5f, -0.55f).In(Rose).Egg(default, new(0.32f, 0.06f, 0.24f), segments: 16);
            side.In(Frame).Rod(new(1.95f, 0.5f, 1.1f), new(2.05f, 0.4f, -0.2f), 0.12f);
        });
        pen.Laugh(Skull, half: 0.8f, height: -0.62f, deep: 0.72f);
        pen.In(Tooth).Box(Skull.Front(0, -0.74f), new(0.44f, 0.28f, 0.16f), 0.05f);
        pen.In(Rose).Egg(Skull.Front(0, -0.42f), new(0.27f, 0.19f, 0.2f), segments: 18);
        DrawGlass(pen, Blue, look: 0.15f);
        DrawGlass(pen.Mirrored(), Amber, look: -0.15f);
        pen.In(Frame).Box(0, 0.6f, 1.5f, 0.5f, 0.3f, 0.25f, 0.06f);
    }

    /// <summary>The right half of its glasses. Its eyes nearly fall out through them.</summary>
    /// <param name="look">How far it looks to the side.</param>
    static void DrawGlass(Pen pen, Paint glass, float look)
    {
        var frame = pen.At(new(1, 0.58f, 1.42f), turn: new(-4, 6, 0));
        frame.In(Frame).Box(0, 0, 0, 1.9f, 1.6f, 0.3f, 0.1f);
        frame.In(glass).Box(0, 0, 0.08f, 1.6f, 1.3f, 0.3f, 0.06f);
        frame.Along(new(0, 0, 0.02f), new(look, -0.02f, 1)).Eye(0.6f, pupil: 50);
    }
}

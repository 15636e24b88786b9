using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>She has come to the moon for the mice, in a suit and with a mallet, and laughs at each that looks out. She leans back, for one looks down on her.</summary>
sealed class MoonCatModel : Model
{
    public const string Arm = "arm";

    /// <summary>In metres, without her mallet.</summary>
    public static readonly Vector3 Size = new(6.4f, 4, 5);

    /// <summary>How many times as large she is as she is drawn, and how far she leans back, in degrees.</summary>
    const float Large = 1.4f, Lean = 48;

    static readonly Paint Fur = new(0xFF9A2E, 0.05f, glow: 0.25f), Stripe = new(0xE0641A, 0.05f, glow: 0.08f), Fluff = new(0xFFF8EC, 0.05f, glow: 0.25f), Pink = new(0xFF749E, 0.1f, glow: 0.36f),
        Suit = new(0x12B5C4, 0.15f, glow: 0.1f), White = new(0xFFFFFF, 0.2f, glow: 0.25f), Lemon = new(0xFFD62E, 0.3f, glow: 0.15f);

    /// <summary>Metres from the middle of her head and her muzzle to their sides, tops and fronts.</summary>
    static readonly Vector3 Skull = new(2.35f, 1.98f, 1.75f), Muzzle = new(1.12f, 0.82f, 0.7f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.65f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        var cat = pen.At(default, turn: new(0, 180, 0), scale: Large);
        cat.OnBothSides(static side =>
        {
            side.In(Suit).Bolster(16, (new(0.8f, 0.7f, 0), 0.78f), (new(1.45f, 0.65f, 0.8f), 0.7f));
            side.At(new(1.6f, 0.85f, 1.35f), turn: new(42, 12, 0)).Paw(0.78f, Fur, Pink);
        });
        DrawBody(cat.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Suit).Egg(new(0, 1, 0), new(1.6f, 1.5f, 1.3f), segments: 28);
        DrawArm(pen, new(1.2f, 1.5f, 0.4f), new(2, 0.95f, 0.8f), new(1.15f, 0.85f, 1.4f));
        var arm = pen.Piece(Arm, at: new(-1.2f, 1.5f, 0.3f));
        var hand = new Vector3(-2.7f, 0.1f, 0.9f);
        DrawArm(arm, default, new(-1.4f, -0.45f, 0.6f), hand);
        DrawMallet(arm.At(hand + new Vector3(-0.35f, 0.3f, 0.1f), turn: new(0, -22, 5)));
        pen.At(new(0, 2.2f, 0.1f), turn: new(8, 0, 0)).In(White).Ring(1.25f, 0.3f); // on which one would screw a helmet
        DrawHead(pen.At(new(0.25f, 3.5f, 0.3f), turn: new(-8, -25, 4), scale: 0.94f));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Suit).Bolster(16, (shoulder, 0.55f), (elbow, 0.55f), (hand, 0.5f));
        pen.In(Fur).Ball(hand + (hand - elbow).Normalised() * 0.4f, 0.62f, segments: 20);
    }

    /// <summary>It squeaks. Its handle goes up from the paw that holds it, and its head lies across: so one sees at once what it is.</summary>
    static void DrawMallet(Pen pen)
    {
        pen.In(Lemon).Rod(new(0, -1, 0), new(0, 2.4f, 0), 0.27f, segments: 14);
        var head = pen.At(new(0, 3, 0), turn: new(0, 0, 90));
        head.In(White).Lathe(28, (0.85f, -0.8f), (0.98f, -0.53f), (0.82f, -0.27f), (0.98f, 0), (0.82f, 0.27f), (0.98f, 0.53f), (0.85f, 0.8f));
        foreach (var side in new[] { -1, 1 })
            head.Along(new(0, side * 0.7f, 0), new(0, side, 0)).In(Lemon).Lathe(28, (0.9f, 0), (1.15f, 0.1f), (1.15f, 0.42f), (0.98f, 0.6f), (0, 0.6f));
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 34);
        pen.OnBothSides(static side =>
        {
            var ear = side.At(new(1.4f, 1.2f, 0), turn: new(-6, 0, -27)).At(Matrix4x4.CreateScale(1, 1, 0.5f));
            ear.In(Fur).Bolster(24, (new(0, 0, 0), 1.15f), (new(0, 0.9f, 0), 0.78f), (new(0, 1.55f, 0), 0.34f));
            ear.In(Pink).Bolster(20, (new(0, 0.45f, 0.62f), 0.62f), (new(0, 0.95f, 0.5f), 0.42f), (new(0, 1.4f, 0.32f), 0.16f));
            side.In(Pink).OnFront(Skull, 1.5f, -0.5f).Dome(default, 0.36f, squash: 0.25f, segments: 16);
            foreach (var rise in new[] { 0.16f, -0.22f })
                side.In(Fluff).Tube(0.06f, new(1, -0.85f + rise / 2, 1.6f), new(1.8f, -0.85f + rise, 1.6f), new(2.45f, -0.92f + 1.8f * rise, 1.4f));
        });
        foreach (var x in new[] { -0.5f, 0, 0.5f })
            pen.In(Stripe).Bolster(10, (Skull.Front(x, 1.75f - 0.2f * MathF.Abs(x)), 0.11f), (Skull.Front(0.8f * x, 1.28f + 0.2f * MathF.Abs(x)), 0.14f));
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.88f * side, 0.34f, 1.05f), new(-0.18f + 0.04f * side, -0.04f, 1)).Eye(0.84f, pupil: 57, segments: 34);
        var muzzle = pen.At(0, -0.78f, 1.25f);
        muzzle.In(Fluff).Egg(default, Muzzle, segments: 24);
        muzzle.Laugh(Muzzle, half: 0.82f, height: 0.08f, deep: 0.6f);
        muzzle.In(Pink).Egg(new(0, 0.5f, 0.6f), new(0.32f, 0.22f, 0.2f), segments: 18);
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>She has come to the moon for the mice, in a suit and with a mallet, and grins at the one that looks out between her feet. She leans back, for one looks down on her.</summary>
sealed class MoonCatModel : Model
{
    public const string Arm = "arm";

    /// <summary>In metres, without her mallet.</summary>
    public static readonly Vector3 Size = new(6.4f, 4, 5);

    /// <summary>How many times as large she is as she is drawn, and how far she leans back, in degrees.</summary>
    const float Large = 1.4f, Lean = 48;

    static readonly Paint Fur = new(0xFF9A2E, 0.1f), Stripe = new(0xE0641A, 0.1f), Fluff = new(0xFFF8EC, 0.1f), Pink = new(0xFF86AA, 0.2f),
        Suit = new(0xFFFFFF, 0.2f), Mint = new(0x16BDB2, 0.25f), Lemon = new(0xFFD62E, 0.3f);

    /// <summary>Metres from the middle of her head and her muzzle to their sides, tops and fronts.</summary>
    static readonly Vector3 Skull = new(2.05f, 1.85f, 1.6f), Muzzle = new(1.15f, 0.75f, 0.8f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.7f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        var cat = pen.At(default, turn: new(0, 180, 0), scale: Large);
        cat.OnBothSides(static side =>
        {
            side.In(Suit).Bolster(16, (new(0.8f, 0.7f, 0), 0.75f), (new(1.45f, 0.65f, 0.8f), 0.66f));
            side.At(new(1.6f, 0.85f, 1.35f), turn: new(42, 12, 0)).Paw(0.78f, Fur, Pink);
        });
        DrawBody(cat.At(new(0, 0.4f, 0), turn: new(-Lean, 0, 0)));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Suit).Egg(new(0, 1, 0), new(1.5f, 1.4f, 1.3f), segments: 28);
        DrawArm(pen, new(1.2f, 1.5f, 0.4f), new(1.95f, 0.85f, 0.8f), new(1.05f, 0.85f, 1.4f));
        var arm = pen.Piece(Arm, at: new(-1.2f, 1.5f, 0.3f));
        var hand = new Vector3(-2.05f, 0.9f, 0.8f);
        DrawArm(arm, default, new(-1.25f, -0.25f, 0.6f), hand);
        DrawMallet(arm.At(hand + new Vector3(-0.1f, 0.4f, 0), turn: new(0, 0, 16), scale: 0.95f));
        DrawHead(pen.At(new(0, 3.5f, 0.2f), turn: new(-10, -14, -4)));
    }

    static void DrawArm(Pen pen, Vector3 shoulder, Vector3 elbow, Vector3 hand)
    {
        pen.In(Suit).Bolster(16, (shoulder, 0.5f), (elbow, 0.5f), (hand, 0.46f));
        pen.In(Fur).Ball(hand + (hand - elbow).Normalised() * 0.4f, 0.58f, segments: 20);
    }

    /// <summary>It squeaks. Its handle goes up from the paw that holds it.</summary>
    static void DrawMallet(Pen pen)
    {
        pen.In(Lemon).Rod(new(0, -1, 0), new(0, 2.6f, 0), 0.24f, segments: 14);
        var head = pen.At(new(0, 3, 0), turn: new(0, 0, 90));
        head.In(Mint).Lathe(28, (0.85f, -0.8f), (0.98f, -0.53f), (0.82f, -0.27f), (0.98f, 0), (0.82f, 0.27f), (0.98f, 0.53f), (0.85f, 0.8f));
        foreach (var side in new[] { -1, 1 })
            head.Along(new(0, side * 0.7f, 0), new(0, side, 0)).In(Lemon).Lathe(28, (0.9f, 0), (1.15f, 0.1f), (1.15f, 0.5f), (0.98f, 0.68f), (0, 0.68f));
    }

    /// <summary>It looks along z, out of a helmet with room for her ears.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Suit).Egg(new(0, 0, -0.6f), new(2.75f, 2.6f, 1.9f), segments: 28);
        pen.In(Mint).Hoop(new(0, 0, 0.5f), Vector3.UnitZ, 2.05f, 0.2f, segments: 36);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Convex(0.16f, new(0.55f, 2.1f, 0.45f), new(2.15f, 1.2f, 0.45f), new(2.05f, 3.05f, 0.2f), new(0.55f, 2.1f, -0.6f), new(2.15f, 1.2f, -0.6f));
            side.In(Pink).Convex(0.05f, new(0.95f, 2.15f, 0.5f), new(1.95f, 1.55f, 0.5f), new(1.9f, 2.72f, 0.36f), new(1.5f, 2, 0.1f));
        });
        DrawFace(pen.At(0, 0, 0.35f));
    }

    static void DrawFace(Pen pen)
    {
        pen.In(Fur).Egg(default, Skull, segments: 32);
        pen.OnBothSides(static side => side.In(Pink).OnFront(Skull, 1.5f, -0.45f).Dome(default, 0.3f, squash: 0.25f, segments: 16));
        foreach (var x in new[] { -0.5f, 0, 0.5f })
            pen.In(Stripe).Bolster(10, (Skull.Front(x, 1.62f - 0.2f * MathF.Abs(x)), 0.1f), (Skull.Front(0.8f * x, 1.15f + 0.2f * MathF.Abs(x)), 0.13f));
        foreach (var side in new[] { -1, 1 })
        {
            var eye = new Vector3(0.8f * side, 0.35f, 1);
            pen.Along(eye, new(-0.1f * side - 0.3f, -0.12f, 1)).Eye(0.8f, pupil: 58, segments: 24);
            pen.In(Fur).Along(eye, new(-0.3f * side, 1, -0.2f)).Dome(default, 0.85f, latitude: 34, segments: 22); // its lid: she is up to something
        }
        var muzzle = pen.At(0, -0.72f, 1.05f);
        muzzle.In(Fluff).Egg(default, Muzzle, segments: 22);
        muzzle.Laugh(Muzzle, half: 0.92f, height: 0.06f, deep: 0.58f);
        muzzle.OnBothSides(static side => side.In(Suit).Taper(0.1f, 0.02f, 8, Muzzle.Front(0.5f, 0.05f), Muzzle.Front(0.47f, -0.25f) + new Vector3(0, 0, 0.08f))); // its fangs
        muzzle.In(Pink).Egg(new(0, 0.46f, 0.7f), new(0.3f, 0.2f, 0.2f), segments: 18);
    }
}

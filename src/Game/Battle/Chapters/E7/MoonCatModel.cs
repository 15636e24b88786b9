using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>She has come to the moon for the mice, in a suit and with a mallet, and waits for the next that looks out. She leans back, so that one sees her face from above.</summary>
sealed class MoonCatModel : Model
{
    /// <summary>The radius of her helmet, in metres.</summary>
    public const float Glass = 2.1f * Large;

    const float Large = 1.14f, Lean = 44;

    static readonly Paint Fur = new(0x7C92C4, 0.03f), Fluff = new(0xFFFFFF, 0.05f, glow: 0.1f), Pink = new(0xFF9DB0, 0.15f), Eye = new(0xB6F04A, 0.4f, glow: 0.3f), Black = new(0x241E30, 0.6f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Suit = new(0xF6F4F0, 0.15f), Stripe = new(0x18A8A0, 0.2f), Steel = new(0xE9EEF4, 0.5f), Red = new(0xE8402E, 0.35f), Yellow = new(0xFFC62E, 0.35f), Mouth = new(0x8A2438, 0.1f);

    /// <summary>The middle of her helmet, in metres.</summary>
    public static Vector3 Helmet => Vector3.Transform(new(0, 3.95f, 0.1f), Body);

    static Matrix4x4 Seat => Matrix4x4.CreateScale(Large) * Matrix4x4.CreateRotationY(MathF.PI);
    static Matrix4x4 Body => Matrix4x4.CreateFromQuaternion(Space.Turn(-Lean, 0, 0)) * Matrix4x4.CreateTranslation(0, 0.5f, 0) * Seat;

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var cat = pen.At(Seat);
        cat.OnBothSides(static side =>
        {
            side.In(Suit).Bolster(18, (new(0.7f, 0.7f, 0.1f), 0.7f), (new(1.2f, 0.62f, 1.4f), 0.56f));
            side.Along(new(1.2f, 0.64f, 1.45f), new(0.1f, 0.1f, 1)).In(Stripe).Hoop(default, Vector3.UnitY, 0.5f, 0.15f, segments: 24);
            side.Along(new(1.3f, 0.8f, 1.95f), new(0.15f, 0.6f, 0.8f)).Paw(0.66f, Fur, Pink);
        });
        cat.In(Fur).Bolster(16, (new(-0.9f, 0.5f, -0.4f), 0.34f), (new(-2.3f, 0.5f, 0), 0.36f), (new(-2.9f, 1, 1), 0.36f), (new(-2.4f, 1.4f, 1.8f), 0.3f)); // her tail
        DrawBody(pen.At(Body));
    }

    static void DrawBody(Pen pen)
    {
        pen.In(Suit).Bolster(30, (new(0, 0.8f, 0), 1.3f), (new(0, 1.9f, 0), 1.1f));
        pen.In(Stripe).Box(0, 1.3f, 1.2f, 1.1f, 0.75f, 0.3f, 0.08f);
        foreach (var (x, paint) in new[] { (-0.3f, Red), (0, Yellow), (0.3f, White) })
            pen.In(paint).Ball(new(x, 1.3f, 1.36f), 0.13f, segments: 12);
        pen.In(Steel).Hoop(new(0, 2.6f, 0), Vector3.UnitY, 1.2f, 0.2f, segments: 36);
        DrawHead(pen.At(0, 3.8f, 0.1f));
        DrawArm(pen, [new(-0.95f, 2, 0.2f), new(-1.6f, 1.4f, 0.7f), new(-1.2f, 1, 1.4f)]);
        var arm = pen.Piece("arm", at: new(0.95f, 2, 0.1f)).At(default, scale: Large);
        DrawArm(arm, [default, new(0.95f, -0.4f, 0.4f), new(1.65f, 0.2f, 0.6f)]);
        DrawMallet(arm.At(new(1.8f, 0.5f, 0.7f), turn: new(0, 0, -14), scale: 0.92f));
    }

    static void DrawArm(Pen pen, Vector3[] way)
    {
        pen.In(Suit).Bolster(16, [.. way.Select(static place => (place, 0.44f))]);
        pen.Along(way[2], way[2] - way[1]).In(Stripe).Hoop(default, Vector3.UnitY, 0.36f, 0.14f, segments: 22);
        pen.In(Fur).Ball(way[2] + (way[2] - way[1]).Normalised() * 0.45f, 0.5f, segments: 18);
    }

    /// <summary>It squeaks. Its handle goes up from the paw that holds it.</summary>
    static void DrawMallet(Pen pen)
    {
        pen.In(Yellow).Rod(new(0, -1, 0), new(0, 2.2f, 0), 0.2f, segments: 14);
        var head = pen.At(new(0, 2.7f, 0), turn: new(0, 0, 90));
        head.In(Red).Lathe(32, (0.8f, -0.8f), (0.9f, -0.6f), (0.78f, -0.4f), (0.9f, -0.2f), (0.78f, 0), (0.9f, 0.2f), (0.78f, 0.4f), (0.9f, 0.6f), (0.8f, 0.8f));
        foreach (var side in new[] { -1, 1 })
            head.Along(new(0, side * 0.75f, 0), new(0, side, 0)).In(Yellow).Lathe(32, (0.8f, 0), (1.05f, 0.08f), (1.05f, 0.45f), (0.9f, 0.6f), (0, 0.6f));
    }

    /// <summary>It looks along z, and grins.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(default, new(1.5f, 1.2f, 1.15f), segments: 44);
        pen.In(Pink).Egg(new(0, 0, 1.62f), new(0.22f, 0.15f, 0.14f), segments: 18);
        pen.In(Mouth).Egg(new(0, -0.6f, 1.1f), new(0.36f, 0.34f, 0.32f), segments: 24);
        pen.In(Pink).Egg(new(0, -0.76f, 1.24f), new(0.2f, 0.15f, 0.2f), segments: 18);
        pen.OnBothSides(static side =>
        {
            side.In(Fluff).Egg(new(0.36f, -0.24f, 1.02f), new(0.55f, 0.38f, 0.5f));
            side.In(Fur).Convex(0.05f, new(0.35f, 0.95f, 0.3f), new(1.4f, 0.35f, 0.3f), new(1.35f, 1.75f, 0.1f), new(0.35f, 0.95f, -0.3f), new(1.4f, 0.35f, -0.3f));
            side.In(Pink).Convex(0.02f, new(0.62f, 0.98f, 0.33f), new(1.25f, 0.62f, 0.33f), new(1.24f, 1.48f, 0.2f), new(0.8f, 0.9f, 0));
            side.In(Eye).Egg(new(0.6f, 0.32f, 0.82f), new(0.48f), segments: 28);
            side.In(Black).Egg(new(0.56f, 0.34f, 1.14f), new(0.18f, 0.33f, 0.2f), segments: 20);
            side.In(White).Ball(new(0.63f, 0.5f, 1.3f), 0.08f, segments: 8);
            for (var i = -1; i <= 1; i++)
                side.In(White).Rod(new(0.6f, -0.25f, 1.35f), new(1.75f, -0.3f + 0.28f * i, 1.1f), 0.04f, 0.02f, segments: 5);
        });
    }
}

using Game.Battlefield.Props;
using Game.Battlefield.Scenery;
using Game.Devices.Springs;

namespace Game.Battle.Chapters.E7;

/// <summary>Jack, as tall as five tanks, has dressed for the moon, and is about to throw a duck. He looks up at whoever plays here.</summary>
sealed class MoonJackModel : SpringModel
{
    /// <summary>Of his box, in metres.</summary>
    public const float Side = 3.4f, Height = 1.1f;

    /// <summary>How many times as large as those in the springs he is.</summary>
    const float Large = 2.5f;

    /// <summary>The radius of his helmet, in metres.</summary>
    public const float Glass = 0.85f * Large;

    static readonly Paint Box = new(0x3558B8, 0.25f), Rim = new(0xF2C23E, 0.3f), Star = new(0xFFF2B0, 0.1f, glow: 0.3f), Inside = new(0x2B2430, 0), Steel = new(0xC9D2DC, 0.6f),
        Suit = new(0xF6F4F0, 0.2f), Stripe = new(0xE8533A, 0.2f), Panel = new(0x4A5A78, 0.2f);

    /// <summary>The middle of his helmet, in metres.</summary>
    public static Vector3 Helmet => Vector3.Transform(new(0, 0.74f, 0), Pose);

    /// <summary>He leans back, so that one sees his face from above.</summary>
    static Matrix4x4 Pose => Matrix4x4.CreateScale(Large) * Matrix4x4.CreateFromQuaternion(Space.Turn(-48, 160, 0)) * Matrix4x4.CreateTranslation(-0.5f, 3.2f, 2);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f };

    protected override void Draw(Pen pen)
    {
        pen.In(Box).Box(0, Height / 2, 0, Side, Height, Side, 0.1f);
        pen.In(Rim).Box(0, Height, 0, Side + 0.2f, 0.3f, Side + 0.2f, 0.1f);
        pen.In(Inside).Box(0, Height + 0.15f, 0, Side - 0.6f, 0.02f, Side - 0.6f, 0);
        foreach (var x in new[] { -1.1f, 0, 1.1f })
            pen.At(new(x, Height / 2 - 0.1f, -Side / 2 - 0.02f), turn: new(-90, 0, 0)).In(Star).Star(0.42f, square: 2);
        var jack = pen.At(Pose);
        jack.In(Steel).Taper(0.08f, 0.08f, 6, [.. from i in Enumerable.Range(0, 25) let way = MathF.SinCos(i / 8f * MathF.Tau) select new Vector3(way.Cos * 0.42f, i * 0.04f - 1.5f, way.Sin * 0.42f)]);
        DrawSuit(jack);
        DrawHead(jack);
        DuckModel.Sit(jack.At(new(1.5f, 0.75f, 0.3f), turn: new(10, -10, 0), scale: 0.42f), fineness: 3);
    }

    static void DrawSuit(Pen pen)
    {
        pen.In(Suit).Lathe(30, (0.4f, -0.62f), (0.62f, -0.5f), (0.66f, -0.2f), (0.5f, 0.08f), (0, 0.08f));
        pen.In(Rim).Hoop(new(0, 0.1f, 0), Vector3.UnitY, 0.56f, 0.11f, segments: 32);
        pen.In(Panel).Box(0, -0.25f, 0.62f, 0.56f, 0.3f, 0.16f, 0.03f);
        foreach (var (x, paint) in new[] { (-0.16f, Stripe), (0, Rim), (0.16f, Star) })
            pen.In(paint).Ball(new(x, -0.25f, 0.71f), 0.065f, segments: 10);
        foreach (var side in new[] { -1, 1 })
        {
            Vector3 shoulder = new(side * 0.5f, -0.2f, 0), elbow = new(side * 1.05f, -0.15f, 0.15f), hand = new(side * 1.35f, 0.45f, 0.25f);
            pen.In(Suit).Bolster(14, (shoulder, 0.2f), (elbow, 0.18f), (hand, 0.15f));
            pen.Along(Vector3.Lerp(elbow, hand, 0.65f), hand - elbow).In(Stripe).Lathe(18, (0.17f, -0.06f), (0.2f, 0), (0.17f, 0.06f));
            pen.In(Suit).Ball(hand + new Vector3(side * 0.03f, 0.12f, 0), 0.23f);
        }
    }
}

using Game.Battle.Chapters.E2;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Jack has left his box, put on a suit for the moon, and jumps on a trampoline as large as a pond. He looks up at whoever plays here.</summary>
sealed class MoonJackModel : Model
{
    /// <summary>The piece that jumps.</summary>
    public const string Jack = "jack";

    /// <summary>Of the trampoline, in metres.</summary>
    public const float Radius = 4.1f, Height = 0.8f;

    /// <summary>How many times as large as his head is drawn elsewhere he is.</summary>
    const float Large = 1.02f;

    static readonly Paint Skirt = new(0x4A2E8A, 0.1f), Cloth = new(0x2A3FA8, 0.1f, glow: 0.1f), Ring = new(0x58B8F0, 0.1f, glow: 0.15f), Gold = new(0xFFC933, 0.3f, glow: 0.15f),
        Suit = new(0xFFFFFF, 0.15f, glow: 0.15f), Purple = new(0x8A4FC0, 0.1f, glow: 0.1f), Green = new(0x27A878, 0.1f, glow: 0.1f), Panel = new(0x3F5A9A, 0.2f), White = new(0xFFFFFF, 0.2f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        DrawTrampoline(pen);
        var jack = pen.Piece(Jack, at: new(0, 4.2f, 1), turn: new(-48, 170, 7)).At(default, scale: Large);
        DrawSuit(jack);
        GreatJackModel.DrawHead(jack.At(new(0, 0.15f, 0), scale: 1.12f));
    }

    /// <summary>Its edge has cushions in two colours, and its cloth a ring.</summary>
    static void DrawTrampoline(Pen pen)
    {
        const int Cushions = 12, Bends = 4;
        pen.In(Skirt).Lathe(48, (Radius, -1), (Radius, Height - 0.1f), (0, Height - 0.1f));
        pen.At(0, Height - 0.06f, 0).In(Cloth).Round(Radius - 0.3f, square: 2);
        pen.At(0, Height - 0.03f, 0).In(Ring).Round(Radius * 0.7f, square: 2);
        pen.At(0, Height, 0).In(Cloth).Round(Radius * 0.62f, square: 2);
        for (var i = 0; i < Cushions; i++)
            pen.In(i % 2 == 0 ? Ring : White).Bolster(10, [.. from bend in Enumerable.Range(0, Bends + 1)
                let way = MathF.SinCos(MathF.Tau * (i + 0.1f + 0.8f * bend / Bends) / Cushions) select (new Vector3(way.Cos * Radius, Height, way.Sin * Radius), 0.42f)]);
    }

    /// <summary>With his legs apart and his arms up, one of them after the star. His neck is where the pen is.</summary>
    static void DrawSuit(Pen pen)
    {
        pen.In(Suit).Lathe(32, (0, -2.1f), (0.8f, -2), (1.2f, -1.6f), (1.22f, -0.9f), (0.95f, 0), (0, 0.1f));
        pen.In(Gold).Hoop(new(0, 0.12f, 0), Vector3.UnitY, 1.12f, 0.24f, segments: 40);
        pen.In(Panel).Box(0, -0.85f, 1.16f, 1.15f, 0.65f, 0.3f, 0.08f);
        foreach (var (x, paint) in new[] { (-0.33f, Green), (0, Gold), (0.33f, Purple) })
            pen.In(paint).Ball(new(x, -0.85f, 1.34f), 0.14f, segments: 12);
        foreach (var (side, felt, reach) in new[] { (-1, Purple, 0.6f), (1, Green, 0) })
        {
            Vector3 elbow = new(side * 2, -0.35f, 0.3f), hand = new(side * (2.6f + reach), 1 - reach / 2, 0.5f), knee = new(side * 1.25f, -2.5f, 0.7f), foot = new(side * 1.35f, -3.5f, 0.35f);
            pen.In(Suit).Bolster(16, (new(side * 0.85f, -0.5f, 0), 0.46f), (elbow, 0.42f), (hand, 0.36f));
            pen.In(felt).Ball(hand + new Vector3(side * 0.08f, 0.35f, 0), 0.5f, segments: 24);
            pen.In(felt).Bolster(10, (hand + new Vector3(-side * 0.3f, 0.4f, 0.15f), 0.18f), (hand + new Vector3(-side * 0.55f, 0.62f, 0.2f), 0.16f));
            pen.In(Suit).Bolster(18, (new(side * 0.55f, -1.7f, 0), 0.62f), (knee, 0.55f), (foot, 0.44f));
            pen.In(felt).Egg(foot + new Vector3(side * 0.08f, -0.3f, 0.3f), new(0.6f, 0.45f, 0.9f), segments: 26);
        }
    }
}

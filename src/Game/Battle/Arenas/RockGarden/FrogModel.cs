using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>A frog that has found a golden mirror, and is a prince in it. It looks along z, and holds the mirror up to its left.</summary>
sealed class FrogModel : Model
{
    /// <summary>The pieces that move: all of it, and the arm that is free.</summary>
    public const string Body = "body", Hand = "hand";

    /// <summary>From the middle of its head to its surface, in metres.</summary>
    static readonly Vector3 Head = new(2.5f, 1.55f, 1.75f);

    static readonly Paint Green = new(0x74D83C, 0.25f, glow: 0.14f), Belly = new(0xFFFACC, 0.1f, glow: 0.4f), Tip = new(0xFFC23A, 0.25f, glow: 0.2f), Blush = new(0xFF8FB0, 0.1f, glow: 0.25f),
        Gold = new(0xFFC21E, 0.4f, glow: 0.3f), Glass = new(0x9CDCFF, 0.3f, glow: 0.45f), Gleam = new(0xFFFFFF, 0.2f, glow: 0.5f), Ruby = new(0xFF4FA6, 0.4f, glow: 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Darkest = 0.6f, Zenith = 0.08f, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        var frog = pen.Piece(Body, at: new(0.8f, -1.15f, 3));
        frog.In(Green).Bolster(26, (new(0, 1.45f, 0), 1.4f), (new(0, 2.3f, 0), 1.2f));
        frog.In(Belly).Egg(new(0, 1.5f, 0.6f), new(1.1f, 1.2f, 1), segments: 28);
        frog.OnBothSides(static side =>
        {
            side.In(Green).Bolster(18, (new(0.8f, 0.9f, 0), 0.8f), (new(2, 1.3f, 0.5f), 0.66f));
            side.In(Green).Bolster(14, (new(2.05f, 1.25f, 0.5f), 0.6f), (new(1.75f, 0.3f, 0.9f), 0.4f));
            DrawToes(side.At(new(1.8f, 0.15f, 1), turn: new(0, 0, -150)));
        });
        var hand = frog.Piece(Hand, at: new(0.9f, 2.4f, 0.2f));
        hand.In(Green).Bolster(14, (default, 0.5f), (new(1.6f, -0.3f, 0.3f), 0.4f), (new(2.6f, 0.9f, 0.4f), 0.36f));
        DrawToes(hand.At(new(2.65f, 1.05f, 0.4f), turn: new(0, 0, -16)));
        frog.In(Green).Bolster(14, (new(-0.9f, 2.4f, 0.2f), 0.5f), (new(-2.5f, 1.1f, 0.5f), 0.42f), (new(-4.4f, 0.9f, 0.6f), 0.36f));
        DrawToes(frog.At(new(-4.5f, 0.9f, 1), turn: new(0, 0, 75)));
        DrawMirror(frog.At(new(-5.15f, 3.95f, 0.6f), turn: new(0, 0, -6), scale: 0.88f));
        DrawHead(frog.At(new(0, 3.8f, 0.35f), turn: new(0, -10, 5)), look: -0.5f, segments: 24);
    }

    /// <summary>Three, with round tips, that are spread upwards.</summary>
    static void DrawToes(Pen pen)
    {
        pen.In(Green).Ball(default, 0.46f, segments: 12);
        foreach (var (sine, cosine) in new[] { -50, 0, 50 }.Select(static degrees => MathF.SinCos(float.DegreesToRadians(degrees))))
        {
            pen.In(Green).Rod(default, new(0.8f * sine, 0.8f * cosine, 0), 0.2f, segments: 8);
            pen.In(Tip).Ball(new(0.88f * sine, 0.88f * cosine, 0), 0.31f, segments: 10);
        }
    }

    /// <param name="pen">In its middle.</param>
    /// <param name="look">How far it looks to its right.</param>
    /// <param name="segments">Around it and each eye.</param>
    static void DrawHead(Pen pen, float look, int segments)
    {
        pen.In(Green).Egg(default, Head, segments + 8);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Green).Ball(new(1.3f * side, 1.3f, 0.3f), 1.02f, segments);
            pen.Along(new(1.3f * side, 1.38f, 0.62f), new(look, 0.16f, 1)).Eye(0.88f, segments: segments);
            pen.In(Blush).OnFront(Head, 1.8f * side, -0.12f).Dome(default, 0.42f, squash: 0.3f);
        }
        pen.Laugh(Head, half: 1.4f, height: -0.2f, deep: 1);
    }

    /// <summary>With a handle, and as flat as a mirror the same frog, which looks back and wears a crown.</summary>
    /// <param name="pen">In the middle of the glass, which looks along z.</param>
    static void DrawMirror(Pen pen)
    {
        const float Radius = 2.6f;
        pen.In(Gold).Hoop(default, Vector3.UnitZ, Radius, 0.36f, segments: 40);
        pen.In(Gold).Rod(new(0, -Radius, 0), new(0, -Radius - 2.1f, 0), 0.36f, endRadius: 0.3f);
        pen.In(Gold).Ball(new(0, -Radius - 2.2f, 0), 0.5f);
        pen.In(Glass).Disc(new(0, 0, -0.1f), Vector3.UnitZ, Radius, 0.15f, segments: 40);
        var prince = pen.At(Matrix4x4.CreateScale(0.7f, 0.7f, 0.2f) * Matrix4x4.CreateTranslation(0, -1, 0.1f));
        foreach (var (x, half) in new[] { (-1.45f, 0.9f), (-1.85f, 0.5f) })
            pen.At(new(x, 1.1f, 0.06f), turn: new(0, 0, -40)).In(Gleam).Box(default, new(0.2f, 2 * half, 0.02f), 0);
        DrawHead(prince, look: 0.5f, segments: 16);
        DrawCrown(prince.At(0, 1.95f, 1.2f));
    }

    /// <param name="pen">In the middle of its lower rim.</param>
    static void DrawCrown(Pen pen)
    {
        pen.In(Gold).Box(0, 0.3f, 0, 2.8f, 0.6f, 0.6f, 0.08f);
        foreach (var (x, high) in new[] { (-1.1f, 1.8f), (0, 2.3f), (1.1f, 1.8f) })
        {
            Vector2[] corners = [new(0.9f * x - 0.62f, 0.4f), new(0.9f * x + 0.62f, 0.4f), new(1.2f * x, high)];
            pen.In(Gold).Convex(0.04f, from z in new[] { -0.25f, 0.25f } from corner in corners select new Vector3(corner, z));
            pen.In(Ruby).Ball(new(1.2f * x, high, 0), 0.26f, segments: 12);
        }
    }
}

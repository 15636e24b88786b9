using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>A laughing frog in the middle of a leap, with all fingers spread. It looks along z, and reaches for what is above its left.</summary>
sealed class FrogModel : Model
{
    /// <summary>From the middle of its head to its surface, in metres.</summary>
    static readonly Vector3 Head = new(2.5f, 1.55f, 1.75f);

    static readonly Paint Green = new(0x74D83C, 0.25f, glow: 0.14f), Spot = new(0x4DB838, 0.2f, glow: 0.1f), Belly = new(0xFFFACC, 0.1f, glow: 0.4f), Tip = new(0xFFC23A, 0.25f, glow: 0.2f),
        Blush = new(0xFF8FB0, 0.1f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Darkest = 0.6f, Zenith = 0.08f, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        var frog = pen.Piece("frog", at: new(0, -1.15f, 3));
        frog.In(Green).Bolster(26, (new(0, 1.45f, 0), 1.4f), (new(0, 2.3f, 0), 1.2f));
        frog.In(Belly).Egg(new(0, 1.5f, 0.6f), new(1.1f, 1.2f, 1), segments: 32);
        frog.OnBothSides(static side =>
        {
            side.In(Green).Bolster(18, (new(0.8f, 0.9f, 0), 0.8f), (new(2, 1.3f, 0.5f), 0.66f));
            side.In(Green).Bolster(14, (new(2.05f, 1.25f, 0.5f), 0.6f), (new(1.75f, 0.3f, 0.9f), 0.4f));
            DrawToes(side.At(new(1.8f, 0.15f, 1), turn: new(0, 0, -150)));
        });
        DrawArm(frog.Piece("left", at: new(-0.9f, 2.4f, 0.2f)).Mirrored(), new(1.6f, 0.5f, 0.3f), new(2.5f, 1.7f, 0.4f));
        DrawArm(frog.Piece("right", at: new(0.9f, 2.4f, 0.2f)), new(1.4f, -0.1f, 0.3f), new(2.4f, 1.1f, 0.4f));
        DrawHead(frog.At(new(0, 3.8f, 0.35f), turn: new(0, 0, 6)));
    }

    /// <param name="pen">In its right shoulder.</param>
    static void DrawArm(Pen pen, Vector3 elbow, Vector3 hand)
    {
        pen.In(Green).Bolster(14, (default, 0.5f), (elbow, 0.4f), (hand, 0.36f));
        DrawToes(pen.At(hand + new Vector3(0.05f, 0.15f, 0), turn: new(0, 0, -16)));
    }

    /// <summary>Three, with round tips, that are spread upwards.</summary>
    static void DrawToes(Pen pen)
    {
        pen.In(Green).Ball(default, 0.46f, segments: 16);
        foreach (var (sine, cosine) in new[] { -50, 0, 50 }.Select(static degrees => MathF.SinCos(float.DegreesToRadians(degrees))))
        {
            pen.In(Green).Rod(default, new(0.8f * sine, 0.8f * cosine, 0), 0.2f);
            pen.In(Tip).Ball(new(0.88f * sine, 0.88f * cosine, 0), 0.31f, segments: 14);
        }
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Green).Egg(default, Head, segments: 40);
        foreach (var (x, y, size) in new[] { (-0.35f, 1.1f, 0.24f), (0.3f, 1.2f, 0.3f), (0.05f, 0.75f, 0.17f) })
            pen.In(Spot).OnFront(Head, x, y).Dome(default, size, squash: 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Green).Ball(new(1.3f * side, 1.3f, 0.3f), 1.02f, segments: 26);
            pen.Along(new(1.3f * side, 1.38f, 0.62f), new(-0.08f * side - 0.26f, 0.28f, 1)).Eye(0.86f);
            pen.In(Blush).OnFront(Head, 1.8f * side, -0.12f).Dome(default, 0.42f, squash: 0.3f);
        }
        pen.Laugh(Head, half: 1.4f, height: -0.2f, deep: 1);
    }
}

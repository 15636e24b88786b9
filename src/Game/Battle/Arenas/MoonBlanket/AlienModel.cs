using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>Somebody from the moon, down to the belly, which sits in a hatch around the pen. It looks along z, laughs, and waves with both arms.</summary>
sealed class AlienModel : Model
{
    /// <summary>The piece that is its head.</summary>
    public const string Face = "face";

    /// <summary>From the middle of its head to its surface, in metres.</summary>
    static readonly Vector3 Head = new(3.5f, 2.75f, 2.4f);

    static readonly Paint Green = new(0x58DC4C, 0.25f, glow: 0.14f), Light = new(0xC8FF8A, 0.15f, glow: 0.22f), Pink = new(0xFF5CA8, 0.25f, glow: 0.3f), White = new(0xFFFFFF, 0.3f, glow: 0.35f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.9f, Darkest = 0.6f, Zenith = 0.08f, IsOnGround = false };

    protected override void Draw(Pen pen)
    {
        pen.In(Green).Egg(new(0, 0.4f, 0), new(1.65f, 2, 1.5f), segments: 28);
        pen.In(Light).Bump(new(0, 0.3f, 0.75f), new(1.15f, 1.4f, 0.95f), segments: 28);
        DrawArm(pen.Piece("left", at: new(-1.2f, 1.2f, 0.3f)).Mirrored());
        DrawArm(pen.Piece("right", at: new(1.2f, 1.2f, 0.3f)));
        DrawHead(pen.Piece(Face, at: new(0, 3.7f, 0.75f)).At(default, turn: new(0, 0, 5)));
    }

    /// <param name="pen">In its right shoulder.</param>
    static void DrawArm(Pen pen)
    {
        var hand = new Vector3(2.6f, 2.4f, 1.3f);
        pen.In(Green).Bolster(16, (default, 0.6f), (new(2, 0.2f, 1.3f), 0.56f), (hand, 0.52f));
        pen.In(Green).Ball(hand, 0.72f, segments: 20);
        foreach (var (sine, cosine) in new[] { -62, -12, 38 }.Select(static degrees => MathF.SinCos(float.DegreesToRadians(degrees))))
            pen.In(Green).Bolster(12, (hand, 0.3f), (hand + new Vector3(1.05f * sine, 1.05f * cosine, 0), 0.36f));
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Green).Egg(default, Head, segments: 44);
        pen.Laugh(Head, half: 1.5f, height: -0.95f, deep: 1.25f);
        foreach (var tooth in new[] { -0.3f, 0.3f })
            pen.In(White).Bump(Head.Front(tooth, -1.12f), new(0.27f, 0.26f, 0.14f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(Head.Front(1.4f * side, 0.5f) - new Vector3(0, 0, 0.6f), new(-0.06f * side, 0.05f, 1)).Eye(1.2f);
            pen.In(Pink).OnFront(Head, 2.45f * side, -0.8f).Dome(default, 0.5f, squash: 0.3f, segments: 28);
            pen.In(Green).Bolster(12, (new(1.1f * side, 2.3f, 0), 0.3f), (new(1.4f * side, 3, 0.1f), 0.24f), (new(2.1f * side, 3.5f, 0.3f), 0.22f));
            pen.In(Pink).Ball(new(2.25f * side, 3.7f, 0.3f), 0.68f, segments: 22);
        }
    }
}

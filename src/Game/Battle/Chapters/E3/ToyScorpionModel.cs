using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A baby scorpion, eight metres tall, with a boxing glove over its sting: it has hit, and cheers. It leans back, for one looks down on it.</summary>
sealed class ToyScorpionModel : Model
{
    public const string Tail = "tail", RightArm = "right arm", LeftArm = "left arm";

    const float Lean = 60, Large = 0.95f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.8f, 3.6f, 5.4f);

    /// <summary>From the middle of its head to the surface.</summary>
    static readonly Vector3 Head = new(2.75f, 2.35f, 2);

    static readonly Paint Violet = new(0x9446F6, 0.3f, glow: 0.24f), Lilac = new(0xC07CFF, 0.25f, glow: 0.35f), Blush = new(0xFF62BA, 0.3f, glow: 0.42f);

    /// <summary>The beads of its tail with their radius, from its back to the glove.</summary>
    static readonly (Vector3 Place, float Radius)[] Beads =
    [
        (new(0.5f, 1.6f, -1), 1.1f), (new(0.8f, 3.1f, -0.8f), 1.02f), (new(0.35f, 4.5f, -0.5f), 0.94f), (new(-0.8f, 5.35f, -0.2f), 0.86f), (new(-2.15f, 5.4f, 0), 0.78f),
    ];

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.5f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.8f, 0.45f), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        pen.OnBothSides(static side =>
        {
            foreach (var (angle, length) in new[] { (-24, 3.5f), (-48, 3.35f), (-72, 3.1f) })
                side.At(default, turn: new(0, 0, angle)).In(Violet).Bolster(14, (new(2.2f, 0, -0.2f), 0.5f), (new(length, 0, 0.2f), 0.46f));
        });
        DrawHead(pen.At(default, turn: new(0, -18, 0)));
        DrawTail(pen.Piece(Tail, at: Beads[0].Place).At(-Beads[0].Place * Large, scale: Large));
        DrawArm(pen.Piece(RightArm, at: new(2.3f, 0.2f, 0)).At(default, scale: Large));
        DrawArm(pen.Piece(LeftArm, at: new(-2.3f, 0.2f, 0)).At(default, scale: Large).Mirrored());
    }

    /// <param name="pen">In its middle. It looks along z.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Violet).Egg(default, Head, segments: 36);
        pen.Laugh(Head, half: 1.35f, height: -0.55f, deep: 1.15f);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(1.02f * side, 0.65f, 1.3f), new(-0.95f, 0.5f, 1)).At(default, turn: new(0, 180, 0)).Eye(1, pupil: 50);
            pen.In(Blush).OnFront(Head, 1.95f * side, -0.55f).Dome(default, 0.42f, squash: 0.35f);
        }
    }

    /// <param name="pen">In the middle of its head.</param>
    static void DrawTail(Pen pen)
    {
        foreach (var (place, radius) in Beads)
            pen.In(Violet).Ball(place, radius, segments: 20);
        pen.Along(new(-2.8f, 5.3f, 0), new(-1, -0.15f, 0.1f)).BoxingGlove();
    }

    /// <param name="pen">At its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Violet).Bolster(12, (default, 0.5f), (new(0.9f, 0.1f, 0.3f), 0.48f), (new(1.35f, 0.9f, 0.4f), 0.5f));
        pen.At(new(1.4f, 1.1f, 0.4f), turn: new(0, 0, -14), scale: 0.75f).Claw(Lilac, tip: 0.34f);
    }
}

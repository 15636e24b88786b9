using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>
/// A scorpion, eight metres long, with a boxing glove for a sting: it has hit, and cheers. One sees it from the side, with its face to the viewer; it leans back, for one
/// looks down on it.
/// </summary>
sealed class ToyScorpionModel : Model
{
    public const string Tail = "tail", RightArm = "right arm", LeftArm = "left arm";

    const float Lean = 60, Large = 0.76f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(7, 3.2f, 4.4f);

    /// <summary>From the middle of its head to the surface.</summary>
    static readonly Vector3 Head = new(2.75f, 2.35f, 2);

    static readonly Paint Violet = new(0x9446F6, 0.3f, glow: 0.24f), Lilac = new(0xC07CFF, 0.25f, glow: 0.35f), Blush = new(0xFF62BA, 0.3f, glow: 0.42f);

    /// <summary>Its segments with their radius, from the neck to the tail, and on to the glove.</summary>
    static readonly (Vector3 Place, float Radius)[] Back = [(new(0.9f, -0.1f, 0.1f), 1.65f), (new(2.5f, 0.1f, 0), 1.5f)],
        Beads = [(new(3.9f, 0.7f, -0.1f), 1.3f), (new(4.8f, 1.9f, -0.1f), 1.1f), (new(5.05f, 3.25f, 0), 1), (new(4.6f, 4.5f, 0), 0.92f), (new(3.55f, 5.35f, 0), 0.85f), (new(2.3f, 5.65f, 0), 0.78f)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.5f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.6f, 0.45f), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        DrawSegments(pen, Back);
        for (var leg = 0; leg < 4; leg++)
            pen.At(0.7f + 1.15f * leg, 0.12f * leg, 0).In(Violet).Bolster(10, (new(0, -0.9f, 0.7f), 0.42f), (new(0.45f, -1.7f, 1.1f), 0.4f), (new(0.2f, -2.9f, 0.9f), 0.2f));
        DrawHead(pen.At(new(-1.6f, -0.2f, 0.6f), turn: new(0, -14, 0), scale: 0.95f));
        DrawTail(pen.Piece(Tail, at: Beads[0].Place).At(-Beads[0].Place * Large, scale: Large));
        DrawArm(pen.Piece(RightArm, at: new(-3.8f, -0.7f, 0.8f)).At(default, scale: Large));
        DrawArm(pen.Piece(LeftArm, at: new(-2.6f, -2.2f, 1.2f)).At(default, turn: new(0, 0, 40), scale: Large));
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

    /// <param name="pen">In the middle of its body.</param>
    static void DrawTail(Pen pen)
    {
        DrawSegments(pen, Beads);
        pen.Along(new(1.65f, 5.6f, 0), new(-1, -0.12f, 0.1f)).At(default, scale: 1.1f).BoxingGlove();
    }

    static void DrawSegments(Pen pen, (Vector3 Place, float Radius)[] segments)
    {
        for (var i = 0; i < segments.Length; i++)
            pen.In(i % 2 == 0 ? Lilac : Violet).Ball(segments[i].Place, segments[i].Radius, segments: 18);
    }

    /// <param name="pen">At its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Violet).Bolster(12, (default, 0.45f), (new(-0.9f, -0.1f, 0.2f), 0.42f), (new(-1.2f, 0.5f, 0.3f), 0.42f));
        pen.At(new(-1.25f, 0.7f, 0.3f), turn: new(0, 0, 10), scale: 0.55f).Claw(Lilac, tip: 0.34f);
    }
}

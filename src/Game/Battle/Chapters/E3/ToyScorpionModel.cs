using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A baby scorpion, eight metres tall. Its tail has speared a strawberry, and it cannot wait. It leans back, for one looks down on it.</summary>
sealed class ToyScorpionModel : Model
{
    const float Lean = 60, Large = 0.92f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.8f, 3.6f, 5.4f);

    /// <summary>From the middle of its head, and of the strawberry, to the surface.</summary>
    static readonly Vector3 Head = new(2.6f, 2.08f, 1.9f), Strawberry = new(1.25f, 1.7f, 1.2f);

    static readonly Paint Violet = new(0x9446F6, 0.3f, glow: 0.24f), Lilac = new(0xDC94FF, 0.25f, glow: 0.42f), Pink = new(0xFF62BA, 0.3f, glow: 0.42f),
        Sting = new(0x4B1FA8, 0.5f, glow: 0.15f), Tongue = new(0xFF4F86, 0.3f, glow: 0.25f),
        Berry = new(0xFF2F55, 0.4f, glow: 0.2f), Seed = new(0xFFE98A, 0.2f, glow: 0.3f), Leaf = new(0x3DBB3A, 0.2f, glow: 0.15f);

    /// <summary>The beads of its tail with their radius, from its back to the sting.</summary>
    static readonly (Vector3 Place, float Radius)[] Beads =
    [
        (new(-1.9f, -1.4f, -1), 1), (new(-3.2f, -0.75f, -0.7f), 1.03f), (new(-4.1f, 0.45f, -0.4f), 1),
        (new(-4.35f, 1.85f, -0.1f), 0.95f), (new(-3.85f, 3.15f, 0.2f), 0.9f), (new(-2.8f, 4, 0.4f), 0.82f),
    ];

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.5f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.8f, 0.45f), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        DrawBody(pen.At(0, -2.4f, 0));
        DrawHead(pen.At(default, turn: new(0, -14, 0)));
        DrawTail(pen.Piece("tail", at: Beads[0].Place).At(-Beads[0].Place * Large, scale: Large));
        DrawArm(pen.Piece("right arm", at: new(1.4f, -1.8f, 0.5f)).At(default, scale: Large));
        DrawArm(pen.Piece("left arm", at: new(-1.4f, -1.8f, 0.5f), turn: new(0, 0, 42)).At(default, scale: Large).Mirrored());
    }

    /// <param name="pen">In its middle, with z towards whoever looks at it.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Violet).Egg(default, new(1.75f, 1.5f, 1.35f), segments: 24);
        pen.In(Lilac).Egg(new(0, -0.1f, 0.65f), new(1.2f, 1.15f, 1), segments: 24);
        pen.OnBothSides(static side =>
        {
            side.In(Violet).Bolster(16, (new(1.2f, -0.4f, 0), 0.5f), (new(2.2f, -0.8f, 0.3f), 0.52f));
            side.In(Violet).Bolster(18, (new(0.7f, -0.9f, 0.5f), 0.6f), (new(1.25f, -1.45f, 1), 0.7f));
        });
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Violet).Egg(default, Head, segments: 40);
        pen.Laugh(Head, half: 1, height: -0.75f, deep: 0.85f);
        pen.In(Tongue).Bolster(14, (Head.Front(-0.25f, -1.15f), 0.4f), (Head.Front(-0.5f, -1.55f) + new Vector3(0, 0, 0.25f), 0.47f),
            (Head.Front(-0.6f, -1.8f) + new Vector3(0, -0.25f, 0.15f), 0.43f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(1.03f * side, 0.3f, 1.25f), new(0.1f, 0.62f, 1)).At(default, turn: new(0, 180, 0)).Eye(1, pupil: 51); // at the strawberry
            pen.In(Pink).OnFront(Head, 1.8f * side, -0.8f).Dome(default, 0.42f, squash: 0.35f);
        }
    }

    /// <param name="pen">In the middle of its head.</param>
    static void DrawTail(Pen pen)
    {
        for (var i = 0; i < Beads.Length; i++)
            pen.In(i % 2 == 0 ? Violet : Lilac).Ball(Beads[i].Place, Beads[i].Radius, segments: 22);
        pen.In(Sting).Bolster(18, (new(-1.65f, 4.2f, 0.6f), 0.85f), (new(-0.6f, 3.95f, 0.8f), 0.55f),
            (new(1.1f, 3.45f, 0.95f), 0.34f), (new(2.1f, 2.85f, 1), 0.1f));
        DrawStrawberry(pen.At(new(0, 3.8f, 0.9f), turn: new(24, -18, 14), scale: 0.93f));
    }

    /// <param name="pen">In its middle, with its leaves along y.</param>
    static void DrawStrawberry(Pen pen)
    {
        pen.In(Berry).Bolster(20, (new(0, 0.2f, 0), 1.2f), (new(0, -0.85f, 0), 0.62f));
        foreach (var (x, y) in new[] { (-0.6f, 0.4f), (0, 0.55f), (0.6f, 0.4f), (-0.35f, -0.25f), (0.35f, -0.25f), (0, -0.85f) })
            pen.In(Seed).OnFront(Strawberry, x, y).Dome(default, 0.14f, squash: 0.6f, segments: 8);
        for (var i = 0; i < 5; i++)
            pen.At(0, 1.32f, 0).At(default, turn: new(12, 72 * i, 0)).In(Leaf).Egg(new(0, 0.04f, 0.55f), new(0.4f, 0.16f, 0.8f), segments: 12);
    }

    /// <param name="pen">At its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Violet).Bolster(14, (default, 0.55f), (new(1.5f, -0.25f, 0.4f), 0.55f), (new(2.45f, 0.4f, 0.6f), 0.6f));
        pen.At(new(2.55f, 0.8f, 0.6f), turn: new(0, 0, -11), scale: 1.1f).Claw(Pink, tip: 0.32f);
    }
}

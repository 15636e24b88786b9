using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A baby scorpion, nine metres tall, that sits on the floor with its claws up. Its tail curls over its head. It leans back, for one looks down on it.</summary>
sealed class ToyScorpionModel : Model
{
    const float Lean = 60, Large = 0.88f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(5.8f, 3.6f, 5.4f);

    /// <summary>From the middle of its head to its surface.</summary>
    static readonly Vector3 Head = new(2.9f, 2.3f, 2);

    static readonly Paint Violet = new(0x9A55F6, 0.3f, glow: 0.14f), Cream = new(0xFFF0CC, 0.2f, glow: 0.35f), Sting = new(0xFFCB2E, 0.4f, glow: 0.25f), Dark = new(0x2A1C2C, 0.6f),
        Blush = new(0xFF8FC4, 0.2f, glow: 0.2f);

    /// <summary>The beads of its tail with their radius, from its back to the sting.</summary>
    static readonly (Vector3 Place, float Radius)[] Beads = [(new(1.7f, 1.75f, -1), 0.92f), (new(2.5f, 2.7f, -0.7f), 0.88f), (new(2.15f, 3.65f, -0.4f), 0.82f), (new(1.1f, 4.1f, 0), 0.76f), (new(0.1f, 4.05f, 0.2f), 0.7f)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.1f, Darkest = 0.5f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 1.6f, 0.45f), turn: new(0, 180, 0), scale: Large).At(default, turn: new(-Lean, 0, 0));
        DrawBody(pen.At(0, -2.05f, 0));
        DrawHead(pen);
        DrawTail(pen.Piece("tail", at: Beads[0].Place).At(-Beads[0].Place * Large, scale: Large));
        DrawArm(pen.Piece("right arm", at: new(1.5f, -1.5f, 0.5f)).At(default, scale: Large));
        DrawArm(pen.Piece("left arm", at: new(-1.5f, -1.5f, 0.5f)).At(default, scale: Large).Mirrored());
    }

    /// <param name="pen">In its middle, with z towards whoever looks at it.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Violet).Egg(default, new(1.75f, 1.5f, 1.35f), segments: 24);
        pen.In(Cream).Egg(new(0, -0.1f, 0.65f), new(1.2f, 1.15f, 1), segments: 32);
        pen.OnBothSides(static side =>
        {
            side.In(Violet).Bolster(16, (new(1.2f, -0.4f, 0), 0.5f), (new(2.2f, -0.8f, 0.3f), 0.52f));
            side.In(Violet).Bolster(22, (new(0.7f, -0.9f, 0.5f), 0.6f), (new(1.25f, -1.45f, 1), 0.7f));
        });
    }

    /// <param name="pen">In its middle.</param>
    static void DrawHead(Pen pen)
    {
        pen.In(Violet).Egg(default, Head, segments: 40);
        pen.In(Dark).Tube(0.13f, [.. Enumerable.Range(-6, 13).Select(static i => OnHead(0.15f * i, 0.016f * i * i - 1.28f) + new Vector3(0, 0, 0.06f))]);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(1.25f * side, 0.1f, 1.35f), new(-0.06f * side - 0.3f, 0.14f, 1)).Eye(1.04f); // at who plays
            pen.In(Blush).Along(OnHead(2 * side, -0.95f), OnHead(2 * side, -0.95f) / Head / Head).Dome(default, 0.44f, squash: 0.35f);
        }
    }

    /// <param name="pen">In the middle of its head.</param>
    static void DrawTail(Pen pen)
    {
        foreach (var (place, radius) in Beads)
            pen.In(Violet).Ball(place, radius, segments: 20);
        pen.In(Sting).Bolster(22, (new(-0.95f, 3.7f, 0.5f), 0.84f), (new(-1.6f, 3, 0.85f), 0.48f), (new(-1.7f, 2.3f, 1.1f), 0.12f));
    }

    /// <param name="pen">At its shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Violet).Bolster(14, (default, 0.55f), (new(1.8f, -0.25f, 0.4f), 0.55f), (new(2.85f, 0.4f, 0.6f), 0.6f));
        pen.At(new(2.95f, 0.8f, 0.6f), turn: new(0, 0, -11), scale: 1.1f).Claw(Violet, tip: 0.32f);
    }

    static Vector3 OnHead(float x, float y) => new(x, y, Head.Z * MathF.Sqrt(1 - x * x / (Head.X * Head.X) - y * y / (Head.Y * Head.Y)));
}

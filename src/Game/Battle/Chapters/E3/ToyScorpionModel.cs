using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A flat scorpion of shiny plastic, nine metres wide, whose tail rises behind his eyes and curls over them. He leans back, for one looks down on him.</summary>
sealed class ToyScorpionModel : Model
{
    const float Lean = 44, Large = 0.88f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(6.4f, 4, 4);

    /// <summary>From his middle to the surface of his shell.</summary>
    static readonly Vector3 Shell = new(2.8f, 1.65f, 1.6f);

    static readonly Paint Violet = new(0x9A55F6, 0.4f, glow: 0.12f), Cream = new(0xFFE9C4, 0.3f, glow: 0.08f), Sting = new(0xFFC21F, 0.5f, glow: 0.2f), Dark = new(0x2A1C2C, 0.6f), Blush = new(0xFF9CCB, 0.2f, glow: 0.1f);

    /// <summary>The beads of his tail, from his back to the sting.</summary>
    static readonly Vector3[] Beads = [new(0, 1.6f, -1.2f), new(0.4f, 2.65f, -1), new(0.5f, 3.75f, -0.7f), new(-0.15f, 4.6f, -0.35f), new(-1.15f, 4.75f, 0)];

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var scorpion = pen.At(default, turn: new(0, 180, 0), scale: Large);
        scorpion.OnBothSides(static side =>
        {
            foreach (var (from, to) in new[] { (-0.7f, -1.5f), (0.2f, 0.2f), (1.1f, 1.9f) })
                side.In(Violet).Bolster(12, (new(1.8f, 1, from), 0.4f), (new(3.2f, 1.2f, (from + to) / 2), 0.36f), (new(3.75f, 0.15f, to), 0.18f));
        });
        DrawBody(scorpion.At(new(0, 1.4f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <param name="pen">In his middle, with z towards whoever looks at him.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Violet).Egg(default, Shell, segments: 44);
        pen.In(Cream).Egg(new(0, -0.65f, 0.32f), new(2, 0.95f, 1.34f));
        pen.In(Dark).Tube(0.12f, [.. Enumerable.Range(-6, 13).Select(static i => OnShell(0.18f * i, 0.02f * i * i - 0.5f) + new Vector3(0, 0, 0.1f))]);
        foreach (var side in new[] { -1, 1 })
        {
            pen.Along(new(side * 1.1f, 1.6f, 0.9f), new(-0.1f * side - 0.12f, 0.38f, 1)).Eye(1); // at who plays
            pen.In(Blush).Egg(OnShell(side * 1.85f, 0), new(0.4f, 0.28f, 0.16f), segments: 20);
        }
        DrawTail(pen.Piece("tail", at: Beads[0]).At(-Beads[0] * Large, scale: Large));
        DrawArm(pen.Piece("right arm", at: new(2.35f, 0, 0.4f)).At(default, scale: Large));
        DrawArm(pen.Piece("left arm", at: new(-2.35f, 0, 0.4f)).At(default, scale: Large).Mirrored());
    }

    /// <param name="pen">In his middle.</param>
    static void DrawTail(Pen pen)
    {
        foreach (var bead in Beads)
            pen.In(Violet).Egg(bead, new(0.6f), segments: 24);
        pen.In(Sting).Bolster(24, (new(-2, 4.35f, 0.25f), 0.62f), (new(-2.25f, 3.8f, 0.4f), 0.42f), (new(-2.05f, 3, 0.5f), 0.04f));
    }

    /// <param name="pen">At his shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Violet).Bolster(14, (default, 0.48f), (new(1.4f, 0, 0.5f), 0.48f), (new(1.9f, 0.9f, 0.6f), 0.52f));
        pen.At(new(1.95f, 1.4f, 0.6f), turn: new(0, 0, -4)).Claw(Violet);
    }

    static Vector3 OnShell(float x, float y) => new(x, y, Shell.Z * MathF.Sqrt(1 - x * x / (Shell.X * Shell.X) - y * y / (Shell.Y * Shell.Y)));
}

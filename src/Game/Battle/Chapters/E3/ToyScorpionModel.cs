using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A scorpion of shiny plastic, ten metres wide, whose tail curls over his head. He leans back, for one looks down on him.</summary>
sealed class ToyScorpionModel : Model
{
    const float Lean = 44, Large = 0.95f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(6.4f, 4, 4);

    static readonly Paint Shell = new(0x8F4DF2, 0.4f, glow: 0.12f), Light = new(0xB98AFF, 0.35f, glow: 0.1f), Cream = new(0xFFE9C4, 0.3f, glow: 0.08f), Sting = new(0xFFC21F, 0.5f, glow: 0.2f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Blush = new(0xFF8FC0, 0.2f, glow: 0.1f), Mouth = new(0x6A1E3C, 0.1f), Tongue = new(0xFF7F94, 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var scorpion = pen.At(default, turn: new(0, 170, 0), scale: Large); // towards who plays, on his right
        scorpion.OnBothSides(static side =>
        {
            foreach (var (from, to) in new[] { (-0.4f, -0.6f), (0.9f, 1.2f) })
                side.In(Shell).Bolster(18, (new(1.6f, 1.2f, from), 0.6f), (new(2.9f, 1.1f, (from + to) / 2), 0.6f), (new(3.5f, 0.4f, to), 0.52f));
        });
        DrawBody(scorpion.At(new(0, 1.7f, 0), turn: new(-Lean, 0, 7)));
    }

    /// <param name="pen">In the middle of his head, which looks along z.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Shell).Egg(default, new(2.75f, 2.35f, 1.9f), segments: 44);
        pen.In(Cream).Egg(new(0, -1.1f, 0.45f), new(1.9f, 1.2f, 1.4f));
        pen.In(Mouth).Egg(new(0, -0.75f, 1.62f), new(0.95f, 0.6f, 0.42f), segments: 32);
        pen.In(Tongue).Egg(new(0, -1.02f, 1.82f), new(0.6f, 0.26f, 0.26f), segments: 20);
        foreach (var side in new[] { -0.95f, 0.95f })
            pen.Along(new(side, 0.75f, 1.25f), new(-0.08f * side, 0.4f, 1)).Eye(0.98f);
        pen.OnBothSides(static side =>
        {
            side.In(Blush).Egg(new(1.85f, -0.5f, 1.2f), new(0.42f, 0.3f, 0.2f), segments: 20);
            side.In(White).Bolster(10, (new(0.46f, -0.4f, 1.94f), 0.16f), (new(0.44f, -0.68f, 2.06f), 0.05f));
        });
        DrawTail(pen.Piece("tail", at: new(0.5f, 0.4f, -1.2f)).At(default, scale: Large));
        DrawArm(pen.Piece("right arm", at: new(2.2f, -0.5f, 0.4f)).At(default, scale: Large));
        DrawArm(pen.Piece("left arm", at: new(-2.2f, -0.5f, 0.4f)).At(default, scale: Large).Mirrored());
    }

    /// <summary>One bead after the other, in a bow that comes forward over his head.</summary>
    static void DrawTail(Pen pen)
    {
        const int Beads = 6;
        for (var i = 0; i < Beads; i++)
            pen.In(i % 2 == 0 ? Shell : Light).Egg(OnBow(i), new(1.04f - 0.05f * i), segments: 26);
        var tip = OnBow(Beads);
        pen.In(Sting).Egg(tip, new(0.92f), segments: 36);
        pen.In(Sting).Bolster(28, (tip + new Vector3(-0.1f, -0.3f, 0), 0.82f), (tip + new Vector3(-0.4f, -1.2f, 0.1f), 0.5f), (tip + new Vector3(-0.1f, -1.9f, 0.2f), 0.24f), (tip + new Vector3(0.4f, -2.3f, 0.2f), 0.03f));

        static Vector3 OnBow(float bead)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(38 * bead - 65));
            return new(1.95f * cosine - 0.1f, 1.75f * sine + 2.6f, 0.3f * bead - 0.3f);
        }
    }

    /// <param name="pen">At his shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Shell).Bolster(16, (default, 0.5f), (new(1.2f, -0.2f, 0.5f), 0.5f), (new(1.65f, 0.7f, 0.6f), 0.55f));
        pen.At(new(1.7f, 1.1f, 0.6f), turn: new(0, 0, 8)).Claw(Light);
    }
}

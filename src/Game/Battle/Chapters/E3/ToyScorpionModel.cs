using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>A scorpion of shiny plastic, ten metres wide, whose tail curls over his head. He leans back, for one looks down on him.</summary>
sealed class ToyScorpionModel : Model
{
    const float Lean = 44, Large = 0.95f;

    /// <summary>Where nobody can drive, in metres.</summary>
    public static readonly Vector3 Size = new(6.4f, 4, 4);

    static readonly Paint Shell = new(0x8F4DF2, 0.4f, glow: 0.12f), Light = new(0xB98AFF, 0.35f, glow: 0.1f), Cream = new(0xFFE9C4, 0.3f, glow: 0.08f), Sting = new(0xFFC21F, 0.5f, glow: 0.2f),
        White = new(0xFFFFFF, 0.5f, glow: 0.3f), Dark = new(0x22182C, 0.6f), Blush = new(0xFF8FC0, 0.2f, glow: 0.1f), Mouth = new(0x6A1E3C, 0.1f), Tongue = new(0xFF7F94, 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.5f, Zenith = 0.12f };

    protected override void Draw(Pen pen)
    {
        var scorpion = pen.At(default, turn: new(0, 170, 0), scale: Large); // towards who plays, on his right
        scorpion.OnBothSides(static side =>
        {
            foreach (var (from, to) in new[] { (-0.7f, -1), (0.3f, 0.7f), (1.1f, 2.3f) })
                side.In(Shell).Bolster(14, (new(1.5f, 1.1f, from), 0.42f), (new(3, 1.7f, (from + to) / 2), 0.38f), (new(3.9f, 0.1f, to), 0.14f));
        });
        DrawBody(scorpion.At(new(0, 1.7f, 0), turn: new(-Lean, 0, 7)));
    }

    /// <param name="pen">In the middle of his head, which looks along z.</param>
    static void DrawBody(Pen pen)
    {
        pen.In(Shell).Egg(default, new(2.4f, 2, 1.7f), segments: 44);
        pen.In(Cream).Egg(new(0, -1, 0.35f), new(1.7f, 1.05f, 1.3f));
        pen.In(Mouth).Egg(new(0, -0.62f, 1.4f), new(0.8f, 0.5f, 0.42f), segments: 32);
        pen.In(Tongue).Egg(new(0, -0.84f, 1.6f), new(0.5f, 0.22f, 0.26f), segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(White).Egg(new(0.82f, 0.55f, 1.2f), new(0.8f, 0.9f, 0.6f));
            side.In(Dark).Egg(new(0.72f, 0.5f, 1.56f), new(0.5f, 0.6f, 0.36f), segments: 28);
            side.In(White).Ball(new(0.86f, 0.78f, 1.86f), 0.17f, segments: 12);
            side.In(Blush).Egg(new(1.6f, -0.45f, 1.05f), new(0.36f, 0.26f, 0.2f), segments: 20);
            side.In(White).Bolster(10, (new(0.4f, -0.34f, 1.7f), 0.14f), (new(0.38f, -0.58f, 1.82f), 0.04f));
        });
        DrawTail(pen.Piece("tail", at: new(0.6f, 0.6f, -1.2f)).At(default, scale: Large));
        DrawArm(pen.Piece("right arm", at: new(2, -0.5f, 0.4f)).At(default, scale: Large));
        DrawArm(pen.Piece("left arm", at: new(-2, -0.5f, 0.4f)).At(default, scale: Large).Mirrored());
    }

    /// <summary>One bead after the other, in a bow that comes forward over his head.</summary>
    static void DrawTail(Pen pen)
    {
        const int Beads = 6;
        for (var i = 0; i < Beads; i++)
        {
            pen.In(Shell).Egg(OnBow(i), new(1.05f - 0.05f * i), segments: 32);
            pen.In(Light).Egg(OnBow(i + 0.5f), new(0.86f - 0.05f * i), segments: 28);
        }
        var tip = OnBow(Beads);
        pen.In(Sting).Egg(tip, new(0.92f), segments: 36);
        pen.In(Sting).Bolster(28, (tip + new Vector3(-0.1f, -0.3f, 0), 0.82f), (tip + new Vector3(-0.4f, -1.2f, 0.1f), 0.5f), (tip + new Vector3(-0.1f, -1.9f, 0.2f), 0.24f), (tip + new Vector3(0.4f, -2.3f, 0.2f), 0.03f));

        static Vector3 OnBow(float bead)
        {
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(36 * bead - 60));
            return new(1.85f * cosine - 0.1f, 2.1f * sine + 3.1f, 0.25f * bead - 0.3f);
        }
    }

    /// <param name="pen">At his shoulder.</param>
    static void DrawArm(Pen pen)
    {
        pen.In(Shell).Bolster(16, (default, 0.5f), (new(1.2f, -0.2f, 0.5f), 0.5f), (new(1.65f, 0.7f, 0.6f), 0.55f));
        pen.At(new(1.7f, 1.1f, 0.6f), turn: new(0, 0, 8)).Claw(Light);
    }
}

namespace Game.Battle.Chapters.E5;

/// <summary>A roll of sticky tape that should have held a gun, and did not: it scratches its head. It leans back, so that one sees all of it from above, and looks against z.</summary>
sealed class TapeRollModel : Model
{
    /// <summary>Of the tape that holds the guns, too.</summary>
    public static readonly Paint Tape = new(0x22C3B8, 0.35f, glow: 0.15f);

    /// <summary>Metres: of the roll, of the hole in it, and how wide the tape is.</summary>
    const float Outside = 3.3f, Inside = 1.35f, Width = 2;

    static readonly Paint Fold = new(0x179C9A, 0.2f, glow: 0.1f), Core = new(0xFFE2A8, 0.1f, glow: 0.2f), Throat = new(0x7A1F38, 0.1f), Tongue = new(0xFF8A94, 0.15f, glow: 0.15f), Blush = new(0xFF8FA6, 0.1f, glow: 0.2f),
        White = new(0xFFFFFF, 0.4f, glow: 0.3f), Black = new(0x2A2230, 0.5f), Boot = new(0xFFC93C, 0.35f, glow: 0.15f), Red = new(0xF0402F, 0.4f, glow: 0.15f), Steel = new(0x5A5F74, 0.5f, glow: 0.05f), Sweat = new(0xBFEFFF, 0.6f, glow: 0.4f);

    protected override Baking Baking => Baking.Toy with { Reach = 1, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        DrawLooseEnd(pen);
        pen = pen.At(new(0, 2.9f, 0), turn: new(48, 0, 0));
        DrawRoll(pen.Along(default, -Vector3.UnitZ));
        foreach (var side in new[] { -1, 1 })
        {
            DrawEye(pen.At(side * 1.12f, 2.55f, -0.75f));
            pen.In(Black).Bolster(12, (new(side * 0.6f, 4.05f, -0.8f), 0.2f), (new(side * 1.8f, 3.65f, -0.8f), 0.2f)); // worried
            pen.In(Blush).Egg(new(side * 2.35f, 0.35f, -Width / 2 - 0.03f), new(0.62f, 0.42f, 0.16f), segments: 24);
            pen.In(Black).Bolster(12, (new(side * 1.2f, -2.8f, 0), 0.28f), (new(side * 1.3f, -3.8f, -0.2f), 0.28f));
            pen.In(Boot).Bolster(18, (new(side * 1.3f, -3.9f, 0), 0.62f), (new(side * 1.7f, -4, -1.1f), 0.76f));
        }
        pen.In(Sweat).Bolster(14, (new(2.75f, 2.75f, -0.9f), 0.32f), (new(2.65f, 3.3f, -0.9f), 0.08f));
        MagnetModel.DrawArm(pen, new(-3.1f, -0.5f, 0), new(-4.9f, 0.6f, -0.2f), new(-3.7f, 2, -0.3f));
        MagnetModel.DrawArm(pen, new(3.1f, -0.7f, 0), new(4.3f, -1.9f, -0.2f), new(5, -0.9f, -0.4f));
        DrawGun(pen.At(new(5.2f, 0.8f, -0.9f), turn: new(0, 0, 44), scale: 0.95f));
    }

    /// <summary>The hole is its mouth.</summary>
    /// <param name="pen">In the middle, with its y towards the viewer.</param>
    static void DrawRoll(Pen pen)
    {
        const float Front = Width / 2;
        pen.In(Tape).Lathe(64, (Inside, -Front), (Outside - 0.1f, -Front), (Outside, 0.1f - Front), (Outside, Front - 0.1f), (Outside - 0.1f, Front), (Inside, Front));
        foreach (var radius in new[] { 1.95f, 2.4f, 2.85f })
            pen.In(Fold).Lathe(56, (radius + 0.05f, Front + 0.012f), (radius - 0.05f, Front + 0.012f));
        pen.In(Core).Hoop(new(0, Front - 0.1f, 0), Vector3.UnitY, Inside, 0.24f, segments: 48);
        pen.In(Throat).Disc(new(0, Front - 0.4f, 0), Vector3.UnitY, Inside, 0.05f, segments: 40);
    }

    /// <summary>Both look at whoever comes.</summary>
    static void DrawEye(Pen pen)
    {
        pen.In(White).Ball(default, 1.18f, segments: 36);
        pen.In(Black).Ball(new(-0.3f, -0.1f, -0.66f), 0.64f, segments: 28);
        pen.In(White).Ball(new(-0.4f, 0.25f, -1.2f), 0.17f, segments: 12);
    }

    /// <summary>What came off, with the tape still on it.</summary>
    /// <param name="pen">On the hand: the gun points along x.</param>
    static void DrawGun(Pen pen)
    {
        pen.In(Steel).Lathe(36, (0, -0.1f), (1.5f, -0.1f), (1.6f, 0.1f), (1.5f, 0.35f));
        pen.In(Red).Dome(new(0, 0.25f, 0), 1.5f, squash: 0.95f, segments: 36);
        pen.In(Steel).Lathe(20, (0.5f, 1.5f), (0.5f, 1.85f), (0.4f, 1.95f), (0, 1.95f));
        pen.In(Steel).Rod(new(1, 0.8f, 0), new(3.4f, 0.8f, 0), 0.36f, segments: 20);
        pen.In(Red).Rod(new(3.1f, 0.8f, 0), new(4, 0.8f, 0), 0.56f, segments: 24);
        pen.In(Tape).Rod(new(1.5f, 0.8f, 0), new(2.2f, 0.8f, 0), 0.46f, segments: 20);
        pen.In(Tape).Convex(0.02f, from z in new[] { -0.45f, -0.38f } from corner in new Vector2[] { new(1.5f, 0.8f), new(2.2f, 0.8f), new(2.35f, -0.7f), new(1.95f, -0.4f), new(1.55f, -0.75f) } select new Vector3(corner.X, corner.Y, z));
    }

    /// <summary>It sticks to the bench.</summary>
    static void DrawLooseEnd(Pen pen)
    {
        const float Length = 7.4f, Point = 0.5f;
        var strip = pen.At(default, turn: new(0, 8, 0)).In(Tape);
        strip.Box(Length / 2, 0.02f, 0, Length, 0.02f, Width, 0);
        for (var z = -1.5f; z < 2; z++)
            strip.Plate([new(Length, (z - 0.5f) * Width / 4), new(Length, (z + 0.5f) * Width / 4), new(Length + Point, z * Width / 4)], 0.01f, 0.03f, 0);
    }
}

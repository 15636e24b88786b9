namespace Game.Battle.Chapters.E5;

/// <summary>A magnet like a horseshoe, as large as two tanks. Its poles look ahead, and bristle with nails: with eyes on its left arm these are jaws.</summary>
sealed class MagnetModel : Model
{
    /// <summary>Metres: from its middle to that of an arm, how thick it is, and how long its arms are with their poles.</summary>
    const float Radius = 1.75f, Thickness = 1.25f, Arm = 1.6f, Pole = 1.2f;

    static readonly Paint Lacquer = new(0xF0A72C, 0.35f), Bare = new(0xD5DBE0, 0.55f), Nail = new(0xAEB6BF, 0.5f), White = new(0xFFFBEA, 0.4f, glow: 0.25f), Black = new(0x2A2230, 0.6f);

    protected override void Draw(Pen pen)
    {
        const int Bends = 20;
        pen = pen.At(0, Thickness / 2, 0);
        for (var i = 0; i < Bends; i++)
            pen.At(default, turn: new(0, 180f * (i + 0.5f) / Bends - 90, 0)).In(Lacquer).Box(0, 0, -Radius, (Radius + Thickness / 2) * MathF.PI / Bends + 0.04f, Thickness, Thickness, 0);
        foreach (var along in new[] { -0.75f, 0.55f })
            DrawEye(pen.At(-Radius, Thickness / 2 - 0.05f, along));
        foreach (var side in new[] { -1, 1 })
        {
            var arm = pen.At(side * Radius, 0, 0);
            arm.In(Lacquer).Box(0, 0, Arm / 2, Thickness, Thickness, Arm, 0.06f);
            arm.In(Bare).Box(0, 0, Arm + Pole / 2, Thickness + 0.04f, Thickness + 0.04f, Pole, 0.08f);
            for (var i = 0; i < 9; i++)
                DrawNail(arm.At(new(0.5f * (i % 3 - 1), 0.45f * (i / 3 - 1), Arm + Pole), turn: new(26 - 26 * (i / 3) + 20 * Noise.Pick(i, side), 28 * (i % 3 - 1) + 20 * Noise.Pick(side, i) - 10, 0)));
        }
    }

    /// <summary>It looks at what it would like to have.</summary>
    static void DrawEye(Pen pen)
    {
        pen.In(White).Dome(default, 0.62f, squash: 0.75f, segments: 28);
        pen.In(Black).Dome(new(0.1f, 0.27f, 0.15f), 0.34f, squash: 0.75f, segments: 20);
    }

    /// <summary>It hangs by its head.</summary>
    static void DrawNail(Pen pen)
    {
        pen = pen.Along(default, Vector3.UnitZ).In(Nail);
        pen.Lathe(8, (0.2f, 0), (0.2f, 0.06f), (0.08f, 0.08f), (0, 1.2f));
    }
}

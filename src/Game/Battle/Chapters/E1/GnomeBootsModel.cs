namespace Game.Battle.Chapters.E1;

/// <summary>Of brown leather, with a rolled up sock in each. One sees them from the side. They lean back, for one looks down on them.</summary>
sealed class GnomeBootsModel : Model
{
    const float Lean = 40;

    static readonly Paint Leather = new(0xB4622C, 0.4f, glow: 0.1f), Sole = new(0x5A3322, 0.2f), Blue = new(0x2F7BE8, 0.05f, glow: 0.1f), White = new(0xFFFFFF, 0.05f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(0, 0.3f, 0), turn: new(-Lean, 180, 0), scale: 1);
        DrawBoot(pen.At(2.1f, 0, 0));
        DrawBoot(pen.At(-1, 0, 0));
    }

    /// <summary>From the side: its tip is towards -x.</summary>
    static void DrawBoot(Pen pen)
    {
        pen.In(Sole).At(Matrix4x4.CreateScale(1, 0.5f, 1)).Bolster(20, (new(0, 0.4f, 0), 0.85f), (new(-1.5f, 0.4f, 0), 0.82f));
        pen.In(Leather).Bolster(24, (new(0, 0.95f, 0), 0.78f), (new(-1.45f, 0.85f, 0), 0.74f));
        pen.In(Leather).Lathe(28, (0.78f, 0.9f), (0.74f, 1.6f), (0.82f, 2.3f));
        for (var roll = 0; roll < 3; roll++)
            pen.At(0, 2.35f + 0.36f * roll, 0).In(roll % 2 == 0 ? Blue : White)
                .Lathe(28, [.. from step in Enumerable.Range(0, 9) let around = MathF.SinCos(MathF.Tau * (step / 8f - 0.5f)) select (0.78f + 0.22f * around.Cos, 0.24f * around.Sin)]);
        pen.In(Sole).Lathe(20, (0.7f, 3), (0, 3));
    }
}

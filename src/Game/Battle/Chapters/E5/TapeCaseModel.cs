namespace Game.Battle.Chapters.E5;

/// <summary>The case of a tape measure, round behind and straight where its tape comes out: to the right. On top is a red catch. And the hook of the tape.</summary>
sealed class TapeCaseModel : Model
{
    /// <summary>Of the case, in metres; and how high the tape stands.</summary>
    public static readonly Vector3 Case = Size * new Vector3(2.4f, 1.3f, 2.4f);
    public const float Height = 1;

    /// <summary>How many times as large as its drawing it is.</summary>
    const float Size = 1.35f;

    static readonly Paint Shell = new(0xE3B52E, 0.3f), Rubber = new(0x33363E, 0.1f), Steel = new(0xC3C9CE, 0.55f), Red = new(0xE0392C, 0.4f), White = new(0xFFF6E0, 0.1f);

    protected override void Draw(Pen pen)
    {
        var box = pen.At(default, scale: Size);
        box.In(Rubber).Plate(PlanOf(1.25f), 0, 0.95f, 0.08f);
        box.In(Shell).Plate(PlanOf(1.12f), 0.9f, 1.3f, 0.12f);
        box.In(White).Disc(new(-0.1f, 1.29f, 0), Vector3.UnitY, 0.78f, 0.04f, segments: 28);
        box.In(Rubber).Box(1.3f, 0.55f, 0, 0.35f, 1.1f, 0.9f, 0.05f);
        pen.Piece("catch", at: new(-0.1f * Size, Case.Y + 0.02f, 0)).At(default, scale: Size).In(Red).Lathe(24, (0.5f, 0), (0.5f, 0.25f), (0.4f, 0.36f), (0, 0.4f));
        var hook = pen.Piece("hook");
        hook.In(Steel).Box(0, 0.6f, 0, 0.16f, 1.2f, 1.5f, 0.04f);
        hook.In(Steel).Box(-0.35f, 1.16f, 0, 0.8f, 0.1f, 1, 0.03f);
        foreach (var z in new[] { -0.25f, 0.25f })
            hook.In(Rubber).Disc(new(-0.4f, 1.2f, z), Vector3.UnitY, 0.09f, 0.05f, segments: 10);
    }

    /// <summary>Straight on the right, and half a circle on the left.</summary>
    static Vector2[] PlanOf(float half) =>
    [
        new(half, -half), new(half, half),
        .. from step in Enumerable.Range(0, 13) select MathF.SinCos(MathF.PI * (0.5f + step / 12f)) into way select new Vector2(way.Cos, way.Sin) * half,
    ];
}

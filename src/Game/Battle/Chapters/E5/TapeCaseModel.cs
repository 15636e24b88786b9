namespace Game.Battle.Chapters.E5;

/// <summary>The case of a tape measure, round behind and straight where its tape comes out: to the right. It has a face on top: its red nose is the catch. And the hook of the tape.</summary>
sealed class TapeCaseModel : Model
{
    /// <summary>Of the case, in metres; and how high the tape stands.</summary>
    public static readonly Vector3 Case = Size * new Vector3(2.4f, 1.3f, 2.4f);
    public const float Height = 1;

    /// <summary>Metres from the middle of the case to where the tape comes out.</summary>
    public const float Mouth = 1.3f * Size;

    /// <summary>How many times as large as its drawing it is.</summary>
    const float Size = 3.35f;

    static readonly Paint Shell = new(0xE3B52E, 0.3f), Rubber = new(0x33363E, 0.1f), Steel = new(0xC3C9CE, 0.55f), Red = new(0xE0392C, 0.4f), White = new(0xFFF6E0, 0.1f);

    protected override void Draw(Pen pen)
    {
        var box = pen.At(default, scale: Size);
        box.In(Rubber).Plate(PlanOf(1.25f), 0, 0.95f, 0.08f);
        box.In(Shell).Plate(PlanOf(1.12f), 0.9f, 1.3f, 0.12f);
        foreach (var side in new[] { -1, 1 })
        {
            box.In(White).Ball(new(side * 0.47f - 0.1f, 1.5f, 0.5f), 0.46f, segments: 28);
            box.In(Rubber).Ball(new(side * 0.42f - 0.06f, 1.62f, 0.3f), 0.29f, segments: 20);
            box.In(White).Ball(new(side * 0.42f - 0.14f, 1.85f, 0.2f), 0.08f, segments: 8);
        }
        box.In(Rubber).Tube(0.075f, [.. Enumerable.Range(-4, 9).Select(static i => MathF.SinCos(i * 0.27f) is var way ? new Vector3(0.8f * way.Sin - 0.1f, 1.31f, -0.08f - 0.8f * way.Cos) : default)]);
        box.In(Rubber).Box(1.3f, 0.55f, 0, 0.35f, 1.1f, 0.9f, 0.05f);
        pen.Piece("catch", at: new(-0.1f * Size, Case.Y + 0.02f, -0.22f * Size)).At(default, scale: Size).In(Red).Lathe(24, (0.4f, 0), (0.4f, 0.22f), (0.32f, 0.34f), (0.18f, 0.4f), (0, 0.42f));
        var hook = pen.Piece("hook").At(default, scale: 1.8f);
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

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

    static readonly Paint Shell = new(0xFFC92E, 0.45f, glow: 0.12f), Rubber = new(0x6A48C8, 0.25f, glow: 0.08f), Steel = new(0xC3C9CE, 0.55f), Red = new(0xFF4632, 0.5f, glow: 0.12f), White = new(0xFFFFFF, 0.4f, glow: 0.3f),
        Dark = new(0x2A1C34, 0.4f), Tongue = new(0xFF7E94, 0.2f, glow: 0.1f), Blush = new(0xFF9A5A, 0.2f, glow: 0.12f), Shoe = new(0x2E9BE8, 0.4f, glow: 0.1f);

    protected override void Draw(Pen pen)
    {
        var box = pen.At(default, scale: Size);
        box.In(Rubber).Plate(PlanOf(1.25f), 0, 0.95f, 0.12f);
        box.In(Shell).Plate(PlanOf(1.14f), 0.9f, 1.32f, 0.2f);
        foreach (var side in new[] { -1, 1 })
        {
            box.In(White).Ball(new(side * 0.47f - 0.1f, 1.5f, 0.52f), 0.48f, segments: 40);
            box.In(Dark).Ball(new(side * 0.42f - 0.06f, 1.64f, 0.32f), 0.3f, segments: 32);
            box.In(White).Ball(new(side * 0.42f - 0.14f, 1.88f, 0.22f), 0.09f, segments: 14);
            box.In(Blush).Egg(new(side * 0.82f - 0.1f, 1.32f, -0.1f), new(0.2f, 0.06f, 0.15f), segments: 20);
            box.In(Shoe).Egg(new(side * 0.55f - 0.15f, 0.26f, -1.26f), new(0.4f, 0.32f, 0.36f), segments: 28);
        }
        box.In(Dark).Egg(new(-0.1f, 1.3f, -0.56f), new(0.66f, 0.07f, 0.36f), segments: 36);
        box.In(White).Egg(new(-0.1f, 1.33f, -0.38f), new(0.5f, 0.08f, 0.12f), segments: 28);
        box.In(Tongue).Egg(new(-0.1f, 1.33f, -0.76f), new(0.36f, 0.07f, 0.13f), segments: 24);
        box.In(Dark).Box(1.3f, 0.55f, 0, 0.35f, 1.1f, 0.9f, 0.05f);
        pen.Piece("catch", at: new(-0.1f * Size, Case.Y + 0.02f, -0.22f * Size)).At(default, scale: Size).In(Red).Lathe(40, (0.4f, 0), (0.4f, 0.22f), (0.32f, 0.34f), (0.18f, 0.4f), (0, 0.42f));
        var hook = pen.Piece("hook").At(default, scale: 1.8f);
        hook.In(Steel).Box(0, 0.6f, 0, 0.16f, 1.2f, 1.5f, 0.04f);
        hook.In(Steel).Box(-0.35f, 1.16f, 0, 0.8f, 0.1f, 1, 0.03f);
        foreach (var z in new[] { -0.25f, 0.25f })
            hook.In(Dark).Disc(new(-0.4f, 1.2f, z), Vector3.UnitY, 0.09f, 0.05f, segments: 10);
    }

    /// <summary>Nearly straight on the right, with round corners, and half a circle on the left.</summary>
    static Vector2[] PlanOf(float half)
    {
        const float Corner = 0.45f, Step = 22.5f; // finer ones would be left out
        var corner = new Vector2(half - Corner, half - Corner);
        var arcs = new (Vector2 Middle, float Radius, float From, float To)[] { (corner, Corner, 0, 90), (default, half, 90, 270), (corner with { Y = -corner.Y }, Corner, 270, 360) };
        return [.. from arc in arcs
                   from step in Enumerable.Range(0, 1 + (int)((arc.To - arc.From) / Step))
                   let way = MathF.SinCos(float.DegreesToRadians(arc.From + step * Step))
                   select arc.Middle + new Vector2(way.Cos, way.Sin) * arc.Radius];
    }
}

namespace Game.Battle.Chapters.E1;

/// <summary>Water that somebody spits in a high arch, from the pen to the right, and the splash at its end.</summary>
sealed class SquirtModel : Model
{
    public const string Jet = "jet";

    /// <summary>How far above a straight line it flies, in metres.</summary>
    const float High = 3.3f;

    /// <summary>From its beginning to its end.</summary>
    static readonly Vector3 Way = new(11.5f, -0.5f, 0.75f);

    static readonly Paint Water = new(0x1FB4F8, 0.6f, glow: 0.25f), Shine = new(0xFFFFFF, 0.4f, glow: 0.5f), Foam = new(0xA4E8FF, 0.4f, glow: 0.4f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        const int Steps = 28;
        pen = pen.Piece(Jet);
        pen.In(Water).Taper(0.18f, 0.42f, 16, [.. from step in Enumerable.Range(0, Steps + 1) select On((float)step / Steps)]);
        foreach (var (first, last) in new[] { (0.05f, 0.26f), (0.31f, 0.44f), (0.5f, 0.86f) })
            pen.At(0, 0.3f, -0.08f).In(Shine).Bolster(8, [.. from step in Enumerable.Range(0, 9) select (On(float.Lerp(first, last, step / 8f)), 0.1f)]);
        DrawSplash(pen.At(Way));
    }

    static Vector3 On(float share) => Way * share + new Vector3(0, 4 * High * share * (1 - share), 0);

    /// <summary>A heap of foam, from which drops fly to all sides but the right.</summary>
    static void DrawSplash(Pen pen)
    {
        pen = pen.At(default, turn: new(50, 0, 0), scale: 0.85f); // towards who looks down on it
        foreach (var (x, y, size) in new[] { (0, 0, 0.62f), (-0.5f, 0.4f, 0.45f), (-0.45f, -0.45f, 0.48f), (0.2f, 0.6f, 0.42f), (0.15f, -0.6f, 0.36f) })
            pen.In(Foam).Ball(new(x, y, 0), size, segments: 18);
        foreach (var (angle, away) in new[] { (58, 2.1f), (92, 2.7f), (205, 2.6f) })
        {
            var (up, aside) = MathF.SinCos(float.DegreesToRadians(angle));
            pen.In(Water).Bolster(12, (new Vector3(aside, up, 0) * away, 0.3f), (new Vector3(aside, up, 0) * (away - 0.95f), 0.08f));
        }
    }
}

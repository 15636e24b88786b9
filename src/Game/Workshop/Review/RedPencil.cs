namespace Game.Workshop.Review;

/// <summary>What a teacher's pencil leaves: a ring round an answer, or a tick beside it. One sees it being drawn.</summary>
/// <param name="isTick">Or else it is a ring.</param>
sealed class RedPencil(bool isTick) : Graphic
{
    /// <summary>Seconds.</summary>
    const float Duration = 0.22f;

    const float Width = 4.5f;

    static readonly Color Red = Color.Hex(0xE0324A);

    /// <summary>In parts of its rectangle, from the middle to a side.</summary>
    static readonly Vector2[] Tick = [new(-0.75f, 0.1f), new(-0.2f, -0.65f), new(1.1f, 1.05f)], Ring = [.. Enumerable.Range(0, 30).Select(PointOfRing)];

    double start;

    protected override void OnEnable() => start = Time.RealNow;

    protected override void Paint(Brush brush)
    {
        var (points, area) = (isTick ? Tick : Ring, Rect.Area);
        var drawn = Math.Clamp((float)(Time.RealNow - start) / Duration, 0, 1) * (points.Length - 1);
        Vector2 At(Vector2 point) => area.Centre + point * area.Size / 2;
        for (var i = 0; i < drawn; i++)
            brush.Line(At(points[i]), At(Vector2.Lerp(points[i], points[i + 1], Math.Min(1, drawn - i))), Width, Red);
    }

    /// <summary>A hand draws no circle: it begins outside, and does not meet its beginning.</summary>
    static Vector2 PointOfRing(int i)
    {
        var part = i / 29f;
        var (sine, cosine) = MathF.SinCos(1.9f + part * MathF.Tau * 1.12f);
        return new Vector2(cosine, sine) * (1.12f - 0.14f * part + 0.03f * MathF.Sin(part * 9));
    }
}

namespace Game.Battle.Arenas.Pyramid;

/// <summary>Ten metres long. It creeps to the left, and its shell leans back, so that one sees all of its spiral from above.</summary>
sealed class SnailModel : Model
{
    static readonly Paint Body = new(0xFF9A3C, 0.3f), Shell = new(0xA24FDC, 0.55f), Cream = new(0xFBF0D6, 0.3f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x3A2A30, 0.5f), Blush = new(0xFF6F61, 0.2f);

    const float HeadRadius = 1;

    static readonly Vector3 Head = new(-2.2f, 1.45f, -0.3f);

    /// <summary>Up to whoever looks at it.</summary>
    static readonly Vector3 Look = Vector3.Normalize(new(-0.25f, 0.75f, -0.6f));

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: 2);
        pen.In(Body).Bolster(16, (new(2.5f, 0.12f, -0.1f), 0.1f), (new(1.2f, 0.35f, -0.1f), 0.42f), (new(-0.9f, 0.4f, -0.1f), 0.5f), (new(-1.9f, 0.85f, -0.2f), 0.5f), (new(-2.25f, 1.45f, -0.25f), 0.62f));
        pen.In(Body).Ball(Head, HeadRadius, segments: 36);
        DrawShell(pen.Along(new(0.22f, 1.45f, 0.1f), new(0, 0.72f, -0.7f)));
        foreach (var (x, z) in new[] { (-2.68f, -0.4f), (-1.76f, -0.3f) })
        {
            pen.In(Body).Rod(new(x * 0.98f, 1.7f, z + 0.2f), new(x, 2.45f, z + 0.15f), 0.1f, segments: 8);
            pen.In(White).Ball(new(x, 2.6f, z + 0.1f), 0.45f, segments: 32);
            var pupil = pen.Along(new Vector3(x, 2.6f, z + 0.1f) + 0.34f * Look, Look);
            pupil.In(Dark).Dome(default, 0.26f, squash: 0.55f, segments: 28);
            pupil.In(White).Dome(new(0.09f, 0.1f, 0.08f), 0.085f, segments: 14);
        }
        pen.In(Dark).Tube(0.07f, [.. Enumerable.Range(-4, 9).Select(static i => OnHead(11 * i, 14 + 1.4f * i * i))]);
        foreach (var aside in new[] { -62, 62 })
            pen.In(Blush).Ball(OnHead(aside, 38), 0.19f, segments: 20);
    }

    /// <param name="aside">Degrees from the middle of its face.</param>
    /// <param name="up">Degrees.</param>
    static Vector3 OnHead(float aside, float up)
    {
        var ((across, ahead), (high, level)) = (MathF.SinCos(float.DegreesToRadians(aside)), MathF.SinCos(float.DegreesToRadians(up)));
        return Head + HeadRadius * new Vector3(across * level, high, -ahead * level);
    }

    /// <param name="pen">In its middle, with y towards whoever looks at it.</param>
    static void DrawShell(Pen pen)
    {
        const float Radius = 1.5f, Thick = 0.75f;
        pen.At(Matrix4x4.CreateScale(Radius, Thick, Radius)).In(Shell).Ball(default, 1, segments: 48);
        pen.In(Cream).Taper(0.07f, 0.15f, 8, [.. from step in Enumerable.Range(0, 47) let far = 0.05f + 0.025f * step let way = MathF.SinCos(step * 0.31f)
                                                select new Vector3(far * way.Cos, Thick * MathF.Sqrt(1 - far * far / (Radius * Radius)), far * way.Sin)]);
    }
}

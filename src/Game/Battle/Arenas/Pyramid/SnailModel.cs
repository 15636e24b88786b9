namespace Game.Battle.Arenas.Pyramid;

/// <summary>Nine metres long. It creeps to the left, and its shell leans back, so that one sees all of its spiral from above.</summary>
sealed class SnailModel : Model
{
    static readonly Paint Body = new(0x7CC63E, 0.3f), Shell = new(0x9A62BE, 0.4f), Cream = new(0xFBF0D6, 0.3f), White = new(0xFFFFFF, 0.4f, glow: 0.2f), Dark = new(0x3A2A30, 0.5f), Blush = new(0xF08A5A, 0.2f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(default, scale: 1.8f);
        pen.In(Body).Bolster(16, (new(2.5f, 0.12f, -0.1f), 0.1f), (new(1.2f, 0.35f, -0.1f), 0.42f), (new(-0.9f, 0.4f, -0.1f), 0.5f), (new(-1.9f, 0.85f, -0.2f), 0.5f), (new(-2.25f, 1.45f, -0.25f), 0.62f));
        DrawShell(pen.Along(new(0.35f, 1.45f, 0.1f), new(0, 0.72f, -0.7f)));
        foreach (var (x, z) in new[] { (-2.6f, -0.45f), (-1.9f, -0.3f) })
        {
            pen.In(Body).Rod(new(x * 0.98f, 1.7f, z + 0.2f), new(x, 2.35f, z + 0.15f), 0.1f, segments: 8);
            pen.In(White).Ball(new(x, 2.5f, z + 0.1f), 0.32f, segments: 16);
            pen.In(Dark).Ball(new(x - 0.02f, 2.68f, z), 0.2f, segments: 12);
        }
        pen.In(Dark).Tube(0.05f, [.. Enumerable.Range(-3, 7).Select(static i => MathF.SinCos(i * 0.2f) is var way ? new Vector3(-2.28f + 0.55f * way.Sin, 1.42f + 0.12f * MathF.Abs(i) / 3, -0.28f - 0.62f * way.Cos) : default)]);
        foreach (var x in new[] { -2.72f, -1.8f })
            pen.In(Blush).Ball(new(x, 1.5f, -0.62f), 0.13f, segments: 8);
    }

    /// <param name="pen">In its middle, with y towards whoever looks at it.</param>
    static void DrawShell(Pen pen)
    {
        const float Radius = 1.5f, Thick = 0.75f;
        pen.At(Matrix4x4.CreateScale(Radius, Thick, Radius)).In(Shell).Ball(default, 1, segments: 48);
        pen.In(Cream).Taper(0.07f, 0.15f, 6, [.. from step in Enumerable.Range(0, 24) let far = 0.05f + 0.05f * step let way = MathF.SinCos(step * 0.62f)
                                                select new Vector3(far * way.Cos, Thick * MathF.Sqrt(1 - far * far / (Radius * Radius)), far * way.Sin)]);
    }
}

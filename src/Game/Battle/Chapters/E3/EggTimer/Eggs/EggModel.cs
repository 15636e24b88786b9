namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>A breakfast egg in its cup, with room for a tank, which looks out by a hole. It has cracks, which are seen when somebody wants out.</summary>
sealed class EggModel : Model
{
    /// <summary>Metres.</summary>
    public const float Radius = 1.6f, Height = 3.5f;

    static readonly Paint Shell = new(0xFFF6E6, 0.3f, glow: 0.4f), Cup = new(0xFFB52E, 0.35f, glow: 0.3f), Crack = new(0x6A4630, 0.1f), Dark = new(0x2E2024, 0),
        Red = new(0xD8342A, 0.4f), White = new(0xFFFDF4, 0.5f), Black = new(0x241C20, 0.6f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.8f, Darkest = 0.7f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Cup).Lathe(36, (1.3f, 0), (1.3f, 0.2f), (0.7f, 0.45f), (1.3f, 0.7f), (1.8f, 1.2f), (1.95f, 1.85f), (1.75f, 1.85f), (1.4f, 1.4f));
        pen = pen.At(0, 0.6f, 0);
        pen.In(Shell).Lathe(36, [.. Enumerable.Range(0, 21).Select(static i => Side(i / 20f))]);
        DrawGuest(pen.At(new(0, Height * 0.8f, -Radius * 0.52f), turn: new(-36, 0, 0), scale: 1.25f));
        var cracks = pen.Piece("cracks", baking: Baking with { Darkens = false });
        for (var ring = 0; ring < 2; ring++)
            cracks.In(Crack).Tube(0.05f, [.. Enumerable.Range(0, 19).Select(i => OnShell(0.5f + 0.14f * ring + (i % 2 == 0 ? 0.045f : -0.045f), i * (ring == 0 ? 20 : 11) - 190))]);
    }

    /// <summary>One sees his eyes, and that he is red.</summary>
    /// <param name="pen">In the hole, and up is out of it.</param>
    static void DrawGuest(Pen pen)
    {
        const int Teeth = 9;
        pen.In(Dark).Plate([.. from tooth in Enumerable.Range(0, 2 * Teeth) select MathF.SinCos(-MathF.PI * tooth / Teeth) into way select new Vector2(way.Cos, way.Sin) * 0.76f], 0, 0.16f, 0);
        pen.In(Red).Dome(new(0, 0.12f, -0.1f), 0.62f, squash: 0.6f, segments: 18);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Ball(new(side * 0.29f, 0.42f, 0.1f), 0.31f, segments: 18);
            pen.In(Black).Ball(new(side * 0.26f, 0.6f, 0.04f), 0.15f);
        }
    }

    /// <param name="part">From its foot, 0, to its tip, 1.</param>
    static (float Radius, float Height) Side(float part)
    {
        var (sine, cosine) = MathF.SinCos(part * MathF.PI);
        return (Radius * sine * (1 + 0.16f * cosine), Height * (1 - cosine) / 2 - 0.05f);
    }

    static Vector3 OnShell(float part, float degrees)
    {
        var ((radius, height), (sine, cosine)) = (Side(part), MathF.SinCos(float.DegreesToRadians(degrees)));
        return new(radius * sine, height, radius * cosine);
    }
}

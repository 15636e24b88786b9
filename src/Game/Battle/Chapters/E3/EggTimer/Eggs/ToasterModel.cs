namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>A toaster that looks up to whoever looks at it, and two slices of toast that look out of it. The nearer they are to being done, the more it glows.</summary>
sealed class ToasterModel : Model
{
    /// <summary>Metres.</summary>
    public static readonly Vector3 Size = new(4.8f, 2.7f, 2.8f);

    /// <summary>How high the middle of the toast is, in metres: when it is in, and when it is out.</summary>
    public const float In = 1.35f, Out = 2.95f;

    static readonly Paint Enamel = new(0x62C6B4, 0.35f, glow: 0.2f), Chrome = new(0xC4CDD6, 0.6f), Slot = new(0x2A2A30, 0.1f), Wire = new(0xFF7A2A, 0.1f, glow: 0.9f), Knob = new(0xF2B63C, 0.3f),
        Crust = new(0xC97A38, 0.05f, glow: 0.1f), Crumb = new(0xFFD890, 0.03f, glow: 0.4f), White = new(0xFFFFFF, 0.5f, glow: 0.3f), Black = new(0x2A2230, 0.5f), Blush = new(0xF59A8A, 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 0.8f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Chrome).Box(0, 0.12f, 0, Size.X + 0.12f, 0.24f, Size.Z + 0.12f, 0.08f);
        pen.In(Enamel).Box(0, Size.Y / 2 + 0.1f, 0, Size.X, Size.Y - 0.2f, Size.Z, 0.5f, topWidth: 0.92f, topDepth: 0.8f);
        pen.In(Chrome).Box(0, Size.Y - 0.02f, 0, Size.X * 0.8f, 0.1f, Size.Z * 0.66f, 0.04f);
        DrawFace(pen.Along(new(0, Size.Y * 0.52f, -Size.Z * 0.46f), new(0, 0.14f, -1)));
        for (var i = 0; i < 2; i++)
        {
            var z = (i - 0.5f) * 0.95f;
            pen.In(Slot).Box(0, Size.Y + 0.01f, z, 3.3f, 0.08f, 0.52f, 0.02f);
            DrawToast(pen.Piece($"toast {i}", at: new(0, In, z)));
        }
        var wires = pen.Piece("wires");
        foreach (var z in (ReadOnlySpan<float>)[-0.78f, -0.18f, 0.18f, 0.78f])
            wires.In(Wire).Box(0, Size.Y + 0.05f, z, 3.2f, 0.05f, 0.07f, 0.01f);
        var lever = pen.Piece("lever", at: new(Size.X / 2, 0.7f, 0));
        lever.In(Knob).Box(0.22f, 0, 0, 0.6f, 0.3f, 0.8f, 0.1f);
    }

    /// <param name="pen">On its front, with y towards the viewer.</param>
    static void DrawFace(Pen pen)
    {
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(White).Dome(new(side * 0.85f, 0, 0.3f), 0.66f, squash: 0.5f, segments: 28);
            pen.In(Black).Dome(new(side * 0.8f - 0.16f, 0.2f, 0.22f), 0.36f, squash: 0.5f, segments: 20);
            pen.In(White).Dome(new(side * 0.8f - 0.26f, 0.36f, 0.36f), 0.11f, squash: 0.5f, segments: 8);
            pen.In(Blush).Dome(new(side * 1.72f, 0, -0.25f), 0.3f, squash: 0.2f, segments: 16);
        }
        pen.In(Black).Tube(0.08f, [.. Enumerable.Range(-4, 9).Select(static i => MathF.SinCos(i * 0.28f) is var way ? new Vector3(0.5f * way.Sin, 0.04f, -0.15f - 0.45f * way.Cos) : default)]);
    }

    static void DrawToast(Pen pen)
    {
        Vector2[] slice = [new(-1.35f, -1.2f), new(1.35f, -1.2f), new(1.6f, 0.7f), new(1.35f, 1.15f), new(0.8f, 1.3f), new(-0.8f, 1.3f), new(-1.35f, 1.15f), new(-1.6f, 0.7f)];
        pen.In(Crust).Convex(0.06f, slice.SelectMany(static point => new Vector3[] { new(point, -0.17f), new(point, 0.17f) }));
        pen.In(Crumb).Convex(0.04f, slice.SelectMany(static point => new Vector3[] { new(point * 0.84f, -0.2f), new(point * 0.84f, 0.2f) }));
    }
}

namespace Game.Battle.Arenas.Bathtub;

/// <summary>A rubber duck in its true size sits in the foam, and has made itself a crown of it. It leans back, so that one sees all of it from above, and looks against z.</summary>
sealed class BathDuckModel : Model
{
    /// <summary>What it fills, in metres.</summary>
    public static readonly Vector3 Size = new(8.8f, 3.3f, 5.9f);

    /// <summary>The middle of its head, seen from its body, and how far that reaches from there, in metres.</summary>
    public static readonly Vector3 Neck = new(0, 4.3f, -0.2f), Skull = new(2.55f, 2.35f, 2.2f);

    static readonly Color Breast = Color.Hex(0xFFEB8A);
    static readonly Paint Rubber = new(0xFFCF1F, 0.45f, glow: 0.14f), Beak = new(0xFF7A22, 0.45f, glow: 0.14f), Throat = new(0xA3243A, 0.1f), Tongue = new(0xFF8A94, 0.15f, glow: 0.15f),
        Blush = new(0xFF9A5C, 0.1f, glow: 0.15f), White = new(0xFFFFFF, 0.4f, glow: 0.3f), Black = new(0x241C2C, 0.6f),
        Foam = new(0xFFFFFF, 0.1f, glow: 0.28f), Froth = new(0xDDF6FF, 0.1f, glow: 0.25f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.62f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        DrawFoam(pen);
        pen = pen.At(new(0, 0.9f, -0.9f), turn: new(46, 0, 0), scale: 0.95f);
        DrawBody(pen);
        var head = pen.At(Neck, turn: new(0, 12, -5));
        DrawHead(head);
        DrawCrown(head.At(0.1f, 2, 0));
    }

    /// <summary>With its wings up.</summary>
    public static void DrawBody(Pen pen)
    {
        pen.In(Rubber).Shaded(static (place, color) => place.Z < 0 ? Color.Lerp(color, Breast, Ease.Between(2.2f, 0.8f, new Vector2(place.X, place.Y - 0.6f).Length())) : color)
            .Egg(new(0, 0.9f, 0.4f), new(3.1f, 2.3f, 2.3f), segments: 40);
        pen.OnBothSides(static side => side.At(new(3, 1.5f, 0), turn: new(0, 0, -32)).In(Rubber).Bolster(24, (new(-0.3f, -0.3f, 0), 0.8f), (new(0.1f, 0.7f, 0), 0.85f), (new(0.4f, 1.9f, 0), 0.4f)));
    }

    /// <param name="pen">In its middle. It laughs, and looks against z.</param>
    public static void DrawHead(Pen pen)
    {
        pen.In(Rubber).Egg(default, Skull, segments: 42);
        pen.In(Throat).Egg(new(0, -0.85f, -2), new(0.95f, 0.62f, 0.5f), segments: 28);
        pen.In(Tongue).Egg(new(0, -1.1f, -2.3f), new(0.55f, 0.3f, 0.3f), segments: 20);
        pen.In(Beak).Bolster(16, (new(-0.95f, -0.85f, -1.9f), 0.2f), (new(-0.6f, -1.4f, -2.15f), 0.27f), (new(0, -1.6f, -2.3f), 0.3f),
            (new(0.6f, -1.4f, -2.15f), 0.27f), (new(0.95f, -0.85f, -1.9f), 0.2f));
        pen.In(Beak).Bolster(24, (new(-1.35f, -0.2f, -1.85f), 0.26f), (new(-0.6f, -0.45f, -2.35f), 0.48f), (new(0, -0.4f, -2.6f), 0.56f),
            (new(0.6f, -0.45f, -2.35f), 0.48f), (new(1.35f, -0.2f, -1.85f), 0.26f));
        foreach (var side in new[] { -1, 1 })
        {
            var eye = pen.At(side * 1.02f, 0.75f, -1.62f);
            eye.In(White).Egg(default, new(0.82f, 0.95f, 0.6f), segments: 32);
            eye.In(Black).Egg(new(-0.14f, -0.02f, -0.3f), new(0.56f, 0.68f, 0.42f), segments: 28); // at the tanks
            eye.In(White).Ball(new(-0.32f, 0.3f, -0.66f), 0.19f, segments: 14);
            pen.In(Blush).Egg(new(side * 1.85f, -0.35f, -1.42f), new(0.48f, 0.34f, 0.2f), segments: 20);
        }
    }

    /// <summary>Whipped up to a point.</summary>
    static void DrawCrown(Pen pen)
    {
        foreach (var (count, away, up) in new[] { (8, 1.35f, 0), (5, 0.7f, 0.75f) })
            for (var i = 0; i < count; i++)
                if (MathF.SinCos(MathF.Tau * (i + 0.25f) / count) is { Sin: < 0.6f } way) // nobody sees it from behind
                    pen.In(i % 3 == 1 ? Froth : Foam).Ball(new(away * way.Cos, up, away * way.Sin), 0.72f, segments: 22);
        pen.In(Foam).Bolster(18, (new(0, 1.1f, 0), 0.7f), (new(0.05f, 1.9f, 0), 0.4f), (new(0.4f, 2.3f, 0), 0.16f));
    }

    /// <summary>Heaps around it, on the water.</summary>
    static void DrawFoam(Pen pen)
    {
        const int Heaps = 15;
        for (var i = 0; i < Heaps; i++)
            if (MathF.SinCos(MathF.Tau * i / Heaps) is { Sin: < 0.7f } way && 0.7f + 0.5f * Noise.Pick(i, 7) is var radius)
                pen.In(i % 3 == 1 ? Froth : Foam).Egg(new(3.5f * way.Cos, 0.45f, 2.3f * way.Sin - 0.4f), new(radius * 1.15f, radius, radius * 1.15f), segments: 26);
    }
}

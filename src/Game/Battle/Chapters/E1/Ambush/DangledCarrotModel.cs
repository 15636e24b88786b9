namespace Game.Battle.Chapters.E1;

/// <summary>A carrot as long as a tank, on a fishing rod. All of it leans back as far as the camera of a battle looks down: on its pen one sees it from the front.</summary>
sealed class DangledCarrotModel : Model
{
    /// <summary>The piece that swings from the tip of the rod.</summary>
    public const string Line = "line";

    static readonly Paint Bamboo = new(0x9A4F22, 0.2f, glow: 0.1f), Thread = new(0x5A3218, 0), Skin = new(0xFF8A1C, 0.15f, glow: 0.3f),
        Crease = new(0xE5700C, 0, glow: 0.25f), Leaf = new(0x35B83A, 0.05f, glow: 0.22f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        pen = pen.At(new(-0.18f, 3.6f, 6), turn: new(65, 0, 0));
        pen.In(Bamboo).Bolster(12, (new(5.55f, -4.1f, -1.7f), 0.2f), (new(5.2f, -3.35f, -1.6f), 0.19f), (new(4.3f, -1.7f, -1.3f), 0.17f),
            (new(3, -0.5f, -0.9f), 0.14f), (new(1.5f, 0.05f, -0.4f), 0.11f), (default, 0.09f));
        var line = pen.Piece(Line);
        line.In(Thread).Rod(new(0, 0.05f, 0), new(0, -0.8f, 0), 0.06f);
        DrawCarrot(line.At(new(0, -1.4f, 0), scale: 1.12f));
    }

    /// <summary>Its leaves are above the pen, and all else below.</summary>
    static void DrawCarrot(Pen pen)
    {
        pen.In(Skin).Lathe(26, static (_, height) => 1 - 0.05f * MathF.Max(0, MathF.Sin(height * 11)),
            (0, -2.55f), (0.12f, -2.5f), (0.3f, -2.05f), (0.52f, -1.45f), (0.72f, -0.85f), (0.82f, -0.35f), (0.76f, -0.05f), (0.48f, 0.1f), (0, 0.14f));
        foreach (var (height, radius, left, right) in new[] { (-0.55f, 0.79f, -0.9f, -0.2f), (-1.05f, 0.66f, 0.15f, 0.85f), (-1.6f, 0.48f, -0.85f, 0) })
            pen.At(new(0, height, 0), scale: radius).In(Crease).Tube(0.07f,
                [.. Enumerable.Range(0, 5).Select(step => float.Lerp(left, right, step / 4f)).Select(static x => new Vector3(x, 0, -MathF.Sqrt(1 - x * x)))]);
        foreach (var x in new[] { -0.62f, 0, 0.62f })
            pen.In(Leaf).Bolster(12, (default, 0.14f), (new(x, 0.55f, -0.1f), 0.3f), (new(1.5f * x, 1 - 0.3f * MathF.Abs(x), 0), 0.14f));
    }
}

namespace Game.Battle.Chapters.E5;

/// <summary>Two strips of tape across a tank, with what is printed on them for whoever packs toys: take care.</summary>
sealed class BandsModel : Model
{
    /// <summary>Also of what remains of it.</summary>
    public static readonly Paint Tape = new(0x22C3B8, 0.35f, glow: 0.15f);

    /// <summary>Metres: over most that come out of the factory.</summary>
    const float Width = 1.7f, Height = 1.25f, Length = 2.3f, Breadth = 0.34f;

    static readonly Paint Print = new(0xFFFDF0, 0.2f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.8f };

    protected override void Draw(Pen pen)
    {
        DrawBand(pen, Width, turn: 0);
        DrawBand(pen, Length, turn: 90);
    }

    static void DrawBand(Pen pen, float length, float turn)
    {
        var band = pen.At(new(0, 0.25f, 0), turn: new(0, turn, 0));
        band.In(Tape).Box(0, Height - 0.25f, 0, length, 0.03f, Breadth, 0);
        foreach (var side in new[] { -1, 1 })
            band.In(Tape).Box(side * length / 2, (Height - 0.25f) / 2, 0, 0.03f, Height - 0.25f, Breadth, 0);
        for (var x = 0.25f - length / 2; x < length / 2; x += 0.45f)
            band.At(new(x, Height - 0.22f, 0), turn: new(0, 35, 0)).In(Print).Box(0, 0, 0, 0.12f, 0.01f, 0.36f, 0);
    }
}

namespace Game.Battle.Arenas.Sofas;

/// <summary>Of plush, twenty metres high. It sits before a film, with glasses for it and a tub of popcorn.</summary>
sealed class RabbitModel : Model
{
    static readonly Paint Fur = new(0xFF86A8, 0), Pale = new(0xFFF6E6, 0), Pink = new(0xEE3F7C, 0), Dark = new(0x3B2A2E, 0.4f), Bow = new(0x1FB5B0, 0),
        Frame = new(0xFFFFFF, 0.2f, glow: 0.1f), Amber = new(0xFFB01E, 0.6f, glow: 0.2f), Blue = new(0x28B4F0, 0.6f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Fur).Bolster(30, (new(0, 3.3f, 0), 3.5f), (new(0, 6, 0), 2.8f));
        pen.In(Bow).Ball(new(0, 7.1f, 3.1f), 0.75f, segments: 20);
        pen.OnBothSides(static side =>
        {
            side.In(Bow).Blob(new(1.55f, 7.2f, 3), new(1.25f, 0.95f, 0.45f), fineness: 3, dents: 0);
            side.In(Fur).Blob(new(3.6f, 1.8f, 5), new(1.7f, 1.6f, 3.4f), fineness: 3, dents: 0);
            side.In(Pink).Blob(new(3.65f, 1.9f, 8.2f), new(0.95f, 0.95f, 0.5f), fineness: 3, dents: 0);
        });
        Popcorn.DrawTub(pen.At(new(-0.3f, 1, 4.6f), scale: 1.65f));
        pen.In(Fur).Bolster(16, (new(-2.4f, 7, 0.4f), 1.3f), (new(-4.4f, 5, 2.6f), 1.25f), (new(-2.7f, 3.6f, 5.6f), 1.3f));
        pen.In(Fur).Bolster(16, (new(2.4f, 7, 0.4f), 1.3f), (new(5, 6.2f, 1.6f), 1.2f), (new(5.3f, 9, 3), 1.3f));
        Popcorn.Draw(pen.At(new(5.1f, 10.4f, 3.5f), scale: 2), seed: 3);
        DrawHead(pen.At(new(0, 8, 0), turn: new(0, 0, 6), scale: 1.15f));
    }

    /// <summary>The pen is at its neck.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Bolster(30, (new(-0.4f, 2.9f, 0.3f), 3.2f), (new(0.4f, 2.9f, 0.3f), 3.2f));
        pen.In(Dark).Blob(new(0, 2.35f, 3.95f), new(0.6f, 0.42f, 0.4f), fineness: 2, dents: 0);
        pen.In(Dark).Blob(new(0, 0.85f, 2.75f), new(0.75f, 0.75f, 0.5f), fineness: 2, dents: 0);
        pen.In(Frame).Box(0, 4.1f, 3.65f, 1, 0.5f, 0.35f, 0.1f);
        pen.OnBothSides(static side =>
        {
            side.In(Fur).Bolster(18, (new(1.5f, 5.4f, 0), 1), (new(2.3f, 7.8f, -0.2f), 1.5f), (new(3.5f, 10.2f, 0), 1));
            side.In(Pink).At(0, 0, 0.85f).Bolster(14, (new(1.7f, 6.1f, 0), 0.5f), (new(2.3f, 7.8f, -0.2f), 0.95f), (new(3.3f, 9.8f, 0), 0.55f));
            side.In(Pale).Blob(new(0.75f, 1.6f, 3.2f), new(0.95f, 0.8f, 0.7f), fineness: 2, dents: 0);
            side.In(Frame).Rod(new(3.1f, 4, 2.9f), new(3.5f, 3.8f, 0), 0.2f);
        });
        DrawGlass(pen, Amber);
        DrawGlass(pen.Mirrored(), Blue);
    }

    /// <summary>The right half of its glasses, and the eye that one sees through it.</summary>
    static void DrawGlass(Pen pen, Paint glass)
    {
        var frame = pen.At(new(1.85f, 4.1f, 3.4f), turn: new(0, 14, 0));
        frame.In(Frame).Box(0, 0, 0, 3.3f, 2.9f, 0.4f, 0.15f);
        frame.In(glass).Box(0, 0, 0.1f, 2.75f, 2.35f, 0.4f, 0.1f);
        frame.In(Dark).Blob(new(-0.2f, -0.05f, 0.3f), new(0.78f, 0.95f, 0.15f), fineness: 2, dents: 0);
        frame.In(Frame).Blob(new(0.05f, 0.35f, 0.43f), new(0.3f, 0.34f, 0.1f), fineness: 2, dents: 0);
    }
}

using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E5;

/// <summary>A sheet of cardboard with four sides that fold up, and a flap on each of them. Drawn, it lies flat.</summary>
sealed class CartonModel : Model
{
    /// <summary>Metres: the width of its floor, and how high its sides are.</summary>
    public const float Width = 2.7f, Height = 1.8f;

    public const int Sides = 4;

    const float Thickness = 0.05f;

    static readonly Paint Card = new(0xFFBE1E, 0.03f, glow: 0.12f), Flap = new(0xFFD248, 0.03f, glow: 0.12f), Tape = new(0xFFFDF6, 0.3f, glow: 0.1f),
        Ink = new(0xFFFDF6, 0, glow: 0.3f), Label = new(0xFFFDF6, 0.05f, glow: 0.2f), Words = new(0x35406E, 0), Stamp = new(0xFF6FA4, 0.05f, glow: 0.2f);

    /// <summary>Its sides have their corners under each other, and would be dark all over.</summary>
    protected override Baking Baking => Baking.Toy with { Darkest = 0.7f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        pen.In(Card).Box(0, -Thickness / 2, 0, Width, Thickness, Width, 0.01f);
        DrawArrow(pen.At(default, scale: 1.7f));
        for (var i = 0; i < Sides; i++)
        {
            var side = pen.At(default, turn: new(0, i * 360f / Sides, 0)).Piece($"side {i}", at: new(0, 0, Width / 2));
            side.In(Card).Box(0, -Thickness / 2, Height / 2, Width - 0.04f, Thickness, Height, 0.01f);
            DrawArrow(side.At(new(0, -Thickness, Height / 2), turn: new(0, 0, 180)));
            var flap = side.Piece($"flap {i}", at: new(0, 0, Height));
            var length = Width / 2 - 0.02f;
            flap.In(Flap).Box(0, -Thickness / 2, length / 2, Width - 0.08f, Thickness, length, 0.01f);
            if (i == 0)
                DrawAddress(flap.At(new(0, -Thickness, length / 2), turn: new(0, 0, 180)));
        }
        var tape = pen.Piece("tape", at: new(0, Height + Thickness, 0));
        tape.In(Tape).Box(0, 0.01f, 0, Width + 0.06f, 0.03f, 0.36f, 0);
        foreach (var end in new[] { -1, 1 })
            tape.In(Tape).Box(end * (Width / 2 + 0.04f), -0.25f, 0, 0.03f, 0.55f, 0.36f, 0);
    }

    /// <summary>This way up, and in here.</summary>
    static void DrawArrow(Pen pen)
    {
        pen.In(Ink).Box(0, 0.005f, -0.3f, 0.5f, 0.01f, 0.8f, 0);
        pen.In(Ink).Plate([new(-0.62f, 0), new(0.62f, 0), new(0, 0.75f)], 0, 0.01f, 0);
    }

    /// <summary>With a stamp: a heart.</summary>
    static void DrawAddress(Pen pen)
    {
        pen.In(Label).Box(0, 0.005f, 0, 2.1f, 0.012f, 1.05f, 0);
        for (var line = 0; line < 3; line++)
            pen.In(Words).Box(-0.4f - 0.08f * line, 0.014f, 0.26f - 0.26f * line, 0.9f - 0.16f * line, 0.01f, 0.1f, 0);
        pen.At(0.55f, 0.014f, 0).In(Stamp).Heart(0.38f, 0.01f);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E7;

/// <summary>Somebody has drawn on the moon how it is done: a spring throws one onto a red head, and from there one bounces onto the next.</summary>
sealed class BounceDrawingModel : Model
{
    /// <summary>How long and how high a leap is, and how wide the lines are, in metres.</summary>
    const float Leap = 4.4f, High = 4.3f, Line = 0.32f;

    /// <summary>Between what is drawn upon each other.</summary>
    const float Layer = 0.015f;

    static readonly Paint Ink = new(0x5A2A86, 0), Red = new(0xE63A2A, 0, glow: 0.15f), Blue = new(0x2C8CF0, 0, glow: 0.15f), White = new(0xFFFFFF, 0, glow: 0.2f);

    protected override Baking Baking => Baking.Mat;
    protected override bool CastsShadow => false;

    protected override void Draw(Pen pen)
    {
        pen = pen.At(0, 0.03f, 0);
        Upright(pen.At(-Leap, 0, 0)).In(Ink).Line(Line, new(-0.9f, -1), new(0.9f, -0.7f), new(-0.9f, -0.3f), new(0.9f, 0), new(-0.9f, 0.4f), new(0.9f, 0.7f));
        for (var leap = 0; leap < 2; leap++)
        {
            DrawLeap(pen.At((leap - 0.5f) * Leap, 0, 1.2f).In(Ink));
            DrawDizzy(pen.At(leap * Leap, 0, 0));
        }
        DrawHappy(pen.At(Leap / 2, Layer, 1.2f + High));
    }

    /// <summary>Dashes, from left to right.</summary>
    static void DrawLeap(Pen pen)
    {
        const int Dashes = 9;
        for (var dash = 0; dash < Dashes; dash++)
            pen.Ribbon(static share => new((share - 0.5f) * Leap, 4 * High * share * (1 - share)), (dash + 0.2f) / Dashes, (dash + 0.8f) / Dashes, Line, steps: 3);
    }

    /// <summary>Somebody has just landed on him.</summary>
    static void DrawDizzy(Pen pen)
    {
        pen.At(Matrix4x4.CreateScale(1.6f, 1, 1.1f)).In(Red).Round(1, square: 2);
        var face = Upright(pen.At(0, Layer, 0)).In(White);
        foreach (var side in new[] { -1, 1 })
            foreach (var slant in new[] { -1, 1 })
                face.Line(0.2f, new(side * 0.6f - 0.28f, 0.25f - 0.28f * slant), new(side * 0.6f + 0.28f, 0.25f + 0.28f * slant));
        face.Line(0.2f, new(-0.55f, -0.6f), new(-0.2f, -0.4f), new(0.2f, -0.62f), new(0.55f, -0.42f));
    }

    /// <summary>Whoever bounces laughs.</summary>
    static void DrawHappy(Pen pen)
    {
        pen.In(White).Round(1.45f, square: 2);
        pen.At(0, Layer, 0).In(Blue).Round(1.25f, square: 2);
        var face = Upright(pen.At(0, 2 * Layer, 0)).In(White);
        foreach (var side in new[] { -1, 1 })
            face.Line(0.34f, new(side * 0.42f, 0.2f), new(side * 0.42f, 0.45f));
        face.Line(0.2f, new(-0.65f, -0.2f), new(-0.4f, -0.55f), new(0, -0.7f), new(0.4f, -0.55f), new(0.65f, -0.2f));
    }

    /// <summary>For lines: what is up in them is ahead on the ground.</summary>
    static Pen Upright(Pen pen) => pen.At(default, turn: new(90, 0, 0));
}

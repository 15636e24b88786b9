namespace Game.Battle.Chapters.E5;

/// <summary>By air mail, and as long as three tanks. It lies flat: one drives over it.</summary>
sealed class LetterModel : Model
{
    /// <summary>Metres.</summary>
    const float Wide = 9, Deep = 5.6f, Edge = 0.42f;

    static readonly Paint Paper = new(0xF7EEDA, 0.03f), Orange = new(0xE88A3A, 0.03f), Teal = new(0x3F8C96, 0.03f), Ink = new(0x4A5A66, 0), Sky = new(0x9ED0C8, 0.03f), Duck = new(0xFFCF33, 0.05f), Beak = new(0xF2702A, 0.05f);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.In(Paper).Box(0, 0.01f, 0, Wide, 0.02f, Deep, 0);
        pen = pen.At(0, 0.024f, 0);
        foreach (var side in new[] { -1, 1 })
        {
            DrawEdge(pen.At(0, 0, side * (Deep - Edge) / 2), Wide);
            DrawEdge(pen.At(new(side * (Wide - Edge) / 2, 0, 0), turn: new(0, 90, 0)), Deep);
        }
        for (var line = 0; line < 3; line++)
            pen.In(Ink).Line(new(-2.6f, 0, -0.1f - 0.7f * line), new(1.6f - 0.8f * line, 0, -0.1f - 0.7f * line), 0.2f);
        DrawStamp(pen.At(2.9f, 0, 1.1f));
        foreach (var radius in new[] { 0.65f, 0.95f })
            pen.In(Ink).Lines(0.08f, [.. Enumerable.Range(0, 21).Select(i => MathF.SinCos(MathF.Tau * i / 20) is var way ? new Vector3(1.3f + radius * way.Cos, 0.01f, 1.1f + radius * way.Sin) : default)]);
    }

    /// <summary>Slanting stripes.</summary>
    static void DrawEdge(Pen pen, float length)
    {
        const float Stripe = 0.5f;
        for (var (at, i) = (Stripe - length / 2, 0); at < length / 2 - Stripe; at += 2 * Stripe, i++)
            pen.In(i % 2 == 0 ? Orange : Teal).Plate([new(at - 0.15f, -Edge / 2), new(at + Stripe - 0.15f, -Edge / 2), new(at + Stripe + 0.15f, Edge / 2), new(at + 0.15f, Edge / 2)], 0, 0.004f, 0);
    }

    static void DrawStamp(Pen pen)
    {
        pen.In(Sky).Box(0, 0, 0, 1.9f, 0.01f, 2.1f, 0);
        pen = pen.At(0, 0.01f, 0);
        pen.In(Duck).Disc(new(-0.1f, 0, -0.35f), Vector3.UnitY, 0.56f, 0.004f, segments: 24);
        pen.In(Duck).Disc(new(0.22f, 0, 0.35f), Vector3.UnitY, 0.36f, 0.004f, segments: 20);
        pen.In(Duck).Plate([new(-0.85f, 0), new(-0.5f, -0.6f), new(-0.1f, -0.1f)], 0, 0.004f, 0);
        pen.In(Beak).Plate([new(0.5f, 0.48f), new(0.85f, 0.3f), new(0.5f, 0.2f)], 0, 0.006f, 0);
        pen.In(Ink).Disc(new(0.3f, 0.005f, 0.45f), Vector3.UnitY, 0.07f, 0.004f, segments: 12);
    }
}

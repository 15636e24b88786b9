/*
 * Lays a flat sheet with a rolled edge, then raises the pen to its surface and strokes a tank in
 * white from there, with Frame and Ring turning sizes into closed lines.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>The plan by which the factory works: a tank from above, and the gun that only comes last.</summary>
sealed class BlueprintModel : Model
{
    /// <summary>Metres.</summary>
    const float Wide = 13, Deep = 7.6f, Line = 0.2f, Above = 0.022f;

    static readonly Paint Paper = new(0x3F6C96, 0.03f), Back = new(0xA9C4CC, 0.03f), White = new(0xE8F2F4, 0);

    protected override Baking Baking => Baking.Toy with { Darkest = 1, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.In(Paper).Box(0, 0.01f, 0, Wide, 0.02f, Deep, 0);
        pen.In(Back).Rod(new(-Wide / 2, 0.42f, -Deep / 2), new(-Wide / 2, 0.42f, Deep / 2), 0.42f, segments: 24); // it would rather be a roll
        // The sheet's top is at 0.02, so 0.022 keeps the lines just clear of it and the two do not
        // flicker.
        pen = pen.At(0, Above, 0).In(White);
        Frame(pen, 0, 0, Wide - 0.7f, Deep - 0.7f);
        var tank = pen.At(-2.4f, 0, 0);
        Frame(tank, 0, 0, 4.6f, 2.4f);
        foreach (var side in new[] { -1.75f, 1.75f })
        {
            Frame(tank, 0, side, 5.4f, 1);
            // Six strokes, from -2.25 to 2.25; the limit of 2.5 leaves room for rounding, so the
            // last is not lost.
            for (var x = -2.25f; x < 2.5f; x += 0.9f)
                tank.Line(new(x, 0, side - 0.5f), new(x, 0, side + 0.5f), Line * 0.7f);
        }
        Ring(tank, 0.85f);
        // Four dashes run from 1.3 to 4.4 and lead to the gun, whose frame begins at 6 - 1.5 =
        // 4.5.
        for (var x = 1.3f; x < 4.2f; x += 0.9f) // there it belongs
            tank.Line(new(x, 0, 0), new(x + 0.4f, 0, 0), Line);
        Frame(tank, 6, 0, 3, 0.7f);
        Frame(tank, 7.2f, 0, 0.6f, 1.2f);
    }

    static void Frame(Pen pen, float x, float z, float wide, float deep)
    {
        var (right, far) = (wide / 2, deep / 2);
        pen.Lines(Line, new(x - right, 0, z - far), new(x + right, 0, z - far), new(x + right, 0, z + far), new(x - right, 0, z + far), new(x - right, 0, z - far));
    }

    /// <summary>
    /// Points 0 and 20 share an angle, which closes the ring.
    /// </summary>
    static void Ring(Pen pen, float radius) =>
        pen.Lines(Line, [.. Enumerable.Range(0, 21).Select(i => MathF.SinCos(MathF.Tau * i / 20) is var way ? new Vector3(way.Cos, 0, way.Sin) * radius : default)]);
}

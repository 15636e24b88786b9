/*
 * Builds a low brass dish with a dial, marks, an eight-pointed star and a needle, stacked upwards
 * in that order. The needle is a piece of its own, because Compass finds it by the name "needle"
 * and turns it apart from the rest. DrawRay makes the points of the star and both ends of the
 * needle.
 */
namespace Game.Battle.Chapters.E5;

/// <summary>As broad as two tanks, and so flat that they drive over it.</summary>
sealed class CompassModel : Model
{
    /// <summary>Of the dial, in metres.</summary>
    const float Radius = 3;

    static readonly Paint Brass = new(0xE0AE4C, 0.5f), Dial = new(0xF7EDD6, 0.1f), Ink = new(0x35505A, 0.05f), Pale = new(0x8FB8AC, 0.05f), North = new(0xF08A2C, 0.3f), South = new(0x35505A, 0.3f);

    protected override Baking Baking => Baking.Toy with { Darkest = 0.8f, Zenith = 0 };

    protected override void Draw(Pen pen)
    {
        pen.In(Brass).Lathe(68, (Radius + 0.6f, 0), (Radius + 0.5f, 0.13f), (Radius + 0.2f, 0.15f));
        pen.In(Brass with { Color = Brass.Color * 0.72f }).Lathe(68, (Radius + 0.2f, 0.15f), (Radius, 0.03f));
        pen.In(Dial).Lathe(68, (Radius + 0.02f, 0.03f), (0, 0.035f));
        pen = pen.At(0, 0.045f, 0);
        // Every sixth mark, at 0, 90, 180 and 270 degrees, is twice as thick and starts at 2.4
        // instead of 2.7.
        for (var i = 0; i < 24; i++)
            pen.At(default, turn: new(0, 15 * i, 0)).In(Ink).Line(new(0, 0, Radius - (i % 6 == 0 ? 0.6f : 0.3f)), new(0, 0, Radius - 0.1f), i % 6 == 0 ? 0.16f : 0.08f);
        for (var i = 1; i < 8; i += 2)
            DrawRay(pen.At(default, turn: new(0, 45 * i, 0)), 1.3f, 0.3f, Pale, Ink);
        // Raised by 0.004, so that the long rays cover the short ones where they overlap.
        for (var i = 0; i < 8; i += 2)
            DrawRay(pen.At(new(0, 0.004f, 0), turn: new(0, 45 * i, 0)), 2.2f, 0.42f, Pale, Ink);

        var needle = pen.Piece("needle", at: new(0, 0.12f, 0));
        // Compass aims the needle's z at the magnet, so the end that is to point there must lie
        // along z.
        DrawRay(needle, 2.6f, 0.4f, North, North with { Color = North.Color * 0.8f });
        DrawRay(needle.At(default, turn: new(0, 180, 0)), 2.6f, 0.4f, South, South with { Color = South.Color * 0.8f });
        needle.In(Brass).Dome(default, 0.34f, squash: 0.5f);
    }

    /// <summary>Of a star: half of it lies in the light.</summary>
    static void DrawRay(Pen pen, float length, float half, Paint light, Paint dark)
    {
        foreach (var (side, paint) in new[] { (-1, light), (1, dark) })
        {
            var way = pen.In(paint);
            var (middle, tip, aside) = (way.Corner(default, Vector3.UnitY), way.Corner(new(0, 0, length), Vector3.UnitY), way.Corner(new(side * half, 0, half), Vector3.UnitY));
            // The halves mirror each other, so the order of corners is swapped to keep both facing
            // the same way.
            if (side > 0)
                way.Triangle(middle, aside, tip);
            else
                way.Triangle(middle, tip, aside);
        }
    }
}

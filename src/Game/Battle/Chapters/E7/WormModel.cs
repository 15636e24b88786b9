/*
 * Draws a wedge of cheese with a worm that goes in at one hole of its top and comes out of
 * another. Draw places four parts: the cheese stands on the floor, tail and neck begin on its top
 * at Size.Y, and the head sits on the end of the neck. The methods share only Size and the paints,
 * and places are repeated as numbers, so parts that touch must be moved together.
 */
namespace Game.Battle.Chapters.E7;

/// <summary>What goes into a hole here comes out of another one: a worm in a piece of cheese has just found that out. It looks at its own tail.</summary>
sealed class WormModel : Model
{
    /// <summary>Of the piece of cheese, in metres.</summary>
    public static readonly Vector3 Size = new(8, 3.3f, 5);

    /// <summary>From its tip to its rind, in metres.</summary>
    const float Length = 7.9f;

    static readonly Paint Cheese = new(0xFFD444, 0.1f, glow: 0.1f), Hole = new(0xBE8A1C, 0), Deep = new(0x5A2418, 0), Light = new(0xA4E04A, 0.25f), Dark = new(0x62B83A, 0.25f),
        White = new(0xFFFFFF, 0.4f, glow: 0.2f), Black = new(0x28222C, 0.6f), Pink = new(0xFF86A8, 0.3f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.4f, Zenith = 0.05f };

    protected override void Draw(Pen pen)
    {
        DrawCheese(pen);
        // Tail and neck stand at the x and z of the two large holes in DrawCheese. Move one
        // without the other, and the worm grows out of solid cheese.
        DrawTail(pen.At(-2, Size.Y, -0.5f));
        DrawNeck(pen.At(1.5f, Size.Y, 0.2f));
        // The last ball of the neck ends up at (1.3, Size.Y + 2.58, 1.26), 0.64 from the middle of
        // the head, so its radius of 1.25 just vanishes within 1.9. The turn of 226 degrees points
        // the face to about (-0.72, -0.69) in x and z, roughly towards the tail.
        DrawHead(pen.At(new(1.3f, Size.Y + 2.5f, 1.9f), turn: new(-50, 226, 0)));
    }

    static void DrawCheese(Pen pen)
    {
        // The tip comes first, then nine points of the rind from -18 to 26 degrees: the first is
        // (7.51, -2.44).
        pen.At(-4.2f, 0, -0.3f).In(Cheese).Plate([default, .. from i in Enumerable.Range(0, 9) let way = MathF.SinCos(float.DegreesToRadians(i * 5.5f - 18)) select new Vector2(way.Cos, way.Sin) * Length], 0, Size.Y, 0.15f);
        foreach (var (x, z, radius) in new[] { (-2f, -0.5f, 0.95f), (1.5f, 0.2f, 1.5f) })
        {
            pen.In(Hole).Disc(new(x, Size.Y, z), Vector3.UnitY, radius, 0.02f, segments: 30);
            // Lies 0.02 higher than the rim, which would cover it otherwise. Its radii, 0.82 and
            // 1.29, leave just enough room for the lowest balls of tail and neck, 0.78 and 1.25.
            pen.In(Deep).Disc(new(x, Size.Y + 0.02f, z), Vector3.UnitY, radius * 0.86f, 0.02f, segments: 30);
        }
        foreach (var (x, z, radius) in new[] { (-0.3f, -1, 0.4f), (3, -1.6f, 0.5f), (-0.4f, 0.75f, 0.3f), (3.2f, 1.6f, 0.4f) })
            pen.In(Hole).Disc(new(x, Size.Y, z), Vector3.UnitY, radius, 0.015f, segments: 20);
        // These 18 degrees belong to the -18 at which the rind begins; change both, or the holes
        // leave the cut.
        var front = pen.At(new(-4.2f, 0, -0.3f), turn: new(0, 18, 0)); // its x goes along the cut
        foreach (var (x, y, radius) in new[] { (2.1f, 2, 0.6f), (3.7f, 1.2f, 0.7f), (5.4f, 2.1f, 0.8f), (6.9f, 1.2f, 0.6f) })
            front.In(Hole).Disc(new(x, y, 0), -Vector3.UnitZ, radius, 0.015f, segments: 20);
    }

    static void DrawNeck(Pen pen)
    {
        for (var i = 0; i < 5; i++)
            pen.In(i % 2 == 0 ? Dark : Light).Ball(new(-0.05f * i, 0.1f + 0.62f * i, 0.1f + 0.06f * i * i), 1.25f, segments: 26);
    }

    static void DrawTail(Pen pen)
    {
        for (var i = 0; i < 5; i++)
            pen.In(i % 2 == 0 ? Dark : Light).Ball(new(0.4f * MathF.Sin(i * 0.7f), 0.45f * i, 0.1f + 0.3f * i), 0.78f - 0.12f * i, segments: 20);
    }

    /// <summary>It looks along z, and is startled.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Light).Egg(default, new(1.9f), segments: 40);
        pen.In(Black).Ball(new(0, -0.72f, 1.52f), 0.42f, segments: 20);
        pen.In(Pink).Ball(new(0, -0.88f, 1.68f), 0.27f, segments: 14);
        foreach (var side in new[] { -1, 1 })
        {
            // The direction is not multiplied by side, so both eyes look the same way instead of
            // apart.
            var eye = pen.Along(new(side * 0.72f, 0.42f, 1.4f), new(0.3f, 0, 1));
            eye.In(White).Ball(default, 0.72f, segments: 32);
            eye.In(Black).Dome(default, 0.75f, latitude: 60, segments: 28);
            pen.In(Pink).Ball(new(side * 1.3f, -0.5f, 1.2f), 0.3f, segments: 14);
            pen.In(Dark).Taper(0.13f, 0.1f, 8, new(side * 0.6f, 1.6f, 0.4f), new(side * 0.75f, 2.3f, 0.3f), new(side * 1, 2.8f, 0.3f));
            pen.In(Pink).Ball(new(side * 1.03f, 2.9f, 0.3f), 0.38f, segments: 16);
        }
    }
}

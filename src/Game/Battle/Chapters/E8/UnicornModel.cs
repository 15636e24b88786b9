/*
 * Builds a seated toy out of overlapping solids, from fixed numbers alone. Draw sets one frame for
 * all of her, puts tail and hind legs straight into it, and hands a frame that leans further to
 * DrawBody, which in turn makes those for DrawFork and DrawHead. So each coordinate counts from
 * the nearest frame, and to move a frame moves all that is drawn in it.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E8;

/// <summary>A unicorn of plush who has brought her fork for the cake, and is about to begin on it: all colours are in her mane and her tail. She leans back, for one looks down on her.</summary>
sealed class UnicornModel : Model
{
    /// <summary>Without her fork and her tail, in metres.</summary>
    public static readonly Vector3 Size = new(6.2f, 4.5f, 7.5f);

    /// <summary>Degrees: of her body, and all of her, with her legs in the air.</summary>
    const float Lean = 42, Tilt = 20;

    static readonly Paint Plush = new(0xFFFFFF, 0.02f, glow: 0.16f), Rose = new(0xFFB4CC, 0.05f, glow: 0.14f), Blush = new(0xFFDCE6, 0.05f, glow: 0.16f), Deep = new(0xE0608C, 0.1f), Gold = new(0xFFC42E, 0.5f, glow: 0.2f), Mouth = new(0x8A2A44, 0.1f), Tongue = new(0xFF6E90, 0.25f),
        Violet = new(0x7E48E8, 0.6f, glow: 0.15f);
    /// <summary>
    /// Tail, mane and fringe pick from these by index. DrawHead takes i + 3 and 5 - 2 * i with i up
    /// to 2, so fewer than six colours would run off the end.
    /// </summary>
    static readonly Paint[] Rainbow = [.. new uint[] { 0x9A5CF0, 0x3C9CF4, 0x38CC8C, 0xFFD83C, 0xFF9030, 0xFF4C6A }.Select(static rgb => new Paint(rgb, 0.05f, glow: 0.12f))];

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        // The scale counts for all that follows, but Size is written by hand and does not follow
        // it.
        var unicorn = pen.At(new(0, 0.3f, 0.25f), turn: new(-Tilt, 180, 0), scale: 1.08f);
        for (var i = 0; i < Rainbow.Length; i++)
            unicorn.In(Rainbow[i]).Bolster(10, (new(1, 0.4f, -0.3f), 0.16f), (new(1.7f, 0.4f, -0.5f + 0.2f * i), 0.2f), (new(2 + 0.14f * i, 0.5f, 0.6f + 0.08f * i), 0.22f), (new(1.8f + 0.2f * i, 0.45f, 1.9f - 0.1f * i), 0.08f));
        unicorn.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(18, (new(0.75f, 0.66f, 0.2f), 0.7f), (new(0.95f, 0.66f, 1.5f), 0.58f));
            // The hoof's profile is open at y = 0 and closes at 0.54, so it has to start within
            // the end of the leg, which fills the opening.
            DrawHoof(side.Along(new(0.98f, 0.72f, 1.6f), new(0.1f, 0.4f, 1)), 0.66f);
        });
        // Tilt is in this frame already: her body leans by 62 degrees in sum, her legs by 20.
        DrawBody(unicorn.At(new(0, 0.6f, 0), turn: new(-Lean, 0, 0)));
    }

    /// <summary>Its sole looks along y.</summary>
    static void DrawHoof(Pen pen, float radius) =>
        pen.In(Gold).Lathe(28, (radius * 0.86f, 0), (radius * 1.04f, 0.42f), (radius * 0.94f, 0.54f), (0, 0.54f));

    static void DrawBody(Pen pen)
    {
        pen.In(Plush).Egg(new(0, 1, 0), new(1.5f, 1.65f, 1.25f));
        pen.In(Rose).Egg(new(0, 0.85f, 0.42f), new(1, 1.1f, 0.96f));
        pen.In(Plush).Bolster(16, (new(1, 1.9f, 0.3f), 0.5f), (new(1.7f, 1.2f, 1), 0.5f), (new(1, 0.8f, 1.5f), 0.46f));
        DrawHoof(pen.Along(new(1, 0.8f, 1.5f), new(-0.8f, -0.1f, 0.5f)), 0.5f);
        pen.In(Plush).Bolster(16, (new(-1, 1.9f, 0.3f), 0.5f), (new(-2.1f, 1.8f, 1.3f), 0.5f), (new(-2.5f, 2.5f, 2.1f), 0.46f));
        DrawHoof(pen.Along(new(-2.5f, 2.5f, 2.1f), new(-0.2f, 0.7f, 0.7f)), 0.52f);
        // It hangs on her body, not on the hoof, so whoever moves the arm has to move it too.
        DrawFork(pen.At(new(-3.1f, 2.2f, 3.1f), turn: new(0, 0, 128), scale: 1.1f));
        DrawHead(pen.At(new(0, 2.35f, 0.2f), turn: new(-12, -26, 7)));
    }

    /// <param name="pen">Where she holds it; its prongs are along y.</param>
    static void DrawFork(Pen pen)
    {
        pen.In(Violet).Taper(0.22f, 0.13f, 12, new(0, -0.4f, 0), new(0, 1.3f, 0));
        pen.In(Violet).Bolster(12, (new(-0.4f, 1.5f, 0), 0.18f), (new(0.4f, 1.5f, 0), 0.18f));
        for (var prong = -1; prong <= 1; prong++)
            pen.In(Violet).Taper(0.16f, 0.08f, 10, new(0.45f * prong, 1.5f, 0), new(0.45f * prong, 2.7f, 0));
    }

    static void DrawHead(Pen pen)
    {
        for (var i = 0; i < Rainbow.Length; i++)
        {
            // Each lock lies 0.22 further out than the last, less than its thickness of 0.38, so
            // no gap opens between them. The first ends at -35 degrees, the sixth at -65.
            DrawLock(pen.In(Rainbow[i]), 1.35f + 0.22f * i, from: 120, to: -35 - 6 * i);
            if (i < 3)
                DrawLock(pen.In(Rainbow[i + 3]), 1.4f + 0.22f * i, from: 110, to: 205);
        }
        pen.In(Plush).Egg(new(0, 1.15f, 0), new(1.45f, 1.4f, 1.25f), segments: 44);
        pen.In(Blush).Egg(new(0, 0.46f, 0.85f), new(0.92f, 0.68f, 0.85f), segments: 40);
        // Shows only where it sticks out of the muzzle: at this height that ends near z 1.61, the
        // mouth at 1.74.
        pen.In(Mouth).Egg(new(0, 0.16f, 1.24f), new(0.6f, 0.4f, 0.5f), segments: 24);
        pen.In(Tongue).Egg(new(0, -0.02f, 1.5f), new(0.34f, 0.2f, 0.26f), segments: 20);
        DrawHorn(pen.Along(new(0, 2.2f, 0.5f), new(0, 1, 0.3f)));
        for (var i = 0; i < 3; i++)
            pen.In(Rainbow[5 - 2 * i]).Bolster(12, (new(0.1f, 2.5f, 0.25f), 0.2f), (new(-0.3f + 0.35f * i, 2.3f, 0.85f), 0.24f), (new(-0.7f + 0.5f * i, 1.85f - 0.1f * (i % 2), 1.15f), 0.08f));
        pen.OnBothSides(static side =>
        {
            side.In(Deep).Egg(new(0.3f, 0.74f, 1.57f), new(0.1f, 0.13f, 0.08f), segments: 14);
            var ear = side.At(new(1, 2.45f, 0.1f), turn: new(0, 0, -20));
            ear.In(Plush).Egg(new(0, 0.3f, 0), new(0.42f, 0.8f, 0.3f));
            ear.In(Rose).Egg(new(0, 0.28f, 0.18f), new(0.25f, 0.56f, 0.18f), segments: 20);
            side.Along(new(0.76f, 1.32f, 0.84f), new(0.08f, 0.1f, 1)).Eye(0.6f);
        });
    }

    /// <summary>Of her mane, around her head.</summary>
    /// <param name="from">Degrees from the right.</param>
    /// <param name="to"><inheritdoc cref="DrawLock" path="/param[@name='from']"/></param>
    static void DrawLock(Pen pen, float radius, float from, float to)
    {
        const int Places = 6;
        pen.Bolster(10, [.. Enumerable.Range(0, Places + 1).Select(i =>
        {
            // Without the cast, i / Places would be 0 up to the last point. From 120 to -35, i = 3
            // gives 42.5 degrees.
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, (float)i / Places)));
            return (new Vector3(radius * cosine, 1.1f + radius * sine, -0.35f), i == Places ? 0.08f : 0.19f);
        })]);
    }

    /// <summary>A band of light winds up around it.</summary>
    static void DrawHorn(Pen pen)
    {
        const int Rings = 22;
        const float Length = 2.4f, Radius = 0.44f;
        // Adding 7 * y to the angle winds the band once in 2π / 7, about 0.9 m, so some 2.7 times
        // over the length. Where Atan2 jumps by a whole turn the sine stays the same, and no seam
        // shows.
        pen.In(Gold).Shaded(static (place, gold) => MathF.Sin(MathF.Atan2(place.Z, place.X) + 7 * place.Y) > 0.2f ? Color.Lerp(gold, Color.White, 0.6f) : gold)
            .Lathe(32, [.. Enumerable.Range(0, Rings + 1).Select(static i => (Radius * (1 - (float)i / Rings), Length * i / Rings))]);
    }
}

/*
 * Draws the things of a bath with a pen: some fill the place of a wall, others lie around the tub
 * or in its floor. Wall picks brush, bottle or soap and fits it to the size it gets, while
 * AroundTub sets out its things at fixed places. Both end in the same Bottle, and Soap also lies
 * in the Dish. Nothing is kept between calls: the paints are shared and read only, and a seed
 * picks among them by remainder, so it must not be negative.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Bathtub;

/// <summary>What belongs to a bath, in its true size beside a toy.</summary>
static class BathThings
{
    static readonly Paint White = new(0xF6F1E4, 0.3f), Steel = new(0xB4BEC6, 0.5f), Wood = new(0xC99A66, 0.12f), Dark = new(0x35424A, 0.1f);
    static readonly Paint[] Soaps = [new(0xEBA3B3, 0.25f), new(0x9FD3A9, 0.25f), new(0xC7B0E2, 0.25f)];
    static readonly (Paint Body, Paint Label)[] Bottles =
        [(new(0x3F93C6, 0.4f), new(0xF8E9B4, 0.1f)), (new(0xE48A3C, 0.4f), new(0xFDF6E6, 0.1f)), (new(0x5BAA72, 0.4f), new(0xFDF3D6, 0.1f))];

    /// <summary>What stands there in place of a wall: a brush for one of stone, and for one of bricks a bottle, or soap if it is low.</summary>
    public static void Wall(Pen pen, Stuff stuff, Vector3 size, int seed)
    {
        // Whatever is not stone goes by its height, and exactly half a block still gives soap.
        if (stuff == Stuff.Stone)
            Brush(pen, size);
        else if (size.Y > BattleMap.BlockHeight / 2)
            Bottle(pen, size, seed);
        else
            Soap(pen, size, seed);
    }

    /// <summary>It lies on its side.</summary>
    static void Bottle(Pen pen, Vector3 size, int seed)
    {
        // The bottle's own y runs along x once turned. The stretch comes after the turn, so it
        // works on the bottle's own x, which is now upright, and makes it size.Y high. For a size
        // of (4, 2, 2), half is 0.97, the stretch 1 / 0.97, and the length 3.94, which leaves 0.03
        // at each end.
        var half = size.Z / 2 - 0.03f;
        var lying = pen.At(new(0, size.Y / 2, 0), turn: new(0, 0, -90)).At(Matrix4x4.CreateScale(size.Y / 2 / half, 1, 1)).At(0, -size.X / 2 + 0.03f, 0);
        Bottle(lying, half, size.X - 0.06f, Bottles[seed % Bottles.Length]);
    }

    /// <param name="pen">Where its foot stands.</param>
    public static void Bottle(Pen pen, float half, float length, (Paint Body, Paint Label) look)
    {
        // The cap takes 1.25 times the half width: a half of 2.1 and a length of 8 put the
        // shoulder at 5.375. The profiles subtract up to 0.5 from half, so it has to be larger
        // than that.
        var shoulder = length - half * 1.25f;
        pen.In(look.Body).Lathe(32, (0, 0), (half - 0.4f, 0), (half - 0.08f, 0.15f), (half, 0.5f), (half, shoulder - 0.7f),
            (half - 0.1f, shoulder - 0.25f), (half - 0.5f, shoulder));
        // Starts 0.02 below the shoulder with the body's radius there, so that no gap opens
        // between them.
        pen.In(White).Lathe(32, (half - 0.5f, shoulder - 0.02f), (half - 0.22f, shoulder), (half - 0.14f, shoulder + 0.1f),
            (half - 0.2f, length - 0.22f), (half - 0.35f, length - 0.02f), (0, length));
        // With a shoulder below 3.2 the label would be lower than 1, and is left out together with
        // its stripes and bubbles.
        var (low, high) = (1.1f, shoulder - 1.1f);
        if (high - low < 1)
            return;
        pen.In(look.Label).Lathe(32, (half + 0.012f, low), (half + 0.012f, high));
        // The label lies 0.012 outside the body and the stripes 0.02, or they would flicker in one
        // surface. Each stripe stays 0.15 from its end of the label.
        foreach (var edge in new[] { low + 0.15f, high - 0.3f })
            pen.In(look.Body).Lathe(32, (half + 0.02f, edge), (half + 0.02f, edge + 0.15f));
        for (var i = 0; i < 4; i++) // bubbles on the label, all round
            foreach (var (up, aside, radius) in new[] { (0.5f, 0f, 0.5f), (0.28f, 0.42f, 0.26f), (0.74f, 0.36f, 0.18f) })
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.PI / 2 + aside);
                // Bubbles shrink on labels lower than 3: one of 1.875 makes the largest 0.5 *
                // 0.625 = 0.31.
                pen.In(look.Body).Disc(new Vector3(cosine, 0, sine) * (half - 0.02f) + new Vector3(0, float.Lerp(low, high, up), 0), new(cosine, 0, sine),
                    radius * MathF.Min(1, (high - low) / 3), 0.06f, segments: 18);
            }
    }

    public static void Soap(Pen pen, Vector3 size, int seed)
    {
        var paint = Soaps[seed % Soaps.Length];
        // The profile is drawn in a unit size and then stretched. Corners answers 1 along the axes
        // and 1.23 on the diagonals, where a sharp square would have 1.41.
        pen.In(paint).At(Matrix4x4.CreateScale(size.X / 2 - 0.04f, size.Y, size.Z / 2 - 0.04f))
            .Lathe(40, static (angle, _) => Corners(angle), (0.95f, 0), (1, 0.2f), (1, 0.62f), (0.95f, 0.86f), (0.84f, 0.98f), (0.7f, 1), (0, 1));
        var stamp = paint with { Color = paint.Color * 0.86f };
        // The stamp does not grow with the soap. The flat top ends at 0.7 of the half width: for
        // the soap in the dish that is 0.7 * 1.46 = 1.02, just enough for this ring of 0.99.
        pen.In(stamp).At(0, size.Y + 0.01f, 0).Lathe(32, (0.99f, 0), (0.9f, 0));
        for (var i = 0; i < 5; i++) // a flower
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 5);
            pen.In(stamp).At(0.42f * cosine, size.Y + 0.01f, 0.42f * sine).Lathe(16, (0.24f, 0), (0, 0));
        }
        // Its radius is where the petals begin, 0.42 - 0.24 = 0.18, and it lies 0.01 above them.
        pen.In(paint).At(0, size.Y + 0.02f, 0).Lathe(14, (0.18f, 0), (0, 0));
    }

    /// <summary>Makes a square with round corners of a circle.</summary>
    static float Corners(float angle) => MathF.Pow(MathF.Pow(MathF.Abs(MathF.Cos(angle)), 5) + MathF.Pow(MathF.Abs(MathF.Sin(angle)), 5), -0.2f);

    /// <summary>It lies on its back.</summary>
    static void Brush(Pen pen, Vector3 size)
    {
        var back = size.Y * 0.45f;
        pen.In(Wood).Box(new(0, back / 2, 0), new(size.X - 0.08f, back, size.Z - 0.08f), 0.16f);
        pen.In(Wood with { Color = Wood.Color * 0.8f }).Box(new(0, back, 0), new(size.X - 0.4f, 0.05f, size.Z - 0.4f), 0.02f);
        const float Tuft = 0.42f;
        // Only whole tufts count: a side of 4 gives 3.6 / 0.42, thus 8. If there are no columns,
        // the loop does not run, and nothing is divided by zero.
        var (columns, rows) = ((int)((size.X - 0.4f) / Tuft), (int)((size.Z - 0.4f) / Tuft));
        for (var i = 0; i < columns * rows; i++)
        {
            // Counts row by row, centred on the back: 8 columns run from -1.47 to 1.47.
            var foot = new Vector3((i % columns - (columns - 1) / 2f) * Tuft, back, (i / columns - (rows - 1) / 2f) * Tuft);
            var bent = new Vector3(Noise.Pick(i, 1) - 0.5f, 0, Noise.Pick(i, 2) - 0.5f) * 0.16f;
            // The bend moves a tip only sideways. Its height is replaced, so each tuft ends at
            // size.Y.
            pen.In(White).Rod(foot, foot + bent with { Y = size.Y - back }, 0.1f, 0.17f, segments: 7);
        }
    }

    /// <summary>In the middle of the floor, with a cross in it.</summary>
    public static void Drain(Pen pen)
    {
        pen.In(Steel).Lathe(40, (1.75f, 0), (1.7f, 0.05f), (1.35f, 0.035f), (1.28f, 0.005f));
        // Reaches 0.02 under the inner edge of the rim, which hides its border.
        pen.In(Dark).Disc(default, Vector3.UnitY, 1.3f, 0.008f, segments: 32);
        // Three bars through the middle make six spokes, each bar as long as the dark disc is
        // wide.
        for (var i = 0; i < 3; i++)
            pen.At(default, turn: new(0, i * 60, 0)).In(Steel).Box(0, 0.02f, 0, 2.6f, 0.035f, 0.2f, 0.01f);
        pen.In(Steel).Disc(default, Vector3.UnitY, 0.42f, 0.05f, segments: 20);
    }

    /// <summary>Whoever looks past the edge sees how small he is.</summary>
    /// <param name="pen">On the shelf.</param>
    public static void AroundTub(Pen pen)
    {
        var (towel, peach) = (new Vector3(10, 1.8f, 5.2f), Color.Hex(0xF0B7A4));
        // These places are plain numbers, and do not follow a change of the tub's size.
        Bottle(pen.At(39.5f, 0, 9), 2.1f, 8, Bottles[1]);
        Bottle(pen.At(42.5f, 0, 3.4f), 1.7f, 6.2f, Bottles[2]);
        Cup(pen.At(39, 0, -8.5f));
        Dish(pen.At(new(-39.5f, 0, 12), turn: new(0, 24, 0)));
        Towel(pen.At(new(12, 0, 27.5f), turn: new(0, 4, 0)), towel, peach);
        Towel(pen.At(new(-13, 0, -27.5f), turn: new(0, 183, 0)), towel, peach);
        Comb(pen.At(new(-12, 0, 24.6f), turn: new(0, -9, 0)));
        Comb(pen.At(new(13, 0, -24.4f), turn: new(0, 168, 0)));
    }

    /// <summary>Two toothbrushes in a cup.</summary>
    public static void Cup(Pen pen)
    {
        // The profile climbs outside, turns over the rim and goes down inside, which gives the cup
        // a wall and a floor at 0.35.
        pen.In(0x7FC4CE, gloss: 0.4f).Lathe(36, (0, 0), (1.9f, 0), (2.05f, 0.2f), (2.35f, 5.2f), (2.3f, 5.35f), (2.15f, 5.2f), (1.9f, 0.4f), (0, 0.35f));
        pen.In(White).Lathe(36, (2.16f, 1.8f), (2.24f, 3.2f));
        foreach (var (color, turn) in new[] { (0xE4564Au, 20f), (0xF2C33Fu, 205f) })
        {
            // Moved back after the turn, thus along its own z, so that it leans across the cup
            // from one side.
            var brush = pen.At(new(0, 0.4f, 0), turn: new(13, turn, 0)).At(0, 0, -0.9f);
            brush.In(color, gloss: 0.35f).Taper(0.3f, 0.24f, 10, new(0, 0, 0), new(0, 6, 0.05f), new(0, 8.4f, 0));
            brush.In(White).Box(0, 7.7f, 0.42f, 0.5f, 1.5f, 0.5f, 0.05f);
        }
    }

    public static void Dish(Pen pen)
    {
        pen.In(White).At(Matrix4x4.CreateScale(1.5f, 1, 1)).Lathe(40, (0, 0), (2, 0), (2.9f, 0.5f), (3, 0.62f), (2.85f, 0.6f), (2, 0.22f), (0, 0.18f));
        // At 0.25 it clears the dish's inner floor, which rises from 0.18 to 0.22 beneath it.
        Soap(pen.At(0, 0.25f, 0), new(5, 1.5f, 3), seed: 1);
    }

    /// <summary>Folded twice, with two stripes.</summary>
    public static void Towel(Pen pen, Vector3 size, Color cloth)
    {
        const int Folds = 3;
        var high = size.Y / Folds;
        // Upper layers are lighter and shorter. Shift and shortening almost cancel out at one
        // edge, but at the other each layer steps back by 0.09, which shows the folds.
        for (var i = 0; i < Folds; i++)
            pen.In(new Paint(cloth * (0.95f + 0.04f * i), 0)).Box(new(0, (i + 0.5f) * high, 0.04f * i), new(size.X, high, size.Z - 0.1f * i), 0.26f);
        foreach (var aside in new[] { 1.4f, 2.1f })
            pen.In(0xFBF3E4, gloss: 0).Box(aside - size.X / 2, size.Y, 0, 0.42f, 0.05f, size.Z - 0.7f, 0.02f);
    }

    public static void Comb(Pen pen)
    {
        var horn = pen.In(0xC8643C, gloss: 0.4f);
        horn.Box(0, 0.14f, 0.75f, 6.4f, 0.28f, 0.7f, 0.1f);
        // Teeth of 0.16 every 0.3 leave gaps of 0.14, and reach 0.1 into the back.
        for (var i = 0; i < 21; i++)
            horn.Box((i - 10) * 0.3f, 0.12f, -0.3f, 0.16f, 0.2f, 1.6f, 0.04f, topWidth: 0.8f);
    }
}

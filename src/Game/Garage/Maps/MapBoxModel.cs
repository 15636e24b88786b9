namespace Game.Garage.Maps;

/// <summary>
/// A cardboard box for a map, with room for its photo in front. Its "lid" hangs at the back; the pieces "toys" look out of it and "string" ties it up. What the
/// team colour paints tells of which kind the map is. The origin is below the middle of its front, which looks back.
/// </summary>
sealed class MapBoxModel : Model
{
    /// <summary>Metres.</summary>
    public const float Width = 0.8f, Height = 0.56f, Depth = 0.42f;

    const float Wall = 0.024f, Rim = 0.09f;

    static readonly Paint Cardboard = new(0xD9A466, 0.03f), Inside = new(0xA87340, 0.02f), Print = new(0xFFFFFF, 0.08f, team: 1), Twine = new(0xF4E3BD, 0.05f);
    static readonly uint[] Toys = [0xE8452F, 0x3A7BE0, 0xFFC931, 0x4DB35E, 0xF4E9D2, 0xE8782F];

    protected override void Draw(Pen pen)
    {
        pen.In(Inside).Box(0, 0.02f, Depth / 2, Width - 0.01f, 0.03f, Depth - 0.01f, 0);
        foreach (var z in new[] { Wall / 2, Depth - Wall / 2 })
            pen.In(Cardboard).Shaded(Ribs).Box(0, Height / 2, z, Width, Height, Wall, 0.008f);
        foreach (var x in new[] { -1, 1 })
            pen.In(Cardboard).Shaded(Ribs).Box(x * (Width - Wall) / 2, Height / 2, Depth / 2, Wall, Height, Depth - 0.01f, 0.008f);
        pen.In(Print).Box(0, 0.035f, Depth / 2, Width + 0.006f, 0.04f, Depth + 0.006f, 0.004f);
        Heap(pen.Piece("toys"));
        Lid(pen.Piece("lid", new(0, Height, Depth)));
        String(pen.Piece("string").In(Twine));
    }

    /// <summary>Lies from its hinge to the front.</summary>
    static void Lid(Pen pen)
    {
        const float Over = 0.016f;
        pen.In(Cardboard).Shaded(Ribs).Box(0, 0.012f, -Depth / 2, Width + 2 * Over, 0.024f, Depth + Over, 0.008f);
        pen.In(Print).Box(0, 0.012f - Rim / 2, -Depth - Over / 2, Width + 2 * Over, Rim, Over, 0.006f);
        foreach (var x in new[] { -1, 1 })
            pen.In(Print).Box(x * (Width + Over) / 2, 0.012f - Rim / 2, -Depth / 2, Over, Rim, Depth, 0.006f);
    }

    /// <summary>Bricks with studs, thrown in as they came.</summary>
    static void Heap(Pen pen)
    {
        for (var i = 0; i < 11; i++)
        {
            var brick = pen.In(new Paint(Toys[i % Toys.Length], 0.35f))
                .At(new(-0.31f + 0.062f * i, Height - 0.05f + 0.07f * Noise.Pick(i, 1), 0.1f + 0.2f * Noise.Pick(i, 2)),
                    new(50 * Noise.Pick(i, 3) - 25, 360 * Noise.Pick(i, 4), 60 * Noise.Pick(i, 5) - 30));
            brick.Box(0, 0, 0, 0.16f, 0.07f, 0.08f, 0.006f);
            foreach (var x in new[] { -0.04f, 0.04f })
                brick.Disc(new(x, 0.035f, 0), Vector3.UnitY, 0.025f, 0.02f, segments: 10);
        }
    }

    /// <summary>Beside the photo, and a bow on the lid.</summary>
    static void String(Pen pen)
    {
        foreach (var x in new[] { -0.33f, 0.33f })
        {
            pen.Box(x, Height / 2 + 0.02f, -0.026f, 0.022f, Height + 0.05f, 0.014f, 0.005f);
            pen.Box(x, Height + 0.034f, Depth / 2, 0.022f, 0.014f, Depth + 0.06f, 0.005f);
        }
        pen.Box(0, Height + 0.034f, Depth / 2, Width + 0.05f, 0.014f, 0.022f, 0.005f);
        var bow = pen.At(0, Height + 0.05f, Depth / 2);
        bow.Ball(default, 0.03f);
        foreach (var side in new[] { -1, 1 })
            bow.Tube(0.013f, [.. Enumerable.Range(0, 15).Select(i =>
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * i / 14);
                return new Vector3(side * 0.2f * sine, 0.01f + 0.09f * sine * sine + 0.03f * cosine * sine, 0.06f * sine * cosine);
            })]);
    }

    static Color Ribs(Vector3 at, Color paper) => paper * (0.95f + 0.06f * MathF.Sin(at.X * 140) * MathF.Sin(at.X * 31) + 0.05f * Noise.Rough(at * 5));
}

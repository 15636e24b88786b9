/*
 * Builds the small props on the rug from the pen's basic shapes. DrawPlant picks a drawing method
 * by the plant's kind and hands on its seed, which settles colours, dots and turns. The methods
 * share only the fixed paints and colours; the fringe also heeds the pen's detail.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

// What lies about on the rug, in the place of what grows elsewhere.
sealed partial class NurseryModel
{
    static readonly Paint Ivory = new(0xEADFC4, 0.3f), Ink = new(0x4A3B36, 0.3f), Brass = new(0xD9A94A, 0.5f);
    static readonly uint[] Bands = [0xB5564A, 0x5E8C96, 0xC9973E], Wools = [0xB9785E, 0x7D8FA8, 0xC9A45A, 0x9A7FA3], Fringes = [0xE2D2B4, 0xD3BC94, 0xC98A7A];

    /// <summary>Skittles for trees, balls of wool for bushes, dice for boulders, and for thickets the rug's own fringe, which nobody has cut for years.</summary>
    private protected override void DrawPlant(Pen pen, Plant plant)
    {
        if (IsEdge(plant.Place))
            return; // the blocks are there to be read
        switch (plant.Kind)
        {
            case PlantKind.Tree or PlantKind.Pine: DrawSkittle(pen, plant.Seed, isKing: plant.Kind == PlantKind.Pine); break;
            case PlantKind.Bush: DrawWool(pen, plant.Seed); break;
            case PlantKind.Boulder: DrawDie(pen, plant.Seed); break;
            default: DrawFringe(pen, plant.Seed); break;
        }
    }

    static void DrawSkittle(Pen pen, int seed, bool isKing)
    {
        // The remainder picks the colour, so the seed must not be negative, or the index would be
        // too and throw.
        var band = new Paint(Bands[seed % Bands.Length], 0.3f);
        pen.In(Ivory).Lathe(20, (0.3f, 0), (0.42f, 0.22f), (0.47f, 0.6f), (0.4f, 1.05f), (0.23f, 1.42f), (0.2f, 1.56f), (0.29f, 1.74f), (0.31f, 1.9f), (0.22f, 2.1f), (0, 2.18f));
        // A little wider than the body at the same height, 0.478 against 0.47 at 0.6, or the ivory
        // would hide it.
        pen.In(band).Lathe(20, (0.475f, 0.5f), (0.478f, 0.6f), (0.46f, 0.78f));
        pen.In(band).Lathe(20, (0.24f, 1.44f), (0.215f, 1.54f), (0.24f, 1.62f));
        // Only what is higher than 0.2 is waved, so the crown gets five points above a round foot.
        if (isKing)
            pen.At(0, 2, 0).In(Brass).Lathe(20, static (angle, height) => height > 0.2f ? 1 + 0.16f * MathF.Sin(angle * 5) : 1, (0.27f, 0), (0.28f, 0.1f), (0.36f, 0.34f), (0.3f, 0.3f), (0, 0.2f));
    }

    /// <summary>Wound this way and that, with a loose end.</summary>
    static void DrawWool(Pen pen, int seed)
    {
        const float Radius = 0.62f;
        var wool = Color.Hex(Wools[seed % Wools.Length]);
        var ball = pen.At(0, Radius * 0.95f, 0);
        ball.In(new Paint(wool * 0.7f, 0)).Ball(default, Radius * 0.95f, segments: 20);
        for (var skein = 0; skein < 5; skein++)
        {
            var axis = Vector3.Transform(Vector3.UnitY, Space.Turn(skein * 67 + seed * 31, skein * 107, 0));
            for (var thread = -2; thread <= 2; thread++)
            {
                var off = thread * 0.115f;
                // Hoops off the middle shrink to stay on the ball: at 0.23 the radius is the root
                // of 0.3844 - 0.0529, about 0.58. The mask gives a shade from 0 to 3 even for
                // negative sums, as -2 & 3 is 2.
                ball.In(new Paint(wool * (0.9f + 0.05f * ((skein + thread) & 3)), 0)).Hoop(axis * off, axis, MathF.Sqrt(Radius * Radius - off * off), 0.05f, segments: 12);
            }
        }
        pen.In(new Paint(wool, 0)).Tube(0.045f, [.. Enumerable.Range(0, 12).Select(i => new Vector3(0.45f + i * 0.09f, 0.05f, 0.3f * MathF.Sin(i * 0.7f + seed)))]);
    }

    /// <summary>It has come to rest with any number on top.</summary>
    static void DrawDie(Pen pen, int seed)
    {
        const float Side = 1.2f, Spread = 0.3f, Dot = 0.13f;
        var die = pen.At(0, Side / 2, 0);
        die.In(Ivory).Box(default, new(Side), 0.13f);
        // The sides count on from the top and wrap after 6: with 5 on top they show 6, 1, 2 and 3.
        // The bottom lies on the rug and gets no dots.
        var top = 1 + seed % 6;
        (int Number, Vector3 Way)[] faces = [(top, Vector3.UnitY), (1 + top % 6, Vector3.UnitX), (1 + (top + 1) % 6, -Vector3.UnitZ),
            (1 + (top + 2) % 6, -Vector3.UnitX), (1 + (top + 3) % 6, Vector3.UnitZ)];
        foreach (var (number, way) in faces)
            foreach (var (x, z) in DotsOf(number))
                die.Along(way * (Side / 2 - 0.005f), way).In(number == 1 ? new Paint(Bands[0], 0.3f) : Ink)
                    .Disc(new(x * Spread, 0, z * Spread), Vector3.UnitY, number == 1 ? Dot * 1.6f : Dot, 0.02f, segments: 12);
    }

    /// <summary>
    /// An odd number has a dot in the middle, the rest are opposite pairs: 5 is the middle and two
    /// pairs, 6 is three pairs.
    /// </summary>
    static IEnumerable<(int X, int Z)> DotsOf(int number)
    {
        if (number % 2 == 1)
            yield return (0, 0);
        foreach (var (x, z) in new[] { (1, 1), (1, -1), (1, 0) }.Take(number / 2))
        {
            yield return (x, z);
            yield return (-x, -z);
        }
    }

    /// <summary>Fills its cell with strands that are higher than a tank.</summary>
    static void DrawFringe(Pen pen, int seed)
    {
        var row = pen.Detail == 2 ? 5 : 8;
        for (var i = 0; i < row * row; i++)
        {
            // Each strand stands in the middle of its square: with 8 to a row, strand 9 is at
            // -0.3125 of a cell both ways.
            var (x, z) = (((i % row + 0.5f) / row - 0.5f) * Cell, ((i / row + 0.5f) / row - 0.5f) * Cell);
            var (pick, lean) = (Noise.Pick(i, seed), 0.75f * new Vector2(Noise.Pick(seed, i) - 0.5f, Noise.Pick(i, seed, 5) - 0.5f));
            var (foot, high) = (new Vector3(x + lean.X * 0.3f, 0, z + lean.Y * 0.3f), 1.35f + 0.6f * pick);
            // Times 2.99 rather than 3, so that a pick of 1 still gives the last index, 2. The
            // strand brightens from 0.55 at its foot to 1.05 at its tip.
            var strand = pen.In(new Paint(Color.Hex(Fringes[(int)(pick * 2.99f)]), 0, Sway: 0.06f)).Shaded((place, color) => color * (0.55f + 0.5f * Math.Clamp(place.Y / high, 0, 1)));
            strand.Taper(0.17f, 0.12f, 6, foot, foot + new Vector3(lean.X * 0.4f, high * 0.6f, lean.Y * 0.4f), foot + new Vector3(lean.X, high, lean.Y));
            strand.Blob(foot + new Vector3(lean.X, high, lean.Y), new(0.19f, 0.15f, 0.19f), fineness: 1, dents: 0.3f, seed: i);
        }
    }
}

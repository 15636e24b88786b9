using Game.Battlefield.Scenery;

namespace Game.Workshop.Blocks;

/// <summary>Biscuit tins, one for each quarter. First they are dented, then torn open.</summary>
sealed class TinLook : QuadLook
{
    public static readonly TinLook Instance = new();

    /// <summary>Metres: how far their corners are rounded off, and how high the lid is.</summary>
    const float Round = 0.09f, Lid = 0.42f;

    /// <summary>How deep the creases between them are: light makes them look deeper, and nobody sees through where a tin stands before another one.</summary>
    const float Crease = 0.015f;

    protected override BlockPaint PaintOf(BlockDress dress, XYZPos cell) => new(dress.Tin, 0.45f, dress.Label, 0.35f);

    protected override BlockTile[] Sides { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Height, pen => DrawSide(pen, wear), isFlat: wear < 2))];
    protected override BlockTile[] Tops { get; } = [.. Enumerable.Range(0, QuadLife.Gone).Select(static wear => new BlockTile(Half, Half, pen => DrawLid(pen, wear), isFlat: wear < 2))];

    /// <summary>A tin behind the one that is gone is as it was.</summary>
    protected override BlockTile Torn => Sides[0];

    static void DrawSide(Pen pen, int wear)
    {
        const float Under = Crease; // the lid stands out, and so does the foot, or one would look into the tin below
        (float From, float To, float Foot, float Head, float Shade, int Trim)[] bands =
            [(-Skirt, 0, Crease, Crease, 0.6f, 0), (0, 0.34f, 0, Under, 0.88f, 0), (0.34f, 1.24f, Under, Under, 1, 1),
                (1.24f, Height - Lid, Under, Under, 0.88f, 0), (Height - Lid, Height, 0, 0, 1, 0)];
        foreach (var (from, to, foot, head, shade, trim) in bands)
            Curve(pen.In(new Paint(Color.White * shade, 0, Team: trim)), (from - Height / 2, foot), (to - Height / 2, head));
        if (wear > 0)
            Dent(pen, -0.25f, -0.25f, 0.42f);
        if (wear > 1)
        {
            Dent(pen, 0.35f, 0.2f, 0.3f);
            Tear(pen, 0.1f, -0.1f, 0.6f);
        }
    }

    /// <summary>A strip of a side whose ends are rounded.</summary>
    static void Curve(Pen pen, (float Y, float Depth) foot, (float Y, float Depth) head)
    {
        Span<(float X, float Depth, float Lean)> lines = [(0, Crease, -1.2f), (1.6f * Round, 0, -0.1f), (Half - 1.6f * Round, 0, 0.1f), (Half, Crease, 1.2f)];
        for (var i = 0; i + 1 < lines.Length; i++)
        {
            var (from, to) = (lines[i], lines[i + 1]);
            pen.Quad(At(pen, from, foot), At(pen, from, head), At(pen, to, head), At(pen, to, foot));
        }

        static int At(Pen ink, (float X, float Depth, float Lean) line, (float Y, float Depth) end) => ink.Corner(new(line.X - Half / 2, end.Y, -line.Depth - end.Depth), new(line.Lean, 0, 1));
    }

    static void DrawLid(Pen pen, int wear)
    {
        const float Edge = Half / 2, Brim = Edge - 0.08f, Inset = 0.46f, Groove = 0.055f; // from as far as one plays, it is more than a pixel wide
        const float Sunk = 0.015f; // deeper, and one side would hide the groove: light makes it look deeper
        ClayLook.Plate(pen.In(new Paint(Color.White * 0.35f, 0)), -Edge, -Edge, Edge, Edge, -2 * Crease, 0);
        Shield(pen.In(new Paint(Color.White * 0.95f, 0)), Edge, -Crease, Brim, 0.02f, 0.7f);
        Shield(pen.In(new Paint(Color.White, 0)), Brim, 0.02f, Inset, 0.02f, 0);
        Shield(pen.In(new Paint(Color.White * 0.7f, 0)), Inset, 0.02f, Inset - Groove, Sunk, -0.6f);
        Shield(pen.In(new Paint(Color.White, 0, Team: 1)), Inset - Groove, Sunk, 0, Sunk, 0);
        if (wear == 0)
            pen.At(new(0, 0, Sunk + 0.01f), turn: new(90, 0, 0)).In(new Paint(Color.White * 1.2f, 0)).Star(0.32f, square: 1);
        if (wear > 0)
            Dent(pen, 0.2f, 0.25f, 0.36f);
        if (wear > 1)
            Tear(pen, -0.1f, -0.05f, 0.85f);
    }

    /// <summary>A ring with eight sides, from one radius to another: a square whose corners are cut.</summary>
    static void Shield(Pen pen, float outer, float outerHeight, float inner, float innerHeight, float lean)
    {
        for (var i = 0; i < 8; i++)
        {
            var (from, to) = (WayAt(i), WayAt(i + 1));
            int a = Corner(from, outer, outerHeight), b = Corner(to, outer, outerHeight), c = Corner(to, inner, innerHeight), d = Corner(from, inner, innerHeight);
            pen.Triangle(a, c, b);
            if (inner > 0)
                pen.Triangle(a, d, c);
        }

        Vector2 WayAt(int i)
        {
            const float Cut = 0.84f;
            return (i % 8) switch { 0 => new(1, -Cut), 1 => new(1, Cut), 2 => new(Cut, 1), 3 => new(-Cut, 1), 4 => new(-1, Cut), 5 => new(-1, -Cut), 6 => new(-Cut, -1), _ => new(Cut, -1) };
        }

        int Corner(Vector2 way, float radius, float height) => pen.Corner(new(way.X * radius, way.Y * radius, height), new(way.X * lean, way.Y * lean, 1));
    }

    /// <summary>A hollow: dark above, light below.</summary>
    static void Dent(Pen pen, float x, float y, float radius)
    {
        const int Sides = 7;
        var ink = pen.In(new Paint(Color.White * 0.72f, 0));
        var middle = ink.Corner(new(x, y, 0.02f), Vector3.UnitZ);
        for (var i = 0; i < Sides; i++)
            ink.Triangle(middle, Rim(i + 1), Rim(i));

        int Rim(int i)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Sides);
            var far = radius * (0.8f + 0.4f * Noise.Pick(i % Sides, (int)(radius * 100)));
            return ink.Corner(new(x + cosine * far, y + sine * far, 0.025f), new(-cosine * 0.9f, -sine * 0.9f, 1));
        }
    }

    /// <summary>A dark hole whose rim is bent outwards.</summary>
    static void Tear(Pen pen, float x, float y, float size)
    {
        const int Teeth = 7;
        Paint dark = new(Color.White * 0.1f, 0), bright = new(Color.White * 1.15f, 0);
        var hole = pen.In(dark);
        var middle = hole.Corner(new(x, y, 0.03f), Vector3.UnitZ);
        for (var i = 0; i < Teeth; i++)
        {
            Vector3 from = Rim(i), to = Rim(i + 1), tip = (from + to) / 2 * 1.28f - new Vector3(x, y, 0) * 0.28f + new Vector3(0, 0, 0.16f);
            hole.Triangle(middle, hole.Corner(to, Vector3.UnitZ), hole.Corner(from, Vector3.UnitZ));
            var flap = pen.In(bright);
            flap.Triangle(flap.Corner(from, Vector3.UnitZ), flap.Corner(to, Vector3.UnitZ), flap.Corner(tip, Vector3.UnitZ));
        }

        Vector3 Rim(int i)
        {
            var (sine, cosine) = MathF.SinCos(MathF.Tau * i / Teeth);
            var far = size / 2 * (0.6f + 0.6f * Noise.Pick(i % Teeth, (int)(size * 100)));
            return new(x + cosine * far * 1.2f, y + sine * far, 0.03f);
        }
    }
}

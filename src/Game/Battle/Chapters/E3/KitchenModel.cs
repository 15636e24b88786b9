/*
 * Draws the kitchen as a ground for toys: the tiles, the things that stand on them and the ramps.
 * DrawFloor is given a square and DrawThing a block of the map, and the latter chooses between
 * cupboard, tin, box and books. The init properties let a level change colours, light and tidiness
 * without another class. Variation is taken from seeds and places through Noise, and no drawing
 * method changes a field. Most shapes are built around the pen, with their foot at y = 0.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>A chequered floor between low cupboards, with tins and boxes from the larder on it, and a fridge that looks on. What lies about has fallen off a table.</summary>
sealed partial class KitchenModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the floor of the next room lies below, in metres.</summary>
    const float Next = -0.35f;

    static readonly Color Cream = Color.Hex(0xFFE8B4), Mint = Color.Hex(0x8AE0CC), Grout = Color.Hex(0xA98F6C), Cupboard = Color.Hex(0x6FB0B8), Worktop = Color.Hex(0xB08C64),
        Sunlit = Color.Hex(0xFFF0A8), Shade = Color.Hex(0x7AA0D0);
    static readonly Paint Tin = new(0xC3C9CE, 0.5f), TinDark = new(0x99A1A8, 0.45f), Knob = new(0xD9A441, 0.5f), Paper = new(0xF1E8D4, 0.05f),
        Band = new(0xFBF2DC, 0.1f), Pages = new(0xE6DABE, 0), Crust = new(0xB57A40, 0), Cheese = new(0xE8BC52, 0.15f),
        Hole = new(0xB98A2E, 0.05f);

    /// <summary>
    /// DrawBox takes box and print as a pair, so that the two colours suit each other.
    /// </summary>
    static readonly (uint Box, uint Print)[] Boxes = [(0xCDA760, 0xF0E8D4), (0x7398A0, 0xE9D7A4), (0xBC8672, 0xF0E8D4), (0x8FA274, 0xF0E8D4)];
    static readonly uint[] Books = [0xA8705A, 0x5E8A84, 0xC49A4E, 0x7C7A9E];

    /// <summary>The labels of the tins that stand about.</summary>
    public uint[] Tins { get; init; } = [0x4FA6D2, 0x3FAE9C, 0xE98AA2, 0x86BC56, 0x9A86D4];

    /// <summary>The two colours of the floor.</summary>
    public (Color, Color) Tiles { get; init; } = (Cream, Mint);

    /// <summary>Whether all tins are open, with fruit in them.</summary>
    public bool HasFruit { get; init; }

    /// <summary>What one sees between the tiles.</summary>
    public Color Joint { get; init; } = Grout;

    /// <summary>Whether somebody has cleaned up: there are no crumbs, and nothing lies on the cupboards.</summary>
    public bool IsTidy { get; init; }

    /// <summary>The sun shines in where the player begins, unless given.</summary>
    public WindowLight Sun { get; init; } = new(map.CellsOf('@').Select(start => map.PlaceOn(start.X, start.Z)).FirstOrDefault() + new Vector3(0.5f, 0, 3), 6.3f);

    /// <summary>
    /// A tin is round and has a fixed radius: DrawTin looks at the height alone, so a longer piece
    /// of stone would still show a single tin.
    /// </summary>
    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 1 : 4;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Gap = 0.07f;
        // In spite of its name this is the middle of the square. Added to a place on the tile it
        // gives a place on the whole floor, so sunlight and blotches run on across the joints
        // instead of starting anew on each tile.
        var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell;
        var tile = ((x + z) % 2 == 0 ? Tiles.Item1 : Tiles.Item2) * (0.97f + 0.06f * Noise.Pick(x, z));
        pen.In(new Paint(tile, 0.08f)).Shaded((place, color) => Lit(color, Sun.At(place + corner)) * (0.95f + 0.09f * Noise.Rough((place + corner) * 0.5f))).Sheet(Cell - Gap, Cell - Gap);
        // Up to three crumbs to a tile, each with its own pick against 0.85. The added 9 and 30
        // keep place and presence from using the same pick.
        for (var i = 0; !IsTidy && i < 3; i++)
            if (Noise.Pick(x, z, i + 30) > 0.85f)
                Crumb(pen, new(BetweenCorners(Noise.Pick(x, z, i)), 0.02f, BetweenCorners(Noise.Pick(z, x, i + 9))), 0.05f + 0.07f * Noise.Pick(i, x, z), x * 5 + z + i);

        // With sun at 0 the tile is darker and bluish, at 1 brighter and yellowish; values between
        // are blended.
        static Color Lit(Color tile, float sun) => Color.Lerp(Color.Lerp(tile * 0.87f, Shade, 0.1f), Color.Lerp(tile * 1.15f, Sunlit, 0.2f), sun);

        static float BetweenCorners(float pick) // at low quality a crumb on a corner of a square would darken all of it
        {
            // Snaps a pick to the middle of one of eight squares: 0.5 gives 4.5 / 8 - 1 / 2, a
            // sixteenth of the tile's width from its middle. The pick must stay below 1, or the
            // crumb lies beyond the rim.
            const int Squares = 8;
            return (MathF.Floor(pick * Squares) + 0.5f) * (Cell - Gap) / Squares - (Cell - Gap) / 2;
        }
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        // The edge is asked for first, so it becomes a cupboard whatever it is made of. Fruit
        // comes before the plain tin for the same reason: both are stone.
        if (thing.IsEdge)
            DrawCupboard(pen, thing.Size);
        else if (thing.Stuff == Stuff.Stone && HasFruit)
            pen.FruitTin(thing.Size.Y, row: (int)(thing.Place.Y * Map.Depth));
        else if (thing.Stuff == Stuff.Stone)
            DrawTin(pen, thing.Size.Y, thing.Seed);
        else if (thing.Stuff == Stuff.Brick)
            DrawBox(pen, thing.Size, thing.Seed);
        else
            DrawBooks(pen, thing.Size, thing.Seed);
    }

    /// <summary>A wedge of cheese.</summary>
    protected override void DrawRamp(Pen pen, int seed)
    {
        Wedge(pen.In(Cheese));
        // The slope climbs by Block over the length of Cell, so this is at right angles to it, and
        // the holes lie flat on the cheese.
        var rise = Vector3.Normalize(new(0, Cell, -Block));
        for (var i = 0; i < 6; i++)
        {
            // Height and z follow from the same share: 0.5 is half of Block up, in the middle of
            // the cell. The range from 0.12 to 0.88 keeps the holes off both ends.
            var (aside, along) = (2.3f * Noise.Pick(seed, i) - 1.15f, 0.12f + 0.76f * Noise.Pick(i, seed, 3));
            pen.In(Hole).Disc(new(aside, along * Block - 0.01f, (along - 0.5f) * Cell), rise, 0.12f + 0.2f * Noise.Pick(seed, i, 5), 0.02f, segments: 16);
        }
    }

    /// <summary>With its doors to both sides, and paper on top whose scallops hang over the edge.</summary>
    static void DrawCupboard(Pen pen, Vector3 size)
    {
        const float Door = 2 * Cell, Tooth = 0.75f;
        pen.In(new Paint(Cupboard, 0.1f)).Box(0, size.Y / 2, 0, size.X, size.Y, size.Z - 0.1f, 0.05f);
        // Rounding z down to planks of 0.75 and multiplying by 7 moves each plank far away in the
        // noise, so its tone breaks off at the seam, while the small factor on x draws the grain
        // out lengthwise.
        pen.At(0, size.Y + 0.03f, 0).In(new Paint(Worktop, 0.05f))
            .Shaded(static (place, color) => color * (0.88f + 0.2f * Noise.Smooth(new(place.X * 0.3f, 0, MathF.Floor(place.Z / 0.75f) * 7))))
            .Sheet(size.X, size.Z + 0.02f);
        foreach (var side in new[] { 0, 180 })
        {
            // Turned first and then moved out by half the depth: the pen stands on a long side
            // with -z pointing outwards, and the same code serves for both sides.
            var front = pen.At(default, turn: new Vector3(0, side, 0)).At(0, 0, -size.Z / 2);
            // Starts half a tooth from the end, so a length of 3 has four teeth, at ±0.375 and
            // ±1.125. Each is the hull of a half circle in steps of 30 degrees, taken at two
            // depths.
            for (var at = Tooth / 2 - size.X / 2; at < size.X / 2; at += Tooth)
                front.In(Paper).At(at, size.Y + 0.03f, 0).Convex(0, from i in Enumerable.Range(0, 7)
                                                                    let way = MathF.SinCos(MathF.PI * i / 6)
                                                                    from depth in new[] { 0, 0.06f }
                                                                    select new Vector3(way.Cos * Tooth / 2, -way.Sin * 0.27f, depth));
            front.In(Paper).Box(0, size.Y + 0.035f, 0.35f, size.X, 0.012f, 0.7f, 0);
            // Low cupboards of one Block or less get no doors. A door takes two cells: four cells
            // have two, while a single cell has none, since the first middle would already lie on
            // its end.
            for (var at = Door / 2 - size.X / 2; at < size.X / 2 && size.Y > Block; at += Door)
            {
                front.In(new Paint(Cupboard * 1.1f, 0.12f)).Box(at, size.Y * 0.46f, 0.02f, Door - 0.5f, size.Y * 0.7f, 0.14f, 0.05f);
                front.In(Knob).Ball(new(at + Door * 0.32f, size.Y * 0.55f, -0.2f), 0.24f, segments: 12);
            }
        }
    }

    /// <summary>One sees mostly its lid, with rings and a tab to pull it open.</summary>
    void DrawTin(Pen pen, float height, int seed)
    {
        const float Radius = 1.46f;
        // The factor spreads the pick over many whole numbers before the remainder chooses: 0.5
        // gives 48, and with five labels that is index 3. Tins must not be empty, or the remainder
        // divides by zero.
        var label = Tins[(int)(Noise.Pick(seed, 7) * 97) % Tins.Length];
        // Everything after this is turned with the pen, so the tabs of neighbouring tins point
        // different ways.
        pen = pen.At(default, turn: new(0, 360 * Noise.Pick(seed, 2), 0));
        pen.In(Tin).Lathe(36, (Radius - 0.08f, 0), (Radius, 0.05f), (Radius, 0.13f), (Radius - 0.06f, 0.18f));
        // Reaches 0.02 into the rims below and above, so no slit shows. The band that follows is
        // 0.015 wider, to lie over the label and not in it.
        pen.In(label, gloss: 0.1f).Lathe(36, (Radius - 0.05f, 0.16f), (Radius - 0.05f, height - 0.16f));
        pen.In(Band).Lathe(36, (Radius - 0.035f, height * 0.3f), (Radius - 0.035f, height * 0.62f));
        pen.In(Tin).Lathe(36, (Radius - 0.06f, height - 0.18f), (Radius, height - 0.13f), (Radius, height - 0.02f), (Radius - 0.06f, height),
            (Radius - 0.16f, height), (Radius - 0.2f, height - 0.12f));
        // Goes on where the rim ended, 0.12 below the top. The ring between radius 1 and 0.8 rises
        // by 0.04, and the coloured disc of 0.74 fits inside it.
        pen.In(Tin).Lathe(36, (Radius - 0.2f, height - 0.12f), (1, height - 0.12f), (0.95f, height - 0.08f), (0.85f, height - 0.08f), (0.8f, height - 0.12f), (0, height - 0.12f));
        pen.In(label, gloss: 0.15f).Disc(new(0, height - 0.12f, 0), Vector3.UnitY, 0.74f, 0.012f, segments: 24);
        pen.In(TinDark).Disc(new(0, height - 0.11f, 0.95f), Vector3.UnitY, 0.12f, 0.08f, segments: 12);
        // Its middle is at 0.55 and its radius 0.3, so it reaches the rivet at 0.95.
        pen.In(TinDark).At(0, 0, 0.55f).Hoop(new(0, height - 0.05f, 0), Vector3.UnitY, 0.3f, 0.06f, segments: 18);
    }

    /// <summary>It lies on its back, and shows what is in it.</summary>
    static void DrawBox(Pen pen, Vector3 size, int seed)
    {
        var (box, print) = Boxes[(int)(Noise.Pick(seed, 4) * 97) % Boxes.Length];
        // Slightly smaller than the room it has, which leaves a slit between boxes side by side.
        var (width, depth) = (size.X - 0.08f, size.Z - 0.08f);
        pen.In(box, gloss: 0.05f).Box(0, size.Y / 2, 0, width, size.Y, depth, 0.05f);
        // The front of the box is its upper side, and what is printed there is stacked in steps of
        // a few millimetres, so that no two layers share a plane.
        var front = pen.At(0, size.Y + 0.006f, 0);
        front.In(box, gloss: 0.05f).Sheet(width - 0.2f, depth - 0.2f, 0.5f);
        front.In(print, gloss: 0.05f).Box(-width / 2 + 0.75f, 0, 0, 0.5f, 0.014f, depth - 0.1f, 0);
        front.In(print, gloss: 0.05f).At(width * 0.08f, 0.006f, 0).Lathe(30, (MathF.Min(width, depth) * 0.36f, 0), (0, 0.01f));
        // The pictures are drawn about 0.84 from the middle at most. A third of the shorter side
        // as scale makes that 0.28 of it, within the pale disc of 0.36; a larger picture must keep
        // below 1.08.
        var picture = front.At(new(width * 0.08f, 0.016f, 0), scale: MathF.Min(width, depth) / 3);
        if (seed % 3 == 0)
            DrawFish(picture);
        else if (seed % 3 == 1)
            DrawWheat(picture);
        else
            DrawApple(picture);
        foreach (var side in new[] { -1, 1 })
            pen.In(print, gloss: 0.05f).Box(0, size.Y * 0.55f, side * (depth / 2 + 0.002f), width * 0.6f, size.Y * 0.28f, 0.012f, 0);
    }

    static void DrawFish(Pen pen)
    {
        Paint scales = new(0x5C8CA6, 0.2f), eye = new(0x2A2A30, 0.3f);
        pen.In(scales).Blob(new(-0.08f, 0, 0), new(0.56f, 0.04f, 0.28f), dents: 0);
        pen.In(scales).Convex(0, new(0.36f, 0, 0), new(0.78f, 0, 0.3f), new(0.78f, 0, -0.3f), new(0.6f, 0.03f, 0));
        pen.In(eye).Disc(new(-0.4f, 0.03f, 0.06f), Vector3.UnitY, 0.055f, 0.015f, segments: 10);
    }

    static void DrawWheat(Pen pen)
    {
        Paint grain = new(0xC58A35, 0.1f);
        // The stalk ends at 0.2, between the pairs of grains, which go on to 0.46 and hide its
        // end; the last grain closes the ear.
        pen.In(grain).Box(0, 0, -0.25f, 0.05f, 0.02f, 0.9f, 0);
        for (var i = 0; i < 4; i++)
            foreach (var side in new[] { -1, 1 })
                pen.At(new(side * 0.15f, 0.01f, i * 0.22f - 0.2f), turn: new(0, side * 35, 0)).In(grain).Blob(default, new(0.085f, 0.03f, 0.18f), fineness: 1, dents: 0);
        pen.In(grain).Blob(new(0, 0.01f, 0.68f), new(0.08f, 0.03f, 0.16f), fineness: 1, dents: 0);
    }

    static void DrawApple(Pen pen)
    {
        // The two halves overlap around the middle, which leaves the dent of an apple above and
        // below.
        foreach (var side in new[] { -1, 1 })
            pen.In(0xC4564A, gloss: 0.15f).Blob(new(side * 0.17f, 0, -0.06f), new(0.38f, 0.04f, 0.42f), dents: 0);
        pen.In(0x7A5232, gloss: 0).Box(0, 0.02f, 0.46f, 0.06f, 0.02f, 0.3f, 0);
        pen.At(new(0.2f, 0.03f, 0.5f), turn: new(0, 60, 0)).In(0x6F9A4A, gloss: 0.1f).Blob(default, new(0.09f, 0.025f, 0.2f), fineness: 1, dents: 0);
    }

    /// <summary>Somebody has looked for a recipe; one for each block of height.</summary>
    static void DrawBooks(Pen pen, Vector3 size, int seed)
    {
        const float Cover = 0.16f;
        // Counts in whole books: a height of two Blocks gives two, and a remainder would still get
        // a full one.
        for (var height = 0f; height < size.Y; height += Block)
        {
            var book = pen.At(0, height, 0);
            // The height in whole metres shifts the colour, so books in a pile can differ. The sum
            // must not be negative, or the index falls outside the array.
            var cover = new Paint(Books[(seed + (int)height) % Books.Length], 0.05f);
            var (width, depth) = (size.X - 0.04f, size.Z - 0.04f);
            foreach (var at in new[] { Cover / 2, Block - Cover / 2 })
                book.In(cover).Box(0, at, 0, width, Cover, depth, 0.04f);
            book.In(cover).Box(0, Block / 2, depth / 2 - Cover / 2, width, Block - 0.02f, Cover, 0.04f);
            // Fills the height between the two covers. It is shorter than they are and moved away
            // from the spine, so the covers jut out by 0.09 at the open side.
            book.In(Pages).Box(0, Block / 2, -0.06f, width - 0.24f, Block - 2 * Cover, depth - 0.3f, 0);
            var title = book.At(0, Block + 0.004f, 0);
            title.In(cover).Sheet(width - 0.2f, depth - 0.2f);
            title.In(Paper).Box(0, 0.004f, depth * 0.22f, width * 0.5f, 0.01f, MathF.Min(0.7f, depth * 0.2f), 0);
        }
    }

    /// <summary>
    /// Dents are scaled against the size, so small crumbs look as ragged as large ones. DrawFloor
    /// asks for about 0.05 to 0.12, which stays at the coarsest shape.
    /// </summary>
    static void Crumb(Pen pen, Vector3 place, float size, int seed) =>
        pen.In(Crust with { Color = Crust.Color * (0.9f + 0.4f * Noise.Pick(seed, 6)) })
            .Blob(place, new Vector3(1, 0.7f, 0.85f) * size, fineness: size > 0.15f ? 1 : 0, dents: 0.35f, dentSize: 1.5f / size, seed: seed);
}

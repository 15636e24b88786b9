/*
 * Draws the floor, boxes, plants and far wall of an attic in colours that subclasses can replace.
 * DrawFloor lays the planks of one cell unlit. DrawRoom lays those same planks once more, a little
 * higher and in a piece of their own, on the cells where LightAt finds light. Both go through
 * DrawBoards, which works from coordinates on the map, so that the two layers match. Noise picked
 * by seed varies things of one kind. The room is drawn from the middle of the map, whereas places
 * on the map count from its corner.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// Painted boards with the light of a window on them, closed boxes and pillows. The moon looks in by the hatch.
/// </summary>
/// <param name="boards">Their colour.</param>
abstract class AtticModel(BattleMap map, uint boards) : ToyGround(map)
{
    const float Below = -0.35f;

    /// <summary>Where a map marks a cell so, the light of the window falls; in its middle, unless it does.</summary>
    public const char Window = 'W';

    static readonly Color Wood = Color.Hex(0xB58A56), Pale = Color.Hex(0xD6E2FA);
    static readonly Paint Brass = new(0xD8A64A, 0.5f),
        Iron = new(0x4A4C58, 0.3f), Moon = new(0xFFF6D8, 0, glow: 1), Night = new(0x2C3A70, 0, glow: 1);
    /// <summary>
    /// Books and clothes take any of these by remainder, labels only the first two, so at least two
    /// must stay.
    /// </summary>
    static readonly uint[] Covers = [0xE2B04E, 0x6FA08C, 0xF0E0C0, 0xA98CC0];

    /// <summary>
    /// Hat boxes and lampshades take their colours from Pillows too, so an override changes them as
    /// well. It must not be empty: seeds are divided by its length.
    /// </summary>
    static readonly (Paint Cover, Paint Trim)[] Sweet = [(new(0xFFA4CC, 0.02f), new(0xFFF0F4, 0.05f)), (new(0xF6F0FF, 0.02f), new(0xFF8CB8, 0.05f))];

    readonly Color boards = Color.Hex(boards);

    protected override int LongestOf(Stuff stuff) => 3;

    /// <summary>Of each the cover, and its cord and button.</summary>
    protected virtual (Paint Cover, Paint Trim)[] Pillows => Sweet;

    /// <summary>What boxes are made of.</summary>
    protected abstract Paint Card { get; }

    /// <summary>What they are closed with.</summary>
    protected virtual Paint Tape => new(0xE3CDA2, 0.2f);

    /// <summary>Of the round labels on them.</summary>
    protected virtual Paint Label => new(0xF4E8D0, 0.02f);

    /// <summary>Where the light of the window falls on the boards.</summary>
    WindowLight Moonlight { get; } = new(map.CellsOf(Window).Select(cell => map.PlaceOn(cell.X, cell.Z)).FirstOrDefault(new Vector3(map.Size.X * 0.5f, 0, map.Size.Y * 0.42f)), 5.2f);

    /// <summary>The colour of the boards in the light that falls on a place, and how much of it does, from 0 to 1.</summary>
    /// <param name="place">From the middle of the light.</param>
    protected virtual (Color Color, float Share) LightAt(Vector3 place) => (Pale, Moonlight.At(Moonlight.Middle + place));

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        // A darker sheet just below, which shows through the gaps between the planks.
        pen.At(0, -0.03f, 0).In(new Paint(boards * 0.75f, 0)).Sheet(Cell, Cell, Cell);
        DrawBoards(pen, x, z, moonlight: 0);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        // Bricks become books and all other stuff boxes. Only a box off the edge that is longer
        // than a cell along z gets the large label.
        if (thing.Stuff == Stuff.Brick)
            DrawBooks(pen, thing.Size, thing.Seed);
        else
            DrawBox(pen, thing.Size, thing.Seed, isLarge: !thing.IsEdge && thing.Size.Z > Cell);
    }

    protected override void DrawRamp(Pen pen, int seed)
    {
        Wedge(pen.In(Card));
        // The strip lies along the slope: it rises by Block over a run of Cell, hence the
        // arctangent, and its middle is at half the height. The extra 0.02 keeps it out of the
        // card.
        pen.At(new(0, Block / 2 + 0.02f, 0), turn: new(-float.RadiansToDegrees(MathF.Atan2(Block, Cell)), 0, 0)).In(Tape).Box(0, 0, 0, 0.5f, 0.02f, 3.5f, 0);
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, Below, 0).Boards(Wood * 0.7f);
        DrawHatch(pen.At(0, Below, Map.Size.Y / 2 + 3));
        // Moved back by half the map, because DrawMoonlight places cells from the map's corner and
        // this pen starts in the middle.
        DrawMoonlight(pen.Piece("moonlight", baking: Baking with { Darkens = false }).At(-Map.Size.X / 2, 0, -Map.Size.Y / 2));
    }

    private protected override void DrawPlant(Pen pen, Plant plant)
    {
        switch (plant.Kind)
        {
            // This has to come first, as the first case that fits wins: without undergrowth, the
            // edge stays bare of everything but thickets.
            case not PlantKind.Thicket when Map.Theme.Undergrowth == 0 && IsEdge(plant.Place): break;
            case PlantKind.Thicket: DrawPillow(pen, plant.Seed); break;
            case PlantKind.Boulder: DrawHatBox(pen, 0.95f, 0.95f, plant.Seed); break;
            case PlantKind.Bush: DrawBundle(pen, plant.Seed); break;
            case PlantKind.Pine: DrawHatBoxes(pen, plant.Seed); break;
            case PlantKind.Tree: DrawLamp(pen, plant.Seed); break;
        }
    }

    /// <summary>The boards on which it falls once more, so that one can take it away.</summary>
    void DrawMoonlight(Pen pen)
    {
        // Enough to keep this layer out of the plane of the floor, where the two would flicker.
        const float Above = 0.008f;
        for (var z = 0; z < Map.Depth; z++)
            for (var x = 0; x < Map.Width; x++)
                if (Map.PlaceOn(x, z) with { Y = 0 } is var middle && IsLit(middle - Moonlight.Middle with { Y = 0 }))
                    DrawBoards(pen.At(middle + new Vector3(0, Above, 0)), x, z, moonlight: 0.8f);
    }

    /// <summary>Whether light falls anywhere on a cell.</summary>
    bool IsLit(Vector3 middle)
    {
        // Nine by nine points, an eighth of a cell apart and with the borders included, so that a
        // cell counts as lit even if only its rim or a corner is.
        const int Steps = 4; // from its middle to its sides
        return Enumerable.Range(-Steps, 2 * Steps + 1).Any(x => Enumerable.Range(-Steps, 2 * Steps + 1).Any(z => LightAt(middle + new Vector3(x, 0, z) * (Cell / 2 / Steps)).Share > 0));
    }

    /// <summary>
    /// Lays the three strips of planks that cross one cell. A moonlight of 0 leaves plain wood,
    /// while 0.8 in full light leaves a fifth of the wood's colour, so that the grain still shows.
    /// </summary>
    void DrawBoards(Pen pen, int x, int z, float moonlight)
    {
        const int Planks = 3;
        const float Width = Cell / Planks, Gap = 0.05f;
        const int Length = 5; // cells
        var middle = Moonlight.Middle;
        for (var i = 0; i < Planks; i++)
        {
            // Rows count through the whole map, and each is shifted by two cells against the one
            // before, so that joints don't line up. In row 0 planks begin at x = 0 and 5, in row 1
            // at x = 3 and 8.
            var row = z * Planks + i;
            var (plank, place) = ((x + row * 2) / Length, new Vector3(0, 0, (i + 0.5f) * Width - Cell / 2));
            // Only the cell where a plank begins has a gap across it: its strip is shorter by Gap
            // and moved by half of that, so its other end still meets the next cell.
            var isEnd = (x + row * 2) % Length == 0;
            // The middle of the strip on the map. Added to a place on the strip it gives grain
            // that runs on across cells, and less Moonlight.Middle it gives what LightAt expects.
            var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell + place;
            pen.At(place + new Vector3(isEnd ? Gap / 2 : 0, 0, 0)).In(new Paint(boards * (0.88f + 0.2f * Noise.Pick(row, plank)), 0.06f)).Shaded((at, wood) =>
            {
                // The tone above is picked by row and plank, so all cells of a plank share it. The
                // grain changes slowly along x and quickly along z, which draws it out into
                // streaks along the plank.
                var light = LightAt(at + corner - middle);
                return Color.Lerp(wood * (0.92f + 0.14f * Noise.Smooth(new((at + corner).X * 0.4f, row, (at + corner).Z * 5))), light.Color, moonlight * light.Share);
            }).Sheet(Cell - (isEnd ? Gap : 0), Width - Gap, 0.25f);
        }
    }

    /// <summary>Closed with tape, and written on.</summary>
    /// <param name="isLarge">Whether it has room for a large label.</param>
    void DrawBox(Pen pen, Vector3 size, int seed, bool isLarge)
    {
        // Leaves 0.06 free on each side, so that neighbouring boxes stay apart.
        var (width, depth) = (size.X - 0.12f, size.Z - 0.12f);
        var shade = 0.9f + 0.2f * Noise.Pick(seed, 3);
        pen.In(Card with { Color = Card.Color * shade }).Box(0, size.Y / 2, 0, width, size.Y, depth, 0.05f);
        var top = pen.At(0, size.Y, 0);
        // Two flaps, each from 0.04 beside the middle line to the edge of the box. The slit of
        // 0.08 between them is what the tape covers.
        foreach (var side in new[] { -1, 1 })
            top.In(Card with { Color = Card.Color * (1.12f * shade) }).Box(0, 0.02f, side * (depth / 4 + 0.02f), width + 0.04f, 0.05f, depth / 2 - 0.04f, 0.02f);
        top.In(Tape).Box(0, 0.05f, 0, width + 0.08f, 0.02f, 0.42f, 0);
        // The slit runs along x, so the tape hangs down at those two ends, 0.7 from the top.
        foreach (var side in new[] { -1, 1 })
            pen.In(Tape).Box(side * (width / 2 + 0.01f), size.Y - 0.35f, 0, 0.03f, 0.7f, 0.42f, 0);
        // Seed 0 makes every large label a star. A small one moves along x within width - 2.6,
        // which leaves a disc 2.1 across a margin of 0.25 at either end for picks from 0 to 1.
        if (isLarge)
            DrawLabel(top.At(new(0, 0.07f, 0), scale: 1.5f), seed: 0);
        else
            DrawLabel(top.At(new((Noise.Pick(seed, 7) - 0.5f) * (width - 2.6f), 0.07f, 0), turn: new(0, 24 * Noise.Pick(seed, 8) - 12, 0)), seed);
    }

    /// <summary>A round one that tells by a star, a moon or a heart what is in the box.</summary>
    void DrawLabel(Pen pen, int seed)
    {
        const float Radius = 1.05f;
        pen.In(Label).Disc(default, Vector3.UnitY, Radius, 0.02f, segments: 24);
        // Colour goes by the seed's remainder by 2 and shape by that by 3, so they repeat after
        // six seeds: 4 gives the first colour and a moon. Seeds must not be negative, or the index
        // would be too.
        var ink = pen.At(0, 0.03f, 0).In(new Paint(Color.Hex(Covers[seed % 2]) * 0.9f, 0, Glow: 0.2f));
        switch (seed % 3)
        {
            case 0:
                // Five kites, a fifth of a turn apart, meet in the middle as a star.
                for (var i = 0; i < 5; i++)
                    ink.At(default, turn: new(0, 72 * i, 0)).Plate([new(0, -0.1f), new(0.24f, 0.3f), new(0, 0.85f), new(-0.24f, 0.3f)], 0, 0.01f, 0);
                break;
            case 1:
                ink.Disc(default, Vector3.UnitY, 0.72f, 0.01f, segments: 20);
                // Covers part of the ink with the label's own paint, which leaves a crescent. It
                // has to lie higher than the ink, and it reaches 0.99 from the middle: past the
                // ink's 0.72, but within the label's 1.05.
                pen.In(Label).Disc(new(0.38f, 0.045f, 0.16f), Vector3.UnitY, 0.58f, 0.01f, segments: 20);
                break;
            case 2:
                foreach (var side in new[] { -1, 1 })
                    ink.Disc(new(side * 0.33f, 0, 0.24f), Vector3.UnitY, 0.4f, 0.01f, segments: 20);
                // The lower edges pass 0.39 from the middles of the discs, whose radius is 0.4, so
                // the round parts run into the point without a step.
                ink.Plate([new(0, -0.75f), new(0.69f, 0.06f), new(0, 0.4f), new(-0.69f, 0.06f)], 0, 0.01f, 0);
                break;
        }
    }

    static void DrawBooks(Pen pen, Vector3 size, int seed)
    {
        // At least two books, and their height is shared out so that the pile fills the size
        // exactly: 1.8 gives three of 0.6, and 0.8 gives two of 0.4.
        var count = Math.Max(2, (int)(size.Y / 0.5f));
        for (var i = 0; i < count; i++)
        {
            // Steps of 3 through four covers meet each of them once before one returns, so books
            // that touch differ.
            var (cover, height) = (Color.Hex(Covers[(seed + i * 3) % Covers.Length]), size.Y / count);
            var book = pen.At(new((Noise.Pick(seed, i) - 0.5f) * 0.2f, i * height, 0), turn: new(0, (Noise.Pick(i, seed) - 0.5f) * 3, 0));
            // The pages are smaller than the covers and set back from the spine, which is on the
            // side of positive z.
            book.In(new Paint(0xE8DCC0, 0)).Box(0, height / 2, -0.05f, size.X - 0.5f, height - 0.08f, size.Z - 0.45f, 0);
            foreach (var side in new[] { 0.04f, height - 0.04f })
                book.In(new Paint(cover, 0.12f)).Box(0, side, 0, size.X - 0.3f, 0.08f, size.Z - 0.3f, 0.02f);
            book.In(new Paint(cover, 0.12f)).Box(0, height / 2, size.Z / 2 - 0.2f, size.X - 0.3f, height, 0.12f, 0.03f);
        }
    }

    /// <summary>Plump, with a button. Each cell of a thicket has one: tanks crawl below it.</summary>
    void DrawPillow(Pen pen, int seed)
    {
        const float Half = 1.42f, Seam = 0.62f;
        var (cover, trim) = Pillows[seed % Pillows.Length];
        pen = pen.At(default, turn: new(0, 8 * Noise.Pick(seed, 3) - 4, 0));
        // Pairs of radius and height. SquareAt stretches each ring by its angle, and the widest
        // ring is at the seam.
        pen.In(cover).Lathe(48, SquareAt, (Half * 0.88f, 0.1f), (Half, Seam), (Half * 0.93f, 0.98f), (Half * 0.78f, 1.4f), (Half * 0.52f, 1.72f), (0.42f, 1.79f), (0, 1.8f));
        // The cord follows the widest ring by the same SquareAt. Its 25th point repeats the first,
        // which closes it.
        pen.In(trim).Taper(0.09f, 0.09f, 4, [.. from step in Enumerable.Range(0, 25) select MathF.SinCos(MathF.Tau * step / 24) into way
                                                select new Vector3(way.Cos, 0, way.Sin) * (Half * SquareAt(MathF.Atan2(way.Sin, way.Cos), Seam)) + new Vector3(0, Seam, 0)]);
        pen.In(trim).Disc(new(0, 1.74f, 0), Vector3.UnitY, 0.3f, 0.16f, segments: 24);

        // A square with soft corners at its seam, and rounder the higher it is.
        static float SquareAt(float angle, float height)
        {
            // The higher the power, the squarer the ring: 11 at the seam, down to 2.8 from one
            // metre away. At 45 degrees that gives 1.27 at the seam but 1.06 near the top, against
            // 0.96 along the axes.
            var (power, (sine, cosine)) = (float.Lerp(11, 2.8f, Math.Clamp(MathF.Abs(height - Seam), 0, 1)), MathF.SinCos(angle));
            return 0.96f * MathF.Pow(MathF.Pow(MathF.Abs(sine), power) + MathF.Pow(MathF.Abs(cosine), power), -1 / power);
        }
    }

    void DrawHatBox(Pen pen, float radius, float height, int seed)
    {
        var color = Pillows[seed % Pillows.Length].Cover.Color;
        pen.In(new Paint(color, 0.05f)).Lathe(28, (radius - 0.05f, 0), (radius - 0.05f, height - 0.25f));
        // The lid begins 0.03 below the top edge of the body, so that no gap shows between them.
        pen.In(new Paint(color * 0.8f, 0.05f)).Lathe(28, (radius, height - 0.28f), (radius, height), (0, height));
        foreach (var turn in new[] { 0, 90 })
            pen.At(default, turn: new(0, turn, 0)).In(new Paint(0xF2E6D0, 0.25f)).Box(0, height / 2, 0, 2 * radius + 0.04f, height + 0.04f, 0.2f, 0.01f);
    }

    /// <summary>Old clothes that nobody has put away: one can drive over them.</summary>
    static void DrawBundle(Pen pen, int seed)
    {
        // Each piece lies 0.1 higher, is smaller and is turned further than the one below.
        for (var i = 0; i < 3; i++)
            pen.At(new(0.3f * Noise.Pick(seed, i) - 0.15f, 0.1f * i, 0.3f * Noise.Pick(i, seed) - 0.15f), turn: new(0, 70 * i + 40 * Noise.Pick(seed), 0))
                .In(new Paint(Color.Hex(Covers[(seed + i) % Covers.Length]), 0.02f)).Cushion(new(1.25f - 0.2f * i, 0.16f, 0.95f - 0.15f * i), 0.07f);
    }

    void DrawHatBoxes(Pen pen, int seed)
    {
        DrawHatBox(pen, 0.9f, 0.8f, seed);
        // Each box stands on the one below: 0.8, then 0.8 + 0.65 = 1.45. Whoever changes a height
        // must move those above it.
        DrawHatBox(pen.At(new(0.06f, 0.8f, 0), turn: new(0, 30, 0)), 0.7f, 0.65f, seed + 1);
        DrawHatBox(pen.At(new(-0.04f, 1.45f, 0), turn: new(0, 75, 0)), 0.5f, 0.55f, seed + 2);
    }

    /// <summary>Nobody has lit it for years.</summary>
    void DrawLamp(Pen pen, int seed)
    {
        pen.In(Brass).Lathe(16, (0.4f, 0), (0.38f, 0.1f), (0.1f, 0.2f), (0.06f, 0.9f), (0.06f, 1.6f));
        // The cosine makes twelve pleats, 3 percent deep. The hoop after it has the radius and
        // height of the shade's lower edge.
        pen.In(Pillows[seed % Pillows.Length].Cover).Lathe(24, static (angle, _) => 1 + 0.03f * MathF.Cos(12 * angle), (0.85f, 1.3f), (0.45f, 2.1f), (0, 2.1f));
        pen.In(new Paint(0xF2E6D0, 0)).Hoop(new(0, 1.3f, 0), Vector3.UnitY, 0.85f, 0.05f, segments: 24);
    }

    /// <summary>A round window in the gable, wide open, with the moon in it.</summary>
    void DrawHatch(Pen pen)
    {
        const float Radius = 7;
        var gable = pen.At(new(0, 0, 4), turn: new(28, 0, 0));
        // Planks of 2.92 every 3, which leaves slits, and 9 further than the map on both sides.
        for (var x = -Map.Size.X / 2 - 9; x < Map.Size.X / 2 + 9; x += 3)
            gable.In(new Paint(Wood * (0.55f + 0.14f * Noise.Pick((int)x, 5)), 0)).Box(x, 9, 1.2f, 2.92f, 24, 0.8f, 0.05f);
        // Nothing is cut out of the gable: night, moon, stars and frame are discs in front of it.
        // The y of this pen points towards the map, so a larger y lies nearer to the viewer.
        var hole = gable.Along(new(0, 10, 0.6f), -Vector3.UnitZ);
        hole.In(Night).Disc(default, Vector3.UnitY, Radius, 0.25f, segments: 48);
        hole.In(Moon).Disc(new(1.6f, 0.2f, -1.2f), Vector3.UnitY, 3.4f, 0.2f, segments: 40);
        // For picks from 0 to 1 a star is at most 4.4 away on either axis, so 6.2 from the middle
        // and inside the frame. One on the moon shares its paint and doesn't stand out.
        for (var i = 0; i < 14; i++)
            hole.In(Moon).Disc(new(Radius * 1.25f * (Noise.Pick(i, 1) - 0.5f), 0.24f, Radius * 1.25f * (Noise.Pick(i, 2) - 0.5f)), Vector3.UnitY, 0.08f + 0.1f * Noise.Pick(i, 3), 0.1f, segments: 6);
        hole.In(Iron).Hoop(new(0, 0.3f, 0), Vector3.UnitY, Radius, 0.55f, segments: 48);
        foreach (var side in new[] { -1, 1 }) // a shutter to each side
            gable.At(new(side * (Radius + 4), 10, 0), turn: new(0, side * 18, 0)).In(new Paint(Wood * 0.9f, 0)).Box(0, 0, 0, 6, 13, 0.5f, 0.1f);
    }
}

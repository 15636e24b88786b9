using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>
/// Old boards with the light of a window on them, cardboard boxes, trunks, and what somebody has put under dust sheets. The moon looks in by the hatch.
/// </summary>
class AtticModel(BattleMap map) : ToyGround(map)
{
    const float Below = -0.35f;

    static readonly Color Wood = Color.Hex(0x8F7660), Moonlit = Color.Hex(0xC9D6F2), Linen = Color.Hex(0xF0E4CC), Stripe = Color.Hex(0xA98F8A);
    static readonly Paint Card = new(0xB98F5E, 0.02f), Flap = new(0xCBA271, 0.02f), Tape = new(0xE3CDA2, 0.2f), Ink = new(0x6A4630, 0), Brass = new(0xD8A64A, 0.5f), Strap = new(0x5A3B2C, 0.2f),
        Iron = new(0x4A4C58, 0.3f), Moon = new(0xFFF6D8, 0, glow: 1), Night = new(0x2C3A70, 0, glow: 1);
    static readonly uint[] Trunks = [0x7C705C, 0x80604E, 0x72785E], Hats = [0xC9A08E, 0xA8A88E, 0xD9BC84], Covers = [0x8A4A44, 0x4C6B7E, 0x6E7A4E, 0xB08A4A];

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Grass ? 3 : 2;

    /// <summary>Where the light of the window falls on the boards.</summary>
    WindowLight Moonlight => new(new(Map.Size.X * 0.5f, 0, Map.Size.Y * 0.42f), 4.6f);

    /// <summary>Whether a cell of the open field is laid with boards.</summary>
    protected virtual bool HasBoards(int x, int z) => true;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        pen.At(0, -0.03f, 0).In(new Paint(Wood * 0.35f, 0)).Sheet(Cell, Cell, Cell);
        DrawBoards(pen, x, z, moonlight: 0);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var pick = thing.IsEdge ? Noise.Pick(thing.Seed, 1) : 1;
        if (thing.Stuff == Stuff.Brick)
            DrawBooks(pen, thing.Size, thing.Seed);
        else if (thing.Stuff != Stuff.Grass || pick < 0.3f)
            DrawBox(pen, thing.Size, thing.Seed);
        else if (pick < 0.6f)
            DrawCovered(pen, thing.Size, thing.Seed);
        else
            DrawTrunk(pen, thing.Size, thing.Seed);
    }

    protected override void DrawRamp(Pen pen, int seed)
    {
        Wedge(pen.In(Card));
        pen.At(new(0, Block / 2 + 0.02f, 0), turn: new(-float.RadiansToDegrees(MathF.Atan2(Block, Cell)), 0, 0)).In(Tape).Box(0, 0, 0, 0.5f, 0.02f, 3.5f, 0);
    }

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, Below, 0).Boards(Wood * 0.7f);
        DrawHatch(pen.At(0, Below, Map.Size.Y / 2 + 3));
        DrawMoonlight(pen.Piece("moonlight", baking: Baking with { Darkens = false }).At(-Map.Size.X / 2, 0, -Map.Size.Y / 2));
    }

    private protected override void DrawPlant(Pen pen, Plant plant)
    {
        switch (plant.Kind)
        {
            case PlantKind.Thicket: DrawSheet(pen.At(default, turn: new(0, -plant.Seed % 4 * 90, 0)), plant); break;
            case PlantKind.Boulder: DrawHatBox(pen, 0.95f, 0.95f, plant.Seed); break;
            case PlantKind.Bush: DrawBundle(pen, plant.Seed); break;
            case PlantKind.Pine: DrawHatBoxes(pen, plant.Seed); break;
            case PlantKind.Tree: DrawLamp(pen, plant.Seed); break;
        }
    }

    /// <summary>The boards on which it falls once more, so that one can take it away.</summary>
    void DrawMoonlight(Pen pen)
    {
        const float Above = 0.008f, Reach = 9;
        for (var z = 0; z < Map.Depth; z++)
            for (var x = 0; x < Map.Width; x++)
                if (HasBoards(x, z) && Map.PlaceOn(x, z) with { Y = 0 } is var middle && Vector3.Distance(middle, Moonlight.Middle) < Reach)
                    DrawBoards(pen.At(middle + new Vector3(0, Above, 0)), x, z, moonlight: 0.55f);
    }

    void DrawBoards(Pen pen, int x, int z, float moonlight)
    {
        const int Planks = 3;
        const float Width = Cell / Planks, Gap = 0.05f;
        const int Length = 5; // cells
        var light = Moonlight;
        for (var i = 0; i < Planks; i++)
        {
            var row = z * Planks + i;
            var (plank, place) = ((x + row * 2) / Length, new Vector3(0, 0, (i + 0.5f) * Width - Cell / 2));
            var isEnd = (x + row * 2) % Length == 0;
            var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell + place;
            pen.At(place + new Vector3(isEnd ? Gap / 2 : 0, 0, 0)).In(new Paint(Wood * (0.88f + 0.2f * Noise.Pick(row, plank)), 0.06f)).Shaded((at, wood) =>
                Color.Lerp(wood * (0.92f + 0.14f * Noise.Smooth(new((at + corner).X * 0.4f, row, (at + corner).Z * 5))), Moonlit, moonlight * light.At(at + corner)))
                .Sheet(Cell - (isEnd ? Gap : 0), Width - Gap, 0.25f);
        }
    }

    /// <summary>Closed with tape, and written on.</summary>
    static void DrawBox(Pen pen, Vector3 size, int seed)
    {
        var (width, depth) = (size.X - 0.12f, size.Z - 0.12f);
        var shade = 0.9f + 0.2f * Noise.Pick(seed, 3);
        pen.In(Card with { Color = Card.Color * shade }).Box(0, size.Y / 2, 0, width, size.Y, depth, 0.05f);
        var top = pen.At(0, size.Y, 0);
        foreach (var side in new[] { -1, 1 })
            top.In(Flap with { Color = Flap.Color * shade }).Box(0, 0.02f, side * (depth / 4 + 0.02f), width + 0.04f, 0.05f, depth / 2 - 0.04f, 0.02f);
        top.In(Tape).Box(0, 0.05f, 0, width + 0.08f, 0.02f, 0.42f, 0);
        foreach (var side in new[] { -1, 1 })
            pen.In(Tape).Box(side * (width / 2 + 0.01f), size.Y - 0.35f, 0, 0.03f, 0.7f, 0.42f, 0);
        var print = top.At(new(width * 0.25f, 0.052f, -depth * 0.28f), turn: new(0, 0, 0));
        foreach (var side in new[] { -1, 1 }) // this way up
        {
            print.In(Ink).Box(side * 0.3f, 0, -0.1f, 0.13f, 0.01f, 0.5f, 0);
            print.At(side * 0.3f, 0, 0).In(Ink).Plate([new(-0.22f, 0.12f), new(0.22f, 0.12f), new(0, 0.45f)], 0, 0.01f, 0);
        }
        print.In(Ink).Box(0, 0, -0.45f, 1, 0.01f, 0.09f, 0);
    }

    /// <summary>With straps, and brass on its corners.</summary>
    static void DrawTrunk(Pen pen, Vector3 size, int seed)
    {
        var (width, depth) = (size.X - 0.1f, size.Z - 0.1f);
        var leather = Color.Hex(Trunks[seed % Trunks.Length]);
        pen.In(new Paint(leather, 0.08f)).Shaded(static (place, color) => color * (0.9f + 0.18f * Noise.Rough(place * 0.8f))).Cushion(size with { X = width, Z = depth }, 0.16f);
        pen.In(new Paint(leather * 0.6f, 0.1f)).Piping(size with { X = width, Z = depth }, 0.16f, size.Y - 0.6f, 0.05f);
        for (var at = -width / 2 + 1.1f; at < width / 2; at += MathF.Max(1.5f, width - 2.2f))
        {
            pen.In(Strap).Box(at, size.Y / 2, 0, 0.4f, size.Y + 0.05f, depth + 0.06f, 0.03f);
            pen.In(Brass).Box(at, size.Y - 0.5f, -depth / 2 - 0.04f, 0.5f, 0.3f, 0.08f, 0.02f);
        }
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            pen.In(Brass).Box(x * (width / 2 - 0.2f), size.Y - 0.17f, z * (depth / 2 - 0.2f), 0.46f, 0.4f, 0.46f, 0.12f);
    }

    static void DrawBooks(Pen pen, Vector3 size, int seed)
    {
        var count = Math.Max(2, (int)(size.Y / 0.5f));
        for (var i = 0; i < count; i++)
        {
            var (cover, height) = (Color.Hex(Covers[(seed + i * 3) % Covers.Length]), size.Y / count);
            var book = pen.At(new((Noise.Pick(seed, i) - 0.5f) * 0.2f, i * height, 0), turn: new(0, (Noise.Pick(i, seed) - 0.5f) * 3, 0));
            book.In(new Paint(0xE8DCC0, 0)).Box(0, height / 2, -0.05f, size.X - 0.5f, height - 0.08f, size.Z - 0.45f, 0);
            foreach (var side in new[] { 0.04f, height - 0.04f })
                book.In(new Paint(cover, 0.12f)).Box(0, side, 0, size.X - 0.3f, 0.08f, size.Z - 0.3f, 0.02f);
            book.In(new Paint(cover, 0.12f)).Box(0, height / 2, size.Z / 2 - 0.2f, size.X - 0.3f, height, 0.12f, 0.03f);
        }
    }

    /// <summary>Something large, under a cloth that reaches the floor.</summary>
    static void DrawCovered(Pen pen, Vector3 size, int seed)
    {
        var half = new Vector2(size.X, size.Z) / 2;
        Drape(pen, size.X, size.Z, (x, z) =>
        {
            var inside = MathF.Min(half.X - MathF.Abs(x), half.Y - MathF.Abs(z));
            var back = z > half.Y * 0.35f ? 0.9f : 0; // as an armchair has
            return FallOf(inside, x + z, seed) * (size.Y * 0.94f + back + 0.25f * Noise.Smooth(new(x * 0.7f, seed, z * 0.7f)));
        });
    }

    /// <summary>A cloth over chairs and strings: all cells of a thicket are below the same one.</summary>
    void DrawSheet(Pen pen, Plant plant)
    {
        const float Height = 1.75f;
        var free = new List<Vector2>(); // its neighbours without a cloth
        for (var x = -1; x <= 1; x++)
            for (var z = -1; z <= 1; z++)
                if (!Map.Plants.Any(other => other.Kind == PlantKind.Thicket && other.Place == plant.Place + new Vector3(x, 0, z) * Cell))
                    free.Add(new Vector2(x, z) * Cell);
        Drape(pen, Cell, Cell, (x, z) =>
        {
            var inside = free.Count == 0 ? Cell : free.Min(cell => Vector2.Max(default, Vector2.Abs(new Vector2(x, z) - cell) - new Vector2(Cell / 2)).Length());
            var place = plant.Place + new Vector3(x, 0, z);
            var peaks = MathF.Max(0, 1 - 1.1f * new Vector2(MathF.IEEERemainder(place.X - 1.2f, 3), MathF.IEEERemainder(place.Z - 1.9f, 3)).Length()); // what holds it up
            return FallOf(inside, place.X + place.Z, 1) * (Height + 0.65f * peaks + 0.2f * Noise.Smooth(place * 0.8f));
        });
    }

    /// <summary>From 0 at the hem of a cloth to 1, with folds.</summary>
    /// <param name="inside">Metres from its edge.</param>
    static float FallOf(float inside, float along, int seed) =>
        MathF.Pow(Math.Clamp((inside - 0.12f - 0.09f * MathF.Sin(along * 5 + seed)) / 0.55f, 0, 1), 0.45f);

    /// <summary>A cloth as high as something at each place.</summary>
    static void Drape(Pen pen, float width, float depth, Func<float, float, float> height)
    {
        const float Square = 0.15f, Near = 0.1f;
        var cloth = pen.In(new Paint(Linen, 0.02f)).Shaded(static (place, linen) => MathF.Abs(MathF.IEEERemainder(place.X, 0.75f)) < 0.1f ? Stripe : linen);
        var (columns, rows) = ((int)(width / Square), (int)(depth / Square));
        var corners = new int[columns + 1, rows + 1];
        for (var i = 0; i <= columns; i++)
            for (var j = 0; j <= rows; j++)
            {
                var (x, z) = (width * ((float)i / columns - 0.5f), depth * ((float)j / rows - 0.5f));
                var slope = new Vector2(height(x + Near, z) - height(x - Near, z), height(x, z + Near) - height(x, z - Near)) / (2 * Near);
                corners[i, j] = cloth.Corner(new(x, height(x, z) + 0.01f, z), new Vector3(-slope.X, 1, -slope.Y).Normalised());
            }
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                cloth.Quad(corners[i, j], corners[i + 1, j], corners[i + 1, j + 1], corners[i, j + 1]);
    }

    static void DrawHatBox(Pen pen, float radius, float height, int seed)
    {
        var color = Color.Hex(Hats[seed % Hats.Length]);
        pen.In(new Paint(color, 0.05f)).Lathe(28, (radius - 0.05f, 0), (radius - 0.05f, height - 0.25f));
        pen.In(new Paint(color * 0.8f, 0.05f)).Lathe(28, (radius, height - 0.28f), (radius, height), (0, height));
        foreach (var turn in new[] { 0, 90 })
            pen.At(default, turn: new(0, turn, 0)).In(new Paint(0xF2E6D0, 0.25f)).Box(0, height / 2, 0, 2 * radius + 0.04f, height + 0.04f, 0.2f, 0.01f);
    }

    /// <summary>Old clothes that nobody has put away: one can drive over them.</summary>
    static void DrawBundle(Pen pen, int seed)
    {
        for (var i = 0; i < 3; i++)
            pen.At(new(0.3f * Noise.Pick(seed, i) - 0.15f, 0.1f * i, 0.3f * Noise.Pick(i, seed) - 0.15f), turn: new(0, 70 * i + 40 * Noise.Pick(seed), 0))
                .In(new Paint(Color.Hex(Covers[(seed + i) % Covers.Length]), 0.02f)).Cushion(new(1.25f - 0.2f * i, 0.16f, 0.95f - 0.15f * i), 0.07f);
    }

    static void DrawHatBoxes(Pen pen, int seed)
    {
        DrawHatBox(pen, 0.9f, 0.8f, seed);
        DrawHatBox(pen.At(new(0.06f, 0.8f, 0), turn: new(0, 30, 0)), 0.7f, 0.65f, seed + 1);
        DrawHatBox(pen.At(new(-0.04f, 1.45f, 0), turn: new(0, 75, 0)), 0.5f, 0.55f, seed + 2);
    }

    /// <summary>Nobody has lit it for years.</summary>
    static void DrawLamp(Pen pen, int seed)
    {
        pen.In(Brass).Lathe(16, (0.4f, 0), (0.38f, 0.1f), (0.1f, 0.2f), (0.06f, 0.9f), (0.06f, 1.6f));
        pen.In(new Paint(Color.Hex(Hats[(seed + 1) % Hats.Length]), 0)).Lathe(24, static (angle, _) => 1 + 0.03f * MathF.Cos(12 * angle), (0.85f, 1.3f), (0.45f, 2.1f), (0, 2.1f));
        pen.In(new Paint(0xF2E6D0, 0)).Hoop(new(0, 1.3f, 0), Vector3.UnitY, 0.85f, 0.05f, segments: 24);
    }

    /// <summary>A round window in the gable, wide open, with the moon in it.</summary>
    void DrawHatch(Pen pen)
    {
        const float Radius = 7;
        var gable = pen.At(new(0, 0, 4), turn: new(28, 0, 0));
        for (var x = -Map.Size.X / 2 - 9; x < Map.Size.X / 2 + 9; x += 3)
            gable.In(new Paint(Wood * (0.55f + 0.14f * Noise.Pick((int)x, 5)), 0)).Box(x, 9, 1.2f, 2.92f, 24, 0.8f, 0.05f);
        var hole = gable.Along(new(0, 10, 0.6f), -Vector3.UnitZ);
        hole.In(Night).Disc(default, Vector3.UnitY, Radius, 0.25f, segments: 48);
        hole.In(Moon).Disc(new(1.6f, 0.2f, -1.2f), Vector3.UnitY, 3.4f, 0.2f, segments: 40);
        for (var i = 0; i < 14; i++)
            hole.In(Moon).Disc(new(Radius * 1.25f * (Noise.Pick(i, 1) - 0.5f), 0.24f, Radius * 1.25f * (Noise.Pick(i, 2) - 0.5f)), Vector3.UnitY, 0.08f + 0.1f * Noise.Pick(i, 3), 0.1f, segments: 6);
        hole.In(Iron).Hoop(new(0, 0.3f, 0), Vector3.UnitY, Radius, 0.55f, segments: 48);
        foreach (var side in new[] { -1, 1 }) // a shutter to each side
            gable.At(new(side * (Radius + 4), 10, 0), turn: new(0, side * 18, 0)).In(new Paint(Wood * 0.9f, 0)).Box(0, 0, 0, 6, 13, 0.5f, 0.1f);
    }
}

using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>A checked cloth between presents. Candles light its middle; towards the edges it sinks into plum blue, and all that lies there with it.</summary>
sealed class TableModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the light of a candle reaches on the cloth, in metres.</summary>
    const float Reach = 9;

    /// <summary>From one stripe or dot on wrapping paper to the next, in metres.</summary>
    const float Stripe = 1.1f;

    static readonly Color Lit = Color.Hex(0xF6E8D2), Dim = Color.Hex(0xB08CAE), Dark = Color.Hex(0x4A4486), Check = Color.Hex(0xF6D8CC);
    static readonly uint[] Papers = [0x8E7CC4, 0x6F9CC8, 0xC083AE, 0x6FB0A6, 0xD8B46A], Ribbons = [0xFFF1D6, 0xF0B53C, 0xF7C4D4], Confetti = [0xE58A9A, 0xF0C566, 0x7FB8DC, 0x8CC79A, 0xC79ADB];

    /// <summary>Of the presents round the table: gold would be brown in the dusk.</summary>
    static readonly uint[] DuskRibbons = [0xFFF1D6, 0x86E6C4, 0xF7C4D4];

    static readonly Paint Praline = new(0x7A4A32, 0.3f), Foil = new(0xE0B04C, 0.4f);

    /// <summary>And where the player begins: one sees who that is.</summary>
    readonly Vector3[] candles = [.. map.CellsOf(BirthdayTable.Candle).Concat(map.CellsOf('@')).Select(cell => map.PlaceOn(cell.X, cell.Z))];

    /// <summary>How much confetti has been thrown.</summary>
    public int Bits { get; init; } = 160;

    /// <summary>From corner to corner of the cloth, in metres: more where one sees much of it at once.</summary>
    public float Square { get; init; } = 0.5f;

    protected override int LongestOf(Stuff stuff) => 3;

    /// <summary>How bright it is at a place of the map, from 0 to 1.</summary>
    float LightAt(Vector3 place)
    {
        var way = new Vector2(place.X, place.Z) / Map.Size * 2 - Vector2.One;
        var light = 1 - Ease.Smooth(Math.Clamp((way.Length() - 0.3f) / 0.55f, 0, 1));
        foreach (var candle in candles)
            light = Math.Max(light, 1 - Ease.Smooth(Math.Clamp(Vector3.Distance(place with { Y = 0 }, candle) / Reach, 0, 1)));
        return light;
    }

    static Color ToneOf(float light) => light < 0.5f ? Color.Lerp(Dark, Dim, 2 * light) : Color.Lerp(Dim, Lit, 2 * light - 1);

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Crease = 12, Soft = 0.35f; // it has lain folded in a cupboard
        const float Lap = 0.01f, Thick = 0.004f; // each check lies over the next, or it would need corners all along its sides
        var check = new Paint(Color.Lerp(Color.White, Check, 0.5f * (x % 2 + z % 2)), 0.05f);
        var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell;
        pen.At(0, (x + z) % 2 * Thick, 0).In(check)
            .Shaded((place, cloth) =>
                ToneOf(LightAt(place + corner)).Times(cloth) * (1 - 0.07f * Fold((place + corner).X) - 0.07f * Fold((place + corner).Z)))
            .Sheet(Cell + 2 * Lap, Cell + 2 * Lap, Square);

        static float Fold(float way) => Math.Max(0, 1 - MathF.Abs(MathF.IEEERemainder(way - 1, Crease)) / Soft);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var tone = Color.Lerp(ToneOf(LightAt(new(thing.Place.X * Map.Size.X, 0, thing.Place.Y * Map.Size.Y))), Color.White, 0.65f);
        if (thing is { Size.Y: < Block, IsEdge: false })
            DrawPralines(pen, thing.Size, tone);
        else
        {
            var taller = thing.IsEdge && thing.Place.Y > 0.75f ? 1 + Noise.Pick(thing.Seed, 8) : 1; // only far away, where it hides nothing
            DrawPresent(pen, thing.Size with { Y = thing.Size.Y * taller }, thing.Seed, tone, thing.IsEdge ? DuskRibbons : Ribbons);
        }
    }

    /// <summary>A slice of sponge.</summary>
    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(0xE9C27A, 0)).Shaded(static (place, sponge) => MathF.Abs(place.Y - 1) < 0.2f ? Color.Hex(0xFFF3DC) : sponge));

    protected override void DrawRoom(Pen pen)
    {
        const float Around = 60;
        pen.At(0, -0.06f, 0).In(new Paint(Dark, 0)).Sheet(Map.Size.X + Around, Map.Size.Y + Around, 6);
        DrawConfetti(pen.Piece("confetti", baking: Baking with { Darkens = false }).At(-Map.Size.X / 2, 0.012f, -Map.Size.Y / 2));
    }

    /// <summary>Round and square bits of paper; the farther out, the fewer.</summary>
    void DrawConfetti(Pen pen)
    {
        const float Small = 0.2f, Large = 0.34f;
        for (var i = 0; i < Bits; i++)
        {
            var place = new Vector3(Noise.Pick(i, 1) * Map.Size.X, 0, Noise.Pick(i, 2) * Map.Size.Y);
            if (LightAt(place) is var light && light < Noise.Pick(i, 3) || Map[place] is not { Top: 0 })
                continue;
            // or in the dusk one would take it for dirt
            pen.At(place, turn: new(0, 360 * Noise.Pick(i, 4), 0))
                .In(new Paint(Color.Hex(Confetti[i % Confetti.Length]).Times(Color.Lerp(ToneOf(light), Color.White, 0.5f)), 0))
                .Round(float.Lerp(Small, Large, Noise.Pick(i, 5)), square: 9, around: i % 3 == 0 ? 4 : 8);
        }
    }

    /// <summary>A box with a lid, in striped or dotted paper, with a ribbon both ways round, and a bow.</summary>
    static void DrawPresent(Pen pen, Vector3 size, int seed, Color tone, uint[] ribbons)
    {
        const float Lid = 0.6f, Over = 0.12f, Band = 0.5f;
        var (width, depth) = (size.X - 0.1f - 2 * Over, size.Z - 0.1f - 2 * Over);
        var paper = Color.Hex(Papers[(int)(Noise.Pick(seed, 4) * 97) % Papers.Length]).Times(tone);
        var (print, ribbon) = (new Paint(Color.Lerp(paper, Lit.Times(tone), 0.45f), 0.08f),
            new Paint(Color.Hex(ribbons[(int)(Noise.Pick(seed, 6) * 97) % ribbons.Length]).Times(Color.Lerp(tone, Color.White, 0.6f)), 0.15f));
        Layer(new(paper, 0.08f), 0, width, depth, lift: 0);
        if (seed % 2 == 0)
            for (var x = Stripe; x < width / 2 - 0.3f; x += Stripe)
                foreach (var side in new[] { -x, x })
                    Layer(print, side, Stripe / 2, depth, lift: 0.015f);
        else
            for (var x = -MathF.Floor(width / 2 / Stripe); x <= width / 2 / Stripe; x++)
                for (var z = -MathF.Floor(depth / 2 / Stripe); z <= depth / 2 / Stripe; z++)
                    if ((int)(x + z) % 2 != 0)
                        pen.In(print).At(x * Stripe, size.Y + 0.015f, z * Stripe).Round(0.32f, square: 9, around: 10);
        Layer(ribbon, 0, Band, depth, lift: 0.03f);
        Layer(ribbon, 0, width, Band, lift: 0.03f);
        pen.At(new(0, size.Y, 0), scale: Math.Min(0.95f, size.Z / 4)).Bow(ribbon, folds: 6);

        void Layer(Paint paint, float x, float wide, float deep, float lift)
        {
            var (more, edge) = (2 * lift, lift > 0 ? 0 : 0.06f);
            pen.In(paint).Box(x, (size.Y - Lid) / 2, 0, wide + (wide < width ? 0 : more), size.Y - Lid, deep + (deep < depth ? 0 : more), edge);
            pen.In(paint).Box(x, size.Y - (Lid - lift) / 2, 0, wide + (wide < width ? 0 : more + 2 * Over), Lid + lift, deep + (deep < depth ? 0 : more + 2 * Over), edge);
        }
    }

    /// <summary>A box of them, open.</summary>
    static void DrawPralines(Pen pen, Vector3 size, Color tone)
    {
        const float Rim = 0.16f, Each = 0.88f;
        var (width, depth) = (size.X - 0.15f, size.Z - 0.15f);
        pen.In(new Paint(Color.Hex(0xC24D74).Times(tone), 0.1f)).Box(0, size.Y * 0.4f, 0, width - 0.1f, size.Y * 0.8f, depth - 0.1f, 0);
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Foil).Box(0, size.Y / 2, side * (depth - Rim) / 2, width, size.Y, Rim, 0.03f);
            pen.In(Foil).Box(side * (width - Rim) / 2, size.Y / 2, 0, Rim, size.Y, depth, 0.03f);
        }
        for (var x = Each / 2 - MathF.Floor(width / Each) * Each / 2; x < width / 2; x += Each)
            for (var z = Each / 2 - MathF.Floor(depth / Each) * Each / 2; z < depth / 2; z += Each)
                pen.In((int)(x + z + 20) % 2 == 0 ? Praline : Praline with { Color = Color.Hex(0xF2E2C4) }).Dome(new(x, size.Y * 0.78f, z), 0.33f, squash: 0.75f, segments: 12);
    }
}

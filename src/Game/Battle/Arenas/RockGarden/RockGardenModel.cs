using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>Raked sand in a tray with blossoms on its rim, and stones that somebody has painted, and given faces. In two ponds of blue sand great water lilies
/// bloom, and beside each lies the pad on which one begins. Outside stands a bonsai, and the rake lies ready.</summary>
sealed class RockGardenModel(BattleMap map) : ToyGround(map)
{
    /// <summary>Metres from one furrow to the next, and how broad each is. A cell has a whole number of them.</summary>
    const float Furrow = Cell / 3, Line = 0.2f;

    /// <summary>How far the furrows swing to both sides, and how long a wave is, in metres.</summary>
    const float Swing = 0.5f, Wave = 3 * Cell;

    /// <summary>By how much each colour lies above the one below.</summary>
    const float Layer = 0.01f;

    /// <summary>Where the water lily of team 2 blooms, seen from the middle of the map. That of team 1 does opposite.</summary>
    public static readonly Vector2 Lily = new(6 * Cell, 3 * Cell);

    /// <summary>Where team 2 has its pad, and the middle of the pond around both; and how far its shore is from there.</summary>
    static readonly Vector2 Start = new(8.5f * Cell, 2.5f * Cell), Pond = new(21, 8.6f), Shore = new(8.3f, 7.3f);

    static readonly Color Lilac = Color.Hex(0xB49AF0), Cream = Color.Hex(0xFFF3E0), Moss = Color.Hex(0x86A84E),
        Frame = Color.Hex(0x9A7FEA);

    static readonly Paint Sand = new(0xFFE09E, 0), Raked = new(0xF0B668, 0), Foam = new(0xFFF8E6, 0), Blue = new(0x22BCCB, 0), Ripple = new(0x5AD8E0, 0),
        Bamboo = new(0xD9B56C, 0.2f), Glaze = new(0x3F6E86, 0.6f), Bark = new(0x7B5A42, 0.05f), Ink = new(0x4A2E5C, 0), Blush = new(0xFF8FA8, 0),
        Pad = new(0xD8F583, 0.05f, glow: 0.12f), Stalk = new(0x6CC24A, 0.05f),
        Blossom = new(0xFFE4F0, 0), Heart = new(0xFF7FB4, 0);

    protected override int LongestOf(Stuff stuff) => 8;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        pen.In(Sand).Sheet(Cell, Cell, 0.75f);
        for (var at = (Furrow - Cell) / 2; at < Cell / 2; at += Furrow)
            pen.At(0, Layer, at).In(Raked).Ribbon(along => new(along, Swing * MathF.Sin((along + (x + 0.5f) * Cell) * MathF.Tau / Wave)), -Cell / 2, Cell / 2, Line, steps: 8);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        if (thing.IsEdge)
        {
            pen.In(new Paint(Frame * (0.94f + 0.08f * Noise.Pick(thing.Seed)), 0.08f)).Shaded(static (place, wood) =>
                wood * (0.85f + 0.3f * Noise.Smooth(new(place.X * 0.25f, place.Y, place.Z * 3)))).Cushion(size - new Vector3(0.02f, 0, 0.02f), 0.25f);
            DrawBlossoms(pen.At(0, size.Y + 0.02f, 0), thing);
            return;
        }
        if (size.Z > Cell)
        {
            pen.WaterLily();
            return;
        }
        var (stone, shift) = (thing.Seed % 2 == 0 ? Lilac : Cream, new Vector3(thing.Seed));
        pen.In(new Paint(stone, 0.08f)).Shaded((place, color) => color * (0.92f + 0.16f * Noise.Smooth(place * 0.8f + shift)))
            .Cushion(size - new Vector3(0.12f, 0, 0.12f), MathF.Min(size.Y, 1.2f) * 0.8f);
        pen.At(0, size.Y + 0.02f, 0).Face(0.9f, Ink, Blush);
        DrawRings(pen, new Vector2(size.X, size.Z) / 2);
    }

    /// <summary>As if they had fallen from a cherry tree.</summary>
    static void DrawBlossoms(Pen pen, Thing rim)
    {
        for (var i = 0; i < rim.Size.X / 3.5f; i++)
        {
            var (aside, large) = ((i % 2 - 0.5f) * 0.45f * rim.Size.Z, 0.8f + 0.5f * Noise.Pick(rim.Seed, i));
            var blossom = pen.At(new(3.5f * (i + 0.5f) - rim.Size.X / 2, 0, aside), turn: new(0, 100 * i, 0), scale: large);
            blossom.In(Blossom).Patch(static angle => 0.5f + 0.5f * MathF.Sqrt(MathF.Abs(MathF.Cos(2.5f * angle))), square: 2, around: 40);
            blossom.At(0, 0.02f, 0).In(Heart).Round(0.24f, square: 2, around: 10);
        }
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Cream, 0.05f)), 0.2f);

    protected override void DrawRoom(Pen pen)
    {
        pen.In(new Paint(Frame * 0.8f, 0.1f)).Box(0, -0.75f, 0, Map.Size.X + 1.2f, 1.4f, Map.Size.Y + 1.2f, 0.25f);
        pen.At(0, -1.4f, 0).Boards(Map.Theme.Table);
        DrawBonsai(pen.At(new(-7, -1.4f, Map.Size.Y / 2 + 9.5f), turn: new(0, 12, 0)));
        foreach (var side in ForBothTeams(pen.Piece("ponds", baking: Baking.Mat)))
        {
            DrawPond(side.At(-Pond.X, 0, -Pond.Y));
            DrawPad(side.At(new(-Start.X, 5 * Layer, -Start.Y), turn: new(0, 150, 0)));
        }
        DrawRake(pen.At(new(Map.Size.X / 2 + 6, -1.1f, -4), turn: new(0, 8, 0)));
    }

    /// <summary>Two furrows around something, in the place of those that run across the garden.</summary>
    /// <param name="half">From its middle to its sides.</param>
    static void DrawRings(Pen pen, Vector2 half)
    {
        DrawRing(pen.At(0, 2 * Layer, 0).In(Sand), half + new Vector2(Furrow), 2.3f * Furrow);
        foreach (var ring in new[] { 1, 2 })
            DrawRing(pen.At(0, 3 * Layer, 0).In(Raked), half + new Vector2(ring * Furrow), Line);
    }

    static void DrawPond(Pen pen)
    {
        DrawRings(pen, Shore);
        pen.At(0, 3 * Layer, 0).In(Blue).Patch(Oval(Shore), square: 0.7f, around: 96);
        DrawRing(pen.At(0, 4 * Layer, 0).In(Foam), Shore, 2 * Line);
        foreach (var inside in new[] { 1.4f, 2.8f })
            DrawRing(pen.At(0, 4 * Layer, 0).In(Ripple), Shore - new Vector2(inside), Line);
    }

    static void DrawRing(Pen pen, Vector2 half, float breadth)
    {
        var rim = Oval(half);
        pen.Ribbon(angle => rim(angle) * new Vector2(MathF.Cos(angle), MathF.Sin(angle)), 0, MathF.Tau, breadth, steps: 72);
    }

    /// <summary>The outline of something with round corners.</summary>
    /// <param name="half">From its middle to its sides.</param>
    static Func<float, float> Oval(Vector2 half) => angle =>
        MathF.Pow(MathF.Pow(MathF.Abs(MathF.Cos(angle)) / half.X, 3.5f) + MathF.Pow(MathF.Abs(MathF.Sin(angle)) / half.Y, 3.5f), -1 / 3.5f);

    /// <summary>A leaf of the water lily, with a notch and veins. A tank has room on it.</summary>
    static void DrawPad(Pen pen)
    {
        const float Radius = 2.5f;
        pen.In(Stalk).Patch(static angle => Leaf(angle) + 0.2f, around: 72);
        pen.At(0, Layer, 0).In(Pad).Patch(Leaf, around: 72);
        for (var i = 1; i < 8; i++)
            pen.At(new(0, 2 * Layer, 0), turn: new(0, 45 * i, 0)).In(Stalk).Ribbon(static at => new(-at, 0), 0.3f, 0.8f * Radius, static at => 0.16f * (1 - at / Radius), steps: 4);

        static float Leaf(float angle) => Radius * Between(0, 0.3f, MathF.Abs(angle - MathF.PI));
    }

    static void DrawBonsai(Pen pen)
    {
        pen.In(Glaze).Cushion(new(11, 3, 7), 0.6f);
        pen.In(Glaze).Box(0, 2.9f, 0, 11.8f, 0.5f, 7.8f, 0.2f);
        pen.In(new Paint(Moss, 0)).Blob(new(0, 2.8f, 0), new(5.4f, 0.9f, 3.5f), fineness: 3, dents: 0.1f);
        pen.In(Bark).Taper(1.1f, 0.4f, 14, new(1.5f, 3, 0), new(0.6f, 4.8f, 0.2f), new(-1.2f, 6.4f, 0.3f), new(-1.1f, 8.2f, 0), new(0.8f, 9.8f, -0.2f), new(1.6f, 11.5f, 0));
        pen.In(Bark).Taper(0.45f, 0.2f, 10, new(-1.2f, 6.6f, 0.3f), new(-3.2f, 7.4f, 0.2f), new(-5, 7.6f, 0));
        pen.In(Bark).Taper(0.4f, 0.2f, 10, new(0.3f, 9.4f, -0.2f), new(3, 9.2f, -0.6f), new(4.6f, 9.4f, -0.8f));
        foreach (var (x, y, z, radius) in new[] { (-5f, 8.2f, 0f, 2.7f), (4.6f, 10f, -0.8f, 2.4f), (1.4f, 12.4f, 0f, 3f), (-1.8f, 10.8f, 1.4f, 1.7f) })
            for (var i = 0; i < 5; i++)
            {
                var (sine, cosine) = MathF.SinCos(i * MathF.Tau / 4);
                var aside = i == 4 ? 0 : radius * 0.5f;
                pen.In(new Paint(Color.Lerp(Color.Hex(0x4F7A3E), Color.Hex(0x86A850), 0.25f * i), 0)).Blob(new(x + cosine * aside, y + (i == 4 ? 0.5f : 0), z + sine * aside * 0.8f),
                    new(radius * 0.62f, radius * 0.42f, radius * 0.58f), fineness: 3, dents: 0.3f, dentSize: 4, seed: i + (int)x);
            }
    }

    static void DrawRake(Pen pen)
    {
        pen.In(Bamboo).Rod(new(0, 0.3f, -14), new(0, 0.5f, 13), 0.34f, segments: 14);
        for (var i = 0; i < 5; i++)
            pen.In(Bamboo).Hoop(new(0, 0.32f + i * 0.04f, -12 + i * 5.5f), Vector3.UnitZ, 0.35f, 0.07f, segments: 14);
        pen.In(Bark).Box(0, 0.5f, 13.4f, 8, 0.8f, 1, 0.12f);
        for (var i = -3; i <= 3; i++)
            pen.In(Bark).Box(i * 1.15f, 0.3f, 14.6f, 0.5f, 0.5f, 2, 0.1f, topWidth: 0.8f);
    }
}

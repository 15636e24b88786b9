using Game.Battlefield.Scenery;
using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.RockGarden;

/// <summary>Raked sand in a tray with blossoms on its rim, and stones that somebody has painted, and given faces. In two ponds of blue sand great water lilies bloom. Beside it stands a bonsai, and the rake lies ready.</summary>
sealed class RockGardenModel(BattleMap map) : ToyGround(map)
{
    /// <summary>Metres from one furrow to the next, and how far they run round a stone.</summary>
    const float Furrow = 1, Ripples = 2;

    /// <summary>How far a pond reaches from its lily, and how far the furrows run round its shore, in metres.</summary>
    const float Pond = 2.8f, Beach = 3;

    /// <summary>Where the water lily of team 2 blooms, seen from the middle of the map. That of team 1 does opposite.</summary>
    public static readonly Vector2 Lily = new(6 * Cell, 3 * Cell);

    static readonly Color Sand = Color.Hex(0xFFCB74), Shade = Color.Hex(0xEE9C4C), Lilac = Color.Hex(0xB49AF0), Cream = Color.Hex(0xFFF3E0), Moss = Color.Hex(0x86A84E),
        Frame = Color.Hex(0x86D2B0), Blue = Color.Hex(0x35B4C4), DeepBlue = Color.Hex(0x1C7FA6);

    static readonly Paint Bamboo = new(0xD9B56C, 0.2f), Glaze = new(0x3F6E86, 0.6f), Bark = new(0x7B5A42, 0.05f), Ink = new(0x4A2E5C, 0), Blush = new(0xFF8FA8, 0), Pad = new(0x6DC544, 0.1f),
        Blossom = new(0xFFE4F0, 0), Heart = new(0xFF7FB4, 0);

    protected override int LongestOf(Stuff stuff) => 8;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        var corner = new Vector3((x + 0.5f) * Cell, 0, (z + 0.5f) * Cell);
        pen.In(new Paint(Sand, 0)).Shaded((place, _) =>
        {
            var at = place + corner;
            var (way, shore) = (WayToStone(at), Pond + 0.5f * MathF.Sin(at.X * 0.9f) * MathF.Sin(at.Z * 0.8f) - WayToLily(at));
            var across = shore > -Beach ? shore : way < Ripples ? way : at.Z + 0.12f * MathF.Sin(at.X * 0.35f);
            var furrow = 0.5f + 0.5f * MathF.Cos(across / Furrow * MathF.Tau);
            var dry = Color.Lerp(Shade, Sand, furrow);
            return Color.Lerp(dry, Color.Lerp(DeepBlue, Blue, 0.5f + 0.5f * MathF.Cos(shore / Furrow * MathF.Tau)), Between(0, 0.4f, shore));
        }).Sheet(Cell, Cell, 0.1875f);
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
        foreach (var side in ForBothTeams(pen))
            foreach (var (x, z, radius) in new[] { (-3.9f, -4.6f, 0.95f), (2.1f, -4.8f, 1.25f), (4.7f, 0.6f, 1.05f), (-4.4f, 2.6f, 0.8f) })
                side.At(new(x - Lily.X, 0.03f, z - Lily.Y), turn: new(0, 70 * x, 0)).In(Pad).Patch(angle => radius * Between(0, 0.35f, MathF.Abs(angle - MathF.PI)), around: 36);
        DrawRake(pen.At(new(Map.Size.X / 2 + 6, -1.1f, -4), turn: new(0, 8, 0)));
    }

    /// <summary>From a place of the map to the nearest stone, in metres, as far as one looks.</summary>
    float WayToStone(Vector3 at)
    {
        var nearest = float.MaxValue;
        var (column, row) = ((int)(at.X / Cell), (int)(at.Z / Cell));
        for (var x = column - 1; x <= column + 1; x++)
            for (var z = row - 1; z <= row + 1; z++)
                if (Map[x, z].Walls.Count > 0)
                {
                    var way = Vector2.Max(Vector2.Abs(new Vector2(at.X, at.Z) - new Vector2(x + 0.5f, z + 0.5f) * Cell) - new Vector2(Cell / 2), default);
                    nearest = MathF.Min(nearest, way.Length());
                }
        return nearest;
    }

    /// <summary>From a place of the map to the nearer of the two water lilies, in metres.</summary>
    float WayToLily(Vector3 at)
    {
        var place = new Vector2(at.X, at.Z) - Map.Size / 2;
        return Vector2.Max(Vector2.Abs(place * MathF.Sign(place.Y) - Lily) - new Vector2(Cell), default).Length();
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

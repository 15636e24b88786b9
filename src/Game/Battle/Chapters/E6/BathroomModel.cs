using Game.Battle.Arenas.Bathtub;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E6;

/// <summary>Large white tiles with mint ones between their corners and folded towels round them. Low light lies on the floor, and a film of water.</summary>
sealed class BathroomModel(BattleMap map) : ToyGround(map)
{
    /// <summary>How far the rest of the floor lies below, in metres.</summary>
    const float Next = -0.2f;

    static readonly Color White = Color.Hex(0xDCE2DC), Mint = Color.Hex(0x6DB8A4), Sunlit = Color.Hex(0xFFF3D2);
    static readonly Paint Enamel = new(0xF4F1EA, 0.3f), Brass = new(0xD9A845, 0.5f);
    static readonly uint[] Towels = [0xE9B49E, 0xE6D7B4, 0x9DBBA6, 0xC9B4D2];

    /// <summary>Where light falls through windows, in metres from where the player begins. Each throws four panes.</summary>
    public Vector3[] Windows { get; init; } = [new(-3.5f, 0, 2.8f), new(10, 0, 17), new(-15, 0, 20)];

    /// <summary>Of the tiles where no light falls.</summary>
    public Color Shade { get; init; } = Color.Hex(0x1670C4);

    /// <summary>Of the small tiles between their corners where no light falls, if they aren't just a little greener than the large ones.</summary>
    public Color? Inlay { get; init; }

    /// <summary>Between the tiles.</summary>
    public Color Grout { get; init; } = Color.Hex(0xA3B8B4);

    WindowLight[] Sun => field ??= [.. from start in Map.CellsOf('@') from window in Windows select new WindowLight(Map.PlaceOn(start.X, start.Z) + window, 5.6f)];

    protected override Baking Baking => base.Baking with { Sun = Bathroom.ToSun };

    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 5 : 4;

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const float Joint = 0.1f, Small = 1.35f, Lap = 0.01f; // the quarters of a tile lie over one another, or each would need corners all along its sides
        var (isLeft, isNear) = (x % 2 == 0, z % 2 == 0); // of its tile
        var corner = new Vector3(x + 0.5f, 0, z + 0.5f) * Cell;
        var aside = new Vector3(isLeft ? 1 : -1, 0, isNear ? 1 : -1) * (Joint / 2 + Lap) / 2;
        pen.At(aside).In(new Paint(White * (0.96f + 0.07f * Noise.Pick(x / 2, z / 2)), 0.09f))
            .Shaded((place, tile) => Cast(tile, place + corner + aside, Shade)).Sheet(Cell - Joint / 2 + Lap, Cell - Joint / 2 + Lap, 0.43f);
        if (!isLeft || !isNear)
            return;
        pen = pen.At(new(-Cell / 2, 0, -Cell / 2), turn: new(0, 45, 0));
        pen.At(0, 0.004f, 0).In(new Paint(Grout, 0)).Sheet(Small + 2 * Joint, Small + 2 * Joint, 1);
        var diamond = Matrix4x4.CreateRotationY(MathF.PI / 4);
        pen.At(0, 0.008f, 0).In(new Paint(Inlay ?? Mint, 0.1f))
            .Shaded((place, color) => Cast(color, Vector3.Transform(place, diamond) + corner - new Vector3(Cell / 2, 0, Cell / 2), Inlay ?? Shade))
            .Sheet(Small, Small, 0.45f);

        Color Cast(Color tile, Vector3 place, Color shade) => Color.Lerp(Color.Lerp(tile, shade, 0.7f), Color.Lerp(tile * 1.1f, Sunlit, 0.75f), SunAt(place));
    }

    float SunAt(Vector3 place)
    {
        var most = 0f;
        foreach (var window in Sun)
            most = Math.Max(most, window.At(place));
        return most;
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        if (thing.IsEdge)
            BathThings.Towel(pen, thing.Size, Color.Hex(Towels[(int)(Noise.Pick(thing.Seed, 3) * 97) % Towels.Length]));
        else
            BathThings.Wall(pen, thing.Stuff, thing.Size, thing.Seed);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(Enamel));

    protected override void DrawRoom(Pen pen)
    {
        pen.At(0, -0.03f, 0).In(new Paint(Grout, 0)).Sheet(Map.Size.X, Map.Size.Y, 1.5f);
        DrawBeyond(pen);
        DrawTub(pen.At(-4, Next, Map.Size.Y / 2 + 9));
        foreach (var (aside, ahead, height) in new[] { (-6.5f, -9, 0), (-7, 1, 0), (-6.8f, -3.8f, 4.6f) })
            DrawRoll(pen.At(aside - Map.Size.X / 2, Next + height, ahead));
    }

    /// <summary>The same floor without joints, as far as one sees.</summary>
    void DrawBeyond(Pen pen)
    {
        const float Tile = 6, Gap = 0.14f;
        const int Reach = 4; // tiles beyond the map
        var (columns, rows) = ((int)(Map.Size.X / Tile) + 2 * Reach, (int)(Map.Size.Y / Tile) + 2 * Reach);
        pen.At(0, Next - 0.03f, 0).In(new Paint(Grout, 0)).Sheet(columns * Tile, rows * Tile, Tile);
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
                if (i < Reach || j < Reach || i >= columns - Reach || j >= rows - Reach)
                    pen.At((i + 0.5f - columns / 2f) * Tile, Next, (j + 0.5f - rows / 2f) * Tile).In(new Paint((i + j) % 2 == 0 ? White * 0.9f : Mint, 0.08f)).Sheet(Tile - Gap, Tile - Gap, 2);
    }

    /// <summary>It stands on feet of lions.</summary>
    static void DrawTub(Pen pen)
    {
        const float Length = 44, Foot = 3;
        pen.In(Enamel).At(0, Foot, 0).Bolster(24, (new(-Length / 2, 5, 0), 4.6f), (new(-Length / 3, 4.6f, 0), 5.4f), (new(Length / 3, 4.6f, 0), 5.4f), (new(Length / 2, 5, 0), 4.6f));
        foreach (var side in new[] { -1, 1 })
        {
            pen.In(Brass).Taper(1.2f, 0.7f, 14, new(side * 14, Foot + 2, -4), new(side * 14, 2.6f, -5.4f), new(side * 14, 1, -5));
            for (var toe = -1; toe < 2; toe++)
                pen.In(Brass).Ball(new(side * 14 + toe * 0.8f, 0.6f, -5.6f), 0.65f, segments: 12);
        }
    }

    /// <summary>Paper. Somebody has built a tower of it.</summary>
    static void DrawRoll(Pen pen) =>
        pen.In(new Paint(0xF2EDE4, 0)).Lathe(30, (1.1f, 0.1f), (1.2f, 0), (3, 0), (3.1f, 0.2f), (3.1f, 4.3f), (3, 4.5f), (1.2f, 4.5f), (1.1f, 4.4f));
}

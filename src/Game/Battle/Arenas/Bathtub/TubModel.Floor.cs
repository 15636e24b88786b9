using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.Bathtub;

// The mosaic: two goldfish that chase each other round the drain.
sealed partial class TubModel
{
    /// <summary>From one tile to the next, and the joint between them, in metres.</summary>
    const float Tile = 0.75f, Gap = 0.07f;

    /// <summary>The line on which the fish swim, and how long they are on it, in radians.</summary>
    static readonly Vector2 Round = new(15.5f, 10.2f);
    const float Length = 2.3f;

    static readonly Color Pale = Color.Hex(0xCDEBE6), Light = Color.Hex(0xB2E0DC), Sea = Color.Hex(0x8ACDD0), Deep = Color.Hex(0x3F97A6),
        Gold = Color.Hex(0xF0A05A), Copper = Color.Hex(0xDB7747), Cream = Color.Hex(0xFBEBCB), Ink = Color.Hex(0x1F4652);

    protected override void DrawFloor(Pen pen, int x, int z)
    {
        const int Row = (int)(Cell / Tile);
        var (left, low) = (x * Cell - Map.Size.X / 2, z * Cell - Map.Size.Y / 2);
        var floor = pen.At(-left - Cell / 2, 0, -low - Cell / 2);
        for (var i = 0; i < Row * Row; i++)
        {
            var (aside, ahead) = (left + (i % Row + 0.5f) * Tile, low + (i / Row + 0.5f) * Tile);
            if (Tub.WayToWall(aside, ahead) < -0.3f)
                continue;
            var glaze = GlazeAt(aside, ahead) * (0.94f + 0.1f * Noise.Pick((int)(aside * 4), (int)(ahead * 4), 5));
            DrawTile(floor.In(new Paint(glaze, 0.1f)), aside, ahead, (Tile - Gap) / 2, 0);
            DrawTile(floor.In(Joint), aside, ahead, Tile / 2, -0.025f); // after the tile, which hides most of it
        }
    }

    static void DrawTile(Pen pen, float x, float z, float half, float above)
    {
        pen.Quad(At(-half, -half), At(half, -half), At(half, half), At(-half, half));

        int At(float aside, float ahead) => pen.Corner(new(x + aside, Tub.FloorAt(x + aside) + above, z + ahead), Vector3.UnitY);
    }

    static Color GlazeAt(float x, float z)
    {
        if (Tub.WayToWall(x, z) is var way and < 2.4f)
            return way is > 0.8f and < 1.6f ? Cream : Deep;
        if (new Vector2(x, z).Length() is var toDrain and < 4.2f)
            return toDrain is > 2.4f and < 3.4f ? Cream : Deep;
        var waves = MathF.Sin(z * 0.9f + 1.3f * MathF.Sin(x * 0.42f));
        return FishAt(x, z) ?? (waves > 0.72f ? Sea : waves > 0.1f ? Light : Pale);
    }

    /// <summary>Null beside the fish.</summary>
    static Color? FishAt(float x, float z)
    {
        if (x < 0)
            (x, z) = (-x, -z); // the other one is the same, half a round further on
        var along = MathF.Atan2(z / Round.Y, x / Round.X) / Length + 0.5f; // from the nose to the tip of the tail
        var aside = (new Vector2(x / Round.X, z / Round.Y).Length() - 1) * (Round.X + Round.Y) / 2;
        if (along is < -0.03f or > 1)
            return null;
        var body = along < 0.78f ? 3.4f * MathF.Sqrt(Math.Clamp(along * 8 + 0.1f, 0, 1)) * (1 - 0.84f * Between(0.28f, 0.78f, along)) : 0;
        var tail = along > 0.74f ? 0.5f + 4 * (along - 0.74f) / 0.26f : 0;
        var fin = along is > 0.26f and < 0.42f ? body + 2.2f * (along - 0.26f) / 0.16f : 0;
        var (half, way) = (MathF.Max(body, MathF.Max(tail, fin)), MathF.Abs(aside));
        if (along > 0.9f && way < (along - 0.9f) * 16)
            return null; // the notch in the tail
        if (way > half)
            return way < half + 0.8f ? Deep : null;
        if (along is > 0.1f and < 0.14f && way is > 1 and < 1.9f)
            return Ink; // an eye
        if (way > body)
            return (int)MathF.Floor(along * 50) % 2 == 0 ? Gold : Cream;
        return MathF.Sin(along * 19) + 0.4f * MathF.Sin(aside * 2.2f) > 0.5f ? Cream : way > body - 0.9f ? Copper : Gold;
    }
}

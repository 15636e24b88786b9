using static Engine.Animation.Ease;

namespace Game.Battle.Arenas.Bathtub;

// The mosaic: two goldfish that chase each other round the drain.
sealed partial class TubModel
{
    /// <summary>From one tile to the next, and the joint between them, in metres.</summary>
    const float Tile = 0.75f, Gap = 0.07f;

    /// <summary>The line on which the fish swim.</summary>
    static readonly Vector2 Round = new(15.5f, 10.5f);

    static readonly Color Pale = Color.Hex(0xCFE3DE), Light = Color.Hex(0xBBD8D4), Sea = Color.Hex(0x9CC6C6), Deep = Color.Hex(0x5E9FA8), Gold = Color.Hex(0xE59A5C),
        Copper = Color.Hex(0xCE7446), Cream = Color.Hex(0xF3E3C4), Ink = Color.Hex(0x2F5560);

    void DrawFloor(Pen pen)
    {
        var (columns, rows) = ((int)(Tub.Size.X / Tile), (int)(Tub.Size.Y / Tile));
        for (var i = 0; i < columns; i++)
            for (var j = 0; j < rows; j++)
            {
                var (x, z) = ((i + 0.5f) * Tile - Tub.Size.X / 2, (j + 0.5f) * Tile - Tub.Size.Y / 2);
                if (Tub.WayToWall(x, z) < -0.3f)
                    continue;
                DrawSquare(pen.In(Joint), x, z, Tile / 2, -0.025f);
                var color = ColorAt(x, z) * (0.95f + 0.09f * Noise.Pick(i, j, 5));
                DrawSquare(pen.In(new Paint(color, 0.1f)), x, z, (Tile - Gap) / 2, 0);
            }
    }

    static void DrawSquare(Pen pen, float x, float z, float half, float above)
    {
        pen.Quad(At(-half, -half), At(half, -half), At(half, half), At(-half, half));

        int At(float aside, float ahead) => pen.Corner(new(x + aside, Tub.FloorAt(x + aside) + above, z + ahead), Vector3.UnitY);
    }

    static Color ColorAt(float x, float z)
    {
        if (Tub.WayToWall(x, z) is var way and < 2.4f)
            return way < 0.8f || way > 1.6f ? Deep : Cream;
        if (FishAt(x, z) is { } scale)
            return scale;
        var waves = MathF.Sin(z * 0.9f + 1.3f * MathF.Sin(x * 0.42f));
        return waves > 0.72f ? Sea : waves > 0.1f ? Light : Pale;
    }

    /// <summary>Null beside the fish.</summary>
    static Color? FishAt(float x, float z)
    {
        if (x < 0)
            (x, z) = (-x, -z); // the other one is the same, half a round further on
        var angle = MathF.Atan2(z / Round.Y, x / Round.X);
        var along = (angle + 1.15f) / 2.3f; // from the nose to the tail
        var aside = (new Vector2(x / Round.X, z / Round.Y).Length() - 1) * (Round.X + Round.Y) / 2;
        if (along is < 0 or > 1)
            return null;
        var body = 2.9f * MathF.Sqrt(Math.Clamp(along * 7, 0, 1)) * (1 - 0.85f * Between(0.25f, 0.78f, along));
        var tail = along > 0.78f ? 3.4f * (along - 0.78f) / 0.22f - (along > 0.93f ? 0 : 0) : 0;
        var fin = along is > 0.24f and < 0.42f ? body + 2.2f * (along - 0.24f) / 0.18f : 0;
        var half = MathF.Max(MathF.Max(body, tail), fin);
        var out_ = MathF.Abs(aside);
        if (out_ > half)
            return out_ < half + 0.75f ? Deep : null;
        if (along > 0.9f && out_ < (along - 0.9f) * 14)
            return null; // the notch in the tail
        if (along is > 0.075f and < 0.11f && out_ is > 0.8f and < 1.7f)
            return Ink;
        if (out_ > body || along > 0.78f)
            return (int)MathF.Floor(along * 60) % 2 == 0 ? Gold : Cream;
        return MathF.Sin(along * 21) + 0.4f * MathF.Sin(aside * 2.2f) > 0.55f ? Cream : out_ > body - 0.8f ? Copper : Gold;
    }
}

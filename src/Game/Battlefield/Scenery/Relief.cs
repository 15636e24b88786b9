using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

/// <summary>The soft shapes of the ground: round hills, and the basins of pools. What is seen and what is driven on both come from here.</summary>
sealed class Relief(BattleMap map)
{
    /// <summary>Of a basin, in metres.</summary>
    public const float ShoreWidth = 1.7f;

    /// <summary>Where the water stands.</summary>
    public const float WaterLevel = -0.2f;

    public const float HillHeight = 1.15f, HillRadius = 4.2f;

    const float Cell = BattleMap.CellSize;

    /// <summary>How much higher the ground is than the earth of its cell.</summary>
    public float HeightAt(float x, float z)
    {
        var (column, row) = ((int)MathF.Floor(x / Cell), (int)MathF.Floor(z / Cell));
        if (map[column, row].Surface == Stuff.Water)
            return -map.WaterDepth * Between(0.05f, ShoreWidth, WayFromShore(x, z, column, row));
        var height = 0f;
        for (var i = column - 2; i <= column + 2; i++)
            for (var j = row - 2; j <= row + 2; j++)
                if (map[i, j].IsHill && map[i, j].Earth == map[column, row].Earth)
                    height = MathF.Max(height, HillAt(new Vector2(x - (i + 0.5f) * Cell, z - (j + 0.5f) * Cell).Length()));
        return height;
    }

    public Vector3 NormalAt(float x, float z)
    {
        const float Near = 0.5f; // metres: the foot of a hill is a crease otherwise
        return new Vector3(HeightAt(x - Near, z) - HeightAt(x + Near, z), 2 * Near, HeightAt(x, z - Near) - HeightAt(x, z + Near)).Normalised();
    }

    /// <summary>Whether a cell is quite flat, so that nobody need look closer.</summary>
    public bool IsFlat(int x, int z)
    {
        if (map[x, z].Surface == Stuff.Water)
            return false;
        for (var i = x - 2; i <= x + 2; i++)
            for (var j = z - 2; j <= z + 2; j++)
                if (map[i, j].IsHill)
                    return false;
        return true;
    }

    /// <summary>A hill has no dents: one can roll over it.</summary>
    public static float HillAt(float wayFromTop) => HillHeight * MathF.Max(0, 1 - wayFromTop * wayFromTop / (HillRadius * HillRadius));

    /// <summary>Metres into the water, with round corners and a shore that is not quite straight.</summary>
    float WayFromShore(float x, float z, int column, int row)
    {
        const float Rounding = 2.2f;
        bool IsLand(int i, int j) => map[column + i, row + j].Surface != Stuff.Water;
        var (left, low) = (x - column * Cell, z - row * Cell);
        var (right, high) = (Cell - left, Cell - low);
        var acrossX = MathF.Min(IsLand(-1, 0) ? left : Cell, IsLand(1, 0) ? right : Cell);
        var acrossZ = MathF.Min(IsLand(0, -1) ? low : Cell, IsLand(0, 1) ? high : Cell);
        var way = acrossX < Rounding && acrossZ < Rounding
            ? Rounding - new Vector2(Rounding - acrossX, Rounding - acrossZ).Length()
            : MathF.Min(acrossX, acrossZ);
        for (var i = -1; i <= 1; i += 2)
            for (var j = -1; j <= 1; j += 2)
                if (IsLand(i, j) && !IsLand(i, 0) && !IsLand(0, j))
                    way = MathF.Min(way, new Vector2(i < 0 ? left : right, j < 0 ? low : high).Length());
        return MathF.Max(0, way - 0.5f * Noise.Smooth(new(x * 0.8f, 3, z * 0.8f)) * Between(0, 0.6f, way));
    }
}

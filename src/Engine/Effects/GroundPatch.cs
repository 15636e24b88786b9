namespace Engine.Effects;

/// <summary>A spot that follows uneven ground: it lies over hills, fades into the water, and ends at a cliff.</summary>
sealed class GroundPatch
{
    const int Squares = 4;

    /// <summary>How far the ground may be from a level spot, in metres: up and down, and so little that nobody sees it.</summary>
    const float Play = 0.8f, Even = 0.04f;

    /// <summary>Metres: how much higher a beach looks than what one drives on, and how deep in the water nothing is seen of the spot.</summary>
    const float Beach = 0.2f, Murky = 0.25f;

    readonly (Vector3 Place, float Strength)[,] corners = new (Vector3, float)[Squares + 1, Squares + 1];

    /// <summary>Lies down on the ground.</summary>
    /// <param name="right">Half its size, as <paramref name="forward"/>.</param>
    /// <returns>False where the ground is as flat as the spot, which then needs no patch.</returns>
    public bool Follow(Vector3 place, Vector3 right, Vector3 forward)
    {
        var isEven = true;
        for (var i = 0; i <= Squares; i++)
            for (var j = 0; j <= Squares; j++)
            {
                var level = place + right * SpotAt(i) + forward * SpotAt(j);
                corners[i, j] = Find(level);
                isEven &= corners[i, j] is var (found, strength) && strength == 1 && MathF.Abs(found.Y - level.Y) < Even;
            }
        return !isEven;
    }

    public void Draw(EffectBatch batch, Color color, float softness, float rough, float square)
    {
        for (var i = 0; i < Squares; i++)
            for (var j = 0; j < Squares; j++)
                batch.Stain(Corner(i, j), Corner(i + 1, j), Corner(i + 1, j + 1), Corner(i, j + 1), softness, rough, square);

        (Vector3, Vector2, Color) Corner(int i, int j) => (corners[i, j].Place, new(SpotAt(i), SpotAt(j)), color.Fade(corners[i, j].Strength));
    }

    /// <summary>From -1 to 1.</summary>
    static float SpotAt(int corner) => 2f * corner / Squares - 1;

    /// <summary>Below walls and what stands about, the spot goes on as it was.</summary>
    static (Vector3 Place, float Strength) Find(Vector3 level)
    {
        var above = level + new Vector3(0, Play, 0);
        if (!World.Ray(above, -Vector3.UnitY, out var ground, Layer.Default, triggers: false) || ground.Body != null)
            return (level, 1);
        if (ground.Point.Y < level.Y - Play)
            return (level, 0);
        if (!World.Ray(above, -Vector3.UnitY, out var water, Layer.Water, 2 * Play))
            return (ground.Point, 1);
        return (level with { Y = Beach + MathF.Min(ground.Point.Y, water.Point.Y) }, Math.Clamp(1 - (water.Point.Y - ground.Point.Y) / Murky, 0, 1));
    }
}

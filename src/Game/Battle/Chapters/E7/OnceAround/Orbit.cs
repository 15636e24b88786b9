namespace Game.Battle.Chapters.E7;

/// <summary>A way round the moon: straight across its upper side, over the edge, and in again over the opposite one.</summary>
/// <param name="Middle">Of the straight part, as x and z of the scene.</param>
/// <param name="Way">Where it leads, a metre long.</param>
readonly record struct Orbit(Vector2 Middle, Vector2 Way)
{
    /// <summary>Half the length of the straight part, in metres.</summary>
    public float Edge => MathF.Sqrt(MathF.Max(0, Horizon.Radius * Horizon.Radius - Middle.LengthSquared()));

    /// <summary>Metres from the middle to where it leaves one side of the moon, and comes up on the other.</summary>
    float End => Edge + Horizon.Bend * MathF.PI / 2;

    public static Orbit Through(Vector3 place, Vector3 way)
    {
        var (here, ahead) = (place.XZ_To_Vector2(), way.XZ_To_Vector2().Normalised());
        return new(here - Vector2.Dot(here, ahead) * ahead, ahead);
    }

    /// <summary>How far along it a place is, in metres from its middle.</summary>
    public float Of(Vector3 place) => Vector2.Dot(place.XZ_To_Vector2(), Way);

    /// <summary>So many metres farther on.</summary>
    public float After(float way, float step) => way + step > End ? way + step - 2 * End : way + step;

    /// <param name="way">Metres from its middle.</param>
    /// <param name="height">Metres above the moon.</param>
    /// <returns>The place, and the direction in which one flies there.</returns>
    public (Vector3 Place, Vector3 Ahead) At(float way, float height)
    {
        var side = MathF.Sign(way);
        var (fall, level) = MathF.SinCos(MathF.Max(0, MathF.Abs(way) - Edge) / Horizon.Bend);
        var over = Middle + Way * (Math.Clamp(way, -Edge, Edge) + side * fall * (Horizon.Bend + height));
        return (new(over.X, Horizon.Bend * (level - 1) + height * level, over.Y), new(Way.X * level, -side * fall, Way.Y * level));
    }
}

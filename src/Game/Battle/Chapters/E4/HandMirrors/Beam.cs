namespace Game.Battle.Chapters.E4;

/// <summary>A strip on the boards with round ends and a soft edge, of light or of shadow. It may grow wider or narrower on its way.</summary>
/// <param name="Wide">How far it reaches around its beginning, in metres.</param>
/// <param name="Narrow">How far it reaches around its end.</param>
readonly record struct Beam(Vector2 From, Vector2 To, float Wide, float Narrow)
{
    const float Soft = 0.7f; // metres

    /// <summary>How much of it falls on a point, from 0 to 1.</summary>
    public float At(Vector2 point)
    {
        var way = To - From;
        var share = Math.Clamp(Vector2.Dot(point - From, way) / way.LengthSquared(), 0, 1);
        return Within(float.Lerp(Wide, Narrow, share) - Vector2.Distance(point, From + way * share));
    }

    /// <param name="metres">From the edge inwards.</param>
    public static float Within(float metres) => Math.Clamp(metres / Soft + 0.5f, 0, 1);
}

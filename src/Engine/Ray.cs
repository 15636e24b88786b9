namespace Engine;

/// <summary>A straight way through the world.</summary>
/// <param name="From">In metres.</param>
/// <param name="Direction">Of length 1.</param>
public readonly record struct Ray(Vector3 From, Vector3 Direction)
{
    /// <param name="distance">Metres.</param>
    public Vector3 At(float distance) => From + Direction * distance;

    /// <summary>Where it meets the level plane at a height, or null if it never does.</summary>
    public Vector3? AtHeight(float height) => (height - From.Y) / Direction.Y is >= 0 and < float.PositiveInfinity and var distance ? At(distance) : null;
}

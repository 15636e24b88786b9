namespace Engine.Effects;

/// <summary>What lies below effects: the fixed parts of the scene, not what moves on them.</summary>
static class Ground
{
    /// <summary>The height where there is nothing below.</summary>
    public const float Bottomless = -1000;

    /// <summary>Metres: what lies on the ground may be a little in it.</summary>
    const float Play = 0.2f;

    public static float HeightBelow(Vector3 place) => Below(place, 40)?.Point.Y ?? Bottomless;

    /// <param name="reach">How many metres below the place it may be.</param>
    public static (Vector3 Point, Vector3 Normal)? Below(Vector3 place, float reach)
    {
        place.Y += Play;
        return World.Ray(place, -Vector3.UnitY, out var hit, Layer.Default, reach + Play, triggers: false) && hit.Body == null ? (hit.Point, hit.Normal) : null;
    }
}

namespace Engine;

/// <summary>Left-handed space: x right, y up, z forward, in metres and degrees.</summary>
public static class Space
{
    /// <summary>Yaw +90 turns forward to the right, pitch + looks down. Roll is applied first, yaw last.</summary>
    public static Quaternion Turn(float pitch, float yaw, float roll = 0) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(yaw), float.DegreesToRadians(pitch), float.DegreesToRadians(roll));

    public static Quaternion Turn(Vector3 degrees) => degrees == default ? Quaternion.Identity : Turn(degrees.X, degrees.Y, degrees.Z);

    /// <summary>The turn that makes forward look along a direction, upright. A zero direction turns nothing.</summary>
    public static Quaternion Look(Vector3 direction) => direction == default ? Quaternion.Identity : Quaternion.CreateFromYawPitchRoll(
        MathF.Atan2(direction.X, direction.Z), MathF.Atan2(-direction.Y, new Vector2(direction.X, direction.Z).Length()), 0);

    /// <summary>The same direction with length 1; zero stays zero.</summary>
    public static Vector3 Normalised(this Vector3 direction) => direction == default ? default : Vector3.Normalize(direction);
}

namespace Engine;

/// <summary>Left-handed space: x right, y up, z forward, in metres and degrees.</summary>
public static class Space
{
    /// <summary>Yaw +90 turns forward to the right, pitch + looks down. Roll is applied first, yaw last.</summary>
    public static Quaternion Turn(float pitch, float yaw, float roll = 0) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(yaw), float.DegreesToRadians(pitch), float.DegreesToRadians(roll));

    public static Quaternion Turn(Vector3 degrees) => degrees == default ? Quaternion.Identity : Turn(degrees.X, degrees.Y, degrees.Z);

    /// <summary>Pitch, yaw and roll of a turn, each from 0 up to 360: a look up by 10 degrees reads as 350.</summary>
    public static Vector3 Degrees(Quaternion turn)
    {
        var (right, up, forward) = (Vector3.Transform(Vector3.UnitX, turn), Vector3.Transform(Vector3.UnitY, turn), Vector3.Transform(Vector3.UnitZ, turn));
        var flat = new Vector2(forward.X, forward.Z).Length();
        var isSteep = flat < 1e-4f; // straight up or down, yaw and roll are the same: yaw takes all
        return new(
            Circle(MathF.Atan2(-forward.Y, flat)),
            Circle(isSteep ? MathF.Atan2(-right.Z, right.X) : MathF.Atan2(forward.X, forward.Z)),
            isSteep ? 0 : Circle(MathF.Atan2(right.Y, up.Y)));
    }

    /// <summary>The turn that makes forward look along a direction, upright. A zero direction turns nothing.</summary>
    public static Quaternion Look(Vector3 direction) => direction == default ? Quaternion.Identity : Quaternion.CreateFromYawPitchRoll(
        MathF.Atan2(direction.X, direction.Z), MathF.Atan2(-direction.Y, new Vector2(direction.X, direction.Z).Length()), 0);

    /// <summary>The turn that makes forward look along a direction, and up lean towards another one as far as that allows.</summary>
    public static Quaternion Look(Vector3 direction, Vector3 up)
    {
        var (forward, right) = (direction.Normalised(), Vector3.Cross(up, direction).Normalised());
        if (right == default)
            return Look(direction);
        up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new(
            right.X, right.Y, right.Z, 0,
            up.X, up.Y, up.Z, 0,
            forward.X, forward.Y, forward.Z, 0,
            0, 0, 0, 1));
    }

    /// <summary>The same direction with length 1; zero stays zero.</summary>
    public static Vector3 Normalised(this Vector3 direction) => direction.Length() is > 0 and var length ? direction / length : default;

    /// <summary>The same direction with length 1; zero stays zero.</summary>
    public static Vector2 Normalised(this Vector2 direction) => direction.Length() is > 0 and var length ? direction / length : default;

    /// <summary>What is left of a vector when its part along a normal is taken away.</summary>
    public static Vector3 OnPlane(this Vector3 vector, Vector3 normal)
    {
        normal = normal.Normalised();
        return vector - normal * Vector3.Dot(vector, normal);
    }

    /// <summary>The angle between two directions, 0 to 180 degrees; 0 if one of them is zero.</summary>
    public static float Angle(Vector3 one, Vector3 other) =>
        float.RadiansToDegrees(MathF.Atan2(Vector3.Cross(one, other).Length(), Vector3.Dot(one, other)));

    /// <summary>The angle from one direction to another, -180 to 180 degrees: seen from above with up as the axis, + is a turn to the right.</summary>
    public static float Angle(Vector3 from, Vector3 to, Vector3 axis) =>
        Vector3.Dot(Vector3.Cross(from, to), axis) < 0 ? -Angle(from, to) : Angle(from, to);

    /// <summary>A place on the straight way between two; shares outside 0 to 1 stay at the ends, as for all that follow.</summary>
    public static Vector3 Lerp(Vector3 from, Vector3 to, float share) => Vector3.Lerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>A turn between two, by the short way. Cheap, but a little slower at both ends than in the middle.</summary>
    public static Quaternion Lerp(Quaternion from, Quaternion to, float share) => Quaternion.Lerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>A turn between two, by the short way and at an even speed.</summary>
    public static Quaternion Slerp(Quaternion from, Quaternion to, float share) => Quaternion.Slerp(from, to, Math.Clamp(share, 0, 1));

    /// <summary>A direction that swings from one to another at an even speed, while its length goes from the one's to the other's.</summary>
    public static Vector3 Slerp(Vector3 from, Vector3 to, float share)
    {
        share = Math.Clamp(share, 0, 1);
        var (start, end) = (from.Normalised(), to.Normalised());
        if (start == default || end == default)
            return Vector3.Lerp(from, to, share);
        var axis = Vector3.Cross(start, end).Normalised();
        if (axis == default) // back to back, each way is as short as the others: stay level
            axis = start.X == 0 && start.Z == 0 ? Vector3.UnitX : Vector3.Cross(start, Vector3.Cross(Vector3.UnitY, start)).Normalised();
        var swing = Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(Angle(start, end)) * share);
        return Vector3.Transform(start, swing) * float.Lerp(from.Length(), to.Length(), share);
    }

    static float Circle(float radians)
    {
        var degrees = float.RadiansToDegrees(radians);
        degrees = degrees < 0 ? degrees + 360 : degrees;
        return degrees < 360 ? degrees : 0;
    }
}

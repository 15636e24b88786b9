namespace Engine.Physics;

/// <summary>One point at which two colliders touch; A is the older one.</summary>
/// <param name="Normal">From B to A.</param>
/// <param name="RelativeVelocity">Of B, seen from A.</param>
readonly record struct TouchPoint(Collider A, Collider B, Vector3 Point, Vector3 Normal, Vector3 RelativeVelocity)
{
    /// <summary>A number that all points share at which the same two colliders touch.</summary>
    public ulong Pair { get; } = (ulong)A.Number << 32 | (uint)B.Number;

    /// <summary>An order that does not depend on how the solver keeps its contacts.</summary>
    public static readonly Comparison<TouchPoint> Order = (x, y) =>
    {
        var order = x.Pair.CompareTo(y.Pair);
        order = order != 0 ? order : x.Point.X.CompareTo(y.Point.X);
        order = order != 0 ? order : x.Point.Y.CompareTo(y.Point.Y);
        return order != 0 ? order : x.Point.Z.CompareTo(y.Point.Z);
    };
}

namespace Engine.Physics;

/// <summary>Where something is touched.</summary>
/// <param name="Other">What touches it.</param>
/// <param name="Normal">From the other towards what is touched.</param>
public readonly record struct ContactPoint(Collider Other, Vector3 Point, Vector3 Normal)
{
    /// <summary>The solver keeps contacts in an order that differs from run to run.</summary>
    internal static readonly Comparison<ContactPoint> Order = (x, y) =>
    {
        var order = x.Other.Number.CompareTo(y.Other.Number);
        order = order != 0 ? order : x.Point.X.CompareTo(y.Point.X);
        order = order != 0 ? order : x.Point.Y.CompareTo(y.Point.Y);
        return order != 0 ? order : x.Point.Z.CompareTo(y.Point.Z);
    };
}

namespace Engine.Physics;

/// <summary>Where something is touched.</summary>
/// <param name="Other">What touches it.</param>
/// <param name="Normal">From the other towards what is touched.</param>
public readonly record struct ContactPoint(Collider Other, Vector3 Point, Vector3 Normal);

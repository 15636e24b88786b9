using Jitter2.Collision.Shapes;

namespace Engine.Physics;

/// <summary>An upright rod with round ends.</summary>
public sealed class CapsuleCollider : Collider
{
    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    /// <summary>From end to end, both round ends included.</summary>
    public float Height { get; set => Change(ref field, value); } = 2;

    private protected override RigidBodyShape[] Make(Placement placement)
    {
        var radius = Math.Max(0.001f, Radius * Math.Max(placement.Scale.X, placement.Scale.Z));
        return [new PlacedShape(this, new CapsuleShape(radius, Math.Max(0, Height * placement.Scale.Y - 2 * radius)))];
    }
}

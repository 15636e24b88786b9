using Jitter2.Collision.Shapes;

namespace Engine.Physics;

public sealed class SphereCollider : Collider
{
    /// <summary>Before the scale of the object, of which the largest side counts.</summary>
    public float Radius { get; set => Change(ref field, value); } = 0.5f;

    private protected override RigidBodyShape[] Make(Placement placement) =>
        [new PlacedShape(this, new SphereShape(Math.Max(0.001f, Radius * Math.Max(placement.Scale.X, Math.Max(placement.Scale.Y, placement.Scale.Z)))))];
}

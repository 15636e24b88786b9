/*
 * Makes one convex hull from the scaled size whenever the base class joins the collider to the
 * solver.
 */
using Jitter2.Collision.Shapes;

namespace Engine.Physics;

public sealed class BoxCollider : Collider
{
    /// <summary>From face to face, before the scale of the object.</summary>
    public Vector3 Size { get; set => Change(ref field, value); } = Vector3.One;

    private protected override RigidBodyShape[] Make(Placement placement)
    {
        // A negative size counts as positive, and a flat side still gets a millimetre.
        var size = Vector3.Max(Vector3.Abs(Size) * placement.Scale, new(0.001f));
        // At most a quarter of the shortest side: 0.2 gives 0.05.
        var bevel = BodyNow is { IsDriver: true } ? Math.Min(0.1f, Math.Min(size.X, Math.Min(size.Y, size.Z)) / 4) : 0;
        return [new PlacedShape(this, new HullShape(size, bevel))];
    }
}

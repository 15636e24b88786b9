/*
 * Wraps a convex shape with the offset and turn that Place sets, and answers for its box and for
 * rays by converting between the body's space and the shape's own.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>A convex shape at its place in a rigid body.</summary>
sealed class PlacedShape(Collider owner, RigidBodyShape shape) : TransformedShape(shape, JVector.Zero)
{
    JQuaternion turn = JQuaternion.Identity;
    bool isTurned;

    public Collider Owner => owner;

    public void Place(Vector3 at, Quaternion rotation)
    {
        turn = rotation;
        isTurned = !rotation.IsIdentity;
        Transformation = JMatrix.CreateFromQuaternion(turn);
        Translation = at;
    }

    /// <summary>
    /// The shape's turn applies before the body's, while the offset follows the body alone: (1, 0,
    /// 0) in a body turned 90° around Y becomes (0, 0, -1).
    /// </summary>
    public override void CalculateBoundingBox(in JQuaternion orientation, in JVector position, out JBoundingBox box) =>
        OriginalShape.CalculateBoundingBox(isTurned ? orientation * turn : orientation, position + JVector.Transform(Translation, orientation), out box);

    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        if (!isTurned)
            return OriginalShape.LocalRayCast(origin - Translation, direction, out normal, out lambda);
        var isHit = OriginalShape.LocalRayCast(JVector.ConjugatedTransform(origin - Translation, turn), JVector.ConjugatedTransform(direction, turn),
            out normal, out lambda);
        // Turning keeps lengths, so lambda holds in both spaces and only the normal must be turned
        // back.
        normal = JVector.Transform(normal, turn);
        return isHit;
    }
}

using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Engine.Physics;

/// <summary>A box whose lower edges can be bevelled: so a tank does not stop dead at the toe of a ramp or between two blocks.</summary>
sealed class HullShape(Vector3 size, float bevel) : BoxShape(size)
{
    public override void SupportMap(in JVector direction, out JVector result)
    {
        base.SupportMap(direction, out result);
        if (bevel == 0 || result.Y > 0)
            return;
        // instead of the lower corner there is one above it, and one further in
        if (-direction.Y < Math.Abs(direction.X) + Math.Abs(direction.Z))
            result.Y += bevel;
        else
            result -= new JVector(MathF.CopySign(bevel, result.X), 0, MathF.CopySign(bevel, result.Z));
    }
}

using Jitter2.LinearMath;

namespace Engine.Physics;

// How projectiles fly: the solver does not move them, and would let one in a thousand through a thin wall.
public sealed partial class Body
{
    /// <summary>How far before the surface a flight ends, in metres: the next one can leave it again.</summary>
    const float Gap = 0.001f;

    /// <summary>Flies for one step, up to the first thing that stops it.</summary>
    internal void Fly()
    {
        if (host == null)
            return;
        var pull = HasGravity ? simulation.Gravity * Time.Step : default;
        Velocity = VelocityBefore = (Velocity + pull) * Math.Max(0, 1 - Drag * Time.Step);
        AngularVelocity *= Math.Max(0, 1 - AngularDrag * Time.Step);
        var way = Velocity * Time.Step;
        if (way == default && AngularVelocity == default)
            return;

        if (way != default && colliders is [{ Shapes.Length: > 0 } collider, ..])
            Meet(collider, ref way);
        host.Data.Position += (JVector)way;
        host.Data.Orientation = JQuaternion.Normalize(MathHelper.RotationQuaternion(AngularVelocity, Time.Step) * host.Data.Orientation);
        foreach (var shape in host.Shapes)
            simulation.Refit(shape);
        MovedIn = simulation.StepNumber;
        Follow();
    }

    /// <summary>Cuts the way where something is in it, and reports what is met.</summary>
    void Meet(Collider collider, ref Vector3 way)
    {
        var (middle, radius) = collider.FindCore();
        var crossed = simulation.Crossed;
        if (simulation.Queries.Trace(collider, middle, radius, way, crossed, out var hit))
        {
            way *= Math.Max(0, hit.Distance - Gap) / way.Length();
            simulation.Hit(new(collider, hit.Collider, hit.Point, hit.Normal, (hit.Collider.BodyNow?.VelocityBefore ?? default) - Velocity));
            var bounce = 1 + (collider.Bounciness + hit.Collider.Bounciness) / 2;
            Velocity -= hit.Normal * (Math.Min(0, Vector3.Dot(Velocity, hit.Normal)) * bounce);
        }
        foreach (var (other, distance) in crossed)
            if (distance <= hit.Distance)
                simulation.Cross(collider, other);
        crossed.Clear();
    }
}

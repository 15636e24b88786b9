using Jitter2.LinearMath;

namespace Engine.Physics;

// Motion that is asked for by place instead of by force.
public sealed partial class Body
{
    Vector3 push, own;
    float spin;
    (Vector3 Position, Quaternion Rotation)? goal;

    /// <summary>Whether it has ever been driven: its boxes then have bevelled lower edges.</summary>
    internal bool IsDriver { get; private set; }

    /// <summary>Standing still and being pressed down a little is no driving: a parked tank keeps its grip.</summary>
    internal bool IsDriven => push.LengthSquared() > 0.01f || spin != 0;

    /// <summary>
    /// Drives the body: after this step it is further by so much, as far as what it touches allows. Its own velocity, from a fall or a blast, goes on beside it.
    /// Call it anew in each step.
    /// </summary>
    /// <param name="way">In metres, in the world.</param>
    /// <param name="yaw">Turns it about its own upright axis, to the right, in degrees.</param>
    public void Move(Vector3 way, float yaw = 0)
    {
        if (!IsActive)
            return;
        if (IsKinematic || IsProjectile)
        {
            Object.Position += way;
            if (yaw != 0)
                Object.Rotation *= Space.Turn(0, yaw);
            return;
        }
        if (push == default && spin == 0)
            simulation.Driven.Add(this);
        push += way / Time.Step;
        spin += float.DegreesToRadians(yaw) / Time.Step;
        if (IsDriver)
            return;
        IsDriver = true;
        foreach (var collider in colliders)
            collider.Reshape();
        Reweigh();
    }

    /// <summary>Brings a kinematic body somewhere within the next step. Unlike a change of the object's position, this carries along what stands on it.</summary>
    public void MoveTo(Vector3 position, Quaternion? rotation = null)
    {
        if (!IsKinematic)
            throw new InvalidOperationException($"{this} is not kinematic: use Move.");
        if (!IsActive)
            return;
        if (goal == null)
            simulation.Moved.Add(this);
        goal = (position, rotation ?? Object.Rotation);
    }

    /// <summary>Before the solver runs.</summary>
    internal void StartPush()
    {
        if (host == null || !IsDriven)
            return;
        own = host.Velocity;
        host.Velocity = own + push;
        host.AngularVelocity = Spinning(spin);
    }

    /// <summary>After the solver has run: takes away what contacts have left of the push, and never more. The body's own velocity survives, and a wall throws nobody back.</summary>
    internal void TakeBackPush()
    {
        if (host == null || !IsDriven)
            return;
        Vector3 velocity = host.Velocity;
        if (push != default)
        {
            var speed = push.Length();
            var direction = push / speed;
            var now = Vector3.Dot(velocity, direction);
            velocity += direction * (Math.Clamp(Vector3.Dot(own, direction), now - speed, now) - now);
        }
        host.Velocity = simulation.Grip.Slow(host, velocity);
        host.AngularVelocity = Spinning(0);
    }

    internal void EndPush() => (push, spin) = (default, 0);

    /// <summary>Gives a kinematic body the speed that brings it to its goal within the step.</summary>
    internal void StartMove()
    {
        if (host == null || goal is not { } to)
            return;
        host.Velocity = (to.Position + Vector3.Transform(MassOffset, to.Rotation) - host.Position) / Time.Step;
        var turn = to.Rotation * Quaternion.Conjugate(host.Orientation);
        var axis = new Vector3(turn.X, turn.Y, turn.Z) * (turn.W < 0 ? -1 : 1);
        host.AngularVelocity = axis.Normalised() * (2 * MathF.Asin(Math.Min(1, axis.Length())) / Time.Step);
    }

    internal void EndMove()
    {
        if (host == null || goal is not { } to)
            return;
        (host.Data.Velocity, host.Data.AngularVelocity) = (default, default);
        Put(to.Position, to.Rotation);
        goal = null;
        Follow();
    }

    JVector Spinning(float speed)
    {
        Vector3 up = Vector3.Transform(Vector3.UnitY, host!.Orientation), now = host.AngularVelocity;
        return now + up * (speed - Vector3.Dot(now, up));
    }
}

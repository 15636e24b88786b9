namespace Engine.Physics;

// Motion that is asked for by place instead of by force.
public sealed partial class Body
{
    Vector3 push, own;
    (Vector3 Position, Quaternion Rotation)? goal;

    /// <summary>Whether it has ever been driven: its boxes then have bevelled lower edges.</summary>
    internal bool IsDriver { get; private set; }

    /// <summary>Being pressed down a little is no driving: a parked tank keeps its grip.</summary>
    internal bool IsDriven => push.LengthSquared() > 0.01f;

    /// <summary>
    /// Drives the body: after this step it is further by so much, as far as what it touches allows.
    /// Its own velocity, from a fall or a blast, goes on beside it.
    /// Call it anew in each step. To turn the body, turn its object.
    /// </summary>
    /// <param name="way">In metres, in the world.</param>
    public void Move(Vector3 way)
    {
        if (!IsActive)
            return;
        if (IsKinematic || IsProjectile)
        {
            Object.Position += way;
            return;
        }
        Require(way);
        if (!simulation.Driven.Contains(this)) // two ways can add up to none
            simulation.Driven.Add(this);
        push += way / Time.Step;
        if (IsDriver)
            return;
        IsDriver = true;
        foreach (var collider in colliders)
            collider.Reshape();
        Reweigh();
    }

    /// <summary>
    /// Brings the body somewhere within the next step, in the place of its own motion: for lifts and doors, and for places that others have sent.
    /// Unlike a change of the object's position, this pushes what is in the way instead of sinking into it, and a kinematic body carries what stands on it.
    /// </summary>
    public void MoveTo(Vector3 position, Quaternion? rotation = null)
    {
        if (!IsActive)
            return;
        if (IsKinematic)
        {
            if (goal == null)
                simulation.Moved.Add(this);
            goal = (position, rotation ?? Object.Rotation);
            return;
        }
        Velocity = default;
        Move(position - Object.Position);
        if (rotation is { } turned)
            Object.Rotation = turned;
    }

    /// <summary>Before the solver runs.</summary>
    internal void StartPush()
    {
        if (host == null || !IsDriven)
            return;
        own = host.Velocity;
        host.Velocity = own + push;
    }

    /// <summary>
    /// After the solver has run: takes away what contacts have left of the push, and never more.
    /// The body's own velocity survives, and a wall throws nobody back.
    /// </summary>
    internal void TakeBackPush()
    {
        if (host == null || !IsDriven)
            return;
        Vector3 velocity = host.Velocity, turning = host.AngularVelocity, up = Vector3.Transform(Vector3.UnitY, host.Orientation);
        var speed = push.Length();
        var direction = push / speed;
        var now = Vector3.Dot(velocity, direction);
        velocity += direction * (Math.Clamp(Vector3.Dot(own, direction), now - speed, now) - now);
        host.Velocity = simulation.Grip.Slow(host, velocity);
        host.AngularVelocity = turning - up * Vector3.Dot(turning, up); // whoever drives also steers
    }

    internal void EndPush() => push = default;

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
}

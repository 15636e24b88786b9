namespace Engine.Physics;

/// <summary>
/// Makes its object move by the laws of physics, with the colliders on it and below as its shape.
/// Write the object's <see cref="SceneObject.Position"/> or <see cref="SceneObject.Rotation"/> to put it somewhere else at once;
/// use <see cref="Move"/> to drive it.
/// </summary>
public sealed partial class Body : Component
{
    HashSet<Body>? ignored;

    /// <summary>In kilograms, as everything that has to do with force.</summary>
    public float Mass { get; set => Reweigh(ref field, value); } = 1;

    /// <summary>From the object's origin; the middle of its colliders, unless set.</summary>
    public Vector3? CenterOfMass { get; set => Reweigh(ref field, value); }

    /// <summary>The share of its velocity that the body loses in a second, taken off step by step.</summary>
    public float Drag { get; set; }

    /// <summary>The share of its angular velocity that the body loses in a second.</summary>
    public float AngularDrag { get; set; } = 0.05f;

    public bool HasGravity { get; set; } = true;

    /// <summary>Whether its colliders touch anything, and enter triggers. Rays meet them all the same.</summary>
    public bool IsSolid { get; set => Remake(ref field, value); } = true;

    /// <summary>Moves only as it is told, by <see cref="MoveTo"/> or by its object, and pushes others without being pushed: whoever gives it a velocity or an
    /// impulse changes nothing.</summary>
    public bool IsKinematic { get; set => Remake(ref field, value); }

    /// <summary>For shells and other things that are small and fast: it flies on a line, however fast, and stops at the first thing on it.
    /// What it hits feels no push. Its colliders should be one sphere, or not much longer than wide.</summary>
    public bool IsProjectile { get; set => Remake(ref field, value); }

    /// <summary>Never tips over or turns, unless its object is turned.</summary>
    public bool IsTurnLocked { get; set => Remake(ref field, value); }

    /// <summary>In metres per second.</summary>
    public Vector3 Velocity
    {
        get => host != null && !IsProjectile ? host.Velocity : field;
        set
        {
            field = Require(value);
            if (host != null && !IsProjectile && !IsKinematic)
                host.Velocity = value;
        }
    }

    /// <summary>Around the three axes of the world, in radians per second.</summary>
    public Vector3 AngularVelocity
    {
        get => host != null && !IsProjectile ? host.AngularVelocity : field;
        set
        {
            field = Require(value);
            if (host != null && !IsProjectile && !IsKinematic)
                host.AngularVelocity = value;
        }
    }

    /// <summary>At rest, and left out of the simulation until something touches or moves it.</summary>
    public bool IsAsleep => IsProjectile ? Velocity == default : host is { IsActive: false };

    /// <summary>Where its centre of mass is in the world.</summary>
    public Vector3 WorldCenterOfMass
    {
        get
        {
            simulation?.Settle();
            return Object.Position + Object.DirectionToWorld(MassOffset);
        }
    }

    /// <summary>Ends all its motion, until something touches or moves it.</summary>
    public void Sleep()
    {
        (Velocity, AngularVelocity) = (default, default);
        if (host == null)
            return;
        host.SetActivationState(false);
        SleepsFrom = simulation.StepNumber + 1;
    }

    /// <summary>Lets two bodies pass through each other, or not any more: a shell and its shooter.</summary>
    public void Ignore(Body other, bool ignore = true)
    {
        if (ignore)
            (ignored ??= []).Add(other);
        else
        {
            ignored?.Remove(other);
            other.ignored?.Remove(this);
        }
        foreach (var collider in colliders)
            collider.Loosen();
    }

    /// <summary>One number that is none would spread to all that touches the body.</summary>
    Vector3 Require(Vector3 value) =>
        float.IsFinite(value.LengthSquared()) ? value : throw new ArgumentOutOfRangeException(nameof(value), $"{this} cannot move by {value}.");

    internal bool Ignores(Body? other) => other != null && ignored?.Contains(other) == true;
}

using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine.Physics;

// How a body lives in the solver. The scene object is the truth for what the game writes, the rigid body for what physics moves.
public sealed partial class Body
{
    /// <summary>What is driven is so much harder to tip over than its shape would suggest.</summary>
    const float DriverSteadiness = 3;

    readonly List<Collider> colliders = [];
    Simulation simulation = null!;
    RigidBody? host;
    Vector3 seenPosition;
    Quaternion seenRotation;
    JVector exactPosition;
    JQuaternion exactRotation;
    bool isStale, isUnweighed;

    internal RigidBody Host => host!;

    /// <summary>Physics move the object now.</summary>
    internal bool IsFollowing { get; private set; }

    /// <summary>From the object's origin to the centre of mass, in the object's directions and the world's metres.</summary>
    internal Vector3 MassOffset { get; private set; }

    internal Vector3 VelocityBefore { get; set; }

    /// <summary>The last step in which the solver moved it.</summary>
    internal int MovedIn { get; set; }

    /// <summary>The step in which it falls asleep, because it was told to: gravity would wake it again.</summary>
    internal int SleepsFrom { get; private set; }

    /// <summary>Whether the rigid body is somewhere else than when its object was last in step with it.</summary>
    internal bool HasMoved => host != null && (host.Data.Position != exactPosition || host.Data.Orientation != exactRotation);

    protected override void OnEnable()
    {
        simulation = Simulation.Current;
        var (velocity, angularVelocity) = (Velocity, AngularVelocity);
        host = simulation.Solver.CreateRigidBody();
        Room.Make(host);
        host.Tag = this;
        host.Damping = (0, 0);
        Put(Object.Position, Object.Rotation);
        Configure();
        (Velocity, AngularVelocity) = (velocity, angularVelocity);
        Reweigh();
        Object.Moved += Doubt;
        Object.MarkMoved(); // colliders look for their body again
        Doubt();
    }

    protected override void OnDisable()
    {
        Object.Moved -= Doubt;
        (Velocity, AngularVelocity) = (default, default);
        while (colliders.Count > 0)
        {
            var collider = colliders[^1];
            collider.Leave();
            collider.Doubt();
        }
        simulation.Projectiles.Remove(this);
        simulation.Solver.Remove(host!);
        host = null;
    }

    internal void Gain(Collider collider)
    {
        colliders.Add(collider);
        Reweigh();
    }

    internal void Lose(Collider collider)
    {
        colliders.Remove(collider);
        Reweigh();
    }

    /// <summary>The game has moved the object: puts the body there for whoever asks. Only the next step makes it count,
    /// so that one may look from somewhere else and return as if nothing had happened.</summary>
    internal void Settle()
    {
        isStale = false;
        if (host == null)
            return;
        if (!float.IsFinite(Object.Position.LengthSquared() + Object.Rotation.LengthSquared()))
        {
            Log.Error($"{this} was put at {Object.Position}, turned by {Object.Rotation}: it goes back.");
            (Object.Position, Object.Rotation) = (seenPosition, seenRotation);
        }
        var (position, rotation) = (host.Data.Position, host.Data.Orientation);
        if (Object.Position == seenPosition && Object.Rotation == seenRotation)
            (host.Data.Position, host.Data.Orientation) = (exactPosition, exactRotation);
        else
            Put(Object.Position, Object.Rotation);
        if (position == host.Data.Position && rotation == host.Data.Orientation)
            return;
        foreach (var shape in host.Shapes)
            simulation.Refit(shape);
        simulation.Displaced(this);
    }

    /// <summary>The body has been put somewhere else, and a step begins: it loses touch with what was around it.</summary>
    internal void Land()
    {
        if (!HasMoved)
            return;
        if (!IsProjectile)
        {
            host!.ClearContactCache();
            host.SetActivationState(true);
            if (host.MotionType == MotionType.Dynamic && !IsTurnLocked)
                JSymmetricMatrix.Transform(host.InverseInertia, JMatrix.CreateFromQuaternion(host.Data.Orientation), out host.Data.InverseInertiaWorld);
        }
        Remember();
    }

    /// <summary>Takes the object to where physics have moved the body.</summary>
    internal void Follow()
    {
        isStale = false;
        if (host == null)
            return;
        IsFollowing = true;
        Quaternion rotation = host.Data.Orientation;
        Object.Rotation = rotation;
        Object.Position = host.Data.Position - Vector3.Transform(MassOffset, rotation);
        foreach (var collider in colliders)
            _ = collider.Object.ToWorld; // it wants to be told of the next move
        IsFollowing = false;
        Remember();
    }

    /// <summary>Takes off the drag of a whole step in its first half, before anything drives the body.</summary>
    internal void Slow(int half)
    {
        if (half > 0 || host == null || IsKinematic)
            return;
        host.Data.Velocity *= Math.Max(0, 1 - Drag * Time.Step);
        host.Data.AngularVelocity *= Math.Max(0, 1 - AngularDrag * Time.Step);
    }

    /// <summary>The speed with which it goes into the contacts of the coming half step.</summary>
    internal void NoteSpeed(float fast)
    {
        if (host == null)
            return;
        VelocityBefore = host.Data.Velocity;
        host.EnableCcd = VelocityBefore.LengthSquared() > fast * fast;
    }

    /// <summary>Finds mass, centre of mass and inertia from the colliders.</summary>
    internal void Weigh()
    {
        isUnweighed = false;
        if (host == null)
            return;
        var (inertia, center, volume) = (JSymmetricMatrix.Zero, JVector.Zero, 0f);
        foreach (var collider in colliders)
        {
            if (collider.IsTrigger)
                continue;
            collider.Weigh(out var part, out var middle, out var share);
            (inertia, center, volume) = (inertia + part, center + middle * share, volume + share);
        }
        if (volume == 0)
            (inertia, volume) = (JSymmetricMatrix.Identity * 0.1f, 1);
        center *= 1 / volume;
        inertia -= volume * (JSymmetricMatrix.Identity * center.LengthSquared() - JSymmetricMatrix.Outer(center));
        var mass = Math.Max(Mass, 0.001f);
        host.SetMassInertia(inertia * (mass / volume * (IsDriver ? DriverSteadiness : 1)), mass);

        var offset = CenterOfMass * Object.Scale ?? MassOffset + center;
        if (Vector3.DistanceSquared(offset, MassOffset) < 1e-10f)
            return;
        MassOffset = offset;
        foreach (var collider in colliders)
            collider.Place();
        Put(Object.Position, Object.Rotation);
        host.Position = host.Data.Position;
        Remember();
    }

    void Doubt()
    {
        if (isStale || IsFollowing)
            return;
        isStale = true;
        simulation.Doubt(this);
    }

    void Reweigh<T>(ref T field, T value)
    {
        field = value;
        Reweigh();
    }

    void Reweigh()
    {
        if (isUnweighed || host == null)
            return;
        isUnweighed = true;
        simulation.Reweigh(this);
    }

    /// <summary>Changes the kind of body it is.</summary>
    void Remake(ref bool field, bool value)
    {
        if (field == value)
            return;
        var (velocity, angularVelocity) = (Velocity, AngularVelocity);
        field = value;
        if (host == null)
            return;
        Configure();
        if (IsKinematic)
            (host.Velocity, host.AngularVelocity) = (default, default); // what it had when it was told to stay would carry it away
        else
            (Velocity, AngularVelocity) = (velocity, angularVelocity);
    }

    void Configure()
    {
        simulation.Projectiles.Remove(this);
        if (IsProjectile)
            simulation.Projectiles.Add(this);
        host!.MotionType = IsProjectile ? MotionType.Static : IsKinematic ? MotionType.Kinematic : MotionType.Dynamic;
        host.AllowedMotion = IsTurnLocked ? MotionAxes.Linear : MotionAxes.All;
        foreach (var collider in colliders)
            collider.Loosen();
    }

    void Put(Vector3 position, Quaternion rotation) =>
        (host!.Data.Position, host.Data.Orientation) = (position + Vector3.Transform(MassOffset, rotation), rotation);

    void Remember()
    {
        (seenPosition, seenRotation) = (Object.Position, Object.Rotation);
        (exactPosition, exactRotation) = (host!.Data.Position, host.Data.Orientation);
    }
}

namespace Game.Combat;

// What it stands on, and what it touches.
public abstract partial class BaseTankBody
{
    /// <summary>The tag of ice and the like. Its colliders need a low friction of their own.</summary>
    internal const string Smooth = "Smooth";

    /// <summary>How far the ground has to look up: tracks find no hold on a wall.</summary>
    const float Steepest = 0.6f;

    /// <summary>The least height of its up vector with which its tracks can still work over a ditch.</summary>
    protected const float UprightHold = 0.9f;

    /// <summary>How far above and below its underside the ground is looked for, and from where on the tracks do not lie on it, in metres.</summary>
    const float Above = 0.3f, Below = 0.25f, Gap = 0.05f;

    /// <summary>As <see cref="Below"/>, for players in giants whose nose lies on a slope, and their tail before it: so high hangs their middle, in metres.</summary>
    const float BelowGiants = 0.65f;

    /// <summary>How many it touches at once in the thick of a fight.</summary>
    const int Crowd = 8;

    static readonly Layers Grounds = Layers.Usual & ~Layers.Of(Layer.Bound, Layer.ShellBound, Layer.TankBigBound, Layer.TankShell, Layer.TankShellInit,
        Layer.Ui, Layer.Ui3D);

    readonly List<Collider> hitColliders = new(Crowd);
    readonly List<ContactPoint> contacts = new(4 * Crowd);
    readonly List<(Collider Part, float Friction)> parts = [];
    bool needRefreshContactsInfo;
    float quietTime;
    Vector3 groundNormal = Vector3.UnitY;

    /// <summary>Its ground in this step, and in the one before.</summary>
    public TankStandState currentStandState { get; private set; }
    public TankStandState lastStandState { get; private set; }

    public bool HasCollision => currentStandState != TankStandState.InAir;

    /// <summary>How fast the thing moves on which it stands, in metres per second.</summary>
    public float GroundSpeed { get; private set; }

    protected bool IsTouching => hitColliders.Count > 0;

    /// <summary>Whether its tracks hold on to whatever they touch, walls too.</summary>
    public virtual bool Clings => false;

    /// <summary>Where it is touched.</summary>
    protected IReadOnlyList<ContactPoint> Contacts => contacts;

    /// <summary>How fast others go that touch it, and may push it along, in metres per second.</summary>
    protected float PushSpeed
    {
        get
        {
            var fastest = 0f;
            foreach (var other in hitColliders)
                fastest = Math.Max(fastest, Math.Max(Of(other) is { } tank ? Math.Abs(tank.EndSpeed) : 0, other.Body?.Velocity.Length() ?? 0));
            return fastest;
        }
    }

    /// <summary>Whether such a tank is right beside it, or below.</summary>
    protected bool Touches<T>() where T : BaseTankBody => hitColliders.Exists(static other => Of(other) is T);

    /// <summary>Whether it stands on something that can be pushed away.</summary>
    protected bool StandOnRigidBody => hitColliders.Exists(static other => other.Body is { IsKinematic: false });

    void IContactListener.OnContactBegin(in Contact contact)
    {
        if (contact.Other.Object.Layer is not (Layer.Bound or Layer.TankBigBound))
            hitColliders.Add(contact.Other);
        Note(contact);
    }

    void IContactListener.OnContactStay(in Contact contact) => Note(contact);

    void IContactListener.OnContactEnd(Collider other) => hitColliders.Remove(other);

    /// <summary>Keeps the points of the last step in which there were any: at rest, nothing is reported.</summary>
    void Note(in Contact contact)
    {
        if (needRefreshContactsInfo)
            contacts.Clear();
        needRefreshContactsInfo = false;
        for (var i = 0; i < contact.Count; i++)
            contacts.Add(contact[i]);
    }

    void CheckStandState()
    {
        hitColliders.RemoveAll(static other => !other.IsActive || other.Body is { IsSolid: false }); // a shell that has exploded
        (lastStandState, currentStandState, groundNormal) = (currentStandState, TankStandState.InAir, Vector3.UnitY);
        var up = Object.Up;
        var below = controledByPlayer && Object.Layer == Layer.TankBig && IsTouching ? BelowGiants : Below;
        if (World.Ray(Object.Position + up * Above, -up, out var hit, Grounds, Above + below, triggers: false, RigidBody) && (Clings || hit.Normal.Y > Steepest))
        {
            (currentStandState, groundNormal) = (hit.Object.Tag == Smooth ? TankStandState.OnSmoothGround : TankStandState.OnRoughGround, hit.Normal);
            if (hit.Distance > Above + Gap && up.Y > UprightHold)
                groundNormal = up; // there is a ditch below the middle, and its tracks lie on the edges
            GroundSpeed = hit.Body?.Velocity.Length() ?? 0;
        }
        else if (IsHeldObject && !IsCarried && IsSunk(out var surface))
        {
            Object.Position = surface;
            currentStandState = TankStandState.OnRoughGround;
        }
        else if (Clings && IsTouching || IsHeld())
            currentStandState = TankStandState.OnRoughGround;
        if (currentStandState == TankStandState.OnSmoothGround != (lastStandState == TankStandState.OnSmoothGround))
            Grip(currentStandState != TankStandState.OnSmoothGround);
    }

    /// <summary>On ice its tracks find no hold.</summary>
    void Grip(bool hasHold)
    {
        if (parts.Count == 0)
            foreach (var part in Object.FindAllBelow<Collider>(inactive: true))
                parts.Add((part, part.Friction));
        foreach (var (part, friction) in parts)
            part.Friction = hasHold ? friction : 0;
    }

    /// <summary>Whether ground that does not move reaches into its hull from below: another tank has pressed it in, and it cannot get out by itself.</summary>
    bool IsSunk(out Vector3 surface)
    {
        const float Roof = 1.1f; // metres
        surface = default;
        if (Object.Up.Y < UprightHold
            || !World.Ray(Object.Position + new Vector3(0, Roof, 0), -Vector3.UnitY, out var hit, Layer.Default, Roof, triggers: false)
            || hit.Body != null || hit.Normal.Y < Steepest)
            return false;
        surface = hit.Point;
        return true;
    }

    /// <summary>Whether it lies quietly on its tracks, with nothing below the middle: over a ditch, or jammed in one. It must be able to get out.</summary>
    bool IsHeld()
    {
        var isQuiet = hitColliders.Count > 0 && Object.Up.Y > UprightHold && RigidBody is { } body && body.Velocity.LengthSquared() < 0.25f;
        quietTime = isQuiet ? quietTime + Time.Step : 0;
        return quietTime > LeanTime;
    }
}

namespace Game.Tanks.T101;

// While its magnet is on, the mouse holds on to whatever it touches, and runs up walls.
public sealed partial class T101Tank
{
    /// <summary>Metres per second squared, towards what is below its tracks.</summary>
    const float Pull = 38;

    /// <summary>How much faster it lifts its nose at a wall than it drives.</summary>
    const float Eagerness = 1.5f;

    /// <summary>Where a wall touches the nose or the tail, at least, in metres above the ground and from the middle; and how far it looks against the way.</summary>
    const float NoseHeight = 0.1f, NosePlace = 0.2f, Facing = 0.4f;

    /// <summary>The magnet goes on or off.</summary>
    public event Action<bool>? onOpenAdaptiveForce;

    /// <summary>Whether the magnet is on.</summary>
    public bool AdaptiveForceFieldSwitch
    {
        get;
        internal set
        {
            if (field == value)
                return;
            field = value;
            Form = value ? Climber : Mouse;
            RigidBody!.HasGravity = true;
            onOpenAdaptiveForce.Tell(value);
        }
    }

    public override bool Clings => AdaptiveForceFieldSwitch;
    public override bool AllowReverse => IsMouse ? !Clings && !IsAiming && AllowReverseSub : base.AllowReverse;
    protected override Vector3 KeepBalanceVec => Clings ? Object.Up : base.KeepBalanceVec;

    public override void MFixedUpdate()
    {
        if (Clings && RigidBody is { } body)
        {
            body.HasGravity = !IsTouching;
            if (IsTouching)
                body.Accelerate(-Object.Up * Pull);
        }
        base.MFixedUpdate();
    }

    public override void MoveForward(Vector2 dir, float moveMultiControl)
    {
        if (!Clings)
        {
            base.MoveForward(dir, moveMultiControl);
            return;
        }
        var way = EndSpeed * moveMultiControl * Time.Step;
        if (CheckAlreadyHitWall(HolderGoingForward))
            Rear(way * Eagerness);
        Push(Object.Forward * way);
        TellMove(dir, HolderGoingForward);
    }

    protected override void FixedUpdate_KeepBalance()
    {
        if (!Clings)
            base.FixedUpdate_KeepBalance();
    }

    /// <summary>Whether it has run its nose, or its tail, against a wall.</summary>
    bool CheckAlreadyHitWall(bool forward)
    {
        var ahead = forward ? 1 : -1;
        foreach (var contact in Contacts)
            if (Object.PointToLocal(contact.Point) is var place && place.Y > NoseHeight && place.Z * ahead > NosePlace
                && Object.DirectionToLocal(contact.Normal).Z * ahead < -Facing)
                return true;
        return false;
    }

    /// <summary>Lifts the end that goes first, while the other one stays where it is.</summary>
    /// <param name="rise">Metres; below 0 it is the tail.</param>
    void Rear(float rise)
    {
        var length = T101Model.Mouse.Size.Z;
        var pivot = Object.PointToWorld(new(0, 0, -MathF.CopySign(length / 2, rise)));
        Object.Rotation *= Space.Turn(-float.RadiansToDegrees(rise / length), 0);
        Object.Position = pivot + Object.Forward * MathF.CopySign(length / 2, rise);
    }
}

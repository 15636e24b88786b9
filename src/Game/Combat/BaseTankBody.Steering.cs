namespace Game.Combat;

// How it turns and drives, step by step.
public abstract partial class BaseTankBody
{
    /// <summary>Beyond this limit of its turning there is none, in degrees.</summary>
    const float ROT_LIMIT_ANGLE = 89, FreeTurn = 90;

    /// <summary>Contacts that look so far against the way of a tank, and down, wedge it in.</summary>
    const float AVOID_Z_THRESHOLD = -0.1f, AVOID_Y_THRESHOLD = -0.05f, AvoidHeight = 0.01f;

    /// <summary>A tank on the move is pressed down by so much in each step, in metres, or it would hop over each crest.</summary>
    const float Pressure = 0.001f;

    /// <summary>How little of its way a tank makes that something holds up, and how fast it pushes then, in metres per second.</summary>
    const float StuckShare = 0.2f, StuckSpeed = 1;

    /// <summary>How far its tracks lie on the ground: the cosine of the angle between them.</summary>
    const float Level = 0.98f;

    /// <summary>How far a wall may lean, as the height of its normal, and the share of the way with which a tank still presses against it.</summary>
    const float WallSlope = 0.4f, WallPress = 0.1f;

    bool holderGoForward = true;
    Vector3 lastPlace, lastWay, lastCarried;

    /// <summary>It has driven a step: in this direction over the ground, and whether with its nose first.</summary>
    public event Action<Vector2, bool>? onMove;

    /// <summary>Whether it can swim.</summary>
    public virtual bool CanMoveInWater => false;

    /// <summary>Whether it can be steered now.</summary>
    public virtual bool CanMove => canMove && !IsCarried && (HasCollision || inWater && CanMoveInWater) && (Clings || Object.Up.Y > -0.1f);

    /// <summary>What its own skills make of its turning.</summary>
    public float InternalRotateMulti { get; set; } = 1;

    /// <summary>The most degrees that it turns in one step.</summary>
    public float RotateThreshold { get => field < 0 ? RotateThresholdOriginV : field; set => field = Math.Min(value, FreeTurn); } = -1;

    /// <summary>The most degrees that it turns in one step, without buffs.</summary>
    public virtual float RotateThresholdOriginV => FreeTurn;

    float EndRotMulti => InternalRotateMulti * (inWater && !HasCollision ? 0.1f : 1);

    /// <summary>Turns it, and drives it a step.</summary>
    /// <param name="dir">Over the ground: x and z of the scene.</param>
    /// <param name="moveMultiControl">The share of its speed.</param>
    public void MoveTowards(Vector2 dir, float moveMultiControl)
    {
        RotateTowards(dir, ignoreThresholdLimit: false);
        MoveForward(dir, moveMultiControl);
    }

    /// <summary>Turns it to where it is steered, or its tail if its player likes to back out.</summary>
    public void RotateTowards(Vector2 dir, bool ignoreThresholdLimit)
    {
        Vector3 up = Object.Up, forward = Object.Forward;
        var to = ToOwnPlane(dir, up);
        if (to == default)
            return;
        holderGoForward = !(IsHeldObject && AllowReverse && Vector3.Dot(to, forward) < -0.1f);
        if (!holderGoForward)
            to = -to;
        if (!ignoreThresholdLimit && (RotateThreshold <= ROT_LIMIT_ANGLE || EndRotMulti < 1))
            to = Limit(to);
        if (Vector3.Dot(to.Normalised(), forward) < 0.999999f)
            Object.Rotation = Space.Look(to, up);
    }

    /// <summary>Drives it a step along the ground.</summary>
    /// <inheritdoc cref="MoveTowards"/>
    public virtual void MoveForward(Vector2 dir, float moveMultiControl)
    {
        if (CheckAlreadyIntoWall(HolderGoingForward))
            return;
        if (RigidBody is { } body)
            Push(FindWay(body, EndSpeed * moveMultiControl) - (body.IsKinematic ? default : Object.Up * Pressure)); // nothing would hold that one up
        if (moveMultiControl > 0)
            onMove.Tell(dir, HolderGoingForward);
    }

    /// <summary>Whether something that does not give way hangs over its nose, or its tail: it would be wedged in.</summary>
    public bool CheckAlreadyIntoWall(bool forward)
    {
        foreach (var contact in contacts)
        {
            if (contact.Other.Alive()?.Body != null)
                continue;
            var normal = Object.DirectionToLocal(contact.Normal);
            if (normal.Y < AVOID_Y_THRESHOLD && (forward ? normal.Z : -normal.Z) <= AVOID_Z_THRESHOLD && Object.PointToLocal(contact.Point).Y >= AvoidHeight)
                return true;
        }
        return false;
    }

    /// <summary>Where it is pushed to in this step, besides its velocity.</summary>
    protected Vector3 PushedWay { get; private set; }

    protected void TellMove(Vector2 direction, bool isForward) => onMove.Tell(direction, isForward);

    /// <summary>Takes it along in this step, as far as nothing is in the way.</summary>
    protected void Push(Vector3 way)
    {
        RigidBody?.Move(way);
        PushedWay += way;
    }

    /// <summary>Its way in this step: along the ground, even if a wall lifts the nose.</summary>
    Vector3 FindWay(Body body, float pace)
    {
        var ahead = Object.Forward.OnPlane(groundNormal).Normalised();
        var made = Object.Position - lastPlace;
        var isStuck = Vector3.Dot(made - lastCarried, lastWay) < StuckShare * lastWay.LengthSquared();
        if (MeetsTank(ahead * pace)) // it goes faster as that one gives way, and its tracks hold it against a push
        {
            pace = Pushing(made);
            if (Vector3.Dot(body.Velocity, ahead) * pace < 0)
                body.Velocity = body.Velocity.OnPlane(ahead);
        }
        else if (isStuck)
            pace = Pushing(-PushedWay); // or a belt would shake it off and on
        (lastPlace, lastWay, lastCarried) = (Object.Position, ahead * (pace * Time.Step), CarriedWay());
        if (isStuck && Object.Up.Y < Level && Vector3.Dot(Object.Up, groundNormal) < Level)
            return SlideOff;
        var own = Vector3.Dot(body.Velocity, ahead); // what is left of a flight is no extra speed
        return AlongWalls(ahead * ((pace - Math.Clamp(own, Math.Min(pace, 0), Math.Max(pace, 0))) * Time.Step));

        float Pushing(Vector3 besides)
        {
            var most = StuckSpeed + Math.Max(0, Vector3.Dot(besides, ahead) * Math.Sign(pace)) / Time.Step;
            return Math.Clamp(pace, -most, most);
        }
    }

    /// <summary>Whether a contact is one with a wall, and not with something that gives way.</summary>
    static bool IsWall(ContactPoint contact) => Math.Abs(contact.Normal.Y) <= WallSlope && contact.Other.Alive()?.Body == null;

    /// <summary>How far a belt takes it in this step: not into a wall, nor away from one against which it drives.</summary>
    Vector3 CarriedWay()
    {
        var way = PushedWay;
        foreach (var contact in contacts)
            if (IsWall(contact))
                way = way.OnPlane((contact.Normal with { Y = 0 }).Normalised());
        return way;
    }

    /// <summary>Takes away nearly all of a way that leads into a wall: who pushes against it climbs it. Where a belt leads away from the wall, it holds against that.</summary>
    Vector3 AlongWalls(Vector3 way)
    {
        var isFree = true;
        foreach (var contact in contacts)
        {
            var into = new Vector2(contact.Normal.X, contact.Normal.Z);
            var part = Vector2.Dot(new(way.X, way.Z), into) + Math.Max(0, Vector2.Dot(new(PushedWay.X, PushedWay.Z), into));
            if (part >= 0 || !IsWall(contact))
                continue;
            into *= part * (1 - WallPress) / into.LengthSquared();
            way -= new Vector3(into.X, 0, into.Y);
            isFree = false;
        }
        return isFree ? way : way with { Y = Math.Min(0, -(way.X * groundNormal.X + way.Z * groundNormal.Z) / groundNormal.Y) };
    }

    /// <summary>Where it is steered to, in the plane of its tracks; also if it lies on its side.</summary>
    static Vector3 ToOwnPlane(Vector2 dir, Vector3 up)
    {
        var way = new Vector3(dir.X, 0, dir.Y);
        if (Math.Abs(up.Y) >= 0.1f)
            return Vector3.Cross(up, Vector3.Cross(way, Vector3.UnitY)).Normalised();
        var along = Vector3.Cross(up, Vector3.UnitY);
        var flat = new Vector2(along.X, along.Z).Normalised();
        return along * Vector2.Dot(dir, flat) + Vector3.Cross(along, up) * Vector2.Dot(dir, new(-flat.Y, flat.X));
    }

    /// <summary>The farthest that it can turn in this step.</summary>
    Vector3 Limit(Vector3 to)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(RotateThreshold));
        var side = Space.Slerp(Vector3.UnitZ, new(sin, 0, cos), EndRotMulti);
        var local = Object.DirectionToLocal(to);
        return Math.Abs(local.X) > side.X || local.Z <= 0 ? Object.DirectionToWorld(side with { X = MathF.CopySign(side.X, local.X) }) : to;
    }
}

namespace Game.Combat;

// What the server does to a tank, whoever drives it.
public partial class NetTankBody
{
    /// <summary>Server: puts it somewhere else. It looks the same way as before.</summary>
    /// <param name="up">Where the ground looks there, if that is known.</param>
    public void ChangePosition(Vector3 pos, Vector3 up = default)
    {
        if (!Network.RequireServer())
            return;
        Put(pos, up);
        RpcChangePosition(pos, up);
    }

    [ClientCall(SkipHost = true)] public partial void RpcChangePosition(Vector3 pos, Vector3 up);
    void OnRpcChangePosition(Vector3 pos, Vector3 up) => Put(pos, up);

    /// <summary>Server: throws it up and ahead, as a spring does. Whoever drives it does that.</summary>
    public void AddVelocity()
    {
        if (!Network.RequireServer())
            return;
        if (IsHeldObject)
        {
            AddSpringVelocity();
            return;
        }
        guard.AllowThrow(Config.SpringChanged.Length());
        TargetAddVelocity(OtherOwner);
    }

    /// <summary>Server: throws it. Whoever drives it does that.</summary>
    /// <param name="v">Metres per second.</param>
    public void AddAbsoluteVelocity(Vector3 v)
    {
        if (!Network.RequireServer())
            return;
        if (IsHeldObject)
        {
            AddAbsoluteSpringVelocity(v);
            return;
        }
        guard.AllowThrow(v.Length());
        TargetAddAbsoluteVelocity(OtherOwner, v);
    }

    /// <summary>Server: throws it so that it comes down at a place.</summary>
    /// <param name="seconds">That it flies.</param>
    public void ThrowTo(Vector3 place, float seconds) => AddAbsoluteVelocity((place - Object.Position) / seconds - World.Gravity * (seconds / 2));

    [TargetCall] public partial void TargetAddVelocity(Connection? owner);
    void OnTargetAddVelocity() => AddSpringVelocity();

    [TargetCall] public partial void TargetAddAbsoluteVelocity(Connection? owner, Vector3 v);
    void OnTargetAddAbsoluteVelocity(Vector3 v) => AddAbsoluteSpringVelocity(v);

    public void AddSpringVelocity() => ChangeVelocity(Config.GetSpringChangeVelocityByForwardVec(SpringJumpForward), freezeRotate: false);

    public void AddAbsoluteSpringVelocity(Vector3 v) => ChangeVelocity(v, freezeRotate: false);

    /// <summary>Server: takes a player's tank out of his hands and drives it itself, or gives it back.</summary>
    public void SetLostLocalControlFlag(bool l)
    {
        if (!Network.RequireServer() || OtherOwner is not { } owner)
            return;
        lostLocalControl = l;
        ClearMoveCatch();
        TargetLostLocalControlFlag(owner, l, LocalFrame);
    }

    [TargetCall] public partial void TargetLostLocalControlFlag(Connection? owner, bool lost, int frame);
    void OnTargetLostLocalControlFlag(bool lost, int frame)
    {
        lostLocalControl = lost;
        ClearMoveCatch();
        if (lost)
            Adopt(frame);
        else
            cacheSendInterval = SYNC_LOCAL_FRAME_INTERVAL; // all have to hear at once who counts now
    }

    void Put(Vector3 pos, Vector3 up)
    {
        Object.Position = pos;
        if (up != default)
            Object.Rotation = Space.Look(Object.Forward.OnPlane(up), up);
        else if (Object.Up.Y < UprightHold)
            Object.Rotation = Space.Look(Object.Forward with { Y = 0 });
        ClearMoveCatch();
    }
}

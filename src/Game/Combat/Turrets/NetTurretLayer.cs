using Game.Combat.Buffs;

namespace Game.Combat.Turrets;

/// <summary>The guns of a tank as they fire on all peers: its driver asks the server for a shot, and the server tells all of them.</summary>
public abstract partial class NetTurretLayer : BaseTankBody, INetTurret
{
    /// <summary>Seconds by which a client may be ahead of the server when its gun is loaded.</summary>
    const float Tolerance = 0.15f;

    /// <summary>Nobody aims at anything further away than this, in metres.</summary>
    const float FarthestAim = 10_000;

    /// <summary>Server: it has fired at this point.</summary>
    public event Action<Vector3>? onFireAt;

    /// <summary>Server: where its shots go, compared with where they are aimed.</summary>
    public BuffPropertyVector2 BuffTargetPos => field ??= new(Vector2.UnitX, null, this);

    public virtual void L2S_FireAt(Vector3 targetPos, Payload extraData)
    {
        if (IsMine || Network.IsServer)
            CmdFireAt(targetPos, extraData);
    }

    [Command(Channel.Unreliable)] public partial void CmdFireAt(Vector3 targetPos, Payload extraData);
    void OnCmdFireAt(Vector3 targetPos, Payload extraData)
    {
        var gun = extraData.IsEmpty ? 0 : extraData.TryRead(out GunNumber other) ? other.gun : int.MaxValue;
        if (turret is not { } guns || gun >= guns.GunCount || !guns.MayFire(gun) || guns.PauseOf(gun).Remaining >= Tolerance
            || Vector3.Distance(targetPos, Object.Position) > FarthestAim || OtherOwner != null && !BaseTurretController.turretControllerTrigger)
            return;
        SerHasActed = true;
        targetPos = Divert(targetPos);
        guns.PredictFireAt(targetPos, gun);
        guns.PauseOf(gun).StartCoolDownAhead();
        onFireAt.Tell(targetPos);
    }

    public void S2C_SendTurretFXCommand(TurretCommand turretCommand, Payload extraData, GunShot shot)
    {
        if (!Network.RequireServer() || turret == null)
            return;
        SetTurretCommand(turretCommand, extraData, shot);
        RpcSendTurretFXCommand(turretCommand, extraData, shot);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcSendTurretFXCommand(TurretCommand turretCommand, Payload extraData, GunShot shot);
    void OnRpcSendTurretFXCommand(TurretCommand turretCommand, Payload extraData, GunShot shot)
    {
        SetTurretCommand(turretCommand, extraData, shot);
        if (IsHeldObject)
            turret?.PauseOf(shot.gun).Correct(shot.left); // its driver counts ahead, and a request of his may have been lost
    }

    /// <summary>Lets the turret fire in the frame of the command.</summary>
    protected virtual void SetTurretCommand(TurretCommand turretCommand, Payload extraData, GunShot shot) =>
        turret?.S2C_SetTurretCmd(turretCommand, extraData, shot);

    protected override void OnStart()
    {
        base.OnStart();
        turret?.netTurret = this;
        RefreshTurretCache();
    }

    protected override void OnDead()
    {
        base.OnDead();
        turretReceiverCache.Clear();
    }

    /// <summary>What buffs make of a target: it swings round the tank, or comes nearer, and stays as high as it was.</summary>
    Vector3 Divert(Vector3 targetPos)
    {
        var (buff, way) = (BuffTargetPos.EndV, targetPos - Object.Position);
        return buff == Vector2.UnitX ? targetPos
            : Object.Position + new Vector3(way.X * buff.X + way.Z * buff.Y, way.Y, way.Z * buff.X - way.X * buff.Y);
    }
}

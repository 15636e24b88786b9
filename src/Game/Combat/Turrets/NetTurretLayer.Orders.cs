/*
 * Aiming orders act on the server's own turret first, then go to the other peers in a client call
 * whose handler does the same there. Special commands start with the tank's owner or the server,
 * pass a check on the server and reach their receiver by turret number through
 * turretReceiverCache. OnStart fills that cache and OnDead empties it; a turret mounted in between
 * gets no commands until RefreshTurretCache runs again.
 */
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;

namespace Game.Combat.Turrets;

// What else the server orders a turret to do on all peers.
public abstract partial class NetTurretLayer
{
    readonly Dictionary<int, ITurretSpecialCommandReceiver> turretReceiverCache = [];

    public void S2C_SendExploObjectCommand(ExplosionObjectType shellType, Payload cmdBytes, DamageInfo expDamage)
    {
        if (Network.RequireServer())
            NetTankShellManager.instance?.CreateExplosionObject(shellType, cmdBytes, Object, expDamage);
    }

    public void S2C_LockTarget(BaseLifeObject? lo)
    {
        if (!Network.IsServer || turret == null)
            return;
        turret.S2C_AISetLockTarget(lo);
        // The call skips the host, so the line above is what turns the host's own turret. It may
        // get lost: a peer then keeps its old target until the next order.
        RpcLockTarget(lo);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcLockTarget(BaseLifeObject? lo);
    void OnRpcLockTarget(BaseLifeObject? lo) => turret?.S2C_AISetLockTarget(lo);

    public void S2C_TurretRotateTowards(Vector3 dir)
    {
        if (!Network.IsServer || turret == null)
            return;
        turret.S2C_AITurnTowards(dir);
        RpcRotateTowards(dir);
    }

    [ClientCall(Channel.Unreliable, SkipHost = true)] public partial void RpcRotateTowards(Vector3 dir);
    void OnRpcRotateTowards(Vector3 dir) => turret?.S2C_AITurnTowards(dir);

    public void L2S_TurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad)
    {
        if (IsMine || Network.IsServer)
            CmdTurretSpecialCommand(frame, turretID, msgID, payLoad);
    }

    [Command] public partial void CmdTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad);
    void OnCmdTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad)
    {
        // A stale frame or an unknown turret number drops the request without an answer. Only
        // requests are checked so: clients carry out what the server sends, however late it comes.
        if (NetFrame.IsNear(frame) && turretReceiverCache.ContainsKey(turretID))
            SerTurretSpecialCommand(frame, turretID, msgID, payLoad);
    }

    /// <summary>
    /// Server code may call this directly, past the checks on frame and number.
    /// </summary>
    public void SerTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad)
    {
        if (!Network.RequireServer())
            return;
        Dispatch(frame, turretID, msgID, payLoad);
        RpcTurretSpecialCommand(frame, turretID, msgID, payLoad);
    }

    [ClientCall(SkipHost = true)] public partial void RpcTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad);
    void OnRpcTurretSpecialCommand(int frame, int turretID, int msgID, Payload payLoad) => Dispatch(frame, turretID, msgID, payLoad);

    public void RefreshTurretCache()
    {
        // Without this, turrets that have left the tank would still get commands. If two share a
        // number, the one found last gets them.
        turretReceiverCache.Clear();
        foreach (var one in Object.FindAllBelow<OriginTurret>())
            if (one is ITurretSpecialCommandReceiver receiver)
                turretReceiverCache[one.TurretID] = receiver;
    }

    /// <summary>
    /// A number that this peer does not know is ignored, and the command is not kept for later.
    /// </summary>
    void Dispatch(int frame, int turretID, int msgID, Payload payLoad) =>
        turretReceiverCache.GetValueOrDefault(turretID)?.OnTurretSpecialCommand(frame, msgID, payLoad);
}

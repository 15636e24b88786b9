using Game.Combat.Damages;

namespace Game.Combat;

// It dies once, on every peer.
public abstract partial class BaseLifeObject
{
    bool deadEventSend;

    public event Action<DeadType>? onDead;

    /// <summary>Somebody has died. Told on every peer.</summary>
    [field: ThreadStatic] public static event Action<BaseLifeObject>? onDeadGlobal;

    /// <summary>Lets it die without a hit, if this is the server.</summary>
    public void ApplyDeadAction(DeadType t)
    {
        if (Network.IsServer)
            SerApplyDead(t);
    }

    /// <summary>Server: lets it die here and on all clients.</summary>
    public void SerApplyDead(DeadType t)
    {
        if (!Network.RequireServer() || deadEventSend)
            return;
        ApplyDeadEvent(t);
        RpcApplyDead(t);
    }

    /// <summary>Who joins later finds no wreck: it would stand there as if nothing had happened.</summary>
    protected override void OnClientStart()
    {
        if (Network.IsServer || hp > 0)
            return;
        deadEventSend = true;
        Object.SetActive(false);
    }

    /// <summary>Its last act.</summary>
    protected virtual void OnDead() => StopRoutines();

    [ClientCall(SkipHost = true)] public partial void RpcApplyDead(DeadType t);
    void OnRpcApplyDead(DeadType t) => ApplyDeadEvent(t);

    void ApplyDeadEvent(DeadType t)
    {
        if (deadEventSend)
            return;
        (deadEventSend, hp) = (true, 0);
        if (t != DeadType.DamageDead)
            onGotDamageInfoGlobal.Tell(new() { isFatalDamage = true }, this, null);
        onDeadGlobal.Tell(this);
        onDead.Tell(t);
        if (serReport != null)
            serReport.battleStatics.be_destroy_count++;
        OnDead();
    }
}

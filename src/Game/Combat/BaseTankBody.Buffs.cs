using Game.Combat.Buffs;

namespace Game.Combat;

// What buffs make of it.
public abstract partial class BaseTankBody
{
    /// <summary>Server: what makes it faster or slower.</summary>
    public BuffPropertyFloat BuffSpeed => field ??= new(speed, SetSpeed, this);

    /// <summary>Server and owner: whether something keeps it from firing.</summary>
    public BuffPropertyBool BuffFireLimit => field ??= new(false, null, this);

    /// <summary>Server: what makes it turn more slowly.</summary>
    public BuffPropertyFloat BuffRotateThreshold => field ??= new(RotateThreshold, SendRotateBuffRotateThreshold, this);

    /// <summary>Server: keeps it from firing for some seconds, and lets its owner know, who would try in vain.</summary>
    public void SendAddFireLimitBuff(float d)
    {
        if (!Network.RequireServer())
            return;
        TargetSendAddFireLimitBuff(OtherOwner, d);
        InteranlAddFireLimitBuff(d);
    }

    [TargetCall] public partial void TargetSendAddFireLimitBuff(Connection? owner, float d);
    void OnTargetSendAddFireLimitBuff(float d) => InteranlAddFireLimitBuff(d);

    [TargetCall] public partial void TargetSetRotateBuffRotateThreshold(Connection? owner, float v);
    void OnTargetSetRotateBuffRotateThreshold(float v) => RotateThreshold = v;

    /// <summary>The client that drives it, if it is not in this process.</summary>
    protected Connection? OtherOwner => Net.Owner is { IsLocal: false } owner ? owner : null;

    void InteranlAddFireLimitBuff(float d) => BuffFireLimit.AddBuff(new FireLimitBuff(true, true, d, positive: false));

    void SendRotateBuffRotateThreshold(float v)
    {
        if (v == RotateThreshold)
            return;
        RotateThreshold = v;
        if (Network.IsServer)
            TargetSetRotateBuffRotateThreshold(OtherOwner, v);
    }

    void SetSpeed(float v)
    {
        var before = speed;
        speed = v;
        if (!Network.IsClient && v != before)
            onSpeedChanged.Tell(v);
    }
}

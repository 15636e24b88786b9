using Game.Combat.Buffs;
using Game.Combat.Deaths;

namespace Game.Combat;

/// <summary>The chassis of every tank: how fast it drives, how far it turns, and what buffs make of that.</summary>
public abstract partial class BaseTankBody : BaseLifeObject, IEndsWithTank
{
    /// <summary>The most degrees that a tank turns in one step without any limit.</summary>
    const float FreeTurn = 90;

    /// <summary><see cref="speed"/> has changed.</summary>
    public event Action<float>? onSpeedChanged;

    /// <summary>Metres per second; below 0 it drives backwards when it is steered forwards. <see cref="BuffSpeed"/> sets it.</summary>
    [Sync] public partial float speed { get; set; } = 3.5f;

    /// <summary>Server: what makes it faster or slower.</summary>
    public BuffPropertyFloat BuffSpeed => field ??= new(speed, SetSpeed, this);

    /// <summary>Server and owner: whether something keeps it from firing.</summary>
    public BuffPropertyBool BuffFireLimit => field ??= new(false, null, this);

    /// <summary>Server: what makes it turn more slowly.</summary>
    public BuffPropertyFloat BuffRotateThreshold => field ??= new(RotateThreshold, SendRotateBuffRotateThreshold, this);

    /// <summary>The most degrees that it turns in one step.</summary>
    public float RotateThreshold { get => field < 0 ? RotateThresholdOriginV : field; set => field = Math.Min(value, FreeTurn); } = -1;

    /// <summary>The same without buffs.</summary>
    public virtual float RotateThresholdOriginV => FreeTurn;

    /// <summary>Where a spring throws it.</summary>
    public virtual Vector3 SpringJumpForward => Object.Forward;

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

    partial void OnspeedChanged(float old, float now) => onSpeedChanged.Tell(now);
}

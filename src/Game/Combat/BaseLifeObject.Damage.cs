using Game.Combat.Damages;
using Game.Combat.Sounds;

namespace Game.Combat;

// The way of a hit: the server finds out what it does, all peers do it, and the server counts it.
public abstract partial class BaseLifeObject
{
    /// <summary>It has lost or won hit points.</summary>
    public event Action<HPModifyInfo>? onGotDamageInfo;

    /// <summary>Server: it has survived a hit, by the thing that did it.</summary>
    public event Action<SceneObject?>? onSerGetDamageFromSource;

    /// <summary>Somebody has lost or won hit points, or died: who, and by whom if it was somebody.</summary>
    [field: ThreadStatic] public static event Action<HPModifyInfo, BaseLifeObject, BaseLifeObject?>? onGotDamageInfoGlobal;

    /// <summary>Server: what hurt it last.</summary>
    public SceneObject? cacheDamageSource { get => field.Alive(); private set; }

    /// <summary>No hit and no repair takes its hit points out of this range. Fatal damage does.</summary>
    public virtual (int min, int max) ApplyDamageHpLimitRange => (0, maxHp);

    /// <summary>Server: something hits it. <see cref="Damage.Apply"/> is the usual way here.</summary>
    /// <param name="source">What did it, such as a tank. Its allies are spared, but not itself.</param>
    /// <returns>The hit points that it lost.</returns>
    public int SerAPI_ApplyDamage(Damage d, SceneObject? source) => Network.RequireServer() ? PreProcess_ApplyDamage(d, source.Alive()) : 0;

    /// <summary>Server: repairs it, if it lives and is not whole.</summary>
    public virtual void SerAPI_AddHP(int v)
    {
        if (!Network.RequireServer())
            return;
        var (min, max) = ApplyDamageHpLimitRange;
        if (v >= 1 && hp >= 1 && hp < max)
            SerSendFinalDamage(new() { reduceHp = -v, endHP = Math.Clamp(hp + v, min, max), endArmor = armor }, null);
    }

    /// <summary>Server: does to it here and on all clients what has been found out.</summary>
    public void SerSendFinalDamage(HPModifyInfo info, BaseLifeObject? attacker)
    {
        if (!Network.RequireServer())
            return;
        ProcessFinalDamage(info, attacker);
        RpcSendFinalDamage(info, attacker);
    }

    /// <summary>Server: counts for it what it has done to somebody else.</summary>
    public void StatisticDamage(HPModifyInfo info, BaseLifeObject? target)
    {
        if (!Network.RequireServer())
            return;
        if (info.isFatalDamage && NetGameControllerBase.CurrentScoreType == ScoreType.KillCount)
            Score++;
        if (serReport?.battleStatics is not { } count)
            return;
        count.cause_damage += info.reduceHp;
        if (!info.isFatalDamage)
            return;
        count.destroy_tank_count++;
        if (target is { controledByPlayer: true })
            count.destroy_player_count++;
        else if (target != null)
            count.destroy_ai_count++;
    }

    /// <summary>Server: may change a hit before it counts.</summary>
    protected virtual int PreProcess_ApplyDamage(Damage d, SceneObject? source) => Process_ApplyDamage(d, source);

    protected int Process_ApplyDamage(Damage d, SceneObject? source)
    {
        if ((invincible || internalInvincible) && !d.isFatalDamage || hp <= 0)
            return 0;
        var attacker = source?.Find<BaseLifeObject>();
        if (source != Object && !(attacker != null ? IsHostile(attacker) : d.By.IsHostile(this)))
            return 0;
        cacheDamageSource = source;
        var info = ValueAlgorithm.GetFinalDamage(d, this);
        SerSendFinalDamage(info, attacker);
        if (attacker != null && attacker != this && IsRealHostile(attacker))
            attacker.StatisticDamage(info, this);
        if (hp > 0)
            AfterProcess_ApplyDamage(info, source);
        return info.reduceHp;
    }

    /// <summary>Server: it has survived a hit.</summary>
    protected virtual void AfterProcess_ApplyDamage(HPModifyInfo info, SceneObject? source) => onSerGetDamageFromSource.Tell(source);

    [ClientCall(SkipHost = true)] public partial void RpcSendFinalDamage(HPModifyInfo info, BaseLifeObject? attacker);
    void OnRpcSendFinalDamage(HPModifyInfo info, BaseLifeObject? attacker) => ProcessFinalDamage(info, attacker);

    void ProcessFinalDamage(HPModifyInfo info, BaseLifeObject? attacker)
    {
        (hp, armor) = (info.endHP, info.endArmor);
        if (info.extraEffect == ExtraEffectType.Bounce && Config.activateFX)
            ImpactSounds.Ricochet.PlayAt(Object.Position);
        onGotDamageInfo.Tell(info);
        onGotDamageInfoGlobal.Tell(info, this, attacker);
        if (info.isFatalDamage)
            ApplyDeadEvent(DeadType.DamageDead);
    }
}

using Game.Combat;
using Game.Combat.Damages;

namespace Game.Battle.Hud;

/// <summary>Remembers what has ended the player's tank, so that he can be told.</summary>
public sealed class LastBlow : VComponent
{
    BaseLifeObject? victim;

    public static LastBlow? Instance { get => Current.Alive(); private set => Current = value; }

    [field: ThreadStatic] static LastBlow? Current { get; set; }

    /// <summary>The tank that has done it; null if it was none.</summary>
    public TankType? Killer { get; private set; }

    /// <summary>What has happened, in a few words; empty as long as the player lives.</summary>
    public string Words { get; private set; } = "";

    protected override void OnCreate()
    {
        Instance = this;
        BaseLifeObject.onGotDamageInfoGlobal += OnDamage;
    }

    protected override void OnDestroy() => BaseLifeObject.onGotDamageInfoGlobal -= OnDamage;

    void OnDamage(HPModifyInfo info, BaseLifeObject hit, BaseLifeObject? attacker)
    {
        if (!info.isFatalDamage || hit != BaseCampObject.localCampObject || hit == victim)
            return;
        victim = hit;
        Killer = attacker == hit ? null : (attacker as BaseTankBody)?.tankType;
        Words = attacker != null && attacker != hit ? Localization.Get("lost_to", GameTips_DestroyInfoCell.NameOf(attacker)) : Localization.Get("lost_by_itself");
        hit.onDead += type => Words = type switch
        {
            DeadType.DrownDead => Localization.Get("lost_in_water"),
            DeadType.FallDead => Localization.Get("lost_in_depth"),
            _ => Words,
        };
    }
}

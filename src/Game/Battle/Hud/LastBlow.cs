using Game.Combat;
using Game.Combat.Damages;
using Game.Data.Scenes;
using Game.Showcase;

namespace Game.Battle.Hud;

/// <summary>Remembers what has ended the player's tank, so that he can be told. If it may be his own shells, he reads that beforehand.</summary>
public sealed class LastBlow : VComponent
{
    BaseLifeObject? victim;
    bool isWarned;

    [field: ThreadStatic] public static LastBlow? Instance { get => field.Alive(); private set; }

    /// <summary>The tank that has done it; null if it was none.</summary>
    public TankType? Killer { get; private set; }

    /// <summary>What has happened, in a few words; empty as long as the player lives.</summary>
    public string Words { get; private set; } = "";

    /// <summary>What to say of a death that needs nobody else; null for any other.</summary>
    public static string? WordsFor(BaseLifeObject victim, DeadType type) => type switch
    {
        DeadType.DrownDead => Localization.Get("lost_in_water"),
        DeadType.FallDead => Localization.Get("lost_in_depth"),
        _ when victim is NetTankBody tank && tank.Object.Position.Y < tank.GetDropY() => Localization.Get("lost_in_depth"), // the ground was faster
        _ => null,
    };

    protected override void OnCreate()
    {
        Instance = this;
        BaseLifeObject.onGotDamageInfoGlobal += OnDamage;
    }

    protected override void OnDestroy() => BaseLifeObject.onGotDamageInfoGlobal -= OnDamage;

    void OnDamage(HPModifyInfo info, BaseLifeObject hit, BaseLifeObject? attacker)
    {
        if (hit != BaseCampObject.localCampObject || hit == victim)
            return;
        if (attacker is BaseTankBody tank && attacker != hit)
            Photographer.OfEnemy(tank.tankType); // it takes him a while, and the next blow may be the last
        if (attacker == hit && info.reduceHp > 0 && !isWarned)
        {
            isWarned = true;
            GameTipsPool.ShowGameTip(Localization.Get("own_blast_hurts"), positive: false);
        }
        if (!info.isFatalDamage)
            return;
        victim = hit;
        AwaitDeath(attacker);
    }

    void AwaitDeath(BaseLifeObject? killer)
    {
        Killer = killer == victim ? null : (killer as BaseTankBody)?.tankType;
        victim!.onDead += type => Tell(type, killer);
    }

    /// <summary>Online, nothing interrupts the battle: the words pass by.</summary>
    void Tell(DeadType type, BaseLifeObject? killer)
    {
        Words = killer != null && killer != victim ? Localization.Get("lost_to", GameTips_DestroyInfoCell.NameOf(killer))
            : WordsFor(victim!, type) ?? Localization.Get(victim!.cacheDamageSource?.Find<Culprit>()?.Words ?? (killer == victim ? "lost_by_itself" : "lost_bad_luck"));
        if (SceneFacts.Here.IsOnline)
            GameTipsPool.ShowGameTip(Words, positive: false);
    }
}

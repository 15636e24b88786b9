using Game.Combat.Buffs;
using Game.Combat.Damages;

namespace Game.Combat.Strips;

// What happens to the object.
public partial class HealthStrip
{
    /// <summary>With a smaller share of its hit points, the player's own tank warns him.</summary>
    const float LowHealth = 0.45f;

    int shownHp;

    /// <summary>What the player should read of his own tank, and whether it is good for him.</summary>
    [field: ThreadStatic] public static event Action<string, bool>? onTip;

    /// <param name="percent">What is left, from 0 to 1.</param>
    /// <param name="dmg">The hit points that it has won; below 0 if it has lost some.</param>
    /// <param name="hp">The number to show.</param>
    public virtual void SetHealthPercent(float percent, int dmg, int hp)
    {
        if (isHoledObject && percent < LowHealth)
            Parts.Flicker.StartFlicker();
        else
            Parts.Flicker.StopFlicker();
        if (dmg > 0)
            NumberFor(isRepair: true).ShowHeal(dmg, ShareOf(dmg));
        Parts.Bar.SetHealth(percent, hp, isHeal: dmg > 0);
    }

    public void SetArmor(int targetArmor) => Parts.Bar.SetArmor(targetArmor);

    /// <summary>A repair counts as far as it has helped, whatever was tried.</summary>
    void OnGotDamageInfo(HPModifyInfo info)
    {
        var isHeal = info.reduceHp < 0;
        var won = isHeal ? info.endHP - shownHp : -info.reduceHp;
        (shownHp, noticedAt) = (info.endHP, Time.Now);
        if (!isHeal)
        {
            var damage = info.pDamage < DamageFactory.FatalDamage.damage ? info.pDamage : lifeObject!.maxHp; // what ends anybody at once is no number
            NumberFor(isRepair: false).ShowDamage(damage, info.extraEffect, ShareOf(info.reduceHp));
            if (isHoledObject)
                HealthStripManager.RedFlicker();
        }
        SetHealthPercent(lifeObject!.HPPercent, won, info.endHP);
        if (info.reduceArmor > 0)
            SetArmor(info.endArmor);
        Object.SiblingIndex = int.MaxValue; // the latest news lie on top
    }

    /// <summary>The one that this is added to; else the first that is free, or the one that has been there for longest.</summary>
    HitNumber NumberFor(bool isRepair)
    {
        var next = Parts.Numbers[0];
        foreach (var number in Parts.Numbers)
            if (number.Takes(isRepair))
                return number;
            else if (number.ShownAt < next.ShownAt)
                next = number;
        return next;
    }

    float ShareOf(int points) => (float)points / Math.Max(1, lifeObject!.maxHp);

    void OnAddBuffInfo(BuffInfo buff)
    {
        if (lifeObject.Alive() is not { } lo)
            return;
        Parts.Buffs.Show(lo.buffInfoPool);
        if (lo is { IsHeldObject: true, controledByPlayer: true } && TipFor(buff) is { Length: > 0 } tip)
            onTip.Tell(tip, buff.positive);
    }

    void OnRemoveBuffInfo(int bid)
    {
        if (lifeObject.Alive() is { } lo)
            Parts.Buffs.Show(lo.buffInfoPool);
    }

    static string TipFor(BuffInfo buff) => buff.buffName switch
    {
        BuffName.BuffHealth => Localization.Get(buff.positive ? "restore_hp" : "reduce_hp"),
        BuffName.BuffSpring => Localization.Get("spring"),
        BuffName.BuffInvincible => Localization.Get("invincible"),
        BuffName.BuffSpeed => Localization.Get(buff.positive ? "speed_up" : "slow_down"),
        BuffName.BuffReverseMove => Localization.Get("reverse_movement"),
        BuffName.BuffReverseFire => Localization.Get("reverse_firing"),
        BuffName.BuffRotateLimit => Localization.Get("steering_malfunction"),
        BuffName.BuffFireLimit => Localization.Get("firing_malfunction"),
        _ => "",
    };
}

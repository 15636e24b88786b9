using Game.Combat.Buffs;

namespace Game.Combat.Projectiles.Special;

/// <summary>Several quick hits on the same tank do something special to it.</summary>
public abstract class BaseComboShell : BaseTankShell
{
    /// <summary>Hits of the same key count together, whoever fires.</summary>
    protected abstract string ComboKey { get; }

    /// <summary>The hit that counts.</summary>
    protected abstract int ComboCount { get; }

    /// <summary>Seconds from the first hit in which it must come.</summary>
    protected abstract float ComboDuration { get; }

    /// <summary>Server.</summary>
    protected abstract void DoSpecialToComboHolder(BaseLifeObject target);

    protected override void OnCreate()
    {
        base.OnCreate();
        afterDamageProcess += CountHits;
    }

    void CountHits(List<BaseLifeObject> reached)
    {
        foreach (var tank in VictimsAmong(reached))
            if (VTool_Tank.ForceGetComponent<TankBuffHolder>(tank.Object).TryHitCombo(ComboKey, ComboCount, ComboDuration))
                DoSpecialToComboHolder(tank);
    }
}

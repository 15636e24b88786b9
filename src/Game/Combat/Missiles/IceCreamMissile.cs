/*
 * Hooks SlowDown to afterDamageProcess, which hands it the objects reached, and slows the living,
 * vulnerable tanks among them for 16 seconds.
 */
using Game.Combat.Buffs;

namespace Game.Combat.Missiles;

/// <summary>Sticky: the enemies whom it hits are slow for a long time.</summary>
public sealed class IceCreamMissile : BallisticMissile
{
    const float Seconds = 16;

    protected override void OnCreate()
    {
        base.OnCreate();
        afterDamageProcess += SlowDown;
    }

    void SlowDown(List<BaseLifeObject> reached)
    {
        var shooter = damageSource?.Find<BaseLifeObject>();
        // Without a shooter the test yields null, which is not false, so the tank is slowed as
        // well.
        foreach (var target in reached)
            if (target is NetTankBody { hp: > 0, invincible: false } tank && shooter?.IsHostile(tank) != false)
                tank.BuffSpeed.AddBuff(new SpeedBuff(-0.5f, 0, Seconds, positive: false));
    }
}

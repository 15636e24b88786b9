using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Missiles;
using Game.Tanks.Kit;

namespace Game.Tanks.T1500;

/// <summary>The giant cone of the Ice-Cream Van, and sticky: the enemies whom it hits are slow for a long time, and wear some of it.</summary>
public sealed class IceCreamMissile : BallisticMissile
{
    /// <summary>For which those whom it hits are slow.</summary>
    public const float Seconds = 16;

    protected override string ExplosionFXPath => IceCreamBurst.Name;

    protected override void OnCreate()
    {
        base.OnCreate();
        afterDamageProcess += SlowDown;
    }

    void SlowDown(List<BaseLifeObject> reached)
    {
        foreach (var tank in VictimsAmong(reached))
            if (tank.IfCanAddBuffType(positive: false))
            {
                tank.BuffSpeed.AddBuff(new SpeedBuff(-0.5f, 0, Seconds, positive: false));
                Object.Find<Sticky>()?.Cover(tank);
            }
    }
}

using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Missiles;
using Game.Tanks.Kit;

namespace Game.Tanks.T60;

/// <summary>Chewing gum for the tracks of an enemy. Whom one hits can hardly feel it; whom both hit can't turn at all.</summary>
public sealed class T60Missile : HomingMissile
{
    /// <summary>For which it sticks.</summary>
    public const float Seconds = 12;

    /// <summary>What it takes away of his turning.</summary>
    const float Share = 0.95f;

    protected override string ExplosionFXPath => GumBurst.Name;

    protected override void OnCreate()
    {
        base.OnCreate();
        afterDamageProcess += Jam;
    }

    void Jam(List<BaseLifeObject> reached)
    {
        foreach (var tank in VictimsAmong(reached))
            if (tank.IfCanAddBuffType(positive: false) && tank.BuffRotateThreshold.BuffAddLimit.Allows(positive: false))
            {
                tank.BuffRotateThreshold.AddBuff(new RotateLimitBuff(-Share, 0, Seconds, positive: false));
                Object.Find<Sticky>()?.Cover(tank);
            }
    }
}

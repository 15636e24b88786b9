using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.Turrets;

namespace Game.Tanks.T50;

/// <summary>A magnet pulls: whomever its tank destroys loses his turret, whatever has hit him, and that flies some way towards it.</summary>
public sealed class TurretPull : Component, IEndsWithTank
{
    readonly List<NetTankBody> victims = [];

    public required Guillotine Pull { get; init; }

    protected override void OnEnable() => BaseLifeObject.onGotDamageInfoGlobal += Watch;

    protected override void OnDisable() => BaseLifeObject.onGotDamageInfoGlobal -= Watch;

    /// <summary>A little later: what has cut one off already decides where that flies.</summary>
    protected override void OnUpdate()
    {
        foreach (var victim in victims)
            if (!victim.IsDestroyed)
                Pull.SerControlTurret(victim);
        victims.Clear();
    }

    void Watch(HPModifyInfo info, BaseLifeObject victim, BaseLifeObject? attacker)
    {
        if (Network.IsServer && info.isFatalDamage && attacker?.Object == Object && victim != attacker && victim is NetTankBody tank)
            victims.Add(tank);
    }
}

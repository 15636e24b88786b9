using Game.Combat;
using Game.Combat.Missiles;
using Game.Combat.Turrets;

namespace Game.Tanks.ArmadaTank;

/// <summary>A blade that falls from the sky. Whom it kills loses his turret, and who survives is thrown up.</summary>
public sealed class GuillotineMissile : BallisticMissile
{
    /// <summary>How fast it throws up who stands right beside it, in metres per second, and how far away it would throw nobody any more, in metres.</summary>
    const float Toss = 4, TossReach = 9;

    /// <summary>How steeply, in metres: as if it came from so far below.</summary>
    const float Lift = 16;

    /// <summary>Spreads the blade when it is launched.</summary>
    public required ClipPlayer missileAnimation { get; init; }

    Guillotine Blow => field ??= Object.FindBelow<Guillotine>(inactive: true)!;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        missileAnimation.Stop();
        missileAnimation.PlayForward();
    }

    public override void PerformLocalExplosion()
    {
        var isFlying = !Exploded;
        base.PerformLocalExplosion();
        if (isFlying && Exploded && damage.HasAreaDamage)
            ThrowUp();
    }

    protected override void Hurt() => Blow.Strike(this, Victim);

    void ThrowUp()
    {
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { hp: > 0, CanBeAddRangeExplosionForce: true } tank && Blow.IsInReach(tank))
            {
                var way = tank.Center - Object.Position;
                tank.ThrowBySkill((way + new Vector3(0, Lift, 0)).Normalised() * (Toss * Math.Max(0, 1 - way.Length() / TossReach)));
            }
    }
}

using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Missiles;
using Game.Combat.Projectiles;
using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Game.Tanks.T1500;

/// <summary>
/// The two tubes of the Ice-Cream Van, which tip up and let their guided missiles go one after the other. They never turn: the missiles find their way.
/// </summary>
public sealed class T1500Turret : BaseTurret
{
    /// <summary>Seconds from the first missile to the second, and for which the tubes stay up.</summary>
    const float Gap = 0.5f, Rest = 2;

    Routine? closing;
    bool isOpen;

    /// <summary>How the tubes tip up.</summary>
    public required Folding Tubes { get; init; }

    /// <summary>Both, the first first. Missiles leave along their forward.</summary>
    public required Barrel[] Missiles { get; init; }

    public override WeaponType MyWeaponType => WeaponType.GuidedMissileType;
    public override float TurretHeight => 0.9024f;
    public override bool Overlapable => false;
    public override bool lockGunDirFlag => false;

    public override void RotateTurretTowards(Vector3 dir) { }
    public override void RotateGunTowards(Vector3 targetPos) { }

    /// <summary>It sees in all directions, and over walls.</summary>
    public override bool IfTargetInViewField(BaseLifeObject? target) => IsWithinSight(target);

    /// <summary>A computer fires nothing but cones, and those come from above.</summary>
    public override Collider? Obstructing(Vector3 place, Vector3? from) => TankBody is { controledByPlayer: false } ? null : base.Obstructing(place, from);

    /// <summary>There is nothing to aim.</summary>
    public override bool IsAimedAt(Vector3 place) => true;

    /// <inheritdoc cref="Obstructing"/>
    public override float SecondsTo(Vector3 place) =>
        ((ConeLaunch)TankBody!.Skills[0]).Cone.Length + BallisticMissile.SecondsOver(Vector3.Distance(place, Object.Position));

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        for (var i = 0; i < Missiles.Length; i++)
        {
            var tube = Missiles[i].Muzzle;
            After(Tubes.Length - NetFrame.TurretDelay + i * Gap, () => SetExplosionObjectCommand(ShellType,
                Payload.Of(new MissileCommand(NetFrame.TurretDelayedFrame, tube.Position, tube.Forward, targetPos)), shellDamage));
        }
    }

    public override void TurretFX(Vector3 targetPos)
    {
        closing?.Stop();
        if (!isOpen)
            Tubes.Play(true);
        isOpen = true;
        closing = After(Tubes.Length + Rest, Close);
        for (var i = 0; i < Missiles.Length; i++)
            if (Missiles[i].Fire is { } smoke)
                After(Tubes.Length + i * Gap, smoke.StartFX);
    }

    void Close()
    {
        isOpen = false;
        Tubes.Play(false);
    }
}

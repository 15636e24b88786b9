using Game.Combat;
using Game.Combat.Turrets;

namespace Game.Tanks.E8;

/// <summary>Fires three shells one after the other: left of the target, at it, and right of it.</summary>
public sealed class E8Turret : BaseTurret
{
    const int Shots = 3;

    /// <summary>Seconds from shot to shot.</summary>
    const float Gap = 0.4f;

    /// <summary>Metres in front of the turret at which the outer shots are <see cref="offset"/> aside.</summary>
    const float Reach = 10;

    /// <summary>In metres.</summary>
    public float offset { get; init; } = 1;

    public override float TurretHeight => 0.5218f;

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        var fan = Fan(targetPos);
        Shoot(fan[0]);
        for (var i = 1; i < Shots; i++)
        {
            var way = fan[i];
            After(i * Gap, () => ActionInTankMovePredit(() => Shoot(way)));
        }
    }

    public override void TurretFX(Vector3 targetPos)
    {
        var fan = Fan(targetPos);
        base.TurretFX(Object.Position + fan[0]);
        for (var i = 1; i < Shots; i++)
        {
            var way = fan[i];
            After(i * Gap, () => base.TurretFX(Object.Position + way));
        }
    }

    /// <summary>Its fan needs no exact aim.</summary>
    public override void S2C_AISetLockTarget(BaseLifeObject? target) { }

    /// <summary>Where the shots go, seen from the turret.</summary>
    Vector3[] Fan(Vector3 targetPos)
    {
        var ahead = (targetPos - Object.Position).Normalised() * Reach;
        return [ahead + ahead.Left() * offset, ahead, ahead + ahead.Right() * offset];
    }

    void Shoot(Vector3 way)
    {
        RotateGunTowards(Object.Position + way);
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, ShellType);
    }
}

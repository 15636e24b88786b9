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
            var goal = fan[i];
            After(i * Gap, () => ActionInTankMovePredict(() => Shoot(goal)));
        }
    }

    public override void TurretFX(Vector3 targetPos)
    {
        var fan = Fan(targetPos);
        base.TurretFX(fan[0]);
        for (var i = 1; i < Shots; i++)
        {
            var goal = fan[i];
            After(i * Gap, () => base.TurretFX(goal));
        }
    }

    /// <summary>Its fan needs no exact aim.</summary>
    public override void S2C_AISetLockTarget(BaseLifeObject? target) { }

    /// <summary>The points at which it shoots, wherever the tank drives meanwhile.</summary>
    Vector3[] Fan(Vector3 targetPos)
    {
        var way = targetPos - Object.Position;
        var spread = offset * way.Length() / Reach;
        return [targetPos + way.Left() * spread, targetPos, targetPos + way.Right() * spread];
    }

    void Shoot(Vector3 goal)
    {
        RotateGunTowards(goal);
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, ShellType);
    }
}

using Game.Combat.Deaths;

namespace Game.Combat.Turrets;

/// <summary>Whatever aims and fires a turret. It lies on the turret.</summary>
public abstract class BaseTurretController : VComponent, IEndsWithTank
{
    [ThreadStatic] static bool isHeldBack;

    /// <summary>Whether turrets may be used at all: only while a battle runs.</summary>
    public static bool turretControllerTrigger { get => !isHeldBack; set => isHeldBack = !value; }

    /// <summary>Not during a pause: nothing is to happen after it that was pressed in it.</summary>
    public bool Activated => IsEnabled && turretControllerTrigger && Time.Scale > 0;

    public BaseTurret Turret => field ??= Object.Get<BaseTurret>();
}

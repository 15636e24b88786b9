using Game.Combat.Deaths;

namespace Game.Combat.Turrets;

/// <summary>Whatever aims and fires a turret. It lies on the turret.</summary>
public abstract class BaseTurretController : VComponent, IEndsWithTank
{
    [ThreadStatic] static bool isHeldBack;

    /// <summary>Whether turrets may be used at all: only while a battle runs.</summary>
    public static bool turretControllerTrigger { get => !isHeldBack; set => isHeldBack = !value; }

    readonly Holds holds = new();

    /// <summary>Whether it would aim and fire if there were a battle: it is enabled, as it is until its tank dies, and nobody holds it.</summary>
    public bool IsAwake => IsActive && holds.Count == 0;

    /// <summary>Not during a pause: nothing is to happen after it that was pressed in it.</summary>
    public bool Activated => IsAwake && turretControllerTrigger && Time.Scale > 0;

    /// <summary>Keeps it from aiming and firing until the answer is disposed of. Others may hold it too.</summary>
    public IDisposable Hold() => holds.Take();

    public BaseTurret Turret => field ??= Object.Get<BaseTurret>();
}

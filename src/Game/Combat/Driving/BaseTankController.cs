using Game.Combat.Deaths;

namespace Game.Combat.Driving;

/// <summary>Whatever steers a tank: the player, or the computer. It lies on the tank.</summary>
public abstract class BaseTankController : BeManageredBehaviour, IEndsWithTank
{
    [ThreadStatic] static bool isHeldBack;

    /// <summary>Whether tanks may be steered at all: not before a battle begins, and not after its end.</summary>
    public static bool tankControllerTrigger { get => !isHeldBack; set => isHeldBack = !value; }

    readonly Holds holds = new();

    /// <summary>Whether it would drive if there were a battle: it is enabled, as it is until its tank dies, and nobody holds it.</summary>
    public bool IsAwake => IsActive && holds.Count == 0;

    /// <summary>Whether two or more hold it. Who steers the tank in its place leaves off then: another one wants it to do something else, or nothing.</summary>
    public bool IsContested => holds.Count > 1;

    /// <summary>Not during a pause: nothing is to happen after it that was pressed in it.</summary>
    public bool Activated => IsAwake && tankControllerTrigger && Time.Scale > 0;

    /// <summary>What it steers.</summary>
    public NetTankBody? TankBody => field ??= Object.Find<NetTankBody>();

    /// <summary>Keeps it from steering until the answer is disposed of. Others may hold it too: <c>using var idle = driver.Hold();</c></summary>
    public virtual IDisposable Hold() => holds.Take();

    public override int ExecuteWeight() => 100;
}

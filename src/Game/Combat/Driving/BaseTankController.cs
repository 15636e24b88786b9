using Game.Combat.Deaths;

namespace Game.Combat.Driving;

/// <summary>Whatever steers a tank: the player, or the computer. It lies on the tank.</summary>
public abstract class BaseTankController : BeManageredBehaviour, IEndsWithTank
{
    [ThreadStatic] static bool isHeldBack;

    /// <summary>Whether tanks may be steered at all: not before a battle begins, and not after its end.</summary>
    public static bool tankControllerTrigger { get => !isHeldBack; set => isHeldBack = !value; }

    /// <summary>Not during a pause: nothing is to happen after it that was pressed in it.</summary>
    public bool Activated => IsEnabled && tankControllerTrigger && Time.Scale > 0;

    /// <summary>What it steers.</summary>
    public NetTankBody? TankBody => field ??= Object.Find<NetTankBody>();

    public override int ExecuteWeight() => 100;
}

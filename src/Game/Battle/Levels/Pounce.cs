using Game.Ai;
using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>
/// Somebody who has sprung out of hiding knows for whom: it drives straight at the player until it sees him, or to the edge of its ground. From there on it
/// does as it likes.
/// </summary>
sealed class Pounce : VComponent
{
    /// <summary>Seconds after which it gives up.</summary>
    const float Patience = 3;

    IDisposable? idle;

    protected override void OnCreate() => idle = Object.Find<BTTankController>()?.Hold();
    protected override void OnDestroy() => idle?.Dispose();

    protected override void OnStart()
    {
        if (Object.Find<BTTankController>() is { } driver)
            Run(Drive(driver));
    }

    IEnumerator<Wait> Drive(BTTankController driver)
    {
        for (var end = Time.Now + Patience; Time.Now < end && !driver.IsContested && NetTankBody.Player is { } player;)
        {
            if (driver.turret?.IfTargetInViewField(player) == true)
                break;
            driver.LookAt(player.Object.Position);
            driver.AIMoveStraight((player.Object.Position - Object.Position).XZ_To_Vector2());
            yield return Wait.Step;
        }
        Object.Remove(this);
    }
}

using Game.Ai.Trees;

namespace Game.Ai.Behaviours;

/// <summary>Keeps its gun on its enemy.</summary>
public sealed class BTTurretLockTarget : BTBehaviour
{
    /// <summary>Some turrets lock on nobody. They are turned again every so many seconds.</summary>
    const float Interval = 0.3f;

    float rest;

    protected override void OnStartBehaviour()
    {
        if (btTankController.target is { } enemy)
            btTankController.turret?.SerAILockTarget(enemy);
        rest = 0;
    }

    protected override void OnEndBehaviour() => btTankController.turret?.SerAILockTarget(null);

    protected override bool UpdateBehaviour()
    {
        if ((rest -= Time.Step) <= 0 && btTankController.target is { } enemy && !btTankController.HasAimed)
        {
            rest = Interval;
            btTankController.LookAt(enemy.Object.Position);
        }
        return true;
    }
}

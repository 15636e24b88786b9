using Game.Combat.Turrets;

namespace Game.Ai.Behaviours;

/// <summary>Drives to a turret that lies about, if its tank can steal one. Busy until it has it, or somebody else has.</summary>
public sealed class BTFetchTurret : BTPatrolBase
{
    /// <summary>How far it drives for one, in metres.</summary>
    const float Greed = 14;

    /// <summary>Seconds until it looks for another way to the same one.</summary>
    const float Patience = 1;

    float rest;
    TurretThief? thief;
    FlyOffedTurret? goal;

    protected override void OnStartBehaviour() => thief = btTankController.Object.Find<TurretThief>();

    protected override void OnEndBehaviour() => DropPath();

    protected override bool UpdateBehaviour()
    {
        if (thief == null)
            return true;
        var next = Nearest(thief);
        rest -= Time.Step;
        if (next != goal || next != null && !HasPath && rest < 0)
        {
            DropPath();
            (goal, rest) = (next, Patience);
            if (next != null)
                GetNewPath(next.Object.Position);
        }
        return Patrol();
    }

    FlyOffedTurret? Nearest(TurretThief thief)
    {
        var (nearest, best) = (null as FlyOffedTurret, Greed);
        foreach (var one in FlyOffedTurret.flyOffedTurretList)
            if (one.HasLanded && thief.Roof.HasRoomFor(one.Turret) && Vector3.Distance(one.Object.Position, btTankController.Object.Position) is var way && way < best)
                (nearest, best) = (one, way);
        return nearest;
    }
}

using Game.Ai.Navigation;
using Game.Combat;

namespace Game.Ai.Behaviours;

/// <summary>
/// Sees its enemy, but a wall or the edge of a bank stops every shot: it drives to him as far as it takes until one gets through. Both would stand there for
/// ever otherwise.
/// </summary>
public sealed class BTSeekShot : BTPatrolBase
{
    /// <summary>Seconds until it minds, and from one search to the next. Who only ducks for a moment is not worth the way.</summary>
    const float Patience = 1;

    /// <summary>It looks from so many places on the way, so many metres apart.</summary>
    const int Places = 16;
    const float Stride = 1.5f;

    readonly List<Vector3> way = [];
    float covered;

    protected override bool UpdateBehaviour()
    {
        var mind = btTankController;
        if (mind.target is not { } enemy || mind.Opening != null || mind.TankBody is not { BuffSpeed.BaseV: > 0 })
        {
            covered = 0;
            DropPath();
            return true;
        }
        if (!HasPath && (covered += Time.Step) > Patience)
        {
            covered = 0;
            if (FindPlace(enemy) is { } place)
                GetNewPath(mind.selfPosWhenFoundTarget = place);
        }
        return !HasPath || Patrol();
    }

    /// <summary>The first place on the way to him from which a shot would get through. Null if no way leads there.</summary>
    Vector3? FindPlace(BaseLifeObject enemy)
    {
        if (NavGround.instance?.FindPath(btTankController.Object.Position, enemy.Object.Position, way, btTankController.IsSlim) != true)
            return null;
        for (var i = 1; i <= Places; i++)
            if (NavGround.Follow(way, i * Stride).Place is var place && btTankController.turret!.PartInReach(enemy, from: place) != null)
                return place;
        return way[^1];
    }
}

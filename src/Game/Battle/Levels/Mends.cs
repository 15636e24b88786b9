using Game.Combat;
using Game.Combat.Effects;

namespace Game.Battle.Levels;

/// <summary>One of the computer's tanks uses the time in which the player is away: when he comes back, it has repaired a part of itself.</summary>
public sealed class Mends : VComponent
{
    bool wasAway;

    /// <summary>Of all its hit points, from 0 to 1.</summary>
    public float Share { get; init; } = 0.3f;

    protected override void OnUpdate()
    {
        var isAway = BaseCampObject.localCampObject is not NetTankBody { hp: > 0 };
        if (wasAway && !isAway && Object.Get<NetTankBody>() is { hp: > 0 } tank && tank.hp < tank.maxHp)
        {
            tank.SerAPI_AddHP((int)(tank.maxHp * Share));
            Template.Make(Mending.Path, at: Scene.Active.PointToLocal(Object.Position));
        }
        wasAway = isAway;
    }
}

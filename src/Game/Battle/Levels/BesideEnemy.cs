using Game.Combat;

namespace Game.Battle.Levels;

/// <summary>
/// Keeps its object where the nearest enemy is, so that arrows lead there. Who lies in wait is not given away. When all are gone it is with the player, and
/// arrows rest.
/// </summary>
sealed class BesideEnemy : VComponent
{
    protected override void OnUpdate()
    {
        if (BaseCampObject.localCampObject is BaseLifeObject player && GameOverDetector.Instance is { } referee)
            Object.Position = (referee.Enemies.Where(static enemy => enemy.Object.Find<Lurking>() == null).DefaultIfEmpty(referee.Enemies.FirstOrDefault(player)))
                .MinBy(enemy => Vector3.DistanceSquared(enemy.Object.Position, player.Object.Position))!.Object.Position;
    }
}

namespace Game.Data.Battles;

/// <summary>How a tank goes into battle.</summary>
/// <param name="skill1">The level of its first skill.</param>
/// <param name="skill2">The level of its second skill.</param>
/// <param name="fullUpgraded">Whether nothing of it can be improved any more.</param>
/// <param name="trackID">Its tracks.</param>
/// <param name="paintID">Its paint.</param>
/// <param name="cpntID">Its component.</param>
[Wire]
public partial record struct TankBattleData(int skill1, int skill2, int tankOrigionLevel, bool fullUpgraded, int rankIndex,
    ExplosionObjectType shellType, ExplosionObjectType shellType_second, int trackID, int paintID, int cpntID);

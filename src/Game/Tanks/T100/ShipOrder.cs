using Game.Combat.Skills;

namespace Game.Tanks.T100;

/// <summary>The order to become a ship, or a tank again.</summary>
/// <param name="targetPos">Where its player points: his camera moves there.</param>
/// <param name="tankPosition">Where it stood when he gave it.</param>
[Wire]
public partial record struct ShipOrder(bool isOn, Vector3 targetPos, Vector3 tankPosition) : IChange;

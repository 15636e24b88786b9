namespace Game.Combat.Missiles;

/// <summary>Missiles in flight are to go to another place.</summary>
/// <param name="tankBody">Who says so.</param>
public readonly record struct RemoteMissileControlCommand(Vector3 targetPos, int frame, NetTankBody tankBody);

namespace Game.Tanks.T4;

/// <summary>What the server tells of a drone: where it is to stand in the air, how it is turned by pitch, yaw and roll, and for how many seconds the beams burn.</summary>
[Wire]
public partial record struct Hover(Vector3 at, Vector3 turn, float seconds);

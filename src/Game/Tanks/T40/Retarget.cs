namespace Game.Tanks.T40;

/// <summary>What the server tells of missiles in flight: where they are to go, and from which frame on.</summary>
[Wire]
public partial record struct Retarget(Vector3 at, int frame);

namespace Game.Combat.Movement;

/// <summary>Where a tank has driven to in a step.</summary>
/// <param name="offsetVec">By how much it has moved in that step.</param>
/// <param name="goForward">Whether it drives: 1 forwards, -1 backwards, 0 not at all.</param>
[Wire]
public partial record struct SnapShootMovement(Vector3 position, Quaternion rotation, Vector3 offsetVec, short goForward);

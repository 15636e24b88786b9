namespace Game.Data.Battles;

/// <summary>How a body moves by itself.</summary>
/// <param name="goForward">Whether it drives: 1 forwards, -1 backwards, 0 not at all.</param>
[Wire]
public partial record struct PhysicMovement(Vector3 position, Quaternion rotation, Vector3 velocity, Vector3 angularVelocity, short goForward);

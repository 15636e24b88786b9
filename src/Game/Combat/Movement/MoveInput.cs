namespace Game.Combat.Movement;

/// <summary>What a tank is asked to do in a step.</summary>
/// <param name="IsSet">Whether it is asked for anything.</param>
/// <param name="Direction">Over the ground: x and z of the scene. Zero if only a conveyor carries it.</param>
/// <param name="Share">Of its speed.</param>
/// <param name="Carried">By how much a conveyor takes it along, in metres.</param>
public readonly record struct MoveInput(bool IsSet, Vector2 Direction, float Share, Vector3 Carried);

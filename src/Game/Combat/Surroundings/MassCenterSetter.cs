namespace Game.Combat.Surroundings;

/// <summary>Marks where the weight of a body sits: what has it low rights itself.</summary>
public sealed class MassCenterSetter : VComponent
{
    public required Body rigidBody { get; init; }

    protected override void OnCreate() => rigidBody.CenterOfMass = Object.LocalPosition;
}

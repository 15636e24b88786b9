namespace Game.Combat.Skills;

/// <summary>The order of a skill that goes somewhere.</summary>
[Wire]
public partial record struct Place(Vector3 at);

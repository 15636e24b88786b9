namespace Game.Combat.Skills;

/// <summary>The order of a skill that needs not be told anything.</summary>
[Wire]
public partial record struct Nothing;

namespace Game.Combat.Skills;

/// <summary>The order of a skill that begins somewhere, and looks in a direction.</summary>
[Wire]
public partial record struct Aimed(Vector3 from, Vector3 way);

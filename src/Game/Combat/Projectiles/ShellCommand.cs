namespace Game.Combat.Projectiles;

/// <summary>The launch of a shell.</summary>
/// <param name="velocityOrTargetPos">How fast it leaves; for shells that fly to a point, that point.</param>
[Wire]
public partial record struct ShellCommand(int frame, Vector3 origin, Vector3 velocityOrTargetPos);

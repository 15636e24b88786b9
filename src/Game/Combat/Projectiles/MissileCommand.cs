namespace Game.Combat.Projectiles;

/// <summary>The launch of a missile.</summary>
[Wire]
public partial record struct MissileCommand(int frame, Vector3 origin, Vector3 velocity, Vector3 targetPos);

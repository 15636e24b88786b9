namespace Game.Combat.Projectiles;

/// <summary>A bomb is laid, or a charge dropped.</summary>
[Wire]
public partial record struct BombCommand(int frame, Vector3 position, Vector3 forward);

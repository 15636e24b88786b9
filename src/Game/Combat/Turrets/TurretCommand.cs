namespace Game.Combat.Turrets;

/// <summary>A gun fires: what is seen of it.</summary>
/// <param name="relatetivePos">The target, seen from the turret.</param>
[Wire]
public partial record struct TurretCommand(int frame, Vector3 relatetivePos);

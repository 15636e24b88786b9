namespace Game.Combat.Turrets;

/// <summary>Which gun of a turret fires, and how.</summary>
/// <param name="gun">Its number; 0 is the usual one.</param>
/// <param name="left">How many shots are left in its magazine.</param>
/// <param name="turn">Seconds in which the turret turns to the target before that.</param>
[Wire]
public partial record struct GunShot(byte gun, byte left, float turn);

namespace Game.Combat.Turrets;

/// <summary>Goes with the order for a shot, if it is not for the usual gun.</summary>
[Wire]
public partial record struct GunNumber(byte gun);

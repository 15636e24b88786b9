namespace Game.Combat.Turrets;

/// <summary>A turret on the roof of another tank, as all peers know it.</summary>
/// <param name="from">The network number of the tank that has lost it.</param>
/// <param name="tank">What that was: who comes too late to see the turret fly makes one like it.</param>
/// <param name="shell">What it fires.</param>
/// <param name="damage">Of each shot, as that tank's player has improved it; 0 is the usual one.</param>
[Wire]
public partial record struct StolenTurret(uint from, TankType tank, ExplosionObjectType shell, int damage = 0);

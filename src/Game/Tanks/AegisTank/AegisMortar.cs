using Game.Combat.Projectiles;

namespace Game.Tanks.AegisTank;

/// <summary>A bomb from a mortar of the Hoplite.</summary>
public sealed class AegisMortar : BaseTankShell;

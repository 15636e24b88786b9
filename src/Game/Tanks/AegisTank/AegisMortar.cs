using Game.Combat.Projectiles;

namespace Game.Tanks.AegisTank;

/// <summary>What its mortars throw.</summary>
public sealed class AegisMortar : BaseTankShell;

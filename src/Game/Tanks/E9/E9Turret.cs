using Game.Combat.Turrets;

namespace Game.Tanks.E9;

/// <summary>A gun in the hull: the whole tank aims.</summary>
public sealed class E9Turret : BaseTankDestroyerTurret;

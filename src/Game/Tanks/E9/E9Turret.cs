using Game.Combat.Turrets;

namespace Game.Tanks.E9;

/// <summary>The gun in the hull of the Doorstop: the whole tank aims.</summary>
public sealed class E9Turret : BaseTankDestroyerTurret;

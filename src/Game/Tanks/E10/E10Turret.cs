using Game.Combat.Turrets;

namespace Game.Tanks.E10;

/// <summary>One gun, one blow.</summary>
public sealed class E10Turret : HeavyTurret
{
    public override float TurretHeight => 0.5098f;
}

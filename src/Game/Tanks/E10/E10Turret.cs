using Game.Combat.Turrets;

namespace Game.Tanks.E10;

/// <summary>The heavy gun of the Sledgehammer, which hits once and hard.</summary>
public sealed class E10Turret : HeavyTurret
{
    public override float TurretHeight => 0.5098f;
}

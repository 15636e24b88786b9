using Game.Combat.Turrets;

namespace Game.Tanks.E5;

/// <summary>A howitzer that lobs its shells over walls.</summary>
public sealed class E5Turret : ArtilleryTurret
{
    public override float TurretHeight => 0.55f;
}

using Game.Combat.Lasers;

namespace Game.Tanks.E4;

/// <summary>A lens that burns for some seconds where it looks.</summary>
public class E4Turret : LaserTurret
{
    public override float TurretHeight => 0.6826f;
}

using Game.Combat.Turrets;

namespace Game.Tanks.ArmadaTank;

/// <summary>The deck of the Galleon, on which a tower of stolen guns grows. The lowest is its own.</summary>
public sealed class ArmadaTurret : BaseInstallableTurret
{
    public required BaseTurret Own { get; init; }

    public override int MaxTurretCount => 4;

    public override void FireAt(Vector3 targetPos)
    {
        Own.shellType = shellType; // which its player has chosen
        base.FireAt(targetPos);
    }
}

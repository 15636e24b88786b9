using Game.Combat.Skills;
using Game.Tanks.E4;

namespace Game.Tanks.T2;

/// <summary>The beam of the Wasp, in front; its sting is a skill.</summary>
public sealed class T2Turret : E4Turret
{
    /// <summary>How its rump rises for the sting.</summary>
    public required Folding Rump { get; init; }

    public override float TurretHeight => 0.7468f;

    /// <summary>Who wears it next has no use for a rump in the air.</summary>
    public override void OnRemoveFromTankBody()
    {
        base.OnRemoveFromTankBody();
        Rump.Set(false);
    }
}

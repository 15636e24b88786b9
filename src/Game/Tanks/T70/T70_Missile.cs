using Game.Combat.Missiles;

namespace Game.Tanks.T70;

/// <summary>The missile of the Reaper. It flies straight on, ever faster, and whistles.</summary>
public sealed class T70_Missile : HomingMissile
{
    /// <summary>Turns its blades.</summary>
    public required ClipPlayer Whirling { get; init; }

    protected override bool IfMissileTowardsTarget => false;
    protected override string ExplosionFXPath => ReapBurst.Name;

    public override void InitMissile(Vector3 originP, Vector3 velo, Vector3 targetP)
    {
        base.InitMissile(originP, velo, targetP);
        Whirling.PlayForward();
    }
}

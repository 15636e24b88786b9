using Game.Data.Scenes;
using Game.Tanks.E7;

namespace Game.Tanks.T40;

/// <summary>The two tubes of the Big Ear, which kick as their missiles leave.</summary>
public sealed class T40Turret : E7Turret
{
    public required AnimationCtrl aniCtrl { get; init; }

    /// <summary>A show of its skill needs missiles that can be steered, whatever its player has chosen.</summary>
    protected override void OnStart()
    {
        base.OnStart();
        if (SceneFacts.Here.IsShow)
            ShellType = ExplosionObjectType.RC_S_GM;
    }

    public override void TurretFX(Vector3 targetPos)
    {
        base.TurretFX(targetPos);
        aniCtrl.PlayForward();
        After(Gap, aniCtrl.PlayForward);
    }
}

using Game.Combat.Frames;
using Game.Combat.Turrets;

namespace Game.Tanks.T30;

/// <summary>The two mortars of the Squire, of which the second throws as far as the first, wherever its target is by then.</summary>
public sealed class T30Turret : ArtilleryTurret
{
    /// <summary>Between the muzzles of both: from there, it works out how far to throw.</summary>
    public required SceneObject targetShellOrigionRoot { get; init; }

    public override float TurretHeight => 0.62f;

    public override void FireAt(Vector3 targetPos)
    {
        SetTurretFXCommand(targetPos);
        RotateGunTowards(targetPos);
        var speed = SpeedTo(targetPos - targetShellOrigionRoot.Position, targetShellOrigionRoot.Forward);
        LobShell(shellOriginRoot!, speed);
        After(gap - NetFrame.TurretDelay, () => ActionInTankMovePredict(() =>
        {
            MLateUpdate_CheckAndLockTarget();
            LobShell(moreBarrels[0].Muzzle, speed);
        }));
    }
}

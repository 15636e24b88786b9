using Game.Combat.Projectiles;

namespace Game.Tanks.ItalianCannon;

// Folded, its player does not point at his target. So he is shown what the guns point at.
public sealed partial class ItalianCannonTurret
{
    /// <summary>Seconds for which a shot is followed.</summary>
    const float Flight = 2.4f;

    /// <summary>What stops a ball.</summary>
    static readonly Layers Targets = [Layer.Default, Layer.Tank, Layer.TankBig, Layer.Water];

    public override Vector3? Sight => Cannon?.State switch
    {
        ItalianCannonState.CannonState => Follow(shellOriginRoot!, cannonShellSpeed, CommonValue.InThisGravity(IC_MainShell.Fall)),
        ItalianCannonState.HEGunState => (Follow(LeftGun.Muzzle, Config.ShellSpeed, 0) + Follow(RightGun.Muzzle, Config.ShellSpeed, 0)) / 2,
        _ => null,
    };

    /// <summary>Where a shot ends that leaves this muzzle now.</summary>
    Vector3 Follow(SceneObject muzzle, float speed, float gravity)
    {
        var (start, velocity) = (muzzle.Position, muzzle.Forward * speed);
        return VTool_Tank.FollowFlight(start, velocity, gravity, Flight, Targets, TankBody?.RigidBody, out var hit)
            ? hit.Point : VTool_Tank.GetParabolaPosition(start, velocity, gravity, Flight);
    }
}

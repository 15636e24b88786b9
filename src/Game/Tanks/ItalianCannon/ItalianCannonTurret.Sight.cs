using Game.Combat.Projectiles;

namespace Game.Tanks.ItalianCannon;

// Folded, its player does not point at his target. So he is shown what the guns point at.
public sealed partial class ItalianCannonTurret
{
    /// <summary>The flight is looked at in so many pieces of so many seconds.</summary>
    const int Pieces = 30;
    const float Piece = 0.08f;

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
        var (place, velocity, fall) = (muzzle.Position, muzzle.Forward * speed, new Vector3(0, gravity * Piece, 0));
        for (var i = 0; i < Pieces; i++)
        {
            var way = (velocity + fall / 2) * Piece;
            if (World.Ray(place, way, out var hit, Targets, way.Length(), triggers: false, TankBody?.RigidBody))
                return hit.Point;
            (place, velocity) = (place + way, velocity + fall);
        }
        return place;
    }
}

using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>
/// Stands about until shells, or explosions beside it, have destroyed it; later another one drops out of the sky. The server decides when, so that
/// nobody hides behind what others do not see.
/// </summary>
public abstract class ShotProp : NetTriggerExplosionObject
{
    const float DeliveryTime = 14, DropHeight = 7, Room = 0.4f;

    Vector3 home;

    protected override bool OnlyTriggerOnServer => true;

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        After(DeliveryTime, Return);
    }

    public override void ResetSelf()
    {
        base.ResetSelf();
        damageSource = null;
        rigidBody?.HasGravity = true;
    }

    protected override void OnCreate() => home = Object.Position;

    /// <summary>Whatever else bumps against it only pushes it about.</summary>
    protected override void OnCollision(in Contact collision)
    {
        if (collision.Other.Object.Find<IShell>() is { } shell)
            SerSetOff(shell.ShellDamage.By);
    }

    void Return()
    {
        if (!Exploded)
            return; // somebody has put it back already
        if (World.SweepSphere(home + new Vector3(0, DropHeight, 0), Room, new(0, Room * 2 - DropHeight, 0), out _, [Layer.Default, Layer.Tank, Layer.TankBig],
            triggers: false))
        {
            After(1, Return); // it would fall on somebody's head
            return;
        }
        (Object.Position, Object.Rotation) = (home + new Vector3(0, DropHeight, 0), Quaternion.Identity);
        if (rigidBody != null)
            (rigidBody.Velocity, rigidBody.AngularVelocity) = (default, default);
        ResetSelf();
    }
}

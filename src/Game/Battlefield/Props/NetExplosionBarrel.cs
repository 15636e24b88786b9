using Game.Combat.Damages;
using Game.Combat.Projectiles;

namespace Game.Battlefield.Props;

/// <summary>A barrel full of powder. A shell sets it off, or an explosion beside it, and later another one drops out of the sky.</summary>
public sealed class NetExplosionBarrel : NetTriggerExplosionObject
{
    /// <summary>Seconds from the spark to the blast: a row of barrels goes up one after the other.</summary>
    const float Fuse = 0.14f;

    const float DeliveryTime = 14, DropHeight = 7;

    Vector3 home;
    bool isLit;

    public NetExplosionBarrel() => damage = new Damage { damage = 600, isAreaDamage = true, range = 4.6f, range_force = 14 };

    protected override bool OnlyTriggerOnServer => true;
    protected override string ExplosionFXPath => ResourcePath.MissileExplosionFXName;

    public override void SerDetonate()
    {
        if (!Network.IsServer || isLit || Exploded)
            return;
        isLit = true;
        After(Fuse, Detonate);
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        isLit = false;
        After(DeliveryTime, Return);
    }

    public override void ResetSelf()
    {
        base.ResetSelf();
        rigidBody?.HasGravity = true;
    }

    protected override void OnCreate() => home = Object.Position;

    /// <summary>Whatever else bumps against it only pushes it about.</summary>
    protected override void OnCollision(in Contact collision)
    {
        if (collision.Other.Object.Find<IShell>() != null)
            SerDetonate();
    }

    void Return()
    {
        if (!Exploded)
            return; // somebody has put it back already
        (Object.Position, Object.Rotation) = (home + new Vector3(0, DropHeight, 0), Quaternion.Identity);
        ResetSelf();
    }
}

using Game.Combat;
using Game.Combat.Damages;

namespace Game.Battlefield.Props;

/// <summary>A barrel full of powder: a spark sets it off, and it takes others with it.</summary>
public sealed partial class NetExplosionBarrel : ShotProp
{
    /// <summary>Seconds from the spark to the blast: a row of barrels goes up one after the other.</summary>
    const float Fuse = 0.14f;

    bool isLit;

    /// <summary>Whether only players can set it off, as with <see cref="Fragile.HeedsPlayersOnly"/>.</summary>
    public bool HeedsPlayersOnly { get; set; }

    public NetExplosionBarrel() => damage = new Damage { damage = 600, isAreaDamage = true, range = 4.6f, range_force = 14 };

    /// <summary>Sparks, while the fuse burns.</summary>
    public SceneObject? Sparks { get; init; }

    /// <summary>Whether somebody has lit the fuse.</summary>
    [Sync] public partial bool IsBurning { get; private set; }
    partial void OnIsBurningChanged(bool old, bool now) => Sparks?.SetActive(now);

    protected override string ExplosionFXPath => ResourcePath.MissileExplosionFXName;

    public override void SerLight(float seconds)
    {
        if (!Network.IsServer || IsBurning || Exploded)
            return;
        IsBurning = true;
        After(seconds, () =>
        {
            if (IsBurning)
                Detonate();
        });
    }

    public override void SerDetonate()
    {
        if (!Network.IsServer || isLit || Exploded)
            return;
        if (HeedsPlayersOnly && damageSource.Alive()?.Find<BaseLifeObject>() is not { controledByPlayer: true })
        {
            damageSource = null;
            return;
        }
        isLit = true;
        After(Fuse, Detonate);
    }

    public override void DisableAfterExplosion()
    {
        base.DisableAfterExplosion();
        isLit = false;
        if (Network.IsServer)
            IsBurning = false;
    }
}

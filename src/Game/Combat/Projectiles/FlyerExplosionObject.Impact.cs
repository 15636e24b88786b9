using Game.Battlefield.Cameras;
using Game.Combat.RunningGear;

namespace Game.Combat.Projectiles;

// Whoever is hit feels it.
public abstract partial class FlyerExplosionObject
{
    /// <summary>Metres by which the player's view is thrown when he is hit.</summary>
    const float HitKick = 0.5f;

    /// <summary>Whom it has met directly, if anybody.</summary>
    protected BaseLifeObject? Victim => cachedCollider.Alive()?.Object.FindAbove<BaseLifeObject>();

    public override void PlayExplosionFX()
    {
        base.PlayExplosionFX();
        if (Victim is not { } victim)
            return;
        victim.Object.FindBelow<DamperBody>()?.FireRecoil(-Object.Forward);
        if (victim == BaseCampObject.localCampObject)
            CameraController.instance.Alive()?.RecoilCamera(-Object.Forward, HitKick);
    }
}

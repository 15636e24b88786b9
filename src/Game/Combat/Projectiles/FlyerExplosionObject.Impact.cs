using Game.Combat.RunningGear;
using Game.Combat.Sounds;
using Game.Presentation.Cameras;

namespace Game.Combat.Projectiles;

// Whoever is hit feels it, and what misses him in the water only splashes.
public abstract partial class FlyerExplosionObject
{
    /// <summary>Metres by which the player's view is thrown when he is hit.</summary>
    const float HitKick = 0.5f;

    /// <summary>The pool that it has fallen into in this flight.</summary>
    Collider? water;

    /// <summary>Whom it has met directly, if anybody.</summary>
    protected BaseLifeObject? Victim => cachedCollider.Alive()?.Object.FindAbove<BaseLifeObject>();

    public override void PlayExplosionFX()
    {
        var victim = Victim;
        if (victim == null && water.Alive() is { } pool)
            Splash(Object.Position with { Y = pool.Bounds.Max.Y });
        else
            base.PlayExplosionFX();
        if (victim == null)
            return;
        victim.Object.FindBelow<DamperBody>()?.FireRecoil(-Object.Forward);
        if (victim == BaseCampObject.localCampObject)
            CameraController.instance.Alive()?.RecoilCamera(-Object.Forward, HitKick);
    }

    protected override void OnTrigger(Collider other)
    {
        base.OnTrigger(other);
        if (other.Object.Layer == Layer.Water)
            water = other;
    }

    /// <summary>No fire burns in a pool.</summary>
    static void Splash(Vector3 surface)
    {
        Template.Make(ResourcePath.waterSplash, at: surface);
        ImpactSounds.WaterExplosion.PlayAt(surface);
    }
}

using Game.Presentation.Effects;

namespace Game.Combat.Projectiles;

// What one sees and hears of a hit. Shells with powder explode; the others strike sparks, or dirt.
public partial class BaseTankShell
{
    /// <summary>Metres that the damage of an explosion reaches which looks as it was made.</summary>
    const float UsualRange = 2.5f;

    /// <summary>How large a strike is.</summary>
    const float StrikeSize = 1.3f;

    /// <summary>What a crate gets that it hits, in newton seconds.</summary>
    const float Blow = 8;

    protected override string ExplosionFXPath => damage.HasAreaDamage ? ResourcePath.TankShellExplosionFXName
        : Victim != null ? ResourcePath.ShellHitFXName : ResourcePath.ShellStrikeFXName;

    protected override void PlaceExplosionFX(PooledFX effect)
    {
        base.PlaceExplosionFX(effect);
        if (damage.HasAreaDamage)
            (effect.Size, effect.Object.Rotation) = (Math.Clamp(damage.range / UsualRange, 0.7f, 1.7f), Quaternion.Identity);
        else
            (effect.Size, effect.Object.Rotation) = (StrikeSize, Space.Look(-Object.Forward));
    }

    /// <summary>Whatever lies about flies off. Tanks look after themselves.</summary>
    void Shove(in Contact collision)
    {
        if (collision.Body is { IsKinematic: false } thing && thing.Object.Layer == Layer.Default)
            thing.AddImpulse(cachedVelocity.Normalised() * Blow, collision.Point);
    }
}

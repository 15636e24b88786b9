namespace Game.Combat.Damages;

/// <summary>What a special weapon of a tank adds to the projectile that it fires.</summary>
public sealed class DamageInfo
{
    public int damage { get; set; } = 1000;

    /// <summary>See <see cref="Damage.ap"/>.</summary>
    public int ap { get; set; }

    /// <summary>See <see cref="Damage.isRealDamage"/>.</summary>
    public bool isRealDamage { get; set; }
    public float damageMulti { get; set; } = 1;
}

namespace Game.Combat.Damages;

public static class DamageFactory
{
    /// <summary>Kills whatever it meets, invincible or not. All share it.</summary>
    [field: ThreadStatic] public static Damage FatalDamage => field ??= new() { isRealDamage = true, damage = 1000000, isFatalDamage = true };
}

using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Projectiles.Shells;
using Game.Combat.Projectiles.Special;
using static Game.Combat.Projectiles.Shells.ShellPaints;

namespace Game.Tanks.ItalianCannon;

/// <summary>A spark from one of the small guns of the Bombard. The third quick hit burns through all armour.</summary>
public sealed class IC_HEShell : BaseComboShell
{
    /// <summary>How many times its damage that does.</summary>
    const int multiHitDamageMulti = 3;

    readonly Damage burn = new() { isRealDamage = true, critRate = 100, critMultiply = 1 };

    protected override string LaunchSoundPath => ResourcePath.quantumShell;

    /// <summary>It does not sound like the great gun.</summary>
    protected override Sound? LaunchSound => Sound.Find(LaunchSoundPath);

    protected override string ComboKey => nameof(IC_HEShell);
    protected override int ComboCount => 3;
    protected override float ComboDuration => 1.2f;

    protected override void DoSpecialToComboHolder(BaseLifeObject target)
    {
        burn.damage = damage.damage * multiHitDamageMulti;
        target.SerAPI_ApplyDamage(burn, damageSource);
    }
}

[Resource("1ExplosionObjects/0CommonType/IC_HEShell_L"), Resource("1ExplosionObjects/0CommonType/IC_HEShell_R")]
sealed class IC_HEShellTemplate : ShellTemplate
{
    protected override ShellKind Kind { get; } = new(Draw, 0xFFE04A) { Make = () => new IC_HEShell(), Radius = 0.08f };

    static void Draw(Pen pen)
    {
        var ball = pen.Ball(Spark, 0.07f);
        for (var i = 0; i < 6; i++)
            ball.At(default, new(0, 60 * i, 35 * (i % 2))).In(Ember).Taper(0.03f, 0.004f, 5, [default, new(0, 0, 0.16f)]);
    }
}

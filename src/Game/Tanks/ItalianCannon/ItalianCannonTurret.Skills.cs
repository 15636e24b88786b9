using Game.Combat.Damages;
using Game.Combat.Turrets;

namespace Game.Tanks.ItalianCannon;

// What its skills fire.
public sealed partial class ItalianCannonTurret
{
    /// <summary>The two small guns.</summary>
    public required Barrel LeftGun { get; init; }

    /// <inheritdoc cref="LeftGun"/>
    public required Barrel RightGun { get; init; }

    /// <summary>What they do.</summary>
    public DamageInfo heDamageInfo { get; } = new();

    /// <summary>All peers see one of the small guns fire.</summary>
    public void FireHighEnergyPointDefenseGun(bool left)
    {
        var gun = left ? LeftGun : RightGun;
        gun.Fire?.StartFX();
        LaunchShell(gunRoot, gun.Muzzle, Config.ShellSpeed, left ? ExplosionObjectType.IC_HEShell_L : ExplosionObjectType.IC_HEShell_R, heDamageInfo);
    }

    /// <summary>All peers see the great gun fire where it points.</summary>
    public void FireRetreatShell()
    {
        baseFX.Alive()?.StartFX();
        LaunchShell(gunRoot, shellOriginRoot, Config.ShellSpeed, ExplosionObjectType.IC_RetreatShell);
    }
}

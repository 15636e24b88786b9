namespace Game.Tanks.T70;

/// <summary>A magazine with shells of two kinds: first those of the gun, and from its middle on the others.</summary>
public sealed class T70MixedMagCpnt : BaseT70Cpnt
{
    public override bool TryGetSecondShellType(out WeaponType weaponType)
    {
        weaponType = WeaponType.TankShellType;
        return true;
    }

    public override ExplosionObjectType GetCurrentShellType()
    {
        if (myTurret is not { fireCD: var magazine } turret || magazine.ShotsAfterNext >= magazine.maxShotsNumber / 2)
            return base.GetCurrentShellType();
        InitSecondShell(turret.SecondShellType);
        return sShellType;
    }
}

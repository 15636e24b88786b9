namespace Game.Combat;

// What each type of tank has, and what its player has chosen for it.
public abstract partial class BaseTankBody
{
    /// <summary>What every tank can be improved in, in the order in which it is shown.</summary>
    public static IReadOnlyList<TankProperty> TankBaseProperties { get; } = [TankProperty.Health, TankProperty.Damage, TankProperty.Armor, TankProperty.InnerDefence];

    public static IReadOnlyList<TankFixedProperty> TankFixedPropertes { get; } = [TankFixedProperty.Speed, TankFixedProperty.CD, TankFixedProperty.BouncingRate];

    public static IReadOnlyList<TankType> TankTypes => TankEnumTool.AllTankTypes;

    /// <summary>Its place in <see cref="TankTypes"/>; 0 if it is not there.</summary>
    public static int GetIndexByTankType(TankType t) => Math.Max(0, Array.IndexOf(TankEnumTool.AllTankTypes, t));

    /// <summary>What a tank can be improved in, with its skills.</summary>
    public static List<TankProperty> GetTankPropertiesByTankType(TankType t)
    {
        List<TankProperty> properties = [TankProperty.Health, TankProperty.Armor, TankProperty.Damage, TankProperty.InnerDefence, TankProperty.Skill1, TankProperty.Skill2];
        return properties[..Config.TankPropertyCount((int)t)];
    }

    /// <summary>The shell that a tank comes with.</summary>
    public static ExplosionObjectType GetTankDefaultShell(TankType t) => t == TankType.KongFuTank ? ExplosionObjectType.KF_YONGCHUN_DORSAK
        : Enum.TryParse<ExplosionObjectType>(TableReader.TankPropertiesTable.GetValueOrDefault((int)t)?.weapon_type, out var shell) ? shell
        : ExplosionObjectType.SS;

    public static WeaponType GetTankWeapon(TankType t) => (WeaponType)((int)GetTankDefaultShell(t) / 1000);

    /// <summary>The shell that the player has chosen for it. If he no longer has that, it is the one it came with, from now on.</summary>
    public static ExplosionObjectType GetTankSelectedShell(TankType t)
    {
        var chosen = LocalDBCtrl.GetTankSelectedShellID(t);
        if (chosen >= 0 && PlayerData.Singleton.IfShellContainsData(chosen))
            return (ExplosionObjectType)chosen;
        var shell = GetTankDefaultShell(t);
        LocalDBCtrl.SetTankSelectedShell(t, (int)shell);
        return shell;
    }

    /// <summary>The same for tanks with a second gun: without the chosen one, it is the standard shell of the same family.</summary>
    public static ExplosionObjectType GetTankSelectedShell_Second(TankType t)
    {
        var chosen = LocalDBCtrl.GetTankSelectedShell_Second(t);
        if (chosen > 0 && PlayerData.Singleton.IfShellContainsData(chosen))
            return (ExplosionObjectType)chosen;
        var shell = chosen > 0 ? chosen / 1000 * 1000 : (int)ExplosionObjectType.SS;
        LocalDBCtrl.SetTankSelectedShell_Second(t, shell);
        return (ExplosionObjectType)shell;
    }

    /// <summary>What a tank fires from its second weapon. False if it has none, with the component that the player has chosen for it.</summary>
    public static bool TryGetLocalSelectedSecondShell(TankType t, out ExplosionObjectType shell)
    {
        var weapon = CommonTool.SecondWeapon(t, LocalDBCtrl.GetTankSelectedCpntID(t));
        shell = weapon is not { } family ? default : GetTankSelectedShell_Second(t) is var chosen && chosen.ToWeaponType() == family ? chosen : family.ToExplosionObjectType();
        return weapon != null;
    }
}

using Game.Combat.Damages;

namespace Game.Combat.Projectiles;

/// <summary>Gives a weapon the properties of its kind, and those that its owner has improved. It lies on the same object.</summary>
public sealed class ShellPropertySetter : Component
{
    int initedLevel = -1;

    IWeaponObject Shell => field ??= Object.Get<IWeaponObject>();
    ShellPropertiesTableData Row => TableReader.ShellPropertiesTable[(int)Shell.MyExplosionObjectType];

    /// <summary>Server: somebody is about to use it.</summary>
    public void Init()
    {
        var level = LevelOf(Shell.MyDamageSource.Alive()?.Find<BaseTankBody>());
        if (level == initedLevel)
            return;
        initedLevel = level;
        InitUpgradeableProperty(Shell.MyDamage, Row, level);
    }

    protected override void OnCreate() => InitNoneUpgradeProperty(Shell.MyDamage, Row);

    static void InitNoneUpgradeProperty(Damage damage, ShellPropertiesTableData row)
    {
        (damage.isAreaDamage, damage.range, damage.range_force) = (row.is_area_damage, row.range, row.range_force);
        (damage.isRealDamage, damage.isHitCrit, damage.isCapped) = (row.is_real_damage, row.is_hit_crit, row.is_capped);
        (damage.isHEAT, damage.isHESH) = (row.is_heat, row.is_hesh);
        (damage.isRocketAssisted, damage.isFinStabilized) = (row.is_rocket_assisted, row.is_fin_stabilized);
        damage.addAllyHpPer = row.add_ally_hp_per;
    }

    static void InitUpgradeableProperty(Damage damage, ShellPropertiesTableData row, int level)
    {
        (damage.extraDamage, damage.extraPerDamage) = (At(row.extra_damage_arr, level), At(row.extra_per_damage_arr, level));
        (damage.critRate, damage.suckRate) = (At(row.crit_rate_arr, level), At(row.suck_rate_arr, level));
        (damage.extraAP, damage.maxAP) = (At(row.ap_arr, level), At(row.max_ap_arr, level));
    }

    /// <summary>How far the shooter has improved this kind. The battle server knows that of all players, and in single player there is only one.</summary>
    int LevelOf(BaseTankBody? shooter)
    {
        if (shooter is not { controledByPlayer: true })
            return 0;
        if (shooter.serPVPPlayerData is { } player)
            return player.GetShellLevelByShellName(Object.Name);
        return PlayerData.Singleton.TryGetOneShellData((int)Shell.MyExplosionObjectType, out var shell) ? shell.shell_level : 0;
    }

    static int At(int[]? levels, int level) => levels is { Length: > 0 } ? levels[Math.Clamp(level, 0, levels.Length - 1)] : 0;
}

namespace Game.Data;

/// <content>What tanks fire, and what can be made of a shell.</content>
public static partial class CommonTool
{
    static readonly ExplosionObjectType[] limitedShells =
        [.. TankEnumTool.AllExploObjectTypes.Where(static shell => shell.Mark<GiftBoxGetNeedUnlockAttribute>() != null)];

    /// <summary>All shells that the guns of a player's tanks take, whether he has them or not: what he finds must be of use to him.</summary>
    public static ExplosionObjectType[] ShellsFor(IPlayerData pdata)
    {
        var weapons = pdata.GetAllTankData().Keys.SelectMany(tank => WeaponsOf(pdata, (TankType)tank)).ToHashSet();
        return [.. TankEnumTool.AllExploObjectTypes.Where(shell => weapons.Contains(shell.ToWeaponType()))];
    }

    /// <summary>The shell that a tank comes with.</summary>
    public static ExplosionObjectType OwnShell(TankType tank) => Enum.Parse<ExplosionObjectType>(TableReader.TankPropertiesTable[(int)tank].weapon_type ?? "");

    /// <summary>What a tank fires beside its own shells while it carries a component; null if that is nothing.</summary>
    /// <param name="component">Its number, or -1 for none.</param>
    public static WeaponType? SecondWeapon(TankType tank, int component) =>
        Enum.TryParse<ExplosionObjectType>(TableReader.TankComponentTable.GetValueOrDefault(component)?.second_weapon_type
            ?? TableReader.TankPropertiesTable.GetValueOrDefault((int)tank)?.second_weapon_type, out var shell) ? shell.ToWeaponType() : null;

    /// <summary>What the battle and royal boxes hold only for those who have it already.</summary>
    public static IReadOnlyList<ExplosionObjectType> GetShellWhichGiftBoxNeedUnlock() => limitedShells;

    /// <summary>Whether the player can raise a shell to its next level. Its fragments pay for that, and coins.</summary>
    public static ShellErrorCode CheckCanUpgradeShell(IPlayerData pdata, ExplosionObjectType shell)
    {
        if (!pdata.TryGetOneShellData((int)shell, out var record))
            return ShellErrorCode.DontHaveShell;
        if (record.shell_level >= Config_Common.MAX_SHELL_LEVEL)
            return ShellErrorCode.ShellReachMaxLevel;
        if (record.shell_frag_count < ValueAlgorithmCommon.UpgradeShellCostFragCount((int)shell, record.shell_level))
            return ShellErrorCode.NoEnoughShellFragCount;
        return pdata.GetCurrencyCount(CurrencyType.coin) < ValueAlgorithmCommon.UpgradeShellCostCoinCount((int)shell, record.shell_level)
            ? ShellErrorCode.NoEnoughCoin : ShellErrorCode.Success;
    }

    /// <summary>Whether the player can sell fragments of a shell: only those of the highest level are of no more use.</summary>
    public static ShellErrorCode CheckCanSellShell(IPlayerData pdata, ExplosionObjectType shell, int count)
    {
        if (!pdata.TryGetOneShellData((int)shell, out var record))
            return ShellErrorCode.DontHaveShell;
        if (record.shell_level < Config_Common.MAX_SHELL_LEVEL)
            return ShellErrorCode.ShellNotReachMaxLevel;
        return record.shell_frag_count < count ? ShellErrorCode.ShellHasNoLeftFrags : ShellErrorCode.Success;
    }

    /// <summary>How strong all his shells are together. Only the rarer ones count, and of the rarest also the fragments.</summary>
    public static int GetPlayerShellScore(IPlayerData pdata) => pdata.GetAllShellData().Values.Sum(static shell => (shell.shell_id % 1000) switch
    {
        >= 200 and < 300 => 10 * ShellPropertyPower(shell.shell_level),
        >= 300 and < 400 => 100 * ShellPropertyPower(shell.shell_level) + shell.shell_frag_count,
        _ => 0,
    });

    public static int ShellPropertyPower(int level) => (level + 1) * (level + 2) / 2;

    static IEnumerable<WeaponType> WeaponsOf(IPlayerData pdata, TankType tank) =>
        TableReader.TankComponentTable.Keys.Where(component => component / 1000 == (int)tank && IfCpntDataUnlocked(pdata, component)).Append(-1)
            .Select(component => SecondWeapon(tank, component)).OfType<WeaponType>().Append(OwnShell(tank).ToWeaponType());
}

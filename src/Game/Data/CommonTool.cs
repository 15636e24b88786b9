namespace Game.Data;

/// <summary>Rules about what any player has and may do. The game shows by them what the game server decides by them.</summary>
public static class CommonTool
{
    /// <summary>Daily and weekly tasks begin when the last level of the third chapter is passed.</summary>
    public static bool HasTaskPermission(IPlayerData pdata, TaskType type) => Enum.IsDefined(type) && pdata.MainData?.e3_levels is [.., >= LevelSign.Won];

    /// <summary>A tank's first paint comes with it.</summary>
    public static bool IfPaintDataUnlocked(IPlayerData pdata, int paintID) => paintID % 1000 == 0 || pdata.IfPaintContainsData(paintID);

    /// <summary>Some components are free.</summary>
    public static bool IfCpntDataUnlocked(IPlayerData pdata, int cpntID) =>
        pdata.IfComponentContainsData(cpntID) || TableReader.TankComponentTable.GetValueOrDefault(cpntID) is { cost_count: < 0 };

    /// <summary>Whether all that its level allows is done for a tank.</summary>
    public static bool IfTankFullUpgraded(TankDataClass tank)
    {
        var most = (tank.tank_level + 1) * Config.MaxTankPropertyLevel;
        int[] levels = [tank.health, tank.armor, tank.damage, tank.inner_defence, tank.skill1, tank.skill2];
        return levels.Take(Config.TankPropertyCount(tank.tank_id)).All(level => level == most);
    }
}

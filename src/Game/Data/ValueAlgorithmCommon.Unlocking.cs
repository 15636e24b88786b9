namespace Game.Data;

public static partial class ValueAlgorithmCommon
{
    const int LevelForT1 = 20, LevelForE101 = 50;

    /// <summary>The player's level from which on a tank that rewards it is free.</summary>
    public static int LevelThatFrees(TankType tank) => tank == TankType.T1 ? LevelForT1 : LevelForE101;

    /// <summary>Whether a player's level is enough for one of the tanks that reward it, and what to tell the player.</summary>
    /// <param name="conditionIndex">The tank's <see cref="TankPropertiesTableData.unlock_amount"/>.</param>
    public static (bool ok, string message) UnlockTankByCondition(IPlayerData pdata, TankType tankType, int conditionIndex)
    {
        var level = Algorithm_PlayerLevelBy_Exp(pdata.MainData?.exp ?? 0);
        return (tankType, conditionIndex) switch
        {
            (TankType.T1, 2) when level >= LevelForT1 => (true, Localization.Get("你已达到{0}级，可以免费解锁这辆“T1跑车坦克”", LevelForT1)),
            (TankType.T1, 2) => (false, Localization.Get("等级到达{0}级后免费解锁", LevelForT1)),
            (TankType.E101, 1) when level >= LevelForE101 => (true, Localization.Get("E101_free_unlock").ReplaceLineEndings("\r\n")),
            (TankType.E101, 1) => (false, Localization.Get("等级到达{0}级后免费解锁", LevelForE101)),
            _ => (false, Localization.Get("条件错误")),
        };
    }
}

using Game.Net;

namespace Game.Data;

/// <summary>Rules about what any player has and may do. The game shows by them what the game server decides by them.</summary>
public static partial class CommonTool
{
    /// <summary>Daily and weekly tasks begin when the last level of the third chapter is passed. Who has had some already keeps them.</summary>
    public static bool HasTaskPermission(IPlayerData pdata, TaskType type) =>
        Enum.IsDefined(type) && (pdata.GetTankLevels(TankType.E3) is [.., >= LevelSign.Won] || pdata.MainData?.task_daily_refresh_date > default(DateTime));

    /// <summary>Whether a tank is built already. Those that are not are neither shown nor sold, and no box holds them.</summary>
    public static bool IsInGame(TankType tank) => Template.Has(ResourcePath.TankRoot + tank);

    /// <inheritdoc cref="IsInGame(TankType)"/>
    public static bool IsInGame(ExplosionObjectType shell) => Template.Has(ResourcePath.GetShellPath(shell));

    /// <summary>Whether the store shows an offer, and the game server sells it.</summary>
    public static bool IsForSale(StoreItemsTableData offer) =>
        offer.get_type != S.tank || Enum.TryParse<TankType>(offer.item_id, out var tank) && IsInGame(tank);

    /// <summary>Whether an offer is there once a day. Its <see cref="StoreItemsTableData.item_id"/> is the column that tells whether it is gone.</summary>
    public static bool IsOfTheDay(StoreItemsTableData offer) => offer.class_type == "daily";

    /// <summary>Whether the player can't buy an offer again, or not today. What he has got elsewhere counts too: he would pay for nothing.</summary>
    public static bool IsSoldOut(IPlayerData pdata, StoreItemsTableData offer) => IsOfTheDay(offer)
        ? pdata.MainData?.GetInt(offer.item_id!) > 0
        : offer.limit_once && (pdata.IfStoreContainsData(offer.id) || offer.get_type switch
        {
            S.tank => pdata.IfHasTank(Enum.Parse<TankType>(offer.item_id!)),
            S.shell => offer.contents!.All(shell => pdata.IfHasShell(Enum.Parse<ExplosionObjectType>(shell))),
            _ => false,
        });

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
        return levels.Take(TankHasPropertyCount((TankType)tank.tank_id)).All(level => level == most);
    }
}

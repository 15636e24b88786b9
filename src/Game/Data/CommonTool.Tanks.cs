using Game.Net;

namespace Game.Data;

/// <content>What can be made of a tank, and what that takes.</content>
public static partial class CommonTool
{
    /// <summary>The steps that a property can have at a level of the tank, counted from its very first one.</summary>
    public static int MostSteps(int tankLevel) => (tankLevel + 1) * Config.MaxTankPropertyLevel;

    /// <summary>Diamonds for the next step of a property.</summary>
    public static int StepCost(IPlayerData pdata, TankType tank, TankProperty property) =>
        ValueAlgorithmCommon.GetDiamondCostByTankProperty((int)tank, pdata.GetTankPropertyLevel(tank, TankProperty.TankLevel), (int)property, pdata.GetTankPropertyLevel(tank, property));

    /// <summary>Whether the player can take the next step of a property.</summary>
    public static TankErrorCode CheckCanUpgradeProperty(IPlayerData pdata, TankType tank, TankProperty property)
    {
        if (!pdata.IfHasTank(tank))
            return TankErrorCode.DontHaveTank;
        if (property < TankProperty.Health || (int)property > TankHasPropertyCount(tank)
            || pdata.GetTankPropertyLevel(tank, property) >= MostSteps(pdata.GetTankData(tank).tank_level))
            return TankErrorCode.PropertyLevelReachMax;
        return pdata.GetCurrencyCount(CurrencyType.diamond) < StepCost(pdata, tank, property) ? TankErrorCode.NoEnoughDiamond : TankErrorCode.Success;
    }

    /// <summary>Whether the player can raise a tank to its next level. Its own parts pay for that.</summary>
    public static TankErrorCode CheckCanUpgradeTank(IPlayerData pdata, TankType tank)
    {
        if (!pdata.IfHasTank(tank))
            return TankErrorCode.DontHaveTank;
        var record = pdata.GetTankData(tank);
        if (record.tank_level >= Config.MaxTankLevel)
            return TankErrorCode.TankLevelReachMax;
        if (!IfTankFullUpgraded(record))
            return TankErrorCode.NotAllPropertyReachMax;
        return GetTankPartsCount(pdata, tank) < ValueAlgorithmCommon.GetUpgradeTankCostParts((int)tank, record.tank_level) ? TankErrorCode.NoEnoughComponent : TankErrorCode.Success;
    }

    /// <summary>Coins for a part that a tank at its highest level no longer needs.</summary>
    public static int SellComponentCoin(TankType tank) => (int)tank switch
    {
        <= 1000 => TableReader.DefaultConfig.sell_component_coin_0,
        <= 2000 => TableReader.DefaultConfig.sell_component_coin_1,
        _ => TableReader.DefaultConfig.sell_component_coin_2,
    };

    /// <summary>How strong all his tanks are together.</summary>
    public static int GetPlayerTankScore(IPlayerData pdata) => pdata.GetAllTankData().Values.Sum(static tank =>
        TankPropertyPower(tank.health) + TankPropertyPower(tank.armor) + TankPropertyPower(tank.damage) + TankPropertyPower(tank.inner_defence)
        + TankPropertyPower(tank.skill1) + TankPropertyPower(tank.skill2) + 200 * TankPropertyPower(tank.tank_level + 1));

    public static int TankPropertyPower(int level) => level * (level + 1) / 2;

    /// <summary>How many of its properties can be improved; its level is none of them.</summary>
    public static int TankHasPropertyCount(TankType tank) => Config.TankPropertyCount((int)tank);

    /// <summary>The parts of a tank, which pay for its levels and for some paints and components.</summary>
    public static int GetTankPartsCount(IPlayerData pdata, TankType tank) => pdata.GetTankComponents(tank);

    /// <summary>What some paints take beside their price.</summary>
    public static int GetPaintTokenCount(IPlayerData pdata, int paintID) => pdata.TryGetOnePaint_extraData(paintID, out var extra) ? extra.token : 0;

    /// <summary>What some components take beside their price.</summary>
    public static int GetCpntBluePrintCount(IPlayerData pdata, int cpntID) => pdata.TryGetOneComponent_extraData(cpntID, out var extra) ? extra.blueprint : 0;

    /// <summary>Whether the player can have a paint for what it costs.</summary>
    public static PaintErrorCode CheckCanUnlockPaint(IPlayerData pdata, int paintID)
    {
        if (!TableReader.TankPaintTable.TryGetValue(paintID, out var row))
            return PaintErrorCode.NoThisPaint;
        if (IfPaintDataUnlocked(pdata, paintID))
            return PaintErrorCode.AlreadyHave;
        return CheckPrice(pdata, paintID / 1000, row.tank_level_limit, GetPaintTokenCount(pdata, paintID) >= row.cost_token, row.cost_type, row.cost_count);
    }

    /// <summary>Whether the player can have a component for what it costs.</summary>
    public static CpntErrorCode CheckCanUnlockComponent(IPlayerData pdata, int cpntID)
    {
        if (!TableReader.TankComponentTable.TryGetValue(cpntID, out var row))
            return CpntErrorCode.NoThisCpnt;
        if (IfCpntDataUnlocked(pdata, cpntID))
            return CpntErrorCode.AlreadyHave;
        return (CpntErrorCode)CheckPrice(pdata, cpntID / 1000, row.tank_level_limit, GetCpntBluePrintCount(pdata, cpntID) >= row.cost_blueprint, row.cost_type, row.cost_count);
    }

    /// <summary>Paints and components are paid for in the same ways, and their codes are the same numbers.</summary>
    static PaintErrorCode CheckPrice(IPlayerData pdata, int tank, int level, bool hasTokens, string? kind, int count)
    {
        if (!pdata.TryGetOneTankData(tank, out var record))
            return PaintErrorCode.DontHaveTank;
        if (record.tank_level < level)
            return PaintErrorCode.TankLevelLimit;
        if (!hasTokens)
            return PaintErrorCode.NoEnoughPaintToken;
        if (kind == S.part)
            return GetTankPartsCount(pdata, (TankType)tank) < count ? PaintErrorCode.NoEnoughParts : PaintErrorCode.Success;
        if (!Enum.TryParse<CurrencyType>(kind, out var currency))
            return PaintErrorCode.Error;
        return pdata.GetCurrencyCount(currency) < count ? PaintErrorCode.NoEnoughCurrency : PaintErrorCode.Success;
    }
}

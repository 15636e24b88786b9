/*
 * Each request has its own method, and they share a pattern: check, take the price, then change
 * the record or give the goods. The checks for upgrades, paints and components lie in CommonTool,
 * whose refusals go back to the player as they are. Unlock and Desire take no payment, since the
 * first depends on a condition and the second just stores a wish. PriceOf turns the price of a
 * paint or component into something that Take understands.
 */
namespace GameServer.Desks;

/// <summary>Makes the tanks of players better: their properties and levels, their parts, paints and components.</summary>
sealed class TankDesk : Desk
{
    /// <summary>How many parts change hands at one go.</summary>
    const int Most = 100;

    public override void Init()
    {
        Answer<TankType, TankProperty>(Msg.TANK_PROPERTY_UPGRADE, static (player, tank, property) => UpgradeProperty(player, tank, property));
        Answer<TankType>(Msg.TANK_LEVEL_UPGRADE_PARTS, static (player, tank) => UpgradeLevel(player, tank));
        Answer<TankType>(Msg.TANK_UNLOCK_ON_CONDITION, static (player, tank) => Unlock(player, tank) ? ErrorCode.Success : ErrorCode.Failed);
        Answer<TankType, int>(Msg.TANK_EXCHANGE_COMMON_PARTS, static (player, tank, count) => Exchange(player, tank, count) ? ErrorCode.Success : ErrorCode.Failed);
        Answer<TankType, int>(Msg.TANK_SELL_EXTRA_PARTS, Sell);
        Answer<int>(Msg.TANK_UNLOCK_PAINT, static (player, paint) => UnlockPaint(player, paint));
        Answer<int>(Msg.TANK_UNLOCK_COMPONENT, static (player, component) => UnlockComponent(player, component));
        Answer<TankType>(Msg.TANK_SELECT_ROYALGIFTBOX_DESIRED_TANK, static (player, tank) => Desire(player, tank));
    }

    static TankErrorCode UpgradeProperty(Player player, TankType tank, TankProperty property)
    {
        if (CommonTool.CheckCanUpgradeProperty(player, tank, property) is not TankErrorCode.Success and var refusal)
            return refusal;
        // StepCost is asked while the property still has its old level, so the raise has to wait
        // until the payment is through.
        if (!player.Take(S.currency, S.diamond, CommonTool.StepCost(player, tank, property)))
            return TankErrorCode.NoEnoughDiamond;
        // Levels of properties are stored in columns of the tank's record, and ColumnOf finds the
        // one for this property.
        player.GetTankData(tank).Set(TankDataClass.ColumnOf(property), player.GetTankPropertyLevel(tank, property) + 1);
        // There is one record of counts per task period, with the period's number as its key, so
        // one upgrade counts towards the tasks of each period.
        foreach (var period in Enum.GetValues<TaskType>())
            player.FindOrAdd<Task_recordDataClass>((int)period).upgrade_tank_property++;
        return TankErrorCode.Success;
    }

    static TankErrorCode UpgradeLevel(Player player, TankType tank)
    {
        if (CommonTool.CheckCanUpgradeTank(player, tank) is not TankErrorCode.Success and var refusal)
            return refusal;
        var record = player.GetTankData(tank);
        // The price depends on the level that the tank has now; raising it first would charge for
        // the step after this one.
        if (!player.Take(S.tank_component, $"{tank}", ValueAlgorithmCommon.GetUpgradeTankCostParts((int)tank, record.tank_level)))
            return TankErrorCode.NoEnoughComponent;
        record.tank_level++;
        return TankErrorCode.Success;
    }

    /// <summary>Some tanks are a reward for the player's own level.</summary>
    static bool Unlock(Player player, TankType tank)
    {
        // IsInGame comes before the table lookup because the tank's number is the key there. The
        // row's unlock_amount goes into the condition as its threshold, and nothing is taken from
        // the player for it.
        if (!CommonTool.IsInGame(tank) || player.IfHasTank(tank)
            || !ValueAlgorithmCommon.UnlockTankByCondition(player, tank, TableReader.TankPropertiesTable[(int)tank].unlock_amount).ok)
            return false;
        player.Give(S.tank, $"{tank}");
        return true;
    }

    /// <summary>Makes universal parts parts of one tank.</summary>
    static bool Exchange(Player player, TankType tank, int count)
    {
        // The exchange is one for one: 40 universal parts become 40 of this tank. Take is the last
        // condition, so a wrong tank or count spends nothing.
        if (!player.IfHasTank(tank) || count is < 1 or > Most || !player.Take(S.currency, S.common_components, count))
            return false;
        player.Give(S.tank_component, $"{tank}", count);
        return true;
    }

    static Reply Sell(Player player, TankType tank, int count)
    {
        // Parts can be sold once the tank has reached MaxTankLevel; below that they still serve to
        // raise it. The reply carries the coins earned, and 0 with a failure.
        if (player.GetTankPropertyLevel(tank, TankProperty.TankLevel) < Config.MaxTankLevel || count is < 1 or > Most
            || !player.Take(S.tank_component, $"{tank}", count))
            return new(ErrorCode.Failed, 0);
        var coins = count * CommonTool.SellComponentCoin(tank);
        player.Give(S.currency, S.coin, coins);
        return new(ErrorCode.Success, coins);
    }

    static PaintErrorCode UnlockPaint(Player player, int paint)
    {
        if (CommonTool.CheckCanUnlockPaint(player, paint) is not PaintErrorCode.Success and var refusal)
            return refusal;
        var row = TableReader.TankPaintTable[paint];
        // A paint may cost a currency or tank parts, and tokens besides; one Take deals with both
        // prices. For parts, PriceOf finds the tank by dividing the number by 1000, so paint 12003
        // belongs to tank 12.
        if (!player.Take(PriceOf(paint, row.cost_type, row.cost_count), (S.token, $"{paint}", row.cost_token)))
            return PaintErrorCode.NoEnoughCurrency;
        player.FindOrAdd<PaintDataClass>(paint);
        return PaintErrorCode.Success;
    }

    static CpntErrorCode UnlockComponent(Player player, int component)
    {
        if (CommonTool.CheckCanUnlockComponent(player, component) is not CpntErrorCode.Success and var refusal)
            return refusal;
        var row = TableReader.TankComponentTable[component];
        if (!player.Take(PriceOf(component, row.cost_type, row.cost_count), (S.blueprint, $"{component}", row.cost_blueprint)))
            return CpntErrorCode.NoEnoughCurrency;
        // The component is recorded after payment. The tank it belongs to again comes from the
        // number, with the last three digits cut off, and GiveSecondShell gets both.
        player.FindOrAdd<ComponentDataClass>(component);
        player.GiveSecondShell((TankType)(component / 1000), component);
        return CpntErrorCode.Success;
    }

    /// <summary>Notes which tank he would like to find in a royal box, or none. What he can't have changes nothing.</summary>
    /// <returns>The tank that counts from now on.</returns>
    static int Desire(Player player, TankType tank)
    {
        // The wish needs a T200 in the player's possession. The default value clears it; another
        // tank must be among those that GetCanDesiredTank lists.
        if (player.IfHasTank(TankType.T200) && (tank == default || CommonTool.GetCanDesiredTank(player).Contains(tank)))
            player.FindOrAdd<Player_extraDataClass>(0).royal_gift_box_desired_tank = (int)tank;
        // The stored wish is returned, not the one asked for, so after a refusal the game learns
        // what still counts. Without an extra record the answer is 0.
        return player.GetExtraData?.royal_gift_box_desired_tank ?? 0;
    }

    /// <summary>Some paints and components cost parts of the tank that they are for.</summary>
    static (string Kind, string? Content, int Count) PriceOf(int paintOrComponent, string? kind, int count) =>
        kind == S.part ? (S.tank_component, $"{(TankType)(paintOrComponent / 1000)}", count) : (S.currency, kind, count);
}

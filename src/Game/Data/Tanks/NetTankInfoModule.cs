using Game.Net;

namespace Game.Data.Tanks;

/// <summary>Asks the game server to make one of the player's tanks better. What the tank then is comes as changes of his data.</summary>
[ClientModule]
public sealed class NetTankInfoModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetTankInfoModule? Singleton { get; private set; }

    public override void Init()
    {
        DLogModule.L(() => "坦克信息模块已经启动");
        Singleton = this;
    }

    /// <summary>Takes the next step of a property, for diamonds.</summary>
    public void RequestUpgradeTankProperty(TankType tank, TankProperty property) =>
        Ask(Msg.TANK_PROPERTY_UPGRADE, [tank, property], static (TankErrorCode code) => Note(code, "坦克升级属性成功", "坦克升级属性失败"));

    /// <summary>Raises a tank to its next level, for its own parts.</summary>
    public void RequestUpgradeTankLevelByComponent(TankType tank) =>
        Ask(Msg.TANK_LEVEL_UPGRADE_PARTS, [tank], static (TankErrorCode code) => Note(code, "坦克升级成功", "坦克升级失败"));

    /// <summary>Makes universal parts parts of one tank.</summary>
    public void RequestExchangeTargetTankComponent(TankType tank, int count) =>
        Ask(Msg.TANK_EXCHANGE_COMMON_PARTS, [tank, count], static (ErrorCode code) => Tell(code == ErrorCode.Success ? "redeem_successful" : "redeem_failed"));

    /// <summary>Sells parts that a tank at its highest level no longer needs.</summary>
    public void RequestSellTankExtraComponents(TankType tank, int count) => Ask<ErrorCode, int>(Msg.TANK_SELL_EXTRA_PARTS, [tank, count], OnSold);

    /// <summary>Takes a tank that is the reward for the player's level.</summary>
    public void RequestUnlockTankOnCondition(TankType tank) =>
        Ask(Msg.TANK_UNLOCK_ON_CONDITION, [tank], static (ErrorCode code) =>
        {
            if (code == ErrorCode.Success)
                AlertView.TellGain(Localization.Get("unlock_successful"));
            else
                Tell("unlock_failed");
        });

    public void RequestUnlockTankPaint(int paintID)
    {
        if (CommonTool.CheckCanUnlockPaint(PlayerData.Singleton, paintID) is not PaintErrorCode.Success and var refusal)
            ClientTool.AlertPaintErrorCode(refusal);
        else
            Ask<PaintErrorCode>(Msg.TANK_UNLOCK_PAINT, [paintID], ClientTool.AlertPaintErrorCode);
    }

    public void RequestUnlockTankComponent(int componentID)
    {
        if (CommonTool.CheckCanUnlockComponent(PlayerData.Singleton, componentID) is not CpntErrorCode.Success and var refusal)
            ClientTool.AlertCpntErrorCode(refusal);
        else
            Ask<CpntErrorCode>(Msg.TANK_UNLOCK_COMPONENT, [componentID], ClientTool.AlertCpntErrorCode);
    }

    /// <summary>Chooses the tank that the player hopes to find in a royal loot box; 0 for none. That is a right of who has the clover cannon.</summary>
    public void RequestSelectRoyalGiftBoxDesiredTank(TankType tank)
    {
        if (PlayerData.Singleton.IfHasTank(TankType.T200))
            Ask<int>(Msg.TANK_SELECT_ROYALGIFTBOX_DESIRED_TANK, [tank], OnDesired);
        else
            Tell("do_not_have_clover_cannon");
    }

    static void Tell([TextKey] string key) => AlertView.ShowAlertViewByLocalizeKey(key, null);

    static void Note(TankErrorCode code, string success, string failure)
    {
        if (code == TankErrorCode.Success)
            DLog.L(() => success);
        else
            DLogError.L(() => $"{failure}:{code}");
    }

    static void OnSold(ErrorCode code, int coins)
    {
        if (code == ErrorCode.Success)
            AlertView.ShowAlertView(Localization.Get("redeem_success_coins_received", coins), null);
        else
            Tell("redeem_failed");
    }

    static void OnDesired(int tank) =>
        AlertView.ShowAlertView(Localization.Get("desired_tank_selected", Localization.Get(tank == 0 ? "none" : $"{(TankType)tank}")), null);
}

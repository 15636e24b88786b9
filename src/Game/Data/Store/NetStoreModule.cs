using Game.Net;

namespace Game.Data.Store;

/// <summary>Asks the game server for what the store has, and opens loot boxes. What the player then has comes as changes of his data.</summary>
[ClientModule]
public sealed class NetStoreModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetStoreModule? Singleton { get; private set; }

    // A box is open, and this was in it: "type" is tank, shell, diamond or tank_component, with its "tank_type" or "shell_type", and a "count".
    [field: ThreadStatic] public static event Action<JsonValue>? onReceiveNoramlGiftBoxCB;
    [field: ThreadStatic] public static event Action<JsonValue>? onReceiveBattleGiftBoxCB;
    [field: ThreadStatic] public static event Action<JsonValue>? onReceiveRoyalGiftBoxCB;

    /// <summary>The player has bought something.</summary>
    [field: ThreadStatic] public static event Action? onPurchased;

    public override void Init()
    {
        Singleton = this;
        DLogModule.L(() => "商城模块启动");
    }

    /// <summary>Buys a tank for the coins or cubes that it costs.</summary>
    public void RequestPurchaseTank(TankType tankType)
    {
        DLog.L(() => $"请求购买坦克:{tankType}");
        Ask<JsonValue?>(Msg.STORE_PURCHASE_TANK, [new JsonValue { [S.type] = S.tank, [S.tank_type] = $"{tankType}" }], OnTankPurchased);
    }

    /// <summary>Buys an offer of the store.</summary>
    /// <param name="itemID">Its <see cref="StoreItemsTableData.item_id"/>.</param>
    /// <param name="count">How many times.</param>
    /// <param name="bought">Called if the player gets it.</param>
    public void RequestPurchaseNew(string itemID, int count, Action? bought = null)
    {
        DLogDetail.L(() => $"请求购买：{itemID} {count}");
        Ask(Msg.STORE_PURCHASE_NEW_1_1_34, [itemID, count], (ErrorCode code) =>
        {
            if (code == ErrorCode.Success)
                bought?.Invoke();
            OnPurchased(code);
        });
    }

    public void RequestOpenANormalGiftBox() =>
        Open(Msg.STORE_OPEN_NOR_GIFTBOX, S.normal_gift_box, "请求打开一个常规礼盒", static gift => OnOpened(gift, onReceiveNoramlGiftBoxCB, "收到普通礼盒回调"));

    public void RequestOpenABattleGiftBox() =>
        Open(Msg.STORE_OPEN_BATTLE_GIFTBOX, S.battle_gift_box, "请求打开一个对战礼盒", static gift => OnOpened(gift, onReceiveBattleGiftBoxCB, "收到对战礼盒回调"));

    public void RequestOpenARoyalGiftBox() =>
        Open(Msg.STORE_OPEN_ROYAL_GIFTBOX, S.royal_gift_box, "请求打开一个高级礼盒", static gift => OnOpened(gift, onReceiveRoyalGiftBoxCB, "收到高级礼盒回调"));

    /// <summary>Claims what the cube card brings today.</summary>
    public void RequestGetMonthlyCardContent()
    {
        DLog.L(() => "请求领取月卡内容");
        Claim<JsonValue?>(Msg.STORE_GET_MCARD_CONTENT, [], OnMonthlyCardPaid);
    }

    void Open(ushort message, string box, string word, Action<JsonValue?> opened)
    {
        DLog.L(() => word);
        if (PlayerData.Singleton.GetInt(box) <= 0)
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_PleaseBuyGiftBox, null);
        else if (PlayerData.Singleton.GetInt(S.open_box_total_times) < TableReader.DefaultConfig.gift_box_daily_limit)
            Claim(message, [], opened); // who clicks twice has asked for one: he sees what is in it before the next
        else
            AlertView.ShowAlertViewByLocalizeKey("daily_gift_box_limit_reached", null);
    }

    static void OnTankPurchased(JsonValue? answer)
    {
        if (answer?[S.state]?.ToString() == S.success)
            OnPurchased(ErrorCode.Success);
        else if (answer?[S.error_code] is not { } code)
            OnPurchased(ErrorCode.Failed);
        else
        {
            DLog.L(() => "购买失败");
            if (code.ToString() == "NoEnoughCoin")
                AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_NoEnoughCoin, null);
            else if (code.ToString() == "NoEnoughCube")
                AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_NoEnoughCube, null);
        }
    }

    static void OnPurchased(ErrorCode code)
    {
        DLog.L(() => code == ErrorCode.Success ? "购买成功" : "购买失败");
        if (code == ErrorCode.Success)
        {
            onPurchased.Tell();
            AlertView.TellGain(Localization.Get("Alt_PurchaseSucceeded"));
        }
        else
            AlertView.ShowAlertViewByLocalizeKey("Alt_PurchaseFailed", null);
    }

    static void OnOpened(JsonValue? gift, Action<JsonValue>? listeners, string word)
    {
        DLog.L(() => word);
        if (gift?[S.state]?.ToString() == S.success)
            listeners.Tell(gift);
        else
            DLog.L(() => "礼盒打开错误！");
    }

    static void OnMonthlyCardPaid(JsonValue? content)
    {
        DLog.L(() => "收到月卡内容回调：");
        if (content?[S.count]?.To<int>() > 0)
            AlertView.TellGain(Localization.Get(AltKey.Alt_HaveGot, Localization.Amount(content[S.count]!.To<int>(), $"{content[S.bonus_type]}")));
        else
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
    }
}

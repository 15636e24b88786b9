using Game.Net;

namespace Game.Data.Store;

/// <summary>Asks the game server for what costs nothing: the free supplies, and what else comes with the supply card.</summary>
[ClientModule]
public sealed class NetFreeSupplyModule : ClientMsgHandler
{
    /// <summary>Seconds after which a question without an answer is asked once more.</summary>
    const float Patience = 1.2f;

    [field: ThreadStatic] public static NetFreeSupplyModule? Singleton { get; private set; }

    public override void Init()
    {
        Singleton = this;
        DLogModule.L(static () => "免费补给模块启动");
    }

    /// <param name="isAdRewardPlayed">Whether the player has seen an advert for it. The game server goes by his supply card.</param>
    /// <param name="supplied">Called if they come, with how many coins.</param>
    public void RequestFreeSupply(bool isAdRewardPlayed, Action<int>? supplied = null)
    {
        DLogDetail.L(static () => "请求免费补给");
        Claim(Msg.FREESUPPLY_REQUESTSUPPLY, [isAdRewardPlayed], (ErrorCode code, int coins) =>
        {
            if (code == ErrorCode.Success)
                supplied?.Invoke(coins);
            TellCoins(code, coins);
        });
    }

    /// <summary>Asks for the bonus after an online battle. The battle pays it once, however often one asks.</summary>
    /// <param name="paid">Shows the player how many coins there are. Without it, a dialog says what has become of it.</param>
    public void RequestPVPADBonus(Action<int>? paid = null)
    {
        DLogDetail.L(static () => "请求网络对战后，广告奖励");
        var isAnswered = false;
        Ask();
        AfterReal(Patience, () =>
        {
            if (!isAnswered)
                Ask();
        });

        void Ask() => this.Ask(Msg.FREESUPPLY_PVP_AD_BONUS, [], (ErrorCode code, int coins) =>
        {
            if (isAnswered)
                return;
            isAnswered = true;
            if (paid == null)
                TellCoins(code, coins);
            else if (code == ErrorCode.Success)
                paid(coins);
        });
    }

    public void RequestReviveAfterAD()
    {
        DLogDetail.L(static () => "请求PVE复活");
        Send(Msg.FREESUPPLY_PVE_AD_REVIVE);
    }

    /// <summary>Asks for the gift to who has bought all offers of the day.</summary>
    /// <param name="given">Called if he gets it.</param>
    public void RequestGetDailyLimitFreeGift(Action? given = null)
    {
        DLogDetail.L(static () => "请求每日限定");
        Claim(Msg.FREESUPPLY_DAILY_LIMIT_FREE_GIFT, [], (ErrorCode code) =>
        {
            if (code != ErrorCode.Success)
            {
                AlertView.ShowAlertViewByLocalizeKey("obtain_failed", null);
                return;
            }
            given?.Invoke();
            AlertView.TellGain(Localization.Get("obtained"));
        });
    }

    static void TellCoins(ErrorCode code, int coins)
    {
        if (code == ErrorCode.Success)
            AlertView.TellGain(Localization.Get(AltKey.Alt_CongratulationsGot, Localization.Amount(coins, S.coin)));
        else
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
    }
}

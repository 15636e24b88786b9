using Game.Account.Adverts;
using Game.Data.Store;
using Game.Net;

namespace Game.Garage.Days.Calendar;

/// <summary>Signs the player in for the day. What that brings comes as changes of his data.</summary>
[ClientModule]
public sealed class NetSignRewardModule : ClientMsgHandler
{
    /// <summary>Stored once somebody has signed in on this device.</summary>
    public const string FIRST_TIME_GET_SIGN_IN_REWARD = nameof(FIRST_TIME_GET_SIGN_IN_REWARD);

    [field: ThreadStatic] public static NetSignRewardModule? Singleton { get; private set; }

    public override void Init() => Singleton = this;

    public void RequestSignToday() => Claim<SignRewardErrorCode>(Msg.SIGNREWARD_REQUESTTODAY, [], OnReceiveTodaySign);

    /// <summary>The same, with more coins for who has the supply card or sees an advert. The first time, nobody is asked anything.</summary>
    public void RequestSignTodyWithAd()
    {
        if (!LocalDBCtrl.HasKey(FIRST_TIME_GET_SIGN_IN_REWARD))
        {
            LocalDBCtrl.SetBool(FIRST_TIME_GET_SIGN_IN_REWARD, false);
            Sign(withMore: false);
        }
        else if (ADController.ADsRemoved)
            AlertView.ShowAlertViewByLocalizeKey("already_have_coin_supply_card", _ => Sign(withMore: true));
        else if (ADController.IfAdReady(ADType.RewardedVedio))
            AlertView.ShowQueryViewByLocalizeKey("watch_ad_for_extra_coins", isSure =>
            {
                if (!isSure || !ADController.ShowAD(ADType.RewardedVedio, (_, showed) => Sign(showed)))
                    Sign(withMore: false);
            });
        else
            AlertView.ShowAlertViewByLocalizeKey("confirm_receive_sign_in_gift", _ => Sign(withMore: false));
    }

    void Sign(bool withMore) => Claim<SignRewardErrorCode, JsonValue?>(Msg.SIGNREWARD_REQUESTTODAY_AD, [withMore], OnReceiveTodaySignWithAd);

    static void OnReceiveTodaySign(SignRewardErrorCode code) => Tell(code, Localization.Get(AltKey.Alt_Succeeded));

    static void OnReceiveTodaySignWithAd(SignRewardErrorCode code, JsonValue? reward) =>
        Tell(code, Localization.Get("obtained_with_json_content", NetExchangeCodeModule.GetJsonContent(reward)));

    static void Tell(SignRewardErrorCode code, string gain)
    {
        if (code == SignRewardErrorCode.Success)
            AlertView.TellGain(gain);
        else
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
    }
}

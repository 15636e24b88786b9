using Game.Net;

namespace Game.Garage.Days.Train;

/// <summary>Fetches the gifts of a new player's first days, one a day. What is in them comes as changes of his data.</summary>
[ClientModule]
public sealed class NetNewPlayerGiftModule : ClientMsgHandler
{
    public const int Gifts = 7;

    [field: ThreadStatic] public static NetNewPlayerGiftModule? Singleton { get; private set; }

    public override void Init() => Singleton = this;

    public void RequestGetTodayItem()
    {
        var player = PlayerData.Singleton.playerData!;
        if (player.IsToday(player.np_gift_date))
            DLog.L(static () => "今日礼物已获得");
        else if (player.np_gift_num >= Gifts)
            DLog.L(static () => "全部礼物已获得");
        else
            Claim<NewPlayerGiftErrorCode>(Msg.NPGIFT_GET_GIFT, [], OnReceiveGetGiftCB);
    }

    static void OnReceiveGetGiftCB(NewPlayerGiftErrorCode code)
    {
        if (code == NewPlayerGiftErrorCode.Success)
            AlertView.TellGain(Localization.Get(AltKey.Alt_Succeeded));
        else
            AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
    }
}

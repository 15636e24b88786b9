using Game.Net;

namespace Game.Data.Store;

/// <summary>Exchanges codes that the player has found for what is behind them. The game server knows them; what he then has comes as changes of his data.</summary>
[ClientModule]
public sealed class NetExchangeCodeModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetExchangeCodeModule? Singleton { get; private set; }

    public override void Init() => Singleton = this;

    /// <param name="exchanged">Called if the code was good, with how much of what has come.</param>
    public void SendNewPlayerExchangeCode(string exchangeCode, Action<JsonValue>? exchanged = null) =>
        Ask(Msg.EXCHANGECODE, [exchangeCode], (ExchangeErrorCode err, JsonValue? content) =>
        {
            OnGetExchangeCode(err, content);
            if (err == ExchangeErrorCode.Success && content != null)
                exchanged?.Invoke(content);
        });

    public static void OnGetExchangeCode(ExchangeErrorCode err, JsonValue? content)
    {
        if (err == ExchangeErrorCode.Success)
        {
            AlertView.ShowNews(Localization.Get(AltKey.Alt_CongratulationsGot, $"\r\n{GetJsonContent(content)}\r\n"));
            return;
        }
        DLog.L(static () => "兑换失败");
        AlertView.ShowAlertViewByLocalizeKey(err switch
        {
            ExchangeErrorCode.AlreadyGot => "redeem_failed_already_redeemed",
            ExchangeErrorCode.OneTimeCodeCantDouble => "redeem_failed_same_code_once",
            ExchangeErrorCode.Expired => "redeem_code_expired",
            _ => "redeem_failed",
        }, null);
    }

    /// <summary>Rewards as lines for the player, such as "Coins : 100". Whatever is no object has none.</summary>
    /// <param name="content">The names of things, which are those of their texts, and how much of each.</param>
    public static string GetJsonContent(JsonValue? content) =>
        string.Join("\r\n", from reward in content?.Members ?? new Dictionary<string, JsonValue>() select $"{NameOf(reward)} : {reward.Value}");

    static string NameOf(KeyValuePair<string, JsonValue> reward) =>
        reward.Value.Content is int count ? Localization.Word(count, reward.Key) : Localization.Get(reward.Key);
}

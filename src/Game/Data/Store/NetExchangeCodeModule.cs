using Game.Net;

namespace Game.Data.Store;

/// <summary>Exchanges codes that the player has found for what is behind them. The game server knows them; what he then has comes as changes of his data.</summary>
[ClientModule]
public sealed class NetExchangeCodeModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetExchangeCodeModule? Singleton { get; private set; }

    /// <summary>A code was good: so much of what has come.</summary>
    [field: ThreadStatic] public static event Action<JsonValue>? onExchanged;

    public override void Init()
    {
        Singleton = this;
        RegisterHandler<ExchangeErrorCode, JsonValue>(Msg.EXCHANGECODE, OnGetExchangeCode);
    }

    public void SendNewPlayerExchangeCode(string exchangeCode) => Send(Msg.EXCHANGECODE, exchangeCode);

    public void OnGetExchangeCode(ExchangeErrorCode err, JsonValue? content)
    {
        if (err == ExchangeErrorCode.Success)
        {
            AlertView.ShowAlertView(Localization.Get(AltKey.Alt_CongratulationsGot, $"\r\n{GetJsonContent(content)}\r\n"), null);
            if (content != null)
                onExchanged.Tell(content);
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
        string.Join("\r\n", from reward in content?.Members ?? new Dictionary<string, JsonValue>() select $"{Localization.Get(reward.Key)} : {reward.Value}");
}

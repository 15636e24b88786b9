using System.Text.Json;

namespace Game.Account.Channels;

/// <summary>A store that gives its word for the player, as a token which the game server can check.</summary>
public abstract class TokenStoreController : PhoneStoreController
{
    /// <summary>From this version on the game server takes the token itself. Before, the game had it checked first.</summary>
    const int FirstVersionWithTokens = 20600;

    internal int Version { get; init; } = BaseAppController.CurrentIntVersion;

    protected abstract SocialType Store { get; }

    /// <summary>What the store calls the player's id and its word for him.</summary>
    protected abstract (string Id, string Token) Names { get; }

    /// <summary>What the log says when the store has logged the player in. Never who he is there: that is as good as a password.</summary>
    protected abstract string LoginLog { get; }

    [TextKey] protected abstract string FailureKey { get; }

    /// <summary>What tells the store that the player agrees; null if it asks him itself.</summary>
    protected virtual string? ConsentCall => null;

    public override void Login() => CallJava.Call("U2J_Login");

    protected override void OnCreate()
    {
        base.OnCreate();
        if (ConsentCall != null)
            UserAgreementView.onUserAgreeAgreement += GiveConsent;
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (ConsentCall != null && UserAgreementView.UserAlreadyAgreePrivacy)
            GiveConsent();
    }

    protected override void OnDestroy() => UserAgreementView.onUserAgreeAgreement -= GiveConsent;

    protected override void OnLogin(string result)
    {
        DLog.L(() => LoginLog);
        if (Read(result) is not var (id, token))
            AlertView.ShowAlertViewByLocalizeKey(FailureKey, null);
        else if (Version >= FirstVersionWithTokens)
            NetPlayerLoginModule.Singleton?.SocialLoginWithToken(Store, id, token);
        else
            Check(result, id, token);
    }

    /// <summary>Has the game server check the login before the player is logged in.</summary>
    protected abstract void Check(string result, string id, string token);

    (string Id, string Token)? Read(string result)
    {
        try
        {
            var json = JsonValue.Parse(result);
            return (Need(json, Names.Id), Need(json, Names.Token));
        }
        catch (JsonException error)
        {
            DLogError.L(() => $"{Store} 登入回调解析失败：{error.Message}\r\n{error.StackTrace}");
            return null;
        }
    }

    static string Need(JsonValue json, string name) => json[name]?.ToString() ?? throw new JsonException($"There is no {name}.");

    void GiveConsent() => CallJava.Call(ConsentCall!);
}

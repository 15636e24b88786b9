/*
 * Takes in the server's answer to a login. A success keeps the account, fills PlayerData, sets the
 * version and server-run numbers and calls TellLogin last, when all of them are in place. A
 * refusal goes to Explain, which chooses by error code between an alert, a listener, the question
 * about a new account, and silence.
 */
using Game.Net;

namespace Game.Account;

// What comes of a login.
public sealed partial class NetPlayerLoginModule
{
    void OnReceiveLogin(JsonValue? answer)
    {
        // Cleared for a refusal too: otherwise OnDisconnected would take the login for unanswered,
        // and it would be sent again after the next connection.
        isAsked = false;
        if (answer![S.state]?.ToString() != S.success)
        {
            DLog.L(() => $"登入失败：{answer[S.content]}");
            Explain(answer);
            return;
        }
        var content = answer[S.content]!;
        // The first member is taken whatever its key is, and its text parsed as JSON; PlayerData
        // gets the whole content instead.
        var player = JsonValue.Parse(content.Members.Values.First().ToString());
        DLogDetail.L(() => $"登入成功：{player[S.id]}");
        var (id, password) = (player[S.id]!.To<int>(), player[S.ppw]!.To<string>());
        // A stranger's account stays in this module's memory, so it does not replace the one kept
        // on the device.
        if (IsStranger)
            stranger = (id, password);
        else
            OwnAccount.Keep(id, password);
        PlayerData.Singleton.InitByJsonString(content);
        // Without this member the earlier value stays, while the two numbers below fall back to 0.
        if (answer[S.target_new_version] is { } version)
            TargetNewVersion = version.To<int>();
        AppleVersion = answer[S.apple_current_version]?.To<int>() ?? 0;
        ServerRun = answer[S.server]?.To<int>() ?? 0;
        TellLogin(answer);
    }

    void Explain(JsonValue answer)
    {
        switch ((LoginErrorCode)(answer[S.error_code]?.To<int>() ?? 0))
        {
            // Has to stand before the case without a condition: a listener tells the player
            // himself, and the alert that quits is only for when there is none.
            case LoginErrorCode.PIM_VersionTooLow when onVersionTooLowAlert != null:
                onVersionTooLowAlert.Tell();
                break;
            case LoginErrorCode.PIM_VersionTooLow:
                AlertView.ShowAlertView(
                    Localization.Get(AltKey.Alt_VersionTooLow, Application.Version, $"{answer[S.content]}", $"{answer[S.forbidden_versions]}"), Quit);
                break;
            case LoginErrorCode.PIM_RequireSocialLogin:
                AlertView.ShowAlertViewByLocalizeKey("检测到您在新设备登入，请使用绑定的渠道账号登入以保护账号安全。", static isRead =>
                {
                    if (BaseAppController.Instance is not { InLoginScene: true }) // there he can choose another way in
                        Quit(isRead);
                });
                break;
            case LoginErrorCode.PIM_AccountUnknown:
                AskForNewAccount();
                break;
            case LoginErrorCode.FORBIDDEN_ID or LoginErrorCode.FORBIDDEN_IP or LoginErrorCode.FORBIDDEN_UDID:
                AlertView.ShowAlertView(answer[S.id] is { } id && answer[S.nickname] is { } name
                    ? Localization.Get("您的账号({0} {1})因违规（挂机、使用脚本、消极游戏）被封停，如被错封，请加玩家QQ群（000000000）与管理员联系", $"{id}", $"{name}")
                    : Localization.Get("您的账号因违规（挂机、使用脚本、消极游戏）被封停，如被错封，请加玩家QQ群（000000000）与管理员联系"), Quit);
                break;
            case LoginErrorCode.FORBIDDEN_ID_TEMPORARY: // the server says more by itself
                break;
            default:
                AlertView.ShowAlertViewByLocalizeKey(AltKey.Alt_Failed, null);
                DLogDetail.L(() => "未知错误");
                break;
        }
    }

    /// <summary>What the player has won would be out of his reach for ever: only he may decide that.</summary>
    void AskForNewAccount() => AlertView.ShowQueryViewByLocalizeKey("account_lost", AlertView.IfYes(Register), isCostly: true);

    /// <summary>
    /// Quits whatever isRead says.
    /// </summary>
    static void Quit(bool isRead) => BaseAppController.Quit();
}

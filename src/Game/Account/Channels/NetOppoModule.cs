/*
 * Sends the store's login result to the game server and logs the player in with the ssoid that
 * comes back.
 */
using Game.Net;

namespace Game.Account.Channels;

/// <summary>Has the game server check a login at this store.</summary>
[ClientModule]
public sealed class NetOppoModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetOppoModule? Singleton { get; private set; }

    public override void Init() => Singleton = this;

    /// <summary>
    /// OppoChannelController.Check leads here for versions below 20600 only; later ones hand id and
    /// token to the login module.
    /// </summary>
    public void RequestVerifySSOID(string loginResult) => Ask<ErrorCode, string>(Msg.CHANNEL_OPPO_LOGIN_CHECK_SSOID, [loginResult], OnVerified);

    static void OnVerified(ErrorCode code, string ssoid)
    {
        if (code != ErrorCode.Success)
        {
            AlertView.ShowAlertViewByLocalizeKey("ssoid_verification_failed", null);
            return;
        }
        DLog.L(() => "收到Oppo登入回调，准备登入");
        NetPlayerLoginModule.Singleton?.SocialLogin(SocialType.Oppo, ssoid);
    }
}

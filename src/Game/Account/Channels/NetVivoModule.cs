/*
 * Sends the store's login result to the game server and logs the player in with the id that it
 * returns.
 */
using Game.Net;

namespace Game.Account.Channels;

/// <inheritdoc cref="NetOppoModule"/>
[ClientModule]
public sealed class NetVivoModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetVivoModule? Singleton { get; private set; }

    public override void Init() => Singleton = this;

    /// <summary>
    /// Takes the store's text whole; TokenStoreController has by then made sure that playerID and
    /// token are in it.
    /// </summary>
    public void RequestVIVOVerifyID(string loginJson) => Ask<ErrorCode, string>(Msg.CHANNEL_VIVO_PRE_VERIFY_ID, [loginJson], OnVerified);

    static void OnVerified(ErrorCode code, string id)
    {
        if (code == ErrorCode.Success)
            NetPlayerLoginModule.Singleton?.SocialLogin(SocialType.Vivo, id);
        else
            AlertView.ShowAlertViewByLocalizeKey("vivo_verification_login_failed", null);
    }
}

/*
 * Sends uid and sid to the game server and logs the player in if it accepts them.
 */
using Game.Net;

namespace Game.Account.Channels;

/// <inheritdoc cref="NetOppoModule"/>
[ClientModule]
public sealed class NetGarden233Module : ClientMsgHandler
{
    [field: ThreadStatic] public static NetGarden233Module? Singleton { get; private set; }

    public override void Init() => Singleton = this;

    public void RequestVerifyID(string uid, string sid) => Ask<ErrorCode, string>(Msg.CHANNEL_GARDEN233_VERIFY_ID, [uid, sid], OnVerified);

    /// <summary>
    /// The text has two uses: on success it is the id to log in with, otherwise the reason shown to
    /// the player.
    /// </summary>
    static void OnVerified(ErrorCode code, string text)
    {
        if (code != ErrorCode.Success)
        {
            AlertView.ShowAlertView($"{Localization.Get("233平台验证账号失败: ")}{text}", null);
            return;
        }
        DLog.L(() => "233平台账户验证成功");
        NetPlayerLoginModule.Singleton?.SocialLogin(SocialType.Garden233, text);
    }
}

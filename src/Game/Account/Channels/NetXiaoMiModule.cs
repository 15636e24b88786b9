/*
 * Has the game server check uid and sid, and hands the reply to the store's controller, which
 * remembers whose login it was.
 */
using Game.Net;

namespace Game.Account.Channels;

/// <inheritdoc cref="NetOppoModule"/>
[ClientModule]
public sealed class NetXiaoMiModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetXiaoMiModule? instance { get; private set; }

    public override void Init() => instance = this;

    /// <summary>
    /// If that controller is gone when the reply comes, the reply is dropped.
    /// </summary>
    public void RequestLoginWithUidAndSid(string uid, string sid) => Ask(Msg.CHANNEL_XIAOMI_LOGIN_CHECK, [uid, sid],
        static (int status, string text) => (ChannelController.instance.Alive() as XiaoMiChannelController)?.OnChecked(status, text));
}

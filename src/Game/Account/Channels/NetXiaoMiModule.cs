using Game.Net;

namespace Game.Account.Channels;

/// <inheritdoc cref="NetOppoModule"/>
[ClientModule]
public sealed class NetXiaoMiModule : ClientMsgHandler
{
    [field: ThreadStatic] public static NetXiaoMiModule? instance { get; private set; }

    public override void Init()
    {
        instance = this;
        RegisterHandler<int, string>(Msg.CHANNEL_XIAOMI_LOGIN_CHECK,
            static (status, text) => (ChannelController.instance.Alive() as XiaoMiChannelController)?.OnChecked(status, text));
    }

    public void RequestLoginWithUidAndSid(string uid, string sid) => Send(Msg.CHANNEL_XIAOMI_LOGIN_CHECK, uid, sid);
}

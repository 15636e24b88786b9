using Game.Net;

namespace Game.Account.Diagnostics;

/// <summary>
/// Tells the game server what has gone wrong here, if it wants to know; and shows the developers' panel if it says so. A friend who has a server is no developer:
/// the places in such a text may name the player, and the panel would still be there at home.
/// </summary>
[ClientModule]
public sealed class NetExceptionCollectorModule : ClientMsgHandler
{
    /// <summary>Seconds in which the same text is not sent again.</summary>
    const double Silence = 60;

    readonly Dictionary<string, double> sent = [];

    [field: ThreadStatic] public static NetExceptionCollectorModule? instance { get => field.Alive(); private set; }

    /// <summary>Reports a fault, or something else that developers should hear of.</summary>
    public static void ColExc(string text) => instance?.SendException(text);

    public override void Init()
    {
        DLogModule.L(static () => "异常收集模块启动");
        instance = this;
        RegisterHandler<bool>(Msg.EXCEP_OPEN_DEBUG_VIEW, OnReceiveOpenDebugView);
    }

    public void SendException(string text)
    {
        text = text[..Math.Min(text.Length, Config_Common.MaxExceptionLength)];
        if (FriendServer.Current != null || PlayerData.Singleton.playerData is not { allow_excep_collect: true }
            || sent.TryGetValue(text, out var last) && Time.RealNow - last < Silence)
            return;
        foreach (var old in sent.Where(static old => Time.RealNow - old.Value >= Silence).ToArray())
            sent.Remove(old.Key);
        sent[text] = Time.RealNow;
        Send(Msg.EXCEP_SEND, text);
    }

    public static void OnReceiveOpenDebugView(bool open)
    {
        if (FriendServer.Current == null)
            DebugLogger.instance?.Switch(open);
    }
}

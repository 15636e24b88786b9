using Game.Account;
using Game.Battle.Peers;
using Game.Net;
using Game.Net.Despatch;
using Tests.Account;
using Tests.GameNet;
using Tests.Net;

namespace Tests.Battle;

/// <summary>A player who is logged in, and fights in a level. The game server says to him what the test wants it to.</summary>
sealed class ServedPlayer
{
    readonly MemoryClient client = new();
    readonly Entrance entrance = new();

    public ServedPlayer(string level)
    {
        new MemoryNet().Join();
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word", loginTimes: 2)["content"]!);
        PlayerData.Singleton.playerData!.e1_levels = "21000";
        Scene.Keep(Place(new("ClientNetwork")
        {
            new VNetworkManager { client = client, loginModule = entrance }, new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), entrance,
            new NetPlayerInfoModule(),
        }));
        Frames(2);
        LogIn();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone(level);
        Frames(4 * 50);
    }

    /// <summary>What the server has been asked, such as <c>1410{"0":1,"1":2}</c>.</summary>
    public IReadOnlyList<string> Asked => client.Line.Sent;

    public void LogIn() => entrance.LogIn();

    public void Hear(ushort message, string text) => client.Line.Receive(message, text);

    public void LoseLine()
    {
        if (VNetworkManager.IsConnected)
            client.Disconnect();
    }
}

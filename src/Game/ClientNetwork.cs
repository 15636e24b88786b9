using Game.Account;
using Game.Account.Channels;
using Game.Data.Tasks;
using Game.Net;
using Game.Net.Addresses;
using Game.Net.Clients;
using Game.Net.Despatch;
using Game.Net.Upkeep;
using Game.Net.Waiting;
using Game.Social;

namespace Game;

/// <summary>The game's side of the talk with the game server. It lives as long as the program. Modules of features come here too.</summary>
[Resource("System/ClientNetwork")]
sealed class ClientNetwork : Template
{
    static BuildSettings Settings => BuildSettings.Current;

    protected override SceneObject Build(string name)
    {
        var (client, login) = (Client(Settings.server), new NetPlayerLoginModule());
        var network = new SceneObject(name)
        {
            new VNetworkManager { client = client, loginModule = login }, // hears of everything from the first connection on
            new Actor { ActorName = name },
            client,
            new ClientMsgDespatcher(),
            new MsgDespatcherBinder(),
            new("log") { new DlogLevelSetter { logLevel = LogLevel.Module } },
            new("account") { login, new MsgNeedShowWaitingViewHelper(), new NetPlayerInfoModule(), new NetNoticeModule() },
            new("stores") { new NetOppoModule(), new NetVivoModule(), new NetXiaoMiModule(), new NetGarden233Module() },
            new("upkeep") { new NetHeartBeatModule(), new NetClientStateModule() },
            new("tables") { new NetTableSyncModule() },
            new("tasks") { new NetTaskModule() },
            Template.Draft("System/NetworkViews"),
        };
        if (Settings.gate.Length > 0)
            network.Add(new VNetGateAddressSetter { address = Settings.gate });
        if (Settings.basic_info.Length > 0)
            network.Add(new NetBasicInfoController { Host = Settings.basic_info });
        return network;
    }

    static BaseTcpClient Client(string server)
    {
        var (ip, port) = (STool.GetIP(server), STool.GetPort(server));
        return Settings.IsLocal
            ? new TcpClient { ip = ip, port = port, autoConnect = server.Length + Settings.gate.Length > 0 }
            : new TcpTlsClient { ip = ip, port = port, targetHost = Settings.server_name.Length > 0 ? Settings.server_name : ip };
    }
}

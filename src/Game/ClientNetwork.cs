using System.Reflection;
using Game.Account;
using Game.Net;
using Game.Net.Addresses;
using Game.Net.Clients;
using Game.Net.Despatch;

namespace Game;

/// <summary>The game's side of the talk with the game server. It lives as long as the program. The modules of all features come here by themselves.</summary>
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
            new("modules", out var modules) { login },
            Template.Draft("System/NetworkViews"),
        };
        foreach (var type in typeof(ClientNetwork).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(ClientModuleAttribute))))
            modules.Add((ClientMsgHandler)Activator.CreateInstance(type)!);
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

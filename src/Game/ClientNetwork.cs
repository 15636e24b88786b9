using System.Reflection;
using Game.Account;
using Game.Net;
using Game.Net.Addresses;
using Game.Net.Clients;
using Game.Net.Despatch;

namespace Game;

/// <summary>The game's side of the talk with the game server. It lives until the player goes to another server. The modules of all features come here by themselves.</summary>
[Resource("System/ClientNetwork")]
sealed class ClientNetwork : Template
{
    static BuildSettings Settings => BuildSettings.Current;

    /// <summary>One more player in the same program, whom nobody sees. He logs in by himself, and leaves the account of this device alone.</summary>
    public static SceneObject Stranger() => Build("stranger", isStranger: true);

    protected override SceneObject Build(string name)
    {
        var network = Build(name, isStranger: false);
        network.Add(new SceneObject("log") { new DlogLevelSetter { logLevel = LogLevel.Module } });
        network.Add(Template.Draft("System/NetworkViews"));
        return network;
    }

    static SceneObject Build(string name, bool isStranger)
    {
        var (friend, login) = (FriendServer.Current, new NetPlayerLoginModule { IsStranger = isStranger });
        var client = friend != null ? new TcpTlsClient { ip = friend.Host, port = friend.Port, seal = friend.Seal } : Client(Settings.server);
        var network = new SceneObject(name)
        {
            new VNetworkManager { client = client, loginModule = login, autoLoginAfterConnect = isStranger }, // hears of everything from the first connection on
            new Actor { ActorName = name },
            client,
            new ClientMsgDespatcher(),
            new MsgDespatcherBinder(),
            new("modules", out var modules) { login },
        };
        foreach (var type in typeof(ClientNetwork).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(ClientModuleAttribute))))
            modules.Add((ClientMsgHandler)Activator.CreateInstance(type)!);
        if (friend != null)
            return network;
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

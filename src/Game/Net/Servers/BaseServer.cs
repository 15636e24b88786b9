using System.Diagnostics.CodeAnalysis;
using Game.Net.Connections;

namespace Game.Net.Servers;

/// <summary>The other end of the game's connections. Whoever sets <see cref="msgHandler"/> hears what they say.</summary>
public abstract class BaseServer : ObjectInActor
{
    /// <summary>Where it listens. With 0 it takes a free port, and says here which.</summary>
    public int port { get; set; }

    /// <summary>Whether it listens from its start on, or waits for <see cref="StartListen"/>.</summary>
    public bool AutoStartServer { get; set; } = true;

    /// <summary>The <see cref="BaseConn.LongestMessage"/> of a new peer, until somebody knows him and allows him more.</summary>
    public int LongestGreeting { get; init; } = PacketParser.MAX_PACKET_SIZE;

    public Action<BaseConn, byte[]>? msgHandler { get; set; }

    /// <summary>Whether players can connect.</summary>
    public abstract bool IsListening { get; }

    /// <summary>Why it could not listen on its port, as a player would say it; null if it has not tried, or something else was wrong.</summary>
    public string? Obstacle { get; protected set; }

    public abstract void StartListen(int port);

    /// <summary>Finds a peer by its address.</summary>
    public abstract bool TryGetConn(string address, [NotNullWhen(true)] out BaseConn? conn);

    /// <summary>Adds everybody who is connected, by address.</summary>
    public abstract Dictionary<string, BaseConn> GetAllConn(Dictionary<string, BaseConn>? dic = null);

    /// <summary>A connection of this server has closed.</summary>
    public abstract void OnConnDisconnect(BaseConn conn);

    protected override void OnDestroy() => msgHandler = null;
}

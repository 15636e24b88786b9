using System.Net;
using Game.Data.Battles;
using GameServer.Accounts;

namespace GameServer;

/// <summary>Where a game server is to be found, and where it keeps its accounts.</summary>
public sealed record ServerSettings
{
    /// <summary>Its accounts and its own files. Only one server at a time can use it.</summary>
    public required string Folder { get; init; }

    /// <summary>Where it listens. Games from other machines need one that is not this machine's own.</summary>
    public string Address { get; init; } = $"{IPAddress.Loopback}";

    /// <summary>0 takes a free one.</summary>
    public int Port { get; init; }

    /// <summary>By which name or address others reach it, if it is another than this machine's own, as behind a router; or empty.</summary>
    public string Name { get; init; } = "";

    /// <summary>A PKCS #12 file, by which a server proves to games from other machines that it is the right one. Without one, it makes its own.</summary>
    public string Certificate { get; init; } = "";

    /// <summary>Opens <see cref="Certificate"/>.</summary>
    public string CertificatePassword { get; init; } = "";

    /// <summary>Lets players in from WeChat. Null if they do not come that way.</summary>
    public WeChat? WeChat { get; init; }

    /// <summary>Starts a battle, which tells its listener from then on. Null if this server has none.</summary>
    public Func<BattleOrder, IBattleListener, IBattleRoom>? StartBattle { get; init; }

    internal bool IsLocal => IPAddress.IsLoopback(IPAddress.Parse(Address));
}

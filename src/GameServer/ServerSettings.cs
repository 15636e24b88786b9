using System.Net;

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

    /// <summary>A PKCS #12 file, by which a server proves its name to games from other machines; empty if its folder says where it is.</summary>
    public string Certificate { get; init; } = "";

    /// <summary>Opens <see cref="Certificate"/>.</summary>
    public string CertificatePassword { get; init; } = "";

    internal bool IsLocal => IPAddress.IsLoopback(IPAddress.Parse(Address));
}

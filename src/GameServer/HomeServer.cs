using Game.Account;
using Game.Net.Clients;
using GameServer.Stores;

namespace GameServer;

/// <summary>
/// The server of a player who has no other. If he has two games open on his machine, both use that of the first; and when it closes, the other one
/// takes over.
/// </summary>
/// <param name="friends">How it lets in players from elsewhere, if he invites them. Null if he cannot.</param>
public sealed class HomeServer(ServerSettings settings, ServerSettings? friends = null) : IDisposable
{
    Server server = Server.Begin(settings);
    bool isMine;

    /// <summary>Tells the game of this thread where its server is. Waits until it listens.</summary>
    /// <exception cref="IOException">There can be none, because the disk is full or nothing may be written, or its data are damaged.</exception>
    public void Introduce()
    {
        Find();
        VNetworkManager.onDisconnected += TakeOver;
        FriendServer.Invite = () => isMine && friends != null ? server.Invite(friends) : null;
    }

    public void Dispose()
    {
        VNetworkManager.onDisconnected -= TakeOver;
        FriendServer.Invite = null;
        server.Dispose();
    }

    void Find()
    {
        try
        {
            (BuildSettings.Current.server, isMine) = (server.Address, true);
        }
        catch (FolderInUseException error)
        {
            Log.Info(error.Message);
            BuildSettings.Current.server = Server.FindIn(settings.Folder);
        }
    }

    /// <summary>The next try to connect goes there.</summary>
    void TakeOver()
    {
        if (isMine || FriendServer.Current != null)
            return;
        server.Dispose();
        server = Server.Begin(settings);
        try
        {
            Find();
        }
        catch (IOException error)
        {
            Log.Error(error.Message);
        }
        if (VNetworkManager.instance?.client is BaseTcpClient client)
            (client.ip, client.port) = (STool.GetIP(BuildSettings.Current.server), STool.GetPort(BuildSettings.Current.server));
    }
}

using Game.Net.Servers;
using GameServer;
using GameServer.Accounts;
using GameServer.Stores;

namespace Tests.GameServer;

/// <summary>A game server in the test's own application, so that the test can turn its clock.</summary>
sealed class Place
{
    TcpServer door = new();
    SceneObject server;

    public Place() => server = Open();

    public static string Accounts => Path.Combine(Application.Current.Folder, "accounts.db");

    public AccountRegister Register => server.Get<AccountRegister>();

    public Guest Enter() => new(door.port);

    /// <summary>Ends the server, and starts it anew with the same accounts.</summary>
    public void Restart()
    {
        server.DestroyNow();
        server = Open();
    }

    SceneObject Open()
    {
        Directory.CreateDirectory(Application.Current.Folder);
        door = new();
        var place = Server.Build(door, Database.Open(Accounts));
        Scene.Active.Add(place);
        return place;
    }
}

using Game.Net.Servers;
using GameServer;
using GameServer.Accounts;
using GameServer.Desks;
using GameServer.Stores;
using Tests.GameNet;

namespace Tests.GameServer;

/// <summary>A game server in the test's own application, so that the test can turn its clock.</summary>
sealed class Place
{
    readonly Type[] guests;
    TcpServer door = new();
    SceneObject server;

    /// <param name="guests">Desks of the test itself, beside the server's own.</param>
    public Place(params Type[] guests)
    {
        this.guests = guests;
        server = Open();
    }

    /// <summary>Runs one in a process of its own until somebody kills it. It says where it is.</summary>
    public static void Host(string folder)
    {
        using var application = new Application(typeof(Actor).Assembly) { Folder = folder, IsQuiet = true };
        var place = new Place(typeof(PaymentDesk));
        place.Get<MatchDesk>().StartBattle = static (order, listener) =>
        {
            var room = new TestRoom(order, listener, 2077);
            Application.Current.Post(room.PlayAll);
            return room;
        };
        Console.WriteLine(place.door.port);
        for (; ; application.Rest(10))
            application.Frame();
    }

    public static string Accounts => Path.Combine(Application.Current.Folder, "accounts.db");

    public AccountRegister Register => server.Get<AccountRegister>();

    /// <summary>A desk of the server.</summary>
    public T Get<T>() where T : Component => server.Get<T>();

    /// <inheritdoc cref="Visitor(int, string)"/>
    public Guest Enter(string from = "127.0.0.1") => new(door.port, from);

    /// <summary>Ends the server, and starts it anew with the same accounts.</summary>
    public void Restart()
    {
        End();
        server = Open();
    }

    /// <summary>Ends the server. Its file is free for somebody else.</summary>
    public void End() => server.DestroyNow();

    SceneObject Open()
    {
        Directory.CreateDirectory(Application.Current.Folder);
        door = new();
        var place = Server.Build(Database.Open(Accounts), door);
        foreach (var desk in guests)
            place.Add((Component)Activator.CreateInstance(desk)!);
        Server.Open(place);
        return place;
    }
}

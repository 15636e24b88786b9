using Game.Net;
using Game.Net.Connections;
using GameServer;
using Tests.GameNet;

namespace Tests.GameServer;

public class ServerTests
{
    static ServerSettings Settings => new() { Folder = Path.Combine(Application.Current.Folder, "server") };

    [GameTest]
    public void It_runs_by_itself_and_a_second_game_finds_it()
    {
        using (var server = Server.Start(Settings))
        {
            using var guest = new Guest(server.Port);
            Assert.That(guest.Register()["id"], Is.Not.Null);
            Assert.That(() => Server.Start(Settings), Throws.InstanceOf<IOException>().With.Message.Contains("Another game server"));
            Assert.That(Server.FindIn(Settings.Folder), Is.EqualTo(server.Address));
            Assert.That(() => Server.Start(Settings with { Folder = Settings.Folder + "2", Port = server.Port }), Throws.InstanceOf<IOException>().With.Message.Contains("cannot listen"));
        }
        Assert.That(Server.FindIn(Settings.Folder), Is.Empty);
    }

    /// <summary>He has opened two, and closes the first.</summary>
    [GameTest]
    public void A_player_s_second_game_goes_on_when_the_first_one_closes()
    {
        using var first = Server.Start(Settings);
        using var second = new HomeServer(Settings);
        second.Introduce();
        Assert.That(BuildSettings.Current.server, Is.EqualTo(first.Address));
        Scene.Keep(Template.Make("System/ClientNetwork"));
        Visitor.Until(static () => VNetworkManager.IsConnected, "the first server");
        first.Dispose();
        Visitor.Until(static () => !VNetworkManager.IsConnected, "its end");
        Visitor.Until(static () => VNetworkManager.IsConnected, "his own server");
        GameTestAttribute.Errors.RemoveAll(static error => error.Contains("ConnectionReset")); // if he was saying something just then
        Assert.That(Server.FindIn(Settings.Folder), Is.EqualTo(BuildSettings.Current.server));
        Scene.Find<Actor>()!.Object.DestroyNow(); // he leaves before the server does
    }

    [GameTest]
    public void Whatever_keeps_it_from_starting_is_told_in_the_same_way()
    {
        Directory.CreateDirectory(Path.Combine(Settings.Folder, "address.txt")); // where it wants to write a file
        Assert.That(() => Server.Start(Settings), Throws.InstanceOf<IOException>().With.Message.Contains("cannot start"));
        Assert.That(() => Server.Start(Settings with { Address = "nowhere" }), Throws.InstanceOf<IOException>());
        using var home = new HomeServer(Settings);
        Assert.That(home.Introduce, Throws.InstanceOf<IOException>(), "a player would wait for ever");
    }

    [GameTest, Platform("Linux")]
    public void It_ends_in_peace_although_somebody_has_cleared_its_folder_away()
    {
        var server = Server.Start(Settings);
        Directory.Delete(Settings.Folder, recursive: true);
        server.Dispose();
        Assert.That(Directory.Exists(Settings.Folder), Is.False);
    }

    [GameTest]
    public void Games_from_other_machines_come_by_TLS()
    {
        Directory.CreateDirectory(Application.Current.Folder);
        Certificates.Install();
        using var server = Server.Start(Settings with
        {
            Address = "0.0.0.0",
            Certificate = Path.Combine(Application.Current.Folder, "server.pfx"),
            CertificatePassword = "secret",
        });
        var (answer, network) = ("", new SceneObject("game") { new Actor().As(out var actor) });
        Place(network);
        var game = new TCPTlsConn { TargetHost = Certificates.Name, Authorities = [Certificates.Authority], onConnect = conn => conn.Send(3, new JsonValue()) };
        game.Init(actor, (_, data) => answer = System.Text.Encoding.UTF8.GetString(data.AsSpan(2)));
        game.Connect("127.0.0.1", server.Port);
        Visitor.Until(() => answer.Length > 0);
        Assert.That(Guest.Document(answer)["state"]!.ToString(), Is.EqualTo("success"));

        using var plain = new Guest(server.Port);
        plain.Send(3);
        Visitor.Until(() => plain.IsLeft, "the end of one who speaks openly");
    }
}

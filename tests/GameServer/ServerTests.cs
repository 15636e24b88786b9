/*
 * Starts real servers in a folder of the test and speaks to them over the network, as a player's
 * own game and games from elsewhere would. Settings gives the plain local server, and a test
 * changes it with "with" to open it to others, move its port or break its start. Server.Start
 * either returns a running server or throws an IOException, and a running one can be found through
 * its folder until it is disposed. Answers arrive on connections of their own, so tests wait with
 * Visitor.Until before they look.
 */
using Game.Net;
using Game.Net.Connections;
using GameServer;
using Tests.GameNet;

namespace Tests.GameServer;

public class ServerTests
{
    const string StoreLogin = """{"playerID":"otto"}""";

    /// <summary>
    /// Made anew at each call but always with the same folder, so two servers from it meet in one
    /// place, and a later one finds what an earlier one has kept.
    /// </summary>
    static ServerSettings Settings => new() { Folder = Path.Combine(Application.Current.Folder, "server") };

    [GameTest]
    public void It_runs_by_itself_and_a_second_game_finds_it()
    {
        // The block ends the server before the last check, which wants the folder to name no
        // address any more.
        using (var server = Server.Start(Settings))
        {
            using var guest = new Guest(server.Port);
            Assert.That(guest.Register()["id"], Is.Not.Null);
            Assert.That(() => Server.Start(Settings), Throws.InstanceOf<IOException>().With.Message.Contains("Another game server"));
            Assert.That(Server.FindIn(Settings.Folder), Is.EqualTo(server.Address));
            // Another folder gets past the check for a running server, so that only the port is in
            // the way.
            Assert.That(() => Server.Start(Settings with { Folder = Settings.Folder + "2", Port = server.Port }),
                Throws.InstanceOf<IOException>().With.Message.EqualTo($"The game server cannot listen on port {server.Port}: another program uses it."));
        }
        Assert.That(Server.FindIn(Settings.Folder), Is.Empty);
    }

    /// <summary>He has opened two, and closes the first.</summary>
    [GameTest]
    public void A_player_s_second_game_goes_on_when_the_first_one_closes()
    {
        using var first = Server.Start(Settings);
        using var second = new HomeServer(Settings);
        // The first server runs in the same folder, so the home server points the game there and
        // starts none of its own yet.
        second.Introduce();
        Assert.That(BuildSettings.Current.server, Is.EqualTo(first.Address));
        Scene.Keep(Template.Make("System/ClientNetwork"));
        Visitor.Until(static () => VNetworkManager.IsConnected, "the first server");
        first.Dispose();
        // The end has to be seen first. Otherwise the next wait would be over at once, with the
        // old connection still counted as the new one.
        Visitor.Until(static () => !VNetworkManager.IsConnected, "its end");
        Visitor.Until(static () => VNetworkManager.IsConnected, "his own server");
        GameTestAttribute.Errors.RemoveAll(static error => error.Contains("ConnectionReset")); // if he was saying something just then
        Assert.That(Server.FindIn(Settings.Folder), Is.EqualTo(BuildSettings.Current.server));
        Scene.Find<Actor>()!.Object.DestroyNow(); // he leaves before the server does
    }

    [GameTest]
    public void Whatever_keeps_it_from_starting_is_told_in_the_same_way()
    {
        // A folder in the place of the file makes writing fail, which stands for whatever else may
        // go wrong at the start.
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
        // Linux lets a folder go while its files are open. The server must then end without an
        // error and without making the folder again.
        Directory.Delete(Settings.Folder, recursive: true);
        server.Dispose();
        Assert.That(Directory.Exists(Settings.Folder), Is.False);
    }

    [GameTest]
    public void Who_plays_at_this_machine_is_in_a_store_whom_he_says_to_be()
    {
        using var server = Server.Start(Settings);
        using var guest = new Guest(server.Port);
        // The store is not asked on this machine: the playerID is taken as it comes, with code 0.
        // From elsewhere the same login gets 10 and no name.
        Assert.That(guest.Ask(Msg.CHANNEL_VIVO_PRE_VERIFY_ID, new JsonValue { ["0"] = StoreLogin }.ToJson()), Is.EqualTo("""{"0":0,"1":"otto"}"""));
    }

    [GameTest]
    public void A_stranger_fills_little_memory_and_a_player_may_say_more()
    {
        using var server = Server.Start(Settings);
        using var stranger = new Guest(server.Port);
        // Only these four bytes are sent. They announce 20,000 more, and the server ends the line
        // instead of waiting for them. Once registered, a player may send as many.
        stranger.SendBytes(BitConverter.GetBytes(20_000));
        Visitor.Until(() => stranger.IsLeft, "the end of the stranger");
        using var player = new Guest(server.Port);
        player.Register();
        player.Send(Msg.HEARTBEAT, new string(' ', 20_000));
        Assert.That(player.Read(Msg.HEARTBEAT), Is.Empty);
    }

    /// <summary>Strangers get in by the invitation alone, and it stays the same for ever.</summary>
    [GameTest]
    public void Whoever_invites_others_plays_on_with_his_own_account()
    {
        JsonValue account;
        using (var alone = Server.Start(Settings))
        {
            using var guest = new Guest(alone.Port);
            account = guest.Register();
            // A server for this machine alone has nobody to invite.
            Assert.That(alone.Invitation, Is.Null);
        }
        var open = Settings with { Address = "0.0.0.0", Name = "tom.example" };
        string invitation;
        using (var server = Server.Start(open))
        {
            invitation = server.Invitation!.Seal;
            Assert.That((server.Invitation.Host, server.Invitation.Port, Server.FindIn(Settings.Folder)), Is.EqualTo(("tom.example", server.Port, server.Address)));
            // He comes by the server's own address and not by the port of the invitation, which is
            // for strangers, and his account from before is still there.
            using var own = new Guest(STool.GetPort(server.Address));
            Assert.That(Guest.Part(own.LogIn(account), "player")["id"]!.Content, Is.EqualTo(account["id"]!.Content));
        }
        using var again = Server.Start(open);
        // The seal has to outlive the server, or invitations already handed out would no longer
        // fit.
        Assert.That(again.Invitation!.Seal, Is.EqualTo(invitation));
    }

    /// <summary>Behind a router, the server itself does not know by which address they come.</summary>
    [GameTest]
    [TestCase("", null), TestCase("tom.example", "tom.example"), TestCase("", null, true, Description = "he has begun alone")]
    public void Where_friends_find_the_server_they_find_its_battles(string name, string? expected, bool isInvitedLater = false)
    {
        var own = Machine.Address ?? "127.0.0.1";
        // Without a network the test is inconclusive and not failed.
        Assume.That(own, Is.Not.EqualTo("127.0.0.1"), "this machine has no network");
        var open = Settings with
        {
            Address = "0.0.0.0",
            Name = name,
            StartBattle = static (order, listener) =>
            {
                var room = new TestRoom(order, listener, 2077);
                // The opening is posted, so the server has its room in hand before that room
                // opens.
                Application.Current.Post(() => room.Open());
                return room;
            },
        };
        using var server = Server.Start(isInvitedLater ? Settings : open);
        // Who began alone has no invitation yet and opens the running server with Invite; the
        // other cases have had theirs since the start.
        var invitation = server.Invitation ?? server.Invite(open).GetAwaiter().GetResult();
        Place(new("game") { new Actor().As(out var actor) });
        var place = "";
        var conn = new TCPTlsConn { Seal = invitation.Seal, onConnect = static conn => conn.Send(Msg.REGISTER, new JsonValue()) };
        conn.Init(actor, (_, data) =>
        {
            // The first two bytes are the number of the message and the rest is its text. One
            // answer leads to the next: registering brings the login, the login asks for a battle,
            // and its answer holds the place.
            var message = BitConverter.ToUInt16(data);
            if (message == Msg.LOGIN)
                conn.Send(Msg.MATCH_TEAM_REQUEST_MATCH, new JsonValue { ["tank"] = 1 });
            else if (message == Msg.MATCH_TEAM_REQUEST_MATCH)
                place = System.Text.Encoding.UTF8.GetString(data.AsSpan(2));
        });
        conn.Connect(own, invitation.Port);
        Visitor.Until(() => place.Length > 0, "a battle");
        // With a name set, the battle is told by that name. Without one it is the address by which
        // the friend has come.
        Assert.That(place, Does.StartWith($$"""{"0":0,"1":"{{expected ?? own}}","2":2077,"""));
        conn.Dispose();
    }

    [GameTest]
    public void Games_from_other_machines_come_by_TLS()
    {
        Directory.CreateDirectory(Application.Current.Folder);
        // The server reads the certificate when it starts, so it has to be in the folder before.
        Certificates.Install();
        using var server = Server.Start(Settings with
        {
            Address = "0.0.0.0",
            Certificate = Path.Combine(Application.Current.Folder, "server.pfx"),
            CertificatePassword = "secret",
        });
        Place(new("game") { new Actor().As(out var actor) });
        var person = new JsonValue { ["social_type"] = 10, ["social_pw"] = "Ann" };
        var (answer, game) = ("", Call(conn => conn.Send(Msg.SOCIAL_LOGIN, person)));
        Visitor.Until(() => answer.Length > 0);
        Assert.That(Guest.Document(answer)["state"]!.ToString(), Is.EqualTo("success"));

        // Emptied before each request, or the wait would end at once with the answer from before.
        answer = "";
        game.Send(Msg.CHANNEL_VIVO_PRE_VERIFY_ID, StoreLogin);
        Visitor.Until(() => answer.Length > 0);
        Assert.That(answer, Is.EqualTo("""{"0":10,"1":""}"""), "nobody could tell who he is in a store");

        answer = "";
        // A second connection gives the same name, and being the first to use it does not help her
        // here.
        Call(conn => conn.Send(Msg.SOCIAL_LOGIN, person));
        Visitor.Until(() => answer.Length > 0);
        Assert.That(Guest.Document(answer)["state"]!.ToString(), Is.EqualTo("failed"), "her name alone opens her account to nobody");

        using var plain = new Guest(server.Port);
        // This guest speaks without TLS, so the server closes his line.
        plain.Send(3);
        Visitor.Until(() => plain.IsLeft, "the end of one who speaks openly");

        TCPTlsConn Call(Action<BaseConn> greet)
        {
            var conn = new TCPTlsConn { TargetHost = Certificates.Name, Authorities = [Certificates.Authority], onConnect = greet };
            conn.Init(actor, (_, data) =>
            {
                // Only the two answers that the test waits for are kept, so other messages cannot
                // end a wait too early.
                if (BitConverter.ToUInt16(data) is Msg.LOGIN or Msg.CHANNEL_VIVO_PRE_VERIFY_ID)
                    answer = System.Text.Encoding.UTF8.GetString(data.AsSpan(2));
            });
            conn.Connect("127.0.0.1", server.Port);
            return conn;
        }
    }
}

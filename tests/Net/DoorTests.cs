/*
 * Starts a real server on a free port of this machine and lets clients, forgers and silent guests
 * talk to it. Forger writes raw datagrams, and BadLine stands between a client and the server to
 * delay, lose, repeat or forge them. Serve comes first in most tests, since it settles the port
 * that the others need. As the sockets are real, Pass and Until go by the clock and keep frames
 * running meanwhile. The last test uses the simulated net of TestBattle instead.
 */
namespace Tests.Net;

/// <summary>Whom a battle lets in, over the loopback of this machine. Anybody can write a false address on a datagram.</summary>
public class DoorTests
{
    /// <summary>
    /// Kinds of datagrams, as they stand in the first byte.
    /// </summary>
    const byte Unreliable = 0, PeerNotFound = 15;

    [GameTest]
    public void Who_forges_an_address_brings_nobody_there_more_than_he_spends()
    {
        Serve("Tests/NetScene");
        // Makes the tank costly to send: if the server showed its objects to the forger, he would
        // get far more than he spent.
        Scene.Find<TestTank>()!.Map = new('x', 20_000);
        using var forger = new Forger(Network.Port);
        forger.Send(Forger.Wish());
        Pass(0.1, forger.Listen);
        // Claims to have come in without having used the answer to his wish, as somebody would who
        // can't read what goes to the false address.
        forger.ClaimToBeReady(scene: 1);
        Pass(2, forger.Listen);
        // Positive shows that the server did answer, so the limit isn't kept by mere silence.
        Assert.That(forger.BytesReceived, Is.Positive.And.LessThan(forger.BytesSent));
        Assert.That(Network.Clients, Is.Empty);
    }

    /// <summary>Or one forged datagram would have two servers talk to each other for ever.</summary>
    [GameTest]
    public void Answers_to_answers_come_to_an_end()
    {
        Serve();
        using var other = new Forger(Network.Port);
        other.Send([PeerNotFound, 1]);
        // One datagram of each kind from 0 to 18, filled with zeros to 50 bytes.
        for (byte kind = 0; kind <= 18; kind++)
            other.Send([kind, .. new byte[49]]);
        for (var round = 0; round < 4; round++)
        {
            Pass(0.1, other.Listen);
            Assert.That(other.BytesReceived, Is.LessThan(other.BytesSent));
            // Copied before the list is emptied, so each answer goes back exactly once.
            var answers = other.Received.ToArray();
            other.Received.Clear();
            foreach (var answer in answers)
                other.Send(answer);
        }
        Pass(0.1, other.Listen);
        // After four rounds of echoes the server has nothing more to say.
        Assert.That(other.Received, Is.Empty);
    }

    [GameTest]
    public void Neither_forged_wishes_nor_bad_lines_keep_six_friends_out()
    {
        Serve("Tests/NetScene");
        // Sixty wishes from three addresses, each from a socket of its own that closes at once, so
        // nobody takes the answers.
        foreach (var address in (string[])["127.0.0.2", "127.0.0.3", "127.0.0.4"])
            for (var i = 0; i < 20; i++)
                using (var forger = new Forger(Network.Port, address))
                    forger.Send(Forger.Wish());
        // The delays go from 20 to 70 ms, and each line adds up to half of its own: the last one
        // takes 70 to 105 ms. The delay is also the seed, so every line loses and repeats in its
        // own way.
        BadLine[] lines = [.. Enumerable.Range(0, 6).Select(static i => new BadLine(Network.Port, lossPercent: 20, delay: 20 + 10 * i) { RepeatPercent = 30 })];
        // The friends connect to the port of their line, not to that of the server.
        Peer[] friends = [.. lines.Select(static line => Join(line.Port))];
        Until(static () => Network.Clients.Count(static client => client.IsReady) == 6, "they are there", friends, lines);
        Until(() => friends.All(static friend => friend.Do(static () => Network.Objects.Count == 2)), "and see what is there", friends, lines);
        Assert.That(Network.Clients, Has.Count.EqualTo(6));
        End(friends, lines);
    }

    /// <summary>
    /// Each case is a function, called anew for every datagram, so the content may differ from one
    /// to the next.
    /// </summary>
    static IEnumerable<TestCaseData> Forgeries()
    {
        static TestCaseData Case(string name, Func<byte[]> forge) => new TestCaseData(forge).SetArgDisplayNames(name);
        yield return Case("he wants to come in", Forger.Wish);
        yield return Case("he knows nobody there", static () => [PeerNotFound, 1]);
        var (packer, attempt) = (new DatagramPacker(), 0);
        yield return Case("nonsense", () =>
        {
            packer.Clear();
            packer.Add([(byte)MessageKind.State]);
            // Puts 0 to 3 in the bits above the kind: the first byte is 0, 32, 64, 96 and then 0
            // again. Sixty forgeries use each number 15 times, so one of them has to match that of
            // the real line.
            return [(byte)(Unreliable + (attempt++ % 4 << 5)), .. packer.Packet]; // the library numbers the attempts to come in
        });
    }

    [GameTest]
    [TestCaseSource(nameof(Forgeries))]
    public void Nobody_loses_his_line_by_what_others_send_in_his_name(object forge)
    {
        Serve("Tests/NetScene");
        BadLine[] lines = [new(Network.Port, lossPercent: 0, delay: 0)];
        Peer[] clients = [Join(lines[0].Port)];
        // The line must know its client before Forge can send him anything.
        Until(static () => Network.Clients is [{ IsReady: true }], "he is there", clients, lines);
        var connection = Network.Clients[0];
        for (var i = 0; i < 60; i++)
            lines[0].Forge(((Func<byte[]>)forge)());
        // Writes straight to the socket of the client, from an address that isn't his server's.
        using var stranger = new Forger(lines[0].ClientPort);
        stranger.Send(Forger.Wish());
        Pass(0.5, stranger.Listen, () => Advance(clients, lines));
        // The same connection object, still open, shows that he wasn't thrown out and let in
        // again. The stranger gets no answer at all.
        Assert.That((Network.Clients.Single(), connection.IsOpen, stranger.BytesReceived), Is.EqualTo((connection, true, 0)));
        Assert.That(clients[0].Do(static () => Network.Role), Is.EqualTo(Role.Client));
        End(clients, lines);
    }

    [GameTest]
    public void Who_talks_to_a_server_that_has_begun_anew_hears_soon_that_his_line_is_gone()
    {
        var guest = new Silent(1);
        using var line = new UdpTransport(guest);
        var port = 0;
        using (var first = new UdpTransport(new Silent(1)))
        {
            // Port 0 lets the system choose; the number is kept for the second server.
            line.Connect("127.0.0.1", port = first.Listen(0, isPublic: false));
            Until(() => guest.IsIn, "he is in", first);
            first.Abandon();
        }
        using var second = new UdpTransport(new Silent(1));
        // The new server has to take the very same port, so that the datagrams of the guest reach
        // somebody who doesn't know him.
        Assert.That(second.Listen(port, isPublic: false), Is.EqualTo(port));
        Until(() => guest.End == Ending.Lost, "he is out", second);

        // Moves both ends by hand, as no frames do it here, and gives up after ten seconds.
        void Until(Func<bool> condition, string what, UdpTransport server)
        {
            for (var end = Environment.TickCount64 + 10_000; !condition(); Thread.Sleep(5))
            {
                Assert.That(Environment.TickCount64, Is.LessThan(end), what);
                server.Poll();
                line.Poll();
            }
        }
    }

    [GameTest]
    public void Another_version_of_the_game_hears_at_once_that_it_is_one([Values] bool isOther)
    {
        Serve();
        var guest = new Silent(Application.Current.Session.Protocol + (isOther ? 1u : 0));
        using var line = new UdpTransport(guest);
        line.Connect("127.0.0.1", Network.Port);
        Pass(1, line.Poll);
        // With another protocol number the guest is told the reason and no client is counted. With
        // the same number he is in, and his line hasn't ended.
        Assert.That((guest.End, Network.Clients.Count), Is.EqualTo(isOther ? (Ending.OtherVersion, 0) : ((Ending?)null, 1)));
    }

    [GameTest]
    public void Silent_lines_make_room_for_those_who_come_and_first_where_most_of_them_are()
    {
        using var battle = new TestBattle();
        battle.Net.Host = "far away";
        battle.Join();
        battle.Net.Host = "router";
        battle.Join();
        var (distant, fighting) = (Network.Clients[0], Network.Clients[1]);
        Network.SetPlayer(fighting, Template.Make("Tests/Light"));
        // With the two real clients these are 52 lines, of which 32 may stay. The distant one is
        // alone at his address, and the fighting one shares his with the silent but has a tank;
        // both are kept.
        for (var i = 0; i < 50; i++)
            battle.Net.Open(new Silent(Application.Current.Session.Protocol)).Connect("", Network.Port);
        battle.Frames(3);
        Assert.That(Network.Clients, Has.Count.EqualTo(32).And.Contains(distant).And.Contains(fighting));
        // The battle is full, so a silent line has to go for the newcomer.
        battle.Join();
        Assert.That(Network.Clients, Has.Count.EqualTo(32).And.Contains(distant).And.Contains(fighting));
    }

    /// <summary>
    /// Port 0 asks for a free one; after the start, Network.Port holds the real number.
    /// </summary>
    static void Serve(string? scene = null)
    {
        (Network.Port, Network.OnlineScene) = (0, scene);
        Network.StartServer();
        Frames(2);
    }

    static Peer Join(int port)
    {
        var client = new Peer();
        // Network is set inside Do, so the port belongs to this client and that of the server
        // stays as it is.
        client.Do(() =>
        {
            Network.Port = port;
            Network.StartClient();
        });
        return client;
    }

    /// <summary>
    /// Runs frames for a span of real time and calls the others after each.
    /// </summary>
    static void Pass(double seconds, params Action[] others)
    {
        for (var end = Environment.TickCount64 + seconds * 1000; Environment.TickCount64 < end; Thread.Sleep(2))
        {
            Frames();
            foreach (var other in others)
                other();
        }
    }

    /// <summary>
    /// Fails with the given words if the condition doesn't hold within twenty seconds.
    /// </summary>
    static void Until(Func<bool> condition, string what, Peer[] clients, BadLine[] lines)
    {
        for (var end = Environment.TickCount64 + 20_000; !condition(); Thread.Sleep(1))
        {
            Assert.That(Environment.TickCount64, Is.LessThan(end), what);
            Frames();
            Advance(clients, lines);
        }
    }

    /// <summary>
    /// The clients go first, so that the lines can pick up what they have just sent.
    /// </summary>
    static void Advance(Peer[] clients, BadLine[] lines)
    {
        foreach (var client in clients)
            client.Do(static () => Application.Current.Frame());
        foreach (var line in lines)
            line.Pump();
    }

    static void End(Peer[] clients, BadLine[] lines)
    {
        foreach (var client in clients)
            client.Dispose();
        foreach (var line in lines)
            line.Dispose();
    }
}

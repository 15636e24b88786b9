/*
 * Puts a client connection through failure, delay and cancellation, once as plain TCP and once
 * with TLS. Make gives it an actor and callbacks that note in heard what they are told; a test
 * then connects, waits with Visitor.Until and compares the notes. Where a peer is needed, a local
 * listener plays it.
 */
using System.Net;
using System.Net.Sockets;
using Game.Net.Connections;

namespace Tests.GameNet;

/// <summary>What a client goes through, with and without TLS.</summary>
[TestFixture(typeof(TCPConn)), TestFixture(typeof(TCPTlsConn))]
public class ConnectionTests<TConn> where TConn : BaseConn, new()
{
    readonly List<string> heard = [];

    /// <summary>
    /// The message callback takes notes too, so a stray message would upset the exact comparisons
    /// in the tests.
    /// </summary>
    TConn Make()
    {
        Place(new("network") { new Actor().As(out var actor) });
        var conn = new TConn { onConnect = _ => heard.Add("on"), onDisconnect = _ => heard.Add("off") };
        conn.Init(actor, (_, _) => heard.Add("message"));
        return conn;
    }

    [GameTest]
    [TestCase("127.0.0.1", 1)]
    [TestCase("::1", 1)]
    [TestCase("localhost", 1)]
    [TestCase("no-such-name.invalid", 1)]
    [TestCase("", 1)]
    [TestCase("127.0.0.1", 70000)]
    public void Who_cannot_be_reached_is_reported_once_and_never_before_the_call_returns(string ip, int port)
    {
        // Port 70000 exceeds 65535 and the empty name leads nowhere, yet Connect must neither
        // throw nor call back before it returns. The later Disconnect and three frames give a
        // second "off" its chance, and Single would throw on it.
        var conn = Make();
        conn.Connect(ip, port);
        Assert.That(heard, Is.Empty);
        Visitor.Until(() => heard.Count > 0);
        conn.Disconnect();
        Frames(3);
        Assert.That((heard.Single(), conn.IsWorking), Is.EqualTo(("off", false)));
    }

    /// <summary>As one over UDP, which has no such options: not all systems know each of them.</summary>
    [Test]
    public void A_line_without_comforts_is_a_line_all_the_same()
    {
        using var socket = new Socket(SocketType.Dgram, ProtocolType.Udp);
        Assert.That(() => Dialler.Tune(socket), Throws.Nothing);
    }

    [GameTest]
    public void A_peer_that_never_answers_is_given_up()
    {
        // With no backlog and one visitor already in the queue, the next attempt is meant to get
        // no answer, so that only Patience ends it.
        using var busy = Visitor.Listen(out var port, backlog: 0);
        using var first = new Visitor(port);
        var conn = Make();
        conn.Patience = TimeSpan.FromMilliseconds(100);
        conn.Connect("127.0.0.1", port);
        Visitor.Until(() => heard.Count > 0);
        Assert.That(heard, Is.EqualTo(new[] { "off" }));
    }

    [GameTest]
    public void A_name_server_that_never_answers_is_given_up_and_asked_again_next_time()
    {
        using var listener = Visitor.Listen(out var port);
        var conn = Make();
        (conn.Patience, conn.LookUp) = (TimeSpan.FromMilliseconds(100), static (_, _) => new TaskCompletionSource<IPAddress[]>().Task);
        // The task of this look-up never completes, so Patience alone ends the attempt. The
        // look-up set afterwards yields the loopback address, and the accepted peer proves that
        // the same connection can be used again.
        conn.Connect("game.example.org", port);
        Assert.That(heard, Is.Empty, "nobody waits for it");
        Visitor.Until(() => heard.Count > 0);
        Assert.That(heard, Is.EqualTo(new[] { "off" }));
        (conn.Patience, conn.LookUp) = (TimeSpan.FromSeconds(10), static (_, _) => Task.FromResult<IPAddress[]>([IPAddress.Loopback]));
        conn.Connect("game.example.org", port);
        using var peer = Visitor.Accept(listener);
        conn.Dispose();
    }

    [GameTest]
    public void An_attempt_that_was_called_off_is_never_heard_of_again()
    {
        using var listener = Visitor.Listen(out var port);
        var conn = Make();
        conn.Patience = TimeSpan.FromMilliseconds(300);
        conn.Connect("127.0.0.1", port);
        conn.Disconnect();
        using var peer = Visitor.Accept(listener);
        // Once the peer has left, the attempt is over on both sides, and a belated "on" would
        // stand in the notes.
        Visitor.Until(() => peer.IsLeft);
        Assert.That(heard, Is.EqualTo(new[] { "off" }));
    }

    [GameTest]
    public void One_that_is_disposed_stays_silent()
    {
        using var listener = Visitor.Listen(out var port);
        var conn = Make();
        conn.Patience = TimeSpan.FromMilliseconds(300);
        conn.Connect("127.0.0.1", port);
        conn.Dispose();
        using var peer = Visitor.Accept(listener);
        Visitor.Until(() => peer.IsLeft);
        // A second Dispose must neither throw nor report.
        conn.Dispose();
        Assert.That(heard, Is.Empty);
    }
}

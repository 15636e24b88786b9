/*
 * Lets the TLS server and client talk to each other within one process, and sends the server peers
 * that fail the handshake or break the format after it. Serve must come before Call, because the
 * client borrows the server's actor and port. Both ends report to the same heard list: numbers
 * with text are messages from either side, while "on" and "off" come from the client. The last
 * test leaves out Serve, as it wants the server to start with missing or broken certificate
 * settings.
 */
using System.Net.Security;
using System.Net.Sockets;
using System.Text;
using Game.Net.Connections;
using Game.Net.Servers;

namespace Tests.GameNet;

public class TlsTests
{
    readonly List<string> heard = [];
    TcpTlsServer server = null!;

    void Serve()
    {
        // Has to precede the placing, since the server loads its certificate when it starts and
        // does not listen without one.
        Certificates.Install();
        Place(new("server") { new Actor(), new TcpTlsServer { msgHandler = Hear }.As(out server) });
        Assert.That(server.IsListening);
    }

    void Hear(BaseConn conn, byte[] data) => heard.Add($"{BitConverter.ToUInt16(data)}{Encoding.UTF8.GetString(data, 2, data.Length - 2)}");

    /// <summary>
    /// The name is what the certificate must prove, independent of the address that is dialled. If
    /// isKnown is false the test's authority is not added, so even the right name is not enough.
    /// </summary>
    TCPTlsConn Call(string name = Certificates.Name, string ip = "127.0.0.1", bool isKnown = true)
    {
        var conn = new TCPTlsConn { TargetHost = name, onConnect = _ => heard.Add("on"), onDisconnect = _ => heard.Add("off") };
        if (isKnown)
            conn.Authorities = [Certificates.Authority];
        conn.Init(server.actor, Hear);
        conn.Connect(ip, server.port);
        return conn;
    }

    /// <summary>Also when an address list has led it there.</summary>
    [TestCase(Certificates.Name, "on")]
    [TestCase("another.example", "off")]
    [GameTest]
    public void The_game_s_own_client_wants_the_server_to_prove_its_name(string name, string expected)
    {
        Serve();
        // Does not connect by itself, so that the callbacks and the authority are in place before
        // the handshake.
        Place(new("network") { new Actor(), new Game.Net.Clients.TcpTlsClient { ip = "localhost", port = server.port, targetHost = name, autoConnect = false }.As(out var client) });
        (client.onConnect, client.onDisconnect) = (() => heard.Add("on"), () => heard.Add("off"));
        ((TCPTlsConn)client.conn).Authorities = [Certificates.Authority];
        client.Connect();
        Visitor.Until(() => heard.Count == 1);
        Assert.That(heard[0], Is.EqualTo(expected));
    }

    [GameTest]
    public void Messages_of_all_lengths_travel_both_ways_in_order()
    {
        Serve();
        var client = Call(ip: "localhost");
        // Sent while the handshake is still under way, so it must not turn up in the list below.
        client.Send(1);
        Visitor.Until(() => heard.Count > 0);
        // From 0 to 2 * 199 * 199 = 79202 characters, so that messages both share TLS records and
        // spread over several. The last has 300000 characters of three bytes each, 900002 bytes
        // with its number, where counting characters instead of bytes would show.
        var texts = Enumerable.Range(0, 200).Select(i => new string('x', i * i * 2)).Append(new('坦', 300_000)).ToArray();
        foreach (var text in texts)
            client.SendStr(7, text);
        Visitor.Until(() => heard.Count == 1 + texts.Length);
        Assert.That(heard, Is.EqualTo(texts.Select(text => $"7{text}").Prepend("on")), "what is sent before the connection stands is dropped");

        heard.Clear();
        server.DoActionToAllConn(conn =>
        {
            // Queued right before the end of the connection, and must reach the client before its
            // "off".
            conn.SendStr(4, "bye");
            conn.Disconnect();
        });
        Visitor.Until(() => heard.Count == 2);
        Assert.That(heard, Is.EqualTo(new[] { "4bye", "off" }), "a last word arrives");
    }

    [GameTest]
    public void What_was_under_way_to_one_server_never_reaches_the_next()
    {
        Serve();
        var client = Call();
        Visitor.Until(() => heard.Count == 1);
        for (var round = 0; round < 20; round++)
        {
            heard.Clear();
            // Half a megabyte is left under way when the client turns to a new connection. Remains
            // of it in the new stream would break the handshake or the message lengths, and
            // "2anew" would not be heard.
            for (var i = 0; i < 5; i++)
                client.SendStr(1, new('x', 100_000));
            client.Connect("127.0.0.1", server.port);
            // Searches the list instead of comparing it, as some of the long messages may rightly
            // have arrived over the old connection.
            Visitor.Until(() => heard.Contains("on"));
            client.SendStr(2, "anew");
            Visitor.Until(() => heard.Contains("2anew"));
        }
    }

    [GameTest, TestCase("other.example", true), TestCase("", true), TestCase(Certificates.Name, false)]
    public void Only_a_server_with_the_right_name_and_a_known_authority_is_trusted(string name, bool isKnown)
    {
        Serve();
        Call(name, isKnown: isKnown);
        Visitor.Until(() => heard.Count > 0);
        // The client hears of the end without having reported "on", so nothing can be sent to a
        // server that has proved nothing.
        Assert.That(heard, Is.EqualTo(new[] { "off" }));
        Visitor.Until(() => server.DicOnLinePool.Count == 0);
    }

    [GameTest]
    public void Who_knocks_and_says_nothing_or_nonsense_is_sent_away()
    {
        Serve();
        using (new Visitor(server.port))
            Visitor.Until(() => server.DicOnLinePool.Count == 1);
        // A peer counts as online before its handshake, so one who leaves without a word must be
        // cleared away too.
        Visitor.Until(() => server.DicOnLinePool.Count == 0);

        // Shortens the wait of the object just freed, which the next caller, the silent one, takes
        // over. The plain one has to go because its bytes are no handshake.
        server.reuseablePool[0].Patience = TimeSpan.FromMilliseconds(50);
        using var silent = new Visitor(server.port);
        using var plain = new Visitor(server.port);
        plain.SendHex("02000000 66C3 02000000 66C3");
        // The 60 is too early and is dropped, which is why "on" stays alone in the list. This is
        // also the one connection that remains.
        Call().Send(60);
        Visitor.Until(() => silent.IsLeft && plain.IsLeft && heard.Count > 0 && server.DicOnLinePool.Count == 1);
        Assert.That(heard, Is.EqualTo(new[] { "on" }));
    }

    [GameTest]
    public void A_bad_packet_ends_the_connection()
    {
        Serve();
        using var raw = new TcpClient("127.0.0.1", server.port);
        // Accepts whatever certificate is shown, because this test is about what follows the
        // handshake.
        using var stream = new SslStream(raw.GetStream(), false, (_, _, _, _) => true);
        // The handshake blocks its thread, so it runs aside while this one turns the frames.
        var calling = Task.Run(() => stream.AuthenticateAsClient(Certificates.Name));
        Visitor.Until(() => calling.IsCompletedSuccessfully);
        // A good message and a length of 0 in one write: the first is still delivered before the
        // second ends the connection.
        stream.Write(Convert.FromHexString("0200000066C3" + "00000000"));
        Visitor.Until(() => server.DicOnLinePool.Count == 0);
        AssertError("收到错误：ip: 127.0.0.1:", ": 0");
        Assert.That(heard, Is.EqualTo(new[] { "60" }));
    }

    /// <summary>
    /// Each case gets one step further than a missing file: a missing path, a missing password, a
    /// missing certificate, then text that is no JSON and a certificate that does not open.
    /// </summary>
    [GameTest]
    [TestCase(null, "证书配置文件未找到: Server/CertConfig.txt")]
    [TestCase("{}", "证书配置文件缺少 CertPath")]
    [TestCase("""{"CertPath":"x.pfx"}""", "证书配置文件缺少 CertPassword")]
    [TestCase("""{"CertPath":"x.pfx","CertPassword":"secret"}""", "证书文件未找到: x.pfx")]
    [TestCase("CertPath=x", "证书配置文件无法读取")]
    [TestCase("wrong password", "加载证书时发生异常: ")]
    public void A_server_without_certificate_says_what_is_missing(string? config, string problem)
    {
        // This value is a mark for the test and not a text to be written as configuration.
        if (config == "wrong password")
            Certificates.Install("wrong");
        else if (config != null)
            Certificates.Configure(config);
        Place(new("server") { new Actor(), new TcpTlsServer().As(out server) });
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(2));
        Assert.That(GameTestAttribute.Errors[0], Does.StartWith($"<color=red>server：{problem}"));
        Assert.That(GameTestAttribute.Errors[1], Does.Contain("server：SSL证书加载失败，服务器将无法启动！"));
        GameTestAttribute.Errors.Clear();
        // Starting by hand does not get round the missing certificate: it is refused with a
        // message of its own.
        server.StartListen(0);
        AssertError("server：无法启动 TcpTlsServer，证书 (ServerCertificate) 未加载！");
        Assert.That(server.IsListening, Is.False);
    }
}

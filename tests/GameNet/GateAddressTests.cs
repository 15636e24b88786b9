/*
 * Tests where the client gets its server's address, and the small web calls behind that. Begin
 * stores a list and an index in LocalDBCtrl and then places a TcpClient with a
 * VNetGateAddressSetter, which picks an address at the start and moves on at each break. Web
 * answers come from a TestServer with a fixed reply, whose Heard shows the request. Calls with
 * callbacks need Visitor.Until before their result can be checked.
 */
using Game.Net.Addresses;
using Game.Net.Clients;
using Tests.Web;

namespace Tests.GameNet;

public class GateAddressTests
{
    static TcpClient Begin(string cached, int index = 0, string gate = "http://127.0.0.1", int port = 1)
    {
        // The stored values must be there before the setter is placed, as it chooses the first
        // address from them. The client's own address remains if the list is empty.
        LocalDBCtrl.SetString("GateAddress", cached);
        LocalDBCtrl.SetInt("GateAddressIndex", index);
        Place(new("network")
        {
            new Actor(), new TcpClient { ip = "own", port = 7, autoConnect = false }.As(out var client), new VNetGateAddressSetter { address = gate, port = port },
        });
        return client;
    }

    /// <summary>
    /// An index past the end starts at the last entry, a negative one at the first, and a break at
    /// the last leads back to the first. An entry without a colon, such as "12", is read as a port
    /// with no name.
    /// </summary>
    [TestCase("", 0, "own:7", "own:7")]
    [TestCase("\r\n", 0, "own:7", "own:7")]
    [TestCase("a:1\r\nb:2\r\nc:3", 2, "c:3", "a:1")]
    [TestCase("\uFEFFa:1\r\nb:2\r\nc:3\r\n", 5, "c:3", "a:1")]
    [TestCase("a:1\r\nb:2", -3, "a:1", "b:2")]
    [TestCase("12", 0, ":12", ":12")]
    [GameTest]
    public void Each_break_leads_to_the_next_server(string cached, int index, string first, string next)
    {
        var client = Begin(cached, index);
        Assert.That($"{client.ip}:{client.port}", Is.EqualTo(first));
        Assert.That(LocalDBCtrl.GetString("GateAddress"), Is.EqualTo(cached.TrimStart('\uFEFF')));
        // Calling the delegate directly stands for a break, with no connection involved.
        client.onDisconnect!();
        Assert.That($"{client.ip}:{client.port}", Is.EqualTo(next));
        if (next == "a:1")
            Assert.That(LocalDBCtrl.GetInt("GateAddressIndex"), Is.Zero);
    }

    [GameTest]
    public void The_list_is_fetched_at_the_start_and_after_every_eighth_break()
    {
        // The length of 11 is made of three bytes for the byte order mark and eight for the list.
        using var gate = new TestServer("HTTP/1.1 200 OK\r\nContent-Length: 11\r\nConnection: close\r\n\r\n\uFEFFx:1\r\ny:2");
        var address = new Uri(gate.Address);
        var client = Begin("a:1", gate: "http://127.0.0.1", port: address.Port);
        Fetched();
        Assert.That(gate.Heard, Does.StartWith("POST /GateAddresses/ "));
        Assert.That(client.ip, Is.EqualTo("a"), "the list counts from the next break on");
        // The index goes from 0 to 1 at the first break, which means y in the new list, then back
        // to x; the seventh break is therefore at y again.
        for (var i = 0; i < 7; i++)
            client.onDisconnect!();
        Assert.That(client.ip, Is.EqualTo("y"));
        // Twenty frames without a stored list show that seven breaks cause no fetch. The eighth
        // does.
        Frames(20);
        Assert.That(LocalDBCtrl.GetString("GateAddress"), Is.Empty);
        client.onDisconnect!();
        Fetched();

        static void Fetched()
        {
            // Clearing the stored list after it has come makes the next fetch visible.
            Visitor.Until(() => LocalDBCtrl.GetString("GateAddress") == "x:1\r\ny:2", "the list");
            LocalDBCtrl.SetString("GateAddress", "");
        }
    }

    [GameTest]
    public void A_start_is_counted_and_the_answer_is_kept()
    {
        using var counter = new TestServer("HTTP/1.1 200 OK\r\nContent-Length: 24\r\nConnection: close\r\n\r\n{\"ip\":\"x.y\",\"port\":1034}");
        var isTold = false;
        // The listener is added before the controller is placed, so that it cannot miss the
        // answer.
        NetBasicInfoController.onGetBasicInfo += () => isTold = true;
        Place(new("info") { new NetBasicInfoController { Host = counter.Address.TrimEnd('/') } });
        Visitor.Until(() => isTold);
        Assert.That(counter.Heard, Does.StartWith($"GET /Func/BasicInfo.php?version={Application.Version}&channel=Test "));
        Assert.That((LocalDBCtrl.GetString("ip"), LocalDBCtrl.GetInt("port")), Is.EqualTo(("x.y", 1034)));
    }

    [GameTest]
    public void Texts_come_from_web_servers_by_call_back_or_while_one_waits()
    {
        using var good = new TestServer("HTTP/1.1 200 OK\r\nContent-Length: 5\r\nConnection: close\r\n\r\n\uFEFFhi");
        using var bad = new TestServer("HTTP/1.1 404 Not Found\r\nContent-Length: 2\r\nConnection: close\r\n\r\nno");
        var heard = new List<string>();
        VWeb.Get(good.Address, heard.Add, null);
        Visitor.Until(() => heard.Count == 1);
        VWeb.Get(bad.Address, null, heard.Add);
        // Each call waits for its own entry before the next one starts, which keeps the order of
        // heard fixed.
        Visitor.Until(() => heard.Count == 2);
        VWeb.Post(good.Address, new Dictionary<string, string> { ["a"] = "b c" }, heard.Add);
        Visitor.Until(() => heard.Count == 3);
        Assert.That(good.Heard, Does.EndWith("\r\n\r\na=b+c"));
        // Post has a single callback and gives it an empty text on failure, whereas Get tells its
        // second callback the status.
        VWeb.Post(bad.Address, [], heard.Add);
        Visitor.Until(() => heard.Count == 4);
        Assert.That(heard, Is.EqualTo(new[] { "hi", "404 Not Found", "hi", "" }));

        Assert.That(HttpHelper.PostHttp(good.Address, "{}", ["X-Key: 5"], "application/json"), Is.EqualTo("hi"));
        Assert.That(good.Heard, Does.Contain("X-Key: 5\r\n").And.Contain("Content-Type: application/json\r\n").And.EndWith("\r\n\r\n{}"));
        // GetHttp takes names and values in turn, unlike PostHttp with its "name: value" lines;
        // the odd one at the end does not stop the request.
        Assert.That(HttpHelper.GetHttp(good.Address, ["X-Key", "6", "odd"]), Is.EqualTo("hi"));
        Assert.That(good.Heard, Does.Contain("X-Key: 6\r\n"));
        // PostHttp puts a failure into its result, while GetHttp throws, so callers must handle
        // the two differently.
        Assert.That(HttpHelper.PostHttp(bad.Address, "", "text/plain"), Is.EqualTo("Error: NotFound - no"));
        Assert.That(() => HttpHelper.GetHttp(bad.Address), Throws.InstanceOf<HttpRequestException>());
    }
}

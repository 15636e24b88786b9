/*
 * Runs the load and web test tools against local servers. VBotManager gets its clients from a
 * factory that the test supplies, and the test watches logins, log lines and the stored account.
 * The two web testers send a request when placed, and the fake server replies with a prepared
 * answer. Visitor.Until lets time pass until a condition holds, because logins and answers arrive
 * later.
 */
using Game.Account;
using Game.DevTools.Load;
using Game.Net;
using GameServer;
using Tests.GameNet;
using Tests.Web;

namespace Tests.DevTools;

public sealed class LoadTests
{
    [GameTest]
    public void Clients_that_try_a_server_are_all_somebody_else_and_leave_the_player_s_account_alone()
    {
        using var server = Server.Start(new() { Folder = Path.Combine(Application.Current.Folder, "server") });
        BuildSettings.Current.server = server.Address;
        // This account stands for the real player's; the bots must neither log in with it nor
        // overwrite it.
        OwnAccount.Keep(7, "word");
        var (clients, visits, words) = (new List<SceneObject>(), new List<(int Client, int Player)>(), new List<string>());
        DLoger.onLog += (_, word) => words.Add(word);
        var bots = new VBotManager
        {
            maxCount = 3,
            Client = () =>
            {
                // The number is taken before the client joins the list, so it equals the client's
                // index there.
                var (client, number) = (ClientNetwork.Stranger(), clients.Count);
                // The player's id is read at the moment of login, so each visit pairs a client
                // with the player it became.
                client.FindBelow<NetPlayerLoginModule>()!.onLogin += _ => visits.Add((number, PlayerData.Singleton.GetInt(S.id)));
                clients.Add(client);
                return client;
            },
        };
        Scene.Active.Add(new SceneObject("load") { bots });
        Visitor.Until(() => bots.currentCount == 3, "all of them");
        Assert.That(visits.Select(static visit => visit.Player).Distinct().Count(), Is.EqualTo(3));
        Assert.That(words.Count(static word => word.Contains("建立3链接")), Is.EqualTo(1));

        var first = visits.First(static visit => visit.Client == 0);
        clients[0].Get<VNetworkManager>().TestDisconnect();
        // The count grows with each login, so it reaches 4 although maxCount is 3: the fourth
        // login is client 0 coming back.
        Visitor.Until(() => bots.currentCount == 4, "his return");
        Assert.That((visits[3], OwnAccount.Find()), Is.EqualTo((first, (7, "word"))), "who comes back is still the same");
        foreach (var client in clients)
            client.DestroyNow(); // they leave before the server does
    }

    [GameTest]
    [TestCase("200 OK", "success", "Test True, Detail True"), TestCase("200 OK", "\uFEFFsuccess", "Test True, Detail True")]
    [TestCase("200 OK", "success!", "Test False, Detail False"), TestCase("500 Oh", "success", "Test 500 Oh")]
    public void Who_asks_for_the_game_server_s_address_logs_whether_the_answer_is_right(string status, string answer, string logged)
    {
        // The answer has no length header, so closing the connection marks its end.
        using var server = new TestServer($"HTTP/1.1 {status}\r\nConnection: close\r\n\r\n{answer}");
        var lines = new List<string>();
        DLoger.onLog += (level, line) => lines.Add($"{level} {line}");
        Place(new("tester") { new WebPostTester { url = server.Address } });
        // A finished answer logs two lines, an error status one, so the expected text tells how
        // many to wait for.
        Visitor.Until(() => lines.Count == logged.Split(", ").Length, "the answer");
        // A byte order mark before "success" is tolerated, but any other extra character makes the
        // answer wrong.
        Assert.That(string.Join(", ", lines), Is.EqualTo(logged));
    }

    [GameTest]
    public void What_proves_a_login_is_sent_and_never_logged()
    {
        using var server = new TestServer("HTTP/1.1 200 OK\r\nConnection: close\r\n\r\nwelcome");
        var lines = new List<string>();
        DLoger.onLog += (_, line) => lines.Add(line);
        Place(new("tester") { new HttpsLoginVerifyTest { url = server.Address, appId = "1", session = "secret", uid = "2", signature = "seal" } });
        Visitor.Until(() => lines.Contains("welcome"), "the answer");
        Assert.That(server.Heard, Does.EndWith("appId=1&session=secret&uid=2&signature=seal"));
        // The log may hold the names of the fields and the server's answer. EquivalentTo ignores
        // the order but fails on any further line, so a logged value would be noticed.
        Assert.That(lines, Is.EquivalentTo(new[] { "welcome", "formData:appId,session,uid,signature" }));
    }
}

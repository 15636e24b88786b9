/*
 * Checks what the server tells players unasked: the notice from notice.txt, and what is typed into
 * its terminal. The client sends the hash of the notice it knows, and gets the text only if that
 * differs.
 */
using GameServer.Desks;
using Tests.GameNet;

namespace Tests.GameServer;

public class NoticeTests
{
    const int Notice = 600, Push = 610, Question = 620;

    [GameTest]
    public void Each_player_gets_the_notice_once()
    {
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        // The hash of this text stands for a client that has no notice yet.
        Assert.That(Ask("当前公告为空"), Is.Empty, "there is none");
        File.WriteAllText(Path.Combine(Application.Current.Folder, "notice.txt"), "A new tank <b>rolls</b> in.\n");
        Assert.That(Ask("当前公告为空"), Is.EqualTo(new[] { """600 {"0":"A new tank <b>rolls</b> in."}""" }));
        Assert.That(Ask("A new tank <b>rolls</b> in."), Is.Empty);

        List<string> Ask(string known)
        {
            guest.Send(Notice, new JsonValue { ["0"] = STool.GetMD5(known) }.ToJson());
            // A notice that is already known gets no reply at all, so a second question follows:
            // once it is answered, whatever the first one caused has arrived.
            guest.Ask(Question);
            return guest.Pushes;
        }
    }

    [GameTest]
    public void What_is_typed_into_the_server_reaches_the_players()
    {
        var place = new Place();
        using var guest = place.Enter();
        var account = guest.Register();
        var (id, terminal) = (account["id"], place.Register.Object.Get<TerminalDesk>());
        terminal.Do("say  Back in 5 minutes ");
        Assert.That(guest.Read(Push), Is.EqualTo("""{"0":"Back in 5 minutes"}"""));
        terminal.Do($"admin {id}");
        Assert.That(guest.Read(3009), Is.EqualTo($$"""{"0":{{id}},"1":true}"""));
        guest.Dispose();
        // The server learns of the closed line only later, and "admin" works only for players who
        // are online, while "reply" waits for the next login.
        Visitor.Until(() => place.Register.Online.Count == 0);
        Assert.That(terminal.Do($"admin {id}"), Does.Contain("is not here"));
        terminal.Do($"reply {id} Thank you, it is mended.");
        using var back = place.Enter();
        Assert.That(Guest.Part(back.LogIn(account), "player")["feed_back_reply"]!.ToString(), Is.EqualTo("Thank you, it is mended."));
        foreach (var nonsense in new[] { "", "say", "reply 5", "reply x y", "admin 5", "dance" })
            Assert.That(terminal.Do(nonsense), Does.StartWith("say TEXT").Or.Contain("player 5"));
    }
}

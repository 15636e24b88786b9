/*
 * Sends comments as the game does and checks the answer, what the others read and what is kept for
 * those who come later. A comment goes out with message 400, reaches everybody as a push 401, and
 * message 410 asks for the last ones. The tests also write to the comment store and to the
 * player's counters directly, to reach a limit without sending everything before it.
 */
namespace Tests.GameServer;

public class CommentTests
{
    const int Say = 400, Broadcast = 401, Last = 410, Question = 620;

    /// <summary>
    /// The inner record travels as text within the outer one, so whoever reads it has to parse
    /// twice.
    /// </summary>
    static string Comment(int type, string content, int id = 0) => new JsonValue
    {
        ["0"] = new JsonValue { ["barrageType"] = type, ["content"] = content, ["id"] = id }.ToJson(),
    }.ToJson();

    [GameTest]
    public void All_who_are_there_read_it_and_who_comes_later_too()
    {
        var place = new Place();
        var (ann, bob) = (place.Enter(), place.Enter());
        var (annId, bobId) = ((int)ann.Register()["id"]!.Content!, (int)bob.Register()["id"]!.Content!);
        Assert.That(ann.Ask(Last), Is.EqualTo("""{"0":"[]"}"""));
        // Tags count as characters like all others: even without the space in front there are 21,
        // and that is too many.
        Assert.That(ann.Ask(Say, Comment(1, " <color=red>Hi</color>", id: bobId)), Does.StartWith("""{"0":10"""), "22 characters");
        Assert.That(ann.Ask(Say, Comment(1, " Hello <3 ", id: bobId)), Is.EqualTo("""{"0":0,"1":""}"""));
        // She has sent type 1 and Bob's id. The server puts in her own id, and type 0 in the copy
        // that goes to herself.
        Assert.That(ann.Read(Broadcast), Is.EqualTo(Comment(0, "Hello <3", annId)), "she finds her own words by their frame");
        Assert.That(bob.Read(Broadcast), Is.EqualTo(Comment(1, "Hello <3", annId)), "nobody speaks for others");

        // Written straight into the store, where the daily limit does not stop them. With "Hello
        // <3" there are now 31, and only the newest 30 may come back, oldest first.
        for (var i = 0; i < 30; i++)
            place.Register.Do(() => place.Register.StoreOf<global::GameServer.Stores.CommentStore>().Add(annId, $"{i}"));
        place.Restart();
        using var late = place.Enter();
        late.Register();
        var last = JsonValue.Parse(JsonValue.Parse(late.Ask(Last))["0"]!.ToString());
        Assert.That(last.Items.Select(static said => said["content"]!.ToString()), Is.EqualTo(Enumerable.Range(0, 30).Select(static i => $"{i}")));
    }

    [GameTest]
    public void However_many_listen_somebody_else_is_served_in_between()
    {
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        var told = 0;
        place.Register.Do(() =>
        {
            // Each call only puts a message in the queue. The function runs when the message is
            // made for a listener, so told shows how far the server has come.
            for (var word = 0; word < 1000; word++)
                place.Register.TellAll(Broadcast, listener => ++told);
        });
        while (told == 0)
            Frames();
        Assert.That(told, Is.LessThan(1000), "after a part of them, the server looks who else wants something");
        // Gets its answer while many of the 1000 messages are still waiting; those that came
        // before it are among the pushes, and the loop below reads the others.
        guest.Ask(60);
        var heard = guest.Pushes.ConvertAll(static push => push.Split(' ')[1]);
        while (heard.Count < 1000)
            heard.Add(guest.Read(Broadcast));
        Assert.That(heard, Is.EqualTo(Enumerable.Range(1, 1000).Select(static word => $$"""{"0":{{word}}}""")), "all of it, in its order");
    }

    /// <summary>
    /// Code 1 stands for a type that nobody may send, 10 for a text that is too long, 12 for
    /// blanks, line breaks and signs that turn the direction of writing, and 13 for type 2 without
    /// a card. None of them may touch the counter.
    /// </summary>
    [GameTest]
    [TestCase(0, "Hello", 1)]
    [TestCase(3, "Hello", 1)]
    [TestCase(1, "123456789012345678901", 10)]
    [TestCase(1, "煞笔x", 11)]
    [TestCase(1, "turned \u202e round", 12)]
    [TestCase(1, "two\nlines", 12)]
    [TestCase(1, "  ", 12)]
    [TestCase(2, "Hello", 13)]
    public void What_cannot_be_said_costs_nothing_and_nobody_reads_it(int type, string content, int code)
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        Assert.That(JsonValue.Parse(guest.Ask(Say, Comment(type, content)))["0"]!.Content, Is.EqualTo(code));
        Assert.That((guest.Pushes.Count, player.MainData!.bullet_one_text_count), Is.EqualTo((0, 0)));
        Assert.That(guest.Ask(Last), Is.EqualTo("""{"0":"[]"}"""));
    }

    [GameTest]
    public void So_many_a_day_are_free_and_a_card_fills_the_screens_once()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        (player.MainData!.bullet_one_text_count, player.MainData.bullet_fs_text_count) = (TableReader.DefaultConfig.bullet_text_one_max_limit - 1, 1);
        // One free comment is left, so the first of type 1 passes and the second gets 14. Type 2
        // still passes then, as it takes the card instead; without a card the next one gets 13.
        foreach (var (type, code) in new[] { (1, 0), (1, 14), (2, 0), (2, 13) })
            Assert.That(JsonValue.Parse(guest.Ask(Say, Comment(type, "Hello")))["0"]!.Content, Is.EqualTo(code));
        guest.Ask(Question);
        Assert.That((player.MainData.bullet_one_text_count, player.MainData.bullet_fs_text_count), Is.EqualTo((TableReader.DefaultConfig.bullet_text_one_max_limit, 0)));
    }
}

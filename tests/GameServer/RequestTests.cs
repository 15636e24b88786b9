/*
 * Sends the server nonsense, floods, silence and broken packets, and checks that it answers or
 * shows out the one who sent them while others are still served. Guests of a Place do the talking:
 * Ask waits for the answer, Send does not, and SendBytes goes beneath the message format. Server
 * errors gather in the shared GameTestAttribute.Errors, so tests that provoke them must check or
 * clear them before they end. Time passes for the limits only where a test runs frames.
 */
using Game.Net;
using Tests.GameNet;

namespace Tests.GameServer;

public class RequestTests
{
    static readonly ushort[] Awaited = [.. Msg.ControlledByUser.Order()];

    [GameTest]
    public void Whatever_a_player_waits_for_is_answered([Values] bool isLoggedIn, [Values("", """{"0":"{}"}""", "nonsense")] string body)
    {
        var place = new Place();
        // A message added to the set fails here until the number is raised, so nobody forgets that
        // it needs an answer.
        Assert.That(Awaited, Has.Length.EqualTo(70));
        // 70 messages in chunks of 15 make five guests, the last with 10.
        foreach (var messages in Awaited.Chunk(15)) // more nonsense of one player is an attack
        {
            using var guest = place.Enter();
            if (isLoggedIn)
                guest.Register();
            foreach (var message in messages)
                guest.Send(message, body);
            var open = messages.ToHashSet();
            while (open.Count > 0) // what changes something is answered when it is on disk, and so perhaps after later questions
            {
                // Read waits for one number, and answers that arrive meanwhile land in Pushes,
                // where the number stands before the first blank. They are struck off too, or the
                // loop would wait for them a second time.
                var message = open.Max();
                guest.Read(message);
                open.Remove(message);
                open.ExceptWith(guest.Pushes.Select(static push => ushort.Parse(push.Split(' ')[0])));
            }
        }
        GameTestAttribute.Errors.Clear(); // nonsense is logged
    }

    /// <summary>What makes no sense is found out, and said in a word, before anything acts on it.</summary>
    /// <param name="argument">Stands in all places of each message.</param>
    [GameTest]
    public void No_nonsense_upsets_the_server([Values("5", "-1", "null", "true", "1e300", "2147483647", "\"\"", "\"5\"", "\"null\"", "\"[]\"", "\"[null]\"",
        """ "{\"0\":null,\"id\":[],\"type\":{},\"content\":5,\"tank\":99999999,\"shell\":-1}" """,
        """ "{\"dicMaps\":null,\"content\":null,\"extraInfo\":null}" """, """ "{\"dicMaps\":{\"1\":null}}" """)] string argument)
    {
        var place = new BattlePlace().Place;
        // Reflection finds the constants of Msg, so a new one is tried without a change here. The
        // heartbeat is left out because it marks the end of each chunk below.
        var all = typeof(Msg).GetFields().Where(static field => field.IsLiteral).Select(static field => (ushort)field.GetRawConstantValue()!).Distinct().Except([Msg.HEARTBEAT]);
        foreach (var messages in all.Chunk(12))
        {
            using var guest = place.Enter();
            guest.Register();
            foreach (var message in messages)
                guest.Send(message, $$"""{"0":{{argument}},"1":{{argument}},"2":{{argument}},"3":{{argument}}}""");
            Application.Current.Frame(1);
            guest.Ask(Msg.HEARTBEAT); // all that came before has been heard
        }
        // Errors with the Chinese word for "message" are let through; another kind means that the
        // nonsense got further than it should.
        Assert.That(GameTestAttribute.Errors.Where(static error => !error.Contains("消息")), Is.Empty);
        GameTestAttribute.Errors.Clear();
    }

    /// <summary>Or else he waits for 7 seconds, and his game gives up the connection.</summary>
    [GameTest]
    public void A_login_that_makes_no_sense_is_refused([Values(1, 3, 21, 26)] int message)
    {
        using var guest = new Place().Enter();
        // Message 26 is answered under its own number, the other three under 1.
        Assert.That(Guest.Document(guest.Ask(message, "nonsense", answer: message == 26 ? 26 : 1))["state"]!.ToString(), Is.EqualTo("failed"));
        GameTestAttribute.Errors.Clear(); // nonsense is logged
    }

    [GameTest]
    public void Nobody_may_ask_for_too_much()
    {
        var place = new Place();
        using var greedy = place.Enter();
        greedy.Register();
        for (var i = 0; i < 6; i++)
            greedy.Send(60);
        // The sixth heartbeat gets no answer and neither does this question, only the code 10;
        // after one second in frames the next heartbeat is answered again.
        Assert.That(greedy.Ask(2803), Is.EqualTo("""{"0":10}"""));
        Assert.That(greedy.Pushes, Has.Count.EqualTo(5), "heartbeats of one second");
        Application.Current.Frame(1);
        Assert.That(greedy.Ask(60), Is.Empty);

        using var modest = place.Enter();
        for (var i = 0; i < 400; i++)
            greedy.Send(60);
        GameNet.Visitor.Until(() => greedy.IsLeft);
        Assert.That(modest.Ask(60), Is.Empty);
        AssertError("过于频繁");
    }

    /// <summary>He gets the same connection.</summary>
    [GameTest]
    public void Who_comes_after_a_flood_does_not_pay_for_it()
    {
        var place = new Place();
        using (var greedy = place.Enter())
        {
            greedy.SendBytes([.. Enumerable.Repeat<byte[]>([2, 0, 0, 0, 0x66, 0xC3], 1000).SelectMany(beat => beat)]);
            Visitor.Until(() => greedy.IsLeft);
        }
        AssertError("过于频繁");
        using var next = place.Enter();
        Assert.That(next.Register()["id"], Is.Not.Null);
    }

    [GameTest]
    public void Who_has_gone_without_a_word_is_missed()
    {
        var place = new Place();
        using var silent = place.Enter();
        using var lively = place.Enter();
        silent.Register();
        lively.Register();
        for (var minute = 0; minute < 5; minute++)
        {
            // 601 frames of 0.1 seconds are just over a minute. The lively one speaks once in each
            // of the five rounds, the silent one not at all.
            for (var i = 0; i < 601; i++)
                Application.Current.Frame(0.1f);
            lively.Ask(60);
        }
        Assert.That(silent.IsLeft);
        Assert.That(lively.IsLeft, Is.False);
        Assert.That(place.Register.Online, Has.Count.EqualTo(1));
    }

    /// <summary>All others would wait while the server reads it. The longest map arrives, also if it is full of words.</summary>
    [GameTest]
    public void Nobody_says_more_than_a_map_takes()
    {
        var place = new Place();
        using var guest = place.Enter();
        guest.Register();
        // A quote takes two characters in JSON, so 60,000 of them make about 120,000, which is
        // still below the limit.
        Assert.That(guest.Ask(2207, new JsonValue { ["0"] = 1000, ["1"] = new string('"', 60_000) }.ToJson()), Is.EqualTo("""{"0":1}"""));
        // The four bytes are a length with the low byte first: 1 + 2 * 65536 = 131073. It is
        // refused before a body has come.
        guest.SendBytes(1, 0, 2, 0);
        Visitor.Until(() => guest.IsLeft);
        AssertError("131073");
    }

    /// <summary>
    /// The first four bytes are the length: 0, 1, 2147483647, -1 if read as signed, and 3 with only
    /// two bytes behind it.
    /// </summary>
    [GameTest, TestCase("00000000"), TestCase("01000000 00"), TestCase("FFFFFF7F 0000"), TestCase("FFFFFFFF"), TestCase("03000000 5BC3", /* the rest may come yet */ false)]
    public void Who_does_harm_harms_only_himself(string bytes, bool isShownOut = true)
    {
        var place = new Place();
        using var guest = place.Enter();
        using var vandal = place.Enter();
        guest.Register();
        vandal.SendBytes(Convert.FromHexString(bytes.Replace(" ", "")));
        Assert.That(guest.Ask(2801, """{"0":1}"""), Is.EqualTo("""{"0":0}"""));
        // An unfinished message is no error and closes nothing, so there is nothing to wait for.
        if (!isShownOut)
            return;
        // Both must have happened before the errors are cleared, or a late one would be left for
        // the next test.
        Visitor.Until(() => GameTestAttribute.Errors.Count > 0 && vandal.IsLeft, "the way out");
        GameTestAttribute.Errors.Clear();
    }
}

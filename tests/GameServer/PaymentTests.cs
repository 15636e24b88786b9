/*
 * Tests that changes to players' goods are whole: they are made, told and saved together, or not
 * at all. Most tests bring the PaymentDesk into a Place, send its messages as a guest, and then
 * look at the pushes, at the player in memory, or at the store after a restart. The rest call Give
 * and Take on the player directly.
 */
namespace Tests.GameServer;

/// <summary>What belongs to players is never lost, doubled or half done.</summary>
public class PaymentTests
{
    const string Yes = """{"0":0}""", No = """{"0":10}""";

    static int IdOf(JsonValue account) => (int)account["id"]!.Content!;

    static string Payment(int friend, int coins, bool fails = false) => $$"""{"0":{{friend}},"1":{{coins}},"2":"for you","3":{{(fails ? "true" : "false")}}}""";

    [GameTest]
    public void Nobody_has_debts()
    {
        var place = new Place(typeof(PaymentDesk));
        using var guest = place.Enter();
        var account = guest.Register();
        // The 1000 coins he starts with cover two payments of 500. The third is refused and leaves
        // him at zero, not below.
        Assert.That(Enumerable.Range(0, 3).Select(_ => guest.Ask(PaymentDesk.Spend, """{"0":500}""")), Is.EqualTo(new[] { Yes, Yes, No }));
        place.Restart();
        using var again = place.Enter();
        Assert.That(Guest.Part(again.LogIn(account), "player")["coin"]!.Content, Is.Zero);
    }

    [GameTest]
    public void Whatever_is_given_can_be_taken_again_and_no_more_than_that()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[IdOf(guest.Register())];
        foreach (var (kind, content) in new[] { ("currency", "cube"), ("gift_box", "royal_gift_box"), ("shell", "HE"), ("tank_component", "E5"), ("token", "1001"), ("blueprint", "200000") })
        {
            Assert.That(player.Take(kind, content), Is.False, $"no {content} yet");
            player.Give(kind, content, 5);
            // Starting from 5: six are too many and take nothing, none is always possible, four
            // leave one, two are then too many, one empties it, and the last call, which takes one
            // by default, finds nothing.
            Assert.That((player.Take(kind, content, 6), player.Take(kind, content, 0), player.Take(kind, content, 4), player.Take(kind, content, 2),
                player.Take(kind, content, 1), player.Take(kind, content)),
                Is.EqualTo((false, true, true, false, true, false)), content);
            Assert.That(() => player.Take(kind, content, -1), Throws.InstanceOf<ArgumentException>(), "nobody is paid by paying");
        }
        player.MainData!.coin = 100;
        // The coins would suffice but there is no cube, so the coins must stay too.
        Assert.That((player.Take(("currency", "coin", 100), ("currency", "cube", 1)), player.MainData.coin), Is.EqualTo((false, 100)), "a price is paid as a whole");
        Assert.That(() => player.Take("tank", "E1"), Throws.ArgumentException);
    }

    [GameTest]
    public void What_concerns_two_players_happens_to_both_or_to_none([Values] bool fails, [Values] bool isFriendHere)
    {
        var place = new Place(typeof(PaymentDesk));
        using var ann = place.Enter();
        using var bob = place.Enter();
        var (a, b) = (IdOf(ann.Register()), IdOf(bob.Register()));
        // In this case Bob's account is not online when he is paid, though his line still answers.
        // His coins can then be checked only in the store.
        if (!isFriendHere)
            bob.Send(2, """{"0":"{}"}""");
        // Waits for an answer, so that what was sent before has been dealt with when Ann pays.
        bob.Ask(2803);

        ann.Send(PaymentDesk.Send, Payment(b, 300, fails));
        ann.Ask(2803);
        // The new sum of coins arrives before the answer. A failure sends neither, not even a
        // refusal.
        Assert.That(ann.Pushes, Is.EqualTo(fails ? [] : new[] { """50 {"0":"{\"coin\":700}"}""", $"{PaymentDesk.Send} {Yes}" }));
        if (isFriendHere)
        {
            bob.Ask(2803);
            Assert.That(bob.Pushes, Is.EqualTo(fails ? [] : new[] { """50 {"0":"{\"coin\":1300}"}""", PaymentDesk.Word + """ {"0":"for you"}""" }));
        }
        ann.Send(PaymentDesk.Send, Payment(b, 10)); // what has failed does not come back with the next one
        ann.Ask(2803);
        place.Restart();
        // Without a failure 300 and 10 have moved, which leaves 690 and 1310; with one, only the
        // later 10, which leaves 990 and 1010.
        Assert.That(new[] { a, b }.Select(id => place.Register.Store.Find(id)!.Data["coin"]!.Content), Is.EqualTo(fails ? new[] { 990, 1010 } : [690, 1310]));
        if (fails)
            AssertError("at the last moment");
    }

    [GameTest]
    public void Whoever_leaves_can_still_be_asked_who_he_was()
    {
        var place = new Place(typeof(PaymentDesk));
        var heard = new List<string>();
        place.Register.Entered += player => heard.Add($"{player.Id} {place.Register.Online.Count}");
        // Added before the listener that writes down, to show that a failing one does not keep the
        // next from hearing.
        place.Register.Left += static _ => throw new InvalidOperationException("a desk that fails");
        place.Register.Left += player => heard.Add($"{player.Id} {place.Register.Online.Count}");
        using var guest = place.Enter();
        var account = guest.Register();
        using (var newer = place.Enter())
            newer.LogIn(account);
        GameNet.Visitor.Until(() => place.Register.Online.Count == 0, "his leave");
        var id = IdOf(account);
        // Entered, left on the old device, entered on the new one, left for good. Only at the last
        // is nobody online.
        Assert.That(heard, Is.EqualTo(new[] { $"{id} 1", $"{id} 1", $"{id} 1", $"{id} 0" }), "he has changed devices in between");
        // One suffix for each of the two times he left, and both were saved although he was
        // already going.
        Assert.That(place.Register.Store.Find(id)!.Data["nickname"]!.ToString(), Does.EndWith(" was here was here"));
        Assert.That(GameTestAttribute.Errors, Has.Count.EqualTo(2).And.All.Contains("a desk that fails"));
        GameTestAttribute.Errors.Clear();
    }

    [GameTest]
    public void What_is_limited_by_the_day_starts_over_with_the_next()
    {
        Time.Date = new(2026, 12, 31, 12, 0, 0, TimeSpan.Zero);
        var place = new Place(typeof(PaymentDesk));
        using var guest = place.Enter();
        var account = guest.Register();
        // One below the limit of 50 a day, so that a single question uses up the rest.
        place.Register.Online[IdOf(account)].Notes["today_message_700"] = 49;
        Assert.That(new[] { Try(guest), Try(guest) }, Is.EqualTo(new[] { 0, 10 }), "the second time, nobody has looked");
        place.Restart();
        using var again = place.Enter();
        Assert.That(again.LogIn(account).ToJson(), Does.Not.Contain("notes"));
        // The count has survived the restart, or the limit could be got round that way.
        Assert.That(Try(again), Is.EqualTo(10));
        // From noon to midnight, which is the first moment of the new day. The answer 11 instead
        // of 10 shows that the question itself is looked at again.
        Time.Date = Time.Date.AddHours(12);
        Assert.That(Try(again), Is.EqualTo(11));

        static object? Try(Guest guest) => JsonValue.Parse(guest.Ask(700, """{"0":"welcome"}"""))["0"]!.Content;
    }

    [GameTest]
    public void Two_desks_for_one_message_are_one_too_many() =>
        Assert.That(() => new Place(typeof(PaymentDesk), typeof(PaymentDesk)), Throws.InvalidOperationException.With.Message.Contains("two desks answer message"));

    [GameTest]
    public void Whatever_is_given_comes_on_top_of_what_he_has()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[IdOf(guest.Register())];
        player.GetTankData(TankType.E1).tank_level = 3;
        player.Give("tank", "E1");
        player.Give("tank", "E3");
        player.Give("shell", "HE", 5);
        player.Give("shell", "HE", int.MaxValue);
        player.Give("tank_component", "E1", 7);
        player.Give("gift_box", "royal_gift_box", 2);
        player.Give("currency", null, 0);
        Assert.That((player.GetTankData(TankType.E1).tank_level, player.IfHasTank(TankType.E3), player.IfHasShell(ExplosionObjectType.SBM)), Is.EqualTo((3, true, true)));
        // The shells stop at int.MaxValue instead of overflowing into a negative number, and the 7
        // components come on top of 10 he had.
        Assert.That((player.GetShellData(ExplosionObjectType.HE).shell_frag_count, player.GetTankComponents(TankType.E1), player.MainData!.royal_gift_box),
            Is.EqualTo((int.MaxValue, 17, 2)));
        // The nickname is a real field of the same data as the coins, but no currency, so it must
        // be refused like a name that does not exist.
        foreach (var (kind, content) in new[] { ("tank", "E99"), ("shell", "coin"), ("currency", "gold"), ("currency", "nickname"), ("moon", "coin") })
            Assert.That(() => player.Give(kind, content), Throws.ArgumentException, $"{kind} {content}");
    }
}

/*
 * Checks how a birthday is read out of a card number, and how a guest who hands in papers becomes
 * a teen whose seconds of play are counted by the day. The second test sets the server's clock
 * itself and reads the outcome from the store once the guest has left.
 */
using GameServer.Desks;

namespace Tests.GameServer;

public class MinorsTests
{
    /// <summary>
    /// The null cases have a last sign that does not fit, 17 signs instead of 18, and a month 13.
    /// </summary>
    [TestCase("11010519491231002X", "1949-12-31"), TestCase("110105194912310021", null), TestCase("1101051949123100", null), TestCase("11010519491331002X", null)]
    public void A_card_s_number_has_a_birthday_and_a_sign_that_fits(string number, string? birthday) =>
        Assert.That(MinorsDesk.BirthdayIn(number), Is.EqualTo(birthday == null ? (DateOnly?)null : DateOnly.Parse(birthday)));

    [GameTest]
    [TestCase("12:00:00", 90), TestCase("23:59:30", 60, Description = "the others were yesterday")]
    public void The_server_finds_out_the_age_counts_the_seconds_and_keeps_no_papers(string start, int seconds)
    {
        var place = new Place();
        Time.Date = new(new DateTime(2026, 12, 25) + TimeSpan.Parse(start), TimeSpan.Zero);
        var guest = place.Enter();
        var account = guest.AskFor(3, new() { ["market_channel"] = "Apple", ["region_code"] = 0 }, answer: 1);
        var player = place.Register.Online.Values.Single();
        Assert.That(player.MainData!.antiadi_level, Is.Zero);
        Assert.That(guest.Ask(70, Papers("11010519491231002Y")), Does.Contain("failed"));
        Assert.That(guest.Ask(70, Papers("110101201503070011"[..17] + Check("11010120150307001"))), Does.Contain("success"));
        Assert.That(player.MainData.antiadi_level, Is.EqualTo((int)UserType.Teen));
        // From 23:59:30, 30 of these seconds fall before midnight, so 60 are expected for the new
        // day.
        Application.Current.Frame(90);
        guest.Ask(60);
        var id = player.Id;
        guest.Dispose();
        GameNet.Visitor.Until(() => place.Register.Online.Count == 0, "the end of his line");
        Assert.That(place.Register.Store.Find(id)!.Data["antiadi_today_game_time"]!.To<int>(), Is.InRange(seconds, seconds + 10));
        Assert.That(place.Register.Store.Find(id)!.Data.ToJson(), Does.Not.Contain("Ann Other").And.Not.Contain("20150307"));
    }

    static string Papers(string number) => new JsonValue { ["0"] = new JsonValue { ["name"] = "Ann Other", ["content"] = number }.ToJson() }.ToJson();

    /// <summary>
    /// The weighted sum modulo 11 picks the sign: 11010519491231002 sums to 167, 167 % 11 is 2, and
    /// index 2 holds the X.
    /// </summary>
    static char Check(string digits) => "10X98765432"[new[] { 7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2 }.Select((weight, i) => weight * (digits[i] - '0')).Sum() % 11];
}

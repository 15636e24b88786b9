/*
 * Checks the small regular gifts: hourly coins (210), the daily cube of the month card (1360) and
 * the present for buying all offers of the day (240). Each test registers a guest, changes the
 * server's player object where it needs a certain state, and lets time pass with
 * Application.Current.Frame, which takes seconds. Local functions send the request, so the tests
 * read as a row of claims.
 */
namespace Tests.GameServer;

public class SupplyTests
{
    [GameTest]
    public void Coins_come_each_hour_some_times_a_day_and_twice_as_many_with_the_card()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        Assert.That(new[] { Ask(), Ask() }, Is.EqualTo(new[] { """{"0":0,"1":300}""", """{"0":10,"1":0}""" }), "the second comes too early");
        Application.Current.Frame(3599);
        player.MainData!.remove_ad = true;
        Assert.That(Ask(), Is.EqualTo("""{"0":0,"1":600}"""), "clocks differ by a second or two");
        // More than an hour has passed since the last claim and it is still the same day, so the
        // count of 4 is the sole reason for the refusal.
        player.MainData.free_supply_num = 4;
        Application.Current.Frame(3700);
        Assert.That(Ask(), Is.EqualTo("""{"0":10,"1":0}"""), "enough for a day");

        string Ask() => guest.Ask(210, """{"0":true}""");
    }

    /// <summary>
    /// Garden233 doubles 300 to 600 for an advert that was seen; the same claim from HuaWei stays
    /// at 300.
    /// </summary>
    [GameTest]
    [TestCase(SocialType.Garden233, true, 600), TestCase(SocialType.Garden233, false, 300), TestCase(SocialType.HuaWei, true, 300)]
    public void An_advert_counts_for_who_comes_from_the_store_that_has_any(SocialType store, bool hasSeen, int coins)
    {
        var place = new Place();
        using var guest = place.Enter();
        place.Register.Online[(int)guest.Register()["id"]!.Content!].MainData!.social_type = (int)store;
        Assert.That(guest.Ask(210, new JsonValue { ["0"] = hasSeen }.ToJson()), Is.EqualTo($$"""{"0":0,"1":{{coins}}}"""));
    }

    [GameTest]
    public void Nobody_has_the_supplies_of_a_day_twice()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        using var guest = new Place().Enter();
        guest.Register();
        // From noon this leads to 01:00 on the next day, while the game has not yet announced that
        // day.
        Application.Current.Frame(13 * 3600);
        for (var i = 0; i < 4; i++)
        {
            Assert.That(guest.Ask(210, """{"0":false}"""), Is.EqualTo("""{"0":0,"1":300}"""));
            Application.Current.Frame(3600);
        }
        // The last claim is an hour old, so if this message set the count back to zero, a fifth
        // claim would succeed.
        guest.Ask(40); // his game says only now that the day has begun
        Assert.That(guest.Ask(210, """{"0":false}"""), Is.EqualTo("""{"0":10,"1":0}"""));
    }

    [GameTest]
    public void The_cube_card_pays_once_a_day_until_it_is_used_up()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        var cubes = player.MainData!.cube;
        Assert.That(Claim(), Is.Zero, "no card");
        // Two days are left on the card: the second claim of a day pays 0 and uses none of them,
        // and the third day finds the card empty.
        player.MainData.month_card_count = 2;
        Assert.That(new[] { Claim(), Claim() }, Is.EqualTo(new[] { 1, 0 }));
        Application.Current.Frame(24 * 3600);
        Assert.That(Claim(), Is.EqualTo(1));
        Application.Current.Frame(24 * 3600);
        Assert.That((Claim(), player.MainData.month_card_count, player.MainData.cube), Is.EqualTo((0, 0, cubes + 2)));

        int Claim() => Guest.Document(guest.Ask(1360))["count"]!.To<int>();
    }

    [GameTest]
    public void Offers_of_the_day_are_sold_once_and_who_has_all_gets_a_present()
    {
        var place = new Place();
        using var guest = place.Enter();
        var player = place.Register.Online[(int)guest.Register()["id"]!.Content!];
        player.MainData!.coin = player.MainData.diamond = player.MainData.cube = 1000;
        Assert.That(Ask(240), Is.EqualTo("""{"0":10}"""));
        foreach (var offer in new[] { 1, 2, 3 })
            Assert.That(new[] { Buy(offer, 2), Buy(offer, 1), Buy(offer, 1) }, Is.EqualTo(new[] { """{"0":10}""", """{"0":0}""", """{"0":10}""" }));
        // Taken after the purchases, so that their prices do not count in the difference.
        var (cubes, diamonds) = (player.MainData.cube, player.MainData.diamond);
        // Both claims are answered with success, yet together they bring just 2 cubes and 20
        // diamonds.
        Assert.That(new[] { Ask(240), Ask(240) }, Is.All.EqualTo("""{"0":0}"""), "he has clicked twice");
        Assert.That((player.MainData.cube - cubes, player.MainData.diamond - diamonds), Is.EqualTo((2, 20)));

        string Buy(int offer, int count) => Ask(1321, $$"""{"0":"daily_limit{{offer}}_got","1":{{count}}}""");

        string Ask(int message, string arguments = "")
        {
            Application.Current.Frame(1); // nobody may ask more than five times a second
            return guest.Ask((ushort)message, arguments);
        }
    }
}

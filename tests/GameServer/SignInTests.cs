/*
 * Checks the gifts that depend on the date: the daily sign-in (300 and 301) and the seven parcels
 * (350). Enter sets the clock to a fixed Friday before it creates the place, logs a guest in and
 * returns him with the server's own player object. The tests then move Time.Date by hand and
 * compare whole answers, in which "0" is the code and "1", where there is one, is a JSON text
 * inside the JSON.
 */
namespace Tests.GameServer;

/// <summary>What comes to players only because they are there on another day.</summary>
public class SignInTests
{
    static readonly DateTimeOffset Friday = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);

    const string AlreadySigned = """{"0":10,"1":"{}"}""";

    static (Guest Guest, global::GameServer.Player Player) Enter(JsonValue? game = null)
    {
        Time.Date = Friday;
        var place = new Place();
        var guest = place.Enter();
        var login = guest.AskFor(3, game ?? new(), answer: 1);
        return (guest, place.Register.Online[(int)Guest.AccountOf(login)["id"]!.Content!]);
    }

    [GameTest]
    public void A_door_opens_each_day_and_each_month_begins_with_the_first()
    {
        var (guest, player) = Enter();
        var coins = player.MainData!.coin;
        Assert.That(SignIn(), Is.EqualTo("""{"0":0,"1":"{\"coin\":500}"}"""));
        // The tuple asks first and reads the coins afterwards, so it shows that two requests on
        // one day paid 500 once.
        Assert.That((SignIn(), player.MainData.coin), Is.EqualTo((AlreadySigned, coins + 500)));
        Time.Date = Friday.AddDays(1);
        Assert.That(SignIn(), Is.EqualTo("""{"0":0,"1":"{\"diamond\":15}"}"""));
        Time.Date = Friday.AddDays(4); // two days later than he could have been: his doors wait for him
        var boxes = player.MainData.normal_gift_box;
        Assert.That((SignIn(), player.MainData.normal_gift_box), Is.EqualTo(("""{"0":0,"1":"{\"normal_gift_box\":1}"}""", boxes + 1)));
        // The third sign-in in five days counts as 3, not 5. The clock is read again because Frame
        // has moved it on since it was set.
        Assert.That((player.MainData.sign_month_sign_num, player.MainData.sign_month_date), Is.EqualTo((3, Time.Date.UtcDateTime)));
        // One second into January the count starts again at 1, and the reward is that of the first
        // door.
        Time.Date = new(2027, 1, 1, 0, 0, 1, TimeSpan.Zero);
        Assert.That((SignIn(), player.MainData.sign_month_sign_num), Is.EqualTo(("""{"0":0,"1":"{\"coin\":500}"}""", 1)));
        guest.Dispose();

        string SignIn()
        {
            Application.Current.Frame(1); // nobody may ask more than five times a second
            return guest.Ask(301, """{"0":true}""");
        }
    }

    [GameTest]
    public void The_supply_card_adds_coins_whatever_the_game_says()
    {
        var (guest, player) = Enter();
        player.MainData!.remove_ad = true;
        // 500 from the first door and 300 from the card make 800. The next day's door gives
        // diamonds, so there the 300 stand alone.
        Assert.That(guest.Ask(301, """{"0":false}"""), Is.EqualTo("""{"0":0,"1":"{\"coin\":800}"}"""));
        Time.Date = Friday.AddDays(1);
        Assert.That(guest.Ask(301, """{"0":false}"""), Is.EqualTo("""{"0":0,"1":"{\"diamond\":15,\"coin\":300}"}"""));
        Time.Date = Friday.AddDays(2);
        Assert.That((guest.Ask(300), guest.Ask(300)), Is.EqualTo(("""{"0":0}""", """{"0":10}""")), "the plain question does the same");
        guest.Dispose();
    }

    [GameTest]
    public void A_day_ends_at_midnight_where_the_player_is()
    {
        var (guest, _) = Enter(new() { ["time_zone"] = 8 });
        // In zone +8 this is 23:59 on the 25th, and two minutes later it is 00:01 on the 26th. In
        // UTC both are the 25th, so days counted in UTC would refuse the second request.
        Time.Date = new(2026, 12, 25, 15, 59, 0, TimeSpan.Zero);
        Assert.That(guest.Ask(300), Is.EqualTo("""{"0":0}"""));
        Time.Date = Time.Date.AddMinutes(2);
        Assert.That(guest.Ask(300), Is.EqualTo("""{"0":0}"""));
        guest.Dispose();
    }

    [GameTest]
    public void Seven_parcels_come_on_seven_days_and_no_more()
    {
        var (guest, player) = Enter();
        var (coins, boxes) = (player.MainData!.coin, player.MainData.normal_gift_box);
        // Nine rounds two days apart run from 25 December to 10 January. Neither the days between
        // nor the new month may lose or repeat a parcel, and rounds 7 and 8 get nothing.
        for (var day = 0; day < 9; day++)
        {
            Time.Date = Friday.AddDays(day * 2);
            Application.Current.Frame(1);
            Assert.That((guest.Ask(350), guest.Ask(350)), Is.EqualTo((day < 7 ? """{"0":0}""" : """{"0":10}""", """{"0":10}""")), $"day {day}");
        }
        Assert.That((player.MainData.np_gift_num, player.MainData.coin, player.MainData.normal_gift_box), Is.EqualTo((7, coins + 2000, boxes + 3)));
        Assert.That((player.IfHasShell(ExplosionObjectType.HE), player.IfHasTank(TankType.T4)), Is.EqualTo((true, true)));
        guest.Dispose();
    }
}

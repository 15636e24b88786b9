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
        player.MainData.free_supply_num = 4;
        Application.Current.Frame(3700);
        Assert.That(Ask(), Is.EqualTo("""{"0":10,"1":0}"""), "enough for a day");

        string Ask() => guest.Ask(210, """{"0":true}""");
    }
}

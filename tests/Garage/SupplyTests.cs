/*
 * Checks when free coins can be fetched, and that the key, its words and the lorry agree about it.
 * Open loads the home scene, places the network and writes the player's last fetch as a time
 * before Time.Date, so a test that needs a fixed clock sets it before calling Open. Clicks are
 * judged by the lines the MemoryClient has sent, and answers are fed in through its Receive.
 */
using Game.Account;
using Game.Data.Store;
using Game.Garage.Supplies;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Game.Social;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

public sealed class SupplyTests
{
    readonly MemoryClient client = new();

    static FreeSupplyButton Key => Scene.Active.FindBelow<FreeSupplyButton>()!;

    void Open(double secondsAgo, int fetched, bool hasCard = false)
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new MsgNeedShowWaitingViewHelper(), new NetPlayerLoginModule(), new NetFreeSupplyModule() });
        // These values are written straight into the player's data, so the key has to be told by
        // RefreshState to read them.
        var player = PlayerData.Singleton.playerData!;
        (player.free_supply_num, player.free_supply_date, player.remove_ad) = (fetched, Time.Date.UtcDateTime.AddSeconds(-secondsAgo), hasCard);
        Key.RefreshState();
    }

    /// <summary>
    /// The wait is 3600 seconds: 3601 are enough, while 3599.5 leave half a second, shown rounded
    /// up as 0:00:01. After the fourth fetch waiting doesn't help that day, but two days later the
    /// 4 no longer counts.
    /// </summary>
    [GameTest]
    [TestCase(2 * 86400, 4, "Fetch free coins", true)]
    [TestCase(3601, 1, "Fetch free coins", true)]
    [TestCase(3599.5, 1, "0:00:01", false)]
    [TestCase(0, 1, "1:00:00", false)]
    [TestCase(60, 4, "More tomorrow!", false)]
    public void The_key_says_what_there_is_and_the_lorry_is_there_if_there_is_something(double secondsAgo, int fetched, string words, bool isHere)
    {
        Time.Date = new(2026, 5, 4, 12, 0, 0, TimeSpan.Zero);
        Open(secondsAgo, fetched);
        Assert.That((Key.timeText.Object.IsActive ? Key.timeText.Text : Key.getText.Text, SupplyLorry.instance!.IsWanted), Is.EqualTo((words, isHere)));
    }

    [GameTest, TestCase(true, 0), TestCase(false, 6)]
    public void Who_comes_home_sees_no_lorry_that_is_still_to_come(bool isHere, float metres)
    {
        // Built at the origin, so the length of its position is its distance from the stand; after
        // only 5 frames it must be in place already, here or 6 metres off.
        var lorry = Place(SupplyLorry.Build(default, yaw: 0));
        SupplyLorry.instance!.Show(isHere);
        Frames(5);
        Assert.That(lorry.Position.Length(), Is.EqualTo(metres).Within(0.1f));
    }

    /// <summary>It stands there, full of coins.</summary>
    [GameTest]
    public void A_click_at_any_end_of_the_lorry_means_the_key([Values(-90, 90)] int side, [Values] bool isHere)
    {
        // 4000 seconds are past the hour and 60 are not. With the card a click sends at once,
        // without a question between.
        Open(secondsAgo: isHere ? 4000 : 60, fetched: 1, hasCard: true);
        UiPlay.Drag(ScreenPlace.Of(SupplyLorry.instance!.Object)!.Value + new Vector2(side, 20));
        Assert.That(client.Line.Sent, Is.EqualTo(isHere ? ["""210{"0":true}"""] : Array.Empty<string>()));
    }

    [GameTest]
    public void A_new_day_makes_the_key_work_though_the_old_hour_is_not_over()
    {
        Open(secondsAgo: 60, fetched: 1);
        PlayerData.Singleton.playerData!.free_supply_date = Time.Date.UtcDateTime.AddDays(-1);
        Key.RefreshState();
        UiPlay.Click(Key.button);
        // Without the card the key asks first, and the message then carries false.
        AlertView.instance!.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """210{"0":false}""" }));
    }

    /// <summary>His machine then has no frames, and some clocks of it stand still, too.</summary>
    [GameTest]
    public void Who_opens_his_laptop_again_reads_how_long_it_still_is([Values(30, 90)] int minutesAsleep)
    {
        Time.Date = new(2026, 5, 4, 12, 0, 0, TimeSpan.Zero);
        Open(secondsAgo: 0, fetched: 1);
        Time.Date = Time.Date.AddMinutes(minutesAsleep);
        // Nobody calls RefreshState here: the key must read the clock itself, as counting two
        // frames could not give it 30 minutes.
        Frames(2);
        Assert.That((Key.timeText.Object.IsActive ? Key.timeText.Text : Key.getText.Text, SupplyLorry.instance!.IsWanted),
            Is.EqualTo(minutesAsleep < 60 ? ("0:30:00", false) : ("Fetch free coins", true)));
    }

    [GameTest]
    public void Who_is_at_home_at_midnight_sees_the_lorry_come()
    {
        Time.Date = new(2026, 5, 4, 23, 59, 0, TimeSpan.Zero);
        Open(secondsAgo: 60, fetched: 4);
        PlayerData.Singleton.playerData!.time_zone = 0;
        Scene.Active.FindBelow<FreeSupplyButton>()!.RefreshState();
        Assert.That(Key.button.IsUsable, Is.False);
        Time.Date = Time.Date.AddMinutes(2);
        // No frames are asked for after the clock has passed midnight, so it is this message that
        // makes key and lorry look again.
        client.Line.Receive(40, "");
        Assert.That((Key.button.IsUsable, SupplyLorry.instance!.IsWanted), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void Who_has_the_card_is_not_asked_and_what_he_sees_fly_nobody_tells_him()
    {
        Open(secondsAgo: 4000, fetched: 1, hasCard: true);
        UiPlay.Click(Key.button);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """210{"0":true}""" }));
        client.Line.Receive(210, """{"0":0,"1":600}""");
        Frames(2);
        Assert.That((Scene.Find<Windfall>() != null, AlertView.IsShown), Is.EqualTo((true, false)));
    }
}

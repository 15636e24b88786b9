/*
 * Checks what a player can do with his tanks: steps (900), reward tanks (910), levels (920), parts
 * (930 and 931), paints (932) and the wished tank (940). Enter gives a guest and the server's
 * player object, which the tests bring into the state they need. Ask moves the clock on, sends
 * numbered arguments and returns the number under "0" of the answer. Most tests put the player
 * just short of a price or limit, or just at it, and then look at what is left.
 */
using Player = GameServer.Player;

namespace Tests.GameServer;

/// <summary>A tank gets better for what that costs, or nothing happens at all.</summary>
public class TankTests
{
    /// <summary>
    /// These meanings hold for steps and levels; other requests use the same numbers differently,
    /// so their tests write them out.
    /// </summary>
    const int Done = 0, NoTank = 10, NoDiamonds = 11, Full = 12, TopLevel = 13, NotFull = 14, NoParts = 15;

    static (Guest Guest, Player Player) Enter(Place place)
    {
        var guest = place.Enter();
        return (guest, place.Register.Online[(int)guest.Register()["id"]!.Content!]);
    }

    static int Ask(Guest guest, int message, params int[] arguments)
    {
        Application.Current.Frame(1); // nobody may ask more than five times a second
        return (int)JsonValue.Parse(guest.Ask(message, $"{{{string.Join(",", arguments.Select((argument, i) => $"\"{i}\":{argument}"))}}}"))["0"]!.Content!;
    }

    static void Fill(TankDataClass tank, int steps) => tank.health = tank.armor = tank.damage = tank.inner_defence = tank.skill1 = tank.skill2 = steps;

    [GameTest]
    public void A_step_costs_one_diamond_more_than_there_are_steps_and_is_there_after_a_restart()
    {
        var place = new Place();
        var (guest, player) = Enter(place);
        var (tank, id) = (player.GetTankData(TankType.E1), player.Id);
        (tank.tank_level, tank.health, player.MainData!.diamond) = (2, 13, 14 + 14);
        // Health 13 costs 14 for the next step. That leaves 14 of 28 diamonds, one too few for the
        // step after it.
        Assert.That((Ask(guest, 900, 1, 1), Ask(guest, 900, 1, 1)), Is.EqualTo((Done, NoDiamonds)), "the next one costs 15");
        Assert.That((tank.health, player.MainData.diamond), Is.EqualTo((14, 14)));
        // One in each record also shows that the refused step was not counted.
        Assert.That(player.GetAllTask_recordData().Values.Select(record => record.upgrade_tank_property), Is.EqualTo(new[] { 1, 1 }), "both tasks count it");
        guest.Dispose();
        place.Restart();
        var stored = place.Register.Store.Find(id)!.Data;
        Assert.That((stored["diamond"]!.Content, stored["tank"]!["1"]!["health"]!.Content), Is.EqualTo((14, 14)));
    }

    /// <summary>
    /// The arguments are tank, property and expected refusal. With 1000 diamonds in hand, none of
    /// these can fail for the price.
    /// </summary>
    [GameTest]
    [TestCase(1, 1, Full, TestName = "a full bar")]
    [TestCase(1, 0, Full, TestName = "the level itself")]
    [TestCase(1, 5, Full, TestName = "a skill that it does not have")]
    [TestCase(1, 99, Full, TestName = "what is no property")]
    [TestCase(1, -1, Full, TestName = "less than none")]
    [TestCase(4, 1, NoTank, TestName = "the tank of another")]
    [TestCase(-5, 1, NoTank, TestName = "what is no tank")]
    public void No_step_is_taken_on(int tank, int property, int refusal)
    {
        var (guest, player) = Enter(new());
        player.MainData!.diamond = 1000;
        player.GetTankData(TankType.E1).health = 5;
        // Comparing the whole player as JSON finds a change in any stored field, not just in the
        // tank and the diamonds.
        var before = player.ToContent().ToJson();
        Assert.That(Ask(guest, 900, tank, property), Is.EqualTo(refusal));
        Assert.That(player.ToContent().ToJson(), Is.EqualTo(before));
        guest.Dispose();
    }

    [GameTest]
    public void The_next_level_takes_full_bars_and_parts()
    {
        var (guest, player) = Enter(new());
        var tank = player.GetTankData(TankType.E1);
        Assert.That((Ask(guest, 920, 4), Ask(guest, 920, 1)), Is.EqualTo((NoTank, NotFull)));
        // Five steps fill the bars at level 0, but no longer at level 1, which is why the request
        // after the upgrade gets NotFull.
        Fill(tank, 5);
        player.FindOrAdd<Tank_extraDataClass>(1).part = ValueAlgorithmCommon.GetUpgradeTankCostParts((int)TankType.E1, 0) - 1;
        Assert.That(Ask(guest, 920, 1), Is.EqualTo(NoParts));
        // One part short plus three makes two more than the price, and these must remain.
        player.Give("tank_component", "E1", 3);
        Assert.That((Ask(guest, 920, 1), tank.tank_level, player.GetTankComponents(TankType.E1), tank.health), Is.EqualTo((Done, 1, 2, 5)));
        Assert.That(Ask(guest, 920, 1), Is.EqualTo(NotFull));
        // The bars still stand at 5, so the top level is noticed before the bars are looked at.
        tank.tank_level = 4;
        Assert.That(Ask(guest, 920, 1), Is.EqualTo(TopLevel));
        guest.Dispose();
    }

    [GameTest]
    public void Parts_are_exchanged_and_sold_in_whole_numbers_that_one_has()
    {
        var (guest, player) = Enter(new());
        (player.MainData!.common_components, player.FindOrAdd<Tank_extraDataClass>(1).part) = (150, 0);
        foreach (var count in new[] { 0, -1, 101, int.MinValue })
            Assert.That((Ask(guest, 930, 1, count), Ask(guest, 931, 1, count)), Is.EqualTo((10, 10)), $"{count}");
        // Tank 4 is not his; 100 of the 150 common parts go through, and then 51 are one more than
        // the 50 left.
        Assert.That((Ask(guest, 930, 4, 5), Ask(guest, 930, 1, 100), Ask(guest, 930, 1, 51)), Is.EqualTo((10, 0, 10)));
        Assert.That((player.MainData.common_components, player.GetTankComponents(TankType.E1)), Is.EqualTo((50, 100)));
        Assert.That(Ask(guest, 931, 1, 10), Is.EqualTo(10), "it still needs them");
        // At the top level the tank has no more use for parts, so the sale refused a moment ago is
        // now allowed.
        player.GetTankData(TankType.E1).tank_level = 4;
        var (coins, gain) = (player.MainData.coin, 60 * CommonTool.SellComponentCoin(TankType.E1));
        // The whole answer is wanted here, with the coins under "1", so the request goes round Ask
        // and needs its own step of the clock.
        Application.Current.Frame(1);
        Assert.That(guest.Ask(931, """{"0":1,"1":60}"""), Is.EqualTo($$"""{"0":0,"1":{{gain}}}"""));
        Assert.That((Ask(guest, 931, 1, 41), player.GetTankComponents(TankType.E1), player.MainData.coin - coins), Is.EqualTo((10, 40, gain)));
        guest.Dispose();
    }

    [GameTest]
    public void Some_tanks_reward_the_player_s_level()
    {
        var (guest, player) = Enter(new());
        Assert.That((Ask(guest, 910, (int)TankType.T1), Ask(guest, 910, (int)TankType.E3), Ask(guest, 910, -1)), Is.EqualTo((10, 10, 10)));
        player.MainData!.exp = 1_000_000;
        // With enough experience T1 comes once and is then refused; E3 is refused still, so it is
        // no reward for a level.
        Assert.That((Ask(guest, 910, (int)TankType.T1), Ask(guest, 910, (int)TankType.T1), Ask(guest, 910, (int)TankType.E3)), Is.EqualTo((0, 10, 10)));
        Assert.That((player.IfHasTank(TankType.T1), player.IfHasTank(TankType.E3)), Is.EqualTo((true, false)));
        guest.Dispose();
    }

    [GameTest]
    public void A_paint_takes_its_price_once()
    {
        var (guest, player) = Enter(new());
        // He can pay for the paint from the start, so the first refusal (13) is for the tank's
        // level, which is raised below.
        player.FindOrAdd<Tank_extraDataClass>(1).part = Price.OfPaint(1003) + 19;
        Assert.That((Ask(guest, 932, 1003), Ask(guest, 932, 1000), Ask(guest, 932, 7), Ask(guest, 932, 4003)), Is.EqualTo((13, 11, 10, 12)));
        player.GetTankData(TankType.E1).tank_level = 4;
        var diamonds = player.MainData!.diamond = Price.OfPaint(1004) - 1;
        // 11 means that he has the paint already, and 14 that diamonds are lacking, here a single
        // one.
        Assert.That((Ask(guest, 932, 1003), Ask(guest, 932, 1003), Ask(guest, 932, 1004)), Is.EqualTo((0, 11, 14)));
        // The 19 parts left show that the second request for the same paint took nothing.
        Assert.That((player.GetTankComponents(TankType.E1), player.MainData.diamond, player.IfPaintContainsData(1003)), Is.EqualTo((19, diamonds, true)));
        guest.Dispose();
    }

    [GameTest]
    public void Only_who_has_the_clover_wishes_for_a_tank_and_only_for_one_that_he_can_get()
    {
        var (guest, player) = Enter(new());
        // T200 is left out because owning it is what permits a wish, as the next two requests
        // show.
        var wish = CommonTool.GetCanDesiredTank(player).FirstOrDefault(tank => tank != TankType.T200);
        Assert.That(Ask(guest, 940, (int)wish), Is.Zero);
        player.Add(new TankDataClass { tank_id = (int)TankType.T200 });
        // The answer is the wish now in force: a tank he has and a number that is no tank leave
        // the earlier wish as it was, while 0 below clears it.
        Assert.That((Ask(guest, 940, (int)wish), Ask(guest, 940, (int)TankType.E1), Ask(guest, 940, 99)), Is.EqualTo(((int)wish, (int)wish, (int)wish)));
        Assert.That((Ask(guest, 940, 0), player.GetExtraData!.royal_gift_box_desired_tank), Is.EqualTo((0, 0)));
        guest.Dispose();
    }
}

/*
 * Checks what the store sells: tanks through request 1300 and all other offers through 1321. Enter
 * registers a guest and returns him with the server's player object, whose purse the tests fill
 * directly. BuyTank returns the answer as text, so a test can tell one refusal from another, while
 * Buy says merely whether the purchase went through. Tests therefore look at the purse afterwards
 * to see that a refused purchase took nothing.
 */
using Game.Data.Workshop;
using Player = GameServer.Player;

namespace Tests.GameServer;

public class StoreTests
{
    static (Guest Guest, Player Player) Enter()
    {
        var place = new Place();
        var guest = place.Enter();
        return (guest, place.Register.Online[(int)guest.Register()["id"]!.Content!]);
    }

    /// <summary>
    /// The order is itself a JSON text within field "0"; ToJson escapes its quotes. Unlike Buy,
    /// this does not move the clock, so a test with many orders must do so itself.
    /// </summary>
    static string BuyTank(Guest guest, string tank) => Guest.Document(guest.Ask(1300, new JsonValue { ["0"] = $$"""{"type":"tank","tank_type":"{{tank}}"}""" }.ToJson())).ToJson();

    static bool Buy(Guest guest, string item, int count = 1)
    {
        Application.Current.Frame(1); // nobody may ask more than five times a second
        return guest.Ask(1321, $$"""{"0":"{{item}}","1":{{count}}}""") == """{"0":0}""";
    }

    [GameTest]
    public void A_tank_costs_what_its_table_says_and_comes_with_its_shell()
    {
        var (guest, player) = Enter();
        Assert.That(BuyTank(guest, "E3"), Is.EqualTo("""{"state":"failed","error_code":"NoEnoughCoin"}"""));
        Assert.That(BuyTank(guest, "T1501"), Is.EqualTo("""{"state":"failed"}"""), "it is in boxes only");
        // Paying from exactly 500 more than the price shows in the 500 left over that the price
        // was taken once.
        player.MainData!.coin = Price.Of(TankType.E3) + 500;
        Assert.That(BuyTank(guest, "E3"), Is.EqualTo("""{"state":"success"}"""));
        Assert.That((player.MainData.coin, player.IfHasTank(TankType.E3), player.IfHasShell(ExplosionObjectType.SBM)), Is.EqualTo((500, true, true)));
        // With this many coins a refusal cannot be for want of money: E3 is already his, and the
        // others are no tanks that the store sells.
        player.MainData.coin = int.MaxValue;
        Application.Current.Frame(1);
        foreach (var tank in new[] { "E3", "E99", "", "T200" })
            Assert.That(BuyTank(guest, tank), Is.EqualTo("""{"state":"failed"}"""), $"\"{tank}\"");
        Assert.That(player.MainData.coin, Is.EqualTo(int.MaxValue));
        guest.Dispose();
    }

    [GameTest]
    public void Offers_can_be_bought_as_often_as_the_player_can_pay()
    {
        var (guest, player) = Enter();
        // Enough for two purchases but not for three; the 50 left at the end show that no refusal
        // cost anything.
        player.MainData!.diamond = 2 * Price.Of("coin_2") + 50;
        // The price of int.MaxValue pieces does not fit into an int and must not wrap round to
        // something he can pay. These refusals come before the first real purchase and must not
        // use up its double amount.
        Assert.That(new[] { -1, 0, 3, 101, int.MaxValue }.Select(count => Buy(guest, "coin_2", count)), Is.All.False);
        Assert.That((Buy(guest, "coin_2"), player.MainData.coin), Is.EqualTo((true, 1000 + 2 * 4200)), "twice as much the first time");
        Assert.That((Buy(guest, "coin_2"), player.MainData.coin), Is.EqualTo((true, 1000 + 3 * 4200)));
        Assert.That((Buy(guest, "coin_2"), player.MainData.diamond, player.GetOneStoreData(102).count), Is.EqualTo((false, 50, 2)));

        // Three at once take three prices and bring three contents: 13,600 + 10,500 coins and 50 +
        // 180 diamonds.
        player.MainData.point = 3 * Price.Of("p_package5");
        Assert.That((Buy(guest, "p_package5", 3), player.MainData.point, player.MainData.coin, player.MainData.diamond), Is.EqualTo((true, 0, 13_600 + 3 * 3500, 50 + 3 * 60)));
        guest.Dispose();
    }

    [GameTest]
    public void Weeks_with_teams_of_one_s_own_add_up()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        var (guest, player) = Enter();
        player.MainData!.point = 3 * Price.Of("p_custom_team_mode") + Price.Of("p_custom_team_mode_permanent");
        Assert.That((Buy(guest, "p_custom_team_mode"), Buy(guest, "p_custom_team_mode", 2)), Is.EqualTo((true, true)));
        // One week and then two more make 21 days from 25 December, which is 15 January. Each
        // purchase moves the clock by a second, hence the tolerance.
        Assert.That(player.MainData.custom_team_mode_date, Is.EqualTo(new DateTime(2027, 1, 15, 12, 0, 0)).Within(5).Seconds);
        Assert.That((Buy(guest, "p_custom_team_mode_permanent"), player.GetExtraData!.custom_team_mode_permanent, player.MainData.point), Is.EqualTo((true, true, 0)));
        guest.Dispose();
    }

    [GameTest]
    public void What_a_builder_buys_he_may_do_at_once()
    {
        var (guest, player) = Enter();
        (player.MainData!.point, player.MainData.exp) = (10_000, 10_000_000);
        var modes = Enum.GetValues<CMapGameMode>();
        Assert.That(modes.Select(mode => CMapCommon.CMap_HasPermissionBuildMapType(player, mode, out _)), Is.EqualTo(new[] { true, false, false }));
        // The order matters to what is tested: more room for maps can be bought before the
        // permission to build them, and the same offer can be bought twice.
        foreach (var offer in new[] { "p_cmap_extra_sa", "p_cmap_extra_sa", "p_cmap_extra_pve", "p_cmap_extra_pvp", "p_cmap_build_pve_permission", "p_cmap_build_pvp_permission" })
            Assert.That(Buy(guest, offer), offer);
        Assert.That(modes.Select(mode => (CMapCommon.CMap_HasPermissionBuildMapType(player, mode, out _), CMapCommon.CMap_ModeMapMaxCount(player, mode))),
            Is.EqualTo(new[] { (true, 12), (true, 6), (true, 5) }));

        const string Wormhole = "SinglePlay; w = wormhole\nEw##wX";
        // The same map is checked before and after the purchase, so the pack alone makes the
        // difference.
        Assert.That(CMapCommon.CheckMapIfLegal(player, MapPlace.MapOf(0, Wormhole)).errs, Has.Member(CMapCheckErr.OBJECT_NEED_STORE_UNLOCK));
        Assert.That((Buy(guest, "p_cmap_pack1"), Buy(guest, "p_cmap_pack1")), Is.EqualTo((true, false)));
        Assert.That(CMapCommon.CheckMapIfLegal(player, MapPlace.MapOf(0, Wormhole)).errs, Is.Empty);
        guest.Dispose();
    }

    [GameTest]
    public void What_is_sold_once_is_not_sold_to_who_has_it()
    {
        var (guest, player) = Enter();
        player.MainData!.point = player.MainData.diamond = 1000;
        // Two at once are refused although he could pay, because one is all he can use. The second
        // single purchase fails since he now has it.
        Assert.That((Buy(guest, "p_no_ads_nc", 2), Buy(guest, "p_no_ads_nc"), Buy(guest, "p_no_ads_nc"), player.MainData.remove_ad), Is.EqualTo((false, true, false, true)));
        player.Give("shell", "VAMPIRE");
        player.Give("shell", "CLUSTER_AS");
        Assert.That((Buy(guest, "p_vampire_shell"), Buy(guest, "p_shell_pack2"), player.IfHasShell(ExplosionObjectType.CLUSTER_BM)),
            Is.EqualTo((false, true, true)), "one of a pack of two is missing");
        // Two purchases went through, and the pack cost its full price although he had a part of
        // it.
        Assert.That(player.MainData.point, Is.EqualTo(1000 - Price.Of("p_no_ads_nc") - Price.Of("p_shell_pack2")));
        guest.Dispose();
    }

    [GameTest]
    public void Nobody_buys_what_he_could_not_use()
    {
        var (guest, player) = Enter();
        player.MainData!.point = player.MainData.diamond = 10_000;
        // Enum.Parse throws on a name that is no TankType, so such a row in the table fails the
        // test too.
        var offers = TableReader.StoreItemsTable.Values.Where(offer => offer.get_type == "tank" && !CommonTool.IsInGame(Enum.Parse<TankType>(offer.item_id!)));
        foreach (var offer in offers)
            Assert.That(Buy(guest, offer.item_id!), Is.False, offer.item_id);
        Assert.That(Buy(guest, "nothing"), Is.False);
        Assert.That((player.MainData.point, player.MainData.diamond), Is.EqualTo((10_000, 10_000)));
        guest.Dispose();
    }

    [GameTest]
    public void Whatever_is_for_sale_can_be_delivered()
    {
        var (guest, player) = Enter();
        foreach (var offer in TableReader.StoreItemsTable.Values.Where(CommonTool.IsForSale))
        {
            // The purse is filled again before each offer, since one player buys them all and the
            // earlier ones have spent from it. What he has bought stays his, so no offer may
            // depend on a thing that an earlier one has already given him.
            player.MainData!.coin = player.MainData.cube = player.MainData.diamond = player.MainData.point = 5000;
            Assert.That(Buy(guest, offer.item_id!), offer.item_id);
        }
        guest.Dispose();
    }
}

/*
 * Opens one tab of the home gallery with a player's means, clicks offers and reads the answer in
 * the dialogs and in the messages that a MemoryClient has collected. Open loads the tab, then
 * places the network, then hands over the player's data, so the data has to reach keys that
 * already stand. Offer finds an offer by its item id, and Alert gives the text of an open alert or
 * nothing. No game server answers here: what the player owns or has bought is told through
 * PlayerData.
 */
using Game.Data.Store;
using Game.Garage.Home;
using Game.Garage.Store;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>What stands on the shelves of the store, and what a click there asks for.</summary>
public sealed class StoreViewTests
{
    readonly MemoryClient client = new();

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    static string[] Shown => [.. Scene.FindAll<StoreItem>().Select(static item => item.itemID)];

    void Open(string tab, JsonValue? player = null)
    {
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{tab}");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetStoreModule() });
        if (player != null)
            PlayerData.Singleton.ReceiveChangeJdata(player);
        Frames(2);
    }

    static StoreItem Offer(string item) => Scene.FindAll<StoreItem>().Find(offer => offer.itemID == item)!;

    [GameTest]
    public void One_buys_as_many_as_one_can_pay_for()
    {
        // With 30 coins each, 250 coins pay for 8 (240) but not for 9 (270), which lacks 20. The
        // table is changed before Open, so that the tab is built with this price.
        var offers = JsonValue.Parse(TableReader.LoadTxtFile("StoreItems"));
        (offers["101"]!["cost_type"], offers["101"]!["cost_count"]) = ("coin", 30);
        TableReader.ReloadTable("StoreItems", offers.ToJson());
        Open("CoinItemView", new() { ["coin"] = 250 });
        foreach (var count in new[] { 9, 8 })
        {
            UiPlay.Click(Offer("coin_1").Key);
            Frames(40);
            Assert.That(ChooseAmountView.instance!.contentText.Text, Does.StartWith("1000 Coins\n"), "what he would buy so many of");
            ChooseAmountView.instance.Amount = count;
            Assert.That(ChooseAmountView.instance.confirmButton.Text, Is.EqualTo($"{count * 30}"));
            ChooseAmountView.instance.OnConfirmButtonClick();
            Assert.That(Alert, Does.StartWith(count == 9 ? "Coins still needed: 20" : ""));
            AlertView.HideView();
            Frames(40);
        }
        // Only the 8 were asked for; the refused 9 sent nothing.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1321{"0":"coin_1","1":8}""" }));
    }

    /// <summary>Whoever means to go on and presses Enter again and again.</summary>
    [GameTest]
    public void Enter_alone_buys_nothing([Values("DiamondItemView", "CoinItemView", "DailyItemView")] string tab)
    {
        Open(tab, new() { ["diamond"] = 9000, ["coin"] = 90000 });
        for (var i = 0; i < 4; i++)
            Strike(Key.Enter);
        Assert.That(Alert, Is.Empty);
        Strike(Key.Down); // to an offer
        // Enter opens the question and Enter on No closes it again, so nine strokes go round
        // several times without buying.
        for (var i = 0; i < 9; i++)
            Strike(Key.Enter);
        Assert.That(client.Line.Sent, Is.Empty, "No has the keyboard");
        // Should the last stroke have closed the question, one more opens it, so that Right has a
        // key to go to.
        if (!ChooseAmountView.instance!.Object.IsActive && Alert == "")
            Strike(Key.Enter);
        Strike(Key.Right);
        Strike(Key.Enter);
        Assert.That(client.Line.Sent.Count(), Is.EqualTo(1), "who goes to the other key does buy");
    }

    static void Strike(Key key)
    {
        UiPlay.Strike(key);
        Frames(40);
    }

    [GameTest]
    public void What_is_sold_once_asks_first_and_is_not_sold_to_who_has_it()
    {
        // Exactly the price, so that the purchase can go through and it is the question alone that
        // holds it back.
        Open("DiamondItemView", new() { ["diamond"] = Price.Of("T100") });
        var tank = Offer("T100");
        UiPlay.Click(tank.Key);
        Assert.That(Alert, Does.StartWith("T100 Battleship").And.EndWith($"\nBuy it for {Price.Of("T100")} Diamonds?"));
        AlertView.instance!.OnCancelButtonClick();
        tank.OnClick();
        AlertView.instance.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1321{"0":"T100","1":1}""" }));

        // The tank comes through PlayerData and not by this purchase; the offer on the shelf has
        // to notice without being built again.
        PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = new() { ["1100"] = """{"tank_id":1100}""" } }); // from a box, say
        Assert.That((tank.alreadyOwned, tank.localize!.Text, tank.Key.Object.IsActive), Is.EqualTo((true, "You have it", false)));
        tank.OnClick();
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo(("You have it", 1)));
    }

    [GameTest]
    public void Room_for_more_maps_is_sold_to_who_may_build_them()
    {
        Open("DiamondItemView", new() { ["point"] = 100 });
        var extra = Offer("p_cmap_extra_pve");
        extra.OnClick();
        Assert.That(Alert, Is.EqualTo("First you need \"Build team missions\"."));
        AlertView.instance!.OnConfirmButtonClick();
        PlayerData.Singleton.FindOrAdd<Player_extraDataClass>(0).cmap_build_pve_permission = true;
        extra.OnClick();
        Assert.That(ChooseAmountView.instance!.Object.IsActive);
    }

    [GameTest]
    public void The_first_purchase_promises_more_until_it_is_made()
    {
        Open("CoinItemView");
        var mark = Offer("coin_2").firstTimeDoubleTexts.Single();
        Assert.That((mark.IsActive, Offer("coin_1").firstTimeDoubleTexts.Single().IsActive), Is.EqualTo((true, false)));
        // Store row 102 is the purchase of coin_2. It takes the mark away but leaves alreadyOwned
        // false, so the offer can be bought again.
        PlayerData.Singleton.ReceiveAddJdata(new() { ["store"] = new() { ["102"] = """{"store_id":102,"count":1}""" } });
        Assert.That((mark.IsActive, Offer("coin_2").alreadyOwned), Is.EqualTo((false, false)));
    }

    [GameTest]
    public void A_tab_that_opens_for_the_first_time_knows_what_he_has_by_then([Values] bool isEnough)
    {
        // The data arrives while the tank tab is open, and ShowOffer brings up the store only
        // later. One diamond too few must then show Savings instead of a green key.
        Open("HomeTank", new() { ["diamond"] = Price.Of("coin_1") - (isEnough ? 0 : 1) });
        StoreView.ShowOffer("coin_1");
        Frames(2);
        Assert.That((Offer("coin_1").Key.Tone == Tone.Green, Offer("coin_1").Savings!.Object.IsActive), Is.EqualTo((isEnough, !isEnough)));
    }

    [GameTest]
    public void A_third_of_the_parcels_is_there_each_day()
    {
        Open("DiamondItemView");
        foreach (var day in new[] { 7, 8, 9 })
        {
            PlayerData.Singleton.playerData!.reg_days = day;
            HomeScreens.Find<StoreView>()!.InitStoreItemButtons();
            // Day 7 gives turn 1 and so parcels 2, 5 and 8; day 8 gives 3, 6 and 9; day 9 gives
            // turn 0 and parcels 1, 4 and 7.
            var turn = day % 3;
            Assert.That(Shown.Where(static item => item.StartsWith("p_package")), Is.EqualTo(new[] { 1, 4, 7 }.Select(first => $"p_package{first + turn}")), $"day {day}");
        }
    }

    [GameTest]
    public void Others_lead_to_an_offer_wherever_it_stands()
    {
        Open("HomeTank");
        StoreView.ShowOffer("p_no_ads_nc");
        Frames(80);
        var key = Offer("p_no_ads_nc").Key;
        // The hit at the key's centre must be the key itself, so it has been brought into sight
        // with nothing over it.
        Assert.That((HomeSceneController.instance!.canvas3D.currentView?.GetType(), UiHit.At(UiPlay.CentreOf(key))), Is.EqualTo((typeof(StoreView), key.Object)));
    }

    [GameTest]
    public void Chances_are_told_line_by_line()
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        var button = new StoreItemRateButton();
        button.InitWithJson(JsonValue.Parse("""{"coin":12.5,"cube":"rare"}"""));
        // A plain number holds no chances, and the lines read before it stay.
        button.InitWithJson(5);
        button.OnClick();
        Assert.That(Alert, Is.EqualTo("Coins : 12.5\r\nCubes : rare"));
    }
}

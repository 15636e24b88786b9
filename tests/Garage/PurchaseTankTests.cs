/*
 * Tests the key below the tank on show: which panel it opens for each way of getting a tank, and
 * what a click on it asks, sends or opens. Look prepares a test by loading the home scene, placing
 * a network with a memory client, setting the purse and showing the tank; Shown then puts the open
 * panel into words. What the player would send is read from the client's line, and what the server
 * would answer is played by handing changes straight to the player data.
 */
using Game.Data.Store;
using Game.Data.Tanks;
using Game.Garage;
using Game.Garage.Boxes;
using Game.Garage.Home;
using Game.Garage.Store;
using Game.Garage.Unlocking;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Game.Showcase;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The key below the stand tells how one gets a tank, and where it can, gets it.</summary>
public sealed class PurchaseTankTests
{
    readonly MemoryClient client = new();

    static PurchaseTankButton Key => Scene.FindNamed("home")!.FindBelow<PurchaseTankButton>()!;

    /// <summary>
    /// Empty both when there is no alert yet and when it is hidden, so a test can compare it with
    /// "" to say that nothing is asked.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// The purse is set after the scene has loaded and before the tank is shown, so the key is
    /// drawn with these amounts. Whatever a test leaves out is set to 0, not left as the gallery
    /// has it.
    /// </summary>
    void Look(TankType tank, int coins = 0, int cubes = 0, int exp = 0)
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank");
        Frames(40);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetStoreModule(), new NetTankInfoModule() });
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = coins, ["cube"] = cubes, ["exp"] = exp });
        ShowSingleTankController.instance!.ShowTargetTank(tank);
        Frames(2);
    }

    /// <summary>What it says, by the panel that is open.</summary>
    static string Shown()
    {
        var panels = new[] { Key.purchaseRoot, Key.conditionUnlockRoot, Key.getInShopRoot }.Where(static panel => panel.IsActive).ToArray();
        // The two groups exclude each other: either the purchase root is on with exactly one panel
        // open and no shell buttons, or it is off with no panel and the shell buttons on. The
        // lines below rely on this when they take panels[0].
        Assert.That((panels.Length, Key.shellButtonRoot.IsActive), Is.EqualTo(Key.purchaseTankButtonRoot.IsActive ? (1, false) : (0, true)));
        return panels.Length == 0 ? "shells" : panels[0] == Key.purchaseRoot ? $"{Key.costTypeImage.Name} {Key.priceText.Text}"
            : panels[0] == Key.conditionUnlockRoot ? Key.conditionText.Text : Key.getInShopLocalize.Key;
    }

    [GameTest]
    public void It_says_how_one_gets_each_tank()
    {
        Look(TankType.E1);
        Assert.That(Shown(), Is.EqualTo("shells"), "it is his");
        var tanks = JsonValue.Parse(TableReader.LoadTxtFile("TankProperties"));
        // Each pair is an unlock type and what the key must then say. An unknown type such as
        // "whatever" opens no panel and leaves the shell buttons, even though the player does not
        // own the tank.
        foreach (var (type, words) in new[]
        {
            ("coin", $"coin {Price.Of(TankType.E3)}"), ("cube", $"cube {Price.Of(TankType.E3)}"),
            ("normal_gift_box", "UnlockInNormalGiftBox"), ("battle_gift_box", "UnlockInBattleGiftBox"),
            ("royal_gift_box", "UnlockInRoyalGiftBox"), ("store", "UnlockInStore"), ("condition", "Free from player level 50"),
            ("finish_level", Localization.Get("UnlockAfterFinishLevel")),
            ("new_player", Localization.Get("newbie_gift_unlock")), ("code", Localization.Get("redeem_code_unlock")), ("whatever", "shells"),
        })
        {
            tanks["3"]!["unlock_type"] = type;
            TableReader.ReloadTable("TankProperties", tanks.ToJson());
            // E3 may be on the stand already from the round before, so E4 is shown in between;
            // coming back to E3 makes the key read the reloaded table.
            ShowSingleTankController.instance!.ShowTargetTank(TankType.E4);
            ShowSingleTankController.instance.ShowTargetTank(TankType.E3);
            Assert.That(Shown(), Is.EqualTo(words));
        }
    }

    [GameTest]
    public void Who_is_short_of_coins_hears_it_and_nothing_is_sent()
    {
        // One coin below the price is the nearest case that must fail; the exact price, set
        // further down, must be enough.
        Look(TankType.E3, coins: Price.Of(TankType.E3) - 1);
        UiPlay.Click(Key.Key);
        Assert.That((Alert, client.Line.Sent.Count, Key.Key.Tone), Is.EqualTo((Localization.Get("Alt_NoEnoughCoin"), 0, Tone.Slate)));
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = Price.Of(TankType.E3) });
        Assert.That(Key.Key.Tone, Is.EqualTo(Tone.Green), "now he has them");
    }

    [GameTest]
    public void He_buys_the_tank_that_the_question_named()
    {
        Look(TankType.E3, coins: Price.Of(TankType.E3));
        UiPlay.Click(Key.Key);
        Assert.That(Alert, Is.EqualTo($"Buy the E3 Scorpion for {Price.Of(TankType.E3)} coins?\nIt's also the prize of chapter 2: if you have it by then, you get the coins back."));
        AlertView.instance!.OnCancelButtonClick();
        Assert.That(client.Line.Sent, Is.Empty);
        Frames(30);
        UiPlay.Click(Key.Key);
        // Another tank takes the stand while the question is open. The order must still name E3,
        // as it was bound to the tank when the question was asked.
        ShowSingleTankController.instance!.ShowTargetTank(TankType.E4);
        AlertView.instance.OnConfirmButtonClick();
        // The order is itself JSON inside a JSON string, hence the escaped quotes. That it is the
        // one message also shows that the cancelled question has sent nothing.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1300{"0":"{\"type\":\"tank\",\"tank_type\":\"E3\"}"}""" }));
        ShowSingleTankController.instance.ShowTargetTank(TankType.E3);
        PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = new() { ["3"] = """{"tank_id":3}""" } });
        Assert.That(Shown(), Is.EqualTo("shells"), "it has come");
    }

    /// <summary>The second chapter leads to it.</summary>
    [GameTest]
    public void Who_has_bought_a_prize_sees_his_coins_in_its_place([Values] bool hasIt)
    {
        Look(TankType.E3);
        if (hasIt)
            PlayerData.Singleton.ReceiveAddJdata(new() { ["tank"] = new() { ["3"] = """{"tank_id":3}""" } });
        HomeScreens.Open<LevelScreen>();
        Frames(40);
        // Pages count from 0, so 1 turns to the second chapter, whose prize is E3.
        HomeScreens.Find<LevelScreen>()!.Turned!(1);
        Frames(40);
        var prize = Scene.Active.FindAllBelow<PrizeCard>().Single(static card => card.Tank == TankType.E3);
        // The card shows one of two things: the tank's name while he lacks it, or its price as
        // returned coins once he has it. Without coins there is no label below, and the text is
        // null.
        Assert.That((prize.Name.IsSwitchedOn, prize.Coins.FindBelow<Label>()?.Text), Is.EqualTo((!hasIt, hasIt ? $"+{Price.Of(TankType.E3)}" : null)));
    }

    [GameTest]
    public void A_tank_that_rewards_a_level_is_free_from_then_on()
    {
        Look(TankType.T1);
        Assert.That((Shown(), Key.Key.Tone), Is.EqualTo(("Free from player level 20", Tone.Slate)));
        UiPlay.Click(Key.Key);
        Assert.That(Alert, Does.Contain("20"));
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        // So much experience lifts him past level 20. The stand then goes to E1 and back, so that
        // the key is drawn for the new level.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["exp"] = 1_000_000 });
        ShowSingleTankController.instance!.ShowTargetTank(TankType.E1);
        ShowSingleTankController.instance.ShowTargetTank(TankType.T1);
        Assert.That(Key.Key.Tone, Is.EqualTo(Tone.Green), "it is his for a click");
        UiPlay.Click(Key.Key);
        AlertView.instance.OnConfirmButtonClick();
        // One message in all: confirming the earlier alert, while the tank was still locked, has
        // sent nothing.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """910{"0":1001}""" }));
    }

    [GameTest]
    public void The_box_that_may_hold_it_stands_ready()
    {
        Look(TankType.T200);
        UiPlay.Click(Key.Key);
        Frames(30);
        var boxes = HomeScreens.Find<GiftBoxView>()!;
        Assert.That((boxes.Object.IsActive, boxes.currentOpenedCtrl), Is.EqualTo((true, boxes.royalBoxCtrl)));
    }

    [TestCase(TankType.E2, typeof(LevelScreen))]
    [TestCase(TankType.T100, typeof(StoreView))]
    [TestCase(TankType.T200, typeof(StoreView))]
    [TestCase(TankType.E1, typeof(GarageView))]
    [GameTest]
    public void Where_it_cannot_give_the_tank_it_leads_the_way(TankType tank, Type screen)
    {
        Look(tank);
        // E1 is his already, so its purchase key gives way to the shell buttons and the first of
        // these is pressed. For the other tanks the purchase key itself leads on.
        UiPlay.Click(Key.shellButtonRoot.IsActive ? Key.shellButtonRoot.FindBelow<Button>()! : Key.Key);
        Frames(30);
        Assert.That(HomeSceneController.instance!.canvas3D.currentView, Is.TypeOf(screen));
    }
}

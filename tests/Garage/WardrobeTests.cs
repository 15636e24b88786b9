/*
 * Drives the garage's paint and component tabs through the real scene and compares what the tank
 * wears, which paint is stored as chosen and what the panel says. Each test starts with Open,
 * which loads a tab, adds the network objects and shows a tank; Click then presses a cell and lets
 * frames pass. No server answers: the client keeps what was sent, and the tests hand the answers
 * to PlayerData themselves.
 */
using Game.Combat.Paints;
using Game.Data.Tanks;
using Game.Garage;
using Game.Garage.Home;
using Game.Garage.Upgrades;
using Game.Garage.Wardrobe;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Game.Showcase;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>What one looks at is tried on; what one owns is also kept.</summary>
public sealed class WardrobeTests
{
    readonly MemoryClient client = new();

    /// <summary>
    /// Looked up anew at each use, so it follows the scene when a test goes from tab to tab.
    /// </summary>
    static WardrobeController Panel => Scene.Active.FindBelow<WardrobeController>()!;

    static IEnumerable<WardrobeCell> Cells => Panel.Grid.FindAllBelow<WardrobeCell>();

    /// <summary>
    /// What the tank wears at the moment. LocalDBCtrl holds the stored choice, and the two differ
    /// while a paint is only tried on.
    /// </summary>
    static int Paint => ShowSingleTankController.CurrentTank!.Get<HealthColor>().PaintID;

    void Open(string tab, TankType tank)
    {
        // The tests compare English captions, so the language is set before the scene is loaded.
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{tab}");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetTankInfoModule() });
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = 5000 });
        ShowSingleTankController.instance!.ShowTargetTank(tank);
        Frames(2);
    }

    static void Click(int cell)
    {
        UiPlay.Click(Cells.ElementAt(cell).Object.Get<Button>());
        // Long enough for the paint to arrive. Tests that need it still on its way click the
        // button directly instead.
        Frames(40);
    }

    [GameTest]
    public void A_locked_paint_is_tried_on_and_one_of_his_own_is_kept()
    {
        Open("PaintView", TankType.E1);
        Assert.That((Cells.Count(), Panel.NameText.Text, Panel.PurchaseText.Text, Panel.PriceText.Object.IsActive), Is.EqualTo((5, "Factory finish", "It's yours", false)));
        Click(1);
        // Trying on changes the tank to 1001, but the stored choice stays 1000.
        Assert.That((Paint, LocalDBCtrl.GetTankSelectedPaintID(TankType.E1), Panel.NameText.Text, Panel.PriceText.Text),
            Is.EqualTo((1001, 1000, "Meadow", $"{Price.OfPaint(1001)}")));
        // Select is lazy, so the clicks happen while the assertion reads the sequence. Cell 2 goes
        // first, so that the panel ends on cell 1, the paint that is delivered next.
        Assert.That(new[] { 2, 1 }.Select(static cell =>
        {
            Click(cell);
            return Panel.PurchaseButton.Tone;
        }), Is.EqualTo(new[] { Tone.Slate, Tone.Yellow }), "the tank is not good enough for the other");
        PlayerData.Singleton.ReceiveAddJdata(new() { ["paint"] = new() { ["1001"] = """{"paint_id":1001}""" } });
        Assert.That((LocalDBCtrl.GetTankSelectedPaintID(TankType.E1), Panel.PurchaseText.Text), Is.EqualTo((1001, "It's yours")), "it has just become his");
        ClientTool.AlertPaintErrorCode(PaintErrorCode.Success);
        Assert.That(AlertView.IsShown, Is.False, "he sees it on his tank");
    }

    [GameTest]
    public void Who_changes_his_mind_at_once_keeps_his_paint()
    {
        Open("PaintView", TankType.E1);
        UiPlay.Click(Cells.ElementAt(1).Object.Get<Button>());
        Click(0); // while the tin is still on its way
        Assert.That((Paint, Panel.NameText.Text), Is.EqualTo((1000, "Factory finish")));
    }

    [GameTest]
    public void What_was_only_tried_on_does_not_come_home()
    {
        Open("PaintView", TankType.E1);
        UiPlay.Click(Cells.ElementAt(1).Object.Get<Button>());
        HomeSceneController.instance!.canvas3D.Back(closeImmediatly: false); // while the tin is still on its way
        Frames(40);
        // The 40 frames leave the paint time to arrive after he has left, and it must not be put
        // on then.
        Assert.That(Paint, Is.EqualTo(1000));
        HomeScreens.Open<PaintView>();
        Frames(40);
        Assert.That(Panel.NameText.Text, Is.EqualTo("Factory finish"));
        Click(1);
        Assert.That(Paint, Is.EqualTo(1001), "he can try it on again");
    }

    [GameTest]
    public void What_was_only_tried_on_is_off_in_the_next_tab_but_not_while_he_goes_round_the_tank()
    {
        Open("PaintView", TankType.E1);
        Click(1);
        HomeScreens.Open<PropertyView>();
        Frames(40);
        Assert.That(Paint, Is.EqualTo(1001));
        HomeSceneController.instance!.canvas3D.Back(closeImmediatly: false);
        Frames(40);
        Assert.That((Paint, Panel.NameText.Text), Is.EqualTo((1001, "Meadow")));
        HomeScreens.Open<UpgradeView>();
        // No frame passes before this check: opening the tab takes the paint off at once.
        Assert.That(Paint, Is.EqualTo(1000));
        HomeScreens.Open<PaintView>(); // before the tab has gone
        Frames(40);
        Assert.That(Panel.NameText.Text, Is.EqualTo("Factory finish"));
    }

    [GameTest]
    public void He_gets_what_the_question_was_about()
    {
        Open("PaintView", TankType.E1);
        Click(1);
        UiPlay.Click(Panel.PurchaseButton);
        // The choice changes while the question is open. The order must still name 1001, the paint
        // it was asked about.
        Panel.Pick(Cells.ElementAt(2).Garment);
        AlertView.instance!.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """932{"0":1001}""" }));
        HomeScreens.Open<UpgradeView>();
        Frames(40);
        // The answer comes when another tab is open and the tried paint is off, yet 1001 is both
        // stored and put on.
        PlayerData.Singleton.ReceiveAddJdata(new() { ["paint"] = new() { ["1001"] = """{"paint_id":1001}""" } });
        Assert.That((LocalDBCtrl.GetTankSelectedPaintID(TankType.E1), Paint), Is.EqualTo((1001, 1001)), "it came late, and he has paid for it");
    }

    [GameTest]
    public void Only_some_tanks_carry_components()
    {
        Open("UpgradeView", TankType.E11);
        HomeScreens.Open<ComponentView>();
        Frames(40);
        Click(1);
        Assert.That((Cells.Count(), Panel.NameText.Text, Panel.CurrencyIcon.Name, Panel.LevelText.Text), Is.EqualTo((2, "Heavy Carousel", "part", "Needs a tank of level 2")));
        // E1 has no components, so changing the tank while their page is open must lead back to
        // the upgrades and remove the tab's button.
        ShowSingleTankController.instance!.ShowTargetTank(TankType.E1);
        Frames(40);
        var garage = HomeScreens.Find<GarageView>()!;
        Assert.That((garage.Current?.GetType(), garage.Object.FindNamed("components")), Is.EqualTo((typeof(UpgradeView), (SceneObject?)null)), "no page for what a tank can't have");
    }
}

/*
 * Checks the upgrade tab against a MemoryClient, with the test itself speaking for the game
 * server. Open loads the tab, places the network, tells the tank's level, steps, parts and the
 * diamonds, and then puts E1 on the stand. From there a click is judged by what client.Line.Sent
 * holds, and Tell passes new values to PlayerData as the server's answer would.
 */
using Game.Data.Tanks;
using Game.Garage.Upgrades;
using Game.Net.Despatch;
using Game.Showcase;
using Game.Tanks.Kit;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The tab shows only what the game server has said, and asks once for each click.</summary>
public sealed class UpgradeViewTests
{
    readonly MemoryClient client = new();
    readonly NetTankInfoModule tanks = new();

    static TankPropertyCellsController Panel => Scene.Active.FindBelow<TankPropertyCellsController>(inactive: true)!;

    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// Single throws if the panel has no cell for the property or more than one.
    /// </summary>
    static TankPropertyCell Cell(TankProperty property) => Panel.tankProperties.Single(cell => cell.tankPropertiesType == property);

    /// <summary>Shows a tank of the player's with as many steps in each property, and another number in its health.</summary>
    void Open(int level, int steps, int health, int diamonds = 0, int parts = 0)
    {
        Localization.language = "English";
        Scene.Load("Gallery/Home/UpgradeView");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), tanks });
        // With three dollar signs only triple braces are filled in, so the single ones stay JSON.
        // Health has its own number, so that a test can leave just that one property unfinished.
        Tell("tank", $$$"""{"1":{"tank_level":{{{level}}},"health":{{{health}}},"armor":{{{steps}}},"damage":{{{steps}}},"inner_defence":{{{steps}}}}}""");
        Tell("tank_extra", $$$"""{"1":{"part":{{{parts}}}}}""");
        Tell("diamond", $"{diamonds}");
        ShowSingleTankController.instance!.ShowTargetTank(TankType.E1);
        Frames();
    }

    /// <summary>The game server's word.</summary>
    static void Tell(string column, string value) => PlayerData.Singleton.ReceiveChangeJdata(new() { [column] = JsonValue.Parse(value) });

    [GameTest]
    public void A_cell_shows_the_steps_of_this_level_and_one_click_is_one_message()
    {
        // A level has 5 steps, so at level 2 ten are behind and 13 shows as 3 on the bar. The next
        // step costs 14, just what the player has.
        Open(level: 2, steps: 15, health: 13, diamonds: 14);
        var cell = Cell(TankProperty.Health);
        Assert.That((cell.Bar.Steps, cell.valueText.Text, cell.upgradeValueText.Text, cell.upgradeCostText.Text), Is.EqualTo((3, "3585", "+45", "14")));
        UiPlay.Click(cell.upgradePropertyBtn);
        Frames(10);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """900{"0":1,"1":1}""" }));
        Assert.That(cell.Bar.Steps, Is.EqualTo(3), "nothing is true before the game server has said it");
        Tell("diamond", "0");
        // Health 14 gives 4 on the bar and a cost of 15, with no diamonds left to pay it; the
        // promised gain is then blank and a click sends nothing.
        Tell("tank", """{"1":{"health":14}}""");
        Assert.That((cell.Bar.Steps, cell.upgradeCostText.Text, cell.upgradeValueText.Text), Is.EqualTo((4, "15", "")), "what he can't pay promises nothing");
        UiPlay.Click(cell.upgradePropertyBtn);
        Assert.That((Alert, client.Line.Sent.Count), Is.EqualTo((Localization.Get("Alt_NoEnoughDiamond"), 1)));
    }

    /// <summary>Whoever means to go on and presses Enter again and again.</summary>
    [GameTest]
    public void Enter_takes_a_step_only_for_who_has_gone_there()
    {
        Open(level: 0, steps: 0, health: 0, diamonds: 100);
        // Four strokes on the freshly opened tab must send nothing; Down has to lead to a cell
        // before Enter counts.
        for (var i = 0; i < 4; i++)
            Strike(Key.Enter);
        Assert.That(client.Line.Sent, Is.Empty);
        Strike(Key.Down);
        Strike(Key.Enter);
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """900{"0":1,"1":1}""" }));
    }

    static void Strike(Key key)
    {
        UiPlay.Strike(key);
        Frames(10);
    }

    [GameTest]
    public void The_last_step_of_a_level_says_what_all_of_them_are_good_for()
    {
        // The step from 4 to 5 is made by Tell and not by a click, so the toast has to come from
        // the change in the data.
        Open(level: 0, steps: 5, health: 4, diamonds: 5);
        Tell("tank", """{"1":{"health":5}}""");
        Assert.That(Toast.instance!.Object.FindBelow<Label>()!.Text, Is.EqualTo("It now takes 6 hits to stop it, not 5."));
        Assert.That(Cell(TankProperty.Health).upgradePropertyBtn.IsUsable, Is.False);
    }

    [GameTest]
    [TestCase(4, 0, "upgrade_requires_attributes_max")]
    [TestCase(5, 1, "insufficient_parts")]
    [TestCase(5, 0, "")]
    public void The_next_level_is_asked_for_once_it_can_be_had(int health, int lacksParts, string refusal)
    {
        // Parts are exactly the price of the next level, or one less, and health is finished at 5
        // or one step short; either lack must give its own refusal and send nothing.
        Open(level: 0, steps: 5, health, parts: ValueAlgorithmCommon.GetUpgradeTankCostParts((int)TankType.E1, 0) - lacksParts);
        UiPlay.Click(Panel.UpgradeKey);
        Assert.That((Alert, string.Join(" ", client.Line.Sent)), Is.EqualTo(refusal == "" ? ("", """920{"0":1}""") : (Localization.Get(refusal), "")));
    }

    [GameTest]
    public void A_crane_rivets_a_star_to_its_key_and_puts_it_back([Values] bool isHasty)
    {
        Open(level: 0, steps: 5, health: 5, parts: 10);
        Frames(100); // it hops for joy
        // Here tanks is the stand's object, which the crane lifts, and hides the field of that
        // name.
        var (tanks, stars) = (ShowSingleTankController.instance!.Object, ShowSingleTankController.CurrentTank!.Get<KeyStars>());
        var place = (tanks.Position, tanks.Rotation);
        Tell("tank", """{"1":{"tank_level":1}}""");
        Tell("tank_extra", """{"1":{"part":0}}""");
        // After 50 frames the stand is up, but the star isn't counted yet, neither on the tank nor
        // on the panel.
        Frames(50);
        Assert.That((stars.Count, Panel.Stars.Count, tanks.Position.Y - place.Position.Y > 0.1f), Is.EqualTo((0, 0, true)), "it is on its way");
        UiPlay.Click(Panel.UpgradeKey);
        Assert.That(Alert, Is.Empty, "a second click hides nothing of it");
        // A second level told during the ride must not be lost: at the end both stars are there.
        if (isHasty)
            Tell("tank", """{"1":{"tank_level":2}}""");
        Frames(250);
        Assert.That((stars.Count, Panel.Stars.Count), Is.EqualTo(isHasty ? (2, 2) : (1, 1)));
        Assert.That(Vector3.Distance(tanks.Position, place.Position), Is.Zero.Within(0.01f));
        // A quaternion and its negative are the same rotation, so the sign of the dot product is
        // dropped.
        Assert.That(MathF.Abs(Quaternion.Dot(tanks.Rotation, place.Rotation)), Is.EqualTo(1).Within(0.001f));
        Assert.That(Toast.instance!.Object.FindBelow<Label>(inactive: true)!.Text, Is.EqualTo(Localization.Get("level_has_more_steps")));
    }

    [GameTest]
    public void A_star_is_not_for_the_tank_that_comes_onto_the_stand_meanwhile()
    {
        Open(level: 0, steps: 5, health: 5, parts: 10);
        Frames(100); // it hops for joy
        var (tanks, height) = (ShowSingleTankController.instance!, ShowSingleTankController.instance!.Object.Position.Y);
        Tell("tank", """{"1":{"tank_level":1}}""");
        Frames(80);
        // The tank changes while the crane is at work. T1 has no level here and must get no star,
        // while E1 shows its own within two frames when it comes back.
        tanks.ShowTargetTank(TankType.T1);
        Frames(100);
        Assert.That((Panel.Stars.Count, ShowSingleTankController.CurrentTank!.Get<KeyStars>().Count), Is.EqualTo((0, 0)));
        Assert.That(tanks.Object.Position.Y, Is.EqualTo(height).Within(0.01f), "the crane has let go");
        tanks.ShowTargetTank(TankType.E1);
        Frames(2);
        Assert.That((Panel.Stars.Count, ShowSingleTankController.CurrentTank!.Get<KeyStars>().Count), Is.EqualTo((1, 1)));
    }

    [GameTest]
    public void A_tank_of_the_highest_level_sells_its_parts()
    {
        Open(level: 4, steps: 25, health: 25, parts: 7);
        Assert.That((Panel.UpgradeKey.Object.IsActive, Panel.Stars.Count, Panel.upgradeTankButtonText.Text), Is.EqualTo((false, 4, "7/-")));
        UiPlay.Click(Panel.sellTankComponentButton.Get<Button>());
        // 100 is more than the 7 parts there are, and the message asks for 7: the amount is held
        // to what can be sold.
        ChooseAmountView.instance!.Amount = 100;
        ChooseAmountView.instance.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """931{"0":1,"1":7}""" }));
    }

    [GameTest]
    public void The_key_that_takes_universal_parts_says_how_many_there_are()
    {
        Open(level: 0, steps: 0, health: 0);
        Tell("common_components", "150");
        Assert.That(Panel.Object.FindNamed("universal parts")!.FindBelow<Label>()!.Text, Is.EqualTo("150"));
        UiPlay.Click(Panel.Object.FindNamed("exchange")!.Get<Button>());
        Assert.That(ChooseAmountView.instance!.Amount, Is.EqualTo(ValueAlgorithmCommon.GetUpgradeTankCostParts((int)TankType.E1, 0)), "as many as the next level takes");
        // The player has 150, yet the message takes only 100, so the amount is held below what he
        // owns.
        ChooseAmountView.instance.Amount = 150;
        ChooseAmountView.instance.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """930{"0":1,"1":100}""" }));
    }

    [GameTest]
    public void Each_class_has_its_properties_and_a_stranger_s_tank_can_only_be_looked_at()
    {
        Open(level: 2, steps: 15, health: 15, diamonds: 100);
        foreach (var (tank, count) in new[] { (TankType.E1, 4), (TankType.T1, 5) })
        {
            ShowSingleTankController.instance!.ShowTargetTank(tank);
            Assert.That(Panel.tankProperties.Count(cell => cell.Object.IsActive), Is.EqualTo(count), $"{tank}");
        }
        // T1 came last in the loop and nothing was told of it, so it shows no stars or steps, and
        // 100 diamonds don't make its key usable.
        Assert.That((Panel.Stars.Count, Cell(TankProperty.Health).Bar.Steps, Cell(TankProperty.Health).upgradePropertyBtn.IsUsable), Is.EqualTo((0, 0, false)));
    }
}

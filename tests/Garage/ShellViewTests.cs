/*
 * Plays the shelf through the real garage screens. Open loads a tab and puts the network objects
 * into its scene, Give feeds in shell data as the server would, and the tests then press keys,
 * drag and click. They read the outcome from the panel, from Current, from the choice stored by
 * BaseTankBody or from the messages in client.Line.Sent. Open has to come first, since the static
 * helpers look into the active scene. Give also makes a shell the player's own; one that he lacks
 * can be looked at but does not become the stored choice.
 */
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Projectiles;
using Game.Data.Scenes;
using Game.Data.Shells;
using Game.Garage.Shells;
using Game.Garage.Upgrades;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Game.Showcase;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>The shelf in the garage: what is in the middle is what the tank fires.</summary>
public sealed class ShellViewTests
{
    readonly MemoryClient client = new();

    static ShellFragCountText Fragments => Scene.Active.FindBelow<ShellFragCountText>()!;

    static ExplosionObjectType Current => ShowShellsController.CurrentShellType;

    /// <summary>
    /// A missing alert and an inactive one both read as empty text, so a test can compare "nothing
    /// was said" without asking for null.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    static Vector2 Tray => UiPlay.CentreOf(Scene.Active.FindBelow<ShellTray>()!);

    /// <summary>
    /// The language is fixed because the tests compare English texts. The network objects come
    /// after the load, so that they stand in the new scene and are there before the first Give.
    /// </summary>
    void Open(string tab = nameof(SelectShellView), TankType tank = TankType.E1)
    {
        Localization.language = "English";
        Scene.Load($"Gallery/Home/{tab}");
        Frames(60);
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetShellsInfoModule() });
        ShowSingleTankController.instance!.ShowTargetTank(tank);
        Frames(2);
    }

    /// <summary>The game server's word about a shell.</summary>
    static void Give(ExplosionObjectType shell, int level = 0, int fragments = 0) => PlayerData.Singleton.ReceiveAddJdata(new()
    {
        ["shell"] = new() { [$"{shell:D}"] = $$"""{"shell_id":{{shell:D}},"shell_level":{{level}},"shell_frag_count":{{fragments}}}""" },
    });

    /// <summary>
    /// Escape closes the tab, and the 40 frames let it finish before the stored choice is read.
    /// </summary>
    static void Leave()
    {
        UiPlay.Strike(Key.Escape);
        Frames(40);
    }

    [GameTest]
    public void Mouse_wheel_and_keys_move_the_row_and_the_panel_follows()
    {
        Open();
        Give(ExplosionObjectType.HE);
        UiPlay.Strike(Key.Right);
        Assert.That((Current, Scene.Active.FindBelow<ShellDescriptionText>()!.nameText.Text), Is.EqualTo((ExplosionObjectType.HE, "High Explosive")));
        Frames(30);
        // One place on the shelf is 115 wide on the screen. The drag runs from +115 to -115, which
        // is two places: from HE past HEP to AP.
        var step = new Vector2(115, 0);
        UiPlay.Drag(Tray + step, Tray, Tray - step);
        Frames(30);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.AP), "two places to the left, and a little push");
        InputDevices.PointAt(Tray);
        // The pointer lies on the tray when the wheel turns. One notch goes one place back, from
        // AP to HEP.
        InputDevices.Scroll(1);
        Frames(2);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.HEP));
        Frames(30);
        // A Drag with a single point is a click. HE lies one step to the left of HEP, and Current
        // changes at once, while the row needs the frames after it to arrive.
        UiPlay.Drag(Tray - step);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.HE), "a click fetches a shell");
        Frames(30);
        // Three places to the right and later three to the left lead back to HE.
        UiPlay.Drag(Tray + 3 * step);
        Frames(30);
        Assert.That(Current, Is.Not.EqualTo(ExplosionObjectType.HE), "also the last one on the shelf");
        UiPlay.Drag(Tray - 3 * step);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.HE), "and the first");
        // This way is 250 long, more than two places, but it begins and ends off the tray.
        UiPlay.Drag(new(300, 600), new(100, 600), new(50, 600));
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.HE), "who drags elsewhere turns the tank");
    }

    [GameTest]
    public void The_tank_takes_what_is_in_the_middle_if_the_player_has_it()
    {
        Open();
        Give(ExplosionObjectType.HE);
        UiPlay.Strike(Key.Right);
        Assert.That(Toast.instance!.Object.FindBelow<Label>()!.Text, Is.EqualTo("E1 Pip is loaded with: High Explosive"), "who only wants to read about it reads that, too");
        Leave();
        Assert.That((BaseTankBody.GetTankSelectedShell(TankType.E1), ShowShellsController.instance!.Object.IsActive), Is.EqualTo((ExplosionObjectType.HE, false)));
        HomeScreens.Open<SelectShellView>();
        Frames(40);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.HE));
        // The player was never given HEP, so this step brings cardboard into the middle. Opening
        // another view also leaves the shelf, and the stored choice must stay HE.
        UiPlay.Strike(Key.Right);
        HomeScreens.Open<UpgradeView>();
        Frames(40);
        Assert.That(BaseTankBody.GetTankSelectedShell(TankType.E1), Is.EqualTo(ExplosionObjectType.HE), "cardboard is not fired");
    }

    /// <summary>The friends in his room may begin while he stands here.</summary>
    [GameTest]
    public void Who_is_called_from_the_shelf_to_a_battle_fires_what_was_in_the_middle()
    {
        Open();
        Give(ExplosionObjectType.HE);
        UiPlay.Strike(Key.Right);
        // There is no Leave before this: the scene changes while the shelf is still open, and the
        // choice must be stored all the same.
        TankBaseSceneController.GoToStandAloneScene(TankType.E1, 0);
        Visitor.Until(() => BaseCampObject.localCampObject != null, "his tank");
        Assert.That(BaseTankBody.GetTankSelectedShell(TankType.E1), Is.EqualTo(ExplosionObjectType.HE));
    }

    [GameTest]
    public void Another_tank_has_other_shells_and_some_have_two_weapons()
    {
        Open(tank: TankType.E3);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.SBM));
        ShowSingleTankController.instance!.ShowTargetTank(TankType.T61);
        Give(ExplosionObjectType.SGM);
        Give(ExplosionObjectType.HE_GM);
        Give(ExplosionObjectType.AP);
        Frames(2);
        var view = Scene.Active.FindBelow<SelectShellView>()!;
        UiPlay.Strike(Key.Left);
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.SS), "the first");
        view.OnSubWeaponButtonClick();
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.SGM));
        // Each of the two weapons keeps its own choice. The second one goes from SGM to HE_GM
        // here, and the main one is still at SS when its button is pressed.
        UiPlay.Strike(Key.Right);
        view.OnMainWeaponButtonClick();
        Assert.That(Current, Is.EqualTo(ExplosionObjectType.SS));
        Leave();
        Assert.That((BaseTankBody.TryGetLocalSelectedSecondShell(TankType.T61, out var second), second), Is.EqualTo((true, ExplosionObjectType.HE_GM)));
        // E3 was shown before T61, and nothing done for T61 may change its choice.
        Assert.That(BaseTankBody.GetTankSelectedShell(TankType.E3), Is.EqualTo(ExplosionObjectType.SBM));
    }

    /// <summary>
    /// The player gets the price of the level less what the case takes away. With the full price
    /// one request goes out. One coin short brings an alert and no request. One fragment short
    /// turns the number red and shows Where. Level 4 has nothing further to buy, so a dash stands
    /// in place of the price.
    /// </summary>
    [GameTest]
    [TestCase(3, 0, 0, "<color=#00ff00>{0}</color>/{1}", "", "810{\"0\":1000}")]
    [TestCase(3, 0, 1, "<color=#00ff00>{0}</color>/{1}", "Alt_NoEnoughCoin", "")]
    [TestCase(3, 1, 0, "<color=#ff0000>{0}</color>/{1}", "", "")]
    [TestCase(4, 0, 0, "<color=#00ff00>{0}</color>/-", "", "")]
    public void A_level_costs_fragments_and_coins(int level, int lacksFragments, int lacksCoins, string text, string alert, string asked)
    {
        Open();
        var price = Price.OfLevel(ExplosionObjectType.SS, level);
        Give(ExplosionObjectType.SS, level, price.Fragments - lacksFragments);
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["coin"] = price.Coins - lacksCoins });
        Assert.That(Fragments.fragCountText.Text, Is.EqualTo(string.Format(text, price.Fragments - lacksFragments, price.Fragments)));
        Assert.That(Fragments.Where.IsActive, Is.EqualTo(lacksFragments > 0), "and there are more in boxes");
        // FirstKey can be null, and then nothing is clicked; the check below still holds, with no
        // alert and no message.
        if (Fragments.FirstKey is { } key)
            key.Get<Button>().Click();
        Assert.That((Alert, string.Join(" ", client.Line.Sent)), Is.EqualTo((alert == "" ? "" : Localization.Get(alert), asked)));
    }

    [GameTest]
    public void Nothing_is_said_over_a_new_star()
    {
        Open();
        // The click at the end of a round sends the request that the next round answers, so round
        // 0 has no answer to receive. The new level arrives before that answer, and neither may
        // raise an alert. Level 0 shows one star, level 2 three.
        for (var level = 0; level < 3; level++)
        {
            Give(ExplosionObjectType.SS, level, fragments: 90);
            if (level > 0)
                client.Line.Receive(810, """{"0":0}""");
            Frames(60);
            Assert.That((Scene.Active.FindBelow<ShellLevelUI>()!.stars.Count, Alert), Is.EqualTo((level + 1, "")));
            Fragments.OnUpgradeShellButtonClick();
        }
    }

    [GameTest]
    public void The_highest_level_sells_what_is_left_over()
    {
        Open();
        Give(ExplosionObjectType.SS, level: 4, fragments: 250);
        var stars = Scene.Active.FindBelow<ShellLevelUI>()!.stars;
        Assert.That((stars.Count, stars.Most), Is.EqualTo((5, 5)));
        UiPlay.Click(Fragments.sellShellButton);
        // 250 are asked for, but 100 are put up for sale, and the coins are reckoned from those
        // 100.
        ChooseAmountView.instance!.Amount = 250;
        ChooseAmountView.instance.OnConfirmButtonClick();
        var coins = 100 * Price.OfFragment(ExplosionObjectType.SS);
        Assert.That(Alert, Is.EqualTo($"Pieces to sell: 100. You get {coins} Coins.\nCoins: 2450 → {2450 + coins}"));
        // The key is struck while the question is open. The message must still carry the shell
        // that the question was about, with the same number that SS has in the upgrade request.
        UiPlay.Strike(Key.Right);
        AlertView.instance!.OnConfirmButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """821{"0":1000,"1":100}""" }));
    }

    [GameTest]
    public void Cardboard_tells_nothing()
    {
        Open(nameof(ShowAllShellsView));
        // This brings HE into the middle before there is any data for it.
        UiPlay.Strike(Key.Right);
        var (numbers, words) = (Scene.Active.FindBelow<ShellLevelUI>()!, Scene.Active.FindBelow<ShellDescriptionText>()!);
        Assert.That((words.nameText.Text, numbers.stars.Count, numbers.rarityText.Text, Fragments.fragCountText.Text), Is.EqualTo(("Still a secret", 0, "-", "-")));
        Assert.That(numbers.Values.Values.Append(numbers.rangeText).Select(static label => label.Text), Is.All.EqualTo("-"));
        Assert.That((Fragments.upgradeStarButton.Object.IsActive, Fragments.sellShellButton.Object.IsActive), Is.EqualTo((false, false)));
        // The open panel takes up the new data without another move, and level 2 becomes three
        // stars.
        Give(ExplosionObjectType.HE, level: 2);
        Assert.That((words.nameText.Text, numbers.stars.Count, numbers.rangeText.Text), Is.EqualTo(("High Explosive", 3, "2.5")));
        ShellLevelUI.ShowUpgradeableInfo(ShellUpgradeableProperty.ExtraDamage);
        // The bracket follows an arrow, so the marked value is not the first one. The last value,
        // 6, has no bracket; it is what a shell of level 4 carries in battle in the next test.
        Assert.That(Alert, Does.StartWith("Damage %\n").And.Contain(" -> [").And.EndsWith("> 6"));
    }

    [GameTest]
    public void What_is_chosen_flies_in_the_next_battle_and_is_as_good_as_it_was_made()
    {
        Open();
        Give(ExplosionObjectType.HE, level: 4);
        UiPlay.Strike(Key.Right);
        Leave();
        TankBaseSceneController.GoToStandAloneScene(TankType.E1, 0);
        Visitor.Until(() => BaseCampObject.localCampObject != null, "his tank");
        Frames(5);
        var tank = (NetTankBody)BaseCampObject.localCampObject!;
        tank.turret!.FireAt(tank.Object.Position + tank.Object.Forward * 9);
        Frames(15);
        // Single fails on no match and on more than one, so exactly one shell must be in use 15
        // frames after the shot. Idle ones are left out.
        var shell = Scene.FindAll<BaseTankShell>().Single(static shell => !shell.IsIdle);
        Assert.That((shell.MyExplosionObjectType, shell.damage.extraPerDamage), Is.EqualTo((ExplosionObjectType.HE, 6)));
    }
}

/*
 * Loads the upgrade view, puts a chosen tank on the stand and checks what card, marks, reverse
 * gear and power score say of it. Visit has to come first, as it loads the scene that Card
 * searches; Give adds a tank to the player's data afterwards. Several checks follow a change
 * without stepping a frame, so those labels have to react to the change of tank or data itself.
 */
using Game.Combat;
using Game.Showcase;
using Game.Showcase.Labels;
using Tests.Ui;

namespace Tests.Showcase;

/// <summary>What one reads of the tank on the stand. The player has E1 alone.</summary>
public sealed class TankLabelTests
{
    static SceneObject Card => Scene.FindNamed("tank card")!;

    static void Visit(TankType tank)
    {
        // Set before the load, because a test compares the literal English text "Level 5".
        Localization.language = "English";
        Scene.Load("Gallery/Home/UpgradeView");
        Frames(40);
        ShowSingleTankController.instance!.ShowTargetTank(tank);
        Frames(2);
    }

    /// <summary>
    /// The level counts from zero: a tank given with level 4 is shown as "Level 5".
    /// </summary>
    static void Give(TankType tank, int level = 0) => PlayerData.Singleton.ReceiveAddJdata(new()
    {
        ["tank"] = new JsonValue { [$"{tank:D}"] = new JsonValue { ["tank_id"] = (int)tank, ["tank_level"] = level }.ToJson() },
    });

    [GameTest]
    public void The_card_of_a_tank_tells_its_level_or_that_it_is_locked()
    {
        Visit(TankType.E10);
        var head = Card.FindBelow<TankLevelLockTypeUI>()!;
        Assert.That((head.lockImage.IsActive, head.levelText.Object.IsActive), Is.EqualTo((true, false)));
        // The tank is not chosen again and no frame passes, so the card must follow the player's
        // data while E10 stays on the stand.
        Give(TankType.E10, level: 4);
        Assert.That((head.lockImage.IsActive, head.levelText.Object.IsActive, head.levelText.Text, head.tankClassTypeImage.Name),
            Is.EqualTo((false, true, "Level 5", TableReader.TankPropertiesTable[10].tank_class)));
        Assert.That(Card.FindBelow<TankDescriptionText>()!.localize.Key, Is.EqualTo("E10Desc"));
    }

    [GameTest]
    public void Weapons_are_shown_and_a_second_one_only_where_there_is_one()
    {
        Visit(TankType.E3);
        // Both icons are looked up once and read again after the change to T61, so the card must
        // switch the second one on and off rather than create it.
        var (main, second) = (Card.FindNamed("weapon")!.Get<Icon>(), Card.FindNamed("second weapon")!.Get<Icon>());
        Assert.That((main.Name, second.IsEnabled), Is.EqualTo(("wp_SBM", false)));
        ShowSingleTankController.instance!.ShowTargetTank(TankType.T61);
        Assert.That(second.IsEnabled, Is.True);
    }

    /// <summary>
    /// With reverse false the mark is hidden on E1, which he has, and shown on E5, which he lacks.
    /// With reverse true both results turn round.
    /// </summary>
    [TestCase(false, false)]
    [TestCase(true, true)]
    [GameTest]
    public void A_mark_is_for_tanks_that_he_lacks_or_has(bool reverse, bool isForOwn)
    {
        Visit(TankType.E1);
        Scene.Active.Add(new UiObject("mark") { new("lock", out var mark), new TankLockUI { lockImage = mark, reverse = reverse } });
        // The mark is added to a running scene, so it gets two frames to take its first state; the
        // later change of tank needs none.
        Frames(2);
        Assert.That(mark.IsActive, Is.EqualTo(isForOwn));
        ShowSingleTankController.instance!.ShowTargetTank(TankType.E5);
        Assert.That(mark.IsActive, Is.EqualTo(!isForOwn));
    }

    [GameTest]
    public void Each_tank_has_its_own_reverse_gear()
    {
        Visit(TankType.E1);
        var gear = Card.FindBelow<TankOpenReverseModeButton>()!;
        UiPlay.Click(Card.FindNamed("main")!.Get<Button>());
        // E1 has one mode only, so the second button stays hidden while the main mode goes on and
        // its text turns black.
        Assert.That((BaseTankBody.GetTankIfOpenReverseMode(TankType.E1), gear.reverseModeTxt.Color, gear.subReversButton.IsActive), Is.EqualTo((true, Color.Black, false)));
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get("reverse_mode_on_practice_advice")));

        Give(TankType.T200);
        ShowSingleTankController.instance!.ShowTargetTank(TankType.T200);
        gear.OnClickSub();
        // T200 has a second mode with a flag of its own: switching that on leaves the main mode
        // off.
        Assert.That((gear.subReversButton.IsActive, BaseTankBody.GetTankIfOpenReverseModeSub(TankType.T200), BaseTankBody.GetTankIfOpenReverseMode(TankType.T200)), Is.EqualTo((true, true, false)));

        ShowSingleTankController.instance.ShowTargetTank(TankType.E5);
        // E5 is not his, so the click changes no mode and only brings up the alert that says why.
        gear.OnClick();
        Assert.That((gear.bgImg.Object.IsActive, gear.subReversButton.IsActive, BaseTankBody.GetTankIfOpenReverseMode(TankType.E5)), Is.EqualTo((false, false, false)));
        Assert.That(AlertView.instance.alertText.Text, Is.EqualTo(Localization.Get("tank_not_unlocked_reverse_mode")));
    }

    [GameTest]
    public void Power_is_what_all_tanks_and_shells_add_up_to()
    {
        Visit(TankType.E1);
        var player = PlayerData.Singleton;
        Assert.That(CommonTool.GetPlayerTankScore(player), Is.EqualTo(200));
        // Written straight into the data, with no message received: the score is worked out anew
        // on each call. Health 5 and tank_level 1 together raise it from 200 to 615.
        player.GetTankData(TankType.E1).health = 5;
        player.GetTankData(TankType.E1).tank_level = 1;
        Assert.That(CommonTool.GetPlayerTankScore(player), Is.EqualTo(615));
    }

    [GameTest]
    public void A_lock_hangs_over_a_thing_until_the_property_says_1()
    {
        Visit(TankType.E1);
        var thing = Place(new("thing", at: new(0, 1, 0)));
        // The tween sits on the lock, and TankHomeUI needs both, so each is handed out of the
        // initializer before home is built.
        Scene.FindNamed("canvas")!.Add(new UiObject("info", out var info)
        {
            new("lock", out var mark) { new VController().As(out var tween), new VAlpha() },
            new TankHomeUI { target = thing, typeString = "cube", yOffset = 30, lockImageUI = mark, lockTween = tween }.As(out var home),
        });
        Frames(2);
        var place = Camera.Main!.ToScreen(thing.Position);
        // The lock's parent follows the point where the thing appears on the screen, raised by
        // yOffset, here 30; one unit of tolerance allows for rounding.
        Assert.That((info.Position.X, info.Position.Y), Is.EqualTo((place.X, place.Y + 30)).Within(1f));
        Assert.That((home.unlocked, mark.IsActive), Is.EqualTo((false, true)));
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["cube"] = 1 });
        // Called after the property has become 1, and the lock is gone without a further frame.
        home.Show(true);
        Assert.That((home.unlocked, mark.IsActive), Is.EqualTo((true, false)));
    }
}

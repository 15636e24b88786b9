/*
 * Plays the home scene on a fixed day and checks what the daily rewards show and send: sign-in
 * calendar, gift train, tasks, daily offers, cube card and promotions. Most tests begin with
 * ComeHome, which sets the clock, loads the scene, places the net modules beside a MemoryClient
 * and feeds in the player's data. A test then clicks or calls a module and compares
 * client.Line.Sent with the messages it expects. It plays the server's part itself: Change alters
 * the player's data, and client.Line.Receive delivers a reply. Clock, language, player data and
 * module singletons are static, so a test sets those it depends on before it looks.
 */
using Game.Data.Store;
using Game.Data.Tasks;
using Game.DevTools.Gallery;
using Game.Garage.Days.Calendar;
using Game.Garage.Days.CubeCard;
using Game.Garage.Days.Promotions;
using Game.Garage.Days.Tasks;
using Game.Garage.Days.Train;
using Game.Garage.Home;
using Game.Garage.Store;
using Game.Garage.Store.Daily;
using Game.Net.Despatch;
using Game.Presentation.Views;
using Game.Social;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>What the player finds at home on another day, and what his game asks for then.</summary>
public sealed class NewDayTests
{
    /// <summary>
    /// Noon on the 25th, so a date of 2026-12-24 in the data means that the player took something
    /// yesterday, and 2026-12-25 that he has had it today.
    /// </summary>
    static readonly DateTimeOffset Friday = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);

    readonly MemoryClient client = new();

    /// <summary>
    /// Gives an empty string both when there is no alert yet and when it is hidden, so a comparison
    /// with "" checks that no dialog is open.
    /// </summary>
    static string Alert => AlertView.instance is { Object.IsActive: true } alert ? alert.alertText.Text : "";

    /// <summary>
    /// Keys that are left out keep their values. The test of the daily offers needs this: it sends
    /// only daily_limit2_got and still counts on offers one and three being bought.
    /// </summary>
    static void Change(string data) => PlayerData.Singleton.ReceiveChangeJdata(JsonValue.Parse(data));

    /// <summary>
    /// Writes one digit for each cell in the order of Scene.FindAll, so "101" says that the first
    /// and third are on and the second is off.
    /// </summary>
    static string States<T>(Func<T, bool> isOn) where T : Component => string.Concat(Scene.FindAll<T>().Select(cell => isOn(cell) ? '1' : '0'));

    /// <summary>
    /// The view is opened after the data has come and before the last 40 frames, so it starts with
    /// the data of the test and has time to appear.
    /// </summary>
    void ComeHome(string data, Action? open = null)
    {
        // The clock is set before the scene loads, so that home starts on this day already.
        Time.Date = Friday;
        Localization.language = "English";
        Scene.Load("Gallery/Home/HomeTank"); // he has seen all that is new today
        Frames(30);
        // The modules must stand in the scene before Change runs and before a test asks for their
        // Singleton.
        Place(new("network")
        {
            new Actor(),
            client,
            new ClientMsgDespatcher(),
            new MsgDespatcherBinder(),
            new NetStoreModule(),
            new NetSignRewardModule(),
            new NetNewPlayerGiftModule(),
            new NetFreeSupplyModule(),
            new NetTaskModule(),
        });
        Change(data);
        open?.Invoke();
        Frames(40);
    }

    /// <summary>Reads an alert, and presses its key.</summary>
    static string Read()
    {
        // The text has to be taken before the key is pressed, as a closed alert reads as "". An
        // alert must have been created by now, or the next line fails on null.
        var text = Alert;
        AlertView.instance!.OnConfirmButtonClick();
        Frames(30);
        return text;
    }

    /// <summary>
    /// The first request goes out without a question. After one reward the same call only opens a
    /// dialog, and the message leaves when its key is pressed. With remove_ad the dialog has
    /// another text and the message carries true in place of false.
    /// </summary>
    [GameTest]
    public void The_first_door_on_a_device_opens_at_once_and_later_ones_ask_first()
    {
        ComeHome("""{"sign_month_date":"2026-12-24 12:00:00"}""");
        var module = NetSignRewardModule.Singleton!;
        module.RequestSignTodyWithAd();
        Assert.That((client.Line.Sent.Single(), Alert), Is.EqualTo(("""301{"0":false}""", "")));
        client.Line.Receive(301, """{"0":0,"1":"{\"coin\":400}"}""");
        Assert.That(Read(), Does.Contain("Coins : 400"));
        module.RequestSignTodyWithAd();
        // The tuple is evaluated from left to right: the count is still 1 when it is taken, and
        // only then does Read press the key that sends the second message.
        Assert.That((client.Line.Sent.Count(), Read()), Is.EqualTo((1, Localization.Get("confirm_receive_sign_in_gift"))));
        Change("""{"remove_ad":true}""");
        module.RequestSignTodyWithAd();
        Assert.That(Read(), Is.EqualTo(Localization.Get("already_have_coin_supply_card")));
        Assert.That(client.Line.Sent.Skip(1), Is.EqualTo(new[] { """301{"0":false}""", """301{"0":true}""" }));
        client.Line.Receive(301, """{"0":0,"1":"{\"coin\":800}"}""");
        Assert.That(Read(), Does.Contain("Coins : 800"));
        // A first field of 0 in the reply brought the reward above; 10 brings the alert of
        // failure.
        client.Line.Receive(301, """{"0":10,"1":"{}"}""");
        Assert.That(Read(), Is.EqualTo(Localization.Get("Alt_Failed")));
    }

    [GameTest]
    public void The_calendar_has_a_door_for_each_day_and_opens_one_a_day()
    {
        ComeHome("""{"sign_month_date":"2026-12-24 12:00:00","sign_month_sign_num":3}""", PopUpView.Open<CalendarView>);
        var calendar = Scene.Find<SignRewardController>()!;
        // December has 31 days: three doors signed and 28 still to come make 31 digits.
        Assert.That((States<SignRewardCell>(static cell => cell.checkMark.IsActive), calendar.rewardButton.IsActive), Is.EqualTo((new string('1', 3) + new string('0', 28), true)));
        // With three days signed, the next door is the fourth, which has index 3. The light must
        // lie less than one unit from it.
        Assert.That((calendar.hightLightBG.IsActive, Vector3.Distance(calendar.hightLightBG.Position, calendar.cells[3].Object.Position) < 1), Is.EqualTo((true, true)));

        // The data comes before the reply here, so the calendar must count the fourth day and
        // still open its door when the reward arrives.
        NetSignRewardModule.Singleton!.RequestSignTodyWithAd();
        Change("""{"sign_month_sign_num":4,"sign_month_date":"2026-12-25 12:00:00"}""");
        client.Line.Receive(301, """{"0":0,"1":"{\"coin\":800}"}""");
        Frames(10);
        Assert.That((calendar.hadSignCount, calendar.rewardButton.IsActive, calendar.hightLightBG.IsActive), Is.EqualTo((4, false, false)));
        Frames(120);
        Assert.That((calendar.cells[3].Door.Openness, Alert), Is.EqualTo((1f, "")).Within(0.05f), "he has seen what is behind the door");

        // One second into February, with the view still open and no new data. The calendar has to
        // notice the date by itself within these frames, and start again from 0 signed days.
        Time.Date = new(2027, 2, 1, 0, 0, 1, TimeSpan.Zero);
        Frames(600);
        Assert.That((calendar.hadSignCount, calendar.rewardButton.IsActive), Is.EqualTo((0, true)), "another month begins while he looks");
        HomeSceneController.instance!.TryGoBack();
        Frames(30);
        // The cells are counted after the view is opened anew; February 2027 has 28 days.
        PopUpView.Open<CalendarView>();
        Frames(30);
        Assert.That(Scene.FindAll<SignRewardCell>(), Has.Count.EqualTo(28));
    }

    /// <summary>Or it would stand without a train for seconds.</summary>
    [GameTest]
    public void The_train_is_loaded_while_the_player_reads_the_calendar()
    {
        // Unlike ComeHome, this logs in with a new day and loads the home scene itself, so the
        // calendar comes up without being opened by the test.
        HomeGallery.LogIn(isNewDay: true);
        Scene.Load("1Home");
        Frames(60);
        Assert.That(HomeSceneController.instance!.canvas2D.currentView, Is.TypeOf<CalendarView>());
        // The train is not on show yet, so its cells are sought among inactive objects too. A
        // picture in all seven parcels proves that they were loaded behind the calendar.
        Assert.That(Scene.Active.FindAllBelow<NewPlayerGiftCell>(inactive: true).Count(static cell => cell.Toys.Parcel.Picture != null), Is.EqualTo(7));
    }

    /// <summary>
    /// Two parcels were taken by yesterday, so the third is due and the last four show nothing.
    /// </summary>
    [GameTest]
    public void Only_the_parcel_of_today_can_be_fetched()
    {
        ComeHome("""{"np_gift_num":2,"np_gift_date":"2026-12-24 12:00:00"}""", PopUpView.Open<TrainView>);
        var cells = Scene.FindAll<NewPlayerGiftCell>();
        Assert.That(Labels(), Is.EqualTo("Obtained Obtained ClickToGet - - - -"));
        // Clicking all seven cells must send a single request, that of the third.
        foreach (var cell in cells)
            cell.OnClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "350" }));
        // The third is now taken and dated today, so no cell offers itself and a second round of
        // clicks leaves the count of messages at 1.
        Change("""{"np_gift_num":3,"np_gift_date":"2026-12-25 12:00:00"}""");
        Frames(2);
        foreach (var cell in cells)
            cell.OnClick();
        Assert.That((Labels(), client.Line.Sent.Count()), Is.EqualTo(("Obtained Obtained Obtained - - - -", 1)));
        // Only the clock moves on, no data comes: the open view must offer the fourth parcel by
        // itself.
        Time.Date = Friday.AddDays(1);
        Frames(600);
        Assert.That(Labels(), Is.EqualTo("Obtained Obtained Obtained ClickToGet - - -"));

        // A cell whose label is hidden gives "-", so the string has seven words whatever the
        // state.
        string Labels() => string.Join(' ', cells.Select(static cell => cell.gotLocalize.Object.IsActive ? cell.gotLocalize.Key : "-"));
    }

    /// <summary>Nothing else tells him that he has it, and where it is.</summary>
    [GameTest]
    public void Whose_parcel_holds_a_new_shell_reads_where_to_load_it([Values] bool isNew)
    {
        ComeHome("""{"np_gift_num":3,"np_gift_date":"2026-12-24 12:00:00"}""", PopUpView.Open<TrainView>);
        // The parcel of today holds this shell. A player who has its record beforehand gets
        // nothing new, and so must see no toast.
        if (!isNew)
            PlayerData.Singleton.FindOrAdd<ShellDataClass>((int)ExplosionObjectType.HE);
        // Three parcels are taken, so index 3 is the one of today.
        Scene.FindAll<NewPlayerGiftCell>()[3].OnClick();
        Change("""{"np_gift_num":4,"np_gift_date":"2026-12-25 12:00:00"}""");
        Frames(150);
        Assert.That(Toast.instance is { Object.IsActive: true }, Is.EqualTo(isNew));
    }

    /// <summary>
    /// Task 3 can be claimed and comes first, task 1 is unfinished, task 2 is claimed and comes
    /// last. Once task 3 is claimed it moves behind task 2.
    /// </summary>
    [GameTest]
    public void What_can_be_claimed_is_on_top_and_what_is_claimed_at_the_end()
    {
        ComeHome("{}", static () =>
        {
            // FindOrAdd gives the same record for the same id, so the three assignments fill one
            // task.
            foreach (var (id, table, isClaimed) in new[] { (1, 4, false), (2, 1, true), (3, 2, false), (100, 101, false) })
                (PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_id, PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_table_id,
                    PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).bonus_got) = (id, table, isClaimed);
            Change("""{"task_record":{"0":{"normal_gift_box":5}}}""");
            Place(new("tasks") { new TaskController() });
            TaskController.Instance!.OnTaskRefreshCallBack();
            HomeScreens.Open<TaskScreen>();
        });
        Assert.That(Shown(), Is.EqualTo("3 claim 1/1, 1 incomplete 0/2, 2 claimed 1/1"));
        var extra = Scene.Find<UIDailyExtraTaskCell>()!;
        // The extra cell counts claimed tasks: only task 2 is claimed, which makes 1 of 4. After
        // task 3 it reads 2 of 4 and the red dot is gone.
        Assert.That((extra.percentText.Text, extra.redDot.IsEnabled, extra.getButton.Key), Is.EqualTo(("1/4", true, "incomplete")));
        Assert.That(extra.percentText.Object.IsActive, Is.False, "a newcomer has three tasks, and can't do four");
        Change("""{"e3_levels":"2","task_record":{}}""");
        TaskController.Instance!.OnTaskRefreshCallBack();
        Assert.That(extra.percentText.Object.IsActive);
        // Both keys are clicked, but only task 3 sends a message, as the extra bonus is still
        // short of four claimed tasks.
        Scene.FindAll<UITaskCell>().Find(static cell => cell.dbid == 3)!.getButton.Click();
        extra.OnGetExtraBonusButtonClick();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """2801{"0":3}""" }));
        Change("""{"task":{"3":{"bonus_got":true}}}""");
        Frames(2);
        Assert.That((Shown(), extra.percentText.Text, extra.redDot.IsEnabled), Is.EqualTo(("1 incomplete 0/2, 2 claimed 1/1, 3 claimed 1/1", "2/4", false)));

        // Goes through the children of the list in their order, because that is the order being
        // tested. Children without a task cell give null and are dropped by OfType.
        static string Shown() => string.Join(", ", Scene.Find<UIDailyTaskController>()!.Object.Children.ToArray().Select(static place => place.Find<UITaskCell>()).OfType<UITaskCell>()
            .Select(static cell => $"{cell.dbid} {cell.getButton.Key} {cell.percentText.Text}"));
    }

    /// <summary>What was never seen is never told that its scene is gone, and would keep that.</summary>
    [GameTest]
    public void Tasks_that_come_when_he_has_left_their_screen_keep_no_home_behind()
    {
        ComeHome("{}", static () =>
        {
            Place(new("tasks") { new TaskController() });
            TaskController.Instance!.OnTaskRefreshCallBack();
            HomeScreens.Open<TaskScreen>();
        });
        // The screen is left before the new tasks come, so their cells belong to a screen that is
        // no longer shown.
        HomeScreens.Find<TaskScreen>()!.Object.FindBelow<BackButton>()!.OnClick();
        Frames(40);
        for (var id = 10; id < 20; id++)
            (PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_id, PlayerData.Singleton.FindOrAdd<TaskDataClass>(id).task_table_id) = (id, 1);
        TaskController.Instance!.OnTaskRefreshCallBack();
        Scene.Load("ProvingGround");
        Frames(10);
        // The dictionary is static and outlives the scene, so a handler left on a task would hold
        // on to its cell and all of home. Not.Empty is needed because All.Null would also pass
        // with no tasks at all.
        Assert.That(TaskController.dicTaskGroup.Values.Select(static task => task.taskLogic.onTaskStateChanged), Is.Not.Empty.And.All.Null);
    }

    /// <summary>
    /// Offers one and three are bought at the start. The free drawer refuses until the second is
    /// bought too, then gives its content once and refuses again until the values go back to 0.
    /// </summary>
    [GameTest]
    public void Who_has_bought_all_offers_of_the_day_gets_the_fourth_drawer()
    {
        ComeHome("""{"daily_limit1_got":1,"daily_limit3_got":1,"diamond":100}""", HomeScreens.Open<DailyItemView>);
        var (gift, offers) = (Scene.Find<DailyLimitFreeItem>()!, Scene.FindAll<DailyLimitStoreItem>());
        Assert.That((States<DailyLimitStoreItem>(static offer => offer.gotIcon.IsEnabled), gift.daily1GotImg.Color, gift.daily2GotImg.Color), Is.EqualTo(("101", gift.red, gift.gray)));
        gift.OnClick();
        Assert.That(Read(), Is.EqualTo(Localization.Get("purchase_tier3_daily_then_free_claim")));
        offers[0].OnClick();
        Assert.That(Read(), Is.EqualTo(Localization.Get("purchased_today_wait_tomorrow")));
        offers[1].OnClick();
        Assert.That(Read(), Does.StartWith("2 Cubes"));
        // Neither the click on the drawer nor the one on a bought offer has sent anything; the
        // only message is for offer two, after its dialog was confirmed.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1321{"0":"daily_limit2_got","1":1}""" }));
        // The request alone unlocks nothing. The drawer is switched on when the changed data
        // arrives.
        Assert.That(gift.Take.IsSwitchedOn, Is.False);
        Change("""{"daily_limit2_got":1}""");
        Assert.That(gift.Take.IsSwitchedOn, "he sees that it is his now");
        gift.OnClick();
        Assert.That((client.Line.Sent.Last(), gift.freeGotText.Color), Is.EqualTo(("240", Color.White)));
        gift.OnClick();
        Assert.That(client.Line.Sent.Count(static message => message == "240"), Is.EqualTo(1), "a second click brings no second one");
        Change("""{"daily_task_got":1}""");
        client.Line.Receive(240, """{"0":0}""");
        // This click falls while the reward is on its way out, when daily_task_got is already 1.
        // It must be swallowed, whereas the same click after the wait brings the dialog that says
        // it is claimed.
        gift.OnClick();
        Frames(10);
        Assert.That((Scene.Find<Windfall>() != null, Alert), Is.EqualTo((true, "")), "no dialog lies over what flies out of it");
        Frames(2 * Second);
        Assert.That(Alert, Is.Empty, "nor does one come after it: he has only clicked twice");
        gift.OnClick();
        Assert.That((gift.Take.IsSwitchedOn, gift.freeGotText.Key, Read()), Is.EqualTo((false, "claimed", Localization.Get("claimed_today_wait_tomorrow_purchase"))));
        Change("""{"daily_limit1_got":0,"daily_limit2_got":0,"daily_limit3_got":0,"daily_task_got":0}""");
        Assert.That((States<DailyLimitStoreItem>(static offer => offer.CanBuy), gift.dailyAllPurchased), Is.EqualTo(("111", false)), "a new day");
    }

    /// <summary>
    /// All is bought and claimed before the view opens, so it must start in its final state, with
    /// the ribbon gone and the drawer open.
    /// </summary>
    [GameTest]
    public void What_was_untied_before_does_not_fall_off_once_more()
    {
        ComeHome("""{"daily_limit1_got":1,"daily_limit2_got":1,"daily_limit3_got":1,"daily_task_got":1}""", HomeScreens.Open<DailyItemView>);
        Assert.That((Scene.Find<Ribbon>()!.IsThere, Scene.Find<DailyLimitFreeItem>()!.Drawer.IsOpen), Is.EqualTo((false, true)));
    }

    /// <summary>
    /// Five days are left and the last was paid yesterday, so one can be fetched. With today's date
    /// the key goes away, and with a count of 0 the card reads as expired although its date is
    /// today as well.
    /// </summary>
    [GameTest]
    public void The_cube_card_pays_once_a_day()
    {
        ComeHome("""{"month_card_count":5,"month_card_date":"2026-12-24 12:00:00"}""", PopUpView.Open<CubeCardView>);
        var card = Scene.Find<MonthlyCardController>()!;
        Assert.That((card.getButton.IsActive, card.contentLocalize.Key), Is.EqualTo((true, "CubeCard_ClickToGet")));
        card.getButton.Get<Button>().Click();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { "1360" }));
        Change("""{"month_card_count":4,"month_card_date":"2026-12-25 12:00:00"}""");
        Assert.That((card.getButton.IsActive, card.contentLocalize.Key), Is.EqualTo((false, "CubeCard_AlreadyGotToday")));
        Change("""{"month_card_count":0,"month_card_date":"2026-12-25 13:00:00"}""");
        Assert.That((card.getButton.IsActive, card.contentLocalize.Key), Is.EqualTo((false, "CubeCard_Expired")));
    }

    /// <summary>They can be claimed at home, and who does that never sees that four of them bring more.</summary>
    [GameTest]
    public void Who_has_claimed_enough_tasks_at_home_is_called_to_what_they_bring_together()
    {
        ComeHome("""{"e3_levels":"22222"}""", static () =>
        {
            // Tasks 1 to 3 are claimed and task 4 is not. Added data carries each record as a JSON
            // text of its own, unlike the nested objects that Change takes.
            for (var id = 1; id <= 4; id++)
                PlayerData.Singleton.ReceiveAddJdata(new() { ["task"] = new() { [$"{id}"] = $$"""{"task_id":{{id}},"task_table_id":1,"bonus_got":{{(id < 4 ? "true" : "false")}}}""" } });
            Place(new("tasks") { new TaskController() });
            TaskController.Instance!.OnTaskRefreshCallBack();
        });
        // The changes add up on one home. The call is there with three tasks claimed, stays with
        // the fourth, and ends only when the common bonus is taken.
        foreach (var (change, isCalled) in new[] { ("{}", true), ("""{"task":{"4":{"bonus_got":true}}}""", true), ("""{"task_daily_bonus_got":true}""", false) })
        {
            Change(change);
            Frames(2 * Second);
            Assert.That(Scene.Active.FindNamed("stamp")!.Find("news")!.IsActive, Is.EqualTo(isCalled), change);
        }
    }

    [GameTest]
    public void What_is_promoted_stands_before_the_player_in_the_shop()
    {
        ComeHome("{}");
        foreach (var promotion in Scene.Active.FindAllBelow<PromotionView>(inactive: true))
        {
            var picture = promotion.Object.FindBelow<PromotionImage>(inactive: true)!;
            // Works out which shop item the picture promotes, cube card first, then the card
            // without ads, else a tank by its type.
            var item = picture.showCubeCardAd ? "month_card_count" : picture.showRemoveAdsCard ? "p_no_ads_nc" : $"{picture.tankType}";
            HomeSceneController.instance!.canvas2D.ShowTargetView(promotion, closeCurrent: false);
            Frames(40);
            promotion.MainKey!.Get<Button>().Click();
            Frames(80);
            var key = Scene.FindAll<StoreItem>().Find(offer => offer.itemID == item)?.Key;
            // Whatever a pointer would hit at the centre of the item's key must be that key, so it
            // is in sight and uncovered. A missing item gives null and fails the assertion with
            // its name.
            Assert.That(key == null ? null : UiHit.At(UiPlay.CentreOf(key)), Is.Not.Null.And.EqualTo(key?.Object), item);
            HomeSceneController.instance.TryGoBack();
            Frames(40);
        }
    }

    /// <summary>
    /// Opening makes 23 of 22, going back makes 24 and opening again 25. The key to end promotions
    /// is off at 23 and on at 25.
    /// </summary>
    [GameTest]
    public void Who_has_seen_many_promotions_may_end_them()
    {
        HomeSceneController.ShowPromotionViewTotalTimes = 22;
        ComeHome("{}", PopUpView.Open<PromotionView>);
        var offer = Scene.Find<PromotionView>()!;
        Assert.That((HomeSceneController.ShowPromotionViewTotalTimes, offer.dontShowAnyMoreButton.IsSwitchedOn), Is.EqualTo((23, false)));
        HomeSceneController.instance!.TryGoBack();
        Frames(30);
        PopUpView.Open<PromotionView>();
        Frames(30);
        Assert.That((HomeSceneController.ShowPromotionViewTotalTimes, offer.dontShowAnyMoreButton.IsSwitchedOn), Is.EqualTo((25, true)), "it counts them as they come and go");
        offer.dontShowAnyMoreButton.Get<Button>().Click();
        Frames(30);
        // The click must both store the choice on the device and close the view.
        Assert.That((LocalDBCtrl.GetBool("DontShowPromotion"), offer.Object.IsActive), Is.EqualTo((true, false)));
    }
}

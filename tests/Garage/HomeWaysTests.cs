/*
 * Checks the ways between the screens at home, the levels and their rooms, and the order in which
 * pop-ups appear. Most tests load a prepared scene with ComeHome, act through Strike or
 * UiPlay.Click, and look at Open, the current screen. Those on news use ComeHomeToNews, which
 * places a second controller with plain views of its own; Seen then closes these one by one and
 * returns their names in order. State such as waitMode, the language, GuideID and the clock is
 * static and is read while a scene runs, so it is set before the step that depends on it.
 */
using Engine.Desktop.Ui.Fonts;
using Game.Account;
using Game.Battle;
using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Matches;
using Game.Data.Scenes;
using Game.Data.Workshop;
using Game.Garage.Home;
using Game.Garage.Home.House;
using Game.Garage.Maps;
using Game.Garage.Play;
using Game.Presentation.Views;
using Game.Social.Boards;
using Tests.GameNet;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>From screen to screen at home, and what pops up there.</summary>
public class HomeWaysTests
{
    static HomeSceneController Home => HomeSceneController.instance!;

    /// <summary>
    /// Screens live in canvas3D and pop-ups in canvas2D, so a pop-up on top does not change this.
    /// </summary>
    static BaseView? Open => Home.canvas3D.currentView;

    static void ComeHome(string scene = "HomeTank")
    {
        Scene.Load($"Gallery/Home/{scene}");
        Frames(60);
    }

    static void Strike(Key key)
    {
        UiPlay.Strike(key);
        Frames(40);
    }

    [GameTest]
    public void Who_comes_back_finds_open_what_he_came_from_and_the_way_home()
    {
        foreach (var (mode, view) in new[] { (HomeSceneWaitMode.SelectGameMode, typeof(SelectGameView)), (HomeSceneWaitMode.StandAloneLevelMode, typeof(LevelScreen)) })
        {
            // The home uses this up as it starts: it opens the matching screen and puts waitMode
            // back to None, so a later return does not open it again.
            TankBaseSceneController.waitMode = mode;
            ComeHome();
            Assert.That((Open!.GetType(), TankBaseSceneController.waitMode), Is.EqualTo((view, HomeSceneWaitMode.None)));
            Assert.That(Scene.FindAll<HomeView>(), Is.Empty, "the home screen is hidden");
            Strike(Key.Escape);
            Assert.That(Open, Is.TypeOf<HomeView>());
        }
    }

    /// <summary>Or else no key would lead back from the next one.</summary>
    [GameTest]
    public void Each_screen_is_gone_once_the_player_has_left_it()
    {
        NetRankModule.dicRanks[(int)RankType.Tank] = [new() { nickname = "Ann", score = 3 }]; // she jumps for joy, and never ends
        ComeHome();
        // Hidden screens are included, as all but the current one are inactive. Those inside a
        // TabbedView are left out, since they open as tabs of their screen and not by themselves.
        var screens = Scene.Active.FindAllBelow<ScreenView>(inactive: true).Where(static screen => screen.Object.Parent!.FindAbove<TabbedView>() == null).ToArray();
        // Without this a search that finds nothing would let the loop below pass unnoticed.
        Assert.That(screens.Select(static screen => screen.GetType().Name), Is.SupersetOf(new[] { "BoardsScreen", "StoreView", "GarageView", "PlayerScreen" }));
        foreach (var screen in screens)
        {
            screen.Open();
            Frames(60);
            Home.TryGoBack();
            Frames(60);
            Assert.That((Open, screen.Object.IsActive), Is.EqualTo((Home.canvas3D.defaultView, false)), screen.GetType().Name);
        }
    }

    /// <summary>
    /// The mode of the map he leaves decides the tab: a trial leads to the first, a battle to the
    /// one with ranks and favourites. Escape then goes to the choice of battles, though he never
    /// opened it on this visit.
    /// </summary>
    [GameTest]
    [TestCase(CMapGameSceneMode.TryMode, "CMapHome_UIController"), TestCase(CMapGameSceneMode.BattleMode, "CMapHome_UIRankFavoController")]
    public void Who_leaves_a_built_map_is_in_the_workshop_with_PLAY_behind_him(CMapGameSceneMode from, string tab)
    {
        (TankBaseSceneController.waitMode, CMapCenter.CurrentGameSceneMode) = (HomeSceneWaitMode.Workshop, from);
        ComeHome();
        Assert.That((Open as WorkshopView)?.Current?.GetType().Name, Is.EqualTo(tab));
        Strike(Key.Escape);
        Assert.That(Open, Is.TypeOf<SelectGameView>());
    }

    [GameTest]
    public void All_screens_open_and_close_by_keys()
    {
        ComeHome();
        Strike(Key.Enter);
        Assert.That(Open, Is.TypeOf<SelectGameView>());
        // Opened over the choice of battles, so that Escape has to go back one step and not all
        // the way home.
        Home.GoToPlayerInfoView();
        Frames(40);
        Strike(Key.Escape);
        Assert.That(Open, Is.TypeOf<SelectGameView>(), "one step back");
        Strike(Key.Down);
        Assert.That(Focus.Current!.IsIn(Open!.Object), "an arrow goes to the first battle");
        Strike(Key.Escape);
        Assert.That(Open, Is.TypeOf<HomeView>());
        // At home there is nothing to go back to, so Escape asks whether to quit. The next Escape
        // closes only the question, and the home stays.
        Strike(Key.Escape);
        Assert.That(AlertView.instance!.Object.IsActive, "whether he wants to quit");
        Strike(Key.Escape);
        Assert.That((AlertView.instance.Object.IsActive, Open), Is.EqualTo((false, Home.canvas3D.defaultView)));
    }

    [GameTest]
    public void A_level_shows_its_state_and_only_open_ones_are_asked_for()
    {
        ComeHome(); // his levels are 3 2 1 0 0
        // Counts the clicks that are let through. The first three levels, in states 3, 2 and 1,
        // each raise it; the fourth, in state 0, shows an alert instead.
        var asked = 0;
        LevelButton.onLevelButtonClick += () => asked++;
        string[] shown = [.. Enumerable.Range(0, 4).Select(level =>
        {
            // Builds a bare card by hand. Button, label and icon are its components and the four
            // marks its children, so listing the active children gives just the marks that
            // LevelButton has switched on, in this order.
            var card = Place(new UiObject("card")
            {
                new Button(), new Label("").As(out var number), new Icon("lock").As(out var picture),
                new("lock", out var locked), new("won", out var won), new("cube", out var cube), new("next", out var next),
                new LevelButton { tankType = TankType.E1, levelIndex = level, indexText = number, bg = picture, lockIcon = locked, levelPassedIcon = won, gotCubeIcon = cube, nextMark = next },
            });
            card.Get<Button>().Click();
            return $"{number.Text}: {string.Join(' ', card.Children.ToArray().Where(mark => mark.IsActive).Select(mark => mark.Name))}";
        })];
        Assert.That(shown, Is.EqualTo(new[] { "1 - 1: won cube", "1 - 2: won", "1 - 3: next", "1 - 4: lock" }));
        Assert.That(asked, Is.EqualTo(3));
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get(AltKey.Alt_LevelLockedFinishPreLevel)));
    }

    /// <summary>
    /// The cases name the scene, the lit rooms, the room that comes next, and the cubes as
    /// chapter:level with levels from 0. The player "" has 3 2 1 0 0 in E1, so one room is lit and
    /// only level 0 has a cube.
    /// </summary>
    [GameTest]
    [TestCase("-Newcomer", "E1", "E2", ""), TestCase("", "E1", "E2", "E1:0")]
    [TestCase("-Veteran", "E1 E2 E3 E4 E5", "E6", "E1:0 E1:1 E1:2 E1:3 E1:4 E2:0 E2:1 E2:3 E3:1 E3:2 E4:0 E4:4")]
    public void The_dolls_house_shows_how_far_a_player_is(string player, string lit, string next, string cubes)
    {
        ComeHome("LevelScreen" + player);
        Frames(30); // one lamp after the other
        var rooms = Scene.Find<DollsHouse>()!.All;
        string Rooms(Func<DollsRoom, bool> has) => string.Join(' ', rooms.Where(has).Select(static room => room.Chapter));
        // A lamp is judged by its strength, not by its presence, and needs more than 1 to count as
        // lit.
        Assert.That(Rooms(static room => room.Object.Part("lamp").Get<PointLight>().Strength > 1), Is.EqualTo(lit));
        Assert.That(Rooms(static room => room.Object.FindBelow<TinyTank>() != null), Is.EqualTo(lit));
        Assert.That(Rooms(static room => room.Object.Part("light").IsActive), Is.EqualTo(next));
        // Each chapter that is not lit must have a lock on its key, even the one that comes next:
        // its light is on, but it cannot be entered yet.
        Assert.That(string.Join(' ', Scene.FindAll<RoomKey>().Where(static key => key.Lock.IsActive).Select(static key => key.Room.Chapter)),
            Is.EqualTo(string.Join(' ', Campaign.Chapters.Select(static chapter => $"{chapter}").Except(lit.Split(' ')))));
        Assert.That(string.Join(' ', from room in rooms from level in Enumerable.Range(0, 5) where room.Object.FindPart($"cube {level}") != null select $"{room.Chapter}:{level}"), Is.EqualTo(cubes));
    }

    [GameTest]
    public void Rooms_open_by_a_click_and_by_keys_and_only_what_is_seen_is_made()
    {
        ComeHome("LevelScreen-Veteran");
        static string Levels() => Scene.Find<LevelButton>()!.tankType.ToString();
        // Counts the chapters whose buttons exist, hidden ones included, and so tells how many
        // pages have been made. It starts at 1 and becomes 2 after the first click on another
        // room.
        static int Pages() => Scene.Find<ChapterPages>()!.Object.FindAllBelow<LevelButton>(inactive: true).DistinctBy(static button => button.tankType).Count();
        static Button KeyOf(TankType chapter) => Scene.FindAll<RoomKey>().Single(key => key.Room.Chapter == chapter).Key;
        Assert.That((Levels(), Pages()), Is.EqualTo(("E5", 1)), "nobody has asked for the photos of the others");
        UiPlay.Click(KeyOf(TankType.E2));
        Assert.That((Levels(), Pages(), Scene.FindAll<LevelButton>().Count()), Is.EqualTo(("E2", 2, 5)));
        Strike(Key.Right);
        Assert.That(Levels(), Is.EqualTo("E3"));
        UiPlay.Click(KeyOf(Campaign.Chapters[^1]));
        Strike(Key.Right);
        Assert.That(Levels(), Is.EqualTo("E1"), "behind the last comes the first");
        // Down moves the focus to a level and Up from there to the key of its house. From that key
        // Right goes to the next house, and Enter opens it.
        Strike(Key.Down);
        Strike(Key.Up);
        Assert.That(Focus.Current, Is.EqualTo(KeyOf(TankType.E1).Object), "above a level is its house");
        Strike(Key.Right);
        Strike(Key.Enter);
        Assert.That(Levels(), Is.EqualTo("E2"));
        // Rooms outside the campaign can be clicked but have no levels. They answer with a toast,
        // and the page of E2 stays.
        foreach (var room in Scene.FindAll<RoomKey>().Where(static key => !Campaign.Chapters.Contains(key.Room.Chapter)))
        {
            UiPlay.Click(room.Key);
            Assert.That((Levels(), Toast.instance!.contentText!.Text), Is.EqualTo(("E2", Localization.Get("room_under_sheets"))));
        }
    }

    /// <summary>
    /// Levels count from 0, so 4 is the last of the five in E2. Only winning that one leads on to
    /// E3; leaving it unwon, or leaving an earlier one, returns to E2.
    /// </summary>
    [GameTest]
    [TestCase(TankType.E2, 1, false, TankType.E2), TestCase(TankType.E2, 4, false, TankType.E2), TestCase(TankType.E2, 4, true, TankType.E3)]
    public void Who_comes_home_from_a_level_finds_its_room_open_or_the_next_if_he_has_won_the_last_there(TankType chapter, int level, bool win, TankType room)
    {
        // Loaded as the champion, for whom the later rooms are open, so that E3 can be shown after
        // E2.
        ComeHome("HomeTank-Champion");
        TankBaseSceneController.GoToStandAloneScene(chapter, level);
        // The level can be won or left only once it is running, which his tank shows.
        Visitor.Until(() => Scene.Active.Name == Campaign.SceneOf(chapter, level) && BaseCampObject.localCampObject != null, "his tank");
        if (win)
            NetGameController.instance!.GameOverStandAlone(win: true, gotCube: false);
        NetGameController.instance!.QuitStandAlone();
        Visitor.Until(static () => Scene.Active.Name == "1Home" && Scene.Find<LevelButton>() != null, "the levels");
        Assert.That(Scene.Find<LevelButton>()!.tankType, Is.EqualTo(room));
    }

    /// <summary>The check of the content sees only the levels that are open at first.</summary>
    [GameTest]
    public void The_names_of_all_levels_fit_on_their_cards_in_all_languages()
    {
        TextRuler.Current = FontRuler.Make();
        ComeHome("LevelScreen-Champion");
        foreach (var language in Localization.knownLanguages)
        {
            Localization.language = language;
            foreach (var chapter in Campaign.Chapters)
            {
                // A page is made only when it is asked for, so each chapter is opened in turn and
                // gets a frame before it is painted.
                Scene.Find<ChapterPages>()!.Open(chapter);
                Frames(1);
                foreach (var canvas in Canvas.All)
                    Painting.Paint(canvas.Rect, new BlindBrush()); // logs what does not fit
            }
        }
    }

    [GameTest]
    public void A_victory_of_which_the_game_server_hears_late_shows_when_it_does()
    {
        ComeHome("LevelScreen"); // his levels are 3 2 1 0 0
        Strike(Key.Down);
        var focus = Focus.Current!;
        Assert.That(focus.IsIn(Open!.Object));
        // The late word changes two digits: from 32100 to 32210 the third level becomes won
        // without its cube, and the fourth opens. The focus must remain on the very same object,
        // so the screen has to be updated and not built anew.
        PlayerData.Singleton.ReceiveChangeJdata(new() { ["e1_levels"] = "32210" });
        Frames(2);
        Assert.That(Scene.FindAll<LevelButton>().Select(static level => level.state), Is.EqualTo("32210"));
        Assert.That((Focus.Current, Open!.GetType()), Is.EqualTo((focus, typeof(LevelScreen))), "all else is as it was");
        Strike(Key.Escape);
        // The home was hidden when the news came, and must still name the fourth level as the
        // next.
        Assert.That(Scene.Find<NextLevelText>()!.Object.Get<Label>().Text, Does.StartWith("1 - 4"));
    }

    [GameTest]
    public void What_is_said_of_the_arenas_lies_under_no_key_in_any_language()
    {
        foreach (var language in Localization.knownLanguages)
        {
            Localization.language = language;
            // Loaded anew for each language, so that the card is laid out with its words from the
            // start.
            ComeHome("SelectGameView-Veteran");
            var card = Scene.Active.FindNamed("way")!;
            var (words, key) = (card.Find("words")!.Get<Label>(), (UiObject)card.Find("start")!);
            // Heights grow upwards, so the lowest line lies at the top of the label less the
            // height its words need. With a top of 300 and 80 for the words, that is 220, and the
            // key's upper edge may reach no higher.
            var (bottom, top) = (words.Rect.PointToWorld(new(0, words.Rect.Area.Max.Y - words.PreferredSize.Y, 0)).Y, key.PointToWorld(new(key.Area.Max, 0)).Y);
            Assert.That(bottom, Is.GreaterThanOrEqualTo(top), $"{language}: {words.Text}");
        }
    }

    /// <summary>Each battle has one place for good. Whoever has a level to win is led there, as PLAY says; a friend's visitor has come for battles.</summary>
    [GameTest]
    [TestCase("-Newcomer", false, "levels/start"), TestCase("-Veteran", false, "levels/start"), TestCase("-Newcomer", true, "arenas/way/start"), TestCase("-Champion", false, "arenas/gate")]
    public void The_main_key_among_the_battles_is_that_of_what_comes_next(string player, bool visitsFriend, string key)
    {
        // Set before the scene loads, because the main key is chosen when the screen opens. It
        // turns the newcomer from the levels to the arenas.
        if (visitsFriend)
            FriendServer.Current = new("friend.example.org", 1034, "K7QF-2M9D-0123-4567-89AB");
        ComeHome("SelectGameView" + player);
        var cards = Scene.Active.FindNamed("cards")!;
        Assert.That(string.Join(' ', cards.Children.ToArray().Select(static card => card.Name)), Is.EqualTo("levels arenas grounds"));
        Assert.That(HomeScreens.Find<SelectGameView>()!.MainKey, Is.SameAs(cards.Find(key)));
        // The gate beckons by its sign, a child of the key, so its path gets one step more:
        // "arenas/gate" becomes "arenas/gate/sign", while the other paths stay as they are.
        Assert.That(cards.Find(key.Replace("gate", "gate/sign"))!.Find<Beckoning>() is { IsEnabled: true }, "it beckons");
    }

    [GameTest]
    public void The_names_of_all_levels_fit_on_the_key_that_leads_there()
    {
        TextRuler.Current = FontRuler.Make();
        ComeHome("SelectGameView-Newcomer");
        var key = Scene.Active.FindNamed("levels")!.Find("start")!;
        foreach (var language in Localization.knownLanguages)
        {
            Localization.language = language;
            foreach (var (chapter, level) in from chapter in Campaign.Chapters from level in Enumerable.Range(0, Campaign.LevelsIn(chapter)) select (chapter, level))
            {
                // One key carries all titles in turn, which spares loading a scene for each level.
                // There is no assertion; the log of the painting tells what is too long.
                key.Get<Button>().Text = Campaign.TitleOf(chapter, level);
                Painting.Paint((UiObject)key, new BlindBrush()); // logs what does not fit
            }
        }
    }

    [GameTest]
    public void Without_a_next_level_the_word_on_the_main_key_stands_in_its_middle()
    {
        ComeHome();
        var word = (UiObject)Scene.Active.FindNamed("play")!.Find("words/word")!;
        Assert.That(word.At.Y, Is.GreaterThan(10), "the next level's name is below it");
        // Fills each chapter with as many signs of a won level as it has levels, so that
        // Campaign.Next finds none left.
        foreach (var chapter in Campaign.Chapters)
            PlayerData.Singleton.ReceiveChangeJdata(new() { [LevelSign.ColumnOf(chapter)] = new string(LevelSign.Won, Campaign.LevelsIn(chapter)) });
        Assert.That(Campaign.Next, Is.Null);
        // Leaving the home and coming back lets the key settle without the line below, and the
        // word moves from above 10 to within 5 of the middle.
        Strike(Key.Enter);
        Strike(Key.Escape);
        Assert.That(word.At.Y, Is.InRange(0, 5));
    }

    /// <summary>Comes home with these pop-ups, as a later version of the game may have them.</summary>
    static (HomeSceneController Home, Dictionary<string, BaseView> Views) ComeHomeToNews(Action<PlayerDataClass> change, bool knowsAllKeys = true)
    {
        ComeHome();
        // The hand keeps offers away while keys are unknown, so a test on offers needs this
        // progress. It is written before the controller is placed.
        LocalDBCtrl.SetInt("GuideID", knowsAllKeys ? 6 : 0);
        PlayerData.Singleton.playerData!.reg_days = 1;
        // Runs after the default of reg_days, so a test may overrule it, and before the controller
        // exists, so the controller finds the dates as the test wants them.
        change(PlayerData.Singleton.playerData);
        var views = new[] { "daily", "newcomer", "card", "aegis", "no ads" }.ToDictionary(name => name, _ => new BaseView { StartsHidden = true });
        var popUps = new BaseViewControlCenter();
        var home = new HomeSceneController
        {
            canvas3D = new(), canvas2D = popUps,
            dailyGiftView = views["daily"], newPlayerGiftView = views["newcomer"], cubeCardView = views["card"],
            aegisTankPromotionView = views["aegis"], noAdsPromotionView = views["no ads"],
        };
        // Each view has an object of its own under the controller, with a transition that does
        // nothing, so only the order and the state of the views matter.
        Place(new UiObject("news") { popUps, home, views.Select(view => new UiObject(view.Key) { new VAlphaless(), view.Value }) });
        Frames(2);
        return (home, views);
    }

    static string Seen(HomeSceneController home, Dictionary<string, BaseView> views)
    {
        var seen = new List<string>();
        // Stops at nine, so a view that keeps coming back ends in a wrong list and not in an
        // endless loop.
        while (home.canvas2D.currentView is { } view && seen.Count < 9)
        {
            seen.Add(views.Single(entry => entry.Value == view).Key);
            Assert.That(views.Values.Count(other => other.Object.IsActive), Is.EqualTo(1), "one after the other");
            home.TryGoBack();
            Frames(30);
        }
        return string.Join(' ', seen);
    }

    /// <summary>He goes to another screen, and comes back.</summary>
    static string SeenAfterAWalk(HomeSceneController home, Dictionary<string, BaseView> views)
    {
        HomeScreens.Open<PlayerScreen>();
        Frames(40);
        return SeenOnTheWayBack(home, views);
    }

    static string SeenOnTheWayBack(HomeSceneController home, Dictionary<string, BaseView> views)
    {
        // The placed controller has an empty canvas3D of its own, while the screens belong to the
        // loaded scene. The way back therefore goes through the control centre above PlayerScreen,
        // whichever of its screens is open.
        HomeScreens.Find<PlayerScreen>()!.Object.FindAbove<BaseViewControlCenter>()!.Back(closeImmediatly: false);
        Frames(40);
        return Seen(home, views);
    }

    [GameTest]
    public void News_pop_up_one_after_the_other_and_an_offer_comes_once_a_day_to_who_has_time()
    {
        Time.Date = new(2026, 12, 25, 12, 0, 0, TimeSpan.Zero);
        var today = Time.Date.UtcDateTime;
        // Presents dated today have been fetched, so with these dates no news is due.
        void Quiet(PlayerDataClass player) => (player.sign_month_date, player.np_gift_date) = (today, today);
        var timesThrough = 0;
        HomeSceneController.onWaitViewQueueFinished += () => timesThrough++;
        string Visit(Action<PlayerDataClass> change)
        {
            var (home, views) = ComeHomeToNews(change);
            var seen = Seen(home, views);
            // Removes the controller, so that the next visit starts with its own and the two do
            // not both open views.
            home.Object.DestroyNow();
            return seen;
        }
        // Dates left at default make both presents due, and a count of 3 with no date brings the
        // card. They must come in this order.
        Assert.That(Visit(static player => (player.sign_month_date, player.np_gift_date, player.month_card_date, player.month_card_count) =
            (default, default, default, 3)), Is.EqualTo("daily newcomer card"));
        Assert.That(Visit(Quiet), Is.EqualTo(""));
        Assert.That(timesThrough, Is.EqualTo(2), "once a visit, with news and without");
        var (here, offers) = ComeHomeToNews(Quiet);
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo(""), "he has just come");
        // The first walk has been made by now, so only the day of registration can keep the offer
        // away. With reg_days back at 1 the same walk brings it.
        PlayerData.Singleton.playerData!.reg_days = 0;
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo(""), "on his first day all is new");
        PlayerData.Singleton.playerData.reg_days = 1;
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo("aegis"));
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo(""), "one a day");
        // A new day allows one more offer, and it is the other one: "aegis" has had its turn. On
        // the third day the player's own setting stops them.
        Time.Date = Time.Date.AddDays(1);
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo("no ads"), "the next one has its turn");
        Time.Date = Time.Date.AddDays(1);
        LocalDBCtrl.SetBool("DontShowPromotion", true);
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo(""));
        // Two visits and the long one that followed make three; the walks have added none.
        Assert.That(timesThrough, Is.EqualTo(3), "what comes later in a visit is no news");
    }

    [GameTest]
    public void No_offer_comes_between_a_newcomer_and_the_hand_that_shows_him_around()
    {
        var (here, offers) = ComeHomeToNews(static player => (player.sign_month_date, player.np_gift_date) = (Time.Date.UtcDateTime, Time.Date.UtcDateTime), knowsAllKeys: false);
        // The first walk brings no offer to anybody, so it is the later ones that show the hand
        // holding it back.
        for (var walk = 0; walk < 3; walk++)
            Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo(""));
    }

    /// <summary>The first screen has the key that leads back to it.</summary>
    [GameTest]
    public void Nothing_opens_by_itself_while_a_battle_waits_for_the_player_or_he_reads_why_he_is_here()
    {
        // Set before he comes home. The daily present is due, so only the waiting battle can keep
        // it from opening.
        NetMatchTeamModule.UpdateBattleState(BattleState.CutOff);
        var (here, views) = ComeHomeToNews(static player => (player.sign_month_date, player.np_gift_date) = (default, Time.Date.UtcDateTime));
        LocalDBCtrl.SetString($"MetTanks{LocalDBCtrl.Owner}", "");
        // The same object opens NewTankScreen within 60 frames when nothing is in its way. Here
        // twice as many pass, and it must stay closed.
        Place(new SceneObject("new tanks") { new NewTanks { Home = here } });
        Frames(120);
        Assert.That((here.canvas2D.currentView, HomeScreens.Find<NewTankScreen>()!.Object.IsActive), Is.EqualTo(((BaseView?)null, false)));
        // Ten frames of Idle are too short to count as the end of the battle. The home has to wait
        // a little before it opens anything, or each login would let the news slip in.
        NetMatchTeamModule.UpdateBattleState(BattleState.Idle); // so each login begins
        Frames(10);
        NetMatchTeamModule.UpdateBattleState(BattleState.CutOff);
        Frames(60);
        Assert.That(here.canvas2D.currentView, Is.Null, "his game has only logged in anew");
        // The explanation is up before the battle ends, so there is no moment in which the news
        // could open first. Only dismissing it lets the daily present through.
        AlertView.Explain("Your battle has ended.");
        NetMatchTeamModule.UpdateBattleState(BattleState.Idle);
        Frames(60);
        Assert.That(here.canvas2D.currentView, Is.Null, "no window lies on another");
        AlertView.instance!.Dismiss();
        Frames(60);
        Assert.That(here.canvas2D.currentView, Is.EqualTo(views["daily"]));
    }

    /// <summary>He may have won it just now, and he has not gone there by himself.</summary>
    [GameTest]
    public void Who_has_met_a_new_tank_gets_no_offer_on_his_way_back()
    {
        var (here, offers) = ComeHomeToNews(static player => (player.sign_month_date, player.np_gift_date) = (Time.Date.UtcDateTime, Time.Date.UtcDateTime));
        // Uses up the first walk, which brings no offer anyway, so that the next return would
        // bring one if the new tank did not prevent it.
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo(""), "he has just come");
        LocalDBCtrl.SetString($"MetTanks{LocalDBCtrl.Owner}", "");
        Place(new SceneObject("new tanks") { new NewTanks { Home = here } });
        Frames(60);
        Assert.That(HomeScreens.Find<NewTankScreen>()!.Object.IsActive);
        // No walk is made here: he returns from the screen of the new tank. The offer is only put
        // off, and the next walk brings it.
        Assert.That(SeenOnTheWayBack(here, offers), Is.EqualTo(""));
        Assert.That(SeenAfterAWalk(here, offers), Is.EqualTo("aegis"));
    }

    /// <summary>A way for views to open and close.</summary>
    sealed class VAlphaless : VBase
    {
        /// <summary>
        /// The placed views have nothing to fade, so the steps of a transition change nothing.
        /// </summary>
        protected override void SetTrans(float value) { }
    }
}

/*
 * Checks how a player is shown around at home: a hand taps on the key he should press next, and a
 * note explains the screen he then sees. ComeHome builds his home with or without news, Press and
 * GoBack move him about, and Pointed and Note read what the hand and the note show. Progress is
 * kept in LocalDBCtrl under GuideID, so a test that begins in the middle sets it before ComeHome.
 * Hand and note follow with a delay, so frames must run between an action and its check.
 */
using Engine.Desktop.Ui.Fonts;
using Game.Account;
using Game.Battle.Arenas;
using Game.Data.Scenes;
using Game.Data.Tasks;
using Game.Garage.Guides;
using Game.Garage.Home;
using Game.Garage.Maps;
using Game.Garage.Play;
using Game.Garage.Store;
using Game.Presentation.Views;
using Tests.Ui;

namespace Tests.Garage;

/// <summary>A new player is shown around at home.</summary>
public sealed class GuiderTests
{
    /// <summary>The key on which the hand taps, or "".</summary>
    static string Pointed => Scene.Find<UILockTarget>()?.lockTarget?.Name ?? "";

    /// <summary>
    /// Asks first whether the note is active, so a text left in a hidden note reads as "".
    /// </summary>
    static string Note => GuiderPushView.instance!.Object.IsActive ? GuiderPushView.instance.text.Text : "";

    /// <summary>Comes home as one who has tasks, and sees his news, if there are any.</summary>
    static void ComeHome(bool hasNews, string player = "-Veteran", int battles = 0)
    {
        // Without a task group the hand passes over "stamp", so the player "" gets none here.
        // TryAdd leaves an existing group alone, which lets a test come home more than once.
        if (player != "")
            TaskController.dicTaskGroup.TryAdd(1, new(1, 1));
        Scene.Load($"Gallery/Home/HomeTank{player}");
        Frames(30);
        // With news the clock moves on a day while the player's dates stay on the day before, so
        // his presents are due. From the 5th, the clock shows the 6th and his dates the 5th;
        // without news both show the same day.
        Time.Date = Time.Date.AddDays(hasNews ? 1 : 0);
        var day = Time.Date.UtcDateTime.AddDays(hasNews ? -1 : 0);
        var data = PlayerData.Singleton.playerData!;
        (data.sign_month_date, data.np_gift_date, data.total_pvp_times) = (day, day, battles);
        data.exp = player == "" ? 0 : 960; // who has so many may build
        // The view starts hidden, so if it is the current one, the controller has opened it.
        var (news, popUps) = (new BaseView { StartsHidden = true }, new BaseViewControlCenter());
        Place(new UiObject("news") { popUps, new HomeSceneController { canvas3D = new(), canvas2D = popUps, dailyGiftView = news }, new UiObject("gift") { news } });
        Frames(5);
        // Without news Pointed is compared with itself, so only the absence of a pop-up is
        // checked; where the hand points is left to the test.
        Assert.That((popUps.currentView, Pointed), Is.EqualTo(hasNews ? (news, "") : ((BaseView?)null, Pointed)), "news come first");
        if (hasNews)
            popUps.Back(closeImmediatly: false);
        Frames(5);
    }

    /// <summary>What a turned picture covers at most, in pixels.</summary>
    static Area Around(UiObject picture)
    {
        var (centre, one, other) = (UiPlay.CentreOf(picture), picture.PointToWorld(new(picture.Area.Min, 0)), picture.PointToWorld(new(picture.Area.Max.X, picture.Area.Min.Y, 0)));
        // Two neighbouring corners are enough, as the other two mirror them through the centre. A
        // square with sides of 2, turned by 45 degrees, has corners at (0, -1.41) and (1.41, 0)
        // from its centre, which gives a half size of 1.41 both ways.
        var half = Vector2.Max(Vector2.Abs(new Vector2(one.X, one.Y) - centre), Vector2.Abs(new Vector2(other.X, other.Y) - centre));
        return new(centre - half, centre + half);
    }

    static void Press(string key)
    {
        UiPlay.Click(Scene.FindNamed(key)!.Get<Button>());
        Frames(40);
    }

    static void GoBack()
    {
        Scene.Find<HomeSceneController>()!.canvas3D.Back(closeImmediatly: false);
        Frames(40);
    }

    [GameTest]
    public void Seven_keys_are_taught_once_each_to_who_visits_a_friend([Values] bool hasNews)
    {
        FriendServer.Current = new("friend.example.org", 1034, "K7QF-2M9D-0123-4567-89AB");
        foreach (var (key, i) in new[] { "play", "stamp", "garage", "store", "FriendsScreen" }.Select(static (key, i) => (key, i)))
        {
            // Only the first and the third key begin with a fresh home. The third is pointed at
            // only if the progress outlives the scene; the others go on in the same one.
            if (i is 0 or 2)
                ComeHome(hasNews); // as after a restart
            Assert.That(Pointed, Is.EqualTo(key));
            var home = Scene.Find<HomeView>()!.Object;
            UiPlay.Click(((UiObject)Scene.Find<UILockTarget>()!.lockTarget!).Get<Button>());
            Frames(2);
            Assert.That(Pointed, Is.EqualTo(""), "he has pressed it");
            Frames(40);
            Assert.That((home.IsActive, Note), Is.EqualTo((false, Localization.Get($"Guide{i}"))));
            GoBack();
        }
        Assert.That(Pointed, Is.EqualTo(""), "the next one is not here");
        Press("play");
        Assert.That(Pointed, Is.EqualTo("way"));
        Press("way");
        Assert.That((HomeScreens.Find<ArenasScreen>()!.Object.IsActive, Note), Is.EqualTo((true, Localization.Get("Guide5"))));
        GoBack();
        Assert.That(Pointed, Is.EqualTo("maps"));
        Press("maps");
        Assert.That((HomeScreens.Find<WorkshopView>()!.Object.IsActive, Note), Is.EqualTo((true, Localization.Get("Guide6"))));
        // These 360 frames outlast the note. GuideID then stands at 7, one past the last note,
        // Guide6.
        Frames(6 * 60);
        Assert.That((Note, LocalDBCtrl.GetInt("GuideID")), Is.EqualTo(("", 7)));
        ComeHome(hasNews);
        Assert.That(Pointed, Is.EqualTo(""));
        Press("play");
        Assert.That((Pointed, Note), Is.EqualTo(("", "")));
    }

    [GameTest]
    public void Who_comes_from_a_battle_straight_to_a_screen_knows_it_as_soon_as_his_news_are_through([Values] bool hasNews)
    {
        // The home reads waitMode when it starts, so it must be set before the scene loads. Seeing
        // the screen counts as learning its key, though the hand was never followed: next comes
        // "stamp", not "play".
        TankBaseSceneController.waitMode = HomeSceneWaitMode.SelectGameMode;
        ComeHome(hasNews);
        Assert.That((HomeScreens.Find<SelectGameView>()!.Object.IsActive, Note), Is.EqualTo((true, Localization.Get("Guide0"))));
        GoBack();
        Assert.That(Pointed, Is.EqualTo("stamp"));
    }

    /// <summary>He has found the tasks beside the key to which it leads.</summary>
    [GameTest]
    public void The_hand_leaves_the_tasks_to_who_has_fetched_what_one_brings()
    {
        LocalDBCtrl.SetInt("GuideID", 1);
        ComeHome(hasNews: false);
        Assert.That(Pointed, Is.EqualTo("stamp"));
        // The task changes while he is at home, so the hand has to notice it without a press or a
        // reload.
        PlayerData.Singleton.FindOrAdd<TaskDataClass>(1).bonus_got = true;
        Frames(5);
        Assert.That(Pointed, Is.EqualTo("garage"));
    }

    /// <summary>
    /// GuideID 5 makes "way" the next key. The hand goes there only for the champion without
    /// battles; one battle, or levels still to win, sends it on to "maps". The player "" has 0 exp
    /// from ComeHome and is led nowhere.
    /// </summary>
    [GameTest]
    [TestCase("", 0, "", ""), TestCase("-Veteran", 0, "", "maps"), TestCase("-Champion", 0, "", "way"), TestCase("-Champion", 1, "", "maps")]
    public void The_hand_leads_to_the_arenas_who_has_won_all_levels_and_has_never_fought_there(string player, int battles, string barred, string open)
    {
        LocalDBCtrl.SetInt("GuideID", 5);
        ComeHome(hasNews: false, player, battles);
        Press("play");
        Assert.That(Pointed, Is.EqualTo(barred), "what is new there says itself that a click opens it, and comes first");
        Press("gate");
        Assert.That(Pointed, Is.EqualTo(open));
    }

    [GameTest]
    public void The_hand_leads_nobody_to_friends_who_plays_alone_but_he_reads_what_he_finds_there()
    {
        // No FriendServer is set here, unlike in the test of the seven keys, and that alone keeps
        // the hand from the fifth key.
        LocalDBCtrl.SetInt("GuideID", 4);
        ComeHome(hasNews: false);
        Assert.That(Pointed, Is.EqualTo(""));
        Press("FriendsScreen");
        Assert.That(Note, Is.EqualTo(Localization.Get("Guide4")));
    }

    [GameTest]
    public void A_note_waits_until_one_can_see_it()
    {
        ComeHome(hasNews: false);
        // While this curtain is active the screen counts as dark, so the note is held back, not
        // dropped: it appears within two frames after the curtain goes.
        Place(new UiObject("curtain", out var curtain) { new Box(), new BlackImageController { tTarget = curtain } });
        HomeScreens.Open<StoreView>();
        Frames(40);
        Assert.That(Note, Is.Empty);
        curtain.SetActive(false);
        Frames(2);
        Assert.That(Note, Is.EqualTo(Localization.Get("Guide3")));
    }

    [GameTest]
    public void The_hand_does_not_reach_over_another_screen_that_opens()
    {
        ComeHome(hasNews: false);
        Assert.That(Pointed, Is.EqualTo("play"));
        // The screen is opened by code, not by the key under the hand, so "play" remains unlearned
        // and is pointed at again after the return.
        HomeScreens.Open<StoreView>();
        Frames(2);
        Assert.That((Scene.Find<HomeView>() != null, Pointed), Is.EqualTo((true, "")), "home is still on its way out");
        GoBack();
        Assert.That(Pointed, Is.EqualTo("play"));
    }

    [GameTest]
    public void A_note_goes_with_its_screen()
    {
        ComeHome(hasNews: false);
        HomeScreens.Open<SelectGameView>();
        Frames(40);
        Assert.That(Note, Is.EqualTo(Localization.Get("Guide0")));
        GoBack();
        Assert.That(Note, Is.Empty, "there are keys where it hangs");
        // Guide0 has been read by now, so this second visit only puts a screen beneath the store.
        // On the way back neither Guide0 nor the store's note may appear on it.
        HomeScreens.Open<SelectGameView>();
        Frames(40);
        HomeScreens.Open<StoreView>();
        Frames(40);
        Assert.That(Note, Is.EqualTo(Localization.Get("Guide3")));
        GoBack();
        Assert.That((HomeScreens.Find<SelectGameView>()!.Object.IsActive, Note), Is.EqualTo((true, "")));
    }

    [GameTest]
    public void The_hand_covers_no_words_beside_the_key_on_which_it_taps()
    {
        TextRuler.Current = FontRuler.Make();
        FriendServer.Current = new("friend.example.org", 1034, "K7QF-2M9D-0123-4567-89AB");
        foreach (var (key, i) in new[] { "play", "stamp", "garage", "store", "FriendsScreen" }.Select(static (key, i) => (key, i)))
        {
            LocalDBCtrl.SetInt("GuideID", i);
            ComeHome(hasNews: false);
            Assert.That(Pointed, Is.EqualTo(key));
            var (target, hand) = (Scene.Find<UILockTarget>()!.lockTarget!, Scene.FindNamed("glove")!.Find("hand")!);
            // The hand moves, so one look is not enough: ten looks, 7 frames apart, follow it from
            // frame 0 to frame 63.
            for (var step = 0; step < 10; step++, Frames(7))
            {
                // Empty labels cover nothing, and the words on the key itself may lie under the
                // hand.
                var covered = Scene.FindAll<Label>().FindAll(label => label.Text != "" && !label.Object.IsIn(target) && SlotTests.Touch(Around((UiObject)hand), SlotTests.OnScreen(label)));
                Assert.That(covered.Select(static label => label.Text), Is.Empty, key);
            }
        }
    }

    /// <summary>Who has just begun has no tasks.</summary>
    [GameTest]
    public void Keys_that_come_later_are_taught_later_and_none_is_to_whom_has_found_it_himself()
    {
        ComeHome(hasNews: false, "");
        HomeScreens.Open<StoreView>();
        Frames(40);
        Assert.That(Note, Is.EqualTo(Localization.Get("Guide3")));
        GoBack();
        Press("play");
        GoBack();
        Assert.That(Pointed, Is.EqualTo("garage"), "there are no tasks yet");
        var garage = Scene.FindNamed("garage")!.Get<Button>();
        // With the garage locked the hand finds nothing at all: the store is known already, there
        // are no tasks, and no friend is visited. Unlocked again, the garage is pointed at once
        // more, so being passed over does not count as learned.
        foreach (var (isOpen, next) in new[] { (false, ""), (true, "garage") })
        {
            garage.IsUsable = isOpen;
            Frames(2);
            Assert.That(Pointed, Is.EqualTo(next), "what is locked is passed over");
        }
        Press("garage");
        GoBack();
        Assert.That(Pointed, Is.EqualTo(""), "he knows the store");
        // This time he comes as a veteran, for whom ComeHome adds tasks. "stamp" was passed over
        // before and is now taught, although later keys are known.
        ComeHome(hasNews: false);
        Assert.That(Pointed, Is.EqualTo("stamp"));
    }

    [GameTest]
    public void A_long_note_after_a_short_one_has_no_smaller_letters()
    {
        TextRuler.Current = FontRuler.Make();
        Scene.Load("Gallery/Home/FriendsScreen");
        Frames(30);
        var words = GuiderPushView.instance!.text;
        // The order matters: the long note must get its own room and not be squeezed into what the
        // short one needed.
        foreach (var note in new[] { "Hi", Localization.Get("Guide0") })
        {
            GuiderPushView.PushContent(note);
            Frames(1);
        }
        Assert.That(words.Layout(1).FontPixels, Is.EqualTo(words.Size));
    }

    [GameTest]
    public void Notes_have_room_in_all_languages()
    {
        TextRuler.Current = FontRuler.Make();
        Scene.Load("Gallery/Home/FriendsScreen");
        Frames(30);
        var words = GuiderPushView.instance!.text;
        words.Shrinks = false; // or else it always fits
        foreach (var language in Localization.knownLanguages)
        {
            Localization.language = language;
            // Guide0 to Guide6 are the seven notes. Each gets one frame to be laid out before its
            // size is compared with its room.
            for (var i = 0; i < 7; i++)
            {
                GuiderPushView.PushContent(Localization.Get($"Guide{i}"));
                Frames(1);
                var (needed, room) = (words.PreferredSize, words.Rect.Area.Size);
                Assert.That((needed.X <= room.X, needed.Y <= room.Y), Is.EqualTo((true, true)), $"{words.Text}: {needed} in {room}");
            }
        }
    }
}

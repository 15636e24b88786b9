/*
 * Checks the texts that players read during a battle: clock, scores, task, countdown words,
 * ranking, news of losses and the warning for spinning. Small maps are registered under resource
 * paths, and the tests load them by path, put in lives or tanks, step frames and read the labels.
 * Many begin with Enter, which must run before Info is used, since the bar comes with the map.
 * Those that need a player of their own start a host and load the map themselves.
 */
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.Damages;
using Tests.Combat;
using Tests.Net;

namespace Tests.Battle;

/// <summary>What players of online battles read meanwhile.</summary>
public sealed class HudTests
{
    [Resource("Tests/Game_OL_31")]
    sealed class Map : Template
    {
        protected override SceneObject Build(string name) => new(name)
        {
            new UiObject("canvas") { new Canvas(), InfoBar.Build(), InGameRankUI.Build(), GameTipsPool.Build() },
        };
    }

    [Resource("Tests/Game_OL_32")]
    sealed class GuardedMap : Template
    {
        /// <summary>
        /// The mode is part of this map, unlike the first one, where a test adds it by hand. Here
        /// the bar counts living guards instead of points.
        /// </summary>
        protected override SceneObject Build(string name) => new(name) { new("rules") { new PVEMode() }, new UiObject("canvas") { new Canvas(), InfoBar.Build() } };
    }

    [Resource("Tests/Game_SA_33")]
    sealed class Level : Template
    {
        /// <summary>
        /// Both enemies stand below the detector from the start, so the count begins at 2 without
        /// anyone being spawned later.
        /// </summary>
        protected override SceneObject Build(string name) => new(name)
        {
            new UiObject("canvas") { new Canvas(), EnemyCount.Build() },
            new("enemies") { new GameOverDetector(), new("first") { new NetObject(), new TestLife() }, new("second") { new NetObject(), new TestLife() } },
        };
    }

    static GameInfoText Info => GameInfoText.Instance!;

    /// <summary>
    /// Starts a server without a player of its own and waits two frames, so that the bar and the
    /// ranking are awake before a test speaks to them.
    /// </summary>
    static void Enter()
    {
        new MemoryNet().Join();
        Network.StartServer();
        Scene.Load("Tests/Game_OL_31");
        Frames(2);
    }

    static TestLife Put(string name, int seat, int score)
    {
        // Name, seat and score are set before the life enters the scene, so whatever looks at it
        // on arrival finds them filled in.
        var life = new TestLife { nickName = name, seatID = seat, score = score };
        Scene.Active.Add(new SceneObject(name) { new NetObject(), life });
        return life;
    }

    /// <summary>
    /// Fractions are cut off, not rounded: 65.4 seconds leave 5 beyond the minute and read 1:05,
    /// and 9.9 reads 0:09, not 0:10. Seconds are padded to two digits.
    /// </summary>
    [GameTest]
    [TestCase(65.4f, "1:05"), TestCase(9.9f, "0:09"), TestCase(180, "3:00")]
    public void The_clock_shows_minutes_and_seconds(float seconds, string text)
    {
        Enter();
        Info.SetLastTime(seconds);
        Assert.That((Info.countDownText.Text, Info.countDownRoot.IsActive), Is.EqualTo((text, true)));
        // Infinity stands for a battle without a time limit, and hides the whole clock instead of
        // showing a number.
        Info.SetLastTime(float.PositiveInfinity);
        Assert.That(Info.countDownRoot.IsActive, Is.False);
    }

    [GameTest]
    public void Who_comes_late_sees_how_it_stands()
    {
        new MemoryNet().Join();
        Network.StartHost();
        Scene.Load("Tests/Game_OL_31");
        Frames(2);
        Scene.Active.Add(new SceneObject("game") { new NetObject(), new NetGameController(), new PVEMode() });
        (NetGameController.instance!.teamAScore, NetGameController.instance.teamBScore) = (3, 5);
        Frames(2);
        // The scores are already 3 and 5 when the player gets his tank, so the bar has to read the
        // present state and cannot wait for the next change. He is on team 2, yet A stays first.
        var tank = PlainTank("Ann");
        (tank.teamID, tank.controledByPlayer) = (2, true);
        Network.SetPlayer(Network.Clients[0], tank.Object);
        Frames(2);
        Assert.That((Info.scoreA.Text, Info.scoreB.Text), Is.EqualTo(("3", "5")));
    }

    [GameTest]
    public void Who_fights_guards_sees_how_many_are_left()
    {
        new MemoryNet().Join();
        Network.StartHost();
        Scene.Load("Tests/Game_OL_32");
        Frames(2);
        var tank = PlainTank("Ann");
        (tank.teamID, tank.controledByPlayer) = (1, true);
        Network.SetPlayer(Network.Clients[0], tank.Object);
        // Only the two lives of team 2 are counted for the player of team 1. Side A has no number
        // to show, so its label is hidden.
        var guards = new[] { TestLife.Spawn(team: 2), TestLife.Spawn(team: 2) };
        Frames(2);
        Assert.That((Info.scoreB.Text, Info.scoreA.Object.IsActive), Is.EqualTo(("2", false)));
        guards[0].SerApplyDead(DeadType.DamageDead);
        Frames(2);
        Assert.That(Info.scoreB.Text, Is.EqualTo("1"));
    }

    [GameTest]
    public void In_a_level_he_sees_how_many_enemies_are_left_and_each_loss()
    {
        Network.StartHost();
        Scene.Load("Tests/Game_SA_33");
        Frames(2);
        var count = Scene.Find<EnemyCount>()!;
        Assert.That((count.Number.Text, count.Icon.Name, count.Cube.IsActive), Is.EqualTo(("2", "tank", false)));
        Scene.FindAll<TestLife>().First().SerApplyDead(DeadType.DamageDead);
        Frames(2);
        // A loss lowers the number and turns the icon into a skull for less than a second, after
        // which the tank returns.
        Assert.That((count.Number.Text, count.Icon.Name), Is.EqualTo(("1", "skull")));
        Frames(Second);
        Assert.That(count.Icon.Name, Is.EqualTo("tank"));
    }

    [GameTest]
    public void A_long_task_keeps_off_the_ends_of_its_sign()
    {
        Enter();
        // Eighty wide letters are more than the sign can hold on one line. The text must still
        // have some width, and leave at least 30 units of the sign free.
        Info.SetInfoText(new('m', 80));
        Frames(2);
        Assert.That(Info.infoText.Rect.Width, Is.InRange(1, ((UiObject)Info.infoTextRoot).Width - 30));
    }

    [GameTest]
    public void A_word_counts_its_seconds_down_and_goes()
    {
        Enter();
        Info.SetPopUpTextLastTime("GMIT_WillRevive", 6);
        Assert.That(Info.popUpViewText.Text, Is.EqualTo(Localization.Get("GMIT_WillRevive", 6)));
        // The word is set for 6 seconds. 25 frames into the last of them it still says 1, so it
        // does not drop to 0 before it goes.
        Frames(5 * Second + 25);
        Assert.That((Info.popUpViewText.Text, Info.popUpView.Object.IsActive), Is.EqualTo((Localization.Get("GMIT_WillRevive", 1), true)));
        Frames(Second);
        Assert.That(Info.popUpView.Object.IsActive, Is.False);
    }

    [GameTest]
    public void Before_the_battle_one_thing_counts_down()
    {
        Enter();
        Info.SetLastTime(3);
        // The clock and the word both have 3 seconds to run, and the word wins: it reads 2 after
        // one second while the clock is hidden. The new time of 180 brings the clock back at once,
        // without waiting for the word to end.
        Info.SetPopUpTextLastTime("GMIT_WillStart", 3);
        Frames(Second);
        Assert.That((Info.popUpViewText.Text, Info.countDownRoot.IsActive), Is.EqualTo((Localization.Get("GMIT_WillStart", 2), false)));
        Info.SetLastTime(180);
        Assert.That(Info.countDownRoot.IsActive);
    }

    [GameTest]
    public void The_clock_comes_when_the_task_has_been_read()
    {
        Enter();
        Info.SetLastTime(180);
        Info.SetInfoText("Hold the hill");
        // The task holds the place for about six seconds: after five it is still there, and
        // shortly after six the clock has taken over.
        Frames(5 * Second);
        Assert.That((Info.infoTextRoot.IsActive, Info.countDownRoot.IsActive), Is.EqualTo((true, false)));
        Frames(Second + 5);
        Assert.That((Info.infoTextRoot.IsActive, Info.countDownRoot.IsActive), Is.EqualTo((false, true)));
    }

    [GameTest]
    public void What_happens_to_all_is_told_below_the_clock_and_the_scores()
    {
        Enter();
        Info.SetLastTime(180);
        GameTipsPool.ShowEvent(new('m', 80));
        Frames(30);
        var news = GameTipsPool.instance!.Event.Object;
        Assert.That(news.IsActive);
        // World Y grows upwards, so the upper edge of the news must be less than the lower edges
        // of both the clock and the scores. The 80 letters make the news a long one.
        Assert.That(EdgeOf(news, isUpper: true), Is.LessThan(Math.Min(EdgeOf(Info.countDownRoot), EdgeOf(Info.scoreRoot))));

        // Turns the upper or lower edge of a panel's own area into world height, so that panels
        // with different parents can be compared. A part that is no UiObject has no such area and
        // throws.
        static float EdgeOf(SceneObject part, bool isUpper = false) =>
            part is UiObject place ? place.PointToWorld(new(isUpper ? place.Area.Max : place.Area.Min, 0)).Y : throw new ArgumentException(part.Name);
    }

    [GameTest]
    public void Whoever_comes_back_from_a_menu_reads_no_old_news()
    {
        Enter();
        var (canvas, loser) = (Scene.Active.Find("canvas")!, PlainTank("Bob"));
        loser.SerSendFinalDamage(new() { isFatalDamage = true }, PlainTank("Ann"));
        Info.SetLastTime(60);
        Info.SetPopUpTextLastTime("GMIT_WillRevive", 6);
        Frames(Second);
        // Time goes on while the canvas is off: one second before and four during make five, plus
        // the two frames at the end. So 60 has fallen just below 55 and reads 0:54, and the word
        // set for 6 reads 1. Bob's notice must have ended and Cid's, sent meanwhile, must not
        // appear late.
        canvas.SetActive(false);
        Frames(2 * Second);
        PlainTank("Cid").SerSendFinalDamage(new() { isFatalDamage = true }, loser);
        Frames(2 * Second);
        canvas.SetActive(true);
        Frames(2);
        Assert.That((Info.countDownText.Text, Info.popUpViewText.Text), Is.EqualTo(("0:54", Localization.Get("GMIT_WillRevive", 1))));
        Assert.That(Scene.FindAll<GameTips_DestroyInfoCell>(), Is.Empty);
    }

    [GameTest]
    public void The_ranking_has_each_player_once_the_best_first()
    {
        Enter();
        Put("Ann", 0, 2);
        Put("Bob", 1, 5);
        // The same name and seat as the first, as when a player has two lives in the scene for a
        // while. He still takes one line, and with three players the other three of the six cells
        // stay empty.
        Put("Ann", 0, 2);
        Put("Cid", 2, 3);
        Frames();
        var cells = Scene.Find<InGameRankUI>()!.uiCells;
        Assert.That(cells.Select(static cell => cell.nameText.Text), Is.EqualTo(new[] { "Bob", "Cid", "Ann", "", "", "" }));
    }

    [GameTest]
    public void Until_somebody_has_a_point_the_ranking_is_the_player_s_own_line()
    {
        Enter();
        BaseCampObject.localCampObject = Put("Ann", 0, 0);
        var bob = Put("Bob", 1, 0);
        Frames();
        Assert.That(Lines(), Is.EqualTo(new[] { "Ann" }));
        var ranking = Scene.Find<InGameRankUI>()!;
        // A view that opens and closes may switch its parts on again. The cells are switched on
        // first and the ranking is asked anew with null, that is, for no particular player.
        // Opening, closing and opening must then leave only Ann's line.
        var view = ranking.Object.Parent!.Add(new VController());
        foreach (var cell in ranking.uiCells)
            cell.Object.SetActive(true); // as before the first player came
        view.Refresh();
        ranking.OnPlayerScoreChange(null);
        foreach (var isOpen in new[] { true, false, true })
        {
            view.Play(isOpen);
            Frames(Second);
        }
        Assert.That(Lines(), Is.EqualTo(new[] { "Ann" }), "he has opened and closed the menu");
        // One point is enough to end the short form: now both have a line, and Bob with 1 stands
        // above Ann with 0.
        bob.score = 1;
        Scene.Find<InGameRankUI>()!.OnPlayerScoreChange(bob);
        Assert.That(Lines(), Is.EqualTo(new[] { "Bob", "Ann" }));

        static IEnumerable<string> Lines() => Scene.Find<InGameRankUI>()!.uiCells.Where(static cell => cell.IsActive).Select(static cell => cell.nameText.Text);
    }

    [GameTest]
    public void Who_comes_back_to_life_never_loses_his_line()
    {
        Enter();
        var (ann, cells) = (Put("Ann", 0, 1), Scene.Find<InGameRankUI>()!.uiCells);
        Put("Bob", 1, 1);
        Frames(Second);
        // The old life goes and a new one with the same name, seat and score comes before the next
        // frame. The line must be there at full alpha one frame later, with no time for fading in
        // again, and keep its place before Bob, who has as many points.
        ann.Object.DestroyNow();
        Put("Ann", 0, 1);
        Frames();
        Assert.That(cells.Take(2).Select(static cell => (cell.nameText.Text, cell.IsActive, cell.Object.Get<UiGroup>().Alpha)), Is.EqualTo(new[] { ("Ann", true, 1f), ("Bob", true, 1f) }));
    }

    [GameTest]
    public void A_tank_is_told_to_have_been_destroyed_once()
    {
        Enter();
        var (winner, loser) = (PlainTank("Ann"), PlainTank("Bob"));
        // The same tank gets its final damage twice, but Single fails unless exactly one notice
        // has come of it.
        for (var i = 0; i < 2; i++)
            loser.SerSendFinalDamage(new() { isFatalDamage = true }, winner);
        Frames();
        var notice = Scene.FindAll<GameTips_DestroyInfoCell>().Single();
        Assert.That((notice.attackerNameTxt.Text, notice.deadNameTxt.Text, notice.Object.LocalPosition.Y), Is.EqualTo(("Ann", "Bob", -178f)));
        Frames(6 * Second);
        Assert.That(notice.Object.IsActive, Is.False);
    }

    [GameTest]
    [TestCase(DeadType.FallDead, "lost_in_depth"), TestCase(DeadType.DrownDead, "lost_in_water")]
    public void Where_nobody_has_destroyed_a_tank_one_reads_what_has(DeadType type, string words)
    {
        Enter();
        // No attacker is given here, so the notice takes its words from the kind of death instead
        // of showing two names.
        PlainTank("Bob").SerApplyDead(type);
        Frames();
        Assert.That(Scene.FindAll<GameTips_DestroyInfoCell>().Single().Fate.Text, Is.EqualTo(Localization.Get(words)));
    }

    /// <summary>His own shell has come back, or something has hit him that is no tank.</summary>
    [GameTest, TestCase(true, "lost_own_goal"), TestCase(false, "lost_bad_luck")]
    public void A_hit_that_no_other_tank_has_dealt_is_told_too(bool isOwn, string words)
    {
        Enter();
        var bob = PlainTank("Bob");
        // The victim as his own attacker and no attacker at all are told apart, and each has words
        // of its own.
        bob.SerSendFinalDamage(new() { isFatalDamage = true }, isOwn ? bob : null);
        Frames();
        Assert.That(Scene.FindAll<GameTips_DestroyInfoCell>().Single().Fate.Text, Is.EqualTo(Localization.Get(words)));
    }

    /// <summary>
    /// Steps times degrees give the whole turn: 31 by 34 is 1054 and does not warn, 31 by 36 is
    /// 1116 and does, with three full turns, 1080, in between. 20 by 80 is 1600, but spread over
    /// too many frames. A tank with speed 0 is not warned even after 1550.
    /// </summary>
    [GameTest]
    [TestCase(31, 5, 34, false), TestCase(31, 5, 36, true), TestCase(20, 5, 80, false, Description = "only what was just now counts")]
    [TestCase(31, 0, 50, false, Description = "it cannot drive")]
    public void Who_only_spins_is_warned(float degrees, float speed, int steps, bool isWarned)
    {
        Enter();
        // The alert view comes with these dialogs and has to exist before the detector can open it
        // or the test can read it.
        Template.Make("System/Dialogs");
        var tank = PlainTank("Ann");
        tank.speed = speed;
        tank.Object.Add(new TankRotationDetector());
        Frames(2);
        for (var i = 1; i <= steps; i++)
        {
            // The angle is set outright from the step number, so each frame adds the same turn in
            // the same direction while the tank stays in place.
            tank.Object.Rotation = Space.Turn(0, i * degrees);
            Frames();
        }
        Assert.That(AlertView.instance!.Object.IsActive, Is.EqualTo(isWarned));
    }

    /// <summary>
    /// Makes a living tank with a name for the notices and a NetObject beside it, and adds it to
    /// the scene without giving it to a player.
    /// </summary>
    static PlainTank PlainTank(string name)
    {
        var tank = new PlainTank { nickName = name, hp = 100 };
        Scene.Active.Add(new SceneObject(name) { new NetObject(), tank });
        return tank;
    }
}

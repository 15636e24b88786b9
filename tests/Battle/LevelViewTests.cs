/*
 * Goes through pause, question, defeat and victory mostly with keys, and checks which view is
 * current and whether time runs. Answer strikes a key and then steps a second of frames, which
 * also works while the game's time stands still. Deaths and damage are dealt directly to the
 * tanks, since the fight itself is not the subject. The level declared here has neither cube nor
 * checkpoint, and the expected stars and places of return depend on that.
 */
using Game.Battle;
using Game.Battle.Chapters;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Damages;
using Game.Showcase;
using static Tests.Battle.LevelPlay;
using static Tests.Ui.UiPlay;

namespace Tests.Battle;

/// <summary>Every way through a level, by the keyboard alone.</summary>
public sealed class LevelViewTests
{
    const string Here = "Game_SA_E1_97";

    [Resource(Here)]
    sealed class Level : LevelScene
    {
        /// <summary>
        /// The water covers the two middle columns of the two lower rows, well away from the
        /// player's start. The test of drowning needs it.
        /// </summary>
        static readonly BattleMap Map = new(
            """
            a....c
            ......
            ..~~..
            @.~~..
            """);

        protected override BattleMap Ground => Map;

        protected override IReadOnlyDictionary<char, Role> Cast => new Dictionary<char, Role>
        {
            ['@'] = Player(yaw: 0),
            ['a'] = Enemy(TankType.E2, BTAILevel.Training0, yaw: 90, hp: 2400, damage: 250),
            ['c'] = Enemy(TankType.E3, BTAILevel.Training0, yaw: 180, hp: 1200, damage: 250),
        };
    }

    /// <summary>
    /// Looked up at each call: after a restart this is another controller, and the tests tell by
    /// comparing it with one kept before that a new battle has begun.
    /// </summary>
    static NetGameController Game => NetGameController.instance!;
    static BaseView? View => Scene.Find<BaseViewControlCenter>()!.currentView;

    /// <summary>Presses a key, and waits until all has moved that moves.</summary>
    static void Answer(Key key)
    {
        Strike(key);
        Frames(Second);
    }

    [GameTest]
    public void Escape_pauses_and_goes_on_and_R_begins_anew()
    {
        Enter(Here);
        Frames(2 * Second);
        Assert.That(GameViewController.instance!.Object.IsActive, "the call to begin has gone alone");
        var first = Game;
        Answer(Key.Escape);
        Assert.That((View, Time.Scale), Is.EqualTo((PauseView.instance, 0f)));
        Answer(Key.Escape);
        Assert.That((View, Time.Scale), Is.EqualTo((GameViewController.instance, 1f)));
        Answer(Key.R);
        Assert.That(Game, Is.SameAs(first), "while one fights, R is no key");
        Answer(Key.Escape);
        // The same key that did nothing in battle begins anew from the pause.
        Answer(Key.R);
        Frames(Second);
        // Two seconds after R the new controller is there but still in Init, so the level is
        // loading and not yet being played.
        Assert.That((Game == first, Game.state, Time.Scale), Is.EqualTo((false, GameState.Init, 1f)));
    }

    [GameTest]
    [TestCase("Game_SA_E1_1", "The Ambush", "map"), TestCase("Game_SA_Training", "Training ground", "back"), TestCase("ConstructGameScene", null, "bricks")]
    public void A_pause_tells_where_one_is_and_where_one_gets_to_and_leaves_no_gap_if_the_place_has_no_name(string scene, string? name, string exit)
    {
        // Only the name of the scene is set and the pause built on a bare canvas. No level runs,
        // so the place and the icon must come from the name alone.
        Scene.Active.Name = scene;
        Canvas().Add(PauseView.Build());
        PauseView.instance!.PresentView(true);
        var place = PauseView.instance.Place;
        // Where the place has no name, its label must be switched off and not merely empty, or it
        // would still take up room. The tuple turns that into null.
        Assert.That((place.Object.IsActive ? place.Text : null, PauseView.instance.Exit.Get<Button>().Icon), Is.EqualTo((name, exit)));
    }

    /// <summary>Some levels can hardly be won without it.</summary>
    [GameTest]
    public void The_clue_of_a_level_stands_in_the_pause_and_comes_back_with_who_comes_back()
    {
        Enter(Here);
        // The cast takes the whole sum before it is multiplied. Together with the 5 s of Enter
        // this is well beyond the time for which the clue shows.
        Frames((int)(GameInfoText.TaskTime + 2) * Second);
        var clue = GameInfoText.Instance!;
        Assert.That(clue.infoTextRoot.IsActive, Is.False, "it has been read");
        Answer(Key.Escape);
        // The clue's own label is hidden by now but keeps its text, and the pause must show the
        // same.
        Assert.That(PauseView.instance!.Hint.Text, Is.EqualTo(Localization.Get("GMIT_In_MissionMode")).And.EqualTo(clue.infoText.Text));
        Answer(Key.Escape);
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        Answer(Key.Enter);
        Assert.That((clue.infoTextRoot.IsActive, clue.infoText.Text), Is.EqualTo((true, Localization.Get("GMIT_In_MissionMode"))));
    }

    [GameTest]
    public void Who_turns_to_another_window_finds_the_battle_waiting([Values] bool whileItLoads)
    {
        // The focus goes either during the battle, where five frames must be enough to pause, or
        // before the level loads. In that case nothing changes any more once the battle is there,
        // and it must find out by itself that nobody looks.
        if (!whileItLoads)
            Enter(Here);
        Application.Current.HasFocus = false;
        if (whileItLoads)
            Enter(Here);
        Frames(5);
        Assert.That((View, Time.Scale), Is.EqualTo((PauseView.instance, 0f)));
    }

    [GameTest]
    public void Escape_pauses_no_battle_that_nobody_can_see_yet()
    {
        Enter(Here);
        // Keeps the restarted level from being shown until it is set back below. An Escape struck
        // in between must be lost and not pause the battle as soon as it appears.
        Screen.IsWhole = false;
        Game.RestartStandAloneLevel();
        Frames(Second);
        Answer(Key.Escape);
        Screen.IsWhole = true;
        Frames(Second);
        Assert.That((View, Time.Scale), Is.EqualTo((GameViewController.instance, 1f)));
    }

    [GameTest]
    public void Enter_brings_the_player_back_and_Escape_lets_him_lose()
    {
        Enter(Here);
        var dead = Player;
        var attacker = GameOverDetector.Instance!.Object.FindBelow<NetTankBody>()!;
        // Damage from an attacker instead of a plain death, because the question names whoever did
        // it.
        dead.SerSendFinalDamage(new() { isFatalDamage = true, reduceHp = dead.hp }, attacker);
        Frames(2 * Second);
        Assert.That(View, Is.SameAs(ReviveView.Instance));
        Assert.That(ReviveView.Instance!.Object.FindAllBelow<Label>().Select(static label => label.Text), Does.Contain(Localization.Get("lost_to", attacker.nickName)));
        // Two seconds after the death a click on giving up is ignored, while Enter is taken at the
        // same moment. Escape, which gives up as well, is tried only after four seconds.
        Ui.UiPlay.Click(ReviveView.Instance.Object.FindNamed("give_up")!.Get<Button>());
        Assert.That(View, Is.SameAs(ReviveView.Instance), "that click was meant as a shot");
        Answer(Key.Enter);
        Assert.That((View, Player == dead, Player.hp > 0), Is.EqualTo((GameViewController.instance, false, true)));
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(4 * Second); // who presses it sooner still means the battle
        var died = Time.Now;
        Answer(Key.Escape);
        Assert.That((View, Game.StandAloneGameState, EndGameViewController.instance!.nextGameButton.IsActive), Is.EqualTo((EndGameViewController.instance, StandAloneState.GameOverDefeated, false)));
        // Answer has stepped a whole second of frames since, but the game's clock may not have
        // moved by more than 0.05 s.
        Assert.That(Time.Now, Is.EqualTo(died).Within(0.05), "the picture stands still");
        Assert.That(EndGameViewController.instance.Home.Get<Button>().Icon, Is.EqualTo("map"), "there he finds the levels open");
        var lost = Game;
        Answer(Key.Enter);
        Frames(Second);
        Assert.That((Game == lost, Game.StandAloneGameState), Is.EqualTo((false, StandAloneState.Playing)));
    }

    /// <summary>It takes a while: longer than some need to destroy him.</summary>
    [GameTest]
    public void The_picture_of_whoever_hits_him_is_taken_at_once_and_a_skull_stands_in_for_it()
    {
        Screen.Size = Screen.UsualSize; // somebody looks
        Enter(Here);
        var attacker = GameOverDetector.Instance!.Object.FindBelow<NetTankBody>()!;
        Screen.IsWhole = false;
        // One point of damage is enough to start the picture. With the screen not whole it cannot
        // be finished, so it is still being worked on when the fatal hit follows.
        Player.SerSendFinalDamage(new() { reduceHp = 1 }, attacker);
        Frames(Second);
        Assert.That(Scene.Find<Photographer>()!.IsBusy);
        Player.SerSendFinalDamage(new() { isFatalDamage = true, reduceHp = Player.hp }, attacker);
        Frames(2 * Second);
        var obituary = ReviveView.Instance!.Object.FindBelow<Obituary>()!;
        // The portrait already holds the picture of this type of tank, though it is not ready, and
        // the skull covers for it.
        Assert.That((obituary.Portrait.Picture, obituary.Skull.Object.IsActive), Is.EqualTo((Photographer.OfEnemy(attacker.tankType), true)));
        Screen.IsWhole = true;
        // The model is made in real time and not in frames, so the loop measures by the system's
        // clock, gives other threads a millisecond in each turn and gives up after 20 s.
        for (var end = Environment.TickCount64 + 20_000; obituary.Skull.Object.IsActive && Environment.TickCount64 < end; Thread.Sleep(1))
            Frames(1); // its model is made elsewhere
        Assert.That(obituary.Skull.Object.IsActive, Is.False);
    }

    /// <summary>As when the game server has something to say in the middle of a battle.</summary>
    [GameTest]
    public void Who_dies_behind_an_alert_answers_that_first()
    {
        Enter(Here);
        AlertView.ShowAlertView("Hear, hear!", null);
        Frames(Second);
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        // The question has opened beneath the alert. The first Enter may close only the alert; if
        // it reached the question too, he would be back without having been asked.
        Answer(Key.Enter);
        Assert.That((AlertView.instance!.Object.IsActive, View), Is.EqualTo((false, ReviveView.Instance)));
        Answer(Key.Enter);
        Assert.That((View, Player.hp > 0), Is.EqualTo((GameViewController.instance, true)));
    }

    [GameTest]
    public void After_an_alert_the_keyboard_is_where_it_was()
    {
        Enter(Here);
        Answer(Key.Escape);
        // Moves the focus off the pause itself. The last assertion checks that it really has
        // moved, since otherwise its return would prove nothing.
        Answer(Key.Down);
        var again = Focus.Current;
        AlertView.ShowAlertView("Hear, hear!", null);
        Frames(Second);
        Answer(Key.Enter);
        Assert.That((Focus.Current, again != PauseView.instance!.Object), Is.EqualTo((again, true)));
    }

    [GameTest]
    public void Who_drowns_comes_back_on_firm_ground()
    {
        Enter(Here);
        var place = Player.Object.Position;
        // Puts him below the surface in the middle of the water. The 4 s cover the drowning as
        // well as the wait for the question.
        Player.Object.Position = Scene.Find<Water>()!.Object.Position with { Y = -1 };
        Frames(4 * Second);
        Assert.That(View, Is.SameAs(ReviveView.Instance));
        Answer(Key.Enter);
        // He is back at his start and not where he died, as that would be in the water again.
        Assert.That(Vector3.Distance(Player.Object.Position, place), Is.LessThan(0.5f));
    }

    [GameTest]
    public void Who_has_come_back_has_good_health_but_no_star_for_it([Values] bool hasFallen)
    {
        Enter(Here);
        if (hasFallen)
        {
            Player.SerApplyDead(DeadType.DamageDead);
            Frames(2 * Second);
            Answer(Key.Enter);
        }
        foreach (var enemy in GameOverDetector.Instance!.Object.FindAllBelow<NetTankBody>())
            enemy.SerApplyDead(DeadType.DamageDead);
        // Long enough for the victory to be called, the result to open and its figures to count
        // up.
        Frames(12 * Second);
        var result = LevelResultViewController.instance!;
        // The health is that of the tank he ends with, so a new one shows 100% again. The death
        // costs the second star, and the third is missing either way, as this level has no cube.
        Assert.That((result.healthPercentText.Text, result.StarMarks[1].Name), Is.EqualTo(("100%", hasFallen ? "skull" : "star")));
        Assert.That(result.Stars.Earned, Is.EqualTo(new[] { true, !hasFallen, false }));
    }

    /// <summary>A picture shows where it was, but not that a toaster throws it out.</summary>
    [GameTest]
    [TestCase("Game_SA_E3_3", "cube_E3_3")]
    [TestCase("Game_SA_E3_0", null, Description = "it simply lies there")]
    public void Who_has_missed_a_cube_reads_how_he_would_get_at_it(string level, string? words)
    {
        LevelPlay.Enter(level);
        var result = LevelResultViewController.instance!;
        // An empty answer, without any victory, stands for a round in which the cube was missed.
        // The panel must then be on in both levels, the trick only where there are words for it.
        result.InitByCallBack(new());
        Assert.That((result.Cube.Panel.IsSwitchedOn, result.Cube.Trick.IsSwitchedOn, result.Cube.Words.Key), Is.EqualTo((true, words != null, words)));
    }

    [GameTest]
    public void A_victory_counts_up_though_no_game_server_answers()
    {
        Enter(Here);
        foreach (var enemy in GameOverDetector.Instance!.Object.FindAllBelow<NetTankBody>())
            enemy.SerApplyDead(DeadType.DamageDead);
        Frames(12 * Second);
        var result = LevelResultViewController.instance!;
        Assert.That((View, result.Object.IsActive), Is.EqualTo((EndGameViewController.instance, true)));
        // What the level knows itself is counted without the server. Cube and coins show a dash
        // until it answers.
        Assert.That(new[] { result.killTankCountText, result.totalScoreText, result.healthPercentText, result.gotCubeText, result.coinBunus }.Select(static label => label.Text),
            Is.EqualTo(new[] { "2", "20", "100%", "-", "-" }));
        // The answer comes when the result is already open. It must fill in the two dashes, with 4
        // s for the coins to count up to 120.
        result.InitByCallBack(new(coinBonus: 120, levelCubeBonus: 1)); // it answers after all
        Frames(4 * Second);
        Assert.That((result.coinBunus.Text, result.gotCubeText.Text), Is.EqualTo(("120", Localization.Get("LRV_GotCube"))));
    }
}

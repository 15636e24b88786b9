/*
 * Plays a player-made map from the way in to the way out and checks the words on the screen, the
 * messages sent and the scene he ends in. A test first fills shared static state, through
 * EnterOwn, EnterReview or CMapCenter itself, and only then enters the scene, which starts from
 * that state. From there time passes through Frames, so the waits between a deed and its check are
 * part of each test. Alert and Report look up the view that is current at that moment, and the one
 * client is both the game's line and the record of what was sent.
 */
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Data.Scenes;
using Game.Data.Workshop;
using Game.Net;
using Game.Net.Despatch;
using Game.Presentation.Cameras;
using Game.Workshop;
using Game.Workshop.Review;
using Game.Workshop.Talk;
using Tests.Battle;
using Tests.GameNet;
using Tests.Ui;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

/// <summary>A single map that somebody tries out: his own, or one that he is to judge.</summary>
public sealed class TrialTests
{
    /// <summary>
    /// The expected messages below hold this number as plain text, so it cannot change here alone.
    /// </summary>
    const int Own = 1001;

    /// <summary>
    /// Enter puts this same object into the scene, so a test can read what the game sent in
    /// Line.Sent, answer through Line.Receive, or cut the line.
    /// </summary>
    readonly MemoryClient client = new();

    /// <summary>
    /// Null when there is no alert and also when it is hidden, so a test that writes Alert! fails
    /// if nothing is being shown.
    /// </summary>
    static AlertView? Alert => AlertView.instance is { Object.IsActive: true } alert ? alert : null;
    /// <summary>
    /// Unlike Alert, this does not ask whether the view is active; tests check Object.IsActive
    /// themselves.
    /// </summary>
    static CMapReviewScoreView Report => CMapReviewScoreView.Current!;

    /// <summary>
    /// A slash stands for a line break, which lets a map fit into one attribute argument:
    /// "SinglePlay/E##X" is a heading and one row of four cells. No text inside a drawing can
    /// therefore hold a slash. Only the map data is kept, not the title or ID.
    /// </summary>
    static CMapData Draw(string drawing) => MapDrawing.Read(drawing.Replace('/', '\n')).data;

    /// <summary>He has this map on his device, in both copies: they differ.</summary>
    void EnterOwn(CMapGameSceneMode mode, string local, string net = "SinglePlay/E##X", int limit = 0)
    {
        // The title holds a format slot and a colour tag on purpose: it has to come out on the
        // screen letter for letter.
        var info = PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(Own);
        (info.map_id, info.map_title, info.limit_type) = (Own, "{0} <color=red>Mine", limit);
        // The drawing under test goes into the local copy. The other one is "E##X" unless a test
        // says otherwise, so a row of another length shows by its width which copy was loaded.
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(Own, local: true), Draw(local).ToJson());
        LocalDBCtrl.SetString(CMapCenter.GetMapKeyName(Own, local: false), Draw(net).ToJson());
        (CMapCenter.CurrentGameSceneMode, CMapCenter.CurrentDesignMapID) = (mode, Own);
        Enter();
    }

    void EnterReview(string drawing)
    {
        PlayerData.Singleton.FindOrAdd<Player_extraDataClass>(0).cmap_review_weight = 1;
        // The 3 is not the map's ID, which is 7. It comes back as field "0" of the report that is
        // sent at the end.
        CMapCenter.BeginReview(3, new() { map_id = 7, mapTitle = "Somebody's", data = Draw(drawing) });
        Enter();
        // Callers answer the opening alert right after this, so it has to be up by then.
        Frames(2 * Second);
    }

    void Enter()
    {
        // The network object has to stand before the scene is entered, because the game may use
        // the line from its first frame.
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule(), new NetCMapReviewModule() });
        LevelPlay.Enter(SceneFacts.BuiltScene);
    }

    /// <summary>
    /// Wins without driving: the first exit cell is turned into a world position and the tank is
    /// put there. The second that follows lets the game notice it. A map without an exit fails at
    /// the index.
    /// </summary>
    static void GoOut()
    {
        Stand(CMapCommon.IntPos_To_XYZPos(CMapGameSceneModule.Instance!.MapData!.PositionsOf(CMapCommon.EXIT_ID)[0], Map.boundXZ));
        Frames(Second);
    }

    /// <summary>What he builds now is his own copy; all else is played as the game server has it. One exit is enough.</summary>
    [GameTest]
    [TestCase(CMapGameSceneMode.DesignMode, 6, "completed_click_exit"), TestCase(CMapGameSceneMode.TryMode, 4, "completed_click_exit")]
    [TestCase(CMapGameSceneMode.SelfReviewMode, 4, "test_completed_submit_review")]
    public void The_first_exit_says_that_he_has_won(CMapGameSceneMode mode, int width, string praise)
    {
        EnterOwn(mode, "SinglePlay/E####X");
        // The local row "E####X" is six cells wide and the other, "E##X", four. So 6 proves that
        // the local copy was played, and 4 the other.
        Assert.That(Map.boundXZ.x, Is.EqualTo(width));
        Assert.That(GameInfoText.Instance!.infoText.Text, Does.Contain("{0} <color=red>Mine"));
        GoOut();
        Assert.That(Alert!.alertText.Text, Is.EqualTo(Localization.Get(praise)));
        // The exit is the last cell of the row, so this drives towards the end of the map. Whether
        // he arrives is not asked, only that he has not fallen.
        DriveTo(Player.Object.Position + new Vector3(9, 0, 0), seconds: 2);
        Assert.That(Player.Object.Position.Y, Is.GreaterThan(1.5f), "no bridge comes, and he still has the key down");
    }

    [GameTest]
    [TestCase(true, "lost_by_itself"), TestCase(false, "lost_bad_luck", Description = "what came out of a cube was nobody's fault")]
    public void Who_fails_his_exam_reads_why(bool isOwnFault, string why)
    {
        EnterOwn(CMapGameSceneMode.SelfReviewMode, "SinglePlay/E####X");
        // The damage is deadly in both cases; only its source differs. His own tank as the source
        // gives the words for his own fault, and none gives those for bad luck.
        Player.SerAPI_ApplyDamage(DamageFactory.FatalDamage, isOwnFault ? Player.Object : null);
        Frames(3 * Second);
        Assert.That(EndGameViewController.instance!.Object.FindBelow<Obituary>()!.Words.Text, Is.EqualTo(Localization.Get(why)));
    }

    /// <summary>In a test from the editor one drives at once, and is back at once, too: even if one has just died.</summary>
    [GameTest]
    public void Who_tries_out_what_he_builds_goes_on_building([Values] bool isDead)
    {
        EnterOwn(CMapGameSceneMode.DesignMode, "SinglePlay/E##X");
        // DriveTo tells whether he arrived, so this proves that the controls work from the start,
        // without an alert to close first.
        Assert.That(DriveTo(Map.TopOf(new(1, 0, 0)), seconds: 8));
        if (isDead)
            Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        // After a death two seconds have gone by, so the key has to work over whatever the death
        // has brought up.
        UiPlay.Strike(Key.F5);
        Frames(2 * Second);
        Assert.That(BaseSceneController.GetCurrentSceneName(), Does.EndWith(SceneFacts.DesignScene));
    }

    /// <summary>
    /// Nothing is stored under the ID here, neither a record nor a copy, so the map cannot be
    /// found. This relies on storage that no earlier test has left filled.
    /// </summary>
    [GameTest]
    public void Who_has_no_map_reads_why_and_goes_home()
    {
        (CMapCenter.CurrentGameSceneMode, CMapCenter.CurrentDesignMapID) = (CMapGameSceneMode.TryMode, Own);
        Enter();
        Assert.That(Alert?.alertText.Text, Is.EqualTo(Localization.Get("failed_to_get_map")));
        Alert!.OnConfirmButtonClick();
        Frames(2 * Second);
        Assert.That(BaseSceneController.GetCurrentSceneName(), Does.Not.EndWith(SceneFacts.BuiltScene));
    }

    /// <summary>He reads it when he is there: on the way, it would be gone with the editor.</summary>
    [GameTest]
    [TestCase("SinglePlay/E##X", "single_player_challenge_test"), TestCase("PVE/###", "team_challenge_test"), TestCase("PVP/###", "online_battle_brawl_mode")]
    public void Who_tries_out_what_he_builds_reads_what_he_has_to_do(string map, string words)
    {
        EnterOwn(CMapGameSceneMode.DesignMode, map);
        // No frames are run between entering and this check: the words have to be there on
        // arrival.
        Assert.That(Toast.instance!.contentText!.Text, Is.EqualTo(Localization.Get(words)));
    }

    /// <summary>Whoever does not have it knows at least why the map is hard.</summary>
    [GameTest]
    [TestCase(0, ""), TestCase((int)TankType.E5, "limit_tank_type_content")]
    public void Who_comes_to_a_map_reads_for_which_tank_it_was_built(int limit, string words)
    {
        // The class name is needed, since the Enter of this class hides the one that comes in
        // through "using static".
        BuiltBattle.Enter([MapDrawing.Read("SinglePlay\nE##X") with { map_id = 7, mapTitle = "Alley", limit_type = limit }]);
        var line = GameInfoText.Instance!.infoText.Text;
        Assert.That(line, Does.StartWith("Alley"));
        // The dot parts the title from the tank's name. A limit of 0 means no limit, so the line
        // must have no dot; "Alley" itself has none that could confuse the check.
        Assert.That(line.Contains('·'), Is.EqualTo(limit > 0), line);
        if (limit > 0)
            Assert.That(line, Does.Contain(Localization.Get(words, Localization.Get($"{(TankType)limit}"))));
    }

    /// <summary>
    /// Runs four times, but the state matters only where he hands the map in; the two runs in which
    /// he declines do the same.
    /// </summary>
    [GameTest]
    public void The_author_hands_his_map_in_when_he_has_finished_it(
        [Values] bool isWanted, [Values(CMapCommon.MAP_STATE_IN_REVIEW_1, CMapCommon.MAP_STATE_REVIEW_PASSED_3)] int state)
    {
        EnterOwn(CMapGameSceneMode.SelfReviewMode, "SinglePlay/E##X", limit: (int)TankType.E5);
        Assert.That(Player.tankType, Is.EqualTo(TankType.E1), "he does not have the tank that the map is for");
        var info = PlayerData.Singleton.GetOneCmap_infoData(Own);
        // The hash is taken over the same JSON that EnterOwn has stored, so this drawing and the
        // one above must change together.
        info.map_hash = STool.GetMD5(Draw("SinglePlay/E##X").ToJson());
        // Asked before and after the exit, and before the alert is answered: reaching the exit
        // marks the map as passed, whatever he then chooses.
        Assert.That(MapCopies.IsPassed(info), Is.False);
        GoOut();
        Assert.That(MapCopies.IsPassed(info), "he may hand it in another day");
        if (isWanted)
            Alert!.OnConfirmButtonClick();
        else
            Alert!.OnCancelButtonClick();
        Frames(5);
        // Other messages may have been sent, so only those with this number are compared.
        // Confirming must give exactly one, with his map's ID in field "0"; declining must give
        // none.
        Assert.That(client.Line.Sent.Where(static text => text.StartsWith($"{Msg.CMAP_STATE_CONTROL}", StringComparison.Ordinal)), Is.EqualTo(isWanted ? new[] { """2208{"0":1001,"1":0}""" } : []));
        if (isWanted)
        {
            Assert.That(BaseSceneController.GetCurrentSceneName(), Does.EndWith(SceneFacts.BuiltScene), "he has yet to read the answer");
            // The reply below is the same for both states, so the words can differ only through
            // this record, which must be set before the reply comes in.
            PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(Own).open_state = state;
            client.Line.Receive(Msg.CMAP_STATE_CONTROL, """{"0":0,"1":1001,"2":0,"3":""}""");
            Frames(20);
            Assert.That(Alert!.alertText.Text, Is.EqualTo(state == CMapCommon.MAP_STATE_REVIEW_PASSED_3
                ? Localization.Get("map_is_public", CMapCommon.MapCode_IntToCode(Own)) : Localization.Get("map_is_judged", CMapCommon.REVIEW_LIMIT_TIME)));
            Alert.OnConfirmButtonClick();
        }
        Frames(2 * Second);
        Assert.That(BaseSceneController.GetCurrentSceneName(), Does.Not.EndWith(SceneFacts.BuiltScene));
    }

    /// <summary>He may ask again, unless only the answer was lost.</summary>
    [GameTest]
    public void Who_has_finished_his_map_need_not_win_again_because_the_line_broke([Values] bool isTaken)
    {
        EnterOwn(CMapGameSceneMode.SelfReviewMode, "SinglePlay/E##X");
        GoOut();
        Alert!.OnConfirmButtonClick();
        // The line is cut before another frame runs, so his request never gets an answer.
        client.Disconnect();
        Frames(Second);
        Assert.That(Alert!.alertText.Text, Is.EqualTo(Localization.Get("map_not_handed_in")));
        client.Connect();
        // Stands for a request that arrived while its answer was lost: the record already says
        // that the map is in review.
        if (isTaken)
            PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(Own).open_state = CMapCommon.MAP_STATE_IN_REVIEW_1;
        // Without this, the request from the first try would be counted below as well.
        client.Line.Sent.Clear();
        Alert.OnConfirmButtonClick();
        Frames(2 * Second);
        // If the map was taken, confirming sends nothing and he leaves. If not, exactly one new
        // request goes out and he stays to wait for its answer.
        Assert.That(client.Line.Sent.Count(static text => text.StartsWith($"{Msg.CMAP_STATE_CONTROL}", StringComparison.Ordinal)), Is.EqualTo(isTaken ? 0 : 1));
        Assert.That(BaseSceneController.GetCurrentSceneName().EndsWith(SceneFacts.BuiltScene, StringComparison.Ordinal), Is.EqualTo(!isTaken));
    }

    /// <summary>The enemies wait until he has read what stands on the billboards. At the exit, only a verdict lets him go.</summary>
    [GameTest]
    public void A_reviewer_reads_the_billboards_and_judges_at_the_exit()
    {
        // The heading makes k a billboard with this text, and the part after the two spaces puts
        // it on the row, over the second cell.
        EnterReview("SinglePlay; k = billboard: Buy <color=red>cheese/E##X  .k..");
        // The text stands on both sides, so it cannot fail the check but does show up in its
        // message. What is tested is that the text is plain and that time stands still.
        Assert.That((Alert!.alertText.Text, Alert.alertText.IsPlain, TimeSpeedController.pause), Is.EqualTo((Alert.alertText.Text, true, true)));
        Assert.That(Alert.alertText.Text, Does.Contain("Buy <color=red>cheese"));
        Alert.OnConfirmButtonClick();
        Frames(Second);
        GoOut();
        Assert.That((Report.Object.IsActive, Report.cancelButton.IsActive), Is.EqualTo((true, false)));
        // The button is hidden, so its handler is called directly: even then the report must stay
        // open.
        Report.OnCancelButtonClick();
        Frames(Second);
        Assert.That(Report.Object.IsActive);
    }

    [GameTest]
    public void A_report_needs_a_score_and_a_difficulty()
    {
        EnterReview("SinglePlay/E##X");
        Alert!.OnConfirmButtonClick();
        Frames(Second);
        // Opened from the pause instead of the exit, the same report does have a cancel button.
        NetGameController.instance!.PauseStandAlone();
        Frames(Second);
        Assert.That((Report.Object.IsActive, Report.cancelButton.IsActive), Is.EqualTo((true, true)));
        var (scores, springs) = (Report.Object.FindAllBelow<CMapReviewScoreToggle>(), Report.Object.FindAllBelow<CMapReviewDifficultyToggle>());

        Expect("please_select_for_rating");
        // The second click has to switch the first score off: once scores[3] is taken back further
        // down, no check mark is left at all.
        scores[0].Click();
        scores[3].Click();
        Expect("please_select_difficulty");
        springs[4].Click();
        // A second click on the same difficulty takes it back, which leaves its text empty.
        springs[4].Click();
        Assert.That(Report.Hardness.Text, Is.Empty);
        springs[1].Click();
        scores[3].Click();
        Assert.That(scores.Any(static score => score.checkMark.IsActive), Is.False, "he has taken it back");
        Expect("please_select_for_rating");
        scores[3].Click();
        Report.inputField_extraInfo.Text = new('x', 50);
        // Cancelling closes the report but must not lose the choices: after it is shown again, the
        // message still has the score, the difficulty and all fifty letters.
        Report.OnCancelButtonClick();
        Frames(Second);
        CMapReviewScoreView.ShowView(pauseMode: true);
        Report.OnConfirmButtonClick();
        // The score 7 comes from scores[3] and the difficulty 1 from springs[1]. Field "1" is
        // itself JSON packed into a string, hence the escaped quotes; in this literal only doubled
        // braces insert a value.
        Assert.That(client.Line.Sent.Last(), Is.EqualTo($$"""2232{"0":3,"1":"{\"score\":7,\"difficulty\":1,\"extraInfo\":\"{{new string('x', 50)}}\"}"}"""));

        // Presses confirm itself, so each call is one try to send what is chosen so far. The score
        // is asked for before the difficulty. The alert is not closed in between; the next call
        // reads its new text.
        static void Expect(string key)
        {
            Report.OnConfirmButtonClick();
            Assert.That(Alert!.alertText.Text, Is.EqualTo(Localization.Get(key)));
        }
    }

    /// <summary>He sees all of the map, and his tank hears of nothing. If it dies meanwhile, he is back with the one that he has then.</summary>
    [GameTest]
    public void A_reviewer_looks_at_the_map_from_above([Values] bool dies)
    {
        EnterReview("SinglePlay/E##X");
        Alert!.OnConfirmButtonClick();
        Frames(Second);
        var (tools, follow, zoom) = (Scene.Find<CMapReviewHelper>()!, Scene.Find<SmoothFollow>()!, Scene.Find<CameraZoom>()!);
        // Kept from before the switch: the camera must come back to exactly this place, and the
        // tank shows later whether he still drives the same one.
        var (place, tank) = (zoom.Object.LocalPosition, Player);
        tools.OnShowPinchButtonClick();
        Frames(2);
        Assert.That((follow.Target!.Name, Player.Object.Get<JoyStickController>().IsAwake, zoom.Object.LocalPosition == place), Is.EqualTo(("PinchTargetRoot", false, false)));
        if (dies)
        {
            // The button is not pressed again on this path, so reviving alone has to end the view
            // from above.
            Player.SerApplyDead(DeadType.DamageDead);
            Frames(2 * Second);
            ReviveView.Instance!.OnReviveButtonClick();
            Frames(Second);
        }
        else
            tools.OnShowPinchButtonClick();
        Frames(2);
        // Player is looked up anew, so after a death it must be another tank than the one kept. In
        // both cases the controls are awake and the camera follows the present tank.
        Assert.That((tools.activate, Player == tank, Player.Object.Get<JoyStickController>().IsAwake,
            follow.Target!.IsIn(Player.Object) || follow.Target == Player.Object, zoom.Object.LocalPosition), Is.EqualTo((false, !dies, true, true, place)));
    }

    /// <summary>Maps for battles are tried out against the computer, and finished when none of its tanks is left.</summary>
    [GameTest]
    [TestCase("DefaultMap_ChaosFight", 3), TestCase("DefaultMap_TeamFight", 3), TestCase("DefaultMap_PVE", null)]
    public void Maps_for_battles_are_tried_out_alone(string map, int? enemies)
    {
        CMapCenter.BeginReview(3, OwnMaps.ByName[map]);
        Enter();
        Frames(Second);
        // Not every map need open with an alert, so a missing one is passed over.
        Alert?.OnConfirmButtonClick();
        Frames(Second);
        var others = GameOverDetector.Instance!.Enemies;
        // Where the case gives no number, the map's own guards tell how many there must be. The
        // last condition keeps a map with none from passing as 0 equals 0.
        Assert.That(others, Has.Count.EqualTo(enemies ?? CMapGameSceneModule.Instance!.Guards.Count()).And.Count.GreaterThan(0));
        Assert.That(Player.Object.Position.Y, Is.GreaterThan(-1), "he stands on the map");
        Assert.That(CMapGameSceneModule.FindGoal(Player.Object.Position), Is.AnyOf([.. others.Select(static enemy => (object)enemy.Object.Position)]), "an arrow leads to the nearest enemy");
        // Goes over a copy, since a death may change the list during the loop.
        foreach (var enemy in others.ToArray())
            enemy.SerAPI_ApplyDamage(DamageFactory.FatalDamage, null);
        Frames(10 * Second);
        Assert.That(Report.Object.IsActive);
    }

    [GameTest]
    public void Who_beats_the_last_enemy_of_his_own_map_reads_that_he_has_done_it([Values("PVE; 1 = E1/#####  A...1", "PVP/######")] string map, [Values] bool fallsWithHim)
    {
        EnterOwn(CMapGameSceneMode.DesignMode, map);
        foreach (var enemy in GameOverDetector.Instance!.Enemies.ToArray())
            enemy.SerAPI_ApplyDamage(DamageFactory.FatalDamage, null);
        // Either he dies in the same frame as the last enemy, or he pauses and resumes a second
        // after the win. Neither may cost him the victory.
        if (fallsWithHim)
            Player.SerAPI_ApplyDamage(DamageFactory.FatalDamage, null);
        else
        {
            Frames(Second);
            NetGameController.instance!.PauseStandAlone(); // he looks to another window
            PauseView.OnResumeButtonClick();
        }
        Frames(10 * Second);
        Assert.That(Alert!.alertText.Text, Is.EqualTo(Localization.Get("test_completed_click_ok")));
        Alert.OnConfirmButtonClick();
        Frames(2 * Second);
        Assert.That(BaseSceneController.GetCurrentSceneName(), Does.EndWith(SceneFacts.DesignScene));
    }

    [GameTest]
    public void Who_tries_out_a_mission_reads_how_many_enemies_are_left()
    {
        // The heading makes 1 an E1 tank, and the row ends in two of them, so the count starts at
        // 2.
        EnterOwn(CMapGameSceneMode.DesignMode, "PVE; 1 = E1/########  A.....11");
        Frames(5 * Second);
        var before = GameInfoText.Instance!.infoText.Text;
        GameOverDetector.Instance!.Enemies[0].SerAPI_ApplyDamage(DamageFactory.FatalDamage, null);
        Frames(2);
        // The expected line is the old one with 2 turned into 1, so the title must hold no 2 of
        // its own. The second condition fails if the old line had no 2 at all.
        Assert.That(GameInfoText.Instance.infoText.Text, Is.EqualTo(before.Replace('2', '1')).And.Not.EqualTo(before));
    }

    [GameTest]
    public void Nobody_begins_a_brawl_on_top_of_a_tower()
    {
        // The parts between double spaces are layers from the ground up: a full floor, then two
        // layers with a block on every second cell. Three such rows alternate with bare ones,
        // which makes nine towers on a field of six by six.
        const string Towers = "######  .#.#.#  .#.#.#", Between = "######  ......  ......";
        CMapCenter.BeginReview(3, MapDrawing.Read($"PVP\n{Towers}\n{Between}\n{Towers}\n{Between}\n{Towers}\n{Between}") with { map_id = 9, mode = (int)CMapGameMode.PVP });
        Enter();
        var others = GameOverDetector.Instance!.Enemies.Select(static enemy => enemy.Object.Position).ToArray();
        Assert.That(others, Has.Length.EqualTo(3));
        // The height is measured from the floor cell at the corner, and the player is checked
        // along with his three enemies.
        Assert.That(others.Append(Player.Object.Position).Select(static place => place.Y), Is.All.LessThan(Map.TopOf(default).Y + 1));
        // A forward X above 0.99 allows him to be about eight degrees off the X axis.
        Assert.That(Player.Object.Forward.X, Is.GreaterThan(0.99f), "he looks into the map, as in a level");
    }
}

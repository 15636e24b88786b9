/*
 * Drives the player's tank through runs of small drawn maps and checks what happens on the way:
 * the bridge between two maps, the podium, the report to the game server, deaths, falls and the
 * arrow. A test first calls Enter with its maps, then moves the tank by Drive or by
 * ApplyMoveTowards, and lets frames pass until WaitFor sees the state it needs. BridgeMode tells
 * how far a run is: EntranceOnly at the start, EntranceAndExit between two maps, End at the
 * podium. Map, Bridge and Report are read anew at each use, so they follow the run onto the next
 * map.
 */
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battle.Screens;
using Game.Combat;
using Game.Combat.Damages;
using Game.Data.Scenes;
using Game.Data.Workshop;
using Game.Net;
using Game.Net.Despatch;
using Game.Presentation.Cameras;
using Game.Workshop;
using Game.Workshop.Bridge;
using Game.Workshop.Guards;
using Game.Workshop.Talk;
using Game.Workshop.Things;
using Tests.GameNet;
using static Tests.Workshop.BuiltBattle;

namespace Tests.Workshop;

public sealed class RunTests
{
    const string Exit = CMapCommon.EXIT_ID, Entrance = CMapCommon.ENTRANCE_ID;

    /// <summary>The second one lies higher, and its exit on another side. So the third one comes turned.</summary>
    static readonly string[] Maps = ["SinglePlay; 1 = E1/####  .1../E##X  ....", "SinglePlay/###  .X./###  .#./###  E#.", "SinglePlay/E###X"];

    static Construct_Bridge Bridge => Map.Brige!;
    static CMapBattleTotalReport Report => Scene.Find<NetConstructGameController>()!.saReport;

    /// <summary>
    /// Places are given in the bridge's own space, so they hold however it is turned and however
    /// high it lies. The player starts at x -9, the podium is at -8 once the mode is End, and the
    /// pads are reached from -15: the thumb at z 3, the heart at z -3.
    /// </summary>
    static Vector3 OnBridge(float x, float z = 0) => Bridge.Object.PointToWorld(new(x, Construct_Bridge.Deck, z));

    /// <summary>
    /// Takes the first object of that type on the map that is current now. Arguments of one Drive
    /// call are worked out before the tank moves, so a place on the next map needs a call of its
    /// own after the bridge has led there.
    /// </summary>
    static Vector3 TopOf(string type) => Map.TopOf(Map.SceneObjs[type][0].pos);

    /// <summary>
    /// Looks before each frame, so a state that is there already costs no time. When the time is up
    /// it looks once more and fails with the player's place, both in the world and on the bridge.
    /// </summary>
    static void WaitFor(string what, Func<bool> isThere, float seconds = 6)
    {
        for (var left = seconds * Second; left > 0 && !isThere(); left--)
            Frames();
        Assert.That(isThere(), $"{what}; the player is at {Player.Object.Position}, on the bridge {Bridge.Object.PointToLocal(Player.Object.Position)}");
    }

    /// <summary>
    /// Goes to the places one after another and fails at the first that DriveTo does not reach.
    /// Where a tank is meant to be stopped, the tests call DriveTo themselves and expect false.
    /// </summary>
    static void Drive(params Vector3[] way)
    {
        foreach (var place in way)
            Assert.That(DriveTo(place), $"to {place}, from {Player.Object.Position}, on the bridge {Bridge.Object.PointToLocal(Player.Object.Position)}");
    }

    /// <summary>
    /// Works only once the guards have been spawned, for each must have its SubNetObject. The null
    /// means that nobody has dealt the blow.
    /// </summary>
    static void DefeatAll()
    {
        foreach (var guard in Map.Things.OfType<Construct_Tank>())
            guard.SubNetObject!.Get<NetTankBody>().SerAPI_ApplyDamage(DamageFactory.FatalDamage, null);
    }

    /// <summary>With nothing but the pedals, and one shot of ours.</summary>
    [GameTest]
    public void One_drives_over_bridges_through_three_maps_to_the_podium()
    {
        Enter(Maps);
        Assert.That((Bridge.BridgeMode, Vector3.Distance(Player.Object.Position, OnBridge(-9)) < 0.3f), Is.EqualTo((CMapBridgeMode.EntranceOnly, true)));
        Drive(TopOf(Entrance));
        // The first map has a guard, and while enemies are left the way out is shut.
        DefeatAll();
        Drive(TopOf(Exit));
        // Takes half his health, so that the check on the second map can tell that he has been
        // mended.
        Player.SerAPI_ApplyDamage(new() { isRealDamage = true, damage = Player.maxHp / 2 }, Player.Object);
        Assert.That(Player.HPPercent, Is.LessThan(0.6f));

        WaitFor("a bridge to the second map", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        // The turn to z 3 and back presses the thumb for the map just finished; that is the like
        // of map 1 in the report below.
        Drive(OnBridge(-15), OnBridge(-15, 3), OnBridge(-15));
        // The second map has three rows and the first only two, so a depth of 3 shows that the new
        // map is there.
        WaitFor("the second map", static () => Map.boundXZ.z == 3, seconds: 3);
        Assert.That(Player.HPPercent, Is.EqualTo(1), "he is mended on the way");
        // One second against the bar must not be enough. The next Drive gets through, as the bar
        // opens in the meantime.
        Assert.That(DriveTo(OnBridge(-1), seconds: 1), Is.False, "the bar is shut");
        Drive(TopOf(Entrance));
        // The entrance of the second map is drawn in the upper layer, whose top is at height 4.
        Assert.That(Player.Object.Position.Y, Is.EqualTo(4).Within(0.1f), "the bridge has gone up with him");
        Drive(Map.TopOf(new(1, 1, 0)), Map.TopOf(new(1, 1, 1)), TopOf(Exit));

        // This exit is on the far row, not on the right, so the bridge has to make a quarter turn:
        // its right side then points along Z.
        WaitFor("a bridge to the third map", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit && Bridge.Object.Right.Z > 0.9f);
        // This time he turns to z -3 and presses the heart, which gives map 2 its favo and no
        // like.
        Drive(OnBridge(-15), OnBridge(-15, -3), OnBridge(-15), OnBridge(-5));
        WaitFor("the third map", static () => Map.boundXZ.x == 5);
        Drive(TopOf(Entrance), TopOf(Exit));

        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        Drive(OnBridge(-15), OnBridge(-8));
        WaitFor("praise", static () => AlertView.IsShown, seconds: 10);
        Assert.That(Report.allPassed);
        // Maps without a map_id are counted from 1. Nothing was pressed for the last one, so it
        // has neither mark.
        Assert.That(Report.dicMaps.Select(static map => (map.Key, map.Value.passed, map.Value.like, map.Value.favo)),
            Is.EqualTo(new[] { (1, true, true, false), (2, true, false, true), (3, true, false, false) }));
        Assert.That(Report.dicMaps.Values.Select(static map => map.finishTime), Is.All.InRange(1, 30));
    }

    /// <summary>Their middle hangs high over the place where it begins.</summary>
    [GameTest]
    public void The_longest_tanks_get_up_a_slope([Values(TankType.E100, TankType.T100, TankType.T101)] TankType tank)
    {
        // The tank has to be among the player's data before Enter, because limit_type asks for
        // that very type.
        PlayerData.Singleton.FindOrAdd<TankDataClass>((int)tank);
        // In the middle row the slope stands at the third column and leads up to a block and the
        // exit, both one layer above the entrance.
        Enter([MapDrawing.Read("SinglePlay\n#####  .....\nE####  ..>#X\n#####  .....") with { map_id = 7, limit_type = (int)tank }]);
        Assert.That(Player.tankType, Is.EqualTo(tank));
        Drive(TopOf(Entrance), TopOf(Exit));
    }

    /// <summary>First the answer, then the praise. Who is not heard may tell it again.</summary>
    [GameTest]
    public void The_game_server_hears_of_a_run_once([Values] bool isCounted)
    {
        Enter([MapDrawing.Read("SinglePlay\nE##X") with { map_id = 7 }]);
        var client = new MemoryClient();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        // Reads the sent messages again at each call, so the same function serves before and after
        // the answer. Other messages may be on the line, hence the filter by number.
        IEnumerable<string> Told() => client.Line.Sent.Where(static text => text.StartsWith($"{Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK}", StringComparison.Ordinal));

        Drive(Map.TopOf(new(1, 0, 0)));
        Frames(Second);
        Drive(TopOf(Exit));
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        // He touches the podium first and presses the thumb afterwards. The like must still be in
        // the report, so the report may not leave at the first touch.
        Drive(OnBridge(-15), OnBridge(-8), OnBridge(-15), OnBridge(-15, 3)); // on his way he has forgotten to say that he likes it
        WaitFor("a report", () => Told().Any(), seconds: 8);
        // One report is out, and no alert is shown as long as the server has not answered.
        Assert.That((Told().Count(), AlertView.IsShown), Is.EqualTo((1, false)));
        Assert.That(Told().Single(), Does.Contain("""allPassed\":true""").And.Contain("""7\":{\"passed\":true,\"like\":true"""));
        // The tests answer 0 for a run that counts and 10 for one that does not.
        client.Line.Receive(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, $$"""{"0":{{(isCounted ? 0 : 10)}}}""");
        Frames(10);
        Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get(isCounted ? "challenge_completed" : "challenge_not_counted")));
        AlertView.instance.OnConfirmButtonClick();
        Frames(Second);
        // Confirming the praise sends nothing more, while confirming the refusal tells the run a
        // second time.
        Assert.That(Told().Count(), Is.EqualTo(isCounted ? 1 : 2));
    }

    /// <summary>The game server hears it there and then. What it has not heard he may say again.</summary>
    [GameTest]
    public void Who_has_driven_past_the_thumb_and_the_heart_finds_them_on_the_result_for_each_map()
    {
        Enter([MapDrawing.Read("SinglePlay\nE##X") with { map_id = 7 }, MapDrawing.Read("SinglePlay\nE##X") with { map_id = 8 }]);
        var client = new MemoryClient();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        Drive(TopOf(Exit));
        WaitFor("a bridge", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        Drive(OnBridge(-15), OnBridge(-15, 3), OnBridge(-15));
        // The bridge is let go on only when its bar no longer stops him, which also means that the
        // second map is in place.
        WaitFor("the second map", static () => !Bridge.Bar.Stop.IsEnabled);
        Drive(TopOf(Entrance), TopOf(Exit));
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        Drive(OnBridge(-15), OnBridge(-8));
        WaitFor("a report", () => client.Line.Sent.Any(), seconds: 8);
        Answer(isHeard: true);
        // There are two keys for each map, thumb then heart, and a yellow one is set. With maps 7
        // and 8 the order is thumb 7, heart 7, thumb 8, heart 8.
        Assert.That(Keys(), Is.EqualTo(new[] { true, false, false, false }), "he has driven over the first thumb");

        Press(2);
        Answer(isHeard: true);
        Press(3);
        Answer(isHeard: false);
        // The thumb for map 8 was answered with 0 and stays yellow; its heart was answered with 10
        // and goes back.
        Assert.That(Keys(), Is.EqualTo(new[] { true, false, true, false }));
        // The refused message did carry the favo. It also repeats both likes, so a report holds
        // the whole state and not just the last change.
        Assert.That(client.Line.Sent.Last(), Does.Contain("""7\":{\"passed\":true,\"like\":true""").And.Contain("""8\":{\"passed\":true,\"like\":true""").And.Contain("""favo\":true"""));
        // What the server has refused must not stay in the report either.
        Assert.That(Report.dicMaps.Values.Select(static map => map.favo), Is.All.False);

        // The buttons are searched again for each look and each press, so nothing here holds on to
        // one that a redraw may have replaced.
        static Button[] Found() => [.. AlertView.instance!.more.FindAllBelow<Button>()];
        static bool[] Keys() => [.. Found().Select(static key => key.Tone == Tone.Yellow)];
        static void Press(int key) => Found()[key].Click();

        void Answer(bool isHeard)
        {
            client.Line.Receive(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, $$"""{"0":{{(isHeard ? 0 : 10)}}}""");
            Frames(Second);
        }
    }

    /// <summary>Also who has told it twice, for the first answer took too long.</summary>
    [GameTest]
    public void On_the_podium_one_reads_what_the_run_has_brought([Values] bool isHeardAtOnce)
    {
        // The coins before the run are set before Enter, for the gain is counted from them: 377 -
        // 300 = 77.
        PlayerData.Singleton.playerData = new() { coin = 300 };
        Enter([MapDrawing.Read("SinglePlay\nE##X") with { map_id = 7 }]);
        var client = new MemoryClient();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        Drive(TopOf(Exit));
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        Drive(OnBridge(-15), OnBridge(-8));
        WaitFor("a report", () => client.Line.Sent.Any(static text => text.StartsWith($"{Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK}", StringComparison.Ordinal)), seconds: 8);
        // The new player data arrives before the answer to the report, so the praise can already
        // work out the gain when it opens.
        PlayerData.Singleton.ReceiveChangeJdata(new()
        {
            [nameof(PlayerDataClass.coin)] = 377, [nameof(PlayerDataClass.cmap_play_count_today)] = 3, [nameof(PlayerDataClass.cmap_daily_gift_count)] = 0,
        });
        // Here the first answer comes only when the question whether to tell it again is already
        // open. Confirming then sends the run once more, and the answer below is the second. The
        // gain must still read 77, not 0.
        if (!isHeardAtOnce)
        {
            WaitFor("a question", static () => AlertView.IsShown, seconds: 10);
            client.Line.Receive(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, """{"0":0}""");
            AlertView.instance!.OnConfirmButtonClick();
            Frames(Second);
        }
        client.Line.Receive(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, """{"0":0}""");
        WaitFor("praise", static () => AlertView.IsShown, seconds: 10);
        Assert.That(AlertView.instance!.alertText.Text, Does.StartWith(Localization.Get("challenge_completed"))
            .And.Contain($"{Localization.Get(S.coin)} : 77").And.EndWith(Localization.Get("challenge_gift_waits")));
    }

    /// <summary>The way out leads over the edge along which he comes. What keeps him from driving into the depth there does not hold him beside it.</summary>
    [GameTest]
    public void Who_drives_along_the_edge_of_a_map_gets_to_an_exit_there([Values(-1, 1)] int way)
    {
        Enter("SinglePlay/#####/E####/##X##");
        // With way 1 he starts at column 0 and drives right, with -1 at column 4 and drives left;
        // the exit is at column 2 between them. The 1.35 puts him at the outer edge of the nearest
        // row.
        Player.Object.Position = Map.TopOf(new(2 - 2 * way, 0, 0)) - new Vector3(0, 0, 1.35f);
        for (var left = 4 * Second; left > 0 && Bridge.BridgeMode != CMapBridgeMode.End; left--)
        {
            Player.ApplyMoveTowards(Vector2.UnitX * way, 1);
            Frames();
        }
        // Reaching the exit is not enough: he must also be alive, that is, not have fallen off on
        // the way.
        Assert.That((Bridge.BridgeMode, Player.hp > 0), Is.EqualTo((CMapBridgeMode.End, true)), $"{Player.Object.Position - TopOf(Exit)}");
    }

    /// <summary>Something has thrown him there, or the map is short.</summary>
    [GameTest]
    public void Who_is_at_the_exit_before_the_bridge_has_missed_him_finds_it_there()
    {
        Enter("SinglePlay/E##X");
        // At -0.5 he is at the very end of the bridge, so he is moved to the exit before the
        // bridge can have noticed that he left.
        Drive(OnBridge(-0.5f));
        Player.Object.Position = TopOf(Exit);
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        Drive(OnBridge(-15), OnBridge(-8));
        WaitFor("praise", static () => AlertView.IsShown, seconds: 10);
    }

    /// <summary>Its door is as wide as the bridge.</summary>
    [GameTest]
    public void Who_keeps_to_one_side_gets_onto_the_podium([Values(-0.7f, 0.7f)] float aside)
    {
        Enter("SinglePlay/E##X");
        Drive(TopOf(Exit));
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        // He is put there and then pushed straight ahead, since driving to a point on the podium
        // would steer him back to the middle and hide a door that is too narrow.
        Player.Object.Position = OnBridge(-15, aside);
        for (var step = 0; step < 3 * Second; step++)
        {
            Player.ApplyMoveTowards(Vector2.UnitX, 1);
            Frames();
        }
        Assert.That(Bridge.Object.PointToLocal(Player.Object.Position).X, Is.GreaterThan(-8));
    }

    /// <summary>The player looks down from the lower side, whichever way the bridge leads.</summary>
    [GameTest]
    [TestCase("E#X")]
    [TestCase("X#/E#")]
    [TestCase("E#/X#")]
    public void Nobody_drives_behind_the_card_on_the_podium(string drawing)
    {
        Enter("SinglePlay/" + drawing);
        Drive(TopOf(Exit));
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        Drive(OnBridge(-15), OnBridge(-8));
        var (podium, card) = (Bridge.Podium.Object.Position, Bridge.Podium.Card.Position);
        // Whether he gets there does not matter, so the result is dropped: he only has to try for
        // three seconds to get behind the podium, on the side away from the viewer.
        DriveTo(podium + new Vector3(0, 0, 5), seconds: 3);
        // Either he is nearer to the viewer than the card, or the card stands in front of the
        // whole drum, where he can't get behind it unseen.
        Assert.That(Player.Object.Position.Z < card.Z || card.Z < podium.Z - DrumModel.Radius, $"he is at {Player.Object.Position - podium}");
    }

    /// <summary>Who is destroyed between two maps finds himself on the bridge; else at the way in, or where he has been before.</summary>
    [GameTest]
    public void One_comes_back_where_one_was()
    {
        Enter("SinglePlay/E##X", "SinglePlay/E##X");
        Drive(Map.TopOf(new(1, 0, 0)));
        Frames(Second);
        Die();
        // He died at the second column but comes back at the way in.
        Assert.That(Player.Object.Position, Is.EqualTo(TopOf(Entrance)).Using<Vector3>(AreNear));
        Drive(TopOf(Exit));
        WaitFor("a bridge", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        Drive(OnBridge(-15));
        Frames(Second);
        Die();
        // Now the first map is behind him and he has not reached the second one's entrance, so he
        // comes back on the bridge, at the place where a run begins.
        Assert.That(Player.Object.Position, Is.EqualTo(OnBridge(-9)).Using<Vector3>(AreNear));
        Frames(3 * Second);
        Drive(TopOf(Entrance));

        static bool AreNear(Vector3 one, Vector3 other) => Vector3.Distance(one, other) < 0.5f;
    }

    /// <summary>
    /// Twenty favourites are the limit: with 19 there is room for one more, with 20 there is none.
    /// </summary>
    [GameTest]
    [TestCase(19, true)]
    [TestCase(20, false)]
    public void The_favourite_cushion_lies_under_glass_when_no_more_are_kept(int kept, bool isFree)
    {
        // Numbers from 1001 on can't clash with the maps of this run, which are counted from 1.
        for (var i = 1; i <= kept; i++)
            PlayerData.Singleton.FindOrAdd<Cmap_favosDataClass>(1000 + i);
        Enter("SinglePlay/E##X", "SinglePlay/E##X");
        Drive(TopOf(Entrance));
        Frames(2 * Second);
        Drive(TopOf(Exit));
        WaitFor("a bridge", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        // The glass is looked for among switched-off objects too, as it is there in both cases and
        // only shown when the list is full.
        Assert.That(Bridge.Object.Parent!.FindNamed("favourite glass", inactive: true)!.IsActive, Is.EqualTo(!isFree));
        Drive(OnBridge(-15), OnBridge(-15, -3));
        Frames(10);
        // With room left the map is marked and no such toast appears; without it the mark stays
        // off and the toast says why.
        Assert.That((Report.dicMaps[1].favo, Toast.instance!.contentText!.Text == Localization.Get("favourites_full")), Is.EqualTo((isFree, !isFree)));
    }

    [GameTest]
    public void Nobody_is_asked_whether_he_likes_his_own_map([Values] bool isHis)
    {
        // The map entered here has number 1, so an entry 1 among his own maps makes it his, and an
        // entry 7 does not.
        PlayerData.Singleton.FindOrAdd<Cmap_infoDataClass>(isHis ? 1 : 7);
        Enter("SinglePlay/E##X");
        Drive(TopOf(Exit));
        WaitFor("a podium", static () => Bridge.BridgeMode == CMapBridgeMode.End);
        Assert.That(Bridge.Pads.Select(static pad => pad.Object.IsActive), Is.All.EqualTo(!isHis));
        Drive(OnBridge(-15), OnBridge(-8));
        WaitFor("praise", static () => AlertView.IsShown, seconds: 10);
        // The result offers thumb and heart as well, so it must hide them just as the bridge hides
        // its pads.
        Assert.That(AlertView.instance!.more.IsActive, Is.EqualTo(!isHis));
    }

    /// <summary>One sees hardly more than crayons there.</summary>
    [GameTest]
    public void One_shoots_from_the_bridge_over_its_rails()
    {
        Enter("SinglePlay; 1 = E1/###  1../###  .../E#X  ...");
        Drive(OnBridge(-1.5f));
        var guard = Map.Things.OfType<Construct_Tank>().Single().SubNetObject!.Get<NetTankBody>();
        // The guard may have moved since the start, so it is put back onto the far row for the
        // shot.
        guard.Object.Position = Map.TopOf(new(0, 0, 2));
        Player.turret!.FireAt(guard.Center);
        Frames(Second);
        Assert.That(guard.HPPercent, Is.LessThan(1));
        // The rails let a shell pass over them but must still stop a tank that drives four metres
        // to the side.
        Assert.That(DriveTo(OnBridge(-1.5f, 4), seconds: 2), Is.False, "a tank is held back");
    }

    [GameTest]
    public void A_pressed_pad_still_shows_its_sign()
    {
        Enter("SinglePlay/E##X", "SinglePlay/E##X");
        Drive(TopOf(Entrance), TopOf(Exit));
        WaitFor("a bridge", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        Drive(OnBridge(-15), OnBridge(-15, 3), OnBridge(-15));
        Frames(2 * Second);
        var pad = Bridge.Pads[0];
        Assert.That(pad.IsPressed);
        var sign = (ModelPiece)pad.Object.Get<ModelView>().Shape;
        // A pressed pad sinks. The highest point of the sign in its baked model, plus the height
        // at which the pad now lies, has to remain above 0.05, or the sign would vanish in the
        // deck.
        Assert.That(sign.Model.Baked(1).Result[sign.Index].Bounds.Max.Y + pad.Object.LocalPosition.Y, Is.GreaterThan(0.05f));
    }

    /// <summary>It does not throw him while it rests, and there may be an edge behind it.</summary>
    [GameTest]
    public void Who_pushes_a_box_onto_a_spring_stops_there_and_watches_it_fly()
    {
        Enter("SinglePlay/E####..###X  ...Os......");
        Drive(TopOf(Entrance));
        InputDevices.Press(Key.D);
        Frames(4 * Second);
        // A box that has been destroyed in the meantime counts as flown: it gives 100, which is
        // beyond column 5. Otherwise its own place must be past that column, which is the start of
        // the gap.
        Assert.That(Map.Things.OfType<Construct_Fireworks>().Single().SubNetObject.Alive()?.Position.X ?? 100, Is.GreaterThan(Map.TopOf(new(5, 0, 0)).X), "it has flown");
        // The spring is at column 4 and the box began at column 3, so he has pushed it on but not
        // followed it over the edge.
        Assert.That(Player.Object.Position.X, Is.InRange(Map.TopOf(new(2, 0, 0)).X, Map.TopOf(new(4, 0, 0)).X));
    }

    /// <summary>Tin stops him, whatever he does; the brick is farther away.</summary>
    [GameTest]
    public void The_way_out_leads_through_the_brick_and_not_through_tin()
    {
        Enter("SinglePlay/E#####X  ...t.../#######  ...t.../#######  ...b...");
        Drive(TopOf(Entrance), Map.TopOf(new(1, 0, 2)));
        Frames(Second);
        // Tin closes column 3 in the two rows nearest to him, and the brick stands in the row z 0.
        // The way therefore leads to column 2 of that row, the place just before the brick.
        Assert.That(CMapGameSceneModule.FindWay(Player.Object.Position), Is.EqualTo(Map.TopOf(new(2, 0, 0))).Using<Vector3>(static (one, other) => Vector3.Distance(one, other) < 0.5f));
    }

    [GameTest]
    public void The_arrow_leads_to_the_nearest_brick([Values(0, 1, 2)] int row)
    {
        Enter("SinglePlay/########  ..b...../E######X  ..b...../########  ..b.....");
        Drive(TopOf(Entrance), Map.TopOf(new(1, 0, 1)));
        Frames(Second);
        // Column 2 is brick in all three rows. Whoever stands right before one is at his goal
        // already, so the way found is the place he asks from.
        Assert.That(CMapGameSceneModule.FindWay(Map.TopOf(new(1, 0, row))), Is.EqualTo(Map.TopOf(new(1, 0, row))).Using<Vector3>(static (one, other) => Vector3.Distance(one, other) < 0.5f));
    }

    [GameTest]
    public void Who_falls_off_the_map_reads_that_it_was_a_long_way_down([Values(0, 40)] float height)
    {
        Enter("SinglePlay/E##X");
        // Five metres to the side is off this map of a single row. From 40 up he falls longer, and
        // eight seconds have to do for both.
        Player.Object.Position = Map.TopOf(new(1, 0, 0)) + new Vector3(0, height, 5);
        Frames(8 * Second);
        Assert.That(LastBlow.Instance!.Words, Is.EqualTo(Localization.Get("lost_in_depth")));
    }

    [GameTest]
    public void Who_falls_off_the_map_goes_on_seeing_it_until_he_is_back()
    {
        Enter("SinglePlay/E##X");
        var (rig, edge) = (Scene.Find<SmoothFollow>()!, Map.TopOf(new(1, 0, 0)));
        var task = GameInfoText.Instance!.infoText.Text;
        Stand(new(1, 0, 0));
        Player.Object.Position = edge + new Vector3(0, 0, 5);
        Frames(3 * Second);
        Assert.That((Player.hp, Player.Object.Position.Y), Is.LessThan((1, -10f)));
        // He is far below by now, but the camera stays at the edge where he last stood.
        Assert.That(Vector3.Distance(rig.Object.Position, edge), Is.LessThan(0.5f));
        ReviveView.Instance!.OnReviveButtonClick();
        Frames(3 * Second);
        Assert.That(Vector3.Distance(rig.Object.Position, Player.Object.Position), Is.LessThan(0.5f));
        Assert.That(rig.Target!.IsIn(Player.Object));
        // The text was read before the fall, and coming back must not blank or change it.
        Assert.That(GameInfoText.Instance!.infoText.Text, Is.EqualTo(task).And.Not.Empty, "and is told the same as before");
    }

    /// <summary>Also who comes to it on its edge.</summary>
    [GameTest]
    public void At_the_exit_one_waits_for_the_bridge_and_does_not_drive_into_the_depth([Values(0, 1.1f)] float aside)
    {
        Enter("SinglePlay/######/E####X/######", "SinglePlay/E##X");
        Drive(TopOf(Entrance), Map.TopOf(new(2, 0, 1)) + new Vector3(0, 0, aside));
        for (var left = 4 * Second; left > 0; left--)
        {
            // He pushes on toward the edge as long as the bridge is missing and stops once it is
            // there, so that he does not simply drive onto it.
            Player.ApplyMoveTowards(Vector2.UnitX, Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit ? 0 : 1);
            Frames();
        }
        Assert.That((Bridge.BridgeMode, Player.Object.Position.Y > 1.5f), Is.EqualTo((CMapBridgeMode.EntranceAndExit, true)), $"{Player.Object.Position}");
    }

    [GameTest]
    public void Who_leaves_a_map_beside_the_middle_is_not_caught_at_a_rail([Values(-1.5f, -1, 1, 1.5f)] float aside)
    {
        Enter("SinglePlay/E###X", "SinglePlay/E###X");
        // Standing at the exit calls the bridge. Then he is set back one column and to the side,
        // and drives at it off its middle line.
        Stand(new(4, 0, 0));
        WaitFor("a bridge", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        Player.Object.Position = Map.TopOf(new(3, 0, 0)) + new Vector3(0, 0, aside);
        for (var left = 3 * Second; left > 0; left--)
        {
            Player.ApplyMoveTowards(Vector2.UnitX, 1);
            Frames();
        }
        Assert.That(Bridge.HasTank, $"{Bridge.Object.PointToLocal(Player.Object.Position)}");
    }

    [GameTest]
    public void The_sixth_death_ends_a_run()
    {
        Enter("SinglePlay/E##X");
        for (var life = 5; life > 0; life--)
        {
            // The view shows how many lives are left, from 5 down to 1. Die runs the check at
            // once, so it sees the current number.
            Die(check: () => Assert.That(ReviveView.Instance!.Cost.Text, Does.EndWith($"{life}")));
            Assert.That(Player.hp, Is.GreaterThan(0));
        }
        // The sixth death offers no return, so Die, which presses the revive button, can't be used
        // here.
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        Assert.That(NetGameController.instance!.StandAloneGameState, Is.EqualTo(StandAloneState.GameOverDefeated));
    }

    [GameTest]
    public void Who_ends_a_run_after_a_finished_map_reads_what_that_has_brought([Values] bool leaves)
    {
        PlayerData.Singleton.playerData = new() { coin = 300 };
        Enter([MapDrawing.Read("SinglePlay\nE##X") with { map_id = 7 }, MapDrawing.Read("SinglePlay\nE##X") with { map_id = 8 }]);
        var client = new MemoryClient();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetCMapModule() });
        Drive(TopOf(Exit));
        WaitFor("a bridge", static () => Bridge.BridgeMode == CMapBridgeMode.EntranceAndExit);
        Drive(OnBridge(-15));
        // He is asked twice. The first time he stays and time runs on; the second time he is sure,
        // and time remains stopped.
        if (leaves)
            foreach (var isSure in new[] { false, true })
            {
                NetGameController.instance!.PauseStandAlone();
                PauseView.OnQuitButtonClick();
                Frames(10);
                Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get("challenge_would_end", 1, 2)));
                (isSure ? (Action)AlertView.instance.OnConfirmButtonClick : AlertView.instance.OnCancelButtonClick)();
                Frames(Second);
                Assert.That(Time.Scale, Is.EqualTo(isSure ? 0 : 1), "he goes on at once if he stays");
            }
        else
        {
            // Die calls this while the revive view is open. He declines to revive, is warned, and
            // declines to leave, so Die can still press the revive button afterwards.
            Die(check: static () =>
            {
                ReviveView.Instance!.OnCancelButtonClick();
                Frames(10);
                Assert.That(AlertView.instance!.alertText.Text, Is.EqualTo(Localization.Get("challenge_would_end", 1, 2)));
                AlertView.instance.OnCancelButtonClick();
                Frames(10);
            });
            // One death is spent above and four follow here, so the next is the sixth and ends the
            // run.
            for (var life = 4; life > 0; life--)
                Die();
            Player.SerApplyDead(DeadType.DamageDead);
        }
        Frames(10);
        // Even an unfinished run is reported, with the first map passed and the second not.
        Assert.That(client.Line.Sent.Last(), Does.Contain("""7\":{\"passed\":true""").And.Contain("""8\":{\"passed\":false"""));
        PlayerData.Singleton.ReceiveChangeJdata(new() { [nameof(PlayerDataClass.coin)] = 331 });
        client.Line.Receive(Msg.CMAP_PL_REQUEST_FINISHE_BATTLE_TASK, """{"0":0}""");
        WaitFor("word of it", static () => AlertView.IsShown);
        // The gain is 331 - 300 = 31, told together with one map finished out of two.
        Assert.That(AlertView.instance!.alertText.Text, Does.StartWith(Localization.Get("challenge_ended_early", 1, 2)).And.Contain($"{Localization.Get(S.coin)} : 31"));
        Assert.That(BlackImageController.IsDark, Is.False);
        AlertView.instance.OnConfirmButtonClick();
        Frames(10);
        Assert.That(TankBaseSceneController.waitMode, Is.EqualTo(leaves ? HomeSceneWaitMode.Workshop : HomeSceneWaitMode.None), "he is on his way, or chooses now");
    }

    [GameTest]
    public void Who_leaves_finds_the_workshop_open([Values(CMapGameSceneMode.BattleMode, CMapGameSceneMode.ReviewMode, CMapGameSceneMode.TryMode,
        CMapGameSceneMode.SelfReviewMode)] CMapGameSceneMode mode)
    {
        Enter("SinglePlay/E##X");
        (CMapCenter.CurrentGameSceneMode, TankBaseSceneController.waitMode) = (mode, HomeSceneWaitMode.StandAloneLevelMode);
        // waitMode was set to another value just before, so the check can only pass if quitting
        // changes it. The outcome is the same in all four modes.
        NetGameController.instance!.QuitStandAlone();
        Assert.That(TankBaseSceneController.waitMode, Is.EqualTo(HomeSceneWaitMode.Workshop));
    }

    /// <summary>
    /// Kills the player and gives the revive view two seconds to open; the check runs while it is
    /// still open. Only then does he come back, with one more second to settle. It needs a life
    /// that is left.
    /// </summary>
    static void Die(Action? check = null)
    {
        Player.SerApplyDead(DeadType.DamageDead);
        Frames(2 * Second);
        check?.Invoke();
        ReviveView.Instance!.OnReviveButtonClick();
        Frames(Second);
    }

    [GameTest, TestCase("Ferry"), TestCase("Bedsprings")]
    public void The_arrow_leads_to_what_takes_one_over_the_water(string map)
    {
        Enter([OwnMaps.ByName[map]]);
        Drive(TopOf(Entrance) + new Vector3(0.6f, 0, 0));
        // The tests with the arrow let seven seconds pass while he stands still, for it shows
        // itself only to somebody who does not get on.
        Frames(7 * Second);
        var arrow = Scene.Find<TrailArrow>()!;
        // The places of platforms and springs are taken once, so a ferry that moves on does not
        // shift the goal.
        var rides = Map.Things.Where(static thing => thing is Construct_FloatMovePlatform || thing.NetPath == "Devices/Spring/On").Select(static thing => thing.Object.Position).ToArray();
        // At 0.1 a step, 150 steps bring him 15 metres at most. It stops earlier when the arrow is
        // gone or a ride is within 3.
        for (var steps = 0; arrow.Look.IsActive && Left() > 3 && steps < 150; steps++)
        {
            // He is moved along the ground by hand instead of driven, so only the arrow's
            // direction counts and not the handling of a tank.
            Player.Object.Position += ((arrow.Object.Position - Player.Object.Position) with { Y = 0 }).Normalised() * 0.1f;
            Frames();
        }
        Assert.That(Left(), Is.LessThan(4.5f), $"who follows it gets to {Player.Object.Position}");

        float Left() => rides.Min(static ride => Vector3.Distance(Player.Object.Position, ride));
    }

    /// <summary>As long as a part of him stands on the shore, the ferry waits, and so it leads him farther on.</summary>
    [GameTest]
    public void Whoever_only_follows_the_arrow_crosses_with_the_ferry()
    {
        Enter("SinglePlay; p = platform/#####p....p#X/E####.......#");
        Drive(TopOf(Entrance), Map.TopOf(new(1, 0, 1)));
        // The far shore is counted from one metre before column 10, where the platform's second
        // end is drawn.
        var (arrow, shore) = (Scene.Find<TrailArrow>()!, Map.TopOf(new(10, 0, 0)).X - 1);
        // The frame passes in the loop's own step, so time goes on while no arrow is shown and he
        // waits.
        for (var left = 40 * Second; left > 0 && Player.Object.Position.X < shore; left--, Frames())
            if (arrow.Look.IsActive)
                Player.ApplyMoveTowards((arrow.Object.Position - Player.Object.Position).XZ_To_Vector2(), 1);
        Assert.That(Player.Object.Position.X, Is.GreaterThan(shore), $"{Player.Object.Position}");
    }

    /// <summary>He follows it from any side, and it never leads him over an edge beside the spring.</summary>
    [GameTest]
    public void The_arrow_leads_onto_a_spring_on_the_way_over_the_gap([Values(1, 2, 3, 4)] int x, [Values(0, 1, 2)] int z)
    {
        Enter("SinglePlay/#####.###  ........./E####.##X  ....s..../#####.###  .........");
        Drive(TopOf(Entrance), Map.TopOf(new(1, 0, 1)));
        var (shore, arrow) = (Map.TopOf(new(6, 0, 1)).X - 1.5f, Scene.Find<TrailArrow>()!);
        // The spring is at column 4 in the middle row. Who would start right on it is set back
        // three metres, to have to find it as the others do.
        Player.Object.Position = Map.TopOf(new(x, 0, z)) - (x == 4 && z == 1 ? new Vector3(3, 0, 0) : default);
        Frames(7 * Second);
        for (var left = 10 * Second; left > 0 && Player.Object.Position.X < shore && Player.hp > 0; left--)
        {
            // He steers only near the ground. Above 2.5 he is in the air, and following the arrow
            // there would spoil the throw.
            if (Player.Object.Position.Y < 2.5f)
                Player.ApplyMoveTowards((arrow.Object.Position - Player.Object.Position).XZ_To_Vector2().Normalised(), 1);
            Frames();
        }
        // A last second lets him land, so that height above 1 tells a landing from a fall just
        // behind the shore.
        Frames(Second);
        Assert.That((Player.Object.Position.X > shore, Player.Object.Position.Y > 1), Is.EqualTo((true, true)), $"{Player.Object.Position}");
    }

    /// <summary>He would come down on the edge, and fall.</summary>
    [GameTest]
    [TestCase("SinglePlay/####.###X  ........./E###.####  ...s...../####.####  .........", true), TestCase("SinglePlay/####..##X  ........./E###..###  ...s...../####..###  .........", false)]
    public void The_arrow_leads_onto_a_spring_that_throws_him_far_enough(string map, bool isFar)
    {
        Enter(map);
        // The spring is at column 3. In the first drawing only column 4 is missing behind it, and
        // a crossing is found; in the second columns 4 and 5 are missing, and there must be none.
        Assert.That(Crossing.FindFirst(Map, TopOf(Entrance), TopOf(Exit)) != null, Is.EqualTo(isFar));
    }

    /// <summary>Those of runs.</summary>
    static readonly string[] Own = [.. from path in Resources.TextsIn(OwnMaps.Folder) where Resources.ReadText(path).Contains("number") select path[(OwnMaps.Folder.Length + 1)..]];

    /// <summary>The first parcel flies over the wall by itself, and throws somebody off the table.</summary>
    [GameTest]
    public void The_camera_stays_with_whoever_comes_onto_a_map()
    {
        Enter([OwnMaps.ByName["AirMail"]]);
        for (var i = 0; i < 6 * Second; i++)
        {
            Player.ApplyMoveTowards(Vector2.UnitX, 1);
            Frames();
            // Checked after each frame, because a camera that leaves him for a moment only would
            // be back by the end.
            Assert.That(Scene.Find<SmoothFollow>()!.Target!.IsIn(Player.Object));
        }
        // Makes sure that somebody really was thrown out during the six seconds; without that the
        // check of the camera would prove little.
        Assert.That(Scene.FindAll<Cork>().Any(static cork => cork.IsOut));
    }

    /// <summary>An average player, in a new E1.</summary>
    [GameTest, TestCaseSource(nameof(Own))]
    public void Our_own_maps_can_be_finished(string map)
    {
        // With a fixed seed the run can be repeated, and its log shows every ten seconds where he
        // is. He may lose tanks here, as long as he gets through.
        var run = Play(map, seed: 1, log: true);
        TestContext.Out.WriteLine($"{map}: {run}");
        Assert.That(run.IsPassed);
    }

    /// <summary>Sixty trees stand up within a second and a half, and fold at once: one hears the pages of a book, not each tree.</summary>
    [GameTest]
    public void A_map_comes_and_leaves_with_the_sound_of_a_book()
    {
        // Three rows of twenty trees make the sixty. The row with entrance and exit stays free:
        // two marks and eighteen blocks are twenty columns as well.
        var (ground, trees) = (new string('#', 20), new string('T', 20));
        Enter($"SinglePlay/{ground}  {trees}/E{ground[2..]}X  {new('.', 20)}/{ground}  {trees}/{ground}  {trees}");
        Map.AnimateOut();
        Assert.That(CountOf(BridgeSounds.Shut), Is.EqualTo(1));
        // Building the same content again makes the trees stand up once more, now with the frames
        // being watched.
        CMapGameSceneModule.Instance!.BuildScene(CMapGameSceneModule.Instance.Content!);
        var heard = new List<int>();
        for (var i = 0; i < 5 * Second; i++)
        {
            Frames();
            heard.Add(CountOf(BridgeSounds.PopUp));
        }
        // Two to four pages may be heard at once, far fewer than the trees that rise together.
        Assert.That(heard.Max(), Is.InRange(2, 4));
        // Counts the frames in which at least one page is heard: between one and two seconds of
        // them.
        Assert.That(heard.Count(static count => count > 0), Is.InRange(Second, 2 * Second), "it goes on as long as they stand up");

        static int CountOf(Sound sound) => Application.Current.Conductor.CountOf(sound);
    }

    /// <summary>How many of ten such players should not lose a single tank, by the difficulty of the map.</summary>
    static readonly (int Least, int Most)[] Wins = [(9, 10), (6, 10), (3, 7)];

    /// <summary>Takes a while: run it for a map that has changed, with <c>--filter "FullyQualifiedName~Ten_players_run&amp;Name~HalfABrick"</c>.</summary>
    [Explicit, GameTest, TestCaseSource(nameof(Own))]
    public void Ten_players_run(string map)
    {
        var runs = Enumerable.Range(1, 10).Select(seed => Play(map, seed)).ToArray();
        TestContext.Out.WriteLine($"{map}: {string.Join(", ", runs)}");
        // Difficulty 0, 1 or 2 picks the range. On a map of difficulty 2, for instance, at least 3
        // and at most 7 of the ten have to pass without a death.
        var (least, most) = Wins[OwnMaps.ByName[map].difficulty];
        Assert.That(runs.Count(static run => run is { IsPassed: true, Deaths: 0 }), Is.InRange(least, most));
    }

    /// <param name="End">Where he was at last, and what he was about.</param>
    /// <param name="Drowned">Guards that have lost their map.</param>
    readonly record struct Run(bool IsPassed, int Seconds, int Deaths, int Drowned, string End)
    {
        /// <summary>
        /// A run passed in 85 seconds with one death reads "85 s 1". One that failed after 400 with
        /// a drowned guard reads "400 s 1 (1 guards drowned) (lost: ...)".
        /// </summary>
        public override string ToString() => $"{Seconds} s {Deaths}{(Drowned > 0 ? $" ({Drowned} guards drowned)" : "")}{(IsPassed ? "" : $" (lost: {End})")}";
    }

    /// <summary>
    /// Plays one run of an own map with a RunPlayer at the wheel and gives back how it went. It is
    /// up to the caller to judge the result.
    /// </summary>
    static Run Play(string map, int seed, bool log = false)
    {
        // The seed is set before Enter, so that what is drawn by chance while the map is built
        // depends on it too.
        Chance.Source = new Random(seed).NextDouble;
        Enter([OwnMaps.ByName[map]]);
        var (player, seconds, drowned) = (Scene.Active.Add(new RunPlayer()), 0, 0);
        // Guards are team 2. One that dies wholly under water was not beaten but has driven or
        // been pushed off the map, which is worth knowing about a map.
        BaseLifeObject.onDeadGlobal += life => drowned += life is { teamID: 2, totallyInWater: true } ? 1 : 0;
        // Looks once a second and gives up after 400 of them. A run that ends that way, or by too
        // many deaths, comes back as not passed.
        for (; seconds < 400 && !Report.allPassed && NetGameController.instance!.StandAloneGameState != StandAloneState.GameOverDefeated; seconds++)
        {
            if (log && seconds % 10 == 0)
                TestContext.Out.WriteLine($"{seconds} s: {player}");
            Frames(Second);
        }
        return new(Report.allPassed, seconds, player.Deaths, drowned, $"{player}");
    }
}

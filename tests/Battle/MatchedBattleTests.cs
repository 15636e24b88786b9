/*
 * Tests battles whose fighters are fixed beforehand, by running a server together with its peers.
 * A typical test makes an ArenaBattle, names the awaited players in Match.Seats and lets peers in
 * with Send; Frames and Until then move time forward. The body of a test sees the server's state,
 * such as Match, Network.Clients and the pools of NetGameController. What a peer sees must be read
 * inside Do, since the same static members answer for whoever is running. LogIn and Alert serve
 * the tests in which a peer also has a line to the game server.
 */
using Game.Account;
using Game.Ai;
using Game.Battle;
using Game.Battle.Hud;
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Turrets;
using Game.Data.Battles;
using Game.Data.Scenes;
using Game.Net;
using Game.Net.Despatch;
using Game.Net.Waiting;
using Tests.Account;
using Tests.GameNet;
using static Tests.Battle.ArenaBattle;

namespace Tests.Battle;

/// <summary>Battles that the game server has made: it names who fights, in which seat, and with what.</summary>
public sealed class MatchedBattleTests
{
    const string Arena = "Game_OL_2";

    /// <summary>Player 7, who has an E2 that is improved in all that can be.</summary>
    static PVPPlayerData Ann => new()
    {
        id = 7, ppw = "secret", nickname = "Ann", tankOrigionLevel = 2, paintID = 2001,
        tankData = new((int)TankType.E2, 2, health: 3, armor: 4, damage: 5, inner_defence: 1, skill1: 6, skill2: 7),
        shellData = new((int)ExplosionObjectType.AP, 3),
    };

    /// <summary>
    /// Match.Seats is reached through static state, so the battle is made first and the seats are
    /// named after it; callers send peers in only then. Without arguments nobody is expected, which
    /// Nobody_looks_on_from_outside relies on.
    /// </summary>
    static ArenaBattle Begin(params (int Seat, PVPPlayerData Player)[] expected)
    {
        var battle = new ArenaBattle(Arena, new(Arena) { IsMatched = true, ComputerLevel = 2, ComputerMind = BTAILevel.Simple });
        foreach (var (seat, player) in expected)
            Match.Seats.Expect(seat, player);
        return battle;
    }

    /// <summary>
    /// Searches the server's pool anew at each call, so it also finds a tank that has replaced an
    /// earlier one. It gives null while the seat is empty, which lets Until poll it.
    /// </summary>
    static NetTankBody? InSeat(int seat) => NetGameController.playersObjectPool.Find(player => player.seatID == seat) as NetTankBody;

    /// <summary>
    /// Ann's improvements have different levels (3, 4, 5, 1, 6, 7), so a value that lands in the
    /// wrong place shows up. The peer is given only an id and a password; tank, paint and shell can
    /// come only from what Expect was told.
    /// </summary>
    [GameTest]
    public void What_somebody_has_in_a_battle_is_what_the_game_server_says_and_not_what_he_does()
    {
        using var battle = Begin((4, Ann));
        battle.Send(7, "secret");
        battle.Until(static () => InSeat(4) != null);
        battle.Frames(5);
        var (tank, data) = (InSeat(4)!, InSeat(4)!.tankBattleData);
        Assert.That((tank.tankType, tank.nickName, tank.teamID, tank.ID), Is.EqualTo((TankType.E2, "Ann", 2, 7)));
        Assert.That((data.skill1, data.skill2, data.tankOrigionLevel, data.shellType, data.paintID), Is.EqualTo((6, 7, 2, ExplosionObjectType.AP, 2001)));
        // The base values are read from the table and only the levels are written here, so the
        // test survives a change of balance: health 3 must give base_hp + 3 * base_hp_d.
        var row = TableReader.TankPropertiesTable[(int)TankType.E2];
        Assert.That((tank.maxHp, tank.armor), Is.EqualTo((row.base_hp + 3 * row.base_hp_d, row.base_armor + 4 * row.base_armor_d)));
        Assert.That(tank.Object.FindBelow<BaseTurret>()!.shellDamage.damage, Is.EqualTo(row.base_damage + 5 * row.base_damage_d));
    }

    /// <summary>
    /// Ann takes one seat and the computer fills five. Begin asks for ComputerLevel 2, which must
    /// show as origin level 2 and ten steps of health, in the first life as in the next.
    /// </summary>
    [GameTest]
    public void The_computer_is_as_strong_as_the_game_server_says_also_when_it_comes_back()
    {
        using var battle = Begin((0, Ann));
        battle.Send(7, "secret");
        battle.Until(static () => NetGameController.aiObjectPool.Count == 5);
        for (var life = 0; life < 2; life++)
        {
            var tank = (NetTankBody)NetGameController.aiObjectPool[0];
            var row = TableReader.TankPropertiesTable[(int)tank.tankType];
            Assert.That((tank.maxHp, tank.tankBattleData.tankOrigionLevel), Is.EqualTo((row.base_hp + 10 * row.base_hp_d, 2)));
            Assert.That(tank.Object.Find<BTTankController>()!.Character, Is.EqualTo(BTAILevel.Simple));
            // Protection is ended first, or the blow might not count.
            tank.SerAPI_InvincibleDuration(0);
            tank.SerAPI_ApplyDamage(new() { damage = 100_000, isRealDamage = true }, null);
            // The lambda holds on to the tank just hit, so the wait ends when another object
            // stands first in the pool. The second pass then checks that one.
            battle.Until(() => NetGameController.aiObjectPool[0] != tank);
        }
    }

    /// <summary>
    /// A round shows only five types, so the highest number is judged over twelve rounds, 60 tanks
    /// in all. The test fails if a tank above the limit turns up, and also if the limit itself is
    /// never met.
    /// </summary>
    [GameTest]
    [TestCase(0, 5, TestName = "Who has a new tank meets no computer in one of the last")]
    [TestCase(2, 8, TestName = "With better tanks come better ones")]
    [TestCase(4, 101, TestName = "Who has the best meets all")]
    public void Tanks_of_the_computer(int level, int last)
    {
        var met = new HashSet<int>();
        using var battle = new ArenaBattle(Arena, new(Arena) { IsMatched = true, ComputerLevel = level });
        Match.Seats.Expect(0, Ann);
        battle.Send(7, "secret");
        for (var round = 0; round < 12; round++)
        {
            battle.Until(static () => NetGameController.aiObjectPool.Count == 5);
            var types = NetGameController.aiObjectPool.ConvertAll(static life => (int)((NetTankBody)life).tankType);
            Assert.That(types, Is.Unique);
            met.UnionWith(types);
            // Walks over a copy, so that destroying a tank cannot disturb the loop if the pool
            // changes with it.
            foreach (var life in NetGameController.aiObjectPool.ToArray())
                life.Object.Destroy();
            // Brings the count below 5, so that the wait at the top of the next round is for new
            // tanks and is not met by the destroyed ones.
            NetGameController.aiObjectPool.Clear();
        }
        Assert.That(met.Max(), Is.EqualTo(last));
    }

    [GameTest]
    [TestCase(7, "guess", TestName = "A stranger with somebody's id gets no seat")]
    [TestCase(8, "secret", TestName = "A stranger with somebody's password gets no seat")]
    [TestCase(7, "", TestName = "A stranger without a password gets no seat")]
    public void Strangers(int id, string password)
    {
        // The second seat has the same id but no ppw set, so a stranger with that id also meets a
        // seat that has no password to compare with.
        using var battle = Begin((0, Ann), (1, new() { id = 7, nickname = "no password" }));
        var stranger = battle.Send(id, password);
        // He must be seen as a connected client first; otherwise the next wait, for an empty list,
        // would be over before he had even arrived.
        battle.Until(static () => Network.Clients is [{ IsReady: true }]);
        battle.Until(static () => Network.Clients.Count == 0);
        Assert.That(NetGameController.playersObjectPool, Is.Empty);
        battle.Until(() => stranger.Do(static () => AlertView.IsShown));
        Assert.That(stranger.Do(static () => (Scene.Active.Name, AlertView.instance!.alertText.Text)), Is.EqualTo(("1Home", Localization.Get("MB_Lost"))));
    }

    [GameTest]
    public void Nobody_looks_on_from_outside()
    {
        using var battle = Begin();
        battle.Watch();
        // Together the two waits bracket the limit: he is still there after 50 seconds and must be
        // gone after 62.
        battle.Frames(50 * Second);
        Assert.That(Network.Clients, Has.Count.EqualTo(1), "he may still be loading");
        battle.Frames(12 * Second);
        Assert.That(Network.Clients, Is.Empty);
    }

    [Test]
    public void A_proof_is_good_for_one_battle_alone()
    {
        bool IsProof(string? word) => PlayerProof.IsOf(Ann, new() { id = 7, ppw = word }, 2077, battle: 5);
        // Pins the exact text for battle 0, because other programs compute it too: a change in how
        // the proof is made would fail here even if Make and IsOf still agreed with each other.
        Assert.That(PlayerProof.Make(7, "secret", 2077, battle: 0), Is.EqualTo("22aa07969dbafdb136674c2a205a448eb1ab2f8b4a1505cc436c9093f4638a71"), "as older servers want it");
        Assert.That(IsProof(PlayerProof.Make(7, "secret", 2077, 5)));
        Assert.That(IsProof("secret"), "as older games say it");
        // The proofs differ from the good one in a single value: battle 4 or 0 for 5, 2078 for
        // 2077, id 8 for 7. So a value left out of the proof would let one of them pass.
        string[] others = [PlayerProof.Make(7, "secret", 2077, 4), PlayerProof.Make(7, "secret", 2077, 0), PlayerProof.Make(7, "secret", 2078, 5), PlayerProof.Make(8, "secret", 2077, 5)];
        foreach (var wrong in others.Append("").Append(null))
            Assert.That(IsProof(wrong), Is.False);
    }

    [GameTest]
    public void Who_comes_again_before_his_dead_line_is_noticed_has_his_seat_and_score()
    {
        using var battle = Begin((0, Ann), (3, new() { id = 8, ppw = "b", nickname = "Bob" }));
        var gone = new List<(int, bool)>();
        // Collects the departures in order. The list compared at the end thus also shows that
        // nobody is reported twice.
        Seats.onGone += (player, isWanted) => gone.Add((player, isWanted));
        var (dead, bob) = (battle.Send(7, "secret"), battle.Send(8, "b"));
        battle.Until(static () => InSeat(0) != null && InSeat(3) != null);
        battle.Until(static () => Match.state == GameState.InGame);
        InSeat(0)!.Score = 5;
        // The first connection is remembered before the same player is sent again; only a change
        // of owner tells that the seat has passed to the new one, as the seat is never seen empty
        // here.
        var old = Network.Clients.Single(static client => client.Player == InSeat(0)!.Net);
        battle.Send(7, "secret");
        battle.Until(() => InSeat(0) is { } tank && tank.Net.Owner != old);
        battle.Frames(5);
        // Two clients and two players mean that the newcomer has replaced the old connection and
        // not joined beside it. The score of 5 shows that he has taken over what was there.
        Assert.That((InSeat(0)!.Score, InSeat(0)!.nickName, Network.Clients.Count, NetGameController.playersObjectPool.Count), Is.EqualTo((5, "Ann", 2, 2)));
        Assert.That(dead.Do(static () => Network.Role), Is.EqualTo(Role.Offline));

        bob.Do(static () => TankBaseSceneController.LeaveBattle());
        battle.Frames(Second);
        // The flag is false for player 7, whose old line was pushed out by his own return, and
        // true for Bob, who left by himself.
        Assert.That(gone, Is.EqualTo(new[] { (7, false), (8, true) }));
    }

    /// <summary>Friends who have a battle to themselves: nobody else can come.</summary>
    [GameTest]
    [TestCase(Arena, 2, TestName = "A team whose last enemy leaves has won, whatever the score")]
    [TestCase(Arena, 3, TestName = "A team goes on against those who stay")]
    [TestCase("Game_OL_1", 2, TestName = "A team that leaves a mat leaves the victory, too")]
    public void Leaving_friends(string arena, int people)
    {
        // HasComputerPlayers is off, so nobody takes over an empty side, and the departure of the
        // last enemy can end the battle.
        using var battle = new ArenaBattle(arena, new(arena) { IsMatched = true, HasComputerPlayers = false });
        PVPBattleReport? report = null;
        NetGameController.Paymaster = (heard, _) => report = heard;
        Seats.onGone += static (player, isWanted) => Match.Forget(player); // as the game server does
        // Seat 0 is on one side, 3 and 4 on the other. With two people the one who leaves seat 3
        // was alone there; with three, seat 4 fights on. The ids are the seats plus one: 1, 4 and
        // 5.
        int[] seats = [0, 3, 4];
        foreach (var seat in seats[..people])
            Match.Seats.Expect(seat, new() { id = seat + 1, ppw = "word", nickname = $"{seat}" });
        // ToArray sends the peers now and once. Left lazy, the query would send them only when
        // read, and again at each reading.
        var peers = seats[..people].Select(seat => battle.Send(seat + 1, "word")).ToArray();
        battle.Until(static () => Match.state == GameState.InGame);
        Assert.That((Match.IsWarmUp, NetGameController.playersObjectPool.Count), Is.EqualTo((false, people)), "all are there, and know their teams");
        // Puts the side that is about to lose its player ahead, so the victory of seat 0 cannot
        // come from the score.
        Match.teamBScore = 3;
        peers[1].Do(static () => TankBaseSceneController.LeaveBattle());
        battle.Frames(4 * Second);
        // With two people a report must have come that names only player 1, with result 1. With
        // three the battle goes on and there must be no report; the fallbacks in the next two
        // checks let that case pass.
        Assert.That(report?.playerReports.Select(static line => (line.id, line.result)), people == 2 ? Is.EqualTo(new[] { (1, 1) }) : Is.Null);
        Assert.That(report?.idlers ?? [], Is.Empty, "nobody can do much in so short a time");
        Assert.That(report?.seconds ?? 2, Is.EqualTo(2), "and nobody is paid for a longer one");
    }

    /// <summary>
    /// Players 1 to 5 have one role each: 1 aims, 2 fires, 3 drives, 4 only sits there, and 5 loses
    /// his connection at once. Only the last two may be counted as idle.
    /// </summary>
    [GameTest]
    public void Who_only_sits_there_or_is_gone_at_once_has_done_nothing_and_who_drives_aims_or_fires_has()
    {
        PVPPlayerData Named(int id) => new() { id = id, ppw = $"{id}", nickname = $"{id}" };
        using var battle = Begin((0, Named(1)), (1, Named(2)), (2, Named(3)), (3, Named(4)), (4, Named(5)));
        var peers = Enumerable.Range(1, 5).Select(id => battle.Send(id, $"{id}")).ToArray();
        battle.Until(static () => NetGameController.playersObjectPool.Count == 5);
        battle.Until(static () => Match.state == GameState.InGame);
        peers[4].Do(static () => Network.Stop());
        // Has to be called inside Do, because localCampObject is then that of the peer in
        // question.
        static NetTankBody Own() => (NetTankBody)BaseCampObject.localCampObject!;
        for (var second = 0; second < 40; second++)
        {
            // The second serves as an angle in radians, so the direction differs each time. At
            // second 5 the gaze is about (-0.96, 0, 0.28), far from the (0, 0, 1) of the start.
            var angle = second;
            // Aiming and firing happen only at seconds 0, 5 and so on to 35, eight times in all:
            // little activity must be enough.
            if (second % 5 == 0)
            {
                peers[0].Do(() => Own().TellGaze(new(MathF.Sin(angle), 0, MathF.Cos(angle))));
                peers[1].Do(() => Own().L2S_FireAt(Own().Object.Position + new Vector3(0, 1, 50), default));
            }
            for (var frame = 0; frame < Second; frame++)
            {
                // Drives for five frames of each second, 200 frames in the whole test, in a
                // direction that turns from second to second.
                if (frame < 5)
                    peers[2].Do(() => Own().ApplyMoveTowards(new(MathF.Sin(angle), MathF.Cos(angle)), 1));
                battle.Frames();
            }
        }
        Assert.That(Match.Seats.Idlers, Is.EqualTo(new[] { 4, 5 }));
    }

    /// <summary>
    /// The two cases lie on both sides of the limit: a lead of 5 for the enemy still counts as
    /// fair, 6 as lost. Ann, who was there before the start, is not late in either.
    /// </summary>
    [GameTest]
    [TestCase(5, false, TestName = "Who comes to a fair battle shares its end")]
    [TestCase(6, true, TestName = "Who comes to a lost battle is not to blame")]
    public void Late_comers(int lead, bool isExcused)
    {
        using var battle = Begin((0, Ann), (3, new() { id = 8, ppw = "b", nickname = "Bob" }));
        battle.Send(7, "secret");
        battle.Until(static () => InSeat(0) != null);
        // The mode is started directly, with only Ann present, and the score is set before Bob is
        // sent, so that he finds it on arrival.
        Match.StartGamePlayMode(Match.WantGamePlayMode);
        Match.teamAScore = lead;
        battle.Send(8, "b");
        battle.Until(static () => InSeat(3) != null);
        Assert.That((Match.Seats[0].report!.hasComeLate, Match.Seats[3].report!.hasComeLate), Is.EqualTo((false, isExcused)));
    }

    [GameTest]
    public void Who_waits_for_the_game_server_s_battle_reads_no_address()
    {
        using var battle = Begin((0, Ann));
        var ann = battle.Send(7, "secret");
        battle.Until(static () => Match.state == GameState.InGame);
        battle.Net.IsDown = true;
        battle.Frames(Second + 10);
        // Compares the whole text, so an address added to the words would fail the test.
        Assert.That(ann.Do(static () => Scene.Find<LineWatch>()!.Words.Text), Is.EqualTo(Localization.Get("NRWV_Requesting")));
    }

    /// <summary>The game server may come back a little later, and only then one knows what has become of the battle.</summary>
    /// <param name="run">Of the game server; 0 if it stays away. It was 3.</param>
    [GameTest]
    [TestCase(0, false, false, "MB_Lost", TestName = "Who loses the game server and the battle is home in seconds")]
    [TestCase(4, false, false, "server_anew", "MB_ServerGone", TestName = "Who loses both reads that the game server has started anew")]
    [TestCase(3, true, true, "MB_Lost", TestName = "Who loses both can go back if his battle goes on")]
    public void LosingBoth(int run, bool hasBattle, bool mayReturn, params string[] words)
    {
        // Three stages follow one another: the battle's line goes down, the player is home but
        // reads nothing yet, and then the game server's answer or its silence decides the words.
        using var battle = Begin((0, Ann));
        var ann = battle.Send(7, "secret", new(Run: 3));
        battle.Until(static () => InSeat(0) != null);
        // Sets the static property by reflection, so that the peer knows the game server as run 3
        // and can tell the same run from a new one.
        ann.Do(static () => typeof(NetPlayerLoginModule).GetProperty("ServerRun")!.SetValue(null, 3));
        battle.Net.IsDown = true;
        battle.Frames(8 * Second);
        // After 8 seconds he is already home, but no window may be open, since the fate of the
        // battle is not known yet.
        Assert.That(ann.Do(static () => (Network.Role, Scene.Active.Name, AlertView.IsShown)), Is.EqualTo((Role.Offline, "1Home", false)));
        if (run > 0)
            ann.Do(() => LogIn(run, hasBattle));
        // An answer must show its words within one second. Without one, the peer gives up waiting
        // by himself within six more.
        battle.Frames((run > 0 ? 1 : 6) * Second);
        Assert.That(ann.Do(static () => (Alert, AlertView.instance!.queryButtonsController.Object.IsActive)), Is.EqualTo((Lines(words), mayReturn)));
    }

    /// <summary>Battles and rooms are in the game server, and gone with it. The line to a battle would seem to live for many seconds.</summary>
    [GameTest]
    [TestCase(3, "Game_OL_2"), TestCase(4, "1Home", "server_anew", "room_gone_with_server", "MB_ServerGone")]
    public void Who_hears_that_the_game_server_has_started_anew_is_home_at_once_and_reads_what_he_has_lost(int run, string scene, params string[] words)
    {
        using var battle = Begin((0, Ann));
        var ann = battle.Send(7, "secret", new(Run: 3));
        battle.Until(static () => InSeat(0) != null);
        battle.Net.IsDown = true;
        ann.Do(() => LogIn(run, hadRoom: true));
        // Too short for the dead line to be noticed by itself: in the case with run 3 he is still
        // in the battle's scene. So in the other case it is the news of run 4 that takes him home.
        battle.Frames(3 * Second);
        Assert.That(ann.Do(static () => (Scene.Active.Name, Alert)), Is.EqualTo((scene, Lines(words))));
    }

    /// <summary>His seat went the way of his account: here he would only ask for it in vain.</summary>
    [GameTest]
    public void Who_fights_on_from_another_device_is_not_asked_back_from_this_one()
    {
        using var battle = Begin((0, Ann));
        var here = battle.Send(7, "secret", new(Run: 3));
        battle.Until(static () => InSeat(0) != null);
        here.Do(static () => LogIn(run: 3, hasBattle: true));
        // The argument under "0" is itself JSON in a string, the same form in which LogIn delivers
        // its messages.
        here.Do(static () => Scene.Find<MemoryClient>()!.Line.Receive(Msg.LOGOUT_NEW_DEVICE, """{"0":"{}"}"""));
        battle.Send(7, "secret", new(Run: 3));
        battle.Until(() => here.Do(static () => Scene.Active.Name == "1Home"));
        // Leaves time for an offer to go back, which must not take the place of the message about
        // the other device.
        battle.Frames(8 * Second);
        Assert.That(here.Do(static () => Alert), Does.EndWith(Localization.Get("您的账号已在其他设备登入！")));
        here.Do(static () => AlertView.instance!.OnConfirmButtonClick());
        Assert.That(here.Do(static () => Application.Current.IsQuitting));
    }

    static string Lines(string[] keys) => string.Join('\n', keys.Select(static key => Localization.Get(key)));

    static string Alert => AlertView.IsShown ? AlertView.instance!.alertText.Text : "";

    /// <param name="hadRoom">Whether he shared a room with a friend, and is in none now.</param>
    static void LogIn(int run, bool hasBattle = false, bool hadRoom = false)
    {
        // Builds the line to the game server inside the peer that runs it, and so must be called
        // through Do. The server's side is played by handing messages to client.Line.
        var (client, login) = (new MemoryClient(), new NetPlayerLoginModule { IsStranger = true });
        Application.Current.Root.Add(new("ClientNetwork")
        {
            new VNetworkManager { client = client, loginModule = login },
            new Actor(),
            client,
            new ClientMsgDespatcher(),
            new MsgDespatcherBinder(),
            login,
            new MsgNeedShowWaitingViewHelper(),
            new NetMatchTeamModule(),
        });
        client.Connect();
        // The room must be known before the login is answered, or there would be nothing to lose
        // when the answer names another run.
        if (hadRoom)
            NetMatchTeamModule.OnReceiveUpdateRoomSeatsWithRoomSetting([new(7, "Ann", default, default, default), new(8, "Bob", default, default, default)], MatchTeamType.Team, new());
        var welcome = AccountDesk.Welcome(7, "secret");
        welcome["server"] = run;
        client.Line.Receive(Msg.LOGIN, new JsonValue { ["0"] = welcome.ToJson() }.ToJson());
        if (hasBattle)
            client.Line.Receive(Msg.MATCH_UPDATE_STATE, """{"0":3}""");
        // Run 3 is the one these tests start from, so only another run has forgotten the room and
        // says so.
        if (hadRoom && run != 3)
            client.Line.Receive(Msg.MATCH_TEAM_SYNC_ROOM_INFO_ALL, """{"0":"null","1":10,"2":"{}"}""");
    }

    [GameTest]
    public void The_results_wait_for_the_pay_but_not_for_ever([Values] bool isPaid)
    {
        // The server hands its report to Paymaster and waits for the answer, which is kept in pay
        // and given by hand: in time, or only when it is too late.
        using var battle = Begin((0, Ann));
        var ann = battle.Send(7, "secret");
        battle.Until(static () => Match.state == GameState.InGame);
        PVPBattleReport? heard = null;
        Action<IReadOnlyList<PVPSettle>>? pay = null;
        NetGameController.Paymaster = (report, answer) => (heard, pay) = (report, answer);
        Match.CurrentPlayMode!.TimeOverAndProcessBattleReport();
        battle.Frames(Second);
        Assert.That((Match.state, ann.Do(static () => NetGameController.instance!.HasResults)), Is.EqualTo((GameState.GameOver, false)));
        // Opens a question before the results come, to see that their arrival closes it.
        ann.Do(static () => AlertView.ShowQueryView("Leave?", null));
        // The computer's five tanks are reported as well, under negative ids. The order does not
        // matter to EquivalentTo.
        Assert.That(heard!.playerReports.Select(static report => report.id), Is.EquivalentTo(new[] { 7, -2, -3, -4, -5, -6 }));
        if (isPaid)
            pay!([new(7, coin: 570, exp: 30, honor: 10)]);
        // With pay, 30 frames must be enough for the results to arrive. Without it the wait is a
        // second longer, after which they come with 0 coins.
        battle.Frames((isPaid ? 0 : Second) + 30);
        Assert.That(ann.Do(static () => NetGameController.instance!.HasResults));
        Assert.That(ann.Do(static () => AlertView.IsShown), Is.False, "there is nothing to leave any more");
        Assert.That(Match.Seats[0].report!.settle.coin, Is.EqualTo(isPaid ? 570 : 0));
        pay!([new(7, 1000, 0, 0)]); // too late
        battle.Frames(2 * Second);
        Assert.That((Network.Clients.Count, Application.Current.IsQuitting), Is.EqualTo((0, true)), "all is over after the results");
    }
}

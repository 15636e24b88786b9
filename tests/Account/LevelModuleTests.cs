/*
 * Checks how victories are reported to the server and how its answers reach the player, along with
 * refused levels and the order of chapters. A victory goes out as message 1420 and stays pending
 * until the server accepts it; a pending one is told again after a login, on coming home, or
 * before the next victory. Begin must run first in each test, since it sets the player data and
 * the client. Tests often empty the list of sent messages, so that what follows shows only the
 * repeated reports.
 */
using Game.Account;
using Game.Net;
using Game.Net.Despatch;
using Tests.GameNet;

namespace Tests.Account;

/// <summary>What the game server says of levels.</summary>
public sealed class LevelModuleTests
{
    /// <summary>
    /// Opens the protected login callback to the tests, so that a login can be played without a
    /// server's answer.
    /// </summary>
    sealed class App : BaseAppController
    {
        public override bool InLoginScene => false;
        public void LogIn() => OnLoginCallBack();
    }

    MemoryClient client = null!;

    /// <summary>
    /// Makes account 5 the current player and creates a new client, so no messages are carried over
    /// between cases. The two frames let the placed objects start before they are used.
    /// </summary>
    void Begin()
    {
        Localization.language = "English";
        Template.Make("System/Dialogs");
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(5, "word")["content"]!);
        client = new();
        Place(new("network") { new Actor(), client, new ClientMsgDespatcher(), new MsgDespatcherBinder(), new NetPlayerInfoModule() });
        Frames(2);
    }

    [GameTest]
    public void A_victory_is_told_and_brings_what_the_server_says()
    {
        Begin();
        FinishLevelCallBack? reward = null;
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E2, 4, '3', record => reward = record);
        // The result travels as a character code: '3' is 51, and '2' in the other tests is 50.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1420{"0":2,"1":4,"2":51}""" }));
        // The reward is JSON text inside the JSON, hence the escaped quotes. A 0 under "0" means
        // that the victory is accepted.
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"coinBonus\":120,\"levelCubeBonus\":1,\"unlockTank\":true,\"tankType\":3}"}""");
        Assert.That(reward, Is.EqualTo(new FinishLevelCallBack(120, 1, true, TankType.E3)));
        Frames(2);
        Assert.That(AlertView.IsShown, Is.False, "a new tank introduces itself at home");
        // This time the answer has a price paid back and no unlocked tank, and that the player
        // must be told at once, with the tank's name and the sum.
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E2, 4, '3', static _ => { });
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{\"priceBack\":500,\"tankType\":3}"}""");
        Frames(2);
        Assert.That(AlertView.instance!.alertText.Text, Does.Contain(Localization.Get("E3")).And.Contain("500"));
    }

    [GameTest]
    [TestCase(5, 1), TestCase(6, 0, TestName = "Nobody wins for others at the same device")]
    public void What_the_server_has_not_heard_is_told_at_the_next_login(int account, int reports)
    {
        Begin();
        Place(new("module") { new App().As(out var app) });
        // Neither gets an answer, so both stay pending for account 5. Their callbacks must not run
        // later either, when the reports are told again.
        foreach (var level in new[] { 3, 4 })
            NetPlayerInfoModule.RequestFinisheLevel(TankType.E2, level, '2', static _ => Assert.Fail("no answer has come"));
        client.Line.Sent.Clear();
        PlayerData.Singleton.InitByJsonString(AccountDesk.Welcome(account, "word")["content"]!);
        app.LogIn();
        // Only level 3 goes out although two are pending, since the next waits for the answer to
        // the one before. For account 6 Take(0) leaves an empty list: pending victories belong to
        // the account that won them.
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1420{"0":2,"1":3,"2":50}""" }.Take(reports)));
        if (reports == 0)
            return;
        // Level 4 is won again while its old report still waits, and the two become one. Answer 1
        // is for level 3, answer 2 for level 4 and reaches this callback, and answer 3 finds
        // nobody waiting. So the journal holds just "2", and two messages are sent in all.
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E2, 4, '2', static record => Probe.Write($"{record.coinBonus}"));
        for (var answer = 1; answer <= 3; answer++)
            client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, $$$"""{"0":0,"1":"{\"coinBonus\":{{{answer}}}}"}""");
        Assert.That(client.Line.Sent, Has.Count.EqualTo(2), "each is told once");
        AssertJournal("2");
    }

    /// <summary>The line to the server is back, but his login is still to come.</summary>
    [GameTest]
    public void A_victory_that_the_server_can_credit_to_nobody_is_told_again_after_the_login()
    {
        Begin();
        Place(new("module") { new App().As(out var app) });
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E2, 3, '2', static _ => { });
        // The 10 is a refusal, so the victory remains pending; a 0 would have settled it.
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":10,"1":"{}"}""");
        client.Line.Sent.Clear();
        app.LogIn();
        Assert.That(client.Line.Sent, Is.EqualTo(new[] { """1420{"0":2,"1":3,"2":50}""" }));
    }

    /// <summary>He has read that the disk is full, and has made room.</summary>
    [GameTest]
    public void A_victory_that_the_server_could_not_keep_is_told_again_at_home()
    {
        Begin();
        Place(new("module") { new App() });
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E1, 0, '2', static _ => { });
        // The first report is still unanswered. Repeating it now could have it counted twice, so
        // coming home sends nothing.
        Come("1Home");
        Assert.That(client.Line.Sent, Has.Count.EqualTo(1), "the answer may still come");
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":10,"1":"{}"}""");
        Come("Game_SA_E1_0");
        Assert.That(client.Line.Sent, Has.Count.EqualTo(1), "nobody reads in a fight that his disk is still full");
        Come("1Home");
        Assert.That(client.Line.Sent, Is.EqualTo(Enumerable.Repeat("""1420{"0":1,"1":0,"2":50}""", 2)));

        // Renames the active scene and reports it as loaded, so the listeners react without a real
        // scene being built.
        static void Come(string scene)
        {
            Scene.Active.Name = scene;
            Scene.Report(new(scene, false) { Scene = Scene.Active });
        }
    }

    /// <summary>As when its disk is full.</summary>
    [GameTest]
    [TestCase("11000", """1420{"0":1,"1":0,"2":50} 1420{"0":1,"1":1,"2":50}"""), TestCase("01000", """1420{"0":1,"1":1,"2":50}""", Description = "he could not have won there")]
    public void A_victory_that_the_server_could_not_keep_is_told_again_before_the_next(string levels, string reports)
    {
        Begin();
        Place(new("network") { new VNetworkManager { client = client, loginModule = new Entrance().As(out var entrance) }, entrance });
        entrance.LogIn();
        // One character for each level, and '0' marks one that is closed. With "01000" the pending
        // victory in level 0 is dropped; with "11000" it goes out before the new one in level 1.
        PlayerData.Singleton.playerData!.e1_levels = levels;
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E1, 0, '2', static _ => { });
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":10,"1":"{}"}""");
        GameTestAttribute.Errors.Clear();
        client.Line.Sent.Clear();
        NetPlayerInfoModule.RequestFinisheLevel(TankType.E1, 1, '2', static _ => { });
        // Where two reports are due, this accepts the older one and thereby lets the new one out.
        client.Line.Receive(Msg.PLAYER_FINISH_LEVEL, """{"0":0,"1":"{}"}""");
        Assert.That(string.Join(' ', client.Line.Sent), Is.EqualTo(reports));
    }

    [GameTest]
    [TestCase(PlayerLevelsErrorCode.DontHaveTank, AltKey.Alt_TankLocked), TestCase(PlayerLevelsErrorCode.LevelNotUnlocked, AltKey.Alt_LevelLocked)]
    [TestCase(PlayerLevelsErrorCode.LevelIndexOutOfLength, null)]
    public void The_player_reads_why_he_may_not_enter_a_level(PlayerLevelsErrorCode code, string? word)
    {
        Begin();
        NetPlayerInfoModule.Singleton!.RequestPlayLevel(TankType.E3, 2, static () => Assert.Fail("he may not"));
        client.Line.Receive(Msg.PLAYER_PLAY_LEVEL, $$"""{"0":{{(int)code}}}""");
        Frames(2);
        AssertError("请求关卡失败，错误码为：", $"{code}");
        // An alert that is gone or hidden counts as null. An index out of range only reaches the
        // log, while the other two refusals are also explained to the player.
        Assert.That(AlertView.instance.Alive() is { Object.IsActive: true } alert ? alert.alertText.Text : null, Is.EqualTo(word == null ? null : Localization.Get(word)));
    }

    [GameTest]
    [TestCase(TankType.E8, TankType.E9, true), TestCase(TankType.E101, TankType.T1, true), TestCase(TankType.ItalianCannon, TankType.E1, false), TestCase((TankType)7777, TankType.E1, false)]
    public void Chapters_follow_each_other_as_tanks_do(TankType chapter, TankType next, bool isThere)
    {
        // Tuple items are evaluated from left to right, so the call has set found before it is
        // read. Without a following chapter, as for the last tank or the unknown number 7777, the
        // result is false and found is E1.
        Assert.That((NetPlayerInfoModule.GetNextTankType(chapter, out var found), found), Is.EqualTo((isThere, next)));
        Assert.That(NetPlayerInfoModule.IfNextStageUnlocked(chapter), Is.False);
    }
}

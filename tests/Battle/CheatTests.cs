/*
 * Sets up battles over a simulated network in which a client sends nonsense, wishes for what it
 * may not have or has a bad line, and checks what the server and the other players make of it.
 * Each entry of Tricks is run once per frame on the cheat's peer, while launches, places and
 * errors are read on the server and then compared with the victim's view. Code inside Do sees the
 * scene and the statics of that peer, code outside it those of the server, so a tank is passed
 * between them by its id. The tests of names and shells skip the message and hand the wish
 * straight to the server's PlayerEntrance.
 */
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Frames;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Battle;

/// <summary>A friend whose program has been tampered with: it sends whatever it likes, as often as it likes.</summary>
public sealed class CheatTests
{
    /// <summary>What the cheat sends in each frame, while the victim stands still.</summary>
    static IEnumerable<TestCaseData> Tricks()
    {
        // The display name stands in for the arguments, as a delegate would tell nothing in a list
        // of tests.
        static TestCaseData Case(string name, int mostShots, Action<NetTankBody, NetTankBody, int> trick) => new TestCaseData(mostShots, trick).SetArgDisplayNames(name);
        // Firing as such is allowed here, so the server should launch some shells: with the
        // tolerance of one, 3 to 5 in six seconds, however many orders arrive.
        yield return Case("fires without a pause", 4, static (own, victim, _) => own.CmdFireAt(victim.Object.Position, default));
        yield return Case("fires a gun that there is not", 0, static (own, victim, _) => own.CmdFireAt(victim.Object.Position, Noise(64)));
        yield return Case("fires the guns of others", 0, static (_, victim, _) => AsOwner(victim, () => victim.CmdFireAt(default, default)));
        yield return Case("drives the tanks of others", 0, static (_, victim, _) => AsOwner(victim, () => victim.CmdAddMovementReliable(new(victim.LocalFrame, '0', default))));
        yield return Case("aims at nothing", 0, static (own, _, _) => own.CmdFireAt(new(float.NaN), default));
        yield return Case("aims at infinity", 0, static (own, _, _) => own.CmdFireAt(new(float.MaxValue), default));
        yield return Case("gives its turret orders that it does not know", 0, static (own, _, i) => own.CmdTurretSpecialCommand(NetFrame.CurrentFrame, i, i, Noise(64)));
        yield return Case("gives orders for another time", 0, static (own, _, i) => own.CmdTurretSpecialCommand(int.MinValue + i, 0, 0, Noise(64)));
        // Jumps from one end of the range of int to the other with each frame.
        yield return Case("counts wrongly", 0, static (_, _, i) => Network.SendToServer(new NetFrameInfo(i % 2 == 0 ? int.MinValue : int.MaxValue)));
        yield return Case("counts wrongly for its tank", 0, static (own, _, i) => own.CmdSyncFrame(i % 2 == 0 ? int.MinValue : int.MaxValue));
        yield return Case("wants a tank that does not exist", 0, static (_, _, i) => Wish((TankType)(i + 5000), 0));
        // Orders a shot in each frame and swaps the wish every 50 frames: E1 for 0 to 49, E6 for
        // 50 to 99, then E1 again. A change of tank must not earn further shots.
        yield return Case("fires from ever new tanks", 1, static (own, victim, i) =>
        {
            own.CmdFireAt(victim.Object.Position, default);
            Wish(i % 100 < 50 ? TankType.E1 : TankType.E6, 0);
        });
        yield return Case("wants another tank all the time", 0, static (_, _, i) => Wish(i % 2 == 0 ? TankType.E1 : TankType.E2, 0));
    }

    [GameTest, TestCaseSource(nameof(Tricks))]
    public void Tricks_gain_nothing_and_the_others_notice_nothing(int mostShots, object trick)
    {
        // Without enemies, each launch in the chronicle and each loss of health comes from the two
        // friends.
        using var battle = new FriendsBattle(hasEnemies: false);
        battle.Frames(5 * Second);
        var (cheat, victim) = (battle.Friends[0], battle.Friends[1]);
        var target = FriendsBattle.OfServer(victim);
        FriendsBattle.OfServer(cheat).teamID = 2;
        // The chronicle listens on the server's thread and begins only now, so it holds what the
        // server really launched from here on, not what the cheat believes it fired.
        var (id, place, chronicle) = (target.Net.Id, target.Object.Position, new Chronicle());
        for (var i = 0; i < 6 * Second; i++)
        {
            cheat.Do(() =>
            {
                // The cheat may have lost its connection or its tank through its own trick, and
                // then this frame is skipped. The victim is looked up by id because the cheat has
                // a copy of its own.
                if (Network.Role == Role.Client && BaseCampObject.localCampObject is NetTankBody own)
                    ((Action<NetTankBody, NetTankBody, int>)trick)(own, (NetTankBody)Network.Find(id)!.Object.Get<NetTankBody>(), i);
            });
            battle.Frames();
        }
        battle.Frames(Second);
        // Where no shot is allowed the tolerance is zero, so a single launch fails the test.
        Assert.That(chronicle.Read("launched"), Has.Length.EqualTo(mostShots).Within(mostShots == 0 ? 0 : 1));
        // The victim has not been moved and its connection is still ready. A missing owner gives
        // null, which fails as well.
        Assert.That((Vector3.Distance(target.Object.Position, place), target.Net.Owner?.IsReady), Is.EqualTo((0f, true)).Within(0.05f));
        var own = victim.Do(static () => (FriendsBattle.Own.hp, FriendsBattle.Own.Object.Position));
        // The victim's own view must agree with the server's, in health and in place.
        Assert.That((own.hp, Vector3.Distance(own.Position, place)), Is.EqualTo((target.hp, 0f)).Within(0.05f));
        victim.ExpectErrors();
        // Tricks come in each frame for six seconds, yet fewer than 25 errors may be logged, and
        // each must contain "sent". An empty list passes too.
        Assert.That(GameTestAttribute.Errors, Has.Count.LessThan(25).And.All.Contains("sent"), "warnings");
        GameTestAttribute.Errors.Clear();
        cheat.Errors.Clear();
    }

    [GameTest]
    [TestCase("Ann", "Ann")]
    [TestCase("小坦克 7", "小坦克 7")]
    [TestCase("<color=red>Boss</color>", "Player 1")]
    [TestCase("two\nlines", "Player 1")]
    [TestCase("back\u202Ewards", "Player 1")]
    [TestCase("so long that nobody else has any room left", "Player 1")]
    [TestCase("   ", "Player 1")]
    public void Names_cannot_break_the_texts_of_others(string wanted, string name)
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        var client = battle.Join();
        // Called on the server itself, so the name arrives exactly as wanted. Markup, a line
        // break, a change of writing direction, 42 characters or mere blanks each lead to "Player
        // 1".
        PlayerEntrance.Admit(Network.Clients[0], new(true, 1, null, wanted, TankType.E1, 0, 0));
        battle.Frames(3);
        // Read at the client, so the name checked is the one that has come over the network.
        Assert.That(client.Do(static () => Scene.Find<NetTankBody>()!.nickName), Is.EqualTo(name));
    }

    [GameTest]
    [TestCase(TankType.E1, ExplosionObjectType.HE, ExplosionObjectType.HE)]
    [TestCase(TankType.E1, ExplosionObjectType.UnrealBomb, ExplosionObjectType.SS, TestName = "A bomb is no shell")]
    [TestCase(TankType.E1, ExplosionObjectType.HE_AS, ExplosionObjectType.SS, TestName = "A howitzer's shell does not fit into a gun")]
    [TestCase(TankType.E5, (ExplosionObjectType)2999, ExplosionObjectType.SAS, TestName = "What does not exist fits nowhere")]
    public void A_gun_fires_what_fits_into_it(TankType tank, ExplosionObjectType wanted, ExplosionObjectType loaded)
    {
        using var battle = new TestBattle("Tests/Game_OL_8");
        battle.Join();
        // The shell goes in as a bare number, so it can be one that the enum lacks, such as 2999.
        // What takes its place depends on the tank: SS for E1, SAS for E5.
        PlayerEntrance.Admit(Network.Clients[0], new(true, 1, null, "Ann", tank, (int)wanted, 0));
        Assert.That(Scene.Find<BaseTurret>()!.ShellType, Is.EqualTo(loaded));
    }

    /// <summary>Two thirds of a second there and back, every third packet lost, and now and then nothing for three seconds.</summary>
    [GameTest]
    public void A_bad_line_is_no_crime()
    {
        using var battle = new FriendsBattle(hasEnemies: false);
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (15, 0.3, 4);
        var friend = battle.Friends[0];
        for (var i = 0; i < 40 * Second; i++)
        {
            friend.Do(() =>
            {
                // The direction turns by 0.02 radians per step, so he drives a full circle in
                // about 314 steps and his place keeps changing while packets get lost.
                FriendsBattle.Own.ApplyMoveTowards(new(MathF.Cos(i * 0.02f), MathF.Sin(i * 0.02f)), 1);
                FriendsBattle.Own.Object.FindBelow<BaseTurret>()!.RequestFireAt(default);
            });
            // Holds at 9, 19, 29 and 39 seconds, which makes four silences of three seconds each.
            // Meanwhile the network and this thread go on, but the friend gets no orders.
            if (i % (10 * Second) == 9 * Second)
                for (var silent = 0; silent < 3 * Second; silent++)
                {
                    battle.Net.Step();
                    Frames();
                }
            battle.Frames();
        }
        // No more orders are given, so late packets can arrive and both sides can settle before
        // their places are compared.
        battle.Frames(3 * Second);
        Assert.That(Vector3.Distance(friend.Do(static () => FriendsBattle.Own.Object.Position), FriendsBattle.OfServer(friend).Object.Position), Is.LessThan(0.1f));
    }

    static Payload Noise(int length)
    {
        var bytes = new byte[length];
        // The length is also the seed, so the same noise comes in each run and a failure can be
        // repeated.
        new Random(length).NextBytes(bytes);
        return Payload.Of(bytes);
    }

    /// <summary>The program of the cheat takes a tank for its own.</summary>
    static void AsOwner(NetTankBody tank, Action action)
    {
        // Marks only this peer's copy of the tank as its own, and only during the action. The
        // server's copy keeps its owner, against which the order can be judged.
        tank.Net.IsMine = true;
        action();
        tank.Net.IsMine = false;
    }

    /// <summary>
    /// Goes out from the peer on whose thread it is called, so the tricks must call it inside the
    /// cheat's Do.
    /// </summary>
    static void Wish(TankType tank, int shell) => Network.SendToServer(new AddTankMessage(true, 0, null, "Ann", tank, shell, 0));
}

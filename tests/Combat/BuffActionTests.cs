/*
 * Checks the buff actions on tanks: what they show, what they change, whom they reach and what the
 * driving client gets of them. `Tank` spawns a tank that can be told which kinds of buff it takes,
 * and the actions are called on it directly, as on the server. Effects are mostly read at once,
 * without a frame between; the test with a client has to run frames so that the changes can cross
 * the network.
 */
using Game.Battle;
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Cooldowns;
using Tests.Net;

namespace Tests.Combat;

public class BuffActionTests
{
    /// <summary>
    /// Pairs each action with the buff it must show, written as its name and "good" or "bad". The
    /// test reads that last word to choose a tank that refuses the buff, so it has to end the text.
    /// </summary>
    static IEnumerable<TestCaseData> Actions()
    {
        yield return Case(BuffActions.AddBlood, "BuffHealth good");
        yield return Case(BuffActions.ReduceBlood, "BuffHealth bad");
        yield return Case(BuffActions.SetInvincible, "BuffInvincible good");
        yield return Case(BuffActions.Spring, "BuffSpring bad");
        yield return Case(BuffActions.SetBumpToAllTanks, "BuffSpring bad");
        yield return Case(BuffActions.SpeedUp, "BuffSpeed good");
        yield return Case(BuffActions.SpeedDown, "BuffSpeed bad");
        yield return Case(BuffActions.Stop, "BuffSpeed bad");
        yield return Case(BuffActions.ReverseMove, "BuffReverseMove bad");
        yield return Case(BuffActions.AllReverseMove, "BuffReverseMove bad");
        yield return Case(BuffActions.ReverseFire, "BuffReverseFire bad");
        yield return Case(BuffActions.AllReverseFire, "BuffReverseFire bad");
        yield return Case(BuffActions.ApplyRotateLimit, "BuffRotateLimit bad");
        yield return Case(BuffActions.ApplyFireLimit, "BuffFireLimit bad");

        // The method's name tells the cases apart in the test list.
        static TestCaseData Case(Action<NetTankBody> action, string shown) => new TestCaseData(action, shown).SetArgDisplayNames(action.Method.Name);
    }

    [GameTest]
    [TestCaseSource(nameof(Actions))]
    public void Each_shows_one_buff_on_tanks_that_take_it(Action<NetTankBody> action, string shown)
    {
        using var battle = new TestBattle();
        // The second tank takes just the opposite kind: for a good buff it is one that accepts
        // only negative ones.
        var (tank, other) = (Tank(), Tank(shown.EndsWith("good") ? BuffLimitType.OnlyNegative : BuffLimitType.OnlyPositive));
        action(tank);
        action(other);
        Assert.That(tank.buffInfoPool.Select(info => $"{info.buffName} {(info.positive ? "good" : "bad")}"), Is.EqualTo(new[] { shown }));
        Assert.That(other.buffInfoPool, Is.Empty);
    }

    [GameTest]
    public void They_do_what_they_show()
    {
        using var battle = new TestBattle();
        var (tank, values) = (Tank(), TableReader.DefaultGameConfig);
        BuffActions.ReduceBlood(tank);
        Assert.That(tank.hp, Is.EqualTo(3000 - values.buff_reduce_blood));
        BuffActions.AddBlood(tank);
        // Healing stops at 3000. The loss comes first, as a tank with full health would show no
        // gain.
        Assert.That(tank.hp, Is.EqualTo(Math.Min(3000, 3000 - values.buff_reduce_blood + values.buff_add_blood)));
        BuffActions.SetInvincible(tank);
        BuffActions.SpeedDown(tank);
        BuffActions.SpeedUp(tank);
        BuffActions.ReverseFire(tank);
        BuffActions.ApplyRotateLimit(tank);
        BuffActions.ApplyFireLimit(tank);
        BuffActions.Spring(tank);
        Assert.That((tank.invincible, tank.BuffFireLimit.EndV, tank.BuffTargetPos.EndV), Is.EqualTo((true, true, -Vector2.UnitX)));
        // The speed is 3.5 * (1 - 0.5 + 0.3): the two changes are summed before they are applied.
        // The turning limit leaves 5 percent of 90.
        Assert.That((tank.speed, tank.RotateThreshold), Is.EqualTo((2.8f, 4.5f)).Within(1e-4f));
        // No frame has run since the spring, so gravity has not changed the velocity yet.
        Assert.That(tank.RigidBody!.Velocity, Is.EqualTo(Config.SpringChanged));
    }

    [GameTest]
    public void Some_reach_all_tanks_that_take_them()
    {
        using var battle = new TestBattle();
        Place(new("game") { new NetObject(), new NetGameController() });
        var (first, second, proud, computer) = (Tank(), Tank(), Tank(BuffLimitType.OnlyPositive), Tank());
        // The computer's tank goes into the other pool, and a `TestLife` stands among the players
        // to show that the actions get past it.
        NetGameController.playersObjectPool.AddRange([first, second, proud, TestLife.Spawn()]);
        NetGameController.aiObjectPool.Add(computer);
        BuffActions.AllReverseMove(first);
        // The reversal goes to the players' pool alone, so the computer keeps its 3.5, as does the
        // tank that refuses bad buffs.
        Assert.That(new[] { first, second, proud, computer }.Select(tank => tank.speed), Is.EqualTo(new[] { -3.5f, -3.5f, 3.5f, 3.5f }));
        BuffActions.SetBumpToAllTanks(first);
        // The bump reaches the computer's tank too.
        Assert.That(new[] { first, second, proud, computer }.Select(tank => tank.RigidBody!.Velocity.Y > 10), Is.EqualTo(new[] { true, true, false, true }));
    }

    [GameTest]
    public void The_driver_feels_what_the_server_decides()
    {
        using var battle = new TestBattle();
        var client = battle.Join();
        client.Do(() => Scene.Active.Add(new SceneObject("clock") { new TimeCDController() }));
        var tank = Template.Make("Tests/PlainTank").Get<NetTankBody>();
        // From here on the client drives the tank, and the frames after it let the tank arrive
        // there before any buff is applied.
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(3);
        BuffActions.ApplyFireLimit(tank, 0.5f);
        BuffActions.ApplyRotateLimit(tank);
        BuffActions.Stop(tank);
        BuffActions.Spring(tank);
        Assert.That(tank.RigidBody!.Velocity.Z, Is.Zero, "who does not drive it does not throw it");
        battle.Frames(3);
        client.Do(() =>
        {
            var own = Scene.Find<NetTankBody>()!;
            // All four buffs are shown on the client, and the stop has brought its speed to 0.
            Assert.That((own.BuffFireLimit.EndV, own.speed, own.buffInfoPool.Count), Is.EqualTo((true, 0, 4)));
            Assert.That((own.RotateThreshold, own.RigidBody!.Velocity.Z), Is.EqualTo((4.5f, Config.SpringChanged.Z)).Within(0.5f));
        });
        battle.Frames(40);
        // The fire limit was given for half a second, which has run out by now.
        client.Do(() => Assert.That(Scene.Find<NetTankBody>()!.BuffFireLimit.EndV, Is.False));
    }

    static NetTankBody Tank(BuffLimitType takes = BuffLimitType.NoLimit)
    {
        // Starts vulnerable, so that losing health works and a later invincibility is a visible
        // change.
        var tank = new PlainTank { Takes = takes, invincible = false };
        Scene.Active.Add(new SceneObject("tank") { new NetObject(), new Body(), tank });
        Network.Spawn(tank.Object);
        return tank;
    }
}

/*
 * Checks the life of a skill order: a player's touch becomes a Place, the server allows or refuses
 * it, and the peers carry it out in the agreed frame while a cooldown starts. SkilledTank carries
 * two NotedOrders, which write to a journal what they do, so the tests compare text. Peers have
 * journals of their own, and checking one also empties it. Orders by players need
 * tankControllerTrigger to be set first.
 */
using Game.Combat;
using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Deaths;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Skills;
using Tests.Net;

namespace Tests.Combat.Skills;

public sealed class SkillTests
{
    /// <summary>However bad the line is.</summary>
    [GameTest]
    public void A_skill_happens_once_on_all_peers_in_its_frame_and_the_server_counts_its_pause()
    {
        using var battle = new TestBattle("Tests/Plain");
        var (driver, guest) = (battle.Join(), battle.Join());
        Network.SetPlayer(Network.Clients[0], Template.Make("Tests/SkillTank"));
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.5);
        battle.Frames(200);
        BaseTankController.tankControllerTrigger = true;
        Probe.Read();
        for (var i = 0; i < 8; i++)
        {
            driver.Do(() => Use(0, 7)); // he presses it until he sees something
            battle.Frames();
        }
        // The first skill's seven other presses must leave no trace: the journal holds 7 once,
        // followed by the second skill's 9.
        driver.Do(() => Use(1, 9));
        battle.Frames(10);
        foreach (var peer in new[] { driver, guest })
            peer.Do(() => AssertJournal("first 7 second 9"));
        AssertJournal("first 7 second 9");
        // The cooldown is ended on the peers as well as on the server, or the next order would
        // still be blocked somewhere.
        foreach (var peer in new[] { driver, guest })
            peer.Do(Rest);
        Rest();
        driver.Do(() => Use(0, 8));
        battle.Frames(10);
        guest.Do(() => AssertJournal("first 8"));
    }

    [GameTest]
    public void It_waits_for_its_frame_and_not_for_one_that_is_far_away()
    {
        var skill = (NotedOrders)new DrivingTank("...", type: "Tests/SkillTank").Body.Skills[0];
        // An order a thousand frames ahead is dropped and must not start the cooldown, or the
        // skill would be blocked until then.
        skill.Ask(Payload.Of(new Place()), NetFrame.CurrentFrame + 1000);
        Assert.That(skill.Cooldown.FinishedCD, "nobody can block it for good");
        var frame = NetFrame.CurrentFrame + 5;
        skill.Ask(Payload.Of(new Place(new(1, 0, 0))), frame);
        // With the present frame as N, the order is for N + 5. Five frames later the journal is
        // still empty; the sixth carries it out, when the counter stands at N + 6.
        skill.Done += () => Assert.That(NetFrame.CurrentFrame, Is.EqualTo(frame + 1));
        Frames(5);
        AssertJournal("");
        Frames(1);
        AssertJournal("first 1");
    }

    [GameTest]
    public void Who_joins_before_its_frame_does_it_with_the_others()
    {
        using var battle = new TestBattle("Tests/Plain");
        var tank = Template.Make("Tests/SkillTank");
        Network.Spawn(tank);
        battle.Frames(5);
        // Forty frames leave time for the guest to join while the order is still waiting.
        tank.Get<NetTankBody>().Skills[0].Ask(Payload.Of(new Place(new(1, 0, 0))), NetFrame.CurrentFrame + 40);
        var guest = battle.Join();
        AssertJournal("");
        battle.Frames(40);
        AssertJournal("first 1");
        guest.Do(() => AssertJournal("first 1"));
    }

    [GameTest]
    public void What_the_server_refuses_costs_nothing()
    {
        using var battle = new TestBattle("Tests/Plain");
        var driver = battle.Join();
        Network.SetPlayer(Network.Clients[0], Template.Make("Tests/SkillTank"));
        battle.Frames(10);
        BaseTankController.tankControllerTrigger = true;
        // A negative place, one that is no number, an order of another type and an empty one. They
        // go through Ask directly, past Use and Aim, as an honest client would not send them.
        foreach (var cheat in new[] { Payload.Of(new Place(new(-1, 0, 0))), Payload.Of(new Place(new(float.NaN, 0, 0))), Payload.Of(new Aimed()), default })
        {
            driver.Do(() => Scene.Find<SkilledTank>()!.Skills[0].Ask(cheat, NetFrame.CurrentFrame));
            battle.Frames(3);
        }
        driver.Do(() => Use(0, 400)); // too far away: the server brings it nearer
        battle.Frames(5);
        // That this order works at once shows that the refused ones started no cooldown. Allows
        // has cut 400 down to 100.
        AssertJournal("first 100");
        driver.Do(() => AssertJournal("first 100"));
    }

    [GameTest]
    public void A_client_has_it_only_when_an_honest_one_would_ask_for_it()
    {
        using var battle = new TestBattle("Tests/Plain");
        var client = battle.Join();
        Network.SetPlayer(Network.Clients[0], Template.Make("Tests/SkillTank"));
        battle.Frames(10);
        var tank = Scene.Find<SkilledTank>()!;
        // The cooldown is held only for this one call, so the last Ask finds it free.
        using (tank.firstSkillCD.Hold())
            Ask();
        BaseTankController.tankControllerTrigger = false;
        Ask();
        AssertJournal("");
        BaseTankController.tankControllerTrigger = true;
        Ask();
        // A single entry shows that the two earlier attempts were not merely put off.
        AssertJournal("first 7");

        void Ask()
        {
            client.Do(() => Scene.Find<SkilledTank>()!.Skills[0].Show(new(7, 0)));
            battle.Frames(5);
        }
    }

    [GameTest]
    public void A_wreck_has_none_and_what_it_had_begun_is_over()
    {
        using var battle = new TestBattle("Tests/Plain");
        var tank = Template.Make("Tests/SkillTank");
        Network.Spawn(tank);
        battle.Frames(5);
        var body = tank.Get<SkilledTank>();
        body.ActivateFirstSkill(new(1, 0));
        battle.Frames(5);
        AssertJournal("first 1");
        Assert.That(body.canMove, Is.False, "it takes a while");
        // Only five frames of the one-second hold have passed, so the tank dies in the middle of
        // its skill.
        body.SerApplyDead(DeadType.DamageDead);
        body.ActivateSecondSkill(new(2, 0));
        battle.Frames(100);
        // Stand has released the tank, and the second skill, ordered after death, has written
        // nothing.
        AssertJournal("let go");
        Assert.That(body.canMove);
    }

    [GameTest, TestCase(0, 1), TestCase(25, 0)]
    public void Its_pause_becomes_shorter_by_level(int level, float share)
    {
        var tank = Template.Make("Tests/SkillTank").Get<SkilledTank>();
        var row = TableReader.TankPropertiesTable[(int)tank.tankType];
        Assert.That(tank.firstSkillCD.totalCDTime, Is.EqualTo(row.skill1_max_cd), "as for the computer, which has no levels");
        tank.SetSkill1Property(level);
        // A share of 1 is the longest pause, at level 0; a share of 0 is the shortest, at level
        // 25.
        Assert.That(tank.firstSkillCD.totalCDTime, Is.EqualTo(float.Lerp(row.skill1_cd, row.skill1_max_cd, share)).Within(0.001f));
        Assert.That(row.skill1_cd, Is.LessThan(row.skill1_max_cd));
    }

    [GameTest]
    public void A_tank_stands_still_until_all_have_let_go()
    {
        var tank = new PlainTank();
        var (one, two) = (tank.HoldStill(), tank.HoldStill());
        one.Dispose();
        // Letting go twice counts once: the second holder must still keep the tank still.
        one.Dispose();
        Assert.That(tank.canMove, Is.False);
        two.Dispose();
        Assert.That(tank.canMove);
    }

    static void Rest() => Scene.Find<SkilledTank>()!.firstSkillCD.FinishCDImmediately();

    /// <summary>
    /// The touch's X travels through Aim into the order, so the number given here is the one in the
    /// journal.
    /// </summary>
    static void Use(int place, float x) => Scene.Find<SkilledTank>()!.Skills[place].Use(new(x, 0));
}

sealed class SkilledTank : SkillTankBody
{
    /// <summary>
    /// The type picks the row of TankPropertiesTable from which the pause test takes its expected
    /// times.
    /// </summary>
    public override TankType tankType => TankType.AegisTank;
}

/// <summary>Writes down what it does, and holds its tank for a second.</summary>
sealed class NotedOrders(string name) : Skill<Place>
{
    const float Farthest = 100;

    public event Action? Done;

    protected override Place Aim(Vector2 touch) => new(new(touch.X, 0, 0));

    /// <summary>
    /// Changes the order in place before judging it: each coordinate is capped at 100, so too far
    /// is shortened, while an X below 0 is refused.
    /// </summary>
    protected override bool Allows(ref Place order)
    {
        order = new(Vector3.Min(order.at, new(Farthest)));
        return order.at.X >= 0;
    }

    protected override void Do(in Place order)
    {
        Probe.Write($"{name} {order.at.X}");
        Done?.Invoke();
        Run(Stand());
    }

    /// <summary>
    /// Leaving the iterator, at its end or by being disposed early, runs the finally block and then
    /// releases the hold. Only a dead tank notes it, which keeps the other tests' journals free of
    /// it.
    /// </summary>
    IEnumerator<Wait> Stand()
    {
        using var still = Tank.HoldStill();
        try
        {
            yield return Wait.Seconds(1);
        }
        finally
        {
            if (Tank.hp == 0)
                Probe.Write("let go");
        }
    }
}

[Resource("Tests/SkillTank")]
sealed class SkillTankTemplate : Template
{
    /// <summary>
    /// The order of the two NotedOrders matters: the tests reach "first" as Skills[0] and "second"
    /// as Skills[1].
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new NetObject(), new Body { HasGravity = false }, new SkilledTank(), new NotedOrders("first"), new NotedOrders("second"), new TimeCDController(), new DeadController(),
    };
}

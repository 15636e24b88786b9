/*
 * Checks when a skill is carried out, by whom it is seen and how long its pause is. SkilledTank
 * sends the x of a touch as one byte and writes it to the journal of the peer that executes the
 * skill. AssertJournal compares what has been written and empties the journal, so each check sees
 * only what came after the last one.
 */
using Game.Combat.Cooldowns;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Skills;
using Tests.Net;

namespace Tests.Combat;

public sealed class TankSkillTests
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
        // Empties the server's journal before the part that counts.
        Probe.Read();
        // Eight presses in eight frames must give a single "first 7"; the others fall into the
        // pause.
        for (var i = 0; i < 8; i++)
        {
            driver.Do(() => Scene.Find<SkilledTank>()!.ActivateFirstSkill(new(7, 0))); // he presses it until he sees something
            battle.Frames();
        }
        driver.Do(() => Scene.Find<SkilledTank>()!.ActivateSecondSkill(new(9, 0)));
        battle.Frames(10);
        foreach (var peer in new[] { driver, guest })
            peer.Do(() => AssertJournal("first 7 second 9"));
        AssertJournal("first 7 second 9");
        // Waits 60 frames for the pause to pass, after which the first skill must work again.
        battle.Frames(60);
        driver.Do(() => Scene.Find<SkilledTank>()!.ActivateFirstSkill(new(8, 0)));
        battle.Frames(10);
        guest.Do(() => AssertJournal("first 8"));
    }

    [GameTest]
    public void It_waits_for_its_frame_and_not_for_one_that_is_far_away()
    {
        var tank = (SkilledTank)new DrivingTank("...", type: "Tests/SkillTank").Body;
        // A request 1000 frames ahead must be dropped without starting the pause.
        tank.SerCreateFirstSkillCmd(default, NetFrame.CurrentFrame + 1000);
        Assert.That(tank.firstSkillCD.FinishedCD, "nobody can block it for good");
        var frame = NetFrame.CurrentFrame + 5;
        tank.SerCreateFirstSkillCmd(Payload.Of([1]), frame);
        // When the skill for frame N runs, the counter already stands at N + 1. That is why five
        // frames leave the journal empty and the sixth fills it.
        tank.Done += () => Assert.That(NetFrame.CurrentFrame, Is.EqualTo(frame + 1));
        Frames(5);
        AssertJournal("");
        Frames(1);
        AssertJournal("first 1");
        tank.SerApplyDead(DeadType.DamageDead);
        tank.SerCreateSecondSkillCmd(Payload.Of([2]), NetFrame.CurrentFrame);
        Frames(5);
        AssertJournal(""); // a wreck has no skills
    }

    [GameTest]
    public void A_client_has_it_only_when_an_honest_one_would_ask_for_it()
    {
        using var battle = new TestBattle("Tests/Plain");
        var client = battle.Join();
        Network.SetPlayer(Network.Clients[0], Template.Make("Tests/SkillTank"));
        battle.Frames(10);
        var tank = Scene.Find<SkilledTank>()!;
        // This is the server's copy. The client asks all the same, first while the pause is
        // switched off and then while the battle does not run, and neither may leave a trace on
        // the server.
        tank.firstSkillCD.Enable = false;
        Ask();
        tank.firstSkillCD.Enable = true;
        BaseTankController.tankControllerTrigger = false;
        Ask();
        AssertJournal("");
        BaseTankController.tankControllerTrigger = true;
        Ask();
        AssertJournal("first 7");

        void Ask()
        {
            client.Do(() => Scene.Find<SkilledTank>()!.ShowFirstSkill(new(7, 0)));
            battle.Frames(5);
        }
    }

    [GameTest, TestCase(0, 1), TestCase(25, 0)]
    public void Its_pause_becomes_shorter_by_level(int level, float share)
    {
        var tank = new SkilledTank();
        tank.SetSkill1Property(level);
        var row = TableReader.TankPropertiesTable[(int)tank.tankType];
        // skill1_max_cd is the pause at level 0 and the longer one; level 25 brings it down to
        // skill1_cd.
        Assert.That(tank.firstSkillCD.totalCDTime, Is.EqualTo(float.Lerp(row.skill1_cd, row.skill1_max_cd, share)).Within(0.001f));
        Assert.That(row.skill1_cd, Is.LessThan(row.skill1_max_cd));
    }
}

/// <summary>Writes down what it does.</summary>
sealed class SkilledTank : SkillTankBody
{
    /// <summary>
    /// Raised after the first skill has been written down, so that a test can look at the frame in
    /// which it ran.
    /// </summary>
    public event Action? Done;

    public override TankType tankType => TankType.AegisTank;

    public override void SetSkill1Property(int level) => SetSkill1CDByLevel(level);

    /// <summary>
    /// The cast drops the fraction and y is not sent, so tests use small whole numbers for x.
    /// </summary>
    protected override void InterActivateFirstSkill(Vector2 touchPos) => CmdCreateFirstSkillCmdWrapper(Payload.Of([(byte)touchPos.X]), NetFrame.CurrentFrame);
    protected override void InterActivateSecondSkill(Vector2 touchPos) => CmdCreateSecondSkillCmdWrapper(Payload.Of([(byte)touchPos.X]), NetFrame.CurrentFrame);

    protected override void ExecuteFirstSkillCommand(Payload fCmdBytes)
    {
        Probe.Write($"first {fCmdBytes.Bytes[0]}");
        Done?.Invoke();
    }

    protected override void ExecuteSecondSkillCommand(Payload sCmdBytes) => Probe.Write($"second {sCmdBytes.Bytes[0]}");
}

[Resource("Tests/SkillTank")]
sealed class SkillTankTemplate : Template
{
    /// <summary>
    /// Without gravity the tank needs no ground and stays in place.
    /// </summary>
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new Body { HasGravity = false }, new SkilledTank(), new TimeCDController() };
}

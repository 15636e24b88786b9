/*
 * Follows shots, aim and commands between a server and the clients that join it. Put spawns a tank
 * on the server, Network.SetPlayer hands it to a client, and some frames must pass before that
 * client can use it. Peer.Do runs code as that peer, so Tank, Turret and Probe then mean its own
 * copies, while outside Do they mean the server's. NotedTurret and NoteLaunches write what happens
 * into the journals, which the tests compare between peers.
 */
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Combat.Turrets;
using Tests.Net;

namespace Tests.Combat.Turrets;

public class FireTests
{
    /// <summary>
    /// Ten metres before a tank at the origin, nearly level with its gun, which sits at 0.4 + 0.15
    /// = 0.55.
    /// </summary>
    static readonly Vector3 Ahead = new(0, 0.5f, 10);

    /// <summary>
    /// The delay counts frames on the way in one direction; wait is how long the battle runs before
    /// the shot, on top of the delay.
    /// </summary>
    [GameTest]
    [TestCase(false, 0)]
    [TestCase(false, 3, 110)]
    [TestCase(false, 6)]
    [TestCase(true, 0)]
    public void One_shot_is_the_same_on_every_peer_and_the_server_does_the_damage(bool isHost, int delay, int wait = 20)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel", isHost);
        battle.Net.Delay = delay;
        var (driver, watcher) = (battle.Join(), battle.Join());
        var (shooter, target) = (Put(default), Put(new(4, 0, 5)));
        // The driver joined last but one. Counting from the end stays right whatever stands in the
        // list before the two.
        Network.SetPlayer(Network.Clients[^2], shooter.Object);
        battle.Frames(wait + delay);
        // Each peer has to subscribe for itself, the server too, and the journal is emptied
        // afterwards so that it holds nothing but the shot.
        foreach (var peer in new[] { driver, watcher })
            peer.Do(NoteLaunches);
        NoteLaunches();
        Probe.Read();

        driver.Do(() => Turret(0).RequestFireAt(new(4, 0.3f, 5)));
        Assert.That(driver.Do(() => Turret(0).CanFireAndFinishedCD()), Is.False, "his own gun cools down without waiting for the server");
        battle.Frames();
        // The gun is 0.55 high and the target point 0.3, hence -0.25 in the direction from one to
        // the other.
        Assert.That(driver.Do(() => Space.Angle(Turret(0).gunRoot!.Forward, new(4, -0.25f, 5))), Is.LessThan(3), "and his turret turns at once");
        // The request travels to the server and the news travels back, so the delay counts twice.
        battle.Frames(9 + 2 * delay);
        var seen = Probe.Read();
        // The back-references demand the same frame number for the flash and the launch, in
        // whichever order they were written.
        Assert.That(seen, Does.Match("fires@(\\d+).* launches@\\1|launches@(\\d+).* fires@\\2"));
        Assert.That((driver.Do(Probe.Read), watcher.Do(Probe.Read)), Is.EqualTo((seen, seen)));

        // Time for the shell to arrive. The hit takes 1000 of 3000, and Single also fails if a
        // peer has made a second shell for the same shot.
        battle.Frames(30);
        Assert.That((target.hp, shooter.hp), Is.EqualTo((2000, 3000)));
        foreach (var peer in new[] { driver, watcher })
            Assert.That(peer.Do(() => (Tank(1).hp, CommandAbleExplosionObject.commandAbleExplosionObjectsPool.Single().IsIdle)), Is.EqualTo((2000, true)));
    }

    /// <summary>On the server, at its driver's, and at somebody else's.</summary>
    [GameTest]
    public void All_see_where_a_player_aims_and_he_is_not_disturbed()
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        battle.Net.Delay = 3;
        var (driver, watcher) = (battle.Join(), battle.Join());
        var tank = Put(default);
        Network.SetPlayer(Network.Clients[^2], tank.Object);
        battle.Frames(10);
        // The aim wanders by 2 degrees a frame, which takes 46 frames. The others hear of it late,
        // so the watcher is only asked to be somewhere on the way.
        for (var angle = 0; angle <= 90; angle += 2, battle.Frames())
            driver.Do(() => Aim(angle));
        Assert.That(watcher.Do(Yaw), Is.InRange(30, 90), "it is on its way");
        for (var i = 0; i < 40; i++, battle.Frames())
            driver.Do(() => Aim(90));
        Assert.That(new[] { Yaw(), watcher.Do(Yaw) }, Is.All.EqualTo(90).Within(4));
        // The driver's own turret has to be exact, while the others may be 4 degrees off: his aim
        // coming back from the server must not pull at it.
        Assert.That(driver.Do(Yaw), Is.EqualTo(90).Within(0.01f));

        static float Yaw() => Space.Angle(Vector3.UnitZ, Turret(0).Object.Forward, Vector3.UnitY);

        static void Aim(float angle)
        {
            // The driver turns his own turret directly and tells the others the same direction;
            // without TellGaze nobody else would hear of it from here.
            Turret(0).LockDir = Vector3.Transform(Vector3.UnitZ * 10, Space.Turn(0, angle));
            Tank(0).TellGaze(Turret(0).LockDir);
        }
    }

    /// <summary>
    /// x is used for the height as well. The square of 1e-30 is 0 in a float, so such a direction
    /// has no measurable length and cannot be normalised.
    /// </summary>
    [GameTest]
    [TestCase(0, 0), TestCase(1e-30f, 1e-30f), TestCase(1e9f, 1e9f), TestCase(0, 1e9f, Description = "where it looks already")]
    public void Whoever_aims_at_nothing_breaks_no_turret(float x, float z)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var (cheat, watcher) = (battle.Join(), battle.Join());
        Network.SetPlayer(Network.Clients[^2], Put(default).Object);
        battle.Frames(10);
        cheat.Do(() => Tank(0).CmdLookTowards(new(x, x, z)));
        battle.Frames(30);
        Assert.That(new[] { Size(), watcher.Do(Size) }, Is.All.EqualTo(1).Within(0.01f));

        // A broken rotation shows here, as its forward vector is no longer 1 long or is NaN.
        static float Size() => Turret(0).Object.Forward.Length();
    }

    [GameTest]
    public void On_the_move_it_fires_from_where_it_will_be()
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var tank = Put(default);
        // Fifty frames of driving bring the tank up to the 3.5 metres a second that the last line
        // reckons with.
        for (var i = 0; i < 50; i++, battle.Frames())
            tank.ApplyMoveTowards(Vector2.UnitX, 1);
        var (before, origin) = (tank.Object.Position, new Vector3());
        // The shell is launched some frames after the order, so its origin is caught by the event
        // and not read after the call.
        CommandAbleExplosionObject.onCommandableObjectInit += shell => origin = ((BaseTankShell)shell).shellCommand.origin;
        tank.L2S_FireAt(before + new Vector3(20, 0.55f, 0), default);
        Assert.That(tank.Object.Position, Is.EqualTo(before));
        battle.Frames(3);
        // One metre of barrel and one step of driving: with steps of 0.02 seconds that is 1 +
        // 0.07.
        Assert.That(origin.X - before.X, Is.EqualTo(1 + 3.5f * Time.Step).Within(0.01f), "the barrel is a metre long");
    }

    /// <summary>
    /// The gun needs one second. Asking 0.1 early is granted, asking 0.2 early is not.
    /// </summary>
    [GameTest]
    [TestCase(0.9f, true, Description = "his clock may be a little ahead")]
    [TestCase(0.8f, false)]
    [TestCase(1.1f, true)]
    public void Nobody_fires_before_his_gun_is_loaded(float seconds, bool isFired)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var tank = Put(default);
        tank.L2S_FireAt(Ahead, default);
        // Rounded because the quotient of two floats may lie just below the whole number, and the
        // cast alone would then drop a frame.
        battle.Frames((int)MathF.Round(seconds / Time.Step));
        Probe.Read();
        tank.L2S_FireAt(Ahead, default);
        battle.Frames(3);
        Assert.That(Probe.Read().Length > 0, Is.EqualTo(isFired));
    }

    /// <summary>
    /// One shot a second falls at 0, 1 and so on to 9, which makes 10 in 9.8 seconds. If the tenth
    /// of a second granted to early orders were gained each time, shots would come every 0.9
    /// seconds and there would be 11.
    /// </summary>
    [GameTest]
    [TestCase(1, 1, false, 10)]
    [TestCase(3, 2.1f, false, 12)]
    [TestCase(3, 2, true, 7)]
    public void Whoever_always_asks_too_early_gains_nothing_in_the_long_run(int shots, float loading, bool isDrum, int expected)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var tank = Put(default);
        tank.turret!.fireCD.totalCDTime = shots == 1 ? 1 : 0.5f;
        tank.turret.fireCD.isDumMag = isDrum;
        tank.turret.fireCD.SetMagCDTimeAndCount(shots, loading);
        var count = 0;
        tank.onFireAt += _ => count++;
        // An order goes out in each frame, and onFireAt counts just those that led to a shot.
        for (var time = Time.Now + 9.8f; Time.Now < time; battle.Frames())
            tank.CmdFireAt(Ahead, default);
        Assert.That(count, Is.EqualTo(expected));
    }

    [GameTest]
    public void The_server_refuses_what_an_honest_client_would_not_ask_for()
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var client = battle.Join();
        var tank = Put(default);
        Network.SetPlayer(Network.Clients[0], tank.Object);
        battle.Frames(10);
        IDisposable hold = null!;
        // Each ban is lifted before the next one starts, so a refusal has a single cause. The buff
        // has nothing to lift it: it runs out after 0.1 seconds, which the five frames after the
        // loop wait for.
        foreach (var (forbid, allow) in new (Action, Action)[]
        {
            (() => hold = tank.turret!.fireCD.Hold(), () => hold.Dispose()),
            (() => BaseTurretController.turretControllerTrigger = false, () => BaseTurretController.turretControllerTrigger = true),
            (() => tank.SendAddFireLimitBuff(0.1f), () => { }),
        })
        {
            forbid();
            Ask(Ahead);
            Assert.That(Probe.Read(), Is.Empty);
            allow();
        }
        battle.Frames(5);
        Ask(new(1e9f, 0, 0));
        Assert.That(Probe.Read(), Is.Empty);
        // The same gun fires at once when asked properly, so the refused orders have not cost it
        // its loading time.
        Ask(Ahead);
        Assert.That(Probe.Read(), Does.StartWith("fires"));
        // 60 frames are 1.2 seconds, longer than the gun loads, so that the silence that follows
        // comes from death and not from the pause.
        battle.Frames(60);
        tank.SerApplyDead(DeadType.DrownDead);
        Ask(Ahead);
        Assert.That(Probe.Read(), Is.Empty, "a wreck is silent");

        void Ask(Vector3 target)
        {
            client.Do(() => Tank(0).CmdFireAt(target, default));
            battle.Frames(4);
        }
    }

    /// <summary>
    /// The share scales the way from tank to target, here 10 metres from z = 3: 3 - 10 = -7 and 3 +
    /// 0.5 * 10 = 8. Side and height stay as they were.
    /// </summary>
    [GameTest]
    [TestCase(-1, -7)]
    [TestCase(0.5f, 8)]
    public void Buffs_send_shots_elsewhere_but_not_higher(float share, float z)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var tank = Put(new(2, 0, 3));
        var target = new Vector3();
        tank.onFireAt += at => target = at;
        tank.BuffTargetPos.BaseV = new(share, 0);
        tank.L2S_FireAt(new(2, 0.5f, 13), default);
        Assert.That(Vector3.Distance(target, new(2, 0.5f, z)), Is.LessThan(0.001f));
    }

    [GameTest]
    public void Special_commands_run_on_every_peer_once_if_they_make_sense([Values] bool isHost)
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel", isHost);
        var client = battle.Join();
        Network.SetPlayer(Network.Clients[^1], Put(default).Object);
        battle.Frames(5);
        Probe.Read();
        client.Do(() => Send(0, 0, 1));
        AssertEverywhere("does 1:True");
        // A turret number that does not exist and a frame far ahead are both dropped; either one
        // would show in the shared check below.
        client.Do(() => Send(0, 7, 1));
        client.Do(() => Send(5000, 0, 1));
        AssertEverywhere("");
        // The command itself is valid and runs, but its payload holds NaN and TryRead refuses it,
        // hence False.
        client.Do(() => Send(0, 0, float.NaN));
        AssertEverywhere("does 1:False");

        void AssertEverywhere(string expected)
        {
            Assert.That(client.Do(Probe.Read), Is.Empty, "not before the server has agreed");
            battle.Frames(4);
            Assert.That((Probe.Read(), client.Do(Probe.Read)), Is.EqualTo((expected, expected)));
        }

        static void Send(int later, int turret, float number) =>
            Tank(0).L2S_TurretSpecialCommand(NetFrame.CurrentFrame + later, turret, 1, Payload.Of(new ShellCommand(1, new(number), default)));
    }

    [GameTest]
    public void The_computer_aims_at_somebody_until_he_dies_on_every_peer()
    {
        using var battle = new TestBattle("Tests/Game_OL_Duel");
        var client = battle.Join();
        var (tank, target) = (Put(default), Put(new(5, 0, 0)));
        battle.Frames(5);
        tank.turret!.SerAILockTarget(target);
        battle.Frames(10);
        Assert.That((Yaw(), client.Do(Yaw)), Is.EqualTo((30, 30)).Within(15), "one sees it turn");
        battle.Frames(40);
        Assert.That((Yaw(), client.Do(Yaw)), Is.EqualTo((90, 90)).Within(1));
        // Both sides are told of the death by hand. If the lock outlived the target, the turret
        // would stay at 90 and not follow the next order to 180.
        target.hp = 0;
        client.Do(() => Tank(1).hp = 0);
        tank.turret.SerAIRotateTowards(-Vector3.UnitZ);
        battle.Frames(50);
        Assert.That((Yaw(), client.Do(Yaw)), Is.EqualTo((180, 180)).Within(1));

        static float Yaw() => Turret(0).Object.Degrees.Y;
    }

    static PlainTank Put(Vector3 at)
    {
        var tank = Template.Make("Tests/GunTank", at);
        Network.Spawn(tank);
        Frames(); // it settles, and knows its turret
        return tank.Get<PlainTank>();
    }

    /// <summary>
    /// Numbers follow the order in which the tanks were put. The search covers the active scene, so
    /// within Peer.Do it finds that peer's copy.
    /// </summary>
    static PlainTank Tank(int number) => Scene.Active.FindAllBelow<PlainTank>()[number];
    static BaseTurret Turret(int number) => Tank(number).turret!;

    /// <summary>
    /// The whole command goes into the text, so comparing journals compares the shells' data as
    /// well. An object that is no BaseTankShell makes the cast throw.
    /// </summary>
    static void NoteLaunches() => CommandAbleExplosionObject.onCommandableObjectInit += shell =>
        Probe.Write($"launches@{NetFrame.CurrentFrame} {((BaseTankShell)shell).shellCommand}");
}

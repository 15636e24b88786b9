/*
 * Tests the GatherTank: its gun, for which the whole tank turns, its six missiles, and the music
 * that makes shells fall when it stops. The missiles' times are given in animation frames and
 * changed into seconds with AniFrame, while the battle itself runs in steps of 0.02 s. Tests of
 * the missiles start their clock when canMove becomes false, which marks the start of the skill.
 * The gun and the music are also checked with a second peer.
 */
using Game.Combat;
using Game.Combat.Projectiles;
using Tests.Net;

namespace Tests.Tanks;

public sealed class GatherTankTests
{
    /// <summary>
    /// In seconds. 40 of these frames are 1.33 s, or about 67 frames of the battle.
    /// </summary>
    const float AniFrame = 1 / 30f;

    /// <summary>With 60 ms on the way and some packets lost, even if its player drives on elsewhere, and likes to back out.</summary>
    [GameTest]
    public void A_click_turns_it_and_then_it_fires_there([Values(0, 90, 170, -120)] int aside, [Values] bool drives)
    {
        using var battle = TankField.Begin("GatherTank", out var driver, out var tank, isDriven: true);
        var target = TankField.Put("E1", Vector3.Transform(new(0, 0, 7), Space.Turn(0, aside)), team: 2, isPlayer: false);
        battle.Frames(20);
        // Kept on the server and handed to the driver, so that he fires at the same point.
        var place = target.Center;
        driver.Do(() =>
        {
            BaseTankBody.SetTankIfOpenReverseMode(TankType.GatherTank, true);
            Scene.Find<NetTankBody>()!.turret!.PullTrigger(place);
        });
        for (var i = 0; i < 60; i++)
        {
            // The order to drive along X is given anew in each frame, so it competes with the turn
            // towards the target all the time.
            if (drives)
                driver.Do(static () => BaseCampObject.localCampObject!.Object.Get<NetTankBody>().ApplyMoveTowards(Vector2.UnitX, 1));
            battle.Frames();
        }
        Assert.That(target.hp, Is.LessThan(target.maxHp));
        // The place serves as a direction, because the tank stands at the origin. Once it drives,
        // it may look elsewhere, so only the hit counts then.
        if (!drives)
            Assert.That(Space.Angle(tank.Object.Forward, place with { Y = 0 }), Is.LessThan(2), "and it looks there");
    }

    /// <summary>Side by side, and level with the ground. They aim 100 m behind whoever is meant.</summary>
    [GameTest]
    public void Six_missiles_leave_in_pairs_and_both_of_a_pair_hit([Values(5, 12)] float distance)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, target) = (TankField.Put("GatherTank"), TankField.Put("E1", new(distance, 0, 0), team: 2, isPlayer: false));
        Play.Place(new SceneObject("camera", at: new(distance, 20, 0), turn: new(90, 0, 0)) { new Camera() });
        battle.Frames(20);
        var (launches, hits, start) = (new List<double>(), new List<int>(), 0.0);
        FlyerExplosionObject.onFlyerObjectInit += missile =>
        {
            Assert.That(missile.Object.Position.Y, Is.EqualTo(0.85f).Within(0.15f));
            // Reads start when a missile leaves, not when the handler is added. By then it holds
            // the time at which the tank stopped.
            launches.Add(Time.Now - start);
        };
        target.onGotDamageInfo += info => hits.Add(info.reduceHp);
        tank.Skills[0].SetLevel(0);
        tank.Skills[0].Use(Screen.Size / 2);
        battle.Until(() => !tank.canMove);
        start = Time.Now;
        battle.Frames(10);
        Assert.That(tank.Object.Forward.X, Is.GreaterThan(0.999f), "it turns first");
        battle.Until(() => hits.Count > 0);
        // Leaves the second missile of the pair 3 frames to arrive. The next pair starts 8
        // animation frames later, about 13 frames of the battle, so it cannot be among the hits
        // yet.
        battle.Frames(3);
        Assert.That(hits, Is.EqualTo(new[] { 450, 450 }));
        battle.Frames(60);
        // The pairs leave after 1.33, 1.6 and 1.87 s. The tolerance is two steps of the battle and
        // a little more.
        Assert.That(launches, Is.EqualTo(new[] { 40, 40, 48, 48, 56, 56 }.Select(static frame => frame * AniFrame)).Within(0.041f));
        Assert.That(tank.hp, Is.EqualTo(tank.maxHp));
    }

    [GameTest]
    public void It_stands_still_while_its_drawers_are_open()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("GatherTank");
        Play.Place(new SceneObject("camera", at: new(0, 20, 9), turn: new(90, 0, 0)) { new Camera() });
        battle.Frames(20);
        tank.Skills[0].Use(Screen.Size / 2);
        battle.Until(() => !tank.canMove);
        var start = Time.Now;
        battle.Until(() => tank.canMove);
        // 104 animation frames are 3.47 s, well after the last pair has left at 56.
        Assert.That(Time.Now - start, Is.EqualTo(104 * AniFrame).Within(0.041f));
    }

    /// <summary>Those of its friends, too. On all peers, with 60 ms on the way.</summary>
    [GameTest]
    public void When_the_music_stops_every_shell_in_the_air_falls()
    {
        using var battle = TankField.Begin("GatherTank", out var guest, out var tank);
        NetTankBody[] others = [TankField.Put("E1", new(-30, 0, 8)), TankField.Put("E1", new(-30, 0, -8), team: 2)];
        battle.Frames(20);
        tank.Skills[1].Use(default);
        battle.Frames(20);
        Fire();
        battle.Frames(18);
        // 38 frames after the order the shells still fly; 8 frames later they must have stopped on
        // the guest's side too, with the delay included.
        Assert.That(Speeds(), Is.EqualTo(new[] { 12f, 12f }).Within(0.1f), "it still plays");
        battle.Frames(8);
        Assert.That((Speeds(), guest.Do(Speeds)), Is.EqualTo((new[] { 0f, 0f }, new[] { 0f, 0f })));
        battle.Frames(40);
        Assert.That((Speeds(), guest.Do(Speeds)), Is.EqualTo((Array.Empty<float>(), Array.Empty<float>())), "they lie on the ground");
        Fire();
        battle.Frames(20);
        Assert.That(Speeds(), Is.EqualTo(new[] { 12f, 12f }).Within(0.1f), "what is fired later does not care");

        void Fire()
        {
            foreach (var other in others)
            {
                // Fire is called twice, and the second time the guns might still be loading.
                other.turret!.fireCD.FinishCDImmediately();
                other.turret.RequestFireAt(other.Center + new Vector3(60, 0, 0));
            }
        }

        // Leaves out the vertical part, so a shell that drops straight down has speed 0. Those
        // that have exploded are skipped, hence the empty arrays once all have landed.
        static float[] Speeds() => [.. from shell in FlyerExplosionObject.IShellPool where !shell.Exploded select MathF.Round((shell.MyRigidBody!.Velocity with { Y = 0 }).Length(), 1)];
    }
}

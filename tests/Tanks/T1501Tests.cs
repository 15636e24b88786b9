/*
 * Tests of the T1501, whose skill stretches its neck and then throws a ball, and whose head
 * follows the tank in pecks. Most start a battle, stretch the neck through Stretch or directly on
 * the server, and collect thrown balls in the list from NoteBalls, which has to be asked for
 * before the throw. Own and Head look in the scene of whoever runs the code, so the same
 * expression inside and outside Do compares a client with the server. A few tests need no battle
 * and check a calculation or a buffer alone.
 */
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Bombs;
using Game.Combat.Damages;
using Game.Combat.Driving;
using Game.Combat.Projectiles;
using Game.Combat.Strips;
using Game.Tanks.T1501;
using Tests.Net;

namespace Tests.Tanks;

public sealed class T1501Tests
{
    /// <summary>
    /// Beak is the component chosen in the tests of pecking; Second is the number of frames in one
    /// second.
    /// </summary>
    const int Beak = 1501001, Second = 50;

    /// <summary>
    /// Looked up anew at each use: within driver.Do it is the driver's copy, outside it the
    /// server's. It must not be used once the tank may be gone.
    /// </summary>
    static T1501Tank Own => Scene.Find<T1501Tank>()!;
    static T1501Turret Head => (T1501Turret)Own.turret!;

    /// <summary>60 ms on the way, and every twentieth packet lost. Seconds after which its driver clicks, if he does; metres per second of the ball, and seconds until it is thrown.</summary>
    [GameTest, TestCase(1f, 5, 1), TestCase(2.5f, 12.5f, 2.5f), TestCase(null, 20, 4)]
    public void The_longer_its_neck_is_stretched_the_faster_flies_the_ball(float? click, float speed, float seconds)
    {
        using var battle = TankField.Begin("T1501", out var driver, out var tank, isDriven: true);
        var balls = NoteBalls();
        Stretch(battle, driver);
        var start = Time.Now;
        // The limit of 6 seconds makes a ball that never comes end in a failed test instead of an
        // endless loop. A click at 2.5 s falls on frame 125.
        for (var frame = 0; balls.Count == 0 && frame < 6 * Second; frame++, battle.Frames())
        {
            // He steers backwards all the time, yet the speed comes from the time alone: 5 m/s for
            // each second, so 1 s gives 5, 2.5 s give 12.5, and with no click the ball goes by
            // itself after 4 s with 20.
            driver.Do(static () => Own.ApplyMoveTowards(-Vector2.UnitY, 1));
            if (click is { } at && frame == (int)(at * Second))
                driver.Do(static () => Own.turret!.PullTrigger(default));
        }
        Assert.That(balls[0].MyRigidBody!.Velocity.Length(), Is.EqualTo(speed).Within(0.4f));
        Assert.That(balls[0].MyRigidBody!.Velocity.Z, Is.Positive, "back over the tank, past the head");
        Assert.That(balls[0].damage.damage, Is.EqualTo(1800));
        // Between the click, or the end of the 4 seconds, and the ball lie another 0.43 s. The
        // wide tolerance leaves room for the way over the net and for lost packets.
        Assert.That(Time.Now - start, Is.EqualTo(seconds + 0.43).Within(0.2));
        battle.Frames(Second);
        // A second after the throw tank and gun must be free again on both sides, or its driver
        // would be stuck with a tank that the server lets go.
        Assert.That((Own.canMove, Own.turret!.fireCD.Enable, driver.Do(static () => Own.canMove && Own.turret!.fireCD.Enable)), Is.EqualTo((true, true, true)));
    }

    [GameTest]
    public void A_ball_that_goes_off_beside_its_tank_only_hurts_others()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (tank, enemy) = (TankField.Put("T1501"), TankField.Put("E1", new(3, 0, 0), team: 2, isPlayer: false));
        battle.Frames(10);
        var balls = NoteBalls();
        Own.ActivateFirstSkill(default);
        battle.Frames(15);
        tank.turret!.PullTrigger(default);
        battle.Until(() => balls.Count > 0);
        // The ball is put halfway between the tank at x = 0 and the enemy at x = 3 and set off by
        // hand, so distance cannot be what spares the tank.
        balls[0].Object.Position = new(1.5f, 0.5f, 0);
        balls[0].Detonate();
        battle.Frames(5);
        Assert.That((tank.hp == tank.maxHp, enemy.hp < enemy.maxHp), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void If_its_driver_is_not_heard_of_any_more_the_server_throws_after_5_seconds()
    {
        using var battle = TankField.Begin("T1501", out var driver, out var tank, isDriven: true);
        var balls = NoteBalls();
        Stretch(battle, driver);
        driver.Do(static () => Scene.Find<Sling>()!.IsEnabled = false); // it asks for nothing
        var start = Time.Now;
        battle.Until(() => balls.Count > 0);
        // 5 seconds of waiting and the usual 0.43 s up to the throw. The strength is the 20 m/s of
        // a fully stretched neck, as it stops growing after 4 seconds.
        Assert.That((Time.Now - start, balls[0].MyRigidBody!.Velocity.Length()), Is.EqualTo((5.43, 20f)).Within(0.2));
    }

    [GameTest]
    public void No_driver_throws_harder_than_he_has_stretched_or_from_elsewhere_or_past_the_head()
    {
        using var battle = TankField.Begin("T1501", out var driver, out var tank, isDriven: true);
        var balls = NoteBalls();
        // The neck is not stretched yet, so this order must give no ball. If it did, the wait
        // below would end at once with the wrong ball and the count at the end would be 2.
        driver.Do(static () => Scene.Find<Sling>()!.CmdFireBasketBall(new(0, 2, 0), new(0, 0, 20)));
        Stretch(battle, driver);
        battle.Frames(Second);
        // After one second he asks for 500 m/s from 30 m away. The server has to keep to what it
        // knows itself: the strength of one second and a start near the tank.
        driver.Do(static () => Scene.Find<Sling>()!.CmdFireBasketBall(new(30, 2, 0), new(500, 0, 0)));
        battle.Until(() => balls.Count > 0);
        // This vector is about 5 m/s long (the root of 1.7² + 4.7²), just what one second of
        // stretching gives. The comparer allows an error of 0.6 in the whole vector, not in each
        // part.
        Assert.That(balls[0].MyRigidBody!.Velocity, Is.EqualTo(new Vector3(-1.7f, 4.7f, 0)).Using<Vector3>(static (a, b) => Vector3.Distance(a, b) < 0.6f));
        Assert.That(Vector3.Distance(balls[0].LaunchPosition, tank.Object.Position), Is.LessThan(2.1f));
        battle.Frames(2 * Second);
        Assert.That(balls, Has.Count.EqualTo(1));
    }

    /// <summary>For which it drives away.</summary>
    [GameTest, TestCase(1), TestCase(2.5f)]
    public void Its_driver_sees_where_the_ball_comes_down(float seconds)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // No client joins here, so the test itself makes this tank the local one.
        BaseCampObject.localCampObject = TankField.Put("T1501");
        battle.Frames(10);
        var balls = NoteBalls();
        Own.ActivateFirstSkill(default);
        // A slanted stick of full length (0.6² + 0.8² = 1), so the mark has to be right to the
        // side as well as along the tank.
        for (var i = 0; i < seconds * Second; i++, battle.Frames())
            Own.ApplyMoveTowards(new(-0.6f, -0.8f), 1);
        battle.Frames();
        // Single also demands that exactly one mark is shown. Its place is kept before the throw,
        // since the mark is gone by the time the ball lands.
        var mark = Scene.FindAll<MarkController>().Single(static mark => mark.render.IsActive).Object.Position;
        Own.turret!.PullTrigger(default);
        battle.Until(() => balls.Count > 0 && balls[0].HasBounced);
        Assert.That(Vector3.Distance(balls[0].Object.Position, mark), Is.LessThan(1));
        Assert.That(Scene.FindAll<MarkController>().Exists(static mark => mark.render.IsActive), Is.False);
    }

    [GameTest]
    public void Its_head_pecks_after_it_every_metre_and_a_half_and_all_see_the_same()
    {
        using var battle = TankField.Begin("T1501", out var driver, out _, isDriven: true);
        var guest = battle.Join();
        var (pecks, last) = (new List<float>(), Head.StableWorldPos);
        for (var i = 0; i < 3 * Second; i++)
        {
            driver.Do(static () => Own.ApplyMoveTowards(Vector2.UnitY, 1));
            battle.Frames();
            // The head's place in the world stays exactly the same between two pecks while the
            // tank drives on, so any change is a new peck.
            if (Head.StableWorldPos != last)
                pecks.Add(Head.StableWorldPos.Z - last.Z);
            last = Head.StableWorldPos;
        }
        // At 1.5 m each, 8 or 9 pecks make 12 to 13.5 m in three seconds.
        Assert.That(pecks, Has.Count.InRange(8, 9));
        Assert.That(pecks, Is.All.EqualTo(1.5f).Within(0.12f));
        // Gives the last peck time to reach both clients; after that the places must be equal to
        // the last digit, not just near.
        battle.Frames(20);
        Assert.That((driver.Do(static () => Head.StableWorldPos), guest.Do(static () => Head.StableWorldPos)), Is.EqualTo((Head.StableWorldPos, Head.StableWorldPos)));
        Assert.That(battle.Join().Do(static () => Head.StableWorldPos), Is.EqualTo(Head.StableWorldPos), "who comes later, too");
    }

    /// <summary>What its player has chosen, and what the first peck does. Who is pushed along feels a quarter of that.</summary>
    [GameTest, TestCase(Beak, 432), TestCase(-1, 0)]
    public void A_beak_of_steel_hurts_whom_it_drives_at(int component, int loss)
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        TankField.Put("T1501", isPlayer: false, before: tree => tree.Get<NetTankBody>().tankBattleData = new() { cpntID = component });
        // Enemy and friend stand equally far to the right and left of its path, so the beak meets
        // both alike and only the team can make the difference.
        var (enemy, friend) = (TankField.Put("E1", new(0.67f, 0, 4), team: 2, isPlayer: false), TankField.Put("E1", new(-0.67f, 0, 4), isPlayer: false));
        battle.Frames(10);
        (enemy.armor, enemy.innerDefence) = (0, 1000);
        var hits = new List<int>();
        enemy.onGotDamageInfo += info => hits.Add(info.reduceHp);
        for (var i = 0; i < 3 * Second; i++, battle.Frames())
            Own.ApplyMoveTowards(Vector2.UnitY, 1);
        Assert.That(hits.Take(1), Is.All.EqualTo(loss));
        // All.EqualTo also holds for an empty list, so this line makes sure that there were hits
        // at all, or none without the beak. The first takes 432, each later one 432 / 4 = 108.
        Assert.That(hits, loss > 0 ? Has.Count.AtLeast(4) : Is.Empty);
        Assert.That(hits.Skip(1), Is.All.EqualTo(loss / 4));
        Assert.That(friend.hp, Is.EqualTo(friend.maxHp));
    }

    /// <summary>Where the head has come from, and whether that hurts who is before it.</summary>
    [GameTest, TestCase(0, 1.5f, true), TestCase(0.8f, 1, true), TestCase(1, 0.8f, false), TestCase(0, -0.5f, false), TestCase(0, 0, false)]
    public void Only_pecks_forwards_hurt(float right, float ahead, bool hurts)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var tank = TankField.Put("T1501", isPlayer: false, before: static tree => tree.Get<NetTankBody>().tankBattleData = new() { cpntID = Beak });
        var enemy = TankField.Put("E1", new(0, 0, 2.4f), team: 2, isPlayer: false);
        battle.Frames(10);
        // The check is called directly with the way of one peck. It has to go more forwards than
        // sideways: 0.8 right and 1 ahead hurts, 1 right and 0.8 ahead does not, nor does a peck
        // back or none.
        Head.peckDetector.CheckPeckDamage(new(right, 0, ahead));
        Assert.That(enemy.hp < enemy.maxHp, Is.EqualTo(hurts));
    }

    [GameTest]
    public void It_does_not_fire_out_of_walls_into_which_it_drives()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(new("wall", at: new(0, 1, 4)) { new BoxCollider { Size = new(8, 2, 0.4f) } });
        var (tank, enemy) = (TankField.Put("T1501"), TankField.Put("E1", new(0, 0, 6), team: 2, isPlayer: false));
        // In two seconds it would get well past z = 3.8, where the wall begins, so it ends up
        // pressed against it with its head foremost. The shot must not start on the enemy's side.
        for (var i = 0; i < 2 * Second; i++, battle.Frames())
            tank.ApplyMoveTowards(Vector2.UnitY, 1);
        tank.turret!.RequestFireAt(enemy.Center);
        battle.Frames(Second);
        Assert.That(enemy.hp, Is.EqualTo(enemy.maxHp));
    }

    /// <summary>Frames after the order.</summary>
    [GameTest, TestCase(60), TestCase(235)]
    public void Who_joins_while_its_neck_is_stretched_sees_that_and_the_ball_too(int frames)
    {
        using var battle = TankField.Begin("T1501", out var driver, out _, isDriven: true);
        Stretch(battle, driver);
        for (var i = 0; i < frames; i++, battle.Frames())
            driver.Do(static () => Own.ApplyMoveTowards(Vector2.UnitX, 1));
        // Read from the server, not written down, because the cases differ: 60 frames (1.2 s) are
        // amid the stretching, 235 (4.7 s) just after the ball has left at about 4.43 s.
        var isStretched = Own.IsSkillActive;
        var guest = battle.Join();
        Assert.That(guest.Do(static () => (Own.IsSkillActive, Head.StableWorldPos)), Is.EqualTo((isStretched, Head.StableWorldPos)));
        // By now the ball is thrown in both cases, but the skill is still cooling down, so the
        // guest must see the tank without a ball and with its gun free.
        battle.Frames(5 * Second);
        Assert.That(guest.Do(static () => (Own.IsSkillActive, Own.firstSkillCD.FinishedCD, Own.turret!.fireCD.Enable)), Is.EqualTo((false, false, true)));
        Assert.That(guest.Do(static () => Own.Object.Part("ball").IsActive), Is.False);
        // The cooldown lasts 16 seconds; with the 5 before, it is over for certain.
        battle.Frames(16 * Second);
        Assert.That(guest.Do(static () => (Own.firstSkillCD.FinishedCD, Own.Object.Part("ball").IsActive)), Is.EqualTo((true, true)), "there is a new one");
    }

    /// <summary>As after a lost line.</summary>
    [GameTest]
    public void Who_comes_back_with_a_stretched_neck_has_let_go_of_it_and_waits_for_a_new_ball()
    {
        using var battle = new TestBattle("Tests/Game_OL_Field");
        var tank = (T1501Tank)TankField.Put("T1501");
        battle.Frames(10);
        tank.ActivateFirstSkill(default);
        battle.Frames(Second);
        // Has to be taken while the tank still exists and its neck is stretched; it is handed to
        // the new tank below before that one is placed.
        var wear = Wear.Of(tank);
        tank.Object.Destroy();
        battle.Frames(5);
        TankField.Put("T1501", new(5, 0, 5), before: tree => tree.Get<NetTankBody>().Wear = wear);
        battle.Frames(Second);
        Assert.That((Own.IsSkillActive, Own.canMove, Own.turret!.fireCD.Enable, Own.Object.Part("ball").IsActive), Is.EqualTo((false, true, true, false)));
        // One second of a cooldown of 16, so it starts when the tank comes back, as if the ball
        // had been thrown.
        Assert.That(Own.firstSkillCD.CDPercent, Is.EqualTo(1 / 16f).Within(0.02f));
        // The new tank stands about 7 m from the old one, so a head that had kept its old place in
        // the world would fail here.
        Assert.That(Vector3.Distance(Head.StableWorldPos, Own.Object.Position), Is.LessThan(1.3f));
    }

    [GameTest]
    public void With_its_death_the_head_sinks_onto_its_neck()
    {
        using var battle = TankField.Begin("T1501", out var driver, out var tank, isDriven: true);
        // Kept before anything moves: the place is the head's rest on the tank, and head and gun
        // can be checked after the death without a search.
        var (head, gun, place) = (Head.Object, tank.turret!, Head.Object.LocalPosition);
        Stretch(battle, driver);
        battle.Frames(Second);
        Assert.That(head.Position.Y, Is.EqualTo(3).Within(0.3f));
        tank.SerApplyDead(DeadType.DamageDead);
        battle.Frames(5);
        Assert.That(Vector3.Distance(head.LocalPosition, place), Is.LessThan(0.02f));
        Assert.That((gun.fireCD.Enable, tank.canMove), Is.EqualTo((true, true)));
    }

    [GameTest]
    public void In_its_show_no_shot_gets_through_the_wall_and_the_ball_flies_over_it()
    {
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("Game_SHOW_T1501");
        Frames(5);
        CommandAbleExplosionObject.onCommandableObjectExplod += static shell => Probe.Write(shell.Object.Name);
        BaseLifeObject.onGotDamageInfoGlobal += static (info, _, _) => Probe.Write($"hit {info.isFatalDamage}");
        // Both handlers write into one journal, so the order counts too: the fatal hit has to be
        // noted before the ball's own line. A hit that does not kill would write False.
        for (var i = 0; i < 13 * Second; i++)
            Frames(1);
        AssertJournal("SS hit True BasketBallBomb");
    }

    /// <summary>A stick, and what is left of it while the neck is stretched.</summary>
    [TestCase(0.1f, 0), TestCase(0.425f, 0.25f), TestCase(-0.425f, -0.25f), TestCase(0.85f, 1)]
    public void A_little_of_the_stick_is_for_fine_steering(float stick, float share) => Assert.That(T1501Tank.Shape(stick), Is.EqualTo(share).Within(0.001f));

    [Test]
    public void Pecks_are_seen_in_the_order_of_their_frames_and_of_two_in_one_the_later()
    {
        var (buffer, seen) = (new SnapBuffer(), new List<float>());
        // The frames come out of order, and 7 comes twice. The second one replaces the first, so
        // four are kept, and Last is the place of the highest frame, 9, not of the one added last.
        foreach (var (frame, place) in new[] { (5, 50f), (9, 90), (7, 70), (3, 30), (7, 71) })
            buffer.Add(frame, new(place, 0, 0));
        Assert.That((buffer.Count, buffer.Last), Is.EqualTo((4, new Vector3(90, 0, 0))));
        // Takes whatever is due up to frame 7, oldest first: 3, 5 and 7 with the later place 71.
        // Frame 9 is not due and stays.
        while (buffer.TryTake(7, out var place))
            seen.Add(place.X);
        Assert.That((seen, buffer.Count), Is.EqualTo((new[] { 30f, 50, 71 }, 1)));
    }

    [GameTest]
    public void Its_player_sees_on_the_strip_how_hard_he_would_throw()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Place(Template.Draft("System/HealthStrips"));
        // Both stretch their necks in the same way below; only the first has a stick and so a
        // player here.
        var (own, other) = (TankField.Put("T1501", before: static tree => tree.Add(new JoyStickController())), TankField.Put("T1501", new(8, 0, 0), team: 2));
        battle.Frames(5);
        Assert.That((StripOf(own).chargeBarRoot.IsActive, StripOf(other).chargeBarRoot.IsActive), Is.EqualTo((false, false)));
        foreach (var tank in new[] { own, other })
            ((T1501Tank)tank).ActivateFirstSkill(default);
        battle.Frames(Second + 1);
        Assert.That((StripOf(own).chargeBarRoot.IsActive, StripOf(other).chargeBarRoot.IsActive), Is.EqualTo((true, false)));
        var (share, color) = (StripOf(own).chargeBarImage.FillAmount, StripOf(own).chargeBarImage.Color);
        // After 51 frames about a quarter of the 4 seconds is over (1.02 / 4 = 0.255). Red is
        // twice that share, while green is still full.
        Assert.That((share, color.R, color.G, color.B), Is.EqualTo((0.25f, 0.5f, 1f, 0f)).Within(0.03f));

        // The cast fails if the tank was given a common strip instead of its own kind.
        static HealthStrip_T1501 StripOf(BaseLifeObject tank) => (HealthStrip_T1501)Scene.FindAll<HealthStrip>().Single(strip => strip.lifeObject == tank);
    }

    /// <summary>
    /// The list goes on growing after it is returned, with each ball that is made from then on, so
    /// callers can wait on its count.
    /// </summary>
    static List<BasketBallBomb> NoteBalls()
    {
        var balls = new List<BasketBallBomb>();
        BasketBallBomb.onBasketBallInited += balls.Add;
        return balls;
    }

    /// <summary>
    /// The driver gives the order, but this waits for the server to act on it, so a time taken
    /// right after it does not include the way over the net.
    /// </summary>
    static void Stretch(TestBattle battle, Peer driver)
    {
        driver.Do(static () => Own.ActivateFirstSkill(default));
        battle.Until(static () => Own.IsSkillActive);
    }
}

/*
 * Runs a server and its joined peers in one process and checks which movement reports of a client
 * the server takes over and passes on. Tests join their peers first, then give a tank to a client,
 * let frames pass, and only then act. Code inside Do runs as that peer and sees its own copy of
 * the tank, while code outside Do sees the server's. Forged reports go out through
 * CmdAddMovementReliable and CmdSyncFrame, honest driving through ApplyMoveTowards. The assertions
 * then compare the server's tank with the copies of the driver and of a guest.
 */
using Game.Battle;
using Game.Battlefield.Scenery;
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Combat.Movement;
using Game.Data.Battles;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Combat;

/// <summary>What the server believes of a client, and what it does not.</summary>
public sealed class TankTrustTests
{
    /// <summary>
    /// Keeps the turn of a forged report valid, so that only the value under test can be the reason
    /// to refuse it.
    /// </summary>
    static readonly Quaternion Upright = Quaternion.Identity;

    /// <summary>
    /// Each case is a function of the sender's frame and not a ready element, because the frame is
    /// known only when the lie is sent. One thing is wrong in each, and the rest is kept plausible.
    /// </summary>
    static IEnumerable<TestCaseData> Lies()
    {
        static TestCaseData Case(string name, Func<int, FrameMovementElement> lie) => new TestCaseData(lie).SetArgDisplayNames(name);
        // In the good reports of these tests, kind '1' carries a SnapShootMovement and '2' a
        // PhysicMovement. Here and in the next case only the length of the load does not fit the
        // kind.
        yield return Case("too short", frame => new(frame, '1', Payload.Of(new byte[41])));
        yield return Case("too long", frame => new(frame, '2', Payload.Of(new byte[55])));
        // The load is one that kind '1' would accept, so the kind alone has to give it away.
        yield return Case("of no kind", frame => new(frame, '3', Drive(Vector3.UnitX)));
        yield return Case("a stop with a load", frame => new(frame, '0', Drive(Vector3.UnitX)));
        // NaN makes every comparison with < or > false, so a test such as "farther than the limit"
        // does not catch it.
        yield return Case("no number", frame => new(frame, '1', Drive(new(float.NaN, 0, 0))));
        // The length of (1, 1, 1, 1) is 2, while a rotation needs a quaternion of length 1.
        yield return Case("no turn", frame => new(frame, '1', Drive(Vector3.UnitX, new(1, 1, 1, 1))));
        yield return Case("another time", frame => new(frame + 10_000, '1', Drive(Vector3.UnitX)));
        yield return Case("far away", frame => new(frame, '1', Drive(new(30, 0, 0))));
        // The place itself is only 1 away. What stands out is the 50 in the third value.
        yield return Case("a long stride", frame => new(frame, '1', Payload.Of(new SnapShootMovement(Vector3.UnitX, Upright, new(50, 0, 0), 1))));
        yield return Case("in the sky", frame => new(frame, '2', Payload.Of(new PhysicMovement(new(0, 20, 0), Upright, default, default, 0))));
        yield return Case("like a bullet", frame => new(frame, '2', Payload.Of(new PhysicMovement(Vector3.UnitX, Upright, new(1000, 0, 0), default, 0))));
        // The wall reaches from z = 2.5 to 3.5, so z = 6 lies beyond it.
        yield return Case("behind the wall", frame => new(frame, '1', Drive(new(0, 0, 6))));
        // The box on the Bound layer reaches from z = -3.5 to -2.5, and z = -6 is past it.
        yield return Case("out of the map", frame => new(frame, '1', Drive(new(0, 0, -6))));
    }

    /// <summary>
    /// Sends the lie in 20 frames running, and after each one expects the tank to be at its spawn
    /// place for the server and the guest. Then the same client drives honestly, which shows that
    /// his lies have not shut him out for good.
    /// </summary>
    [GameTest, TestCaseSource(nameof(Lies))]
    public void Lies_reach_nobody(object lie)
    {
        using var battle = new TestBattle("Tests/Wall");
        var (liar, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(100);
        for (var i = 0; i < 20; i++)
        {
            // The element is made anew in each round from the current LocalFrame, so a lie about
            // something else is not refused merely for being old.
            liar.Do(() =>
            {
                var own = TankOnlineTests.Own();
                own.CmdAddMovementReliable(((Func<int, FrameMovementElement>)lie)(own.LocalFrame));
            });
            battle.Frames();
            Assert.That(tank.Object.Position.Length(), Is.LessThan(0.05f));
            // The place to fire from is fetched separately from the object's position, so it could
            // be wrong while the tank seems to stand still.
            tank.FetchLastPositionFromControList(out var ahead, out _);
            Assert.That(ahead.Length(), Is.LessThan(0.05f), "nor does it fire from elsewhere");
            Assert.That(guest.Do(() => TankOnlineTests.Own().Object.Position.Length()), Is.LessThan(0.05f));
        }
        // The frames run in the loop's increment, so each order to drive is given before the step
        // that carries it out.
        for (var i = 0; i < 50; i++, battle.Frames())
            liar.Do(() => TankOnlineTests.Own().ApplyMoveTowards(Vector2.UnitX, 1));
        battle.Frames(20);
        foreach (var place in new[] { tank.Object.Position, guest.Do(() => TankOnlineTests.Own().Object.Position) })
            Assert.That(place.X, Is.EqualTo(liar.Do(() => TankOnlineTests.Own().Object.Position.X)).Within(0.05f).And.GreaterThan(2), "once he is honest, all follow him again");
    }

    /// <summary>
    /// int.MinValue is the hard case for arithmetic: subtracting 1 from it wraps round to
    /// int.MaxValue, and Math.Abs throws on it.
    /// </summary>
    [GameTest, TestCase(int.MinValue), TestCase(100_000)]
    public void Who_counts_wrongly_keeps_time_all_the_same(int frame)
    {
        using var battle = new TestBattle("Tests/Plain");
        var (liar, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(50);
        liar.Do(() => TankOnlineTests.Own().CmdSyncFrame(frame));
        battle.Frames(5);
        Assert.That(new[] { Ahead(tank), guest.Do(() => Ahead(TankOnlineTests.Own())) }, Is.All.InRange(-10, 10));

        // The result depends on the peer that runs it, as CurrentFrame is static. For the guest's
        // copy it must therefore be called inside Do.
        static int Ahead(NetTankBody body) => body.LocalFrame - NetFrame.CurrentFrame;
    }

    /// <summary>
    /// The reported height grows by 0.05 a step and reaches 0.9 at step 18, where it stays for the
    /// rest of the 150 steps. The report gives no speed, and the middle of the tank is over flat
    /// floor, yet the server has to accept it.
    /// </summary>
    [GameTest]
    public void Who_hangs_over_an_edge_by_his_tail_is_believed()
    {
        using var battle = new TestBattle("Tests/Plain");
        var driver = battle.Join();
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(50);
        for (var i = 0; i < 150; i++, battle.Frames())
            driver.Do(() => TankOnlineTests.Own().CmdAddMovementReliable(new(TankOnlineTests.Own().LocalFrame, '2',
                Payload.Of(new PhysicMovement(new(0, Math.Min(0.9f, i * 0.05f), 0), Upright, default, default, 0)))));
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0.9f).Within(0.05f));
    }

    [GameTest]
    public void Nobody_sets_out_before_the_battle_begins()
    {
        using var battle = new TestBattle("Tests/Plain");
        var cheat = battle.Join();
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        // The flag is changed outside Do, and the client goes on giving orders to drive all the
        // same.
        BaseTankController.tankControllerTrigger = false;
        battle.Frames(10);
        Drive(150);
        Assert.That(tank.Object.Position.X, Is.LessThan(2));
        // These frames let what is left of the first drive arrive while the flag is still off.
        // Otherwise it could count towards the second one.
        battle.Frames(50);
        BaseTankController.tankControllerTrigger = true;
        battle.Frames(100);
        Drive(100);
        Assert.That(tank.Object.Position.X, Is.GreaterThan(7), "then he drives as all do");

        // Inside this test the name hides the class's own Drive, which builds a payload.
        void Drive(int steps)
        {
            for (var i = 0; i < steps; i++, battle.Frames())
                cheat.Do(() => TankOnlineTests.Own().ApplyMoveTowards(Vector2.UnitX, 1));
        }
    }

    /// <summary>
    /// Ways to lie about time, called with the liar's own tank and the step number. The index is
    /// the test's parameter, so its Range must grow along with this array.
    /// </summary>
    static readonly Action<NetTankBody, int>[] Clocks =
    [
        static (own, i) =>
        {
            // Started only once, since the coroutine then goes on by itself after each step.
            if (i == 0)
                own.Run(LieAfterEachStep(own));
        },
        static (own, _) => own.CmdSyncFrame(own.LocalFrame + 140),
        static (own, i) => own.CmdSyncFrame(own.LocalFrame + (i % 2 == 0 ? 140 : -70)),
        static (own, i) =>
        {
            // At steps 0, 100 and 200 he reports the place where he really is, but dated 140
            // frames ahead.
            if (i % 100 == 0)
                own.CmdAddMovementReliable(new(own.LocalFrame + 140, '1', Drive(own.Object.Position)));
        },
    ];

    /// <summary>
    /// The liar drives honestly and lies only about his clock. His own view of his place is
    /// compared in each step with what the server and the guest see, so a tank that seems to hang
    /// behind or run ahead by 3 fails.
    /// </summary>
    [GameTest]
    public void Nobody_hides_in_another_time([Range(0, 3)] int clock)
    {
        using var battle = new TestBattle("Tests/Plain");
        var (liar, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(50);
        for (var i = 0; i < 300; i++, battle.Frames())
        {
            var place = liar.Do(() =>
            {
                var own = TankOnlineTests.Own();
                // The lie goes first, so that the drive of the same step already falls under the
                // false clock.
                Clocks[clock](own, i);
                own.ApplyMoveTowards(Vector2.UnitX, 1);
                return own.Object.Position;
            });
            foreach (var seen in new[] { tank.Object.Position, guest.Do(() => TankOnlineTests.Own().Object.Position) })
                Assert.That(Vector3.Distance(seen, place), Is.LessThan(3), $"step {i}");
        }
    }

    [GameTest]
    public void Who_tells_where_he_will_be_in_a_while_does_not_fire_from_there_now()
    {
        using var battle = new TestBattle("Tests/Plain");
        var liar = battle.Join();
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(100);
        // The report names a place 5 away and a time 100 frames ahead. The loop below watches only
        // 80 frames, so it ends before that time has come.
        liar.Do(() => TankOnlineTests.Own().CmdAddMovementReliable(new(TankOnlineTests.Own().LocalFrame + 100, '1', Drive(new(5, 0, 0)))));
        for (var i = 0; i < 80; i++, battle.Frames())
        {
            // The fetched place is compared with where the tank is now and not with its start, so
            // the tank itself may move without failing the test.
            tank.FetchLastPositionFromControList(out var ahead, out _);
            Assert.That(Vector3.Distance(ahead, tank.Object.Position), Is.LessThan(1), $"step {i}");
        }
    }

    [GameTest]
    [TestCase(0, 0.07f, 1, Description = "straight up")]
    [TestCase(0.05f, 0.04f, 1, Description = "as if there were a ramp")]
    [TestCase(0, 0.07f, -11, Description = "while his clock runs backwards")]
    public void Nobody_flies_who_was_not_thrown(float ahead, float up, int tick)
    {
        using var battle = new TestBattle("Tests/Plain");
        var (liar, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(100);
        // Read once from the server. With a tick of 1 the reports keep pace with the battle, and
        // with -11 the last one is dated 1089 frames before the first.
        var frame = NetFrame.CurrentFrame;
        for (var i = 0; i < 100; i++, battle.Frames())
        {
            // The climb is made of small steps that add up: 0.07 a step comes to 6.93 at step 99.
            // The limit below is the height of one block.
            var place = new Vector3(0, up, ahead) * i;
            liar.Do(() => TankOnlineTests.Own().CmdAddMovementReliable(new(frame + i * tick, '2',
                Payload.Of(new PhysicMovement(place, Upright, default, default, 1)))));
            foreach (var height in new[] { tank.Object.Position.Y, guest.Do(() => TankOnlineTests.Own().Object.Position.Y) })
                Assert.That(height, Is.LessThan(BattleMap.BlockHeight), $"step {i}");
        }
    }

    /// <summary>
    /// Each report goes a little farther towards and through the wall, whose near face is at z =
    /// 2.5. The bound of 2.6 leaves 0.1 for inaccuracy.
    /// </summary>
    [GameTest]
    public void Nobody_creeps_through_a_wall([Values(0.08f, 0.5f)] float stride)
    {
        using var battle = new TestBattle("Tests/Wall");
        var liar = battle.Join();
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(150);
        for (var i = 0f; i < 6; i += stride)
        {
            liar.Do(() => TankOnlineTests.Own().CmdAddMovementReliable(new(TankOnlineTests.Own().LocalFrame, '1', Drive(new(0, 0, i)))));
            // Longer strides get more frames, so the claimed pace stays about the same: 0.08 takes
            // 1 frame, and 0.5 takes 6.
            battle.Frames(Math.Max(1, (int)(stride / 0.08f)));
            Assert.That(tank.Object.Position.Z, Is.LessThan(2.6f), $"at {i}");
        }
    }

    /// <summary>He says that he hops, and is over it in one or several steps.</summary>
    [GameTest]
    public void Nobody_hops_over_a_wall_that_no_tank_can_climb([Values(0.3f, 0.9f, 1, 1.5f)] float height, [Values(0.08f, 0.5f, 2)] float stride)
    {
        // The wall is 1 high, from z = 2.5 to 3.5, and 400 wide, so there is no way round it.
        using var battle = new TestBattle("Tests/LowWall");
        var (liar, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(150);
        for (var i = 0f; i < 6; i += stride)
        {
            // The height rises with the way, is cut off at the given one, and falls again towards
            // z = 6. With a height of 0.9 and a stride of 2 the places are z = 0, 2 and 4 at
            // heights 0, 0.9 and 0.9, so that no report lies within the wall.
            var place = new Vector3(0, Math.Clamp(Math.Min(i, 6 - i), 0, height), i);
            liar.Do(() => TankOnlineTests.Own().CmdAddMovementReliable(new(TankOnlineTests.Own().LocalFrame, '2',
                Payload.Of(new PhysicMovement(place, Upright, default, default, 1)))));
            battle.Frames(Math.Max(1, (int)(stride / 0.08f)));
            foreach (var far in new[] { tank.Object.Position.Z, guest.Do(() => TankOnlineTests.Own().Object.Position.Z) })
                Assert.That(far, Is.LessThan(2.6f), $"at {place}");
        }
    }

    [GameTest]
    public void Who_tunes_his_engine_comes_no_farther_and_is_brought_back()
    {
        using var battle = new TestBattle("Tests/Plain");
        var cheat = battle.Join();
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        (battle.Net.Delay, battle.Net.Loss) = (3, 0.05);
        battle.Frames(100);
        // Set only on the client's copy. The server's tank keeps its own value, so the two
        // disagree about how far a step goes.
        cheat.Do(() => TankOnlineTests.Own().InternalSpeedMulti = 3);
        for (var i = 0; i < 1000; i++)
        {
            cheat.Do(() => TankOnlineTests.Own().ApplyMoveTowards(Vector2.UnitY, 1));
            battle.Frames();
        }
        // The bound comes to 96: a way of 80, a tenth more, and 8 to spare.
        Assert.That(tank.Object.Position.Z, Is.LessThan(20 * 4 * 1.1f + 8));
        // He gives no more orders here, so the two places can meet only if his own tank is put
        // back to the server's.
        battle.Frames(100);
        Assert.That(Vector3.Distance(cheat.Do(() => TankOnlineTests.Own().Object.Position), tank.Object.Position), Is.LessThan(0.1f));
    }

    /// <summary>
    /// The number is the greatest speed at which the driver may see himself move, and the action is
    /// what happens to the tank on the server or to the line. The throw of (30, 30, 0) has a speed
    /// of about 42.4, hence the bound of 45.
    /// </summary>
    static IEnumerable<TestCaseData> Adventures()
    {
        static TestCaseData Case(string name, float fastest, Action<NetTankBody, TestBattle> order) => new TestCaseData(fastest, order).SetArgDisplayNames(name);
        yield return Case("a spring", 27, (tank, _) => tank.AddVelocity());
        yield return Case("a strong throw", 45, (tank, _) => tank.AddAbsoluteVelocity(new(30, 30, 0)));
        yield return Case("a blast", 30, (tank, _) => NetGameController.instance!.SerBroadcastAreaExplosionFx(tank.Object.Position - Vector3.UnitZ, 5, 20));
        yield return Case("a hole in the line", 5, (_, battle) => battle.Net.Loss = 1);
        yield return Case("a slow-down", 5, (tank, _) => tank.BuffSpeed.BaseV = 1);
    }

    /// <summary>The driver is never corrected, and in the end all agree.</summary>
    [GameTest, TestCaseSource(nameof(Adventures))]
    public void Honest_drivers_are_believed(float fastest, object order)
    {
        using var battle = new TestBattle("Tests/Plain");
        var (driver, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (5, 0.05, 1);
        battle.Frames(150);
        var last = driver.Do(() => TankOnlineTests.Own().Object.Position);
        for (var i = 0; i < 500; i++)
        {
            if (i == 100)
                ((Action<NetTankBody, TestBattle>)order)(tank, battle);
            // Ends the hole in the line after 70 steps. In the other cases the loss has this value
            // already.
            if (i == 170)
                battle.Net.Loss = 0.05;
            driver.Do(() => TankOnlineTests.Own().ApplyMoveTowards(Vector2.UnitY, 1));
            battle.Frames();
            var now = driver.Do(() => TankOnlineTests.Own().Object.Position);
            // A correction would show as a jump. Multiplied by the length of a step, the speed
            // becomes the longest way allowed between two looks.
            Assert.That(Vector3.Distance(now, last), Is.LessThan(fastest * Time.Step), $"step {i}");
            last = now;
        }
        // With delay, loss and jitter still on, the last movements need some frames to reach
        // everybody.
        battle.Frames(60);
        var end = driver.Do(() => TankOnlineTests.Own().Object.Position);
        Assert.That(Vector3.Distance(tank.Object.Position, end), Is.LessThan(0.05f));
        Assert.That(Vector3.Distance(guest.Do(() => TankOnlineTests.Own().Object.Position), end), Is.LessThan(0.05f));
    }

    /// <param name="frame">Seconds that the server needs for one. It leaves out steps then, and the driver does not.</param>
    [GameTest]
    public void Honest_drivers_are_believed_by_a_server_that_is_too_slow([Values(0.12f, 0.2f)] float frame)
    {
        using var battle = new TestBattle("Tests/Plain");
        var driver = battle.Join();
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Frames(10);
        var last = driver.Do(() => TankOnlineTests.Own().Object.Position);
        // Net, client and server are stepped by hand, because the client has to take several steps
        // for one long frame of the server.
        for (var time = 0f; time < 20; time += frame)
        {
            // Stopping at half a step instead of zero keeps a rounding rest in the float from
            // adding a step too many.
            for (var left = frame; left > Time.Step / 2; left -= Time.Step)
            {
                battle.Net.Step();
                var now = driver.Do(() =>
                {
                    TankOnlineTests.Own().ApplyMoveTowards(Vector2.UnitY, 1);
                    Application.Current.Frame();
                    return TankOnlineTests.Own().Object.Position;
                });
                // He drives towards greater z all the time, so any way back of more than 0.01
                // means that he was corrected.
                Assert.That(now.Z, Is.GreaterThan(last.Z - 0.01f), $"he is put back after {time} seconds");
                last = now;
            }
            Application.Current.Frame(frame);
        }
        Assert.That(tank.Object.Position.Z, Is.GreaterThan(last.Z - 5));
    }

    /// <summary>For a minute, while they push each other, are thrown about, and sometimes cannot be heard.</summary>
    [GameTest]
    public void Honest_drivers_are_believed_wherever_tanks_can_get([Range(1, 3)] int seed)
    {
        using var battle = new TestBattle("Tests/Rough");
        Peer[] drivers = [battle.Join(), battle.Join(), battle.Join()];
        var map = Scene.Active.Find("map")!;
        BaseTankController.tankControllerTrigger = true;
        // The tank at index i goes to client i, so tanks[i] and drivers[i] belong together. The
        // loops below rely on that order.
        NetTankBody[] tanks = [.. new[] { ("E1", 2), ("E10", 7), ("E8", 14) }.Select((type, i) =>
        {
            var tank = TankField.Put(type.Item1, map.PointToWorld(RoughTemplate.Map.PlaceOn(type.Item2, 1)));
            Network.SetPlayer(Network.Clients[i], tank.Object);
            return tank;
        })];
        (battle.Net.Delay, battle.Net.Loss, battle.Net.Jitter) = (5, 0.05, 1);
        battle.Frames(100);
        const float Jump = 0.6f;
        // The seed fixes the ways and the throws, so each case makes the same choices in each run.
        var random = new Random(seed);
        // Everything starts at zero. The ends therefore give each driver a way in step 0, and the
        // rescues keep the check below off for the first 20 steps, by which time real places have
        // been stored.
        var (ways, ends, places, onServer, rescues) = (new Vector2[3], new int[3], new Vector3[3], new Vector3[3], new int[3]);
        for (var i = 0; i < 3000; i++)
        {
            for (var j = 0; j < 3; j++)
            {
                // Picks a random direction and keeps it for 10 to 149 steps, since the upper bound
                // of Next is exclusive.
                if (i >= ends[j])
                    (ways[j], ends[j]) = (Vector2.Transform(Vector2.UnitY, Matrix3x2.CreateRotation(random.NextSingle() * MathF.Tau)), i + random.Next(10, 150));
                // The id is read from the server's tank. Inside Do it finds the driver's own copy
                // of the same object.
                var (id, way) = (tanks[j].Net.Id, ways[j]);
                var place = drivers[j].Do(() =>
                {
                    var own = Network.Find(id)!.Object.Get<NetTankBody>();
                    own.ApplyMoveTowards(way, 1);
                    return own.Object.Position;
                });
                if (Vector3.Distance(tanks[j].Object.Position, onServer[j]) > Jump) // it helps whoever lies wedged in
                    rescues[j] = i;
                // If the server itself has moved its tank by more than 0.6 in one step, the driver
                // has to follow, and a jump of his is allowed for 20 steps.
                if (i - rescues[j] > 20)
                    Assert.That(Vector3.Distance(place, places[j]), Is.LessThan(Jump), $"driver {j} is put back in step {i}");
                (places[j], onServer[j]) = (place, tanks[j].Object.Position);
            }
            if (i % 400 == 399)
                tanks[random.Next(3)].AddVelocity();
            // Nothing gets through in steps 0 to 24 and 1500 to 1524.
            battle.Net.Loss = i % 1500 < 25 ? 1 : 0.05;
            battle.Frames();
        }
    }

    [GameTest, TestCase(false), TestCase(true)]
    public void Who_cannot_drive_is_believed_if_another_tank_pushes_him_or_he_slides_on_over_ice(bool isIce)
    {
        using var battle = new TestBattle("Tests/Plain");
        var driver = battle.Join();
        if (isIce)
        {
            // Server and driver each have a floor of their own. If only one were ice, the two
            // would work out different movements.
            Freeze();
            driver.Do(Freeze);
        }
        var (tank, other) = (TankOnlineTests.Spawn(Network.Clients[0]), TankOnlineTests.Spawn(null));
        // The other tank has no client and starts behind, so that it pushes towards greater x when
        // the server drives it.
        other.Object.Position = new(-5, 0, 0);
        battle.Net.Delay = 3;
        battle.Frames(50);
        // On ice he gathers speed first. Otherwise he gets no direction and waits to be pushed.
        for (var i = 0; i < 60; i++, battle.Frames())
            driver.Do(() => TankOnlineTests.Own().ApplyMoveTowards(isIce ? Vector2.UnitX : default, 1));
        tank.BuffSpeed.AddBuff(new SpeedBuff(-1, 0, duration: 10, positive: false));
        for (var (i, last) = (0, 0f); i < 300; i++)
        {
            if (!isIce)
                other.ApplyMoveTowards(Vector2.UnitX, 1);
            battle.Frames();
            var now = driver.Do(() => TankOnlineTests.Own().Object.Position.X);
            // He may be slow or stand still, but a way back of more than 0.02 would be a
            // correction.
            Assert.That(now, Is.GreaterThan(last - 0.02f), $"step {i}");
            last = now;
        }
        Assert.That(tank.Object.Position.X, Is.GreaterThan(6));
    }

    /// <summary>Nobody gets faster by turning, nor is he put back.</summary>
    [GameTest]
    public void Who_turns_about_on_ice_is_believed()
    {
        using var battle = new TestBattle("Tests/Plain");
        var driver = battle.Join();
        Freeze();
        driver.Do(Freeze);
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        (battle.Net.Delay, battle.Net.Loss) = (5, 0.05);
        battle.Frames(100);
        for (var (i, last) = (0, tank.Object.Position); i < 1000; i++, battle.Frames())
        {
            var now = driver.Do(() =>
            {
                // The direction changes every 40 steps: along x in steps 0 to 39, along y of the
                // order in 40 to 79, and so on.
                TankOnlineTests.Own().ApplyMoveTowards(i / 40 % 2 == 0 ? Vector2.UnitX : Vector2.UnitY, 1);
                return TankOnlineTests.Own().Object.Position;
            });
            Assert.That(Vector3.Distance(now, last), Is.LessThan(6.2f * Time.Step), $"step {i}");
            last = now;
        }
        Assert.That(Vector3.Distance(driver.Do(() => TankOnlineTests.Own().Object.Position), tank.Object.Position), Is.LessThan(2));
    }

    /// <summary>Even if it is so near that he could have driven back.</summary>
    [GameTest]
    public void Who_is_put_elsewhere_stays_there_for_all([Values(5, 50)] float x)
    {
        using var battle = new TestBattle("Tests/Plain");
        var (driver, guest) = (battle.Join(), battle.Join());
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        battle.Net.Delay = 5;
        battle.Frames(100);
        for (var i = 0; i < 200; i++)
        {
            // Moved by the server alone, while the driver's reports from the old place are still
            // on their way.
            if (i == 50)
                tank.ChangePosition(new(x, 0, 5));
            driver.Do(() => TankOnlineTests.Own().ApplyMoveTowards(Vector2.UnitX, 1));
            battle.Frames();
            // The server's tank is checked from step 50 and the guest's from step 60, as the news
            // needs time on a line with a delay of 5. Null stands for "not yet".
            foreach (var place in new[] { i < 50 ? null as Vector3? : tank.Object.Position, i < 60 ? null : guest.Do(() => TankOnlineTests.Own().Object.Position) })
                if (place is { } at)
                    Assert.That(Math.Min(at.X - x, at.Z - 5), Is.GreaterThan(-0.1f), $"step {i}");
        }
        // He also has to get on from the new place, so his later reports must be accepted again.
        Assert.That(tank.Object.Position.X, Is.GreaterThan(x + 10));
    }

    /// <summary>
    /// Takes the first box collider of the running peer's scene for the floor. It therefore has to
    /// be called before any tank is spawned, and once for each peer that is to have ice.
    /// </summary>
    static void Freeze()
    {
        var floor = Scene.Find<BoxCollider>()!;
        (floor.Object.Tag, floor.Friction) = ("Smooth", 0);
    }

    /// <summary>
    /// Never ends by itself. After each step it claims a frame 1000 behind the tank's current one.
    /// </summary>
    static IEnumerator<Wait> LieAfterEachStep(NetTankBody own)
    {
        while (true)
        {
            yield return Wait.Step;
            own.CmdSyncFrame(own.LocalFrame - 1000);
        }
    }

    /// <summary>
    /// A report of kind '1' for a place, upright unless a turn is given.
    /// </summary>
    static Payload Drive(Vector3 to, Quaternion? turn = null) => Payload.Of(new SnapShootMovement(to, turn ?? Upright, default, 1));
}

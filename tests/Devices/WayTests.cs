/*
 * Checks devices that carry or throw tanks and other things: wormholes, pipes, springs, belts and
 * platforms. Most tests place a device, link it to its partner where it needs one, drive or drop
 * something onto it, and compare where it ends up. Wormholes and pipes know their partner only
 * through anotherHole, which the tests set on both ends before a tank arrives. Platforms are timed
 * by the frame number instead, so their tests first wait for the start of a round. Where a guest
 * takes part, his own view is read through Do and checked beside the server's.
 */
using Game.Battle.Peers;
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Driving;
using Game.Combat.Frames;
using Game.Devices;
using Game.Devices.Platforms;
using Game.Devices.Springs;
using Game.Devices.Wormholes;
using Game.Presentation.Audio;
using Tests.Battle;
using Tests.Combat;
using Tests.Net;
using Tests.Tanks;
using static Tests.Combat.Missiles.MissileTests;
using static Tests.Devices.PickupTests;

namespace Tests.Devices;

/// <summary>What takes tanks somewhere.</summary>
public sealed class WayTests
{
    [GameTest]
    public void A_wormhole_takes_one_there_and_back_only_if_one_drives_into_it_again()
    {
        using var battle = new TestBattle("Tests/Range");
        var (here, there) = (Put<NetWormhole>("Devices/Wormhole", default), Put<NetWormhole>("Devices/Wormhole", new(30, 0, 0)));
        (here.anotherHole, there.anotherHole) = (there, here);
        // The tank is placed right on the entrance, so it needs no driving to be taken.
        var tank = Tank(default, team: 1);
        battle.Frames(40);
        // Forty frames leave time to be sent back, so this also shows that standing on the exit is
        // not enough.
        Assert.That(tank.Object.Position.X, Is.EqualTo(30).Within(0.1f));
        // It has to leave the hole and come back to count as driving in again.
        tank.Object.Position = new(40, 0, 0);
        battle.Frames(5);
        tank.Object.Position = new(30, 0, 0);
        battle.Frames(5);
        Assert.That(tank.Object.Position.X, Is.EqualTo(0).Within(0.1f));
    }

    /// <summary>What he has sent before he hears of it comes from the entrance.</summary>
    [GameTest]
    public void A_guest_goes_through_a_wormhole_once_however_slow_his_line_is()
    {
        using var battle = new TestBattle("Tests/Plain");
        var guest = battle.Join();
        var (here, there) = (Put<NetWormhole>("Devices/Wormhole", new(0, 0, 5)), Put<NetWormhole>("Devices/Wormhole", new(30, 0, 0)));
        (here.anotherHole, there.anotherHole) = (there, here);
        // The tank belongs to the guest, while this variable holds the server's view of it.
        var tank = TankOnlineTests.Spawn(Network.Clients[0]);
        (battle.Net.Delay, battle.Net.Loss) = (5, 0.05);
        battle.Frames(50);
        // The guest drives on until he sees himself beyond x 20, so the moves he sends before he
        // hears of the jump reach the server after it. They must not carry the tank away from the
        // exit or through the hole again.
        for (var i = 0; i < 250; i++)
        {
            guest.Do(static () =>
            {
                if (TankOnlineTests.Own() is var own && own.Object.Position.X < 20)
                    own.ApplyMoveTowards(Vector2.UnitY, 1);
            });
            battle.Frames();
        }
        // Server and guest must agree that he is near x 30, so a second trip would show on either
        // side.
        foreach (var place in new[] { tank.Object.Position, guest.Do(static () => TankOnlineTests.Own().Object.Position) })
            Assert.That(place.X, Is.EqualTo(30).Within(1.5f));
    }

    /// <summary>The way by which one drove in may lead over an edge where one comes out.</summary>
    [GameTest]
    public void Who_comes_out_of_a_drain_stands_there_until_he_presses_a_key_anew()
    {
        using var battle = new FriendsBattle(isHost: true, friends: 0, hasEnemies: false);
        TankNetWorkManager.StartPlayerOnClient();
        battle.Frames(300);
        TankNetWorkManager.AskForTank(TankType.E1, null);
        battle.Frames(50);
        var tank = FriendsBattle.Own;
        var start = tank.Object.Position;
        // The entrance lies four metres from the start towards -z, where S leads, and the exit
        // eight metres the other way.
        var (here, there) = (Put<NetWormhole>("Devices/Wormhole", start - new Vector3(0, 0, 4)), Put<NetWormhole>("Devices/Wormhole", start + new Vector3(0, 0, 8)));
        (here.anotherHole, there.anotherHole) = (there, here);
        InputDevices.Press(Key.S);
        // Ends as soon as the tank is near the exit. The limit of 150 frames keeps a tank that
        // never gets there from running the test forever, and the check after it then fails.
        for (var i = 0; i < 150 && Away() > 1; i++)
            battle.Frames(1);
        // S is still held during these hundred frames, yet the tank must stay where it came out.
        battle.Frames(100);
        Assert.That(Away(), Is.LessThan(0.5f), $"{tank.Object.Position}");
        // S stays down here, so it is the new press of D that sets the tank moving.
        InputDevices.Press(Key.D);
        battle.Frames(30);
        Assert.That(tank.Object.Position.X - start.X, Is.GreaterThan(1));
        InputDevices.Release(Key.D);
        InputDevices.Release(Key.S);
        // With both keys released the tank can roll out before z is read, so that the next stretch
        // measures S alone.
        battle.Frames(30);
        var z = tank.Object.Position.Z;
        InputDevices.Press(Key.S);
        battle.Frames(30);
        Assert.That(z - tank.Object.Position.Z, Is.GreaterThan(0.5f));

        float Away() => Vector3.Distance(tank.Object.Position, there.Object.Position);
    }

    [GameTest]
    public void Who_comes_out_second_lands_beside_the_first_and_giants_drive_over_it()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var (here, there) = (Put<NetWormhole>("Devices/Wormhole", default), Put<NetWormhole>("Devices/Wormhole", new(30, 0, 0)));
        (here.anotherHole, there.anotherHole) = (there, here);
        // Stands close behind the exit: its near face is at x 32.25, and a tank set down 2.8
        // metres further along x would end at 32.8, inside it.
        Place(new("wall", at: new(32.5f, 1, 0)) { new BoxCollider { Size = new(0.5f, 2, 8) } });
        // The query runs in order while the array is filled, so a tank has its forty frames to
        // travel before the next one is made, and the exit is already taken for the second and
        // third.
        Vector3[] landed = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var tank = TankField.Put("E1");
            battle.Frames(40);
            return tank.Object.Position;
        })];
        Assert.That(landed.Select(static place => Vector3.Distance(place, new(30, 0, 0))), Is.EqualTo(new[] { 0, 2.8f, 2.8f }).Within(0.3f));
        // Both are 2.8 metres from the exit, so their distance from each other has to be checked
        // separately, or they could share one place.
        Assert.That(Vector3.Distance(landed[1], landed[2]), Is.GreaterThan(2.5f));
        Assert.That(landed.Max(static place => place.X), Is.LessThan(31.5f), "nobody lands in the wall");
        // The giant stands almost on the entrance for two seconds and must not be moved.
        var giant = TankField.Put("E100", new(0.6f, 0, 0));
        battle.Frames(100);
        Assert.That(giant.Object.Position.X, Is.EqualTo(0.6f).Within(0.1f));
    }

    /// <summary>As slow as a tank can be: iced and in siege. It drives from one side to the other, or away from where it has been spat out.</summary>
    [GameTest, TestCaseSource(nameof(Paths))]
    public void No_device_holds_the_slowest_tank(string path)
    {
        const float Beside = 2.6f;
        using var battle = new TestBattle("Tests/Game_SA_Field");
        // Two of the same kind, thirty metres apart, so that devices which need a partner have
        // one.
        SceneObject[] devices = [Template.Make(path), Template.Make(path, at: new(30, 0, 0))];
        foreach (var device in devices)
            if (device.Find<NetObject>() != null)
                Network.Spawn(device);
        // Copies the list before linking, so that Meet may alter the components without disturbing
        // the loop. A device gets the other one of the two as its partner.
        foreach (var twin in devices.SelectMany(static one => one.Components.ToArray().OfType<ITwin>()).ToArray())
            twin.Meet(1, devices.Single(one => one != ((Component)twin).Object));
        var tank = TankField.Put("T80", new(0, 0, -Beside));
        battle.Frames(20);
        (tank.hp, tank.InternalSpeedMulti) = (100000, 0.2f);
        tank.BuffSpeed.AddBuff(new SpeedBuff(-0.5f, 0, 100, positive: false));
        // Ends once the tank has been within 1.6 metres of a device and is then more than 2.6
        // away, or after forty seconds. hasCome stays true once set; without it the tank's
        // starting distance could pass for having got away.
        for (var (i, hasCome) = (0, false); i < 40 * Second && !(hasCome && Distance() > Beside); i++, battle.Frames())
        {
            hasCome |= Distance() < 1.6f;
            tank.ApplyMoveTowards(Vector2.UnitY, 1);
        }
        Assert.That(Distance(), Is.GreaterThan(Beside), $"{tank.Object.Position}");

        // Measures to the nearer of the two devices, so a tank sent to the other one has to get
        // clear of that one too.
        float Distance() => devices.Min(device => Vector3.Distance(device.Position, tank.Object.Position));
    }

    /// <summary>All devices, and the drains that arenas make of them.</summary>
    static IEnumerable<string> Paths() =>
        from type in typeof(NetWormhole).Assembly.GetTypes()
        from resource in type.GetCustomAttributes(typeof(ResourceAttribute), false).Cast<ResourceAttribute>()
        where type.Namespace!.StartsWith("Game.Devices") && resource.Path.StartsWith("Devices/") || typeof(WormholeTemplate).IsAssignableFrom(type)
        from path in Activator.CreateInstance(type) is ITemplateTable table ? table.Recipes.Select(row => $"{resource.Path}/{row.Name}") : [resource.Path]
        select path;

    [GameTest]
    public void A_pipe_swallows_who_drives_into_it_and_spits_him_out_ahead_of_the_other_one()
    {
        using var battle = new TestBattle("Tests/Range");
        var (here, there) = (Put<NetPipe>("Devices/Pipe", default), Put<NetPipe>("Devices/Pipe", new(30, 0, 0)));
        (here.anotherHole, there.anotherHole) = (there, here);
        // The far pipe is turned to face along x, so the expected speed of 8 along x comes from
        // the exit's direction and not from the tank's.
        there.Object.Rotation = Space.Turn(0, 90);
        var tank = Tank(new(0, 0, -1), team: 1);
        tank.Object.Rotation = Space.Turn(0, 90);
        battle.Frames(5);
        Assert.That(tank.Object.Position.X, Is.EqualTo(0).Within(0.5f), "he only drives past");
        // Only the tank's heading changes between the two stretches. Turned across the pipe it
        // stays near x 0, and turned towards its mouth it is swallowed.
        tank.Object.Rotation = Space.Turn(0, 180);
        battle.Frames(5);
        Assert.That(tank.Object.Position.X, Is.GreaterThan(30));
        // Compares by distance between the vectors, so the 2.5 covers the errors of the three axes
        // together.
        Assert.That(tank.RigidBody!.Velocity, Is.EqualTo(new Vector3(8, 14, 0)).Using<Vector3>((a, b) => Vector3.Distance(a, b) < 2.5f));
    }

    [GameTest]
    [TestCase("Devices/Spring/Way", 0, 1, TestName = "A spring with arrows throws to where they point")]
    [TestCase("Devices/Spring/On", -1, 0, TestName = "A spring without arrows throws on, as one drives")]
    [TestCase("Devices/Spring/Ahead", 0, 1, TestName = "A spring may throw to where one looks")]
    [TestCase("Devices/Spring/Up", 0, 0, TestName = "A spring may throw straight up")]
    public void Springs(string path, int x, int z)
    {
        using var battle = new TestBattle("Tests/Range");
        var spring = Put<NetSpringBox>(path, default);
        var tank = Tank(new(2.5f, 0, 0), team: 1);
        // The tank slides towards -x, so a spring that throws on as one drives must give x -7,
        // while one with arrows gives z 7 however the tank came.
        tank.RigidBody!.Velocity = new(-6, 0, 0);
        battle.Until(() => tank.RigidBody.Velocity.Y > 1);
        // The lift is taken from the settings, whereas the 7 along the ground is written here, so
        // changing the throw's width means changing this test.
        var up = Config.SpringChanged.Y;
        Assert.That(tank.RigidBody.Velocity, Is.EqualTo(new Vector3(x * 7, up, z * 7)).Using<Vector3>((a, b) => Vector3.Distance(a, b) < 1.5f), $"{spring}");
    }

    /// <summary>The ground ends 100 m from the middle.</summary>
    [GameTest]
    public void A_spring_shows_the_player_where_he_will_come_down([Values(0, 97)] float east)
    {
        using var battle = TankField.Begin("E1", out _, out var tank);
        BaseCampObject.localCampObject = tank;
        // The tank starts six metres before the spring and faces it, so it drives straight onto
        // it.
        var spring = Put<NetSpringBox>("Devices/Spring/On", new(east, 0, 0));
        (tank.Object.Position, tank.Object.Rotation) = (new(east - 6, 0, 0), Space.Turn(0, 90));
        var mark = Vector3.Zero;
        battle.Until(() =>
        {
            tank.ApplyMoveTowards(Vector2.UnitX, 1);
            // Keeps the last mark that was visible. If none is ever shown, mark stays at zero.
            if (spring.Object.FindBelow<MarkController>() is { render.IsActive: true } shown)
                mark = shown.Object.Position;
            return tank.Object.Position.Y > 1;
        });
        battle.Until(() => tank.Object.Position.Y < 0.5f);
        // From 97 the throw leads past the end of the ground at 100, so no mark may appear and
        // zero is expected. From 0 the mark must lie under the landing place, with the height left
        // out.
        Assert.That(Vector3.Distance(mark, east == 0 ? tank.Object.Position with { Y = 0 } : default), Is.LessThan(1.5f), $"{mark} {tank.Object.Position}");
    }

    /// <summary>By whom it is driven, and whether its tail comes first.</summary>
    [GameTest]
    public void A_spring_throws_a_tank_on_the_way_it_drives([Values] bool isGuest, [Values] bool backsOut)
    {
        using var battle = TankField.Begin("E1", out var guest, out var tank, isGuest);
        var driver = isGuest ? guest : null;
        Put<NetSpringBox>("Devices/Spring/On", new(0, 0, -6));
        Do(own =>
        {
            BaseTankBody.SetTankIfOpenReverseMode(TankType.E1, backsOut);
            // The hull starts 20 degrees off the way to the spring, facing it or with its back to
            // it. Thrown along that first line, the tank would have a z of about -0.94, which the
            // tolerance of 0.05 does not allow.
            return own.Object.Rotation = Space.Turn(0, backsOut ? -20 : 160);
        });
        battle.Until(() => Do(static own =>
        {
            // Stops driving once the tank is above one metre, so that steering in the air does not
            // change the throw.
            if (own.Object.Position.Y < 1)
                own.ApplyMoveTowards(-Vector2.UnitY, 1);
            return own.Object.Position.Y > 1.5f;
        }));
        var way = Do(static own => (own.RigidBody!.Velocity with { Y = 0 }).Normalised());
        Assert.That((Do(static own => own.Object.Forward.Z) > 0, way.Z), Is.EqualTo((backsOut, -1f)).Within(0.05f), $"{way}");

        // Runs on the side that drives: in the guest's scene, where the tank must be looked up, or
        // here with the server's own tank.
        T Do<T>(Func<NetTankBody, T> what) => driver != null ? driver.Do(() => what(Scene.Find<NetTankBody>()!)) : what(tank);
    }

    /// <summary>The second belt leads from the first round the corner.</summary>
    [GameTest]
    public void Belts_carry_things_round_corners_at_their_own_pace()
    {
        using var battle = new TestBattle("Tests/Range");
        // Turned by 90 degrees this belt runs along x, towards the second one, which is not turned
        // and runs along z.
        Template.Make("Devices/Belt", at: new(0, 0, 0)).Rotation = Space.Turn(0, 90);
        Template.Make("Devices/Belt", at: new(3, 0, 0));
        var crate = new SceneObject("crate", at: new(-1, 0.3f, 0)) { new Body { HasGravity = false, Mass = 3 }, new BoxCollider { Size = new(0.5f) } };
        Scene.Active.Add(crate);
        battle.Frames(1);
        var start = crate.Position;
        battle.Frames(50);
        // Fifty frames are one second, so the belt's pace is 1.6 metres a second.
        Assert.That(crate.Position - start, Is.EqualTo(new Vector3(1.6f, 0, 0)).Using<Vector3>((a, b) => Vector3.Distance(a, b) < 0.1f));
        battle.Frames(150);
        // Along x the crate must stay within 0.6 of the second belt's line, while along z it only
        // has to be past 1.2, as it may have gone further.
        Assert.That((crate.Position.X, crate.Position.Z), Is.EqualTo((3f, 1.5f)).Using<(float X, float Z)>((a, b) => Math.Abs(a.X - b.X) < 0.6f && a.Z > b.Z - 0.3f));
    }

    /// <summary>The times of a leg: with a pause of a second at its end.</summary>
    [GameTest]
    [TestCase(10, 4.5f, 1, 2, 3.5f, 10)]
    [TestCase(10, 4.5f, 1.75f, 5, 2.5f, 8)]
    [TestCase(1, 2, 0.5f, 0.5f, 0.7f, 1)]
    public void A_platform_speeds_up_brakes_waits_and_returns_with_what_stands_on_it(float length, float leg, float early, float earlyWay, float late, float lateWay)
    {
        using var battle = new TestBattle("Tests/Range");
        var (start, end) = (Place(new("start", at: new(0, 5, 0))), Place(new("end", at: new(0, 5, length))));
        var made = Template.Make("Devices/Platform", parent: start);
        var platform = made.Get<FloatMovePlatform>();
        platform.Init(start, end);
        // The cases fit a platform that gains 4 metres a second each second, up to a speed of 4.
        // Over ten metres it takes 1 s for 2 m, 1.5 s for 6 m and 1 s to brake, 3.5 s in all, and
        // the pause makes 4.5. Over one metre it brakes halfway, so 1 s and the pause make 2.
        Assert.That(platform.Leg, Is.EqualTo(leg).Within(0.001f));
        // The start of the next full round, there and back, in seconds. With a leg of 4.5 a round
        // has 450 frames, so any frame from 0 to 449 gives 9 seconds. The whole-number division
        // drops the part of the round already run.
        var begin = (NetFrame.CurrentFrame / (int)MathF.Round(2 * leg * Second) + 1) * 2 * leg;
        Go(0);
        var crate = Place(new("crate", at: new(0, 5.6f, 0)) { new Body { Mass = 5 }, new BoxCollider { Size = new(0.6f) } });
        // The times must rise from left to right, since Go cannot turn back. At the end of the leg
        // the platform still stands at full length, and on the way back it has the same distance
        // behind it as on the way out.
        Assert.That((WayAt(early), WayAt(late), WayAt(leg), WayAt(leg + late)), Is.EqualTo((earlyWay, lateWay, length, length - lateWay)).Using<(float A, float B, float C, float D)>(
            static (x, y) => Math.Abs(x.A - y.A) + Math.Abs(x.B - y.B) + Math.Abs(x.C - y.C) + Math.Abs(x.D - y.D) < 0.4f));
        // Checked during the return, so the crate has stayed on through starting, braking, the
        // pause and the change of direction.
        Assert.That(crate.Position.Z, Is.EqualTo(made.Position.Z).Within(0.1f));

        float WayAt(float seconds)
        {
            Go(seconds);
            return made.Position.Z;
        }

        void Go(float seconds)
        {
            while (NetFrame.CurrentFrame < (begin + seconds) * Second)
                battle.Frames();
        }
    }

    /// <summary>One that never waits leaves all the time.</summary>
    [GameTest]
    [TestCase(5, 1), TestCase(20, 0)]
    public void Who_is_far_from_a_platform_does_not_hear_its_bell(float metres, int times)
    {
        using var battle = new TestBattle("Tests/Range");
        // The local player's tank at the origin is the listener, so metres is its distance from
        // the bell.
        BaseCampObject.localCampObject = Tank(default, team: 1);
        Place(new("bell", at: new(metres, 0, 0)) { new Bell().As(out var bell) });
        bell.Ring();
        Assert.That(Application.Current.Conductor.CountOf(BattlefieldSounds.Ferry), Is.EqualTo(times));
    }

    /// <summary>Over a line that delays by a tenth of a second, or driven by the server.</summary>
    [GameTest]
    public void A_platform_takes_tanks_along_whoever_drives_them([Values] bool isGuest)
    {
        using var battle = new TestBattle("Tests/Plain");
        var guest = battle.Join();
        // The first frame of the next round: ten metres take 4.5 seconds a leg, so a round has 450
        // frames. Frame 60 gives 450, and frame 450 gives 900.
        var begin = NetFrame.CurrentFrame / 450 * 450 + 450;
        Ferry();
        // The platform is built on both sides rather than spawned, and the two keep together only
        // by the shared frame count.
        guest.Do(Ferry);
        var tank = TankOnlineTests.Spawn(isGuest ? Network.Clients[0] : null);
        battle.Net.Delay = 5;
        // The last fifty frames of a round are the pause at the start point, so the tank is set
        // down on a platform that stands still.
        while (NetFrame.CurrentFrame < begin - 50)
            battle.Frames();
        tank.ChangePosition(new(0, 1.4f, 10));
        var platform = Scene.Find<FloatMovePlatform>()!.Object;
        tank.BuffSpeed.AddBuff(new SpeedBuff(-1, 0, 30, positive: false)); // it may be slower than the platform
        // Nine seconds cover a full round, with a check after each of them in the pauses and on
        // the move.
        for (var i = 0; i < 9; i++)
        {
            battle.Frames(Second);
            // The guest's view is measured against the server's platform, so the 1.2 metres must
            // also cover what the slow line adds.
            foreach (var place in new[] { tank.Object.Position, guest.Do(static () => TankOnlineTests.Own().Object.Position) })
                Assert.That(Vector3.Distance(place, platform.Position), Is.LessThan(1.2f), $"{i} s");
        }

        static void Ferry()
        {
            var (start, end) = (Place(new("start", at: new(0, 1, 10))), Place(new("end", at: new(0, 1, 20))));
            Template.Make("Devices/Platform", parent: start).Get<FloatMovePlatform>().Init(start, end);
        }
    }
}

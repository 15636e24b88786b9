/*
 * Checks how a tank turns, reverses, rights itself and reacts to pushes, ice, belts, falls and
 * things it rolls over. Most tests put a DrivingTank on a one-row map, looking along x, change one
 * property of its body or the ground, drive for some steps and compare the way it has come. At 50
 * steps a second and 4 metres a second, 25 steps make 2 metres. Towards turns an angle into the
 * direction to steer.
 */
using Game.Combat;
using Game.Combat.Buffs;
using Game.Combat.Damages;
using Game.Combat.Melee;

namespace Tests.Combat;

public sealed class TankSteeringTests
{
    /// <summary>It looks along x. A turn to the right is one towards -z.</summary>
    [GameTest]
    [TestCase(90, 1, 100, 100)]
    [TestCase(120, 1, 170, 170)]
    [TestCase(89, 1, 100, 89)]
    [TestCase(4.5f, 1, 100, 4.5f)]
    [TestCase(4.5f, 1, 3, 3)]
    [TestCase(4.5f, 1, -179, -4.5f)]
    [TestCase(30, 1, 179, 30)]
    [TestCase(90, 0.1f, 60, 9)]
    public void It_turns_as_far_as_it_can_in_one_step(float most, float share, float wish, float turned)
    {
        var tank = new DrivingTank("...").Body;
        (tank.RotateThreshold, tank.InternalRotateMulti) = (most, share);
        // The limit is most * share: 90 * 0.1 allows 9 degrees. From 90 upwards it no longer holds
        // the tank back, so 120 turns the whole 170, while 89 stops at 89. It turns the shorter
        // way, so -179 gives -4.5.
        tank.RotateTowards(Towards(wish), ignoreThresholdLimit: false);
        var now = Space.Angle(Vector3.UnitX, tank.Object.Forward, Vector3.UnitY);
        // The cosine makes angles a full turn apart equal; the bound allows about a quarter of a
        // degree.
        Assert.That(MathF.Cos(float.DegreesToRadians(now - turned)), Is.GreaterThan(0.99999f), $"{now} instead of {turned}");
    }

    [GameTest, TestCase(90, true), TestCase(100, false), TestCase(180, false)]
    public void Who_likes_to_back_out_keeps_his_nose_towards_the_enemy(float wish, bool isForward)
    {
        // The setting belongs to the tank type and not to this tank, so it is put back at the end
        // for the tests that follow.
        BaseTankBody.SetTankIfOpenReverseMode(TankType.E1, true);
        var tank = new DrivingTank("...........", cell: 5);
        var start = tank.Object.Position;
        tank.Drive(Towards(wish), 25);
        Assert.That(tank.Body.HolderGoingForward, Is.EqualTo(isForward));
        // Measured along the wished direction, the way is 2 metres whether the tank drives there
        // forwards or backwards. Exactly 90 degrees still counts as forwards.
        Assert.That(Vector2.Dot(new(tank.Object.Position.X - start.X, tank.Object.Position.Z - start.Z), Towards(wish)), Is.EqualTo(2).Within(0.1f));
        BaseTankBody.SetTankIfOpenReverseMode(TankType.E1, false);
    }

    [GameTest]
    public void A_reversing_buff_drives_it_backwards()
    {
        var tank = new DrivingTank("...........", cell: 5);
        var start = tank.Object.Position.X;
        tank.Body.BuffSpeed.AddBuff(new MoveReverseBuff(0, 0, duration: 3, positive: false, positiveSign: false));
        tank.Drive(Vector2.UnitX, 25);
        // The order is still towards +x; the buff turns the speed negative, so the tank backs away
        // without turning round.
        Assert.That((tank.Body.HolderGoingForward, tank.Body.EndSpeed), Is.EqualTo((false, -4)));
        Assert.That(tank.Object.Position.X - start, Is.EqualTo(-2).Within(0.1f));
    }

    [GameTest, TestCase(60), TestCase(85), TestCase(120), TestCase(180)]
    public void It_gets_back_on_its_tracks(float roll)
    {
        var tank = new DrivingTank("...........", cell: 5);
        // Lifted so that a tank lying on its side or back does not start inside the floor.
        tank.Object.Position += new Vector3(0, 1.2f, 0);
        tank.Object.Rotation = Space.Turn(0, 90, roll);
        tank.Drive(default, 150);
        Assert.That(tank.Object.Up.Y, Is.GreaterThan(0.98f));
    }

    /// <summary>On ice, and in the air, the shot pushes it back; its tracks hold it on other ground.</summary>
    [GameTest, TestCase("", 0, 0), TestCase("Smooth", 0, 1.6f), TestCase("", 2, 1.25f)]
    public void It_feels_its_gun(string ground, float height, float push)
    {
        var tank = new DrivingTank("...........", cell: 5);
        foreach (var part in tank.Map.FindAllBelow<Collider>())
            part.Object.Tag = ground;
        tank.Object.Position += new Vector3(0, height, 0);
        // Two steps let the tank notice what it stands on, yet are too short to fall the 2 metres
        // of the last case.
        tank.Drive(default, 2);
        tank.Body.AddRecoilForce(Vector3.UnitX);
        Assert.That(tank.Body.RigidBody!.Velocity.X, Is.EqualTo(-push).Within(0.01f));
    }

    /// <summary>Shells are not destroyed after a hit, but used again.</summary>
    [GameTest]
    public void What_has_hit_it_and_is_gone_is_no_loose_ground()
    {
        var tank = new DrivingTank("...........", cell: 5);
        var shell = Place(new("shell", at: tank.Object.Position + new Vector3(0, 2, 0)) { new Body { Mass = 1 }, new BoxCollider { Size = new(0.3f) } });
        tank.Drive(default, 40);
        // The shell has dropped onto the tank and counts as something loose it touches, so the
        // shot pushes the tank back. Once the shell is no longer solid, the tracks must hold
        // again.
        Assert.That(Recoil(), Is.GreaterThan(1));
        shell.Get<Body>().IsSolid = false;
        tank.Drive(default, 40);
        Assert.That(Recoil(), Is.Zero.Within(0.01f));

        // Returns the speed lost along x through one shot. It measures the change, so what an
        // earlier shot left behind does not matter.
        float Recoil()
        {
            var before = tank.Body.RigidBody!.Velocity.X;
            tank.Body.AddRecoilForce(Vector3.UnitX);
            return before - tank.Body.RigidBody.Velocity.X;
        }
    }

    [GameTest]
    public void On_ice_it_gathers_speed_and_slides_on()
    {
        var tank = new DrivingTank("....................");
        foreach (var part in tank.Map.FindAllBelow<Collider>())
            (part.Object.Tag, part.Friction) = ("Smooth", 0);
        tank.Drive(default, 2);
        var start = tank.Object.Position.X;
        tank.Drive(Vector2.UnitX, 10);
        // On firm ground 10 steps would make 0.8 metres, so at most 0.5 shows that it gathers
        // speed slowly.
        Assert.That(tank.Object.Position.X - start, Is.InRange(0.05f, 0.5f));
        tank.Drive(Vector2.UnitX, 60);
        Assert.That(tank.Body.RigidBody!.Velocity.X, Is.InRange(4, 6.5f));
        start = tank.Object.Position.X;
        tank.Drive(default, 20);
        Assert.That(tank.Object.Position.X - start, Is.GreaterThan(1));
    }

    /// <summary>As far if it stood as if it drove.</summary>
    [GameTest, TestCase(0), TestCase(1)]
    public void A_spring_throws_it_over_a_wall_and_it_drives_on(int way)
    {
        var tank = new DrivingTank("...b.......");
        tank.Drive(new(way, 0), 10);
        var start = tank.OnMap.X;
        tank.Body.AddVelocity();
        tank.Drive(new(way, 0), 60);
        // Driving alone would make 4.8 metres in 60 steps, and the wall from 9 to 12 would stop
        // it; the throw has to carry it the rest.
        Assert.That(tank.OnMap.X - start, Is.EqualTo(8.4f).Within(0.5f));
        tank.Drive(default, 50);
        var place = tank.OnMap.X;
        tank.Drive(Vector2.UnitX, 25);
        Assert.That(tank.OnMap.X - place, Is.EqualTo(2).Within(0.2f));
    }

    [GameTest]
    public void A_belt_takes_it_along_whether_it_drives_or_not()
    {
        var tank = new DrivingTank("...........", cell: 5);
        // The belt's way for one step, 0.032 metres, given anew before each frame: 50 steps make
        // 1.6 along z. Driving only in the second half makes 2 along x.
        var belt = new Vector3(0, 0, 1.6f) * Time.Step;
        var start = tank.Object.Position;
        for (var i = 0; i < 50; i++)
        {
            if (i >= 25)
                tank.Body.ApplyMoveTowards(Vector2.UnitX, 1);
            tank.Body.ConveyorMove(belt);
            Frames();
        }
        var way = tank.Object.Position - start;
        Assert.That(way.X, Is.EqualTo(2).Within(0.1f));
        Assert.That(way.Z, Is.EqualTo(1.6f).Within(0.1f));
    }

    [GameTest]
    public void Who_falls_off_the_map_is_lost()
    {
        var tank = new DrivingTank("...").Body;
        tank.onDead += how => Probe.Write($"{how}");
        tank.Object.Position = new(100, -19, 0);
        // Without gravity it keeps the height it is given, so the limit can be tried from both
        // sides: at -19 it lives, at -20.5 it is lost within 21 frames.
        tank.RigidBody!.HasGravity = false;
        Frames(25);
        Assert.That(tank.hp, Is.GreaterThan(0));
        tank.Object.Position = new(100, -20.5f, 0);
        Frames(21);
        AssertJournal($"{DeadType.FallDead}");
    }

    [GameTest]
    public void What_it_rolls_over_is_hurt_twice_a_second()
    {
        var tank = new DrivingTank("...........", cell: 5);
        tank.Object.Add(new SceneObject("roller")
        {
            new BoxCollider { Size = new(6, 2, 6), IsTrigger = true },
            new RollOverController { rollOverDamage = new() { damage = 100, isRealDamage = true } },
        });
        // One cell, 3 metres, ahead of the tank, where the roller's box reaches it.
        var victim = tank.Add(6);
        victim.invincible = false;
        victim.teamID = 2;
        var before = victim.hp;
        tank.Drive(default, 60);
        // 60 steps are 1.2 seconds, so hits at the start, after 0.5 and after 1 second make 3 *
        // 100.
        Assert.That(before - victim.hp, Is.EqualTo(300));
        // Otherwise the tank would right itself and roll on.
        tank.Body.KeepBalance = false;
        tank.Object.Rotation = Space.Turn(0, 90, 180);
        tank.Drive(default, 60);
        Assert.That(before - victim.hp, Is.EqualTo(300), "on its back it crushes nobody");
    }

    /// <summary>So many degrees to the right of x.</summary>
    static Vector2 Towards(float angle)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
        // The y of the result is the world's z, and right is towards -z: 90 degrees gives (0, -1).
        return new(cos, -sin);
    }
}

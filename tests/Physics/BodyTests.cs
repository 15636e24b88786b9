/*
 * Checks how a Body answers to forces, drag, gravity, locks, sleep and being moved by hand. Most
 * tests place objects, let a known number of frames pass and compare with values worked out by
 * hand; a frame here is one step of 0.02 s, so 50 frames make a second. Many expected numbers also
 * rest on the default gravity of 38. Tests about contacts add an Ear and read what it wrote into
 * the journal.
 */
namespace Tests.Physics;

public sealed class BodyTests
{
    /// <summary>
    /// Gravity and angular drag are off, so that what a test does to the body is what changes its
    /// motion. The mass of 2 makes effects that depend on mass differ from those that do not.
    /// </summary>
    static Body Floating(float mass = 2) => Place(new("thing") { new Body { Mass = mass, HasGravity = false, AngularDrag = 0 }, new SphereCollider() }).Get<Body>();

    /// <summary>
    /// One step of 0.02 s turns an acceleration of 50 into a speed of 1, and a force of 100 on mass
    /// 2 into 100 / 2 * 0.02 = 1; an impulse of 4 gives 4 / 2 = 2. The explosion fades with
    /// distance: 2 away with radius 4 leaves half of 6, and at the radius itself nothing. Lift
    /// lowers the centre by 2 for the direction alone, so the same 3 is split as 3 / √2 on two
    /// axes.
    /// </summary>
    [GameTest]
    public void Forces_change_the_speed_by_their_own_rules()
    {
        (string What, Action<Body> Push, Vector3 Speed)[] cases =
        [
            ("speed", body => body.Velocity += new Vector3(3, 0, 0), new(3, 0, 0)),
            ("acceleration", body => body.Accelerate(new(50, 0, 0)), new(1, 0, 0)),
            ("force", body => body.AddForce(new(100, 0, 0)), new(1, 0, 0)),
            ("impulse", body => body.AddImpulse(new(4, 0, 0)), new(2, 0, 0)),
            ("explosion", body => body.AddExplosion(new(-2, 0, 0), radius: 4, speed: 6), new(3, 0, 0)),
            ("explosion with lift", body => body.AddExplosion(new(-2, 0, 0), radius: 4, speed: 6, lift: 2), new(2.1213f, 2.1213f, 0)),
            ("explosion too far away", body => body.AddExplosion(new(-2, 0, 0), radius: 2, speed: 6), default),
        ];
        foreach (var (what, push, speed) in cases)
        {
            var body = Floating();
            Frames();
            push(body);
            Frames();
            Toys.AssertNear(body.Velocity, speed, 0.001f, what);
            // The new speed already counts in the step that applies it, so one step moves the body
            // by the full speed * 0.02.
            Toys.AssertNear(body.Object.Position, speed * 0.02f, 0.001f, what);
            // The next body appears at the same place and would be pushed aside by this one.
            body.Object.DestroyNow();
        }
    }

    [GameTest]
    public void Torques_turn_a_heavy_ball_slower()
    {
        // A solid ball has an inertia of 2/5 * mass * radius², here with mass 2 and radius 0.5,
        // which is 0.2.
        var inertia = 0.4f * 2 * 0.25f;
        (string What, Action<Body> Push, float Speed)[] cases =
        [
            ("acceleration", body => body.AccelerateTurn(new(0, 60, 0)), 1.2f),
            ("torque", body => body.AddTorque(new(0, 10, 0)), 0.2f / inertia),
            ("impulse beside the middle", body => body.AddImpulse(new(0, 0, -0.2f), new(0.5f, 0, 0)), 0.1f / inertia),
        ];
        // Turning follows the same steps: 60 * 0.02 = 1.2 whatever the inertia, but 10 * 0.02 /
        // 0.2 = 1 for the torque. The impulse of 0.2 acts 0.5 beside the middle, a turning impulse
        // of 0.1, and so gives 0.5.
        foreach (var (what, push, speed) in cases)
        {
            var body = Floating();
            push(body);
            Frames();
            Toys.AssertNear(body.AngularVelocity, new(0, speed, 0), 0.001f, what);
            body.Object.DestroyNow();
        }
    }

    [GameTest]
    public void A_constant_force_pushes_in_the_directions_of_the_world_or_of_its_object()
    {
        var rocket = Place(new("rocket", turn: new(0, 90, 0))
        {
            new Body { Mass = 2, HasGravity = false, IsTurnLocked = true }, new SphereCollider(),
            new ConstantForce { Force = new(0, 10, 0), RelativeForce = new(0, 0, 4) },
        }).Get<Body>();
        Frames(50);
        // A yaw of 90 points the object's own Z along the world's X. After one second the relative
        // force has given 4 / 2 = 2 along X and the world force 10 / 2 = 5 upwards.
        Toys.AssertNear(rocket.Velocity, new(2, 5, 0), 0.01f);
        rocket.Object.Get<ConstantForce>().IsEnabled = false;
        Frames(50);
        // A disabled force stops pushing but takes no speed away.
        Toys.AssertNear(rocket.Velocity, new(2, 5, 0), 0.01f);
    }

    [GameTest]
    public void Drag_takes_its_exact_share_off_in_each_step()
    {
        var body = Floating();
        (body.Drag, body.AngularDrag, body.Velocity, body.AngularVelocity) = (2.5f, 5, new(10, 0, 0), new(0, 1, 0));
        Frames(2);
        // Drag 2.5 takes 2.5 * 0.02 = 5 % off in a step and angular drag 5 takes 10 %, so two
        // steps multiply by 0.95² and 0.9².
        Assert.That(body.Velocity.X, Is.EqualTo(10 * 0.95f * 0.95f).Within(1e-4));
        Assert.That(body.AngularVelocity.Y, Is.EqualTo(0.9f * 0.9f).Within(1e-4));
    }

    [GameTest]
    public void Gravity_belongs_to_the_scene_and_acts_at_once()
    {
        var moon = Place(new("moon") { new Gravity { Pull = World.MoonGravity } });
        var body = Toys.Crate(new(0, 100, 0));
        Frames(10);
        // Ten frames are 0.2 s, so -1.6 means a pull of 8.
        Assert.That(body.Velocity.Y, Is.EqualTo(-1.6f).Within(1e-3));
        moon.DestroyNow();
        Frames(10);
        // With the Gravity object gone the default of 38 is back at once: -1.6 - 0.2 * 38 = -9.2.
        Assert.That(body.Velocity.Y, Is.EqualTo(-9.2f).Within(1e-3));
        (body.HasGravity, body.Velocity) = (false, default);
        Frames(10);
        Assert.That(body.Velocity, Is.EqualTo(Vector3.Zero));
    }

    [GameTest]
    public void A_low_centre_of_mass_sets_a_toy_upright_again()
    {
        Toys.Floor();
        Body Toy(float x, Vector3? center) =>
            Place(new("toy", at: new(x, 0.5f, 0), turn: new(0, 0, 60)) { new Body { CenterOfMass = center, AngularDrag = 2 }, new SphereCollider() }).Get<Body>();
        // The first toy has its weight below the middle of its ball, so gravity turns it upright;
        // the second has its weight in the middle and nothing turns it back from 60 degrees.
        var (rolyPoly, ball) = (Toy(0, new(0, -0.3f, 0)), Toy(5, null));
        Frames(400);
        Assert.That(Toys.Tilt(rolyPoly.Object), Is.LessThan(5));
        Assert.That(Toys.Tilt(ball.Object), Is.GreaterThan(50));
    }

    [GameTest]
    public void The_middle_of_all_colliders_is_the_centre_of_mass()
    {
        var body = Place(new("hammer")
        {
            new Body { HasGravity = false, AngularDrag = 0, AngularVelocity = new(0, 3, 0) },
            new BoxCollider { Center = new(1, 0, 0) },
            new("head", at: new(2, 0, 0)) { new BoxCollider { Center = new(1, 0, 0) } },
            new("air", at: new(50, 0, 0)) { new BoxCollider { IsTrigger = true } },
        }).Get<Body>();
        // Two boxes of equal size lie at x = 1 and x = 2 + 1 = 3, so their middle is 2. The
        // trigger at 50 must not count. No frame has passed yet.
        Toys.AssertNear(body.WorldCenterOfMass, new(2, 0, 0), 1e-4f);
        Frames(100);
        Toys.AssertNear(body.WorldCenterOfMass, new(2, 0, 0), 1e-2f, "spun for two seconds:");
        Assert.That(body.AngularVelocity.Y, Is.EqualTo(3).Within(1e-3));
        // A free body spins about its centre of mass, so the object's own origin circles it at a
        // distance of 2.
        Assert.That(Vector3.Distance(body.Object.Position, body.WorldCenterOfMass), Is.EqualTo(2).Within(1e-3));
    }

    [GameTest]
    public void One_may_look_from_elsewhere_and_return_as_if_nothing_had_happened()
    {
        Toys.Floor();
        Toys.Block(new(20, 1, 0), new(2, 2, 2));
        Place(new("gate", at: new(20, 1, 0)) { new BoxCollider { Size = new(4), IsTrigger = true } });
        var tank = Toys.Tank(new(0, 0.5f, 0));
        tank.Object.Add(new Ear());
        var muzzle = tank.Object.Add(new SceneObject("muzzle", at: new(0, 0, 1)));
        Frames(20);
        Toys.Drive(tank, 5);
        // Reading empties the journal, so that the check for silence below covers just the trip.
        Probe.Read();
        var (place, speed) = (tank.Object.Position, tank.Velocity);

        // No frame passes until the tank is put back. Children, bounds and rays must follow at
        // once, although the place lies inside a solid block and a trigger.
        tank.Object.Position = new(20, 1, 0);
        Toys.AssertNear(muzzle.Position, new(20, 1, 1), 1e-4f, "what hangs on it follows at once:");
        Toys.AssertNear(tank.Object.Get<Collider>().Bounds.Center, new(20, 1, 0), 1e-4f, "bounds:");
        Assert.That(World.Ray(new(20, 9, 0), -Vector3.UnitY, out var hit, Layer.Tank) && hit.Body == tank);
        tank.Object.Position = place;

        Frames(3);
        // Neither the gate nor the floor may have noticed: there is no enter, no leave and no
        // second touch.
        AssertJournal("");
        Toys.AssertNear(tank.Object.Position, place, 1e-3f);
        Toys.AssertNear(tank.Velocity, speed, 0.1f);
    }

    [GameTest]
    public void A_body_put_elsewhere_stays_there_and_leaves_what_it_touched()
    {
        Toys.Floor();
        var crate = Toys.Crate(new(0, 0.5f, 0));
        crate.Object.Add(new Ear());
        Frames(100);
        Assert.That(crate.IsAsleep);
        crate.Object.Position = new(30, 5, 0);
        Frames(10);
        Assert.That(crate.Object.Position.X, Is.EqualTo(30).Within(1e-3));
        // The move has to wake the crate: it falls for 10 steps, 0.2 * 38 = 7.6.
        Assert.That(crate.Velocity.Y, Is.EqualTo(-7.6f).Within(0.4));
        AssertJournal("crate.touch floor crate.leave floor");
    }

    [GameTest]
    public void A_locked_body_slides_without_turning()
    {
        Toys.Floor();
        var post = Place(new("post", at: new(0, 2, 0)) { new Body { IsTurnLocked = true }, new CapsuleCollider { Height = 4 } }).Get<Body>();
        Frames(5);
        // The impulse hits the top of the post, 2 above its middle, and would tip it over if
        // turning were not locked.
        post.AddImpulse(new(3, 0, 0), new(0, 4, 0));
        Frames(50);
        Assert.That(Toys.Tilt(post.Object), Is.Zero);
        Assert.That(post.Object.Position.X, Is.GreaterThan(0.1f));
    }

    [GameTest]
    public void Bodies_below_a_body_go_their_own_way()
    {
        var carrier = Place(new("carrier") { new Body { HasGravity = false, Velocity = new(5, 0, 0) }, new SphereCollider() });
        var loose = carrier.Add(new SceneObject("loose", at: new(0, 3, 0)) { new Body { HasGravity = false }, new SphereCollider() });
        var shield = carrier.Add(new SceneObject("shield", at: new(0, 6, 0)) { new Body { IsKinematic = true }, new SphereCollider() });
        Frames(50);
        // After one second at speed 5 the carrier is at x = 5. The loose body keeps its own place
        // although its object hangs below the carrier, while the kinematic one has no motion of
        // its own and is carried along.
        Toys.AssertNear(carrier.Position, new(5, 0, 0), 0.01f);
        Toys.AssertNear(loose.Position, new(0, 3, 0), 0.01f);
        Toys.AssertNear(shield.Position, new(5, 6, 0), 0.01f);
    }

    [GameTest]
    public void A_kinematic_body_stays_whatever_pushes_it_and_falls_from_rest_when_it_is_one_no_more()
    {
        var post = Place(new("post", at: new(0, 9, 0)) { new Body { IsKinematic = true }, new BoxCollider() }).Get<Body>();
        (post.Velocity, post.AngularVelocity) = (new(3, 0, 0), new(0, 2, 0));
        post.AddImpulse(new(0, 0, 5), post.Object.Position + Vector3.UnitX);
        Frames(30);
        // Compared exactly, since a kinematic body must not drift even by a rounding error.
        Assert.That((post.Object.Position, post.Object.Rotation), Is.EqualTo((new Vector3(0, 9, 0), Quaternion.Identity)));
        post.IsKinematic = false;
        Frames(30);
        // Speeds and pushes given while it was kinematic must not come back later: X and Z stay
        // exactly zero, and it just falls, about 7 in 0.6 s.
        Assert.That((post.Object.Position.X, post.Object.Position.Z, post.Object.Position.Y < 8), Is.EqualTo((0f, 0f, true)));
    }

    [GameTest]
    public void A_body_sent_to_sleep_hangs_still_until_something_touches_it()
    {
        var (sleeper, other) = (Toys.Crate(new(0, 9, 0)), Floating());
        sleeper.Velocity = new(3, 0, 0);
        Frames(5);
        // Put to sleep in mid-air and in flight, so both gravity and its speed have to stop
        // acting.
        sleeper.Sleep();
        var place = sleeper.Object.Position;
        Frames(30);
        Assert.That((sleeper.IsAsleep, sleeper.Object.Position), Is.EqualTo((true, place)));
        (other.Object.Position, other.Velocity) = (place - new Vector3(0, 0, 3), new(0, 0, 9));
        Frames(30);
        Assert.That(sleeper.Object.Position.Z, Is.GreaterThan(0.3f));
        Assert.That(sleeper.Object.Position.Y, Is.LessThan(place.Y - 0.3f));
    }
}

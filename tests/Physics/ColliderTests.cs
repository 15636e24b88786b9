/*
 * Checks what colliders report and how they act: bounds, friction, bounce, meshes, and which body
 * they belong to. The tests change objects, components or parents and then look at the bounds, at
 * rays or at where things come to rest. Several use the default gravity of 38 and steps of 0.02 s
 * for their expected numbers. The last one looks into the solver itself, to see that destroyed
 * objects have left it.
 */
namespace Tests.Physics;

public sealed class ColliderTests
{
    [GameTest]
    public void Bounds_are_those_of_this_moment()
    {
        var arm = new SceneObject("arm", at: new(0, 1, 0), scale: new(2, 1, 1)) { new BoxCollider { Center = new(1, 0, 0) } };
        var root = Place(new("root", at: new(10, 0, 0)) { arm });
        // The cases build on each other, so their order matters. At first the centre is at 10 + 1
        // * 2 = 12 with a half width of 1, hence 11 to 13. The turn by 90 degrees sends X to -Z,
        // so a box at x 1 to 3 lies at z -3 to -1. Later cases keep that turn.
        var collider = arm.Get<BoxCollider>();
        (string What, Action Change, Bounds Bounds)[] cases =
        [
            ("at first", () => { }, new(new(11, 0.5f, -0.5f), new(13, 1.5f, 0.5f))),
            ("moved above", () => root.Position = default, new(new(1, 0.5f, -0.5f), new(3, 1.5f, 0.5f))),
            ("turned", () => root.Rotation = Space.Turn(0, 90), new(new(-0.5f, 0.5f, -3), new(0.5f, 1.5f, -1))),
            ("resized", () => collider.Size = new(1, 3, 1), new(new(-0.5f, -0.5f, -3), new(0.5f, 2.5f, -1))),
            ("scaled", () => arm.LocalScale = Vector3.One, new(new(-0.5f, -0.5f, -1.5f), new(0.5f, 2.5f, -0.5f))),
            ("carried by a body", () => root.Add(new Body { IsKinematic = true }), new(new(-0.5f, -0.5f, -1.5f), new(0.5f, 2.5f, -0.5f))),
            ("moved in the body", () => arm.LocalPosition = default, new(new(-0.5f, -1.5f, -1.5f), new(0.5f, 1.5f, -0.5f))),
            ("with a body that is moved", () => root.Position = new(0, 9, 0), new(new(-0.5f, 7.5f, -1.5f), new(0.5f, 10.5f, -0.5f))),
            ("without the body", () => root.Remove(root.Get<Body>()), new(new(-0.5f, 7.5f, -1.5f), new(0.5f, 10.5f, -0.5f))),
        ];
        foreach (var (what, change, bounds) in cases)
        {
            change();
            // Read before the frame at the end of the loop, so the bounds must be worked out from
            // the present state and not from the last step.
            Toys.AssertNear(collider.Bounds.Min, bounds.Min, 1e-4f, what);
            Toys.AssertNear(collider.Bounds.Max, bounds.Max, 1e-4f, what);
            Frames();
        }
        collider.IsEnabled = false;
        Assert.That(collider.Bounds.IsNone);
    }

    [GameTest]
    public void A_sleeper_notices_what_becomes_of_its_ground()
    {
        // The ground's top is at 1 and the crate's middle at 1.5. A height of 3 lifts the top to 2
        // and the crate to 2.5; sinking by 0.5 gives 1; in the other cases the crate drops to the
        // floor and rests at 0.5.
        Toys.Floor();
        (string What, Action<BoxCollider, Collider> Change, float Height)[] cases =
        [
            ("grows", (ground, _) => ground.Size = new(4, 3, 4), 2.5f),
            ("sinks", (ground, _) => ground.Object.Position = new(0, 0, 0), 1),
            ("disabled", (ground, _) => ground.IsEnabled = false, 0.5f),
            ("destroyed", (ground, _) => ground.Object.Destroy(), 0.5f),
            ("on another layer", (ground, _) => ground.Object.Layer = Layer.ShellBound, 0.5f),
            ("ignored", (ground, crate) => crate.Ignore(ground), 0.5f),
            ("becomes a trigger", (ground, _) => ground.IsTrigger = true, 0.5f),
        ];
        foreach (var (what, change, height) in cases)
        {
            var ground = Toys.Block(new(0, 0.5f, 0), new(4, 1, 4));
            var crate = Toys.Crate(new(0, 1.5f, 0));
            Frames(100);
            // Without this check the test could pass with a crate that was still awake and needed
            // no waking.
            Assert.That(crate.IsAsleep, what);
            change(ground.Get<BoxCollider>(), crate.Object.Get<Collider>());
            Frames(60);
            Assert.That(crate.Object.Position.Y, Is.EqualTo(height).Within(0.03f), what);
            ground.DestroyNow();
            crate.Object.DestroyNow();
        }
    }

    [GameTest]
    public void Colliders_belong_to_the_nearest_body_above()
    {
        var tank = Place(new("tank")
        {
            new Body(), new BoxCollider(),
            new("turret", at: new(0, 1, 0)) { new SphereCollider().As(out var turret), new("gun") { new Body { HasGravity = false }, new CapsuleCollider().As(out var gun) } },
        });
        var wreck = Place(new("wreck", at: new(5, 0, 0)) { new Body() });
        Frames();
        // The gun has a body of its own and keeps it, although the tank's body is further up.
        Assert.That((turret.Body, gun.Body?.Object.Name), Is.EqualTo((tank.Get<Body>(), "gun")));
        turret.Object.SetParent(wreck);
        Frames();
        Assert.That(turret.Body, Is.SameAs(wreck.Get<Body>()));
        wreck.Get<Body>().IsEnabled = false;
        Frames();
        Assert.That(turret.Body, Is.Null);
        // Once its body is disabled the collider belongs to none, yet it remains in the world and
        // can still be hit.
        Assert.That(World.Ray(turret.Object.Position + Vector3.UnitY * 5, -Vector3.UnitY, out var hit) && hit.Collider == turret);
    }

    [GameTest]
    public void Friction_and_bounciness_are_averages()
    {
        Place(new("ice", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(200, 1, 200), Friction = 0.1f, Bounciness = 0.2f } });
        var slider = Toys.Crate(new(0, 0.5f, 0));
        var ball = Place(new("ball", at: new(9, 4.5f, 0)) { new Body(), new SphereCollider { Bounciness = 1 } }).Get<Body>();
        Frames(5);
        slider.Velocity = new(0, 0, 6);
        var (top, wasDown) = (0f, false);
        for (var i = 0; i < 100; i++)
        {
            Frames();
            wasDown |= ball.Object.Position.Y < 0.8f;
            // The ball starts higher than it will bounce, so heights count only after it has been
            // near the ground.
            top = wasDown ? Math.Max(top, ball.Object.Position.Y) : 0;
        }
        // Stopping distance is v² / (2 * friction * gravity). The friction of 0.35 is the average
        // of the ice's 0.1 and the crate's 0.6.
        Assert.That(slider.Object.Position.Z, Is.EqualTo(36 / (2 * 0.35f * 38)).Within(0.1f));
        // The average bounciness is (0.2 + 1) / 2 = 0.6. It scales the speed, and so the height by
        // its square: 4 * 0.36 = 1.44.
        Assert.That(top - 0.5f, Is.EqualTo(4 * 0.6f * 0.6f).Within(0.25f));
    }

    [GameTest]
    public void A_mesh_is_met_from_outside_even_on_its_edges()
    {
        // a ramp of 3 m that rises by 2, written with corners counter-clockwise as seen from outside
        Vector3[] points = [new(-9, 0, 0), new(9, 0, 0), new(9, 2, 3), new(-9, 2, 3)];
        var mesh = new Mesh().Set(Array.ConvertAll(points, point => new Vertex { Position = point }), [0, 1, 2, 0, 2, 3]);
        Toys.Floor();
        Place(new("slope", at: new(0, 0, 5)) { new MeshCollider { Mesh = mesh, Friction = 1 } });
        var missed = 0;
        for (var i = 1; i < 100; i++) // right on the diagonal between the two triangles
            if (!World.Ray(new(-9 + 0.18f * i, 9, 5 + 0.03f * i), -Vector3.UnitY, out var hit) || hit.Object.Name != "slope")
                missed++;
        Assert.That(missed, Is.Zero);
        // The ray starts under the slope, which is about 1.33 high there, and meets the triangles
        // from behind, where they do not count.
        Assert.That(World.Ray(new(0, 0.2f, 7), Vector3.UnitY, out _), Is.False, "from below");

        var tank = Toys.Tank(new(0, 0.5f, 0));
        Toys.Drive(tank, 85);
        // A tank that lies flat on the ramp tilts by atan(2 / 3) = 33.7 degrees. Drive advances
        // 0.08 in a frame, so 85 frames end on the ramp, which spans z 5 to 8.
        Assert.That(Toys.Tilt(tank.Object), Is.EqualTo(33.7f).Within(3));
    }

    [GameTest]
    public void A_hull_and_triangles_can_fall()
    {
        Toys.Floor();
        Vector3[] points = [new(-1, -1, -1), new(1, -1, -1), new(1, -1, 1), new(-1, -1, 1), new(0, 1, 0)];
        // The first two triangles form the base and the other four the sides, with corners in an
        // order that makes them face outwards.
        var pyramid = new Mesh().Set(Array.ConvertAll(points, point => new Vertex { Position = point }),
            [0, 1, 2, 0, 2, 3, 0, 4, 1, 1, 4, 2, 2, 4, 3, 3, 4, 0]);
        foreach (var isHull in new[] { true, false })
        {
            // The second pyramid falls 9 to the side, since the first is still lying there. The
            // base is 1 below the origin, so both must rest at a height of 1.
            var thing = Place(new("pyramid", at: new(isHull ? 0 : 9, 3, 0)) { new Body(), new MeshCollider { Mesh = pyramid, IsHull = isHull } });
            Frames(150);
            Assert.That(thing.Position.Y, Is.EqualTo(1).Within(0.03f), $"hull {isHull}");
            Assert.That(Toys.Tilt(thing), Is.LessThan(2), $"hull {isHull}");
        }
    }

    [GameTest]
    public void A_destroyed_scene_leaves_nothing_behind()
    {
        var scene = Place(new("scene") { new("tank") { new Body(), new BoxCollider(), new("turret") { new SphereCollider() } }, new("wall", at: new(0, 0, 9)) { new BoxCollider() } });
        Frames(3);
        scene.DestroyNow();
        Frames(3);
        // The solver holds one body of its own even when empty, so 1 means that nothing of the
        // scene is left.
        Assert.That(Simulation.Current.Solver.RigidBodies, Has.Count.EqualTo(1), "only the solver's own");
        Assert.That(Simulation.Current.Solver.DynamicTree.Proxies, Is.Empty);
    }
}

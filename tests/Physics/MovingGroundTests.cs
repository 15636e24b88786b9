/*
 * Checks that bodies resting on moving ground go with it: on a kinematic lift, on a belt with a
 * surface velocity, and under a moved parent. Each test lets its bodies settle, moves the ground
 * frame by frame and compares positions. A plain frame counts as 0.02 s, so 50 make a second.
 */
namespace Tests.Physics;

public sealed class MovingGroundTests
{
    [GameTest]
    public void A_lift_carries_what_stands_on_it()
    {
        var lift = Place(new("lift") { new Body { IsKinematic = true }, new BoxCollider { Size = new(6, 1, 6) } }).Get<Body>();
        var tank = Toys.Tank(new(0, 1, 0));
        Frames(20);
        var gap = 0f;
        for (var i = 1; i <= 200; i++)
        {
            // The cosine starts and ends at rest: place is (8, 6, 0) at i = 100 and zero again at
            // i = 200. The tank's centre belongs 1 m above the lift's, half a metre for each box.
            var place = new Vector3(4, 3, 0) * (1 - MathF.Cos(i * MathF.PI / 100));
            lift.MoveTo(place);
            Frames();
            gap = Math.Max(gap, Vector3.Distance(tank.Object.Position, place + Vector3.UnitY));
        }
        Assert.That(gap, Is.LessThan(0.1f));
        Toys.AssertNear(lift.Object.Position, default, 1e-5f);
    }

    [GameTest]
    public void A_conveyor_carries_sleepers_and_slows_who_drives_against_it()
    {
        var belt = Place(new("belt", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(100, 1, 100) } }).Get<Collider>();
        var (crate, tank) = (Toys.Crate(new(5, 0.5f, 0)), Toys.Tank(new(0, 0.5f, 0)));
        Frames(100);
        Assert.That(crate.IsAsleep);
        belt.SurfaceVelocity = new(0, 0, -3);
        Frames(50);
        // Measured only after 50 frames on the moving belt. In the next second the crate goes 3 m
        // back, and the tank 50 * 0.08 - 3 = 1 m ahead.
        var (start, driven) = (crate.Object.Position.Z, tank.Object.Position.Z);
        Toys.Drive(tank, 50);
        Assert.That(crate.Object.Position.Z - start, Is.EqualTo(-3).Within(0.05f));
        Assert.That(tank.Object.Position.Z - driven, Is.EqualTo(1).Within(0.1f));
    }

    [GameTest]
    public void A_map_slides_in_with_everything_on_it()
    {
        var map = Place(new("map") { new("ground", at: new(0, -0.5f, 0)) { new BoxCollider { Size = new(30, 1, 30) } } });
        var tank = map.Add(new SceneObject("tank", at: new(3, 0.5f, 0)) { new Body { Mass = 10 }, new BoxCollider { Size = new(2, 1, 2) } });
        var crate = map.Add(new SceneObject("crate", at: new(-3, 0.5f, 0)) { new Body(), new BoxCollider() });
        Frames(100);
        for (var i = 1; i <= 100; i++)
        {
            // Both bodies are children of the map, and 100 moves of 0.4 m must shift them by 40 m
            // just once: from 3 to 43 and from -3 to 37.
            map.Position = new(0.4f * i, 0, 0);
            Frames();
        }
        Frames(50);
        Toys.AssertNear(tank.Position, new(43, 0.5f, 0), 0.03f, "tank");
        Toys.AssertNear(crate.Position, new(37, 0.5f, 0), 0.03f, "crate");
    }
}

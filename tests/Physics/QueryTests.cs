/*
 * Checks what rays, sweeps and overlap searches of the world find, and the names of layers. Rays
 * and sweeps are listed in tables with the expected result beside each call, and a loop or one
 * comparison goes through them. The calls run in the order of the rows, and each row keeps its hit
 * before the next call overwrites the shared variable. No frame runs between placing things and
 * asking for them, so queries must see new colliders at once.
 */
namespace Tests.Physics;

public sealed class QueryTests
{
    [GameTest]
    public void A_ray_meets_the_first_thing_of_its_layers()
    {
        Toys.Floor();
        Place(new("lake", layer: Layer.Water) { new BoxCollider { Size = new(10, 2, 10), IsTrigger = true } });
        Place(new("ghost", at: new(0, 4, 0), layer: Layer.IgnoreRays) { new BoxCollider() });
        var tank = Toys.Tank(new(0, 6, 0));
        // From above, the ray meets the tank's top at 6.5, the ghost around 4, the lake's surface
        // at 1 and the floor at 0. The ghost's layer is left out unless it is asked for.
        Vector3 top = new(0, 9, 0), down = new(0, -3, 0);

        (string What, bool Found, Hit Hit)[] rays =
        [
            ("tank", World.Ray(top, down, out var hit), hit),
            ("lake", World.Ray(top, down, out hit, except: tank), hit),
            ("lake", World.Ray(top, down, out hit, [Layer.Default, Layer.Water]), hit),
            ("floor", World.Ray(top, down, out hit, [Layer.Default, Layer.Water], triggers: false), hit),
            ("floor", World.Ray(new(0, 0.5f, 0), down, out hit), hit), // starts inside the lake
            ("ghost", World.Ray(top, down, out hit, Layers.Named("Ignore Raycast")), hit),
            ("", World.Ray(top, down, out hit, [Layer.Default], length: 8.9f), hit),
            ("", World.Ray(top, default, out hit), hit),
        ];

        // An empty name stands for no hit, as for the ray that ends 0.1 m above the floor and the
        // one without a direction.
        Assert.That(rays.Select(ray => ray.Found ? ray.Hit.Object.Name : ""), Is.EqualTo(rays.Select(ray => ray.What)));
        Assert.That(rays[0].Hit.Body, Is.SameAs(tank));
        // The direction is 3 long, yet the distance is 9: it counts in metres and not in lengths
        // of the direction.
        Assert.That(rays[3].Hit, Is.EqualTo(new Hit(rays[3].Hit.Collider, Vector3.Zero, Vector3.UnitY, 9)));
    }

    [GameTest]
    public void Sweeps_stop_where_their_shape_touches()
    {
        Toys.Floor();
        Toys.Block(new(0, 1, 0), new(2, 2, 2), turn: new(0, 45, 0));
        Vector3 from = new(-9, 1, 0), way = new(20, 0, 0);
        // The block is turned by 45 degrees, so an edge points at the sweeps, the root of 2 from
        // its middle. The wide box begins at z = 0.5 and misses that edge. It meets the slanted
        // side 0.5 further on, which cancels its own half width and leaves 9 - corner.
        var corner = MathF.Sqrt(2);
        (string What, bool Found, Hit Hit, float Distance)[] sweeps =
        [
            ("ball", World.SweepSphere(from, 0.5f, way, out var hit), hit, 9 - corner - 0.5f),
            ("ball that falls short", World.SweepSphere(from, 0.5f, way / 4, out hit), hit, -1),
            ("box", World.SweepBox(from, new(1, 1, 1), Quaternion.Identity, way, out hit), hit, 9 - corner - 0.5f),
            ("turned box", World.SweepBox(from, new(1, 1, 1), Space.Turn(0, 45), way, out hit), hit, 9 - corner - corner / 2),
            ("wide box", World.SweepBox(from + new Vector3(0, 0, 4), new(1, 1, 7), Quaternion.Identity, way, out hit), hit, 9 - corner),
        ];
        foreach (var (what, found, found2, distance) in sweeps)
        {
            // A distance of -1 marks a sweep that must find nothing: a quarter of the way is 5 m,
            // and the ball needs about 7.1.
            Assert.That(found, Is.EqualTo(distance >= 0), what);
            if (found)
                Assert.That(found2.Distance, Is.EqualTo(distance).Within(0.02f), what);
        }
    }

    [GameTest]
    public void A_list_gets_each_thing_in_reach_once()
    {
        Toys.Floor();
        Place(new("tank", at: new(0, 1, 0)) { new Body(), new BoxCollider(), new("turret", at: new(0, 1, 0)) { new SphereCollider() } });
        Place(new("lake", at: new(3, 1, 0), layer: Layer.Water) { new BoxCollider { IsTrigger = true } });
        // Sorts the names, so that the order in which colliders are found does not matter, while
        // one found twice would show up twice.
        string Names(Action<List<Collider>> find)
        {
            var found = new List<Collider>();
            find(found);
            return string.Join(" ", found.Select(collider => collider.Object.Name).Order());
        }
        // The turret's centre is 1.8 m away, so only its own radius brings it into reach. It is
        // listed beside the tank because the search collects colliders and not bodies.
        Assert.That(Names(into => World.FindInSphere(new(1.5f, 1, 0), 1.4f, into)), Is.EqualTo("floor lake tank turret"));
        Assert.That(Names(into => World.FindInSphere(new(1.5f, 1, 0), 1.4f, into, triggers: false)), Is.EqualTo("floor tank turret"));
        Assert.That(Names(into => World.FindInBox(new(1.5f, 1, 0), new(2.5f, 0.2f, 0.2f), Quaternion.Identity, into, ~(Layers)Layer.Water)), Is.EqualTo("tank"));
        // Turned by 90 degrees, the long side lies along z, and the box covers only x from 1.4 to
        // 1.6, between tank and lake.
        Assert.That(Names(into => World.FindInBox(new(1.5f, 1, 0), new(2.5f, 0.2f, 0.2f), Space.Turn(0, 90), into)), Is.Empty);
    }

    [Test]
    public void Layers_have_the_names_that_data_use()
    {
        string[] names = ["Default", "Water", "Tank", "TankBig", "TankBigBound", "TankShell", "TankShellInit", "ShellBound", "Bound", "Bush", "Ignore Raycast", "IgnoreCameraRaycast", "UI", "UI3D"];
        // Compared with the whole enum, so a new layer fails here until its name is added to the
        // list.
        Assert.That(Layers.Named(names), Is.EquivalentTo(Enum.GetValues<Layer>()));
        Assert.That(() => Layers.Named("Sky"), Throws.ArgumentException.With.Message.Contains("Sky"));
    }
}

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

        Assert.That(rays.Select(ray => ray.Found ? ray.Hit.Object.Name : ""), Is.EqualTo(rays.Select(ray => ray.What)));
        Assert.That(rays[0].Hit.Body, Is.SameAs(tank));
        Assert.That(rays[3].Hit, Is.EqualTo(new Hit(rays[3].Hit.Collider, Vector3.Zero, Vector3.UnitY, 9)));
    }
}

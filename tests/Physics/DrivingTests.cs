namespace Tests.Physics;

public sealed class DrivingTests
{
    [GameTest]
    public void A_tank_drives_as_far_as_asked_and_stops_at_once()
    {
        Toys.Floor();
        var tank = Toys.Tank(new(0, 0.5f, 0));
        Toys.Drive(tank, 50);
        Toys.AssertNear(tank.Object.Position, new(0, 0.5f, 4), 0.02f, "after a second");
        Frames(50);
        Toys.AssertNear(tank.Object.Position, new(0, 0.5f, 4), 0.02f, "a second later");
    }

    [GameTest]
    public void A_tank_turns_on_the_spot()
    {
        Toys.Floor();
        var tank = Toys.Tank(new(0, 0.5f, 0));
        Frames(10);
        for (var i = 0; i < 50; i++)
        {
            tank.Move(default, yaw: 1.8f);
            Frames();
        }
        Toys.AssertNear(tank.Object.Forward, Vector3.UnitX, 0.02f, "forward");
        Toys.AssertNear(tank.Object.Position, new(0, 0.5f, 0), 0.02f, "place");
    }

    [GameTest, TestCase(0), TestCase(45), TestCase(80)]
    public void A_wall_stops_a_tank_without_shaking_it(int yaw)
    {
        Toys.Floor();
        Toys.Block(new(0, 2, 5.1f), new(200, 4, 0.2f));
        var tank = Toys.Tank(new(-50, 0.5f, 0), yaw);
        var (deepest, tilt) = (0f, 0f);
        Toys.Drive(tank, 500, () =>
        {
            deepest = Math.Max(deepest, tank.Object.Find<Collider>()!.Bounds.Max.Z - 5);
            tilt = Math.Max(tilt, Toys.Tilt(tank.Object));
        });
        Assert.That(deepest, Is.LessThan(0.06f), "sunk into the wall");
        Assert.That(tilt, Is.LessThan(3), "tilt");
    }

    [GameTest]
    public void A_tank_climbs_a_ramp_and_drops_off_its_end_upright()
    {
        Toys.Floor();
        var slope = float.RadiansToDegrees(MathF.Atan2(2, 3));
        Toys.Block(new Vector3(0, 0, 3) + Vector3.Transform(new(0, -0.5f, 1.8f), Space.Turn(-slope, 0)), new(60, 1, 3.6f), new(-slope, 0, 0));
        Toys.Block(new(0, 1, 9), new(60, 2, 6));
        var tank = Toys.Tank(new(0, 0.5f, 0));
        var highest = 0f;
        Toys.Drive(tank, 250, () => highest = Math.Max(highest, tank.Object.Position.Y));
        Assert.That(highest, Is.GreaterThan(2.4f));
        Assert.That(tank.Object.Position.Z, Is.GreaterThan(14));
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0.5f).Within(0.03f));
        Assert.That(Toys.Tilt(tank.Object), Is.LessThan(2));
    }
}

/*
 * Checks how tanks move when they are driven step by step: on flat ground, against walls, up a
 * ramp, through crates and against each other. Toys.Drive moves a tank by 0.08 in each frame and
 * can run a check after it; other tests call Move or MoveTo themselves and then let one frame
 * pass. The worst value of a whole run is often kept, because a short jolt would not show in the
 * final position.
 */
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
        // Nobody asks for movement in this second, so the tank must not coast on the speed it had.
        Frames(50);
        Toys.AssertNear(tank.Object.Position, new(0, 0.5f, 4), 0.02f, "a second later");
    }

    [GameTest]
    public void A_tank_turns_with_its_object()
    {
        Toys.Floor();
        var tank = Toys.Tank(new(0, 0.5f, 0));
        Frames(10);
        // 50 turns of 1.8 degrees make 90, which brings forward from Z to X.
        for (var i = 0; i < 50; i++)
        {
            tank.Object.Rotation *= Space.Turn(0, 1.8f);
            tank.Move(default);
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
        // The wall's near face is at 5.1 - 0.1 = 5, so what the bounds reach beyond 5 is the depth
        // sunk in. The start at x = -50 leaves room to slide along the wall at a slant.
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
        // The offset puts the near upper edge of the turned box at z = 3 on the floor. Its length
        // of 3.6 is about √(3² + 2²), so the top meets the platform at z = 6 and height 2.
        Toys.Block(new Vector3(0, 0, 3) + Vector3.Transform(new(0, -0.5f, 1.8f), Space.Turn(-slope, 0)), new(60, 1, 3.6f), new(-slope, 0, 0));
        Toys.Block(new(0, 1, 9), new(60, 2, 6));
        var tank = Toys.Tank(new(0, 0.5f, 0));
        var highest = 0f;
        Toys.Drive(tank, 250, () => highest = Math.Max(highest, tank.Object.Position.Y));
        // On the platform the tank's middle is at 2 + 0.5 = 2.5, so this proves that it went over
        // the top and not round or through.
        Assert.That(highest, Is.GreaterThan(2.4f));
        Assert.That(tank.Object.Position.Z, Is.GreaterThan(14));
        Assert.That(tank.Object.Position.Y, Is.EqualTo(0.5f).Within(0.03f));
        Assert.That(Toys.Tilt(tank.Object), Is.LessThan(2));
    }

    [GameTest]
    public void A_tank_that_turns_on_the_spot_beside_a_wall_is_not_thrown()
    {
        Toys.Floor();
        Toys.Block(new(0, 2, 5.1f), new(200, 4, 0.2f));
        var tank = Toys.Tank(new(0, 0.5f, 3.98f));
        Frames(10);
        tank.Object.Rotation = Space.Turn(0, 45);
        Frames(50);
        // A tank turned by 45 degrees reaches √2 forward instead of 1, so it must be pushed back
        // from 3.98 to about 3.59, but no further.
        Toys.AssertNear(tank.Object.Position, new(0, 0.5f, 5 - MathF.Sqrt(2)), 0.05f);
    }

    [GameTest]
    public void A_blast_moves_a_driving_tank_as_far_as_friction_lets_it()
    {
        Toys.Floor();
        var tank = Toys.Tank(new(0, 0.5f, 0));
        Toys.Drive(tank, 10);
        tank.Velocity += new Vector3(6, 0, 0);
        Toys.Drive(tank, 50);
        // Sideways, friction stops it after 6² / (2 * 0.6 * 38) = 0.79, while 60 frames of driving
        // still make 60 * 0.08 = 4.8 forward.
        Toys.AssertNear(tank.Object.Position, new(36 / (2 * 0.6f * 38), 0.5f, 4.8f), 0.08f);
    }

    [GameTest]
    public void A_tank_falls_from_any_height_without_sinking_in()
    {
        Toys.Floor();
        // Heights run from 1 to 37.3, so the fastest land at far higher speeds than the first. The
        // gaps of 5 keep them apart.
        var tanks = Enumerable.Range(0, 12).Select(i => Toys.Tank(new(5 * i, 1 + 3.3f * i, 0))).ToArray();
        foreach (var tank in tanks)
            tank.Object.Rotation = Space.Turn(tank.Object.Position.X, 0, 20);
        var lowest = 9f;
        for (var i = 0; i < 400; i++)
        {
            Frames();
            lowest = Math.Min(lowest, tanks.Min(tank => tank.Object.Position.Y));
        }
        Assert.That(lowest, Is.GreaterThan(0.4f));
        // An upright tank rests at 0.5 and one lying on its side at 1, and both are accepted.
        Assert.That(tanks.Select(tank => tank.Object.Position.Y), Is.All.InRange(0.47f, 1.05f));
    }

    [GameTest]
    public void A_place_that_others_have_sent_is_reached_without_sinking_into_crates()
    {
        Toys.Floor();
        var (tank, crate) = (Toys.Tank(new(0, 0.5f, 0)), Toys.Crate(new(0, 0.5f, 3)));
        Frames(10);
        for (var i = 1; i <= 50; i++)
        {
            // The target is 1 mm below the resting height, as a slightly wrong received place
            // could be, and must not press the tank into the floor.
            tank.MoveTo(new(0, 0.499f, 0.08f * i), Space.Turn(0, i));
            Frames();
        }
        Toys.AssertNear(tank.Object.Position, new(0, 0.5f, 4), 0.03f);
        Toys.AssertNear(tank.Object.Forward, Vector3.Transform(Vector3.UnitZ, Space.Turn(0, 50)), 0.01f);
        Assert.That(crate.Object.Position.Z, Is.GreaterThan(5), "pushed ahead");
    }

    [GameTest]
    public void Six_tanks_that_press_towards_one_point_come_to_rest()
    {
        Toys.Floor();
        var tanks = Enumerable.Range(0, 6).Select(i => Toys.Tank(Vector3.Transform(new(0, 0.5f, 6), Space.Turn(0, 60 * i)), 60 * i + 180)).ToArray();
        var (highest, tilt, last) = (0f, 0f, 0f);
        for (var i = 0; i < 600; i++)
        {
            // The way to the middle is cut to 0.06 on each axis, so tanks keep pushing at full
            // rate until they are close. The small downward part presses them to the floor.
            foreach (var tank in tanks)
                tank.Move(Vector3.Clamp(-tank.Object.Position with { Y = 0 }, new(-0.06f), new(0.06f)) - Vector3.UnitY * 0.001f);
            var before = tanks.Select(tank => tank.Object.Position).ToArray();
            Frames();
            // Overwritten in each round, so what remains is the largest movement in the final
            // frame.
            last = tanks.Select((tank, index) => Vector3.Distance(before[index], tank.Object.Position)).Max();
            highest = Math.Max(highest, tanks.Max(tank => tank.Object.Position.Y));
            tilt = Math.Max(tilt, tanks.Max(tank => Toys.Tilt(tank.Object)));
        }
        Assert.That(highest, Is.LessThan(0.53f));
        Assert.That(tilt, Is.LessThan(2));
        Assert.That(last, Is.LessThan(0.01f), "still moving");
    }
}

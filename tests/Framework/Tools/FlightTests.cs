/*
 * Checks the ballistics and optics of VTool_Tank, largely by feeding one function's result into
 * another: a computed launch velocity, put into GetParabolaPosition, has to lead back to the
 * target. AssertClose compares vectors with a tolerance of 0.001. Gravity is a signed Y value,
 * negative for downwards, and comes from World.Gravity where a call does not pass it.
 */
namespace Tests.Framework.Tools;

public class FlightTests
{
    static void AssertClose(Vector3 actual, Vector3 expected) => Assert.That((actual - expected).Length(), Is.LessThan(0.001f), $"{actual} is not {expected}");

    [GameTest]
    public void A_shot_arrives_in_time()
    {
        World.Gravity = new(0, -9.81f, 0);
        // 10 across in 2 s needs a speed of 5, and coming back to the starting height in that time
        // needs 9.81 * 2 / 2 = 9.81 upwards.
        AssertClose(VTool_Tank.GetParabolaStartVecPos(default, new(10, 0, 0), 2), new(5, 9.81f, 0));
        var (start, end) = (new Vector3(1, 2, 3), new Vector3(-7, 5, 11));
        var velocity = VTool_Tank.GetParabolaStartVecPos(start, end, 1.5f);
        AssertClose(VTool_Tank.GetParabolaPosition(start, velocity, -9.81f, 1.5f), end);
        Assert.That(VTool_Tank.GetParabolaPositionTime(start, end, velocity), Is.EqualTo(1.5f).Within(0.001));
        AssertClose(VTool_Tank.GetParabolaPosition(default, new(1, 0, 0), -10, 1), new(1, -5, 0));
    }

    [TestCase(10, 0, 0), TestCase(10, 3, 4), TestCase(3, -6, 8)]
    public void The_speed_along_a_rising_barrel_leads_to_the_target(float x, float y, float z)
    {
        // A real speed exists only if the line of the barrel passes above the target, hence a Y of
        // 12 over targets no higher than 3.
        var (target, barrel) = (new Vector3(x, y, z), Vector3.Normalize(new(x, 12, z)));
        var speed = MathF.Sqrt(VTool_Tank.GetSqrSpeedOfParabolaTrajectory(target, barrel, -38));
        // Gravity leaves the horizontal speed alone, so flight time is horizontal distance over
        // horizontal speed.
        var seconds = target.XZ_To_Vector2().Length() / (barrel.XZ_To_Vector2().Length() * speed);
        AssertClose(VTool_Tank.GetParabolaPosition(default, barrel * speed, -38, seconds), target);
    }

    [TestCase(2), TestCase(9)]
    public void A_lob_peaks_as_high_as_one_says_and_comes_down_on_the_target(float height)
    {
        var target = new Vector3(6, 1, -8);
        var velocity = VTool_Tank.GetVelocityOfFixHeightParabola(target, height, 100, -38);
        // A throw that leaves with vertical speed v peaks at v * v / 2g above its start, here with
        // g = 38.
        Assert.That(velocity.Y * velocity.Y / 2 / 38, Is.EqualTo(height).Within(0.001));
        // 10 is the horizontal distance to the target, the length of (6, -8).
        AssertClose(VTool_Tank.GetParabolaPosition(default, velocity, -38, 10 / velocity.XZ_To_Vector2().Length()), target);
        // A limit of 2 cuts the horizontal speed but not the height, so this lob comes down short
        // of the target.
        var slow = VTool_Tank.GetVelocityOfFixHeightParabola(target, height, 2, -38);
        Assert.That((slow.Y, slow.XZ_To_Vector2().Length()), Is.EqualTo((velocity.Y, 2f)));
    }

    [GameTest]
    public void Where_there_is_no_answer_there_is_still_a_number()
    {
        Vector3[] velocities =
        [
            VTool_Tank.GetParabolaStartVecPos(default, new(1, 0, 0), 0),
            VTool_Tank.GetVelocityOfFixHeightParabola(new(1, 0, 0), 0, 10, -38),
            VTool_Tank.GetVelocityOfFixHeightParabola(new(1, 0, 0), 3, 10, 0),
            VTool_Tank.GetVelocityOfFixHeightParabola(default, 3, 10, -38),
            VTool_Tank.GetVelocityOfFixHeightParabola(new(1, 0, 0), -1, 10, -38),
            VTool_Tank.Refract(-Vector3.UnitY, Vector3.UnitY, 1.33f),
            VTool_Tank.Refract(new(1, -0.1f, 0), Vector3.UnitY, 0.5f),
        ];
        // The inputs lead to divisions by zero, roots of negative numbers or total reflection. A
        // NaN or an infinity in one component spreads to the squared length, so one check covers
        // all three.
        Assert.That(velocities.Select(velocity => float.IsFinite(velocity.LengthSquared())), Is.All.True);
        Assert.That(VTool_Tank.GetSqrSpeedOfParabolaTrajectory(new(1, 0, 0), Vector3.UnitY, -38), Is.Zero);
        Assert.That(VTool_Tank.GetParabolaPositionTime(default, Vector3.UnitX, Vector3.UnitY), Is.Zero);
    }

    [Test]
    public void Light_bends_towards_the_normal_in_water()
    {
        AssertClose(VTool_Tank.Refract(-Vector3.UnitY, Vector3.UnitY, 1.33f), -Vector3.UnitY);
        var bent = VTool_Tank.Refract(new(3, -3, 0), new(0, 2, 0), 1.33f);
        // The ray comes in at 45°, so by Snell's law the sine inside is √0.5 / 1.33. Neither
        // argument has length 1, yet the result must.
        Assert.That((bent.X * 1.33f, bent.Length()), Is.EqualTo((MathF.Sqrt(0.5f), 1f)).Using<float>((a, b) => MathF.Abs(a - b) < 0.001f));
        Assert.That(bent.Y, Is.Negative);
        // Here the sine would be 0.995 / 0.5, above 1: no refracted ray exists, and the direction
        // along the surface is expected instead.
        AssertClose(VTool_Tank.Refract(new(1, -0.1f, 0), Vector3.UnitY, 0.5f), Vector3.UnitX);
        var chance = new Random(1);
        for (var i = 0; i < 300; i++)
        {
            var straight = new Vector3(chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f, chance.NextSingle() - 0.5f).Normalised();
            AssertClose(VTool_Tank.Refract(straight, -straight, 1.33f), straight);
        }
    }

    [GameTest]
    public void A_flight_is_probed_until_it_meets_something()
    {
        Place(new("wall", at: new(10, 0, 0)) { new BoxCollider { Size = new(1, 50, 50) } });
        AssertClose(VTool_Tank.GetParabolaLineHitPoint(default, new(10, 0, 0), 0, Layer.Default), new(9.5f, 0, 0));
        // The wall is not on this layer, so the end of the probed path comes back: 2.4 s at speed
        // 10 give 24, and -1 * 2.4² / 2 gives -2.88.
        AssertClose(VTool_Tank.GetParabolaLineHitPoint(default, new(10, 0, 0), -1, Layer.Water), new(24, -2.88f, 0));
    }

    [Test]
    public void Smooth_ways_begin_and_end_slowly()
    {
        Assert.That(new[] { 0, 0.5f, 1 }.Select(VTool_Tank.SmoothLerp01), Is.EqualTo(new[] { 0, 0.5f, 1 }));
        Assert.That((VTool_Tank.SmoothLerp(0, 10, 0.5f), VTool_Tank.SmoothLerp(0, 10, 2)), Is.EqualTo((5f, 0f)));
    }
}

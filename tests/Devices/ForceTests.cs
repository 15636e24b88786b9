/*
 * Checks devices that push or turn things: a force field, a spinner and a motor with its way home.
 * The tests place the device, run about a second of frames at fifty a second, and compare speed or
 * direction within a tolerance.
 */
using Game.Combat.Surroundings;
using Game.Devices.Forces;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Devices;

public sealed class ForceTests
{
    [GameTest]
    public void A_force_field_drives_shells_on_whichever_way_they_fly([Values(1, -1)] int way)
    {
        using var battle = Range.Begin();
        Place(new("wind") { new ForceField() });
        Range.Fire(from: new(0, 5, 0), velocity: new(0, 0, 12 * way));
        battle.Frames(51);
        // The field adds 6 in the direction of flight: 12 becomes 18, and -12 becomes -18.
        Assert.That(Range.Shell.rigidBody!.Velocity.Z, Is.EqualTo(18 * way).Within(0.3f));
    }

    [GameTest]
    [TestCase(Axis.up, 1, 0, 0)]
    [TestCase(Axis.forward, 0, 1, 0)]
    public void A_spinner_turns_its_object_or_a_body(Axis axis, float x, float y, float z)
    {
        var top = Place(new("top") { new Spinner { axis = axis, rotateSpeed = 90 } });
        var plate = new Body { IsKinematic = true };
        Place(new("plate") { plate, new BoxCollider(), new Spinner { axis = axis, rotateSpeed = 90, rigidBody = plate } });
        // Fifty frames at 90 degrees a second make a quarter turn, which takes Forward to (1, 0,
        // 0) about the up axis and Right to (0, 1, 0) about the forward axis.
        Frames(50);
        foreach (var turned in new[] { top, plate.Object })
            Assert.That(Vector3.Distance(axis == Axis.up ? turned.Forward : turned.Right, new(x, y, z)), Is.LessThan(0.1f), turned.Name);
    }

    [GameTest]
    public void A_motor_runs_as_long_as_somebody_asks_and_its_car_goes_home_when_told()
    {
        var push = new ConstantForce();
        var motor = new ElectricObjectController { constForce = push, force = new(0, 0, 10) };
        var home = new ResetAbleObject();
        var car = Place(new("car") { new Body { HasGravity = false }, new BoxCollider(), push, motor, home });
        // The three speeds build on one another: up to 10, rolling on at 10, back to 0.
        Assert.That(SpeedAfter(motor.AddForceZ), Is.EqualTo(10).Within(0.5f));
        Assert.That(SpeedAfter(static () => { }), Is.EqualTo(10).Within(0.5f), "it only rolls on");
        Assert.That(SpeedAfter(motor.AddForceZBack), Is.EqualTo(0).Within(0.7f));
        Frames(2);
        home.ResetSelf();
        Frames(2);
        Assert.That((car.Position, car.Get<Body>().Velocity), Is.EqualTo((Vector3.Zero, Vector3.Zero)));

        // Asks anew before each of the fifty frames, because the motor pushes only while it is
        // asked.
        float SpeedAfter(Action ask)
        {
            for (var i = 0; i < 50; i++)
            {
                ask();
                Frames();
            }
            return car.Get<Body>().Velocity.Z;
        }
    }
}

/*
 * Checks that wheels, track links and a recoiling gun move by the right amount for the time or way
 * that has passed. Put joins a track, its wheel group and the wheel under a DrivenTank, whose Way
 * and speed stand for driving while it keeps its place. Single frames of known length then make
 * the expected turn or shift exact.
 */
using Game.Combat.RunningGear;
using Game.Tanks.E1;

namespace Tests.Combat.RunningGear;

public sealed class TankTrackTests
{
    [GameTest, TestCase(1, 3.5f), TestCase(-1, 3.5f), TestCase(1, -3.5f)]
    public void Wheels_turn_as_fast_as_the_tank_drives(int way, float speed)
    {
        var (wheel, tank) = Put(new TankTrack { wheelGroups = Wheels(out var group) }, group);
        (tank.Way, tank.speed) = (way, speed);
        Frames(3);
        var before = wheel.LocalRotation;
        Application.Current.Frame(0.02f);
        var turn = Quaternion.Inverse(before) * wheel.LocalRotation;
        // A quaternion's X is the sine of half the angle about that axis. 3.5 m/s for 0.02 s on a
        // radius of 0.1575 gives 0.444 rad; the direction comes from way, so a speed of -3.5 turns
        // it the same.
        Assert.That(2 * MathF.Asin(turn.X), Is.EqualTo(way * 3.5f * 0.02f / 0.1575f).Within(1e-3));
    }

    [GameTest]
    public void A_pulled_track_goes_by_its_way_and_a_lifted_one_not_at_all()
    {
        var track = new TankTrack { wheelGroups = Wheels(out var group), AutoCalculateDis = true };
        var (wheel, tank) = Put(track, group);
        tank.Way = 1;
        Frames(3);
        // Moving 0.0315 back on a radius of 0.1575 is -0.2 rad, though Way says forwards.
        tank.Object.Position += new Vector3(0, 0, -0.0315f);
        Frames();
        Assert.That(2 * MathF.Asin(wheel.LocalRotation.X), Is.EqualTo(-0.2f).Within(1e-3), "backwards, whatever the tank says");
        track.EnableTrack = false;
        tank.Object.Position += new Vector3(0, 0, -0.0315f);
        Frames();
        Assert.That(2 * MathF.Asin(wheel.LocalRotation.X), Is.EqualTo(-0.2f).Within(1e-3));
    }

    [GameTest]
    public void The_links_of_a_model_run_below_the_hull_while_it_drives()
    {
        var tank = DrivenTank.Put(Model.Of<E1Model>().StandInBattle(Color.White));
        tank.Way = 1;
        // At this speed a frame of 0.02 s covers a quarter of a link's pitch, which is one of the
        // four looks.
        tank.speed = RollingLinks.Pitch / 4 / 0.02f;
        Frames(3);
        var looks = new List<int>();
        for (var i = 0; i < 4; i++)
        {
            Application.Current.Frame(0.02f);
            var shown = (ModelPiece)tank.Object.Part("left track").Get<ModelView>().Shape;
            looks.Add(shown.Looks.ToList().IndexOf(shown));
        }
        // The index goes down by one per frame and wraps from 0 to 3: (0 - 3 + 4) % 4 is 1.
        Assert.That(looks.Zip(looks.Skip(1), (one, next) => (one - next + 4) % 4), Is.All.EqualTo(1));
    }

    [GameTest]
    public void A_gun_is_back_in_a_seventh_of_the_time_and_home_after_all_of_it()
    {
        var gun = Place(new("gun", at: new(0, 1, 2), turn: new(-90, 0, 0)) { new ControllableRecoil { offset = 0.3f } });
        Frames();
        gun.Get<ControllableRecoil>().StartRecoil(0.7f);
        Application.Current.Frame(0.1f);
        Assert.That(gun.LocalPosition.Y, Is.EqualTo(0.7f).Within(1e-3), "it looks up, and so slides down");
        for (var i = 0; i < 3; i++)
            Application.Current.Frame(0.1f);
        // After 0.4 of 0.7 s, half of the 0.6 s way home is done: 0.7 + 0.15.
        Assert.That(gun.LocalPosition.Y, Is.EqualTo(0.85f).Within(1e-3));
        for (var i = 0; i < 3; i++)
            Application.Current.Frame(0.1f);
        Assert.That(gun.LocalPosition, Is.EqualTo(new Vector3(0, 1, 2)).Using<Vector3>((one, other) => Vector3.Distance(one, other) < 1e-3f));
    }

    /// <summary>
    /// The group is handed out as well, because Put also needs it as a component of the track's
    /// object.
    /// </summary>
    static TankWheelsGroup[] Wheels(out TankWheelsGroup group) => [group = new() { wheelsTrans = [new("wheel")] }];

    static (SceneObject Wheel, DrivenTank Tank) Put(TankTrack track, TankWheelsGroup group)
    {
        var wheel = group.wheelsTrans[0];
        return (wheel, DrivenTank.Put(new("track") { track, group, wheel }));
    }
}

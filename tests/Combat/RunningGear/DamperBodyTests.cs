/*
 * Checks how a tank's hull rocks on its springs and how its looks lag behind a turn. The tests put
 * a DrivenTank into the scene, which reports driving without leaving its place, step the game
 * frame by frame and read the pose of the model's parts. Sixty frames make a second. Settling
 * frames come before a push or turn, so that an earlier swing does not mix with the measured one.
 */
using Game.Combat.RunningGear;
using Game.Tanks.E1;
using Game.Tanks.Kit;
using Tests.Effects;

namespace Tests.Combat.RunningGear;

public sealed class DamperBodyTests
{
    /// <summary>
    /// The first access puts the tank into the scene and later ones return the same tank, so
    /// setting Way or reading Hull is enough to create it.
    /// </summary>
    DrivenTank Tank => field ??= DrivenTank.Put(Model.Of<E1Model>().StandInBattle(Color.White));
    SceneObject Hull => Tank.Object.Part("hull");

    /// <summary>Degrees: above 0 the nose looks up.</summary>
    float Nose => float.RadiansToDegrees(MathF.Asin(Hull.Forward.Y));

    /// <summary>Each letter is a tenth of a second: f forwards, b backwards, - standing. The last one is looked at.</summary>
    [GameTest, TestCase("f", 1), TestCase("b", -1), TestCase("ffffffffff-", -1), TestCase("bbbbbbbbbb-", 1), TestCase("ffffffffffb", -1), TestCase("ffffffffffffffffffff", 0)]
    public void The_nose_lifts_at_the_start_and_dips_at_the_end(string ride, int way)
    {
        Tank.Way = 0;
        Frames(5);
        foreach (var leg in ride)
        {
            Tank.Way = leg == 'f' ? 1 : leg == 'b' ? -1 : 0;
            Frames(6);
        }
        // The sign of way orders the bounds: -1 gives -8 to -2 degrees. With 0, after two seconds
        // of steady driving, the nose must be level again.
        Assert.That(Nose, way == 0 ? Is.EqualTo(0).Within(0.1f) : Is.InRange(Math.Min(2 * way, 8 * way), Math.Max(2 * way, 8 * way)));
        Tank.Way = 0;
        Frames(120);
        Assert.That(Hull.Position, Is.EqualTo(Vector3.Zero).Using<Vector3>((one, other) => Vector3.Distance(one, other) < 5e-3f), "it comes to rest where it was");
    }

    [GameTest]
    public void The_hull_leans_away_from_a_shot_however_the_tank_stands([Values(0, 130)] float yaw)
    {
        // The looks follow a turn only gradually, so a second passes before the shot.
        Tank.Object.Rotation = Space.Turn(0, yaw);
        Frames(60);
        Hull.Get<DamperBody>().FireRecoil(Tank.Object.Forward);
        Frames(6);
        Assert.That(Nose, Is.GreaterThan(2));
        Frames(120);
        Hull.Get<DamperBody>().FireRecoil(Tank.Object.Right);
        Frames(6);
        // A shot to the right lifts the right side, by about 4.6 degrees (sine 0.08), and must
        // leave the nose level.
        Assert.That((Hull.Right.Y, Nose), Is.EqualTo((0.08f, 0f)).Using<(float, float)>((one, other) => Math.Abs(one.Item1 - other.Item1) < 0.05f && Math.Abs(one.Item2 - other.Item2) < 0.5f));
    }

    [GameTest]
    public void A_shot_shoves_the_hull_back_and_the_harder_the_farther([Values(0.6f, 1.7f)] float strength)
    {
        Onlooker.Arrive();
        Tank.Way = 0;
        Frames(5);
        Hull.Get<DamperBody>().FireRecoil(Tank.Object.Forward, strength);
        Frames(3);
        // The dot product is negative for a backward shove: 0.06 for strength 0.6, 0.17 for 1.7.
        Assert.That(Vector3.Dot(Hull.Position, Tank.Object.Forward), Is.EqualTo(-0.1f * strength).Within(0.02f));
        Frames(20);
        Assert.That(Hull.Position.Length(), Is.EqualTo(0).Within(0.01f));
    }

    [GameTest, TestCase(1), TestCase(-1)]
    public void It_leans_out_of_a_curve(int side)
    {
        Tank.Way = 1;
        Frames(60);
        for (var i = 0; i < 15; i++)
        {
            // Fifteen frames of 4 degrees make a 60 degree curve in a quarter of a second.
            Tank.Object.Rotation *= Space.Turn(0, 4 * side);
            Frames();
        }
        Assert.That(Hull.Right.Y * side, Is.InRange(0.02f, 0.12f));
    }

    /// <summary>The tank itself has turned at once: only its looks take their time.</summary>
    [GameTest, TestCase("E1", 0.08f), TestCase("E100", 0.2f)]
    public void Its_looks_swing_into_a_new_direction_the_heavier_the_slower(string type, float seconds)
    {
        var model = Model.All<TankModel>().Single(model => model.Pieces[0].Name == type);
        var tank = DrivenTank.Put(model.StandInBattle(Color.White));
        Frames(30);
        tank.Object.Rotation = Space.Turn(0, 90);
        Frames(2);
        var (last, time) = (0f, 0f);
        // Counts the time until 75 of the 90 degrees are done, so 0.08 s is about five frames.
        for (; Yaw() < 75; time += 1 / 60f, Frames())
        {
            Assert.That(Yaw(), Is.InRange(last, 90));
            last = Yaw();
        }
        Assert.That(time, Is.EqualTo(seconds).Within(seconds * 0.3f));
        Frames(60);
        Assert.That(Yaw(), Is.EqualTo(90).Within(0.2f));

        float Yaw() => Space.Angle(Vector3.UnitZ, tank.Object.Part("left track").Forward, Vector3.UnitY);
    }

    [GameTest]
    public void No_long_frame_throws_it_off()
    {
        var hull = Hull;
        Frames(5);
        hull.Get<DamperBody>().Bump();
        for (var i = 0; i < 50; i++)
        {
            // Half a second is thirty usual frames at once; the bounce must stay bounded all the
            // same.
            Application.Current.Frame(0.5f);
            Assert.That(Hull.Position.Y, Is.InRange(-0.125f, 0.145f));
        }
        Frames(100);
        Assert.That(Hull.Position.Y, Is.EqualTo(0).Within(5e-3));
    }
}

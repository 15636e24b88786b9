/*
 * Checks the course of a ballistic missile as pure calculation, without a scene. BallisticPath
 * gives place, velocity and state for a time: up, a quarter turn, level, a quarter turn, down.
 */
using Game.Combat.Missiles;
using static Game.Combat.Missiles.BallisticMissileState;

namespace Tests.Combat.Missiles;

public class BallisticPathTests
{
    /// <summary>
    /// From the numbers in Path: 14 m/s at 40 m/s² takes 0.35 s and 2.45 m. The climb goes on to 8
    /// - 1 = 7, and a quarter turn of radius 1 lasts about 0.11 s. The level part runs from z = 1
    /// to 19, 18 m in 1.29 s.
    /// </summary>
    [Test]
    [TestCase(0.35f, State2_GoUp, 0, 2.45f, 0, 14)]
    [TestCase(0.675f, State3_RotateToHorizontal, 0, 7, 0, 14)]
    [TestCase(0.788f, State4_GoHorizontal, 1, 8, 14, 0)]
    [TestCase(2.074f, State5_RotateDown, 19, 8, 14, 0)]
    [TestCase(2.186f, State6_FreeDown, 20, 7, 0, -14)]
    public void A_usual_missile_is_known_to_be_there(float time, BallisticMissileState state, float z, float y, float forwards, float upwards)
    {
        var path = Path(new(0, 0, 20));
        var place = path.At(time, out var velocity);
        Assert.That(path.StateAt(time), Is.EqualTo(state));
        Assert.That(Vector3.Distance(place, new(0, y, z)), Is.LessThan(0.03f), $"{place}");
        Assert.That(Vector3.Distance(velocity, new(0, upwards, forwards)), Is.LessThan(0.3f), $"{velocity}");
    }

    /// <summary>
    /// The two turns need 2 metres, so nearer targets are passed by that much. The end is 7 above
    /// the start, or level with a target that is higher, as with 30.
    /// </summary>
    [Test]
    [TestCase(0, 0, 0, 2, 7, TestName = "Right_above_the_launcher_it_comes_down_ahead")]
    [TestCase(0, 0, 0.5f, 2, 7)]
    [TestCase(0, 0, 2, 2, 7)]
    [TestCase(9, -3, 12, 15, 7)]
    [TestCase(0, 30, 20, 20, 30, TestName = "It_climbs_over_a_high_target")]
    public void It_never_jumps_and_comes_down_on_its_target(float x, float y, float z, float away, float summit)
    {
        const float Step = 0.001f;
        var (start, target) = (new Vector3(5, 1, 5), new Vector3(x, y, z));
        var path = new BallisticPath(start, start + target, speed: 14, height: 8, acceleration: 40, radius: 1, ahead: Vector3.UnitZ);
        var last = start;
        // Runs a little past the end, where the place must stay put: at 14 m/s another 0.1 s would
        // miss the expected height by far.
        for (var time = 0f; time < path.Seconds + 0.1f; time += Step)
        {
            var place = path.At(time, out var velocity);
            Assert.That(Vector3.Distance(place, last), Is.LessThan(14 * Step * 1.2f), $"after {time} s");
            Assert.That(velocity.Length(), Is.LessThan(14.01f));
            last = place;
        }
        Assert.That((last - start).Y, Is.EqualTo(summit).Within(0.01f));
        Assert.That(((last - start) with { Y = 0 }).Length(), Is.EqualTo(away).Within(0.01f));
    }

    static BallisticPath Path(Vector3 target) => new(default, target, speed: 14, height: 8, acceleration: 40, radius: 1, ahead: Vector3.UnitZ);
}

/*
 * Checks that WheelWatch adds up the steps heard between two frames and reconciles them with the
 * last value the library gives. That value decides the direction, and a zero cancels the steps.
 */
using Engine.Desktop.Input;

namespace Tests.Input;

public class WheelWatchTests
{
    [TestCase(new[] { 1f, 1, 1 }, 1, 3)]
    [TestCase(new[] { -0.25f, -0.5f }, -0.5f, -0.75f, Description = "a touchpad")]
    [TestCase(new[] { 1f, 1 }, 0, 0, Description = "over another window")]
    [TestCase(new[] { 1f, 1 }, -1, -2, Description = "the player has turned it round")]
    [TestCase(new float[0], 1, 1, Description = "where only the library hears of it")]
    public void All_steps_between_two_frames_count(float[] steps, float last, float all)
    {
        var wheel = new WheelWatch();
        foreach (var step in steps)
            wheel.Turn(step);
        // The second call has no steps left and returns just the library's value, so nothing is
        // counted twice.
        Assert.That((wheel.Take(last), wheel.Take(last)), Is.EqualTo((all, last)));
    }
}

/*
 * Checks how TimeSpeedController makes one Time.Scale out of timed slow motions, a default speed
 * and a pause, with frames of 0.02 s.
 */
namespace Tests.Framework;

public class TimeSpeedTests
{
    [GameTest]
    public void The_strongest_slow_motion_counts_until_its_real_time_is_up()
    {
        Place(new("module") { new TimeSpeedController() });
        foreach (var (seconds, speed) in ((float, float)[])[(0.07f, 0.5f), (0.03f, 0.2f), (0.11f, 1.5f)])
            TimeSpeedController.AddTimeSpeedChangePool(new(seconds, speed));
        var scales = new List<float>();
        for (var i = 0; i < 5; i++)
        {
            Frames();
            scales.Add(Time.Scale);
        }
        // 0.2 is over in the second frame (0.04 > 0.03) and 0.5 in the fourth (0.08 > 0.07). The
        // request for 1.5 still runs then, yet the scale is 1.
        Assert.That(scales, Is.EqualTo(new[] { 0.2f, 0.5f, 0.5f, 1, 1 }));
    }

    [GameTest]
    public void A_pause_stops_the_game_but_not_the_end_of_its_slow_motion()
    {
        TimeSpeedController.AddTimeSpeedChangePool(new(1, 0.1f));
        Place(new("module") { new TimeSpeedController() });
        TimeSpeedController.DefaultSpeed = 2;
        TimeSpeedController.AddTimeSpeedChangePool(new(0.05f, 0.5f));
        TimeSpeedController.Pause(true);
        Frames(2);
        Assert.That(Time.Scale, Is.Zero);
        TimeSpeedController.Pause(false);
        // With this frame 0.06 s have passed, more than the 0.05 s asked for, because the two
        // paused frames count too.
        Frames();
        Assert.That(Time.Scale, Is.EqualTo(2), "what was asked for before there was a controller is forgotten");
    }
}

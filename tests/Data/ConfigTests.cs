/*
 * Checks values that Config works out from the world around it: the gravity, the name of the
 * active scene and the number of a tank type. They are read again after each change, so a value
 * kept from an earlier reading would fail here.
 */
namespace Tests.Data;

public class ConfigTests
{
    [GameTest]
    public void Jumps_and_mortars_follow_the_gravity()
    {
        var up = new List<(float, float, float)>();
        foreach (var gravity in (float[])[38, 20, 8])
        {
            World.Gravity = new(0, -gravity, 0);
            // The multiplier is gravity / 40 but at least 0.45 (8 / 40 would be 0.2), and the
            // spring's height is 26 times that. The mortar's speed goes with the root: 14 × √(20 /
            // 38) = 10.16.
            up.Add((MathF.Round(Config.FixedAddVelMultiply, 3), MathF.Round(Config.SpringChanged.Y, 3), MathF.Round(Config.MortarShellSpeed, 2)));
        }
        Assert.That(up, Is.EqualTo(new[] { (0.95f, 24.7f, 14f), (0.5f, 13f, 10.16f), (0.45f, 11.7f, 6.42f) }));
        World.Gravity = World.EarthGravity;
        Assert.That(Config.MortarShellSpeed, Is.EqualTo(14));
        // Only the level part of the direction counts, stretched to length 7. Straight up leaves
        // no level part, which must give 0 and not a division by zero.
        Assert.That(Config.GetSpringChangeVelocityByForwardVec(new(-3, 9, 0)), Is.EqualTo(new Vector3(-7, Config.SpringChanged.Y, 0)));
        Assert.That(Config.GetSpringChangeVelocityByForwardVec(Vector3.UnitY), Is.EqualTo(new Vector3(0, Config.SpringChanged.Y, 0)));
    }

    [GameTest]
    public void Shots_wait_a_frame_only_online()
    {
        var delays = new List<int>();
        foreach (var scene in (string[])["Home", "Game_OL_3", "ConstructGameScene"])
        {
            Scene.Load($"Tests/Scenes/{scene}");
            Frames(2);
            delays.Add(Config.TurretFrameDelay);
        }
        Assert.That(delays, Is.EqualTo(new[] { 0, 1, 0 }));
    }

    /// <summary>
    /// The cases sit on both sides of each border: 1000 still has 4 properties, 1001 has 5.
    /// </summary>
    [TestCase(1, 4), TestCase(1000, 4), TestCase(1001, 5), TestCase(2000, 5), TestCase(2001, 6)]
    public void Tanks_of_later_series_have_more_to_upgrade(int tankType, int count) => Assert.That(Config.TankPropertyCount(tankType), Is.EqualTo(count));
}

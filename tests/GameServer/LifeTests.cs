/*
 * Plays whole simulated lives, one Evening per day, and holds the pace of rewards against fixed
 * limits. One test measures gaps between rewards over 90 short evenings, the other compares the
 * day each tank arrives with the Journey forecast. Both begin with seed 1.
 */
using Game.Data.Balance;

namespace Tests.GameServer;

/// <summary>What the tables promise is what somebody gets who plays on the real game server.</summary>
public class LifeTests
{
    [GameTest]
    public void Who_plays_twenty_minutes_a_day_soon_has_something_new_even_after_months()
    {
        var life = new Life(seed: 1);
        var (tanks, stars, waits, starWaits, longest, longestForStar) = (0, 0, 0, 0, 0, 0);
        for (var day = 0; day < 90; day++)
        {
            life.Evening(day, minutes: 20);
            starWaits = life.Stars > stars ? 0 : starWaits + 1;
            // Relies on starWaits being updated just before: a star tonight makes it 0, and the
            // minimum then ends this wait too.
            waits = life.Tanks.Count() > tanks ? 0 : Math.Min(waits + 1, starWaits);
            (tanks, stars) = (life.Tanks.Count(), life.Stars);
            (longest, longestForStar) = (Math.Max(longest, waits), Math.Max(longestForStar, starWaits));
        }
        Assert.That(longest, Is.LessThan(7), "evenings without a tank or a star");
        Assert.That(longestForStar, Is.LessThan(10), "evenings without a star");
        Assert.That(life.Player.GetInt("coin"), Is.LessThan(10_000), "there is a use for coins when all tanks are bought that cost some");
    }

    [GameTest]
    public void Tanks_come_when_the_balance_says()
    {
        var life = new Life(seed: 1);
        var hours = new Dictionary<TankType, float>();
        for (var day = 0; day < 40; day++)
        {
            life.Evening(day, minutes: 60);
            foreach (var tank in life.Tanks)
                hours.TryAdd(tank, day + 1);
        }
        // An evening is one hour, so days count as hours. A missing tank counts as 40, beyond the
        // widest tolerance: 25 + 3 + 25/3 is about 36.
        foreach (var (tank, expected) in new Journey(CommonTool.IsInGame).Steps)
            if (expected < 25 && TableReader.TankPropertiesTable[(int)tank].unlock_type is "coin" or "cube" or "store" or "condition") // boxes are luck
                Assert.That(hours.GetValueOrDefault(tank, 40), Is.EqualTo(expected).Within(3 + expected / 3), $"{tank}");
    }
}

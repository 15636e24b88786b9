/*
 * Feeds a CalmLog with a clock and a list of the test's own, so that minutes pass without waiting.
 * One test repeats complaints which differ only in their numbers, the other invents different
 * words while the clock stands still.
 */
using GameServer;

namespace Tests.GameServer;

public class CalmLogTests
{
    [Test]
    public void A_flood_of_complaints_is_a_line_a_minute_for_each_kind()
    {
        var (lines, now) = (new List<string>(), 0L);
        var log = new CalmLog(line => lines.Add(line.Text), () => now);
        // In a minute 60 times 100 lines of each kind come. The first is written and 5999 are held
        // back, which the next written line of that kind reports as (+5999).
        for (var second = 0; second < 150; second++, now += 1000)
            for (var i = 0; i < 100; i++)
            {
                log.Write(new(LogKind.Info, $"【Error】192.0.2.{i}: nonsense {second}"));
                log.Write(new(LogKind.Error, $"A battle has failed for {i} players."));
            }
        // Ordinary lines are not held back, even if they differ only in their numbers.
        log.Write(new(LogKind.Info, "Player 5 takes place 3."));
        log.Write(new(LogKind.Info, "Player 6 takes place 4."));
        Assert.That(lines, Is.EqualTo(new[]
        {
            "【Error】192.0.2.0: nonsense 0", "A battle has failed for 0 players.",
            "【Error】192.0.2.0: nonsense 60 (+5999)", "A battle has failed for 0 players. (+5999)",
            "【Error】192.0.2.0: nonsense 120 (+5999)", "A battle has failed for 0 players. (+5999)",
            "Player 5 takes place 3.", "Player 6 takes place 4.",
        }));
    }

    [Test]
    public void Whoever_thinks_up_new_words_all_the_time_is_one_kind()
    {
        var (lines, now) = (0, 0L);
        var log = new CalmLog(_ => lines++, () => now);
        // Gives 26 letters times 50 lengths, 1300 different texts: "a" for 0, "aa" for 26, and "a"
        // again for 1300.
        for (var i = 0; i < 10_000; i++)
            log.Write(new(LogKind.Error, new string((char)('a' + i % 26), 1 + i / 26 % 50)));
        Assert.That(lines, Is.LessThan(60));
        now += 60_000;
        log.Write(new(LogKind.Error, "something else"));
        Assert.That(lines, Is.LessThan(62).And.GreaterThan(50));
    }
}

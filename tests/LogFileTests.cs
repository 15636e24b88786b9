/*
 * Checks that LogFile limits its size by moving older lines to a second file, and that two logs
 * open under one name write to different files. Each test uses a fresh random name in Folders.Data
 * and reads the files after the logs are disposed.
 */
using Clatterfield;

namespace Tests;

public class LogFileTests
{
    [Test]
    public void A_long_run_keeps_its_end_and_stays_small()
    {
        const int Count = 50_000;
        var (name, text) = ($"{Guid.NewGuid():N}", new string('x', 80));
        using (var log = new LogFile(name))
            Parallel.For(0, Count, _ => log.Write(text));
        var (old, last) = (new FileInfo(Path.Combine(Folders.Data, $"{name}.old.log")), new FileInfo(Path.Combine(Folders.Data, $"{name}.log")));
        Assert.That(old.Length, Is.InRange(LogFile.Longest, LogFile.Longest + 1000));
        Assert.That(last.Length, Is.InRange(1000, LogFile.Longest + 1000));
        // The first line is exempt. The others must be whole, though many threads wrote at once.
        Assert.That(File.ReadLines(last.FullName).Skip(1), Has.All.EndsWith($" {text}"));
    }

    [Test]
    public void Games_that_run_at_the_same_time_leave_each_other_s_alone()
    {
        var name = $"{Guid.NewGuid():N}";
        using (var first = new LogFile(name))
        using (var second = new LogFile(name))
        {
            first.Write("first");
            second.Write("second");
            first.Write("first again");
        }
        Assert.That(File.ReadAllText(Path.Combine(Folders.Data, $"{name}.log")), Does.Contain("first").And.Contain("again").And.Not.Contain("second"));
        Assert.That(File.ReadAllText(Path.Combine(Folders.Data, $"{name}-2.log")), Does.Contain("second"));
    }
}

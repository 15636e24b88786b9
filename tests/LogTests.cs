namespace Tests;

public class LogTests
{
    [GameTest]
    public void Lines_of_all_workers_come_home_in_their_order()
    {
        var (home, heard) = (Environment.CurrentManagedThreadId, new List<(LogKind, string, bool)>());
        Log.Written += line => heard.Add((line.Kind, line.Text.Split('\n')[0], Environment.CurrentManagedThreadId == home));
        Task.Run(() => Log.Info("from a task")).Wait();
        var thread = new Thread(() => Log.Info("from a thread"));
        thread.Start();
        thread.Join();
        Log.Info("from here");
        Frames();
        Assert.That(heard, Is.EqualTo(new[] { (LogKind.Info, "from here", true), (LogKind.Info, "from a task", true), (LogKind.Info, "from a thread", true) }));
        heard.Clear();
        Log.Warn("careful");
        Log.Error("wrong");
        Log.Error("very wrong.", new IOException("no disk"));
        Assert.That(heard, Is.EqualTo(new[]
        {
            (LogKind.Warning, "careful", true), (LogKind.Error, "wrong", true), (LogKind.Exception, "very wrong. System.IO.IOException: no disk", true),
        }));
        GameTestAttribute.Errors.Clear();
    }

    [GameTest]
    public void A_listener_that_logs_or_fails_does_not_go_round_for_ever()
    {
        var lines = 0;
        Log.Written += _ =>
        {
            lines++;
            Log.Info("I heard something.");
            throw new InvalidOperationException("and it was too much");
        };
        Log.Info("one");
        Log.Info("two");
        Assert.That(lines, Is.EqualTo(2));
    }
}

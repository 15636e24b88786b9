/*
 * Checks which log lines a writer and a listener get, in which order and on which thread.
 * Log.Writer follows the flow of execution from the place where it is set, into the tasks started
 * there. Log.Written hears lines of this thread at once, and those of other threads when frames
 * run on this one. A listener may log and throw while it is being called.
 */
namespace Tests;

public class LogTests
{
    [Test]
    public void A_writer_has_the_lines_of_its_thread_and_of_all_work_from_there()
    {
        var lines = new List<string>();
        Log.Writer = line => lines.Add(line.Text);
        Log.Info("here");
        Task.Run(static () => Log.Info("a task")).Wait();
        // Without the flow, the new task doesn't inherit the writer, so "a stranger" is missing
        // from the list below.
        using (ExecutionContext.SuppressFlow())
            Task.Run(static () => Log.Info("a stranger")).Wait();
        Log.Writer = null;
        Assert.That(lines, Is.EqualTo(new[] { "here", "a task" }));
    }

    [GameTest]
    public void Lines_of_all_workers_come_home_in_their_order()
    {
        var (home, heard) = (Environment.CurrentManagedThreadId, new List<(LogKind, string, bool)>());
        // Keeps the first line of the text, because that of an exception may run over several.
        Log.Written += line => heard.Add((line.Kind, line.Text.Split('\n')[0], Environment.CurrentManagedThreadId == home));
        Task.Run(() => Log.Info("from a task")).Wait();
        var thread = new Thread(() => Log.Info("from a thread"));
        thread.Start();
        thread.Join();
        Log.Info("from here");
        Frames();
        // What was logged last is heard first: the lines of the workers wait for Frames().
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
    public void A_listener_may_answer_and_fail_but_not_go_round_for_ever()
    {
        var heard = new List<string>();
        Log.Written += line =>
        {
            heard.Add(line.Text);
            Log.Info($"{line.Text}!");
            throw new InvalidOperationException("That was too much.");
        };
        Log.Info("one");
        Log.Info("two");
        // The answer "one!" is heard, but the answer to it, "one!!", is not. The exception neither
        // reaches the caller nor removes the listener, as "two" shows.
        Assert.That(heard, Is.EqualTo(new[] { "one", "one!", "two", "two!" }));
    }
}

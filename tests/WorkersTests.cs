using System.Collections.Concurrent;

namespace Tests;

public sealed class WorkersTests
{
    /// <summary>Forty tanks of a menu are still to be baked, and the player has chosen one.</summary>
    [Test]
    public void What_somebody_stands_before_is_done_before_all_that_waits()
    {
        var workers = new Workers(1);
        var done = new ConcurrentQueue<string>();
        using var begin = new ManualResetEventSlim();
        Do(begin.Wait);
        Do(() => done.Enqueue("menu"));
        workers.MoveToFront(Do(() => done.Enqueue("tank")));
        begin.Set();
        Assert.That(SpinWait.SpinUntil(() => done.Count == 2, 10_000));
        Assert.That(done, Is.EqualTo(new[] { "tank", "menu" }));

        Task Do(Action work) => Task.Factory.StartNew(work, default, TaskCreationOptions.None, workers);
    }
}

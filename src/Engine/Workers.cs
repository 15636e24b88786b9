using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Threads for whatever computes for long, as the baking of models does. The system's own threads stay free for sockets and files: there the words of
/// players would wait until all is baked.
/// </summary>
sealed class Workers : TaskScheduler
{
    static readonly Workers All = new();
    static readonly TaskFactory Factory = new(All);

    readonly BlockingCollection<Task> waiting = [];

    Workers()
    {
        for (var i = 0; i < Environment.ProcessorCount; i++)
            new Thread(Work) { Name = "worker", IsBackground = true }.Start();
    }

    /// <summary>For loops within such work, so that all workers help: <c>Parallel.For(0, count, Workers.Together, body)</c>.</summary>
    public static ParallelOptions Together { get; } = new() { TaskScheduler = All };

    public static Task<T> Run<T>(Func<T> work) => Factory.StartNew(work);

    protected override void QueueTask(Task task) => waiting.Add(task);

    /// <summary>Who waits for something may as well do it himself.</summary>
    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks() => waiting;

    void Work()
    {
        while (true)
            DoNext();
    }

    /// <summary>By itself, because a thread that waits would keep alive what it has made last.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    void DoNext() => TryExecuteTask(waiting.Take());
}

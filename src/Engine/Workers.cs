using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Threads for whatever computes for long, as the baking of models does. The system's own threads stay free for sockets and files: there the words of
/// players would wait until all is baked.
/// </summary>
sealed class Workers : TaskScheduler
{
    static readonly Workers All = new(Environment.ProcessorCount);
    static readonly TaskFactory Factory = new(All);

    readonly LinkedList<Task> waiting = [];

    internal Workers(int count)
    {
        for (var i = 0; i < count; i++)
            new Thread(Work) { Name = "worker", IsBackground = true }.Start();
    }

    /// <summary>For loops within such work, so that all workers help: <c>Parallel.For(0, count, Workers.Together, body)</c>.</summary>
    public static ParallelOptions Together { get; } = new() { TaskScheduler = All };

    public static Task<T> Run<T>(Func<T> work) => Factory.StartNew(work);

    /// <summary>Somebody stands before what this will be: it is begun next.</summary>
    public static void Hurry(Task work) => All.MoveToFront(work);

    /// <summary>The loops within a work come before other works: what has been begun is soon done.</summary>
    protected override void QueueTask(Task task)
    {
        lock (waiting)
        {
            if (Task.CurrentId == null)
                waiting.AddLast(task);
            else
                waiting.AddFirst(task);
            Monitor.Pulse(waiting);
        }
    }

    /// <summary>Who waits for something may as well do it himself.</summary>
    protected override bool TryExecuteTaskInline(Task task, bool taskWasPreviouslyQueued) => TryExecuteTask(task);

    protected override IEnumerable<Task> GetScheduledTasks()
    {
        lock (waiting)
            return [.. waiting];
    }

    internal void MoveToFront(Task task)
    {
        lock (waiting)
            if (waiting.Remove(task))
                waiting.AddFirst(task);
    }

    void Work()
    {
        while (true)
            DoNext();
    }

    /// <summary>By itself, because a thread that waits would keep alive what it has made last.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    void DoNext() => TryExecuteTask(Take());

    Task Take()
    {
        lock (waiting)
        {
            while (waiting.Count == 0)
                Monitor.Wait(waiting);
            var next = waiting.First!.Value;
            waiting.RemoveFirst();
            return next;
        }
    }
}

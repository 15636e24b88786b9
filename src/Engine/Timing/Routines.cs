namespace Engine.Timing;

/// <summary>The waiting routines of an application, each list in the order in which they began to wait.</summary>
sealed class Routines
{
    readonly List<Routine>[] waiting = [[], [], []];

    public void Add(Routine routine, Moment moment) => waiting[(int)moment].Add(routine);

    public void Run(Moment moment)
    {
        var routines = waiting[(int)moment];
        var (count, kept) = (routines.Count, 0);
        for (var i = 0; i < count; i++) // those that wait again come behind
        {
            var routine = routines[i];
            if (routine.IsWaiting())
                routines[kept++] = routine;
            else if (routine.IsRunning)
                routine.Resume();
        }
        routines.RemoveRange(kept, count - kept);
    }
}

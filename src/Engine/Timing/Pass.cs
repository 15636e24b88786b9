namespace Engine.Timing;

/// <summary>The components that share one kind of update: heavier first, equals in the order in which they came.</summary>
/// <remarks>Who leaves while a pass runs is not called any more; who joins is called from the next pass on.</remarks>
sealed class Pass(Hook hook)
{
    readonly record struct Entry(Component Component, long Ticket, int Weight)
    {
        public bool IsValid => Component.Ticket == Ticket;
    }

    readonly List<Entry> entries = [];
    int current = -1;

    public void Add(Component component, long ticket)
    {
        if (!component.Overrides(hook))
            return;
        var weight = component.WeightNow;
        var (low, high) = (0, entries.Count);
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (entries[middle].Weight >= weight)
                low = middle + 1;
            else
                high = middle;
        }
        entries.Insert(low, new(component, ticket, weight));
        if (low <= current)
            current++;
    }

    /// <param name="last">The newest ticket that is called in this pass.</param>
    public void Run(long last)
    {
        var hasGaps = false;
        for (current = 0; current < entries.Count; current++)
        {
            var entry = entries[current];
            if (!entry.IsValid)
                hasGaps = true;
            else if (entry.Ticket <= last && entry.Component.IsStarted)
                entry.Component.Call(hook);
        }
        current = -1;
        if (hasGaps)
            entries.RemoveAll(static entry => !entry.IsValid);
    }
}

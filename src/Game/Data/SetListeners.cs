namespace Game.Data;

/// <summary>Who wants to hear of new values, key by key.</summary>
sealed class SetListeners<T> : IListeners
{
    readonly Dictionary<string, Action<T>> listeners = [];

    public void Add(string? key, Action<T>? listener)
    {
        if (!string.IsNullOrEmpty(key) && listener != null)
            listeners[key] = listeners.GetValueOrDefault(key) + listener;
    }

    public void Remove(string? key, Action<T>? listener)
    {
        if (!string.IsNullOrEmpty(key) && listeners.TryGetValue(key, out var known))
            Keep(key, known - listener);
    }

    /// <summary>A listener that fails reaches the caller, and those after it hear nothing.</summary>
    public void Notify(string key, T value) => Of(key)?.Invoke(value);

    public Action<T>? Of(string key) => listeners.GetValueOrDefault(key);

    void IListeners.Sift(Func<Delegate, Delegate?> rule)
    {
        foreach (var (key, known) in listeners.ToArray())
            Keep(key, (Action<T>?)rule(known));
    }

    void Keep(string key, Action<T>? left)
    {
        if (left != null)
            listeners[key] = left;
        else
            listeners.Remove(key);
    }
}

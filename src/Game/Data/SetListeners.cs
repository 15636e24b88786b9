namespace Game.Data;

/// <summary>Who wants to hear of new values, key by key.</summary>
sealed class SetListeners<T>
{
    readonly Dictionary<string, Action<T>> listeners = [];

    public void Add(string? key, Action<T>? listener)
    {
        if (!string.IsNullOrEmpty(key) && listener != null)
            listeners[key] = listeners.GetValueOrDefault(key) + listener;
    }

    public void Remove(string? key, Action<T>? listener)
    {
        if (string.IsNullOrEmpty(key) || !listeners.TryGetValue(key, out var known))
            return;
        if (known - listener is { } left)
            listeners[key] = left;
        else
            listeners.Remove(key);
    }

    /// <summary>A listener that fails reaches the caller, and those after it hear nothing.</summary>
    public void Notify(string key, T value) => Of(key)?.Invoke(value);

    public Action<T>? Of(string key) => listeners.GetValueOrDefault(key);
}

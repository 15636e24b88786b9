namespace Game.Framework.Containers;

/// <summary>
/// Lends lists to those who need one for a moment, frame after frame: <c>using var _ = VListPool&lt;Collider&gt;.Rent(out var reached);</c>
/// </summary>
public static class VListPool<T>
{
    const int Room = 16;

    [field: ThreadStatic] static Stack<List<T>> pool => field ??= new(Room);

    public static List<T> Get() => pool.TryPop(out var free) ? free : new(Room);

    /// <summary>Empties a list and takes it back.</summary>
    public static void Release(List<T> list)
    {
        list.Clear();
        pool.Push(list);
    }

    /// <summary>Lends a list until the answer is disposed of.</summary>
    public static PooledList Rent(out List<T> list) => new(list = Get());

    /// <summary>Brings its list back when it is disposed of, once.</summary>
    public readonly struct PooledList(List<T> list) : IDisposable
    {
        public void Dispose() => Release(list);
    }
}

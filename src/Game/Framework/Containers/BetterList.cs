namespace Game.Framework.Containers;

/// <summary>A list whose array can be handed out without a copy.</summary>
public sealed class BetterList<T>
{
    const int FirstRoom = 32;

    /// <summary>Holds the items, and after them what may be left of old ones. Null while there is no room.</summary>
    public T[]? buffer { get; private set; }

    /// <summary>How many items there are.</summary>
    public int size { get; private set; }

    /// <summary>A place of the buffer, even if it is behind the last item.</summary>
    public T this[int i]
    {
        get => (buffer ?? [])[i];
        set => (buffer ?? [])[i] = value;
    }

    public IEnumerator<T> GetEnumerator()
    {
        for (var i = 0; i < size; i++)
            yield return buffer![i];
    }

    public void Add(T item)
    {
        Room()[size] = item;
        size++;
    }

    /// <summary>Puts an item before another one, or at the end if there is none at that index.</summary>
    public void Insert(int index, T item)
    {
        if (!Has(index))
            index = size;
        var items = Room();
        Array.Copy(items, index, items, index + 1, size - index);
        items[index] = item;
        size++;
    }

    public bool Contains(T item) => IndexOf(item) >= 0;

    /// <summary>-1 if it is not there.</summary>
    public int IndexOf(T item) => buffer == null ? -1 : Array.IndexOf(buffer, item, 0, size);

    /// <summary>Takes the first such item out, if there is one.</summary>
    public bool Remove(T item)
    {
        var index = IndexOf(item);
        RemoveAt(index);
        return index >= 0;
    }

    public void RemoveAt(int index)
    {
        if (!Has(index))
            return;
        size--;
        Array.Copy(buffer!, index + 1, buffer!, index, size - index);
        buffer![size] = default!;
    }

    /// <summary>Takes the last item out; the default value if there is none.</summary>
    public T? Pop()
    {
        if (size == 0)
            return default;
        var last = buffer![size - 1];
        RemoveAt(size - 1);
        return last;
    }

    /// <summary>Keeps its room.</summary>
    public void Clear() => size = 0;

    /// <summary>Gives its room back.</summary>
    public void Release() => (buffer, size) = (null, 0);

    /// <summary>Takes no more room than it needs.</summary>
    public void Trim()
    {
        if (size < buffer?.Length)
            buffer = size == 0 ? null : buffer[..size];
    }

    /// <summary>The list's own array, just as long as the list. Leave the list alone afterwards.</summary>
    public T[]? ToArray()
    {
        Trim();
        return buffer;
    }

    /// <summary>Keeps the order of equal items, and is quick if the list was nearly in order.</summary>
    /// <param name="comparer">Positive if the first one belongs behind the second one.</param>
    public void Sort(Comparison<T> comparer)
    {
        for (var i = 1; i < size; i++)
        {
            var (item, place) = (buffer![i], i);
            for (; place > 0 && comparer(buffer[place - 1], item) > 0; place--)
                buffer[place] = buffer[place - 1];
            buffer[place] = item;
        }
    }

    bool Has(int index) => index >= 0 && index < size;

    T[] Room()
    {
        if (buffer == null || size == buffer.Length)
        {
            var larger = new T[Math.Max(2 * size, FirstRoom)];
            buffer?.CopyTo(larger, 0);
            buffer = larger;
        }
        return buffer;
    }
}

namespace Engine.Objects;

/// <summary>A list to read, without garbage. Use <see cref="ToArray"/> to change the list while you go through it.</summary>
public readonly struct Group<T>(List<T> items)
{
    public int Count => items.Count;
    public T this[int index] => items[index];
    public int IndexOf(T item) => items.IndexOf(item);
    public T[] ToArray() => [.. items];
    public List<T>.Enumerator GetEnumerator() => items.GetEnumerator();
}

namespace GameServer;

/// <summary>
/// Numbers that only the server needs to remember of a player, each under a name that its desk has chosen: how many boxes have held no tank, or when he was
/// last paid. They are saved with his account, and never sent.
/// </summary>
public sealed class Notes
{
    /// <summary>Where they are in his account.</summary>
    internal const string Name = "notes";

    readonly Dictionary<string, long> numbers = [];
    JsonValue? changes;

    internal Notes(JsonValue? kept)
    {
        foreach (var (name, number) in kept?.Members ?? new Dictionary<string, JsonValue>())
            numbers[name] = number.To<long>();
    }

    /// <summary>0 if there is none.</summary>
    public long this[string name]
    {
        get => numbers.GetValueOrDefault(name);
        set
        {
            if (value == this[name])
                return;
            if (value == 0)
                numbers.Remove(name);
            else
                numbers[name] = value;
            (changes ??= new())[name] = value == 0 ? JsonValue.Null : value;
        }
    }

    /// <summary>Takes away all whose names begin so.</summary>
    internal void Clear(string beginning)
    {
        foreach (var name in numbers.Keys.Where(name => name.StartsWith(beginning, StringComparison.Ordinal)).ToArray())
            this[name] = 0;
    }

    /// <summary>What has changed since the last call, or null. Null takes a number away.</summary>
    internal JsonValue? TakeChanges()
    {
        var taken = changes;
        changes = null;
        return taken;
    }
}

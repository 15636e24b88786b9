using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>
/// Hands the keys and what they write to <see cref="InputDevices"/>, in the order in which the player struck them. The window library keeps presses
/// and characters in two lists, and does not know when a key came up: only that it is up.
/// </summary>
sealed class KeyboardReader
{
    static readonly IReadOnlyDictionary<KeyboardKey, Key> Names = new Dictionary<KeyboardKey, Key>(
        from key in Enum.GetValues<Key>()
        from theirs in NamesOf(key)
        where Enum.TryParse(theirs, out KeyboardKey _)
        select KeyValuePair.Create(Enum.Parse<KeyboardKey>(theirs), key));

    readonly List<KeyboardKey> held = [];

    /// <param name="pressed">The keys that went down since the last call, in their order; those that are up again, too.</param>
    /// <param name="characters">What was written since then, in its order.</param>
    /// <param name="isDown">Whether a key is down now.</param>
    public void Tell(List<KeyboardKey> pressed, List<string> characters, Func<KeyboardKey, bool> isDown)
    {
        // Each character belongs to a key. Where there are more of them, a key held since earlier repeats itself; where there are fewer,
        // the first keys wrote none: they were an accent, or syllables on their way to becoming a sign.
        var spare = characters.Count;
        foreach (var key in pressed)
            spare -= Writes(key) ? 1 : 0;
        var written = 0;
        while (written < spare)
            InputDevices.Type(characters[written++]);
        foreach (var key in pressed)
        {
            Lift(held.IndexOf(key));
            held.Add(key);
            if (Names.TryGetValue(key, out var ours))
                InputDevices.Press(ours);
            if (Writes(key) && ++spare > 0)
                InputDevices.Type(characters[written++]);
        }
        for (var i = held.Count - 1; i >= 0; i--) // the last first: Control comes up after what was struck with it
            if (!isDown(held[i]))
                Lift(i);
    }

    void Lift(int index)
    {
        if (index < 0)
            return;
        var isKnown = Names.TryGetValue(held[index], out var ours);
        held.RemoveAt(index);
        if (isKnown && !held.Exists(other => Names.GetValueOrDefault(other) == ours)) // there are two keys of Shift
            InputDevices.Release(ours);
    }

    static bool Writes(KeyboardKey key) => key is >= KeyboardKey.Space and < KeyboardKey.Escape or >= KeyboardKey.Kp0 and <= KeyboardKey.KpEqual and not KeyboardKey.KpEnter;

    /// <summary>What the window library calls a key.</summary>
    static string[] NamesOf(Key key) => $"{key}" switch
    {
        ['D', 'i', 'g', 'i', 't', var digit] => [new[] { "Zero", "One", "Two", "Three", "Four", "Five", "Six", "Seven", "Eight", "Nine" }[digit - '0']],
        "Shift" or "Control" or "Alt" => [$"Left{key}", $"Right{key}"],
        var name => [name],
    };
}

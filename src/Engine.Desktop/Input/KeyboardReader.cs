using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>
/// Hands the keys and what they write to <see cref="InputDevices"/>, in the order in which the player struck them. The window library keeps presses
/// and characters in two lists, and does not know when a key came up: only that it is up.
/// </summary>
sealed class KeyboardReader
{
    /// <summary>How many presses the window library remembers from one frame to the next.</summary>
    const int Most = 16;

    static readonly IReadOnlyDictionary<KeyboardKey, Key> Names = new Dictionary<KeyboardKey, Key>(
        from key in Enum.GetValues<Key>()
        from theirs in NamesOf(key)
        where Enum.TryParse(theirs, out KeyboardKey _)
        select KeyValuePair.Create(Enum.Parse<KeyboardKey>(theirs), key));

    static readonly KeyboardKey[] Controls = [KeyboardKey.LeftControl, KeyboardKey.RightControl];

    readonly List<KeyboardKey> held = [];

    /// <param name="pressed">The keys that went down since the last call, in their order; those that are up again, too.</param>
    /// <param name="characters">What was written since then, in its order.</param>
    /// <param name="isDown">Whether a key is down now.</param>
    public void Tell(List<KeyboardKey> pressed, List<string> characters, Func<KeyboardKey, bool> isDown)
    {
        // Each character belongs to a key. Where there are more of them, a key held since earlier repeats itself, or the last keys are forgotten; where there
        // are fewer, those struck with Control wrote none or, without it, the first: they were an accent, or syllables on their way to becoming a sign.
        var (spare, written) = (characters.Count, 0);
        foreach (var key in pressed)
            spare -= Writes(key) ? 1 : 0;
        while (written < spare && pressed.Count < Most)
            InputDevices.Type(characters[written++]);
        var command = pressed.FindIndex(static key => Array.IndexOf(Controls, key) >= 0);
        for (var i = 0; i < pressed.Count; i++)
        {
            var key = pressed[i];
            var writes = Writes(key) && (i < command || ++spare > 0) && written < characters.Count;
            Lift(held.IndexOf(key));
            if (writes)
                foreach (var control in Controls)
                    Lift(held.IndexOf(control)); // nothing is written with it
            held.Add(key);
            if (Names.TryGetValue(key, out var ours))
                InputDevices.Press(ours);
            if (writes)
                InputDevices.Type(characters[written++]);
        }
        while (written < characters.Count)
            InputDevices.Type(characters[written++]);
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
        "Enter" => ["Enter", "KpEnter"],
        "Shift" or "Control" or "Alt" => [$"Left{key}", $"Right{key}"],
        var name => [name],
    };
}

namespace Engine.Input;

/// <summary>
/// What is printed on the player's keys. The game knows them by their place on an English keyboard, so that all hands steer alike; but where that has
/// its Q, a French one has its A.
/// </summary>
public static class Keyboard
{
    /// <summary>Tells the capital letter on a key, or null if it has none. A window sets it; without one, keyboards are English.</summary>
    [field: ThreadStatic] public static Func<Key, char?>? Print { private get; set; }

    /// <summary>What the player reads there: Z on the key <see cref="Key.W"/>, if his keyboard is French.</summary>
    public static string LabelOf(Key key) => LetterOn(key) is { } letter ? $"{letter}" : $"{key}";

    /// <summary>Whether the key with this capital letter has gone down in this frame. It is for shortcuts, which players know by their letters.</summary>
    public static bool WasPressed(char letter)
    {
        for (var key = Key.A; key <= Key.Slash; key++)
            if (InputDevices.WasPressed(key) && LetterOn(key) == letter)
                return true;
        return false;
    }

    /// <summary>Whether a key changes what others mean.</summary>
    internal static bool IsModifier(Key key) => key is Key.Shift or Key.Control or Key.Alt;

    /// <summary>Whether a key brings a character.</summary>
    internal static bool Writes(Key key) => key is >= Key.A and <= Key.Digit9 or Key.Space or Key.Minus or Key.Equal;

    static char? LetterOn(Key key) => key is < Key.A or > Key.Slash ? null : Print?.Invoke(key) ?? (key <= Key.Z ? (char)('A' + (key - Key.A)) : null);
}

namespace Engine.Input;

/// <summary>The keys as the game asks for them: they are silent while the player types.</summary>
public static class GameKeys
{
    /// <summary>Whether a text field has the focus. The user interface sets it.</summary>
    [field: ThreadStatic] public static bool AreSilent { get; set; }

    /// <summary>Those that went down in this frame, in their order: for chains of keys, which are struck faster than a slow machine draws.</summary>
    public static ReadOnlySpan<Key> Pressed => AreSilent ? [] : InputDevices.Pressed;

    public static bool IsHeld(Key key) => !AreSilent && InputDevices.IsHeld(key);
    public static bool WasPressed(Key key) => !AreSilent && InputDevices.WasPressed(key);
    public static bool WasReleased(Key key) => !AreSilent && InputDevices.WasReleased(key);
}

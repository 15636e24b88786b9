namespace Engine.Input;

/// <summary>The keys as the game asks for them: they are silent while the player types.</summary>
public static class GameKeys
{
    /// <summary>Whether a text field has the focus. The user interface sets it.</summary>
    [field: ThreadStatic] public static bool AreSilent { get; set; }

    public static bool IsHeld(Key key) => !AreSilent && InputDevices.IsHeld(key);
    public static bool WasPressed(Key key) => !AreSilent && InputDevices.WasPressed(key);
    public static bool WasReleased(Key key) => !AreSilent && InputDevices.WasReleased(key);
}

namespace Game.Data;

/// <summary>Lets the player choose how he steers.</summary>
public sealed class TankSettingController : VComponent
{
    /// <summary>Whether the thumb stick stays where it is, and does not come to the finger.</summary>
    [field: ThreadStatic] public static LocalDBProperty FixedJoyStickModeProperty => field ??= new("FixedJoyStickMode", false);

    /// <summary>Whether the screen flashes red when the player's tank is hit.</summary>
    [field: ThreadStatic] public static LocalDBProperty BeHitFXProperty => field ??= new("BeHitFXProperty", false);
}

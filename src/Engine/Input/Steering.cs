namespace Engine.Input;

/// <summary>Where the player steers: by the keys W A S D or the arrows, or with a thumb stick on the screen, which goes first.</summary>
public static class Steering
{
    /// <summary>What a thumb stick says, x to the right and y up, from 0 to 1 long; zero when it is let go.</summary>
    [field: ThreadStatic] public static Vector2 Thumb { get; set; }

    /// <summary>Where to, x to the right and y up, from 0 to 1 long in every direction.</summary>
    public static Vector2 Stick => Thumb == default ? Application.Current.KeyStick.Value : Thumb.Length() > 1 ? Thumb.Normalised() : Thumb;
}

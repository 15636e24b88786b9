namespace Engine.Input;

/// <summary>Where the player steers: by the keys W A S D or the arrows, or with a thumb stick on the screen, which goes first.</summary>
public static class Steering
{
    /// <summary>So far a thumb has to go from where it has steered for nothing until it steers again.</summary>
    const float Anew = 0.6f;

    [ThreadStatic] static Vector2 spentThumb;

    /// <summary>What a thumb stick says, x to the right and y up, from 0 to 1 long; zero when it is let go.</summary>
    [field: ThreadStatic]
    public static Vector2 Thumb
    {
        get;
        set
        {
            field = value;
            if (Vector2.Distance(value, spentThumb) > Anew || value == default)
                spentThumb = default;
        }
    }

    /// <summary>Where to, x to the right and y up, from 0 to 1 long in every direction.</summary>
    public static Vector2 Stick => Thumb == default || spentThumb != default ? Application.Current.KeyStick.Value : Thumb.Length() > 1 ? Thumb.Normalised() : Thumb;

    /// <summary>
    /// The player finds himself elsewhere, where the way that he holds down may lead over an edge: nothing steers until he presses a key anew, or moves his thumb elsewhere.
    /// </summary>
    public static void LetGo()
    {
        spentThumb = Thumb;
        Application.Current.KeyStick.LetGo();
    }
}

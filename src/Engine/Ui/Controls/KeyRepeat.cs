namespace Engine.Ui.Controls;

/// <summary>Lets a key that is held down act again and again, as when writing.</summary>
struct KeyRepeat
{
    const double FirstWait = 0.4, NextWait = 0.035;

    Key held;
    double nextAt;

    /// <summary>Whether the key acts in this frame.</summary>
    public bool Fires(Key key)
    {
        if (InputDevices.WasPressed(key))
        {
            (held, nextAt) = (key, Time.RealNow + FirstWait);
            return true;
        }
        if (held != key || !InputDevices.IsHeld(key) || Time.RealNow < nextAt)
            return false;
        nextAt = Time.RealNow + NextWait;
        return true;
    }
}

namespace Engine.Desktop.Input;

/// <summary>Finds clicks that begin and end between two frames: the window library sees only that no button is down.</summary>
sealed class ClickWatch
{
    bool isPressed, isMissed;

    public void Press() => isPressed = true;

    public void Release() => isMissed |= isPressed;

    /// <summary>Whether there was a click since the last frame that nobody has seen.</summary>
    /// <param name="isSeen">Whether the window library knows of the button, in this frame or the last.</param>
    public bool Take(bool isSeen)
    {
        var wasMissed = isMissed && !isSeen;
        if (isSeen || isMissed)
            isPressed = isMissed = false;
        return wasMissed;
    }
}

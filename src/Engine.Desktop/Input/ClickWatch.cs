namespace Engine.Desktop.Input;

/// <summary>Finds clicks of a mouse button that begin and end between two frames: the window library sees only that it is up. Places are as those of a mouse.</summary>
sealed class ClickWatch
{
    readonly List<Vector2> clicks = [];
    Vector2? pressedAt;

    public void Press(Vector2 at) => pressedAt = at;

    public void Release()
    {
        if (pressedAt is { } at)
            clicks.Add(at);
        pressedAt = null;
    }

    /// <summary>Where there were clicks since the last frame that nobody has seen.</summary>
    /// <param name="isDown">Whether the window library says so. Then it knows of the last press, and will hear of its end.</param>
    public Vector2[] Take(bool isDown)
    {
        if (isDown && pressedAt == null && clicks.Count > 0)
            clicks.RemoveAt(clicks.Count - 1);
        if (isDown)
            pressedAt = null;
        Vector2[] missed = [.. clicks];
        clicks.Clear();
        return missed;
    }
}

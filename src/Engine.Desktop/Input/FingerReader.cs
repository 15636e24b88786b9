namespace Engine.Desktop.Input;

/// <summary>
/// Hands the mouse to <see cref="InputDevices"/> as finger 0, and those on a touch screen as 1, 2, 3 and so on. The first of them may move the mouse too:
/// that is not told twice.
/// </summary>
sealed class FingerReader
{
    readonly List<(uint Id, Vector2 At)?> fingers = [];
    Vector2 mouse;
    bool isPressed, isEcho;

    /// <param name="id">What the system calls this finger, for as long as it stays on the screen.</param>
    /// <param name="at">Pixels from the lower left corner.</param>
    public void Touch(uint id, Vector2 at)
    {
        var place = Find(id);
        if (place >= 0)
            InputDevices.TouchMove(place + 1, at);
        else
        {
            place = fingers.IndexOf(null);
            if (place < 0)
            {
                place = fingers.Count;
                fingers.Add(null);
            }
            InputDevices.TouchDown(place + 1, at);
        }
        fingers[place] = (id, at);
    }

    /// <summary>The finger has left the screen, or what it does there is no longer for this window.</summary>
    public void Lift(uint id)
    {
        var place = Find(id);
        if (place < 0)
            return;
        InputDevices.TouchUp(place + 1, fingers[place]!.Value.At);
        fingers[place] = null;
    }

    /// <summary>Where the mouse is in this frame, and whether its left button is down.</summary>
    public void FollowMouse(Vector2 at, bool isDown)
    {
        isEcho = fingers.Exists(static finger => finger != null) || isEcho && isDown;
        var hasMoved = at != mouse;
        mouse = at;
        if (isPressed && !isDown)
            InputDevices.TouchUp(0, at);
        else if (isPressed)
            InputDevices.TouchMove(0, at);
        else if (isDown && !isEcho)
            InputDevices.TouchDown(0, at);
        isPressed = isDown && (isPressed || !isEcho);
        if (hasMoved && !isEcho)
            InputDevices.PointAt(at);
    }

    int Find(uint id) => fingers.FindIndex(finger => finger?.Id == id);
}

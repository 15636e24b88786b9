namespace Engine.Ui.Pointing;

/// <summary>Hands the player's fingers, mouse, wheel and keys to the interface, before the game hears of them.</summary>
sealed class Fingers
{
    readonly List<Finger> fingers = [new(0)];
    bool hasKeys;

    public void Follow()
    {
        var hadFocus = Focus.Current != null;
        foreach (var canvas in Canvas.All)
            canvas.Fit();
        foreach (var touch in InputDevices.Touches)
            Find(touch.Finger).Follow(touch);
        foreach (var finger in fingers)
            if (!IsDown(finger))
                finger.Rest();
        fingers[0].TurnWheel();
        Focus.Update();
        TakeKeys(Focus.Current != null || hadFocus && !Focus.IsGameWanted); // the key that ends it is not for the game either
    }

    void TakeKeys(bool wants)
    {
        if (hasKeys != wants)
            GameKeys.AreSilent = hasKeys = wants;
    }

    Finger Find(int number)
    {
        foreach (var finger in fingers)
            if (finger.Number == number)
                return finger;
        fingers.Add(new(number));
        return fingers[^1];
    }

    static bool IsDown(Finger finger)
    {
        foreach (var touch in InputDevices.Touches)
            if (touch.Finger == finger.Number)
                return true;
        return false;
    }
}

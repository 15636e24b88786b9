namespace Tests.Ui;

/// <summary>Shortcuts for tests of the interface: one canvas of 1280 by 720, whose units are pixels, and a hand on the mouse and the keys.</summary>
static class UiPlay
{
    public static UiObject Canvas()
    {
        Scene.Active.Add(new UiObject("canvas", out var canvas) { new Canvas() });
        return canvas;
    }

    public static Vector2 CentreOf(UiComponent control) => CentreOf(control.Rect);

    public static Vector2 CentreOf(UiObject rect)
    {
        var centre = rect.PointToWorld(new(rect.Area.Centre, 0));
        return new(centre.X, centre.Y);
    }

    /// <summary>Takes the mouse along some points with its button down, a frame for each.</summary>
    public static void Drag(params Vector2[] points)
    {
        Press(points);
        Release(points[^1]);
    }

    public static void Press(params Vector2[] points)
    {
        InputDevices.PointAt(points[0]);
        InputDevices.TouchDown(0, points[0]);
        Frames();
        foreach (var point in points[1..])
        {
            InputDevices.TouchMove(0, point);
            Frames();
        }
    }

    public static void Release(Vector2 point)
    {
        InputDevices.TouchUp(0, point);
        Frames(2);
    }

    public static void Click(UiComponent control) => Drag(CentreOf(control));

    public static void Strike(params Key[] keys)
    {
        foreach (var key in keys)
            InputDevices.Press(key);
        Frames();
        foreach (var key in keys)
            InputDevices.Release(key);
        Frames();
    }

    /// <summary>Types as a person does: each letter is a key as well.</summary>
    public static void Write(string text)
    {
        foreach (var character in text)
        {
            InputDevices.Type(character.ToString());
            if (Enum.TryParse<Key>(character.ToString(), ignoreCase: true, out var key) && key is >= Key.A and <= Key.Z)
                Strike(key);
            else
                Frames();
        }
    }
}

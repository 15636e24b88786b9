using System.Text;
using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>Hands the window's keys, mouse and fingers to <see cref="InputDevices"/>, once a frame.</summary>
static class DeviceReader
{
    static readonly (KeyboardKey Theirs, Key Ours)[] Keys =
    [
        .. from name in Enum.GetNames<Key>()
           where Enum.TryParse(Translate(name), out KeyboardKey _)
           select (Enum.Parse<KeyboardKey>(Translate(name)), Enum.Parse<Key>(name)),
        (KeyboardKey.RightShift, Key.Shift),
        (KeyboardKey.RightControl, Key.Control),
        (KeyboardKey.RightAlt, Key.Alt),
    ];

    static readonly (MouseButton Theirs, Key Ours)[] Buttons = [(MouseButton.Right, Key.MouseRight), (MouseButton.Middle, Key.MouseMiddle)];

    [ThreadStatic] static FingerReader? fingers;
    [ThreadStatic] static RawButtons? buttons;
    [field: ThreadStatic] static ClickWatch Clicks => field ??= new();

    public static void Read()
    {
        foreach (var (theirs, ours) in Keys)
            Tell(ours, Raylib.IsKeyPressed(theirs), Raylib.IsKeyReleased(theirs));
        ReadShortKeys();
        foreach (var (theirs, ours) in Buttons)
            Tell(ours, Raylib.IsMouseButtonPressed(theirs), Raylib.IsMouseButtonReleased(theirs));
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
            if (Rune.TryCreate(character, out var sign))
                InputDevices.Type(sign.ToString());
        InputDevices.Scroll(Raylib.GetMouseWheelMove());
        ReadMouse();
        ShowPointer();
        InputMethod.Follow(GameKeys.AreSilent);
    }

    /// <summary>Keys that went down and up again between two frames are known to the queue alone.</summary>
    static void ReadShortKeys()
    {
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
        {
            var pressed = (KeyboardKey)key;
            if (Raylib.IsKeyDown(pressed) || Raylib.IsKeyReleased(pressed))
                continue;
            foreach (var (theirs, ours) in Keys)
                if (theirs == pressed)
                    Tell(ours, isPressed: true, isReleased: true);
        }
    }

    static void ReadMouse()
    {
        if (fingers == null)
            (fingers, buttons) = (TouchMessages.Hear(new()), RawButtons.Open());
        var mouse = Raylib.GetMousePosition();
        var at = new Vector2(mouse.X, Screen.Size.Y - mouse.Y); // the window counts from the top
        var isDown = Raylib.IsMouseButtonDown(MouseButton.Left);
        fingers.FollowMouse(at, isDown);
        buttons?.Tell(Clicks);
        if (Clicks.Take(isSeen: isDown || Raylib.IsMouseButtonReleased(MouseButton.Left)) && Raylib.IsWindowFocused() && Raylib.IsCursorOnScreen())
        {
            fingers.FollowMouse(at, isDown: true);
            fingers.FollowMouse(at, isDown: false);
        }
    }

    static void ShowPointer()
    {
        if (Raylib.IsCursorHidden() == InputDevices.IsPointerHidden)
            return;
        if (InputDevices.IsPointerHidden)
            Raylib.HideCursor();
        else
            Raylib.ShowCursor();
    }

    static void Tell(Key key, bool isPressed, bool isReleased)
    {
        if (isPressed)
            InputDevices.Press(key);
        if (isReleased)
            InputDevices.Release(key);
    }

    static string Translate(string name) => name switch
    {
        nameof(Key.Shift) or nameof(Key.Control) or nameof(Key.Alt) => $"Left{name}",
        ['D', 'i', 'g', 'i', 't', var digit] => new[] { "Zero", "One", "Two", "Three", "Four", "Five", "Six", "Seven", "Eight", "Nine" }[digit - '0'],
        _ => name,
    };
}

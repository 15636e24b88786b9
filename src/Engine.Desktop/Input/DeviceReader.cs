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
    ];

    /// <summary>Those that change what others mean.</summary>
    static readonly (KeyboardKey Left, KeyboardKey Right, Key Ours)[] Modifiers =
    [
        (KeyboardKey.LeftShift, KeyboardKey.RightShift, Key.Shift),
        (KeyboardKey.LeftControl, KeyboardKey.RightControl, Key.Control),
        (KeyboardKey.LeftAlt, KeyboardKey.RightAlt, Key.Alt),
    ];

    static readonly (MouseButton Theirs, Key Ours)[] Buttons = [(MouseButton.Right, Key.MouseRight), (MouseButton.Middle, Key.MouseMiddle)];

    [ThreadStatic] static FingerReader? fingers;
    [ThreadStatic] static RawButtons? buttons;
    [field: ThreadStatic] static ClickWatch[] Clicks => field ??= [new(), new(), new()]; // as the library numbers its buttons

    public static void Read()
    {
        ReadKeys();
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
            if (Rune.TryCreate(character, out var sign))
                InputDevices.Type(sign.ToString());
        InputDevices.Scroll(Raylib.GetMouseWheelMove());
        ReadMouse();
        ShowPointer();
        InputMethod.Follow(GameKeys.AreSilent);
    }

    /// <summary>Shift and its like go down before the others, and come up after them: else a quick Ctrl+V between two frames would be a V.</summary>
    static void ReadKeys()
    {
        foreach (var (left, right, ours) in Modifiers)
            Tell(ours, Raylib.IsKeyPressed(left) || Raylib.IsKeyPressed(right), isReleased: false);
        foreach (var (theirs, ours) in Keys)
            Tell(ours, Raylib.IsKeyPressed(theirs), Raylib.IsKeyReleased(theirs));
        ReadShortKeys();
        foreach (var (left, right, ours) in Modifiers)
            Tell(ours, isPressed: false, InputDevices.IsHeld(ours) && !Raylib.IsKeyDown(left) && !Raylib.IsKeyDown(right));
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
            foreach (var (left, right, ours) in Modifiers)
                Tell(ours, pressed == left || pressed == right, isReleased: false);
        }
    }

    static void ReadMouse()
    {
        if (fingers == null)
            (fingers, buttons) = (TouchMessages.Hear(new(), Clicks), RawButtons.Open());
        var mouse = Raylib.GetMousePosition();
        var at = new Vector2(mouse.X, Screen.Size.Y - mouse.Y); // the window counts from the top
        buttons?.Tell(Clicks, at);
        foreach (var (theirs, ours) in Buttons)
        {
            Tell(ours, isPressed: false, Raylib.IsMouseButtonReleased(theirs));
            foreach (var _ in TakeShortClicks(theirs))
                Tell(ours, isPressed: true, isReleased: true);
            Tell(ours, Raylib.IsMouseButtonPressed(theirs), isReleased: false);
        }
        FollowFinger(fingers, at, Raylib.IsMouseButtonDown(MouseButton.Left));
    }

    /// <summary>The left button is a finger. Short clicks come after a press that has ended, and before one that lasts.</summary>
    static void FollowFinger(FingerReader fingers, Vector2 at, bool isDown)
    {
        if (!isDown)
            fingers.FollowMouse(at, isDown);
        foreach (var click in TakeShortClicks(MouseButton.Left))
        {
            fingers.FollowMouse(click, isDown: true);
            fingers.FollowMouse(click, isDown: false);
        }
        fingers.FollowMouse(at, isDown);
    }

    /// <summary>Where a button went down and up again between two frames. The system may tell of places beside the window, too.</summary>
    static Vector2[] TakeShortClicks(MouseButton button)
    {
        var clicks = Clicks[(int)button].Take(Raylib.IsMouseButtonDown(button));
        if (clicks.Length == 0)
            return clicks; // as in nearly all frames: nothing is to be allocated then
        return Raylib.IsWindowFocused() ? Array.FindAll(clicks, static at => at.X >= 0 && at.Y >= 0 && at.X < Screen.Size.X && at.Y < Screen.Size.Y) : [];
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
        ['D', 'i', 'g', 'i', 't', var digit] => new[] { "Zero", "One", "Two", "Three", "Four", "Five", "Six", "Seven", "Eight", "Nine" }[digit - '0'],
        _ => name,
    };
}

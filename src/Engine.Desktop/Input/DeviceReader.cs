using System.Text;
using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>Hands the window's keys, mouse and fingers to <see cref="InputDevices"/>, once a frame.</summary>
static class DeviceReader
{
    static readonly (MouseButton Theirs, Key Ours)[] Buttons = [(MouseButton.Right, Key.MouseRight), (MouseButton.Middle, Key.MouseMiddle)];

    [field: ThreadStatic] static KeyboardReader Keys => field ??= new();
    [field: ThreadStatic] static List<KeyboardKey> Pressed => field ??= [];
    [field: ThreadStatic] static List<string> Characters => field ??= [];
    [ThreadStatic] static FingerReader? fingers;
    [ThreadStatic] static RawButtons? buttons;
    [field: ThreadStatic] static WheelWatch Wheel => field ??= new();
    [field: ThreadStatic] static ClickWatch[] Clicks => field ??= [new(), new(), new()]; // as the library numbers its buttons

    public static void Read()
    {
        ReadKeys();
        ReadMouse();
        ShowPointer();
        PointerFence.Follow(InputDevices.IsPointerHidden && Screen.IsFull && Raylib.IsWindowFocused());
        InputMethod.Follow(GameKeys.AreSilent);
    }

    static void ReadKeys()
    {
        Pressed.Clear();
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            Pressed.Add((KeyboardKey)key);
        Characters.Clear();
        for (var character = Raylib.GetCharPressed(); character != 0; character = Raylib.GetCharPressed())
            if (Rune.TryCreate(character, out var sign))
                Characters.Add(sign.ToString());
        Keys.Tell(Pressed, Characters, static key => Raylib.IsKeyDown(key));
    }

    static void ReadMouse()
    {
        if (fingers == null)
            (fingers, buttons) = (TouchMessages.Hear(new(), Clicks, Wheel), RawButtons.Open());
        var mouse = Raylib.GetMousePosition();
        var at = new Vector2(mouse.X, Screen.Size.Y - mouse.Y); // the window counts from the top
        buttons?.Tell(Clicks, Wheel, at);
        InputDevices.Scroll(Wheel.Take(Raylib.GetMouseWheelMove()));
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
}

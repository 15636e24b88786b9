using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>
/// Hears of each finger on a touch screen, and of each click. The window library knows but one finger, as a mouse, and no click shorter than a frame;
/// Windows tells its windows of all.
/// </summary>
static unsafe partial class TouchMessages
{
    const int Procedure = -4, TouchKind = 2, IsTouching = 4;
    const uint FirstButton = 0x0201, LastButton = 0x0209; // for the left one, the right one and the middle one: down, up, and down for the second time
    const uint Turned = 0x020A;
    const float Step = 120;
    const uint Moved = 0x0245, Pressed = 0x0246, Released = 0x0247, Lost = 0x024C;

    [ThreadStatic] static FingerReader? listener;
    [ThreadStatic] static ClickWatch[]? watches;
    [ThreadStatic] static WheelWatch? wheel;
    [ThreadStatic] static nint others;

    /// <returns>The same reader. Elsewhere than on Windows it hears of no fingers: there, they are the mouse.</returns>
    /// <param name="clicks">For the left button, the right one and the middle one.</param>
    public static FingerReader Hear(FingerReader reader, ClickWatch[] clicks, WheelWatch turns)
    {
        if (!OperatingSystem.IsWindows())
            return reader;
        (listener, watches, wheel) = (reader, clicks, turns);
        others = SetWindowLong((nint)Raylib.GetWindowHandle(), Procedure, (nint)(delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint>)&Take);
        return reader;
    }

    /// <summary>Who answers such a message himself is not sent a mouse in its place.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static nint Take(nint window, uint message, nint about, nint place)
    {
        if (message is >= FirstButton and <= LastButton)
            TellButton(window, (int)(message - FirstButton), place);
        if (message == Turned)
            wheel!.Turn((short)(about >> 16 & 0xFFFF) / Step);
        var finger = (uint)(about & 0xFFFF);
        if (message is not (Moved or Pressed or Released or Lost) || GetPointerType(finger, out var kind) == 0 || kind != TouchKind)
            return CallWindowProc(others, window, message, about, place);
        if (message is Released or Lost)
            listener!.Lift(finger);
        else if (message == Pressed || (about >> 16 & IsTouching) != 0)
            listener!.Touch(finger, PlaceOnScreen(window, place));
        return 0;
    }

    static void TellButton(nint window, int what, nint place)
    {
        var watch = watches![what / 3];
        if (what % 3 == 1)
            watch.Release();
        else
            watch.Press(PlaceIn(window, Unpack(place)));
    }

    static Point Unpack(nint place) => new((short)(place & 0xFFFF), (short)(place >> 16 & 0xFFFF));

    static Vector2 PlaceOnScreen(nint window, nint place)
    {
        var point = Unpack(place);
        _ = ScreenToClient(window, ref point);
        return PlaceIn(window, point);
    }

    static Vector2 PlaceIn(nint window, Point point)
    {
        _ = GetClientRect(window, out var area);
        return new Vector2(point.X, area.Bottom - point.Y) / new Vector2(Math.Max(1, area.Right), Math.Max(1, area.Bottom)) * Screen.Size;
    }

    [LibraryImport("user32", EntryPoint = "SetWindowLongPtrW")]
    private static partial nint SetWindowLong(nint window, int what, nint value);

    [LibraryImport("user32", EntryPoint = "CallWindowProcW")]
    private static partial nint CallWindowProc(nint procedure, nint window, uint message, nint about, nint place);

    [LibraryImport("user32")]
    private static partial int GetPointerType(uint pointer, out int kind);

    [LibraryImport("user32")]
    private static partial int ScreenToClient(nint window, ref Point point);

    [LibraryImport("user32")]
    private static partial int GetClientRect(nint window, out Area area);

    record struct Point(int X, int Y);

    readonly record struct Area(int Left, int Top, int Right, int Bottom);
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>Hears of each finger on a touch screen. The window library knows but one, as a mouse; Windows tells its windows of all.</summary>
static unsafe partial class TouchMessages
{
    const int Procedure = -4, TouchKind = 2, IsTouching = 4;
    const uint Moved = 0x0245, Pressed = 0x0246, Released = 0x0247, Lost = 0x024C;

    [ThreadStatic] static FingerReader? listener;
    [ThreadStatic] static nint others;

    /// <returns>The same reader. Elsewhere than on Windows it hears of no fingers: there, they are the mouse.</returns>
    public static FingerReader Hear(FingerReader reader)
    {
        if (!OperatingSystem.IsWindows())
            return reader;
        listener = reader;
        others = SetWindowLong((nint)Raylib.GetWindowHandle(), Procedure, (nint)(delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint>)&Take);
        return reader;
    }

    /// <summary>Who answers such a message himself is not sent a mouse in its place.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    static nint Take(nint window, uint message, nint about, nint place)
    {
        var finger = (uint)(about & 0xFFFF);
        if (message is not (Moved or Pressed or Released or Lost) || GetPointerType(finger, out var kind) == 0 || kind != TouchKind)
            return CallWindowProc(others, window, message, about, place);
        if (message is Released or Lost)
            listener!.Lift(finger);
        else if (message == Pressed || (about >> 16 & IsTouching) != 0)
            listener!.Touch(finger, PlaceIn(window, new((short)(place & 0xFFFF), (short)(place >> 16 & 0xFFFF))));
        return 0;
    }

    static Vector2 PlaceIn(nint window, Point point)
    {
        _ = ScreenToClient(window, ref point);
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

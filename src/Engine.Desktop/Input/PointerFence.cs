using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Input;

/// <summary>Keeps the mouse on the monitor of the window: a click on the one beside it would take the keyboard from who is fighting.</summary>
static unsafe partial class PointerFence
{
    /// <summary>The ways in which the X server lets the mouse through a fence.</summary>
    const int ToRight = 1, ToBottom = 2, ToLeft = 4, ToTop = 8;

    [ThreadStatic] static bool isOn;
    [ThreadStatic] static nint display;
    [field: ThreadStatic] static List<nuint> Sides => field ??= [];

    /// <param name="isWanted">Whether the window fills its monitor and has the keyboard, and the game aims with the mouse.</param>
    public static void Follow(bool isWanted)
    {
        if (OperatingSystem.IsWindows() && isWanted)
            Clip(MonitorArea); // each frame: the system forgets it
        if (isOn == isWanted)
            return;
        isOn = isWanted;
        if (OperatingSystem.IsWindows() && !isWanted)
            _ = ClipCursor(null);
        else if (OperatingSystem.IsLinux())
            Fence(isWanted ? MonitorArea : null);
    }

    static Area MonitorArea
    {
        get
        {
            var monitor = Raylib.GetCurrentMonitor();
            var corner = Raylib.GetMonitorPosition(monitor);
            return new((int)corner.X, (int)corner.Y, (int)corner.X + Raylib.GetMonitorWidth(monitor), (int)corner.Y + Raylib.GetMonitorHeight(monitor));
        }
    }

    static void Clip(Area area) => _ = ClipCursor(&area);

    /// <summary>Whoever is outside comes in.</summary>
    static void Fence(Area? wanted)
    {
        if (display == 0 && !Open())
            return;
        foreach (var side in Sides)
            XFixesDestroyPointerBarrier(display, side);
        Sides.Clear();
        if (wanted is { } area)
        {
            var root = XDefaultRootWindow(display);
            void Add(int x, int y, int toX, int toY, int way) => Sides.Add(XFixesCreatePointerBarrier(display, root, x, y, toX, toY, way, 0, 0));
            Add(area.Left, area.Top, area.Left, area.Bottom, ToRight);
            Add(area.Right, area.Top, area.Right, area.Bottom, ToLeft);
            Add(area.Left, area.Top, area.Right, area.Top, ToBottom);
            Add(area.Left, area.Bottom, area.Right, area.Bottom, ToTop);
        }
        _ = XFlush(display);
    }

    static bool Open()
    {
        if (!NativeLibrary.TryLoad("libX11.so.6", out _) || !NativeLibrary.TryLoad("libXfixes.so.3", out _) || XOpenDisplay(0) is var opened && opened == 0)
            return false;
        var (major, minor) = (5, 0); // older ones know no fences
        if (XFixesQueryExtension(opened, out _, out _) != 0 && XFixesQueryVersion(opened, ref major, ref minor) != 0 && major >= 5)
            display = opened;
        return display != 0;
    }

    [LibraryImport("user32")]
    private static partial int ClipCursor(Area* area);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libXfixes.so.3")]
    private static partial int XFixesQueryExtension(nint display, out int firstEvent, out int firstError);

    [LibraryImport("libXfixes.so.3")]
    private static partial int XFixesQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXfixes.so.3")]
    private static partial nuint XFixesCreatePointerBarrier(nint display, nuint root, int x, int y, int toX, int toY, int ways, int deviceCount, nint devices);

    [LibraryImport("libXfixes.so.3")]
    private static partial void XFixesDestroyPointerBarrier(nint display, nuint barrier);

    readonly record struct Area(int Left, int Top, int Right, int Bottom);
}

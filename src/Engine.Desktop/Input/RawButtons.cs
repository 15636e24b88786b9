using System.Runtime.InteropServices;

namespace Engine.Desktop.Input;

/// <summary>Listens to the mouse's buttons by a line of its own to the X server, which forgets no click however long a frame takes.</summary>
sealed unsafe partial class RawButtons
{
    const int AllMasters = 1, Pressed = 15, Released = 16, GenericEvent = 35;

    readonly nint display;
    readonly int extension;

    RawButtons(nint display, int extension) => (this.display, this.extension) = (display, extension);

    /// <returns>Null where there is no such server.</returns>
    public static RawButtons? Open()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libX11.so.6", out _) || !NativeLibrary.TryLoad("libXi.so.6", out _))
            return null;
        var display = XOpenDisplay(0);
        if (display == 0)
            return null;
        var (major, minor) = (2, 2); // older ones keep silent while a button is down
        if (XQueryExtension(display, "XInputExtension", out var extension, out _, out _) == 0 || XIQueryVersion(display, ref major, ref minor) != 0)
            return null;
        var bits = 1 << Pressed | 1 << Released;
        var mask = new EventMask(AllMasters, sizeof(int), (nint)(&bits));
        _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        return new(display, extension);
    }

    /// <summary>Hands on what has happened since the last call.</summary>
    /// <param name="watches">For the left button, the right one and the middle one.</param>
    /// <param name="mouse">Where it is now: the server does not tell where it was.</param>
    public void Tell(ClickWatch[] watches, WheelWatch wheel, Vector2 mouse)
    {
        var message = stackalloc Message[4]; // the server's messages may be as long as this
        while (XPending(display) > 0)
        {
            _ = XNextEvent(display, message);
            if (message->Type != GenericEvent || message->Extension != extension || XGetEventData(display, message) == 0)
                continue;
            var number = Meaning(((Button*)message->Data)->Number);
            var watch = number switch { 1 => watches[0], 3 => watches[1], 2 => watches[2], _ => null };
            if (message->Kind == Pressed && number is >= 4 and <= 7) // up, down, left and right
                wheel.Turn(number % 2 == 0 ? 1 : -1);
            else if (message->Kind == Pressed)
                watch?.Press(mouse);
            else
                watch?.Release();
            XFreeEventData(display, message);
        }
    }

    /// <summary>The server tells which button it was on the mouse: those of a left-handed player are swapped.</summary>
    int Meaning(int button)
    {
        const int Most = 32;
        var meanings = stackalloc byte[Most];
        return button <= Math.Min(Most, XGetPointerMapping(display, meanings, Most)) ? meanings[button - 1] : button;
    }

    [LibraryImport("libX11.so.6")]
    private static partial int XGetPointerMapping(nint display, byte* meanings, int most);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int XQueryExtension(nint display, string name, out int number, out int firstEvent, out int firstError);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, Message* message);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, Message* message);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, Message* message);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, ref int major, ref int minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, EventMask* masks, int count);

    [StructLayout(LayoutKind.Sequential)]
    readonly record struct EventMask(int Device, int Length, nint Bits);

    [StructLayout(LayoutKind.Explicit, Size = 56)]
    struct Message
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public int Extension;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public nint Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct Button
    {
        [FieldOffset(56)] public int Number;
    }
}

using System.Runtime.InteropServices;

namespace Engine.Desktop.Input;

/// <summary>Asks the system what is printed on the player's keys. He may change it at any time.</summary>
static unsafe partial class KeyboardLayout
{
    const int CoreKeyboard = 0x100, FirstCode = 8;

    [ThreadStatic] static nint display;

    /// <summary>The numbers by which keyboards themselves name the places from <see cref="Key.A"/> to <see cref="Key.Slash"/>.</summary>
    static ReadOnlySpan<byte> Places => [30, 48, 46, 32, 18, 33, 34, 35, 23, 36, 37, 38, 50, 49, 24, 25, 16, 19, 31, 20, 22, 47, 17, 45, 21, 44, 51, 52, 39, 53];

    /// <summary>From here on, <see cref="Keyboard"/> knows. On other systems than Windows and Linux, all keyboards count as English.</summary>
    public static void Tell()
    {
        if (OperatingSystem.IsWindows())
            Keyboard.Print = static key => Letter(MapVirtualKey(Places[key - Key.A], 1));
        else if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libX11.so.6", out _))
            Keyboard.Print = AskServer;
    }

    /// <summary>Of a keyboard with several scripts, the one in use counts.</summary>
    static char? AskServer(Key key)
    {
        if (display == 0)
            display = XOpenDisplay(0);
        if (display == 0)
            return null;
        var state = stackalloc byte[32]; // its first byte is the script
        _ = XkbGetState(display, CoreKeyboard, state);
        return Letter((uint)XkbKeycodeToKeysym(display, (byte)(Places[key - Key.A] + FirstCode), state[0], 0));
    }

    /// <summary>Both systems number Latin letters as everybody does. A key that has none, as on a Greek keyboard, counts by its place.</summary>
    static char? Letter(uint sign) => sign <= 'z' && char.IsAsciiLetter((char)sign) ? char.ToUpperInvariant((char)sign) : null;

    [LibraryImport("user32", EntryPoint = "MapVirtualKeyW")]
    private static partial uint MapVirtualKey(uint code, uint kind);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XkbGetState(nint display, uint device, byte* state);

    [LibraryImport("libX11.so.6")]
    private static partial nuint XkbKeycodeToKeysym(nint display, byte code, int script, int level);
}

using System.Runtime.InteropServices;

namespace Engine.Desktop.Notices;

/// <summary>The black window that Windows opens for a program of words. A player who has started the game by a double click has no use for it.</summary>
public static unsafe partial class OwnConsole
{
    const int Input = -10, Output = -11, Error = -12;

    /// <summary>Closes it, unless somebody else writes there too. Call it before the first word.</summary>
    public static void Close()
    {
        if (!OperatingSystem.IsWindows())
            return;
        var users = stackalloc uint[2];
        if (GetConsoleProcessList(users, 2) != 1)
            return;
        _ = FreeConsole();
        foreach (var stream in (ReadOnlySpan<int>)[Input, Output, Error])
            _ = SetStdHandle(stream, 0); // the next file that is opened may get the old number, and warnings would be written into it
    }

    [LibraryImport("kernel32")]
    private static partial uint GetConsoleProcessList(uint* users, uint room);

    [LibraryImport("kernel32")]
    private static partial int FreeConsole();

    [LibraryImport("kernel32")]
    private static partial int SetStdHandle(int stream, nint handle);
}

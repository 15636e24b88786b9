/*
 * Runs an Xvfb server as a child process and reaches it in two ways: xdotool, started anew for
 * each Do, sends mouse and keys, and an Xlib connection reads the picture for Look. The
 * constructor starts the server, learns its display name and opens the connection; Dispose closes
 * the connection before it kills the server.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Tests.Playthrough;

/// <summary>A screen that nobody sees, with a mouse and keys of its own.</summary>
sealed unsafe partial class VirtualScreen : IDisposable
{
    public const int Width = 1280, Height = 720;

    const int AllPlanes = -1, Pixmap = 2;

    readonly Process server;
    readonly nint display;

    public VirtualScreen()
    {
        // With -displayfd 1 Xvfb picks a free display and writes its number to standard output
        // once it is ready, so the ReadLine below is also the wait for the server.
        server = Process.Start(new ProcessStartInfo("Xvfb", ["-displayfd", "1", "-screen", "0", $"{Width}x{Height}x24", "-nolisten", "tcp", "-noreset"]) { RedirectStandardOutput = true })!;
        Name = $":{server.StandardOutput.ReadLine()}";
        display = XOpenDisplay(Name);
    }

    public string Name { get; }

    /// <summary>Moves the mouse and presses keys, in the words of xdotool.</summary>
    public void Do(params ReadOnlySpan<object> words)
    {
        var start = new ProcessStartInfo("xdotool") { Environment = { ["DISPLAY"] = Name } };
        foreach (var word in words)
            start.ArgumentList.Add($"{word}");
        using var tool = Process.Start(start)!;
        tool.WaitForExit();
    }

    /// <summary>What is to be seen now, row by row from above.</summary>
    public Glance Look()
    {
        var image = XGetImage(display, XDefaultRootWindow(display), 0, 0, Width, Height, AllPlanes, Pixmap);
        // A copy, since the picture's memory is freed next. Each uint is one pixel, and the rows
        // follow without gaps: 1280 x 720 = 921,600.
        var pixels = new Span<uint>((void*)image->Data, Width * Height).ToArray();
        _ = XFree(image->Data);
        _ = XFree((nint)image);
        return new(pixels);
    }

    public void Dispose()
    {
        _ = XCloseDisplay(display);
        server.Kill();
        server.WaitForExit();
        server.Dispose();
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string name);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial Image* XGetImage(nint display, nint window, int x, int y, uint width, uint height, nint planes, int format);

    [LibraryImport("libX11.so.6")]
    private static partial int XFree(nint memory);

    [StructLayout(LayoutKind.Explicit)]
    struct Image
    {
        /// <summary>
        /// On 64 bits Xlib's XImage begins with four ints, 4 x 4 = 16 bytes, and the pointer to the
        /// pixels follows.
        /// </summary>
        [FieldOffset(16)] public nint Data;
    }
}

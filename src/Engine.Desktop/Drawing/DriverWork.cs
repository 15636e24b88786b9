using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Drawing;

/// <summary>
/// A driver without a graphics card prepares triangles on the thread that sends them, and fills them in on all others; but those begin only when they are told to,
/// at the latest at the end of a picture. So they are told again and again, and work meanwhile. A graphics card begins by itself.
/// </summary>
static unsafe class DriverWork
{
    /// <summary>Triangles that are worth a word to the others.</summary>
    const int Enough = 5000;

    static readonly delegate* unmanaged<void> Flush = Find();

    [ThreadStatic]
    static int waiting;

    /// <summary>Takes note of triangles that have been sent, and lets them be filled in once they are many.</summary>
    public static void Add(int triangles)
    {
        if (Flush == null || (waiting += triangles) < Enough)
            return;
        waiting = 0;
        Flush();
    }

    /// <summary>The call that tells the others, if this machine has such a driver.</summary>
    static delegate* unmanaged<void> Find()
    {
        const int Renderer = 0x1F01;
        return NativeLibrary.TryLoad("raylib", typeof(Raylib).Assembly, null, out var library)
            && NativeLibrary.TryGetExport(library, "glad_glGetString", out var ask) && NativeLibrary.TryGetExport(library, "glad_glFlush", out var flush)
            && Marshal.PtrToStringAnsi((*(delegate* unmanaged<int, nint>*)ask)(Renderer)) is { } name && name.Contains("llvmpipe")
                ? *(delegate* unmanaged<void>*)flush
                : null;
    }
}

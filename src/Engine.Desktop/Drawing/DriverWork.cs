using System.Runtime.InteropServices;

namespace Engine.Desktop.Drawing;

/// <summary>
/// A driver without a graphics card prepares triangles on the thread that sends them, and fills them in on all others; but those begin only when they are told to,
/// at the latest at the end of a picture. So they are told again and again, and work meanwhile. A graphics card begins by itself.
/// </summary>
static unsafe class DriverWork
{
    /// <summary>Triangles that are worth a word to the others.</summary>
    const int Enough = 5000;

    /// <summary>Tells the others to begin, if this machine has such a driver.</summary>
    static readonly delegate* unmanaged<void>* Flush = HasNoCard() ? (delegate* unmanaged<void>*)DriverCall.Find("glFlush") : null;

    [ThreadStatic]
    static int waiting;

    /// <summary>Takes note of triangles that have been sent, and lets them be filled in once they are many.</summary>
    public static void Add(int triangles)
    {
        if (Flush == null || (waiting += triangles) < Enough)
            return;
        waiting = 0;
        (*Flush)();
    }

    static bool HasNoCard()
    {
        const int Renderer = 0x1F01;
        var ask = (delegate* unmanaged<int, nint>*)DriverCall.Find("glGetString");
        return ask != null && Marshal.PtrToStringAnsi((*ask)(Renderer)) is { } name && name.Contains("llvmpipe");
    }
}

using System.Runtime.InteropServices;

namespace Engine.Desktop.Drawing;

/// <summary>The memory that a driver without a graphics card works in. It gives all back after each frame and asks anew for the next,
/// and the system would be slow to hand it out: up to a third of the frame.</summary>
static partial class DriverMemory
{
    const int TrimThreshold = -1, TopPad = -2, MapThreshold = -3;
    const int Megabyte = 1 << 20;

    /// <summary>Lets the process keep what was given back.</summary>
    public static void Keep()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetOption(TrimThreshold, 512 * Megabyte);
            SetOption(TopPad, 64 * Megabyte);
            SetOption(MapThreshold, 32 * Megabyte);
        }
        catch (Exception error) when (error is EntryPointNotFoundException or DllNotFoundException)
        {
            // Another C library: it has ways of its own.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}

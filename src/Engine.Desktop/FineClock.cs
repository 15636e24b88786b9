using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>The clock by which the system wakes those who sleep.</summary>
public static partial class FineClock
{
    /// <summary>
    /// Lets everybody in this program wake to the millisecond. On Windows the clock would tick 64 times a second, and whoever rests after each step of a battle
    /// would do 32 of them, and not 50.
    /// </summary>
    public static void Wind()
    {
        if (OperatingSystem.IsWindows())
            _ = TimeBeginPeriod(1);
    }

    [LibraryImport("winmm", EntryPoint = "timeBeginPeriod")]
    private static partial uint TimeBeginPeriod(uint milliseconds);
}

using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop.Notices;

/// <summary>
/// Where no window can be opened, the window library says so and then crashes with the program. This hears what it says, puts it in words for
/// the player, and ends the program in time. All else that the library says is for the log.
/// </summary>
static unsafe class LastWords
{
    public const string NoWindow = "No window could be opened: there is no display, or it has no OpenGL 3.3. A newer graphics driver may help.";

    /// <summary>What the library never says if a window opens. The numbers are: no such interface, no such version, no such picture format, no such system.</summary>
    static readonly string[] Fatal =
        ["GLFW: Failed", "PLATFORM: Failed", "WGL: Failed", "Failed to create window", "Error: 65542", "Error: 65543", "Error: 65545", "Error: 65550"];

    /// <summary>What the player was to read in the window, if not why there is none.</summary>
    [ThreadStatic] static string? notice;

    [ThreadStatic] static Task? work;

    [ThreadStatic] static bool isOpening;

    /// <summary>From here on, until <see cref="Forget"/>, a failure of the window system is the end.</summary>
    /// <param name="text">What the window is to say, if it is no game; the terminal has it already.</param>
    /// <param name="work">What goes on meanwhile in another library, which would crash if the program ended before it.</param>
    public static void Hear(string? text = null, Task? work = null)
    {
        (notice, LastWords.work, isOpening) = (text, work, true);
        Raylib.SetTraceLogCallback(&Take);
    }

    public static void Forget() => isOpening = false;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Take(int level, sbyte* format, sbyte* values)
    {
        var text = Logging.GetLogMessage((nint)format, (nint)values);
        if (!isOpening || !Fatal.Any(text.Contains))
        {
            Log.Info(text);
            return;
        }
        if (notice == null)
            Console.Error.WriteLine($"{NoWindow} ({text})");
        if (Notice.HasReader)
            SystemNotice.Show(notice ?? NoWindow);
        work?.Wait();
        Environment.Exit(1); // an exception cannot pass through the library
    }
}

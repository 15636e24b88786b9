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

    /// <summary>The library's numbers for: no such interface, no such version, no such picture format, no such system.</summary>
    static readonly string[] Fatal = ["65542", "65543", "65545", "65550"];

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
        if (!isOpening || !text.StartsWith("GLFW: Failed", StringComparison.Ordinal) && !text.Contains("WGL: Failed", StringComparison.Ordinal) && !Fatal.Any(text.Contains))
        {
            Log.Info(text);
            return;
        }
        if (notice == null)
            Console.Error.WriteLine($"{NoWindow} ({text["GLFW: ".Length..]})");
        if (Notice.HasReader)
            SystemNotice.Show(notice ?? NoWindow);
        work?.Wait();
        Environment.Exit(1); // an exception cannot pass through the library
    }
}

using System.Net.Sockets;

namespace Game.Net.Servers;

/// <summary>Each socket is an open file, and Linux allows a program only so many. One that needs another for itself and gets none ends at once.</summary>
static class OpenFiles
{
    const string Limits = "/proc/self/limits";

    /// <summary>The last quarter is not for peers.</summary>
    static readonly long Most = File.Exists(Limits) && long.TryParse(ReadLimit(), out var limit) ? limit * 3 / 4 : long.MaxValue;

    /// <summary>Whether a new peer has taken one of the last. Files are numbered, and each takes the lowest free number.</summary>
    public static bool AreScarce(Socket newest) => newest.Handle > Most;

    /// <summary>The line is <c>Max open files   1024   4096   files</c>.</summary>
    static string? ReadLimit() => File.ReadLines(Limits).FirstOrDefault(line => line.StartsWith("Max open files", StringComparison.Ordinal))?
        .Split(' ', StringSplitOptions.RemoveEmptyEntries)[3];
}

using System.Text.RegularExpressions;

namespace GameServer;

/// <summary>
/// Writes one complaint of a kind in a minute, and with the next how many there were meanwhile. Strangers can send as much nonsense as they like: whoever runs the
/// server wants to read something else, too. Any thread may write.
/// </summary>
/// <param name="writer">Takes the lines that are left.</param>
/// <param name="clock">Milliseconds.</param>
sealed partial class CalmLog(Action<LogLine> writer, Func<long>? clock = null)
{
    const int Minute = 60_000;

    /// <summary>How many kinds there are in a minute. Whoever thinks up new ones all the time is one of them.</summary>
    const int MostKinds = 50;

    /// <summary>Signs of a line that tell its kind.</summary>
    const int Telling = 60;

    static readonly string[] Complaints = [DLoger.Sign(LogLevel.Error), DLoger.Sign(LogLevel.warning)];

    readonly Lock turn = new();
    readonly Dictionary<string, (long Since, int Left)> kinds = [];

    public void Write(LogLine line)
    {
        if (line.Kind == LogKind.Info && !Complaints.Any(sign => line.Text.StartsWith(sign, StringComparison.Ordinal)))
            writer(line);
        else if (CountLeft(KindOf(line.Text)) is { } left)
            writer(left == 0 ? line : line with { Text = LineEnd().Replace(line.Text, $" (+{left})", 1) });
    }

    /// <returns>How many have been left out since the last one was written; null if this one is, too.</returns>
    int? CountLeft(string kind)
    {
        lock (turn)
        {
            var now = clock?.Invoke() ?? Environment.TickCount64;
            if (kinds.Count >= MostKinds && !kinds.ContainsKey(kind))
                foreach (var (old, (since, _)) in kinds)
                    if (now - since >= Minute)
                        kinds.Remove(old);
            if (kinds.Count >= MostKinds && !kinds.ContainsKey(kind))
                kind = "";
            if (!kinds.TryGetValue(kind, out var last) || now - last.Since >= Minute)
            {
                kinds[kind] = (now, 0);
                return last.Left;
            }
            kinds[kind] = (last.Since, last.Left + 1);
            return null;
        }
    }

    /// <summary>Its first words: they differ only by numbers, such as those of addresses.</summary>
    static string KindOf(string text) => Numbers().Replace(text.Split('\n')[0], "") is var words && words.Length > Telling ? words[..Telling] : words;

    [GeneratedRegex("(?=\r?\n)|$")]
    private static partial Regex LineEnd();

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Numbers();
}

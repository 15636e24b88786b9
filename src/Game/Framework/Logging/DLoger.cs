using System.Runtime.CompilerServices;

namespace Game.Framework.Logging;

/// <summary>
/// The game's log. Use its channels, from <see cref="DLogError"/> to <see cref="DLog"/>: they build a text only if it is written.
/// Any thread may; the level is that of the application it works for.
/// </summary>
public static class DLoger
{
    static readonly ConditionalWeakTable<Application, StrongBox<LogLevel>> Levels = [];

    [ThreadStatic] static Action<LogLevel, string>? listeners;

    /// <summary>A line has been written. Its text comes without the name of the level. Any thread may listen, or cease to.</summary>
    public static event Action<LogLevel, string>? onLog
    {
        add => Application.AtHome(() => listeners += value);
        remove => Application.AtHome(() => listeners -= value);
    }

    /// <summary>What is graver is written, and what is just as grave.</summary>
    public static LogLevel logLevel => Application.Home is { } home && Levels.TryGetValue(home, out var level) ? level.Value : LogLevel.Test;

    public static void SetCurrentLevel(LogLevel level) => Levels.AddOrUpdate(Application.Current, new(level));

    public static void L(object? message, LogLevel level)
    {
        if (level <= logLevel)
            print(level == LogLevel.Error ? $"<color=red>{message}</color>" : message, level);
    }

    /// <summary>What the lines of a level begin with.</summary>
    public static string Sign(LogLevel level) => level == LogLevel.Test ? "" : $"【{level}】";

    /// <summary>A line without colours, for files and terminals.</summary>
    public static string Plain(string line) => line.Replace("<color=red>", "").Replace("</color>", "");

    public static void LError(object? message) => L(message, LogLevel.Error);

    /// <summary>Writes one line, as plain as it comes.</summary>
    public static void print(object? message, LogLevel level)
    {
        if (level > logLevel)
            return;
        var text = $"{message}";
        Log.Info(Sign(level) + text);
        if (Application.Home is { IsHere: false } home)
            home.Post(() => listeners.Tell(level, text));
        else
            listeners.Tell(level, text);
    }
}

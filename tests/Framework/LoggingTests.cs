/*
 * Checks which log lines get through at which level, what they look like, and who hears them. The
 * DLog classes take a function in place of a text, so a line that is filtered out costs nothing to
 * build. What passes goes to Log and to the listeners of DLoger.onLog, and Hear records both in
 * one list.
 */
namespace Tests.Framework;

public class LoggingTests
{
    /// <summary>
    /// Both the expected lines and the expected filtering rely on this order, from Error to Test.
    /// </summary>
    static readonly (LogLevel Level, Action<Func<string>> Write)[] Channels =
    [
        (LogLevel.Error, DLogError.L), (LogLevel.warning, DLogWarning.L), (LogLevel.Module, DLogModule.L), (LogLevel.Detail, DLogDetail.L), (LogLevel.Test, DLog.L),
    ];

    /// <summary>
    /// One message gives two entries, first the line in the log and then what listeners get.
    /// </summary>
    static List<string> Hear()
    {
        var lines = new List<string>();
        Log.Written += line => lines.Add($"{line.Kind} {line.Text}");
        DLoger.onLog += (level, text) => lines.Add($"{level}: {text}");
        return lines;
    }

    [GameTest]
    public void Each_level_has_its_lines_and_listeners_get_the_bare_text()
    {
        var lines = Hear();
        foreach (var (_, write) in Channels)
            write(() => "x");
        // The mark in brackets is only for the log, but the red of an error reaches listeners too.
        // Test lines have no mark.
        Assert.That(lines, Is.EqualTo(new[]
        {
            "Info 【Error】<color=red>x</color>", "Error: <color=red>x</color>", "Info 【warning】x", "warning: x", "Info 【Module】x", "Module: x",
            "Info 【Detail】x", "Detail: x", "Info x", "Test: x",
        }));
        AssertError("x");
    }

    [GameTest]
    public void A_text_below_the_level_is_not_even_built([Values] LogLevel current)
    {
        DLoger.SetCurrentLevel(current);
        var built = new List<LogLevel>();
        foreach (var (level, write) in Channels)
            write(() =>
            {
                built.Add(level);
                return "";
            });
        DLoger.L("direct", LogLevel.Test);
        // A level passes if it is not above the current one: at Module, Module itself is built and
        // Detail is not.
        Assert.That(built, Is.EqualTo(Channels.Select(channel => channel.Level).Where(level => level <= current)));
        GameTestAttribute.Errors.Clear();
    }

    /// <summary>Below it, components tell all that they are made of.</summary>
    [GameTest]
    public void The_game_that_players_get_writes_no_details()
    {
        Template.Make("System/ClientNetwork");
        Assert.That(DLoger.logLevel, Is.EqualTo(LogLevel.Module));
    }

    [GameTest]
    public void Other_threads_keep_to_the_level_of_their_game_and_its_listeners_hear_them()
    {
        DLoger.SetCurrentLevel(LogLevel.Module);
        var lines = Hear();
        Task.Run(() =>
        {
            DLogModule.L(() => "from afar");
            DLogDetail.L(() => "too small");
        }).Wait();
        // The task has ended by now, so both of its lines were sent before this frame runs.
        Frames();
        Assert.That(lines, Is.EqualTo(new[] { "Info 【Module】from afar", "Module: from afar" }));
    }

    [GameTest]
    public void Whoever_works_on_another_thread_may_listen_and_cease_to()
    {
        var lines = new List<string>();
        // Kept in a variable because only an equal delegate can be removed again.
        Action<LogLevel, string> listener = (_, text) => lines.Add(text);
        Task.Run(() => DLoger.onLog += listener).Wait();
        Frames();
        DLog.L(static () => "heard");
        Task.Run(() => DLoger.onLog -= listener).Wait();
        Frames();
        DLog.L(static () => "not heard");
        Assert.That(lines, Is.EqualTo(new[] { "heard" }));
    }
}

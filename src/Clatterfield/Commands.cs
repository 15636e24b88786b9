using System.Globalization;
using System.Text;
using Engine.Desktop;
using Engine.Desktop.Notices;

namespace Clatterfield;

/// <summary>Does what the program is told.</summary>
public static class Commands
{
    internal static Verb[] Verbs { get; } = [Play.Verb, Look.Verb, Check.Verb, HostGame.Verb, HostBattle.Verb, Balance.Verb, Bouts.Verb];

    static string Help => $"""
        {string.Join('\n', Verbs.Select(static verb => $"clatterfield {verb.Usage,-32}{verb.Summary}"))}

        The options of each: clatterfield look --help. Without a word, the game begins.
        CLATTERFIELD_HOME=FOLDER is where the program keeps its log, and all that must not be lost.
        """;

    /// <returns>The exit code: 0 if all went well, 1 if not, 2 if the words make no sense.</returns>
    public static int Run(string[] words)
    {
        if (OperatingSystem.IsWindows())
        {
            Console.OutputEncoding = Encoding.UTF8; // or the names of languages would be question marks
            if (!Console.IsInputRedirected)
                Console.InputEncoding = Encoding.Unicode; // and so would all be that is typed with other letters than English ones
        }
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.CurrentCulture = CultureInfo.InvariantCulture; // a date from Bangkok or Helsinki is read elsewhere, too
        FineClock.Wind();
        if (words is ["--help" or "-h"])
        {
            Console.WriteLine(Help);
            return 0;
        }
        if (words is [] or [['-', ..], ..])
            words = [Play.Verb.Name, .. words];
        if (Array.Find(Verbs, verb => verb.Name == words[0]) is not { } verb)
        {
            Console.Error.WriteLine($"There is no \"{words[0]}\".\n\n{Help}");
            return 2;
        }
        if (words.Contains("--help"))
        {
            Console.WriteLine(verb.Help);
            return 0;
        }
        try
        {
            var arguments = new Arguments(verb, words.AsSpan(1));
            using var journal = new Journal(verb, arguments);
            return Run(verb, arguments);
        }
        catch (UsageException error)
        {
            Console.Error.WriteLine($"{error.Message} See clatterfield {verb.Name} --help");
            return 2;
        }
    }

    static int Run(Verb verb, Arguments arguments)
    {
        try
        {
            verb.Run(arguments);
            return 0;
        }
        catch (Exception error) when (error is WindowException or IOException or UnauthorizedAccessException or InvalidDataException or ArgumentException or KeyNotFoundException)
        {
            Notice.Show(Excuse.For(error));
        }
        catch (Exception error) when (error is not UsageException) // caught, so that all that is open is closed, and the player's settings are saved
        {
            Notice.Show(CrashReport.Write(error));
        }
        return 1;
    }
}

/*
 * Checks the command line by its exit codes, its messages and the files it leaves. Some tests call
 * Commands.Run in this process; the others start the built program as a child whose
 * CLATTERFIELD_HOME is the folder of the current test application, unless a case replaces it, so
 * its logs and accounts are looked for there afterwards. A server's first line of output is the
 * sign that it listens: tests read it before they signal it, kill it or set a second server
 * against it.
 */
using System.Diagnostics;
using Clatterfield;
using Microsoft.Data.Sqlite;

namespace Tests;

public class ProgramTests
{
    /// <summary>Here it is that this thread has an application already.</summary>
    [GameTest]
    public void A_fault_of_its_own_is_kept_for_the_developers()
    {
        // The words are right, so this is no refusal, which would give 2: the run begins, fails
        // and gives 1.
        Assert.That(Commands.Run(["balance"]), Is.EqualTo(1));
        // A .NET stack trace begins its lines with "   at ", so the trace has to be kept along
        // with the message.
        Assert.That(File.ReadAllText(Path.Combine(Folders.Data, "crash.txt")), Does.Contain("has an application already").And.Contain("   at "));
    }

    /// <summary>
    /// Each case sets one variable and names a piece of the message that must follow. The locale is
    /// Vietnamese in all of them, so the two cases with a useless home look for the English and the
    /// Vietnamese wording of the same trouble.
    /// </summary>
    [GameTest, Platform("Linux")]
    [TestCase("DISPLAY", ":no such", "there is no display", TestName = "Where no window can be opened, the library would crash")]
    [TestCase("MESA_GL_VERSION_OVERRIDE", "2.1", "OpenGL 3.3", TestName = "Where the driver is too old")]
    [TestCase("CLATTERFIELD_HOME", "/dev/null", "the disk is full, or write-protected", TestName = "Where nothing can be kept")]
    [TestCase("CLATTERFIELD_HOME", "/proc/self/fd", "ổ đĩa đã đầy", TestName = "Where nothing can be kept, and one reads Vietnamese")]
    public void It_ends_with_a_word_that_a_player_understands(string name, string value, string word)
    {
        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield")) { RedirectStandardError = true, RedirectStandardOutput = true };
        // Only the driver's case keeps the display that the tests themselves run with; the others
        // get one that does not exist.
        if (name == "MESA_GL_VERSION_OVERRIDE")
            start.Arguments = "play --picture none.png"; // or it would wait for somebody to read what it says on the screen
        else
            start.Environment["DISPLAY"] = ":no such";
        // With it set, a window could still be opened through Wayland, whatever DISPLAY says.
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["CLATTERFIELD_HOME"] = Application.Current.Folder;
        start.Environment["LC_ALL"] = "vi_VN.UTF-8";
        // This comes last so that the case wins over the settings above: /dev/null, for one,
        // replaces the folder given as home two lines earlier.
        start.Environment[name] = value;
        using var program = Process.Start(start)!;
        // Output is redirected, so somebody has to drain it: a child that fills the pipe would
        // stop, and the reading of its errors below would never end.
        program.OutputDataReceived += static (_, _) => { };
        program.BeginOutputReadLine();
        // This returns only when the child has closed its error stream. A player must get the
        // sentence without a stack trace.
        Assert.That(program.StandardError.ReadToEnd(), Does.Contain(word).And.Not.Contain("   at "));
        // A closed stream is not yet an ended process, and ExitCode throws before the end.
        program.WaitForExit();
        Assert.That(program.ExitCode, Is.EqualTo(1));
    }

    /// <summary>Before a window opens, or a port.</summary>
    [TestCase("fly"), TestCase("--fast"), TestCase("look", "ProvingGround"), TestCase("balance", "26"), TestCase("bouts", "9", "100", "1"), TestCase("bouts", "--skills", "--tank", "Spoon")]
    [TestCase("game-server", "--address", "nowhere"), TestCase("battle-server", "ProvingGround", "65536")]
    [TestCase("look", "ProvingGround", "picture.png", "--after"), TestCase("look", "ProvingGround", "picture.png", "--after", "NaN")]
    [TestCase("look", "ProvingGround", "picture.png", "--size", "0x0"), TestCase("look", "ProvingGround", "picture.png", "--size", "80")]
    [TestCase("look", "ProvingGround", "picture.png", "--language", "Klingon"), TestCase("look", "ProvingGround", "picture.png", "--quality", "7")]
    [TestCase("look", "Nowhere/", "picture.png", "--sheet")]
    public void Nonsense_is_refused(params string[] words)
    {
        // No run is expected to give -1, so a thread that ends without a result fails the test.
        var code = -1;
        // A run on a thread that has an application already ends with 1. A new thread has none, so
        // the code depends on the words. Join makes sure that it has been stored before it is
        // compared.
        var thread = new Thread(() => code = Commands.Run(words));
        thread.Start();
        thread.Join();
        Assert.That(code, Is.EqualTo(2));
    }

    /// <summary>
    /// In the last case the word stands where the number of a port belongs, and help is still given
    /// instead of a refusal with 2.
    /// </summary>
    [TestCase("--help"), TestCase("play", "--help"), TestCase("game-server", "--port", "--help")]
    public void Who_asks_for_help_gets_nothing_else(params string[] words) => Assert.That(Commands.Run(words), Is.Zero);

    /// <summary>
    /// Two servers meet on one port, then a third start shows what becomes of the log of the first.
    /// Warnings go to the file, and to the error stream only with --log.
    /// </summary>
    [GameTest, Platform("Linux")]
    public void A_server_tells_where_it_is_and_what_goes_wrong_and_its_file_has_the_rest()
    {
        var file = Path.Combine(Application.Current.Folder, "game-server");
        // Port 0 lets the system choose a free one, so that nothing else on the machine can be in
        // the way.
        using (var server = Start("game-server", "--port", "0"))
        {
            var place = server.StandardOutput.ReadLine()!;
            Assert.That(place, Does.Match(@"^The game server listens on 127\.0\.0\.1:\d+\.$"));
            using (var second = Start("game-server", "--port", place.Trim('.').Split(':')[^1], "--data", Path.Combine(Application.Current.Folder, "second")))
                Assert.That(second.StandardError.ReadToEnd(), Does.Contain("another program uses it"));
            // The server would run on for ever, and ReadToEnd waits for its end, so it is killed
            // first.
            server.Kill();
            Assert.That(server.StandardError.ReadToEnd(), Is.Empty);
        }
        // This has to be read before the next start, which moves it to game-server.old.log and
        // begins a new one.
        var log = File.ReadAllText($"{file}.log");
        Assert.That(log, Does.Contain("【warning】"));
        using (var server = Start("game-server", "--port", "0", "--log"))
        {
            Assert.That(server.StandardOutput.ReadLine(), Does.Contain("listens"));
            server.Kill();
            Assert.That(server.StandardError.ReadToEnd(), Does.Contain("【warning】"));
        }
        Assert.That(File.ReadAllText($"{file}.old.log"), Is.EqualTo(log));
    }

    /// <summary>
    /// Each of these signals can be handled by a program, so each has to lead to an orderly end
    /// with exit code 0.
    /// </summary>
    [GameTest, Platform("Linux")]
    public void A_server_closes_its_accounts_whichever_signal_ends_it([Values("INT", "QUIT", "TERM", "HUP")] string signal)
    {
        using var server = Start("game-server", "--port", "0");
        server.StandardOutput.ReadLine();
        // Process.Kill would send SIGKILL, which no program can handle; the kill command can send
        // the others.
        using (var kill = Process.Start("kill", [$"-{signal}", $"{server.Id}"]))
            kill.WaitForExit();
        server.WaitForExit();
        // SQLite can keep a journal or a write-ahead log beside a database that is in use. That
        // accounts.db is alone in its folder shows that it was closed properly.
        Assert.That((server.ExitCode, Accounts), Is.EqualTo((0, new[] { "accounts.db" })));
    }

    /// <summary>Such as until when somebody is shut out, which his game reads. In Thailand it is the year 2570, and 10:45 is 10.45 in Finland.</summary>
    [GameTest, Platform("Linux")]
    public void A_server_writes_dates_that_the_whole_world_reads([Values("th_TH", "fi_FI")] string locale)
    {
        using var server = StartIn(locale, "game-server", "--port", "0");
        server.StandardOutput.ReadLine();
        server.Kill();
        server.WaitForExit();
        // The first line has to begin with a time with colons and end with the Gregorian year,
        // month and day, whatever the locale prefers.
        Assert.That(File.ReadLines(Path.Combine(Application.Current.Folder, "game-server.log")).First(), Does.Match($@"^\d\d:\d\d:.*, {DateTime.Now.Year}-\d\d-\d\d$"));
    }

    /// <summary>It waits there for a line that somebody types, and that wait fails at the same moment.</summary>
    [GameTest, Platform("Linux")]
    public void A_server_closes_its_accounts_when_its_terminal_is_closed()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "clatterfield");
        // The script command runs the server in a pseudo-terminal of its own. Descriptor 3 carries
        // the server's errors past that terminal to this test, and exec replaces the shell, so
        // that Kill below hits script itself and the terminal closes with it.
        using var terminal = Process.Start(new ProcessStartInfo("bash", ["-c", $"exec 3>&2; exec script -qc \"exec '{program}' game-server --port 0 2>&3\" /dev/null"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["CLATTERFIELD_HOME"] = Application.Current.Folder },
        })!;
        Assert.That(terminal.StandardOutput.ReadLine(), Does.Contain("listens"));
        terminal.Kill();
        Assert.That(terminal.StandardError.ReadToEnd(), Is.Empty); // the server holds it until it has ended
        Assert.That(Accounts, Is.EqualTo(new[] { "accounts.db" }));
    }

    [GameTest, Platform("Linux")]
    public void Whose_accounts_a_newer_version_has_kept_reads_in_his_language_that_they_are_safe()
    {
        var server = Directory.CreateDirectory(Path.Combine(Application.Current.Folder, "server")).FullName;
        // Without pooling, the end of this block really closes the file before the game opens it.
        using (var accounts = new SqliteConnection($"Data Source={server}/accounts.db;Pooling=false"))
        {
            accounts.Open();
            using var order = accounts.CreateCommand();
            // SQLite keeps this number in the file for the program's own use; 99 plays the version
            // that is too new.
            order.CommandText = "PRAGMA user_version = 99";
            order.ExecuteNonQuery();
        }
        File.WriteAllText(Path.Combine(Application.Current.Folder, "preferences.json"), """{ "Language": "日本語" }""");
        using var game = Start("play", "--picture", "none.png"); // or it would wait for somebody to read it on the screen
        game.StandardOutput.ReadToEnd();
        // Get looks in the language of this process, so it has to be the one that the preferences
        // gave to the game.
        Localization.language = "日本語";
        Assert.That(game.StandardError.ReadToEnd(), Does.Contain(Localization.Get("accounts_newer")));
    }

    /// <summary>
    /// The folder is read afresh at each use, so ask only after the server has ended.
    /// </summary>
    static IEnumerable<string?> Accounts => Directory.GetFiles(Path.Combine(Application.Current.Folder, "server")).Select(Path.GetFileName);

    static Process Start(params string[] words) => StartIn("C", words);

    /// <summary>
    /// Needs a current application for its folder. Both streams are redirected, so what the program
    /// writes is seen only by a test that reads it.
    /// </summary>
    static Process StartIn(string locale, params string[] words) => Process.Start(new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, "clatterfield"), words)
    {
        RedirectStandardError = true,
        RedirectStandardOutput = true,
        Environment = { ["CLATTERFIELD_HOME"] = Application.Current.Folder, ["LC_ALL"] = $"{locale}.UTF-8" },
    })!;
}

/*
 * Tests that preferences survive restarts, crashes, damage and a second game writing to the same
 * folder. Most tests change values through Preferences in the test's own application and read them
 * back with AnotherGame.Do, whose fresh application knows only what has reached the file. Others
 * put obstacles at the file's path, or start a Victim process and end it by force or by signal.
 * The order of set, save and obstacle matters, because values live in memory until they are saved.
 */
using System.Diagnostics;

namespace Tests.Storage;

public class PreferencesTests
{
    static string Folder => Application.Current.Folder;
    static string FilePath => Path.Combine(Folder, "preferences.json");

    [GameTest]
    public void What_is_kept_is_there_after_the_next_start()
    {
        // Besides its length, the text holds characters that JSON must escape (quote, backslash,
        // newline, NUL) and one that takes two chars.
        var text = new string('坦', 100_000) + "\"\\\n\0🚜";
        AnotherGame.Do(() =>
        {
            // The two keys differ only in case and must stay apart. The number, -2147483647, has
            // no exact float, so it would come back changed if integers were kept as floats.
            Preferences.SetInt("Language", int.MinValue + 1);
            Preferences.SetFloat("language", 0.1f);
            Preferences.SetString("map", text);
            Preferences.SetString("half a sign", "a\ud83d");
            Preferences.SetInt("gone", 1);
            Preferences.Delete("gone");
            // Nothing calls Save here: the values have to reach the file when Do disposes its
            // application.
            return 0;
        });
        Assert.That(Preferences.GetInt("Language"), Is.EqualTo(int.MinValue + 1));
        Assert.That(Preferences.GetFloat("language"), Is.EqualTo(0.1f));
        Assert.That(Preferences.GetString("map") == text);
        // Half of a surrogate pair cannot be written as UTF-8, so it comes back as the replacement
        // character.
        Assert.That(Preferences.GetString("half a sign"), Is.EqualTo("a\ufffd"));
        Assert.That(Preferences.Has("gone"), Is.False);
    }

    /// <summary>As one that looks for viruses does on Windows. The game would take the player for a new one.</summary>
    [GameTest]
    public void A_program_that_keeps_the_file_to_itself_for_a_moment_is_waited_for()
    {
        Preferences.SetString("id", "old player");
        Preferences.Save();
        // FileShare.None refuses other openings until the handle is disposed 300 ms later, so the
        // reader has to try again instead of starting empty.
        var scan = File.Open(FilePath, FileMode.Open, FileAccess.Read, FileShare.None);
        _ = Task.Delay(300).ContinueWith(_ => scan.Dispose(), TaskScheduler.Default);
        Assert.That(AnotherGame.Do(() => Preferences.GetString("id")), Is.EqualTo("old player"));
    }

    /// <summary>Here it is a folder that takes the place of the file: elsewhere nobody can keep a file to himself.</summary>
    [GameTest]
    public void Who_replaces_a_file_waits_until_nobody_keeps_it_to_himself()
    {
        var file = Path.Combine(Folder, "account");
        Directory.CreateDirectory(file);
        _ = Task.Delay(300).ContinueWith(_ => Directory.Delete(file), TaskScheduler.Default);
        SafeFile.Write(file, static stream => stream.Write("kept"u8));
        Assert.That(File.ReadAllText(file), Is.EqualTo("kept"));
    }

    /// <summary>What it does not know it would replace by standard settings.</summary>
    [GameTest]
    public void A_file_that_stays_unreadable_is_left_alone()
    {
        Directory.CreateDirectory(FilePath);
        // Unreadable is not the same as damaged: the content may be fine, so nothing is set aside.
        Assert.That((Preferences.AreReadable, Preferences.WereDamaged), Is.EqualTo((false, false)));
        AssertError("cannot be read");
        Directory.Delete(FilePath);
        AnotherGame.Do(() =>
        {
            Preferences.SetInt("volume", 7);
            return 0;
        });
        // The obstacle is gone by now, but this application never learned what the file holds. Its
        // 1 must not replace the 7 the other game has stored.
        Preferences.SetInt("volume", 1);
        Preferences.Save();
        Assert.That(AnotherGame.Do(() => Preferences.GetInt("volume")), Is.EqualTo(7));
    }

    [GameTest]
    public void A_value_can_be_read_as_another_kind()
    {
        Preferences.SetInt("int", 3);
        Preferences.SetFloat("float", -2.9f);
        Preferences.SetString("text", "5");
        string[] keys = ["int", "float", "text", "none"];
        // Floats are cut towards zero, so -2.9 gives -2. Text is not parsed, so "5" reads as 0,
        // and numbers read as text give an empty string, just like a missing key.
        Assert.That(keys.Select(Preferences.GetInt), Is.EqualTo(new[] { 3, -2, 0, 0 }));
        Assert.That(keys.Select(Preferences.GetFloat), Is.EqualTo(new[] { 3, -2.9f, 0, 0 }));
        Assert.That(keys.Select(Preferences.GetString), Is.EqualTo(new[] { "", "", "5", "" }));
        Preferences.DeleteAll();
        Assert.That(keys.Where(Preferences.Has), Is.Empty);
    }

    [GameTest]
    public void Two_games_do_not_undo_each_other()
    {
        Preferences.SetInt("volume", 1);
        Preferences.SetInt("quality", 1);
        Preferences.Save();
        AnotherGame.Do(() =>
        {
            Preferences.SetInt("volume", 2);
            return 0;
        });
        // This game still remembers volume 1 from its first save. Only the key changed since then
        // may be written, or the other game's 2 would be lost.
        Preferences.SetInt("quality", 2);
        Preferences.Save();
        Assert.That(AnotherGame.Do(() => (Preferences.GetInt("volume"), Preferences.GetInt("quality"))), Is.EqualTo((2, 2)));
    }

    [GameTest]
    public void They_are_saved_while_the_game_goes_on_and_when_it_is_put_aside()
    {
        Preferences.SetInt("score", 1);
        // No Save is called, so frames run until the file appears by itself. The limit of 20
        // seconds keeps a failure from hanging the test.
        for (var patience = Stopwatch.StartNew(); !File.Exists(FilePath) && patience.Elapsed.TotalSeconds < 20; Thread.Sleep(1))
            Frames();
        Assert.That(AnotherGame.Do(() => Preferences.GetInt("score")), Is.EqualTo(1));
        // The handler changes the score during the pause itself, so saving has to come after the
        // Paused event for the 2 to be kept.
        Application.Paused += () => Preferences.SetInt("score", 2);
        Application.Current.IsPaused = true;
        Assert.That(AnotherGame.Do(() => Preferences.GetInt("score")), Is.EqualTo(2));
    }

    /// <summary>
    /// The cases are an empty file, one cut short, an array at the top, an object as a value, and
    /// NUL bytes.
    /// </summary>
    [GameTest, TestCase(""), TestCase("{\"a\": 1"), TestCase("[1, 2]"), TestCase("{\"a\": {\"b\": 1}}"), TestCase("\0\0\0\0")]
    public void A_damaged_file_is_set_aside(string damage)
    {
        Directory.CreateDirectory(Folder);
        File.WriteAllText(FilePath, damage);
        Assert.That(Preferences.GetInt("a"), Is.Zero);
        AssertError("preferences were damaged", ".damaged-");
        // TakeLoss reports the loss once and then resets, while WereDamaged stays true.
        Assert.That((Preferences.TakeLoss(), Preferences.TakeLoss(), Preferences.WereDamaged), Is.EqualTo((true, false, true)), "the player hears of it once");
        Assert.That(File.ReadAllText(Directory.GetFiles(Folder, "*.damaged-*").Single()), Is.EqualTo(damage));
        Preferences.SetInt("a", 2);
        Preferences.Save();
        Assert.That(AnotherGame.Do(() => Preferences.GetInt("a")), Is.EqualTo(2));
    }

    [GameTest]
    public void What_cannot_be_saved_now_is_saved_later()
    {
        Preferences.SetInt("a", 1);
        // A file takes the place of the folder, so nothing can be written below it. The value set
        // before must stay pending through both failed saves.
        File.WriteAllText(Folder, "in the way");
        Preferences.Save();
        Preferences.Save();
        AssertError("cannot be saved");
        Assert.That(Preferences.AreRefused);
        File.Delete(Folder);
        Preferences.Save();
        Assert.That(Preferences.AreRefused, Is.False);
        Assert.That(AnotherGame.Do(() => Preferences.GetInt("a")), Is.EqualTo(1));
    }

    [GameTest]
    public void A_kill_in_the_middle_of_saving_leaves_a_whole_file()
    {
        for (var i = 0; i < 3; i++)
        {
            using var victim = Victim.Start(Folder, goesOn: true);
            // Start returns after the first save, so a whole file exists by now. The random wait
            // lets the kill fall at differing points of the later saves.
            Thread.Sleep(Random.Shared.Next(100));
            victim.Kill();
            victim.WaitForExit();
            var (count, text) = AnotherGame.Do(() => (Preferences.GetInt("count"), Preferences.GetString("text")));
            Assert.That(count, Is.Positive);
            // The text ends in the count it was saved with, so a match shows that both values come
            // from the same save.
            Assert.That(text == new string('x', 300_000) + count);
        }
    }

    [GameTest, Platform("Unix"), TestCase("TERM"), TestCase("INT")]
    public void A_game_that_is_asked_to_end_saves_before(string signal)
    {
        using var victim = Victim.Start(Folder, goesOn: false);
        // The victim sets the count to 7 only after it has reported ready, so it gets a moment to
        // do so. It then sleeps without saving, and only its handling of the signal can bring the
        // 7 to the file.
        Thread.Sleep(100);
        Process.Start("sh", ["-c", $"kill -{signal} {victim.Id}"]).WaitForExit();
        Assert.That(victim.WaitForExit(TimeSpan.FromSeconds(30)), "it goes on");
        Assert.That(Preferences.GetInt("count"), Is.EqualTo(7));
    }

    /// <summary>They may hold a password.</summary>
    [GameTest, Platform("Unix"), System.Runtime.Versioning.UnsupportedOSPlatform("windows")]
    public void Nobody_else_on_the_machine_may_read_them()
    {
        Preferences.SetString("ppw", "secret");
        Preferences.Save();
        Assert.That(File.GetUnixFileMode(FilePath), Is.EqualTo(UnixFileMode.UserRead | UnixFileMode.UserWrite));
    }
}

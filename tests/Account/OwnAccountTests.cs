/*
 * Checks that a player's account, a number with its password, survives damage to its files. Keep
 * writes it as two copies, one in the preferences with account.key and one in the server folder
 * with a key of its own. The tests cut, lock or delete some of these files and then look with
 * Find, mostly through AnotherGame.Do. HasTraces tells a lost account from a first start, and
 * SetAside and TakeBack exchange one account for another.
 */
using Game.Account;
using Tests.Storage;

namespace Tests.Account;

public class OwnAccountTests
{
    /// <summary>
    /// The order matters: the test with locked files leaves out the first entry by Files[1..].
    /// </summary>
    static readonly string[] Files = ["preferences.json", "account.key", "server/account.txt", "server/account.key"];

    /// <summary>
    /// Drops the last ten bytes, as if writing had been broken off; a file shorter than that would
    /// throw here.
    /// </summary>
    static void Cut(string file)
    {
        var path = Path.Combine(Application.Current.Folder, file);
        File.WriteAllBytes(path, File.ReadAllBytes(path)[..^10]);
    }

    [GameTest]
    public void No_single_damaged_file_costs_the_player_his_account([ValueSource(nameof(Files))] string file)
    {
        OwnAccount.Keep(7, "two words");
        Cut(file);
        Assert.That(AnotherGame.Do(OwnAccount.Find), Is.EqualTo((7, "two words")));
        // Keep must also cope with what the damage left behind, not only with whole files.
        OwnAccount.Keep(7, "two words"); // as each login does
        Assert.That(AnotherGame.Do(OwnAccount.Find), Is.EqualTo((7, "two words")));
    }

    /// <summary>As one that looks for viruses does on Windows.</summary>
    [GameTest]
    public void Nobody_has_lost_his_account_because_another_program_reads_its_files_just_then()
    {
        OwnAccount.Keep(7, "word");
        // FileShare.None refuses any other opening until the stream is disposed, so at first
        // neither copy can be read in full: one lacks its key, the other both of its files.
        var scans = Array.ConvertAll(Files[1..], static file => File.Open(Path.Combine(Application.Current.Folder, file), FileMode.Open, FileAccess.Read, FileShare.None));
        // The release runs on the thread pool because Find occupies this thread. Find therefore
        // has to wait and try again for some 300 ms instead of reporting that there is no account.
        _ = Task.Delay(300).ContinueWith(_ => Array.ForEach(scans, static scan => scan.Dispose()), TaskScheduler.Default);
        Assert.That(AnotherGame.Do(OwnAccount.Find), Is.EqualTo((7, "word")));
    }

    [GameTest]
    public void What_is_lost_altogether_is_not_taken_for_a_first_start()
    {
        Assert.That((OwnAccount.Find(), OwnAccount.HasTraces), Is.EqualTo((((int, string)?)null, false)));
        OwnAccount.Keep(7, "word");
        Directory.Delete(Path.Combine(Application.Current.Folder, "server"), recursive: true);
        Cut("preferences.json");
        Assert.That(AnotherGame.Do(() => (OwnAccount.Find(), OwnAccount.HasTraces)), Is.EqualTo((((int, string)?)null, true)));
        // Asked twice, because a fruitless search must not itself wipe out the traces.
        Assert.That(AnotherGame.Do(() => (OwnAccount.Find(), OwnAccount.HasTraces)), Is.EqualTo((((int, string)?)null, true)), "nor after the next start");
    }

    [GameTest]
    public void An_account_that_was_set_aside_can_be_taken_back()
    {
        OwnAccount.Keep(7, "two words");
        OwnAccount.SetAside(static () => OwnAccount.Keep(8, "test"));
        // The tuple is evaluated from left to right: account 8 is found, then 7 is taken back,
        // then 7 is found.
        Assert.That((OwnAccount.Find(), OwnAccount.TakeBack(), OwnAccount.Find()), Is.EqualTo(((8, "test"), true, (7, "two words"))));
        // Here the action deletes everything, yet the account set aside must outlast it and come
        // back in another game.
        OwnAccount.SetAside(LocalDBCtrl.DeleteAll);
        Assert.That((OwnAccount.Find(), OwnAccount.HasTraces), Is.EqualTo((((int, string)?)null, false)), "a first start again");
        Assert.That((AnotherGame.Do(OwnAccount.TakeBack), AnotherGame.Do(OwnAccount.Find)), Is.EqualTo((true, (7, "two words"))));
    }

    [GameTest, Platform("Unix"), System.Runtime.Versioning.UnsupportedOSPlatform("windows")]
    public void Neither_copy_can_be_read_by_others()
    {
        OwnAccount.Keep(7, "päss");
        foreach (var path in Files.Select(file => Path.Combine(Application.Current.Folder, file)))
        {
            Assert.That(File.GetUnixFileMode(path), Is.EqualTo(UnixFileMode.UserRead | UnixFileMode.UserWrite), path);
            Assert.That(File.ReadAllText(path), Does.Not.Contain("päss"));
        }
    }
}

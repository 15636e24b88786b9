/*
 * Checks how Database opens, rescues, converts and locks the file with the server's stores, and
 * how it groups changes. Most tests fill a file through the AccountStore, close it, change it from
 * outside with Damage or with plain SQL, and open it again. Database.Open does the work in
 * question, so a test that expects a refusal only has to call it. Each connection must be closed
 * before the next one opens, except where the lock itself is tested.
 */
using GameServer.Accounts;
using GameServer.Stores;
using Microsoft.Data.Sqlite;

namespace Tests.GameServer;

public class DatabaseTests
{
    /// <summary>
    /// Hides System.IO.File within this class, which is why that one is written out in full below.
    /// The folder is made at each use, because SQLite makes a missing file but no missing folder.
    /// </summary>
    static string File
    {
        get
        {
            Directory.CreateDirectory(Application.Current.Folder);
            return Place.Accounts;
        }
    }

    /// <summary>Each page of the file has 4 kB, and four of the 60 accounts have one for themselves.</summary>
    [GameTest]
    public void A_damaged_file_is_set_aside_and_what_can_be_read_is_saved([Values(0, -5)] int page)
    {
        var ids = new List<int>();
        using (var file = Database.Open(File))
            for (var i = 0; i < 60; i++)
                ids.Add(file.Get<AccountStore>().Add(new() { ["nickname"] = new string('x', 900) }, [1], new(SocialType.TapTap, $"player {i}")));
        // Page -5 lies among the newest rows, so most accounts can still be read. Page 0 takes the
        // header of the file, and with it all of them.
        Damage(page);
        var damaged = System.IO.File.ReadAllBytes(File);
        using (var file = Database.Open(File))
        {
            var accounts = file.Get<AccountStore>();
            var found = ids.Count(id => accounts.Find(id) != null);
            Assert.That(found, page == 0 ? Is.Zero : Is.InRange(50, 58));
            // Player 7 must lead to the eighth id and to no other. As many have to be found this
            // way as by their ids, or a rescued player could not log in with his identity any
            // more.
            Assert.That(ids.Index().Count(entry => accounts.Find(new Identity(SocialType.TapTap, $"player {entry.Index}"))?.Id == entry.Item), Is.EqualTo(found), "by the same secrets as before");
            Assert.That(accounts.Find(accounts.Add(new(), [1])), Is.Not.Null);
        }
        AssertError("damaged", "set aside as");
        Assert.That(System.IO.File.ReadAllBytes(Directory.GetFiles(Application.Current.Folder, "*.damaged-*").First(name => !name.EndsWith("-wal") && !name.EndsWith("-shm"))), Is.EqualTo(damaged));
    }

    [GameTest]
    public void A_rescue_that_was_cut_short_goes_on_at_the_next_start()
    {
        int id;
        using (var file = Database.Open(File))
            id = file.Get<AccountStore>().Add(new(), [1]);
        // Leaves only the rescued copy under its temporary name. If Open did not look for it, it
        // would begin an empty file and the account would be gone.
        System.IO.File.Move(File, File + ".saved"); // the last step but one
        using (var file = Database.Open(File))
            Assert.That(file.Get<AccountStore>().Find(id), Is.Not.Null);
    }

    /// <summary>As the first servers made it.</summary>
    [GameTest]
    public void An_old_file_is_read_and_saved_too([Values] bool isDamaged)
    {
        // Has one table for accounts and one for the salt, and no table of stores. The 450 zero
        // bytes become 900 characters, so the 60 rows fill enough pages for page 10 to exist. When
        // the connection closes, SQLite moves the log into the file itself, where Damage can reach
        // it.
        using (var old = Open())
            Do(old, """
                PRAGMA journal_mode = WAL;
                CREATE TABLE account (id INTEGER PRIMARY KEY, data TEXT NOT NULL, password BLOB NOT NULL, identity BLOB UNIQUE) STRICT;
                CREATE TABLE salt (value BLOB NOT NULL) STRICT;
                INSERT INTO salt VALUES (randomblob(16));
                WITH RECURSIVE number (i) AS (SELECT 1 UNION ALL SELECT i + 1 FROM number WHERE i < 60)
                INSERT INTO account SELECT i, '{"coin":7,"text":"' || hex(zeroblob(450)) || '"}', x'01', NULL FROM number;
                PRAGMA user_version = 1;
                """);
        if (isDamaged)
            Damage(page: 10);
        using (var file = Database.Open(File))
            Assert.That(file.Get<AccountStore>().Find(60)!.Data["coin"]!.Content, Is.EqualTo(7));
        // The second start must accept what the first has made of the old file. The error about
        // setting it aside is expected only after damage, so only then is it taken off the list.
        using (Database.Open(File))
            GameTestAttribute.Errors.RemoveAll(error => isDamaged && error.Contains("set aside as"));
    }

    [GameTest]
    public void Several_things_are_done_as_one()
    {
        using var file = Database.Open(File);
        var accounts = file.Get<AccountStore>();
        var (ann, bob) = (accounts.Add(new() { ["coin"] = 1 }, [1]), accounts.Add(new() { ["coin"] = 1 }, [1]));
        // The inner Do belongs to the outer one. The exception therefore takes back Bob's coin as
        // well as Ann's, though the inner call had already ended.
        Assert.That(() => file.Do(() =>
        {
            accounts.Change(ann, new() { ["coin"] = 0 });
            file.Do(() => accounts.Change(bob, new() { ["coin"] = 2 }));
            Assert.That(accounts.Find(ann)!.Data["coin"]!.Content, Is.Zero);
            throw new InvalidDataException();
        }), Throws.TypeOf<InvalidDataException>());
        Assert.That((accounts.Find(ann)!.Data["coin"]!.Content, accounts.Find(bob)!.Data["coin"]!.Content), Is.EqualTo((1, 1)));
        // A Do that has failed must leave nothing open, or this one could not keep its change.
        file.Do(() => accounts.Change(bob, new() { ["coin"] = 2 }));
        Assert.That(accounts.Find(bob)!.Data["coin"]!.Content, Is.EqualTo(2));
    }

    [GameTest]
    public void Two_servers_never_share_a_file()
    {
        using var file = Database.Open(File);
        Assert.That(() => Database.Open(File), Throws.InstanceOf<IOException>().With.Message.Contains("Another game server"));
    }

    /// <summary>
    /// The three marks of a newer server: a higher version of the whole file, a higher version of
    /// one store, and a store which this server does not know.
    /// </summary>
    [GameTest]
    [TestCase("PRAGMA user_version = 99")]
    [TestCase("UPDATE store SET version = 99 WHERE name = 'accounts'")]
    [TestCase("INSERT INTO store VALUES ('moon bases', 1)")]
    public void A_file_of_a_newer_server_is_left_alone(string news)
    {
        // Makes a complete file of today's form first, so that there is a table of stores to
        // change.
        Database.Open(File).Dispose();
        using (var newer = Open())
            Do(newer, news);
        Assert.That(() => Database.Open(File), Throws.InstanceOf<IOException>().With.Message.Contains("newer"));
    }

    /// <param name="page">Below 0 from the end, where the newest rows are.</param>
    static void Damage(int page)
    {
        using var bytes = System.IO.File.OpenWrite(File);
        // Page 10 gives byte 40960; page -5 gives the length of the file less 20480.
        bytes.Position = (page < 0 ? bytes.Length : 0) + page * 4096;
        // 200 zeros cover the start of the page, where SQLite keeps the page's own header, so its
        // rows cannot be found any more.
        bytes.Write(new byte[200]);
    }

    static SqliteConnection Open()
    {
        // With pooling the file would stay open after Dispose, and Database.Open would meet a
        // connection that is still there.
        var file = new SqliteConnection($"Data Source={File};Pooling=false");
        file.Open();
        return file;
    }

    static void Do(SqliteConnection file, string sql)
    {
        using var command = file.CreateCommand();
        command.CommandText = sql;
        command.ExecuteNonQuery();
    }
}

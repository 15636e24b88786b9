/*
 * Checks an AccountFile on a real SQLite file in the folder of the current application. Each test
 * opens it by its constructor, brings the file on the disk into some state and opens it again to
 * see what the server makes of that. The blocks have to end before the next step, because a second
 * AccountFile on an open file is refused.
 */
using GameServer.Accounts;
using Microsoft.Data.Sqlite;

namespace Tests.GameServer;

public class AccountFileTests
{
    /// <summary>Each page of the file has 4 kB, and four of the 60 accounts have one for themselves.</summary>
    [GameTest]
    public void A_damaged_file_is_set_aside_and_what_can_be_read_is_saved([Values(0, 10)] int page)
    {
        var ids = new List<int>();
        using (var file = new AccountFile(Path()))
            for (var i = 0; i < 60; i++)
                ids.Add(file.Add(new() { ["nickname"] = new string('x', 900) }, [1]));
        using (var bytes = File.OpenWrite(Path()))
        {
            // Page 10 begins at byte 40960. Page 0 is the start of the file, where SQLite keeps
            // its own header, so nothing can be read after that.
            bytes.Position = page * 4096;
            bytes.Write(new byte[200]);
        }
        // Taken before the server opens the file again, to prove below that the file set aside is
        // the damaged one byte for byte.
        var damaged = File.ReadAllBytes(Path());
        using (var file = new AccountFile(Path()))
        {
            Assert.That(ids.Count(id => file.Find(id) != null), page == 0 ? Is.Zero : Is.InRange(50, 58));
            Assert.That(file.Find(file.Add(new(), [1])), Is.Not.Null);
        }
        AssertError("damaged", "set aside as");
        Assert.That(File.ReadAllBytes(Directory.GetFiles(Application.Current.Folder, "*.damaged-*").First(name => !name.EndsWith("-wal") && !name.EndsWith("-shm"))), Is.EqualTo(damaged));
    }

    [GameTest]
    public void Two_servers_never_share_a_file()
    {
        using var file = new AccountFile(Path());
        Assert.That(() => new AccountFile(Path()), Throws.InstanceOf<IOException>().With.Message.Contains("Another game server"));
    }

    [GameTest]
    public void A_file_of_a_newer_server_is_left_alone()
    {
        using (new AccountFile(Path()))
        {
        }
        // Without pooling the connection really closes at the end of the block and does not hold
        // the file when the server opens it.
        using (var newer = new SqliteConnection($"Data Source={Path()};Pooling=false"))
        {
            newer.Open();
            var command = newer.CreateCommand();
            command.CommandText = "PRAGMA user_version = 99";
            command.ExecuteNonQuery();
        }
        Assert.That(() => new AccountFile(Path()), Throws.InstanceOf<IOException>().With.Message.Contains("newer"));
    }

    static string Path()
    {
        Directory.CreateDirectory(Application.Current.Folder);
        return Place.Accounts;
    }
}

using GameServer.Accounts;
using Microsoft.Data.Sqlite;

namespace Tests.GameServer;

public class AccountFileTests
{
    [GameTest]
    public void A_damaged_file_is_set_aside([Values(0, 4096)] int place)
    {
        using (var file = new AccountFile(Path()))
            for (var i = 0; i < 20; i++)
                file.Add(new() { ["nickname"] = new string('x', 1000) }, [1]);
        using (var bytes = File.OpenWrite(Path()))
        {
            bytes.Position = place;
            bytes.Write(new byte[200]);
        }
        var damaged = File.ReadAllBytes(Path());
        using (var file = new AccountFile(Path()))
            Assert.That(file.Add(new(), [1]), Is.Positive);
        AssertError("damaged", "set aside as");
        Assert.That(File.ReadAllBytes(Directory.GetFiles(Application.Current.Folder, "*.damaged-*").Single()), Is.EqualTo(damaged));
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

using Microsoft.Data.Sqlite;

namespace GameServer.Accounts;

sealed partial class AccountFile
{
    const int Busy = 5, Locked = 6;

    /// <summary>What each version of the file has added to the one before. Never change a line: add one.</summary>
    static readonly string[] Versions =
    [
        """
        CREATE TABLE account (id INTEGER PRIMARY KEY, data TEXT NOT NULL, password BLOB NOT NULL, identity BLOB UNIQUE) STRICT;
        CREATE TABLE salt (value BLOB NOT NULL) STRICT;
        INSERT INTO salt VALUES (randomblob(16));
        """,
    ];

    static SqliteConnection Open(string path)
    {
        var file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            file.Open();
            Do(file, "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL");
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite); // its journal follows
            if (Read(file, "PRAGMA quick_check(1)").Single()[0] is string complaint and not "ok")
                throw new SqliteException(complaint, Corrupt);
            Renew(file, path);
            return file;
        }
        catch (SqliteException error) when (error.SqliteErrorCode is not (Corrupt or NotADatabase))
        {
            file.Dispose();
            throw error.SqliteErrorCode is Busy or Locked
                ? new FolderInUseException(path, error)
                : new IOException($"The accounts in {path} cannot be opened: {error.Message}", error);
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    /// <summary>Brings a file from an older server up to date.</summary>
    static void Renew(SqliteConnection file, string path)
    {
        var version = (long)Read(file, "PRAGMA user_version").Single()[0];
        if (version > Versions.Length)
            throw new IOException($"A newer game server has made {path}.");
        for (; version < Versions.Length; version++)
            Do(file, $"BEGIN IMMEDIATE; {Versions[version]} PRAGMA user_version = {version + 1}; COMMIT");
    }

    static void Do(SqliteConnection file, string sql)
    {
        using var command = Command(file, sql, []);
        command.ExecuteNonQuery();
    }

    /// <summary>Gives a damaged file, and the journal beside it, another name: somebody may still save something out of it.</summary>
    static string SetAside(string path)
    {
        var aside = $"{path}.damaged-{Time.Date.UtcDateTime:yyyyMMdd-HHmmss-fff}";
        foreach (var part in new[] { "", "-wal", "-shm" })
            if (File.Exists(path + part))
                File.Move(path + part, aside + part);
        return aside;
    }

    /// <summary>Takes over all accounts that a damaged file still gives away, from both its ends.</summary>
    /// <returns>How many there are.</returns>
    int Save(string damaged)
    {
        using var old = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = damaged, Mode = SqliteOpenMode.ReadOnly, Pooling = false }.ToString());
        Do(file, "BEGIN");
        Copy("UPDATE salt SET value = $0", "SELECT value FROM salt");
        var count = new[] { "ASC", "DESC" }.Sum(order => Copy("INSERT OR IGNORE INTO account VALUES ($0, $1, $2, $3)",
            $"SELECT id, data, password, identity FROM account WHERE json_valid(data) ORDER BY id {order}"));
        Do(file, "COMMIT");
        return count;

        int Copy(string write, string read)
        {
            var written = 0;
            try
            {
                old.Open();
                foreach (var row in Read(old, read))
                    written += Write(write, row);
            }
            catch (SqliteException)
            {
                // the rest is lost
            }
            return written;
        }
    }
}

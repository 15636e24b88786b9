using Microsoft.Data.Sqlite;

namespace GameServer.Stores;

// What becomes of a damaged file. Until all is saved it stays where it is: if the disk is full, the next start tries again.
sealed partial class Database
{
    static string RescueOf(string path) => path + ".saved";

    /// <summary>Puts a new file in the place of a damaged one, with all that can be read of it.</summary>
    /// <returns>Where the damaged one is now: somebody may still save something out of it.</returns>
    static string Rescue(string path)
    {
        File.Delete(RescueOf(path));
        new Database(RescueOf(path), damaged: path).Dispose();
        var aside = $"{path}.damaged-{Time.Date.UtcDateTime:yyyyMMdd-HHmmss-fff}";
        foreach (var part in new[] { "-wal", "-shm", "" }) // its journal too
            if (File.Exists(path + part))
                File.Move(path + part, aside + part);
        FinishRescue(path);
        return aside;
    }

    /// <summary>The server may have been killed just before this.</summary>
    static void FinishRescue(string path)
    {
        if (!File.Exists(path) && File.Exists(RescueOf(path)))
            File.Move(RescueOf(path), path);
    }

    /// <summary>Takes over all that a damaged file still gives away. The tables are made as they are there, and are not up to date yet.</summary>
    void Save(string damaged)
    {
        using var old = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = damaged, Mode = SqliteOpenMode.ReadOnly, Pooling = false }.ToString());
        Dictionary<string, int> versions;
        try
        {
            old.Open();
            versions = VersionsIn(old, FormatOf(old));
        }
        catch (SqliteException)
        {
            return; // not even its first page can be read
        }
        Renew(damaged, versions);
        Do(() =>
        {
            foreach (var table in Read("SELECT name FROM sqlite_schema WHERE type = 'table' AND name <> 'store' AND name NOT LIKE 'sqlite_%'").ToList())
                Copy(old, (string)table[0]);
        });
    }

    /// <summary>Copies the rows of a table from both its ends, as far as they can be read.</summary>
    void Copy(SqliteConnection old, string table)
    {
        var isEmpty = false;
        foreach (var order in new[] { "ASC", "DESC" })
            try
            {
                foreach (var row in Query(old, $"SELECT * FROM {table} ORDER BY rowid {order}"))
                {
                    if (!isEmpty)
                        Write($"DELETE FROM {table}"); // what a new table begins with
                    isEmpty = true;
                    Write($"INSERT OR IGNORE INTO {table} VALUES ({string.Join(", ", row.Select((_, i) => $"${i}"))})", row);
                }
                return;
            }
            catch (SqliteException error) when (error.SqliteErrorCode == Corrupt)
            {
                // the rest is lost, unless it can be read from the other end
            }
    }
}

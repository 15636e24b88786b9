using Microsoft.Data.Sqlite;

namespace GameServer.Stores;

sealed partial class Database
{
    const int Busy = 5, Locked = 6, Corrupt = 11, NotADatabase = 26;

    /// <summary>The first files had accounts alone. Since then each store has its own versions.</summary>
    const int OnlyAccounts = 1, WithStores = 2;

    static readonly Type[] Kinds = [.. typeof(Store).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Store)) && !type.IsAbstract)];

    Database(string path, string? damaged = null)
    {
        stores = [.. Kinds.Select(kind => (Store)Activator.CreateInstance(kind, this)!)];
        file = Connect(path);
        try
        {
            if (damaged != null)
                Save(damaged);
            Renew(path);
            Commit();
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    /// <summary>Opens a file, or begins a new one. One that is damaged is set aside, and what can be read of it is saved.</summary>
    /// <exception cref="IOException">Another server uses it, a newer server has made it, or the disk refuses.</exception>
    public static Database Open(string path)
    {
        try
        {
            FinishRescue(path);
            try
            {
                return new(path);
            }
            catch (SqliteException error) when (error.SqliteErrorCode is Corrupt or NotADatabase)
            {
                DLoger.LError($"The file {path} is damaged ({error.Message}). It is set aside as {Rescue(path)}; what could be read is saved.");
                return new(path);
            }
        }
        catch (SqliteException error)
        {
            throw error.SqliteErrorCode is Busy or Locked
                ? new FolderInUseException(path, error)
                : new IOException($"The accounts in {path} cannot be opened: {error.Message}", error);
        }
    }

    static SqliteConnection Connect(string path)
    {
        var file = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false, DefaultTimeout = 1 }.ToString());
        try
        {
            file.Open();
            Execute(file, "PRAGMA locking_mode = EXCLUSIVE; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL", []);
            if (!OperatingSystem.IsWindows())
                File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite); // its journal follows
            return Query(file, "PRAGMA quick_check(1)").Single()[0] is "ok" ? file : throw new SqliteException("its pages do not fit together", Corrupt);
        }
        catch
        {
            file.Dispose();
            throw;
        }
    }

    /// <summary>Brings the tables of each store up to date.</summary>
    /// <param name="limits">How far to go, by the names of the stores; to the newest versions, unless given.</param>
    void Renew(string path, Dictionary<string, int>? limits = null)
    {
        var format = FormatOf(file);
        if (format < WithStores)
            Do(() =>
            {
                Write("CREATE TABLE store (name TEXT PRIMARY KEY, version INTEGER NOT NULL) STRICT");
                foreach (var (name, version) in VersionsIn(file, format))
                    Write("INSERT INTO store VALUES ($0, $1)", name, version);
                Write($"PRAGMA user_version = {WithStores}");
            });
        var known = format > WithStores ? [] : VersionsIn(file, WithStores);
        if (format > WithStores || known.Any(entry => entry.Value > (stores.Find(store => store.Name == entry.Key)?.Versions.Count ?? 0)))
            throw new NewerAccountsException(path);
        foreach (var store in stores)
            for (var version = known.GetValueOrDefault(store.Name); version < (limits?.GetValueOrDefault(store.Name) ?? store.Versions.Count); version++)
                Do(() =>
                {
                    Write(store.Versions[version]);
                    Write("INSERT OR REPLACE INTO store VALUES ($0, $1)", store.Name, version + 1);
                });
    }

    static int FormatOf(SqliteConnection file) => (int)(long)Query(file, "PRAGMA user_version").Single()[0];

    /// <summary>How far the tables of each store are.</summary>
    static Dictionary<string, int> VersionsIn(SqliteConnection file, int format) => format switch
    {
        < OnlyAccounts => [],
        OnlyAccounts => new() { ["accounts"] = 1 },
        _ => Query(file, "SELECT name, version FROM store").ToDictionary(row => (string)row[0], row => (int)(long)row[1]),
    };
}

using System.Security.Cryptography;
using System.Text;
using Microsoft.Data.Sqlite;

namespace GameServer.Accounts;

/// <summary>All accounts, in one SQLite file. What a method has done is on disk when it returns, and what has failed has changed nothing.</summary>
sealed partial class AccountFile : IDisposable
{
    const int Corrupt = 11, NotADatabase = 26, Constraint = 19;

    readonly SqliteConnection file;
    readonly byte[] salt;

    /// <summary>Opens the file, or begins a new one.</summary>
    /// <exception cref="IOException">Another server uses it, a newer server has made it, or the disk refuses.</exception>
    public AccountFile(string path)
    {
        try
        {
            file = Open(path);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Corrupt or NotADatabase)
        {
            var aside = SetAside(path);
            file = Open(path);
            DLoger.LError($"The accounts in {path} are damaged ({error.Message}). They are set aside as {aside}; {Save(aside)} accounts could be saved.");
        }
        salt = (byte[])Read("SELECT value FROM salt").Single()[0];
    }

    public void Dispose() => file.Dispose();

    /// <summary>Keeps a new player.</summary>
    /// <returns>His number. It is drawn, so that players of a lost file are not taken for those of the next one.</returns>
    public int Add(JsonValue data, byte[] password, Identity identity = default)
    {
        while (true)
        {
            var id = Chance.Between(100_000_000, 999_999_999);
            if (Write("INSERT INTO account VALUES ($0, $1, $2, $3) ON CONFLICT (id) DO NOTHING", id, data.ToJson(), password, KeyOf(identity)) > 0)
                return id;
        }
    }

    public Account? Find(int id) => Find("id", id);

    public Account? Find(Identity identity) => identity.IsKnown ? Find("identity", KeyOf(identity)) : null;

    /// <summary>Keeps what has changed: new values by the names of their columns, within the things that have them. Null takes a thing away.</summary>
    public void Change(int id, JsonValue changes) => Write("UPDATE account SET data = json_patch(data, $1) WHERE id = $0", id, changes.ToJson());

    public void ChangePassword(int id, byte[] password) => Write("UPDATE account SET password = $1 WHERE id = $0", id, password);

    /// <summary>
    /// Lets a player log in with an account that he has elsewhere. False if that one opens another account, or he has named another one before.
    /// </summary>
    public bool Bind(int id, Identity identity)
    {
        try
        {
            return Write("UPDATE account SET identity = $1 WHERE id = $0 AND ifnull(identity, $1) = $1", id, KeyOf(identity)) > 0;
        }
        catch (SqliteException error) when (error.SqliteErrorCode == Constraint)
        {
            return false;
        }
    }

    Account? Find(string column, object value)
    {
        foreach (var row in Read($"SELECT id, data, password, identity FROM account WHERE {column} = $0", value))
            return new((int)(long)row[0], JsonValue.Parse((string)row[1]), (byte[])row[2], row[3] is byte[]);
        return null;
    }

    /// <summary>Who he is elsewhere is as good as a password: only a hash of it is kept, and it is looked for by that.</summary>
    object KeyOf(Identity identity) =>
        identity.IsKnown ? HMACSHA256.HashData(salt, Encoding.UTF8.GetBytes($"{identity.Type:D} {identity.Person}")) : DBNull.Value;

    int Write(string sql, params object[] values)
    {
        using var command = Command(file, sql, values);
        return command.ExecuteNonQuery();
    }

    IEnumerable<object[]> Read(string sql, params object[] values) => Read(file, sql, values);

    static IEnumerable<object[]> Read(SqliteConnection file, string sql, params object[] values)
    {
        using var command = Command(file, sql, values);
        using var reader = command.ExecuteReader();
        while (reader.Read())
        {
            var row = new object[reader.FieldCount];
            reader.GetValues(row);
            yield return row;
        }
    }

    static SqliteCommand Command(SqliteConnection file, string sql, object[] values)
    {
        var command = file.CreateCommand();
        command.CommandText = sql;
        for (var i = 0; i < values.Length; i++)
            command.Parameters.AddWithValue($"${i}", values[i]);
        return command;
    }
}

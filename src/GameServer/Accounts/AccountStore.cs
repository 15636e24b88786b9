using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using GameServer.Stores;
using Microsoft.Data.Sqlite;

namespace GameServer.Accounts;

/// <summary>All accounts.</summary>
sealed class AccountStore(Database database) : Store(database)
{
    const int Constraint = 19;

    byte[] Salt => field ??= (byte[])Read("SELECT value FROM salt").Single()[0];

    public override string Name => "accounts";

    public override IReadOnlyList<string> Versions { get; } =
    [
        """
        CREATE TABLE account (id INTEGER PRIMARY KEY, data TEXT NOT NULL, password BLOB NOT NULL, identity BLOB UNIQUE) STRICT;
        CREATE TABLE salt (value BLOB NOT NULL) STRICT;
        INSERT INTO salt VALUES (randomblob(16));
        """,
    ];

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

    /// <summary>What a player is called; null if there is none of this number.</summary>
    public string? NameOf(int id) => Read("SELECT ifnull(data ->> 'nickname', '') FROM account WHERE id = $0", id).FirstOrDefault()?[0] as string;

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
            try
            {
                return new((int)(long)row[0], JsonValue.Parse((string)row[1]), (byte[])row[2], row[3] is byte[]);
            }
            catch (JsonException error)
            {
                DLoger.LError($"The account {row[0]} is damaged, and lost: {error.Message}");
            }
        return null;
    }

    /// <summary>Who he is elsewhere is as good as a password: only a hash of it is kept, and it is looked for by that.</summary>
    object KeyOf(Identity identity) =>
        identity.IsKnown ? HMACSHA256.HashData(Salt, Encoding.UTF8.GetBytes($"{identity.Type:D} {identity.Person}")) : DBNull.Value;
}

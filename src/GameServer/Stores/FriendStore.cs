namespace GameServer.Stores;

/// <summary>Who is whose friend, and who wants to be.</summary>
sealed class FriendStore(Database database) : Store(database)
{
    public override string Name => "friends";

    public override IReadOnlyList<string> Versions { get; } =
    [
        """
        CREATE TABLE friend (player INTEGER NOT NULL, friend INTEGER NOT NULL, PRIMARY KEY (player, friend)) STRICT;
        CREATE TABLE friend_request (asked INTEGER NOT NULL, asker INTEGER NOT NULL, PRIMARY KEY (asked, asker)) STRICT;
        """,
    ];

    public List<int> FriendsOf(int player) => [.. Numbers("SELECT friend FROM friend WHERE player = $0", player)];

    /// <summary>Those who wait for his answer, in the order in which they have asked.</summary>
    public List<int> AskersOf(int player) => [.. Numbers("SELECT asker FROM friend_request WHERE asked = $0 ORDER BY rowid", player)];

    /// <summary>Notes that somebody waits for an answer.</summary>
    public void Ask(int asker, int asked) => Write("INSERT INTO friend_request VALUES ($0, $1) ON CONFLICT DO NOTHING", asked, asker);

    /// <summary>Takes a request away. False if there is none.</summary>
    public bool Answer(int asker, int asked) => Write("DELETE FROM friend_request WHERE asked = $0 AND asker = $1", asked, asker) > 0;

    /// <summary>Makes two players friends of each other.</summary>
    public void Join(int one, int other) => Write("INSERT INTO friend VALUES ($0, $1), ($1, $0)", one, other);

    /// <summary>False if they were no friends.</summary>
    public bool Part(int one, int other) =>
        Write("DELETE FROM friend WHERE (player = $0 AND friend = $1) OR (player = $1 AND friend = $0)", one, other) > 0;
}

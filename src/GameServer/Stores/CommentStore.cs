/*
 * Keeps the newest comments in one table, where the id gives their order and each new one pushes
 * out what is too old.
 */
namespace GameServer.Stores;

/// <summary>What players have said to everybody lately.</summary>
sealed class CommentStore(Database database) : Store(database)
{
    const int Kept = 30;

    public override string Name => "comments";

    public override IReadOnlyList<string> Versions { get; } =
        ["CREATE TABLE comment (id INTEGER PRIMARY KEY, player INTEGER NOT NULL, content TEXT NOT NULL) STRICT"];

    /// <summary>The oldest first.</summary>
    public IEnumerable<(int Player, string Content)> Last => Read("SELECT player, content FROM comment ORDER BY id").Select(static row => ((int)(long)row[0], (string)row[1]));

    public void Add(int player, string content)
    {
        Write("INSERT INTO comment (player, content) VALUES ($0, $1)", player, content);
        // Each new id is one above the highest: when 31 comes in, 31 - 30 = 1, and row 1 goes; up
        // to 30, none does.
        Write("DELETE FROM comment WHERE id <= (SELECT max(id) FROM comment) - $0", Kept);
    }
}

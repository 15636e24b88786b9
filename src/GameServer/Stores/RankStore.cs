namespace GameServer.Stores;

/// <summary>How good players are, so that the best are found quickly.</summary>
sealed class RankStore(Database database) : Store(database)
{
    public override string Name => "ranks";

    public override IReadOnlyList<string> Versions { get; } =
    [
        """
        CREATE TABLE rank (player INTEGER PRIMARY KEY, honor INTEGER NOT NULL, tank INTEGER NOT NULL, shell INTEGER NOT NULL) STRICT;
        CREATE INDEX rank_honor ON rank (honor);
        CREATE INDEX rank_tank ON rank (tank);
        CREATE INDEX rank_shell ON rank (shell);
        """,
    ];

    /// <summary>Notes how good a player is now.</summary>
    public void Keep(int player, int honor, int tank, int shell) => Write(
        """
        INSERT INTO rank VALUES ($0, $1, $2, $3) ON CONFLICT (player) DO UPDATE SET honor = $1, tank = $2, shell = $3
        WHERE honor <> $1 OR tank <> $2 OR shell <> $3
        """, player, honor, tank, shell);

    /// <summary>The best first. Who has nothing yet is not among them.</summary>
    public IEnumerable<(int Player, int Score)> Best(RankType type, int count)
    {
        var column = type switch { RankType.Tank => "tank", RankType.Shell => "shell", _ => "honor" };
        return Read($"SELECT player, {column} FROM rank WHERE {column} > 0 ORDER BY {column} DESC LIMIT $0", count).Select(static row => ((int)(long)row[0], (int)(long)row[1]));
    }
}

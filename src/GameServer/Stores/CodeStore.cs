/*
 * Keeps a row for each pair of code and player in the shared database, so that a code can be
 * looked up for anybody or for one player.
 */
namespace GameServer.Stores;

/// <summary>Who has exchanged which code.</summary>
sealed class CodeStore(Database database) : Store(database)
{
    public override string Name => "codes";

    public override IReadOnlyList<string> Versions { get; } =
        ["CREATE TABLE exchanged_code (code TEXT NOT NULL, player INTEGER NOT NULL, PRIMARY KEY (code, player)) STRICT"];

    public bool IsUsed(string code) => Read("SELECT 1 FROM exchanged_code WHERE code = $0 LIMIT 1", code).Any();

    public bool IsUsedBy(string code, int player) => Read("SELECT 1 FROM exchanged_code WHERE code = $0 AND player = $1", code, player).Any();

    /// <summary>
    /// The same pair a second time breaks the primary key and throws, so IsUsedBy has to be asked
    /// first.
    /// </summary>
    public void Use(string code, int player) => Write("INSERT INTO exchanged_code VALUES ($0, $1)", code, player);
}

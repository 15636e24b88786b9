namespace GameServer.Stores;

/// <summary>Who has fought with whom lately, and who has reported whom.</summary>
sealed class ReportStore(Database database) : Store(database)
{
    /// <summary>Seconds in which one can report somebody after a battle, and until one can report the same player again.</summary>
    const long Day = 24 * 60 * 60, Week = 7 * Day;

    public override string Name => "reports";

    public override IReadOnlyList<string> Versions { get; } =
    [
        """
        CREATE TABLE meeting (player INTEGER NOT NULL, other INTEGER NOT NULL, date INTEGER NOT NULL, PRIMARY KEY (player, other)) STRICT;
        CREATE TABLE report (reported INTEGER NOT NULL, reporter INTEGER NOT NULL, type INTEGER NOT NULL, date INTEGER NOT NULL, counts INTEGER NOT NULL,
            PRIMARY KEY (reported, reporter)) STRICT;
        """,
        "ALTER TABLE meeting ADD COLUMN is_idler INTEGER NOT NULL DEFAULT 0",
        """
        ALTER TABLE meeting ADD COLUMN battle INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE report ADD COLUMN battle INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE report ADD COLUMN address TEXT NOT NULL DEFAULT '';
        """,
    ];

    static long Now => STool.GetTimeStamp();

    /// <summary>These have been in one battle.</summary>
    /// <param name="battle">Its number.</param>
    /// <param name="idlers">Who of them has done nothing there.</param>
    public void Meet(int battle, IReadOnlyList<int> players, IReadOnlyList<int> idlers)
    {
        foreach (var player in players)
            foreach (var other in players)
                if (player != other)
                    Write("INSERT INTO meeting VALUES ($0, $1, $2, $3, $4) ON CONFLICT DO UPDATE SET date = $2, is_idler = $3, battle = $4",
                        player, other, Now, idlers.Contains(other) ? 1 : 0, battle);
    }

    /// <summary>False if he does not know him from a battle, or has reported him already, or says that he has done nothing there and he has.</summary>
    /// <param name="address">From where he plays.</param>
    public bool Report(int reporter, string address, int reported, ReportType type) => Write(
        """
        INSERT INTO report SELECT other, player, $2, $3, 1, battle, $4 FROM meeting WHERE player = $0 AND other = $1 AND date > $5 AND ($6 OR is_idler)
        ON CONFLICT DO UPDATE SET type = $2, date = $3, counts = 1, battle = excluded.battle, address = $4 WHERE date <= $7
        """, reporter, reported, (int)type, Now, address, Now - Day, type != ReportType.HangUp, Now - Week) > 0;

    /// <summary>Whether he has reported him lately, for whatever reason.</summary>
    public bool HasReported(int reporter, int reported) =>
        Read("SELECT 1 FROM report WHERE reported = $0 AND reporter = $1 AND date > $2", reported, reporter, Now - Week).Any();

    /// <summary>
    /// How many have reported him for this, since it last had consequences. What no battle can see counts once for each battle and each address:
    /// several accounts may be one person.
    /// </summary>
    public int Count(int reported, ReportType type)
    {
        const string Reports = "SELECT count(*), count(DISTINCT battle), count(DISTINCT address) FROM report WHERE reported = $0 AND type = $1 AND counts = 1";
        var counts = Read(Reports, reported, (int)type).Single();
        return (int)(type == ReportType.HangUp ? (long)counts[0] : Math.Min((long)counts[1], (long)counts[2]));
    }

    /// <summary>The reports against somebody have had consequences, and count no more.</summary>
    public void Spend(int reported, ReportType type) => Write("UPDATE report SET counts = 0 WHERE reported = $0 AND type = $1", reported, (int)type);
}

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
    ];

    static long Now => STool.GetTimeStamp();

    /// <summary>These have been in one battle.</summary>
    /// <param name="idlers">Who of them has done nothing there.</param>
    public void Meet(IReadOnlyList<int> players, IReadOnlyList<int> idlers)
    {
        foreach (var player in players)
            foreach (var other in players)
                if (player != other)
                    Write("INSERT INTO meeting VALUES ($0, $1, $2, $3) ON CONFLICT DO UPDATE SET date = $2, is_idler = $3", player, other, Now, idlers.Contains(other) ? 1 : 0);
    }

    /// <summary>False if he does not know him from a battle, or has reported him already, or says that he has done nothing there and he has.</summary>
    public bool Report(int reporter, int reported, ReportType type) =>
        Read("SELECT 1 FROM meeting WHERE player = $0 AND other = $1 AND date > $2 AND ($3 OR is_idler)", reporter, reported, Now - Day, type != ReportType.HangUp).Any()
        && Write("INSERT INTO report VALUES ($0, $1, $2, $3, 1) ON CONFLICT DO UPDATE SET type = $2, date = $3, counts = 1 WHERE date <= $4",
            reported, reporter, (int)type, Now, Now - Week) > 0;

    /// <summary>How many have reported him for this, since it last had consequences.</summary>
    public int Count(int reported, ReportType type) =>
        (int)(long)Read("SELECT count(*) FROM report WHERE reported = $0 AND type = $1 AND counts = 1", reported, (int)type).Single()[0];

    /// <summary>The reports against somebody have had consequences, and count no more.</summary>
    public void Spend(int reported, ReportType type) => Write("UPDATE report SET counts = 0 WHERE reported = $0 AND type = $1", reported, (int)type);
}

namespace GameServer.Stores;

/// <summary>The maps that have been handed in, who may review them, and what has been said.</summary>
sealed class ReviewStore(Database database) : Store(database)
{
    public override string Name => "reviews";

    public override IReadOnlyList<string> Versions { get; } =
    [
        """
        CREATE TABLE review (id INTEGER PRIMARY KEY, map INTEGER NOT NULL, maker INTEGER NOT NULL, begun INTEGER NOT NULL, is_open INTEGER NOT NULL) STRICT;
        CREATE INDEX review_open ON review (id) WHERE is_open;
        CREATE INDEX review_map ON review (map);
        CREATE TABLE verdict (review INTEGER NOT NULL, player INTEGER NOT NULL, weight INTEGER NOT NULL, score INTEGER NOT NULL, difficulty INTEGER NOT NULL, note TEXT NOT NULL,
            PRIMARY KEY (review, player)) STRICT;
        CREATE TABLE reviewer (player INTEGER PRIMARY KEY, weight INTEGER NOT NULL, seen INTEGER NOT NULL) STRICT;
        """,
    ];

    /// <summary>A map waits from now on. What was said of it before is forgotten.</summary>
    public Review Begin(int map, int maker)
    {
        Write("INSERT INTO review (map, maker, begun, is_open) VALUES ($0, $1, $2, 1)", map, maker, STool.GetTimeStamp()); // first, so that no number comes twice
        var review = Of(map)!;
        Write("DELETE FROM verdict WHERE review IN (SELECT id FROM review WHERE map = $0 AND id <> $1)", map, review.Id);
        Write("DELETE FROM review WHERE map = $0 AND id <> $1", map, review.Id);
        return review;
    }

    public void End(Review review) => Write("UPDATE review SET is_open = 0 WHERE id = $0", review.Id);

    /// <summary>Null if it is over.</summary>
    public Review? Find(int id) => Read("SELECT id, map, maker FROM review WHERE id = $0 AND is_open", id).Select(ReviewOf).FirstOrDefault();

    /// <summary>Null if the map does not wait.</summary>
    public Review? Of(int map) => Read("SELECT id, map, maker FROM review WHERE map = $0 AND is_open ORDER BY id DESC", map).Select(ReviewOf).FirstOrDefault();

    /// <summary>Those that somebody can review, the oldest first: not his own, and none twice.</summary>
    public IEnumerable<Review> For(int reviewer) => Read(
        """
        SELECT id, map, maker FROM review WHERE is_open AND maker <> $0 AND NOT EXISTS (SELECT 1 FROM verdict WHERE review = id AND player = $0) ORDER BY id
        """, reviewer).Select(ReviewOf);

    /// <summary>Those that have waited for so many seconds. If the clock was wrong for a while, none waits for years.</summary>
    public IReadOnlyList<Review> OlderThan(long seconds) =>
        [.. Read("SELECT id, map, maker FROM review WHERE is_open AND abs($0 - begun) >= $1", STool.GetTimeStamp(), seconds).Select(ReviewOf)];

    /// <summary>Keeps what somebody says.</summary>
    /// <returns>False if he has said something before: that holds.</returns>
    public bool Add(int review, int player, Verdict verdict) => Write("INSERT INTO verdict VALUES ($0, $1, $2, $3, $4, $5) ON CONFLICT DO NOTHING",
        review, player, verdict.Weight, verdict.Score, verdict.Difficulty, verdict.Note) > 0;

    /// <summary>Forgets what somebody has said.</summary>
    public void TakeBack(int review, int player) => Write("DELETE FROM verdict WHERE review = $0 AND player = $1", review, player);

    /// <summary>All that counts, in the order in which it came.</summary>
    public IReadOnlyList<Verdict> VerdictsOf(int review) =>
        [.. Read("SELECT weight, score, difficulty, note FROM verdict WHERE review = $0 AND weight > 0 ORDER BY rowid", review)
            .Select(static row => new Verdict((int)(long)row[0], (int)(long)row[1], (int)(long)row[2], (string)row[3]))];

    /// <summary>What was said when a map was reviewed last.</summary>
    public IReadOnlyList<Verdict> LastVerdictsOn(int map) => VerdictsOf(Numbers("SELECT id FROM review WHERE map = $0", map).FirstOrDefault());

    /// <summary>A reviewer is there.</summary>
    public void See(int player, int weight) => Write("INSERT INTO reviewer VALUES ($0, $1, $2) ON CONFLICT DO UPDATE SET weight = $1, seen = $2", player, weight, STool.GetTimeStamp());

    /// <summary>What all but one of those weigh together who have been there lately.</summary>
    /// <param name="seconds">How long ago that may be.</param>
    public int WeightWithout(int player, long seconds) =>
        Numbers("SELECT ifnull(sum(weight), 0) FROM reviewer WHERE player <> $0 AND abs($1 - seen) < $2", player, STool.GetTimeStamp(), seconds).Single();

    static Review ReviewOf(object[] row) => new((int)(long)row[0], (int)(long)row[1], (int)(long)row[2]);

    /// <summary>A map that has been handed in, until it is decided about. The next time it gets another number.</summary>
    public sealed record Review(int Id, int Map, int Maker);
}

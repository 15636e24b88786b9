using Game.Framework.WordFilter;
using GameServer.Stores;

namespace GameServer.Desks;

/// <summary>
/// Lets experienced players decide which maps become public. Everybody's word counts once, and no map waits longer than <see cref="CMapCommon.REVIEW_LIMIT_TIME"/> hours.
/// </summary>
sealed class ReviewDesk : Desk
{
    /// <summary>How many maps of others one has to know to review one.</summary>
    const int Experience = 10;

    /// <summary>Seconds.</summary>
    const int Minute = 60, Hour = 60 * Minute, Week = 7 * 24 * Hour;

    /// <summary>The note of the review that a player was last given.</summary>
    const string Given = "map_review";

    /// <summary>What a game hears about a verdict.</summary>
    const int Counts = 0, CountsNot = -1;

    /// <summary>When it last looked for maps that have waited too long.</summary>
    double lookedAt = -Minute;

    MapLibrary Maps => field ??= Object.Get<MapDesk>().Maps;
    ReviewStore Reviews => field ??= Accounts.StoreOf<ReviewStore>();

    public override void Init()
    {
        Answer(Msg.CMAP_RV_HAS_MAP_TO_REVIEW, player =>
        {
            var count = OpenTo(player).Count();
            return new(count > 0, count);
        });
        Answer(Msg.CMAP_RV_REVIEW_A_MAP, Give);
        Answer<int, CMapReviewResult>(Msg.CMAP_RV_FINISH_REVIEW_A_MAP, (player, review, said) => Judge(player, review, said));
        Answer<int>(Msg.CMAP_RV_GET_REJECT_EXTRA_INFO, (player, id) => Maps.Of(player, id) is { } map ? NoteOn(map.Info) : "");
        Accounts.Entered += player =>
        {
            if (player.GetExtraData is { cmap_review_weight: > 0 and var weight })
                Reviews.See(player.Id, weight);
        };
    }

    protected override void OnUpdate()
    {
        if (Time.RealNow < lookedAt + Minute)
            return;
        lookedAt = Time.RealNow;
        foreach (var review in Reviews.OlderThan(CMapCommon.REVIEW_LIMIT_TIME * Hour))
            Accounts.Do(() => Decide(review));
    }

    /// <summary>Somebody knows one more map of somebody else. Who knows enough of them may review others.</summary>
    public void Learn(Player player)
    {
        if (!player.HasReviewPermission && Maps.Store.CountKnown(player.Id) >= Experience)
            Trust(player, 1);
    }

    /// <summary>From now on his word counts so much, or more if it did before.</summary>
    public void Trust(Player player, int weight)
    {
        var extra = player.FindOrAdd<Player_extraDataClass>(0);
        extra.cmap_review_weight = Math.Max(weight, extra.cmap_review_weight);
        Reviews.See(player.Id, extra.cmap_review_weight);
    }

    /// <summary>A map has been handed in. If there is nobody who could review it, it is public at once.</summary>
    public void Begin(BuiltMap map)
    {
        (map.Info.open_state, map.Info.review_score) = (CMapCommon.MAP_STATE_IN_REVIEW_1, 0);
        Maps.Keep(map);
        DecideIfReady(Reviews.Begin(map.Info.map_id, map.Maker));
    }

    /// <summary>Its maker wants it back, to go on building.</summary>
    /// <returns>Whether nobody has looked at it yet.</returns>
    public bool Cancel(int map)
    {
        if (Reviews.Of(map) is not { } review)
            return false;
        Reviews.End(review);
        return Reviews.VerdictsOf(review.Id).Count == 0;
    }

    /// <summary>Somebody who looks after all maps takes one away from everybody. His reason outweighs what others have said.</summary>
    public void Refuse(Player manager, BuiltMap map, int reason)
    {
        var review = Reviews.Of(map.Info.map_id) ?? Reviews.Begin(map.Info.map_id, map.Maker);
        Reviews.TakeBack(review.Id, manager.Id); // he may have judged it when his word weighed less
        Reviews.Add(review.Id, manager.Id, new(manager.GetExtraData!.cmap_review_weight, reason, map.Info.difficulty, ""));
        Decide(review);
    }

    Reply Give(Player player)
    {
        foreach (var review in OpenTo(player))
            if (Maps.Store.Find(review.Map) is { } map && Maps.Open(map) is { } content)
            {
                player.Notes[Given] = review.Id;
                return new(review.Id, content);
            }
        return new(-1, new JsonValue());
    }

    /// <summary>Who has done the work hears that it counts, also if the map was decided about meanwhile, or if he asks again because the answer was late.</summary>
    int Judge(Player player, int id, CMapReviewResult said)
    {
        if (!player.HasReviewPermission || id < 1 || player.Notes[Given] != id || !Verdict.IsPossible(said))
            return CountsNot;
        var (review, extra) = (Reviews.Find(id), player.GetExtraData!);
        if (!Reviews.Add(id, player.Id, new(review == null ? 0 : extra.cmap_review_weight, said.score, said.difficulty, Readably(said.extraInfo ?? ""))))
            return Counts;
        extra.cmap_review_count++;
        player.MainData!.cmap_play_count_today++;
        if (review != null)
            DecideIfReady(review);
        return Counts;
    }

    /// <summary>As soon as enough have spoken, or all who could.</summary>
    void DecideIfReady(ReviewStore.Review review)
    {
        if (Reviews.VerdictsOf(review.Id).Sum(static verdict => verdict.Weight) >= Math.Min(CMapCommon.REVIEW_NEED_COUNT, Reviews.WeightWithout(review.Maker, Week)))
            Decide(review);
    }

    void Decide(ReviewStore.Review review)
    {
        Reviews.End(review);
        if (Maps.Store.Find(review.Map) is not { } map)
            return;
        var (isPublic, score, difficulty) = Verdict.Of(Reviews.VerdictsOf(review.Id));
        (map.Info.open_state, map.Info.review_score, map.Info.difficulty) = (isPublic ? CMapCommon.MAP_STATE_REVIEW_PASSED_3 : CMapCommon.MAP_STATE_REVIEW_REJECT_2, score, difficulty);
        map.Info.difficulty = map.Difficulty;
        if (isPublic)
            map.Info.public_date = Time.Date.UtcDateTime;
        Maps.Keep(map);
    }

    IEnumerable<ReviewStore.Review> OpenTo(Player player) => player.HasReviewPermission ? Reviews.For(player.Id) : [];

    /// <summary>The first that somebody has written about the reason for which a map was refused.</summary>
    string NoteOn(Cmap_infoDataClass map) =>
        Reviews.LastVerdictsOn(map.map_id).FirstOrDefault(verdict => verdict.Score == map.review_score && verdict.IsRefusal && verdict.Note.Length > 0)?.Note ?? "";

    /// <summary>What others may not read is hidden behind stars, emojis are left out, and what they could not see as it is stays away.</summary>
    static string Readably(string note)
    {
        note = EmojiDetector.RemoveEmojis(note.ReplaceLineEndings(" "))!.Trim();
        return !Readable.Is(note) ? "" : AvoidWordsController.Singleton.CheckStringIsLegal(note, out var masked) ? note : masked;
    }
}

using Game.Net;

namespace Game.Social.Boards;

/// <summary>Knows who is the best: by honour, by tanks and by shells. It asks after each login, and gets only the boards that have changed.</summary>
[ClientModule]
public sealed class NetRankModule : ClientMsgHandler, IInitAfterLogin
{
    static readonly RankType[] rankTypes = [RankType.Honor, RankType.Tank, RankType.Shell];

    [field: ThreadStatic] public static NetRankModule? Singleton { get => field.Alive(); private set; }

    /// <summary>The best first, by the number of their <see cref="RankType"/>.</summary>
    [field: ThreadStatic] public static Dictionary<int, List<DBData_Rank>> dicRanks { get => field ??= []; private set; }

    [field: ThreadStatic] public static event Action<RankType>? onRankUpdate;

    /// <summary>Begins with nobody: it may be another server than before.</summary>
    public override void Init() => (Singleton, dicRanks) = (this, []);

    public void InitAfterLogin() => RequestUpdateAllRank();

    public void RequestUpdateAllRank()
    {
        var known = dicRanks.ToDictionary(static board => board.Key, static board => DBData_Rank.GetListHash(board.Value));
        foreach (var type in rankTypes)
            known.TryAdd((int)type, "");
        Ask<Dictionary<int, List<DBData_Rank>>>(Msg.RANKING_UPDATE, [known], OnReceiveUpdateRank);
    }

    static void OnReceiveUpdateRank(Dictionary<int, List<DBData_Rank>> received)
    {
        foreach (var (type, places) in received)
        {
            dicRanks[type] = places;
            onRankUpdate.Tell((RankType)type);
        }
    }
}

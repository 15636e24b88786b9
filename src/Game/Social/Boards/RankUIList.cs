/*
 * Keeps the row count of one board's scroll equal to the number of places in
 * NetRankModule.dicRanks, at the start and again whenever that board is received.
 */
namespace Game.Social.Boards;

/// <summary>The rows of one board of champions, however many there are.</summary>
public sealed class RankUIList : VComponent
{
    public required RankType rankType { get; init; }
    public required VCircularScroll circularScroll { get; init; }

    public void OnRankUpdate(RankType type)
    {
        // The event is raised for every board received, so others are passed over. A board without
        // an entry counts as 0 rows.
        if (type == rankType)
            circularScroll.InitItemsCount(NetRankModule.dicRanks.GetValueOrDefault((int)type)?.Count ?? 0);
    }

    protected override void OnStart()
    {
        NetRankModule.onRankUpdate += OnRankUpdate;
        // Ranks may have come before this subscribed, so it counts once what is already there.
        OnRankUpdate(rankType);
    }

    /// <summary>
    /// The event is static and would otherwise go on holding and calling a destroyed list.
    /// </summary>
    protected override void OnDestroy() => NetRankModule.onRankUpdate -= OnRankUpdate;
}

/*
 * Fills one row of a scrolling board when its index changes. It keeps no data of its own, but
 * looks up its board in NetRankModule.dicRanks and takes the entry at DataIndex.
 */
namespace Game.Social.Boards;

/// <summary>A line of a board.</summary>
public sealed class RankText : VCircularCell
{
    public required RankType rankType { get; init; }
    public required Label text { get; init; }
    public required Label Place { get; init; }
    public required Label Score { get; init; }

    /// <summary>Lies behind the player's own line.</summary>
    public required Graphic Own { get; init; }

    protected override void OnChangeIndex()
    {
        // A board not yet received, or an index past its end, leaves the row untouched. DataIndex
        // counts from 0, so index 0 shows as place 1.
        if (!NetRankModule.dicRanks.TryGetValue((int)rankType, out var places) || places.ElementAtOrDefault(DataIndex) is not { } place)
            return;
        (Place.Text, text.Text, Score.Text) = ($"{DataIndex + 1}", place.nickname ?? "", Numerals.Of(place.score));
        Own.IsEnabled = place.id == PlayerData.Singleton.GetInt(Net.S.id);
    }
}

namespace Game.Social.Boards;

/// <summary>A line of a board.</summary>
public sealed class RankText : VCircularCell
{
    public required RankType rankType { get; init; }
    public required Label text { get; init; }

    protected override void OnChangeIndex()
    {
        if (NetRankModule.dicRanks.TryGetValue((int)rankType, out var places) && places.ElementAtOrDefault(DataIndex) is { } place)
            (text.Text, text.Color) = ($"{DataIndex + 1} {place.nickname} {place.score}", place.id == PlayerData.Singleton.GetInt(Net.S.id) ? Palette.Gold : Color.White);
    }
}

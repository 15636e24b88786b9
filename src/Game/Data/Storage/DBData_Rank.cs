namespace Game.Data.Storage;

/// <summary>A place in a ranking.</summary>
public sealed class DBData_Rank
{
    public int rankid;

    /// <summary>The player.</summary>
    public int id;
    public string nickname = "";
    public int score;
    [DBIgnore] public RankUpdateAction updateAction;

    /// <summary>A game that sends the same hash has the same list, and needs no other.</summary>
    public static string GetListHash(List<DBData_Rank> list) => STool.GetMD5(string.Concat(list.Select(place => $"{place.id}{place.nickname}{place.score}")));
}

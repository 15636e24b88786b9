namespace Game.Data.Workshop;

/// <summary>The game server's answer to who wants to play maps of others.</summary>
public sealed record CMapBattleResponse
{
    public CMap_ErrorCode err { get; init; }
    public int saMode { get; init; }

    /// <summary>In the order in which they are played.</summary>
    public OrderedDictionary<int, CMapContent> dicMaps { get; init; } = [];
}

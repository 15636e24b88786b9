namespace Game.Data.Workshop;

/// <summary>Which maps somebody wants to play. Nobody has been choosy so far.</summary>
public sealed record RqCMapCondition
{
    public int minVersion { get; init; }
    public CMapGameMode mode { get; init; }
    public int subMode { get; init; }
    public int tankLimit { get; init; }
}

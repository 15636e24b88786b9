namespace Game.Data.Workshop;

/// <summary>How a run through one or several maps went.</summary>
public sealed record CMapBattleTotalReport
{
    /// <summary>Whether its end was reached.</summary>
    public bool allPassed { get; set; }
    public Dictionary<int, CMapBattleMapReport> dicMaps { get; init; } = [];
}

namespace Game.Data.Workshop;

/// <summary>How one map of a run went.</summary>
public sealed record CMapBattleMapReport
{
    public bool passed { get; set; }
    public bool like { get; set; }

    /// <summary>Seconds.</summary>
    public float finishTime { get; set; }

    /// <summary>Whether the player wants to keep the map among his favourites.</summary>
    public bool favo { get; set; }
}

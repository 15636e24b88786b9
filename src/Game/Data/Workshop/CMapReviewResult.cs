namespace Game.Data.Workshop;

/// <summary>What a reviewer says about a map.</summary>
public sealed record CMapReviewResult
{
    /// <summary>1 to 9 for a map that others should play. From <see cref="CMapCommon.FIRST_REASON"/> on it is why they should not.</summary>
    public int score { get; init; }

    /// <summary>From 0, the easiest, to 4.</summary>
    public int difficulty { get; init; }

    /// <summary>In his own words, <see cref="CMapCommon.REVIEW_MAX_CONTENT"/> characters at most.</summary>
    public string extraInfo { get; init; } = "";
}

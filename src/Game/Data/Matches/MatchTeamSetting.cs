namespace Game.Data.Matches;

/// <summary>What the host of a room has chosen for all.</summary>
/// <param name="pvpMapIndex">The number of the map; 0 for any.</param>
/// <param name="dontAddBot">Whether places without a person stay empty.</param>
/// <param name="cmapCode">A map from the workshop; empty for none.</param>
/// <param name="cmapTitle">What its maker calls it: the game server knows.</param>
public sealed record MatchTeamSetting(int pvpMapIndex, bool dontAddBot = false, bool pveMode = false, string cmapCode = "", string cmapTitle = "")
{
    public MatchTeamSetting() : this(0) { }
}

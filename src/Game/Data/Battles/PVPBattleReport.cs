namespace Game.Data.Battles;

/// <summary>How a battle has ended.</summary>
public sealed class PVPBattleReport
{
    public GamePlayModeType mode { get; init; }
    public int teamAScore { get; init; }
    public int teamBScore { get; init; }
    public PVPPlayerBattleReport[] playerReports { get; init; } = [];
}

namespace Game.Data.Battles;

/// <summary>How a battle has ended.</summary>
public sealed class PVPBattleReport
{
    public GamePlayModeType mode { get; init; }
    public int teamAScore { get; init; }
    public int teamBScore { get; init; }
    public PVPPlayerBattleReport[] playerReports { get; init; } = [];

    /// <summary>The accounts of those who have done nothing there, also if their lines have broken and they have no report.</summary>
    public int[] idlers { get; set; } = [];

    /// <summary>How long it has lasted.</summary>
    public int seconds { get; set; }

    /// <summary>Those with more points come first. Of equals, it is who has died less often, then who has hurt the others more: a seat is no merit.</summary>
    public static PVPPlayerBattleReport[] BestFirst(IEnumerable<PVPPlayerBattleReport> lines) =>
    [
        .. from line in lines
           orderby line.score descending, line.battleStatics.be_destroy_count, line.battleStatics.cause_damage descending
           select line,
    ];

    /// <summary>A copy that another thread may read while the battle goes on changing its own.</summary>
    public PVPBattleReport Copy() => new()
    {
        mode = mode, teamAScore = teamAScore, teamBScore = teamBScore, idlers = idlers, seconds = seconds,
        playerReports = Array.ConvertAll(playerReports, static report => report.Copy()),
    };
}

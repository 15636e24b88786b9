using Game.Combat;
using Game.Data.Battles;

namespace Game.Battle.Modes;

/// <summary>Two teams: the first three seats against the others.</summary>
public abstract class BaseTeamPlayMode : BaseGamePlayMode
{
    public override bool IsTeamMode => true;

    /// <summary>The account of the player with the most points; 0 without players.</summary>
    public virtual int MVPID => Best?.ID ?? 0;

    static IEnumerable<BaseLifeObject> All => NetGameController.playersObjectPool.Concat(NetGameController.aiObjectPool);

    /// <summary>Of equals, who stands above the others in the results.</summary>
    BaseLifeObject? Best
    {
        get
        {
            var lines = PVPBattleReport.BestFirst(All.Select(static player => player.serReport).OfType<PVPPlayerBattleReport>());
            return All.OrderBy(player => Array.IndexOf(lines, player.serReport)).MaxBy(PlayerScore);
        }
    }

    public virtual int PlayerScore(BaseLifeObject bco) => bco.score;

    public override int GetTeamIDBySeatID(int seatID) => seatID < Config.teamSize ? 1 : 2;

    /// <summary>By so many points a team may be behind and still win.</summary>
    protected virtual int FairGap => 5;

    public override bool IsTooLateFor(int teamID) =>
        base.IsTooLateFor(teamID) || (GameCtrl.teamBScore - GameCtrl.teamAScore) * (teamID == 1 ? 1 : -1) > FairGap;

    /// <summary>The first team stands below, and looks up on the map.</summary>
    public override Quaternion StartTurn(Vector3 start) => Space.Turn(0, start.Z > 0 ? 180 : 0);

    /// <summary>A seat without a place of its own begins at its team's first, or in the middle of the map.</summary>
    public override Vector3 GetStartPosBySeatID(int seatID)
    {
        var places = seatID < Config.teamSize ? TeamStartPosition.teamAPoses : TeamStartPosition.teamBPoses;
        return (places.ElementAtOrDefault(seatID % Config.teamSize) ?? places.FirstOrDefault())?.Position ?? default;
    }

    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos)
    {
        (teamID, startPos) = (GetTeamIDBySeatID(seatID), GetStartPosBySeatID(seatID));
        NetGameController.PoolOf(teamID).Add(lifeObject);
    }

    public override void WinUnopposed(int team) => GameCtrl.GameOver(GetTeamModeGameOverResult(team));

    /// <summary>The team with more points; 0 if they are equal.</summary>
    public static int LeadingTeam => GameCtrl.teamAScore == GameCtrl.teamBScore ? 0 : GameCtrl.teamAScore > GameCtrl.teamBScore ? 1 : 2;

    /// <summary>Puts every player at his start, in a new tank.</summary>
    protected void TeamModeInit()
    {
        foreach (var client in Network.Clients.ToArray())
            if (client.Player?.Object.Find<NetTankBody>() is { } tank)
            {
                var team = GetTeamIDBySeatID(tank.seatID);
                var fresh = GameCtrl.ReplacePlayer(tank, tank.tankType, GetStartPosBySeatID(tank.seatID), team);
                if (fresh != null && !NetGameController.PoolOf(team).Contains(fresh))
                    NetGameController.PoolOf(team).Add(fresh);
            }
    }

    /// <summary>What is to be told to all at the end.</summary>
    /// <param name="winTeam">0 if nobody has won.</param>
    protected PVPBattleReport GetTeamModeGameOverResult(int winTeam)
    {
        var best = Best?.serReport; // guests share an id
        var reports = PVPBattleReport.BestFirst(GameCtrl.Seats.Reports);
        foreach (var report in reports)
            (report.rank, report.result, report.mvp) = (0, winTeam <= 0 ? 0 : report.team_id == winTeam ? 1 : -1, report == best);
        return new() { mode = ModeType, teamAScore = GameCtrl.teamAScore, teamBScore = GameCtrl.teamBScore, playerReports = reports };
    }
}

using Game.Combat;
using Game.Combat.Bombs;
using Game.Devices.Hoops;

namespace Game.Battle.Modes;

/// <summary>Two teams: whoever dies gives a point to the others.</summary>
public sealed class TeamFightMode : BaseTeamPlayMode
{
    public override GamePlayModeType ModeType => GamePlayModeType.TeamFight;
    [TextKey] public override string InitModeKey => "GMIT_Init_Team";
    [TextKey] public override string InGameModeKey => "GMIT_In_Team";

    public override float GameDuration() => Config.teamFightGameTime;

    public override void InitMode() => TeamModeInit();

    /// <summary>Except in battles that count computer players like people, their deaths help only who does not lead by two points already.</summary>
    public override void OnTankDead(BaseLifeObject lifeObject)
    {
        var (own, others) = lifeObject.teamID == 1 ? (GameCtrl.teamAScore, GameCtrl.teamBScore) : (GameCtrl.teamBScore, GameCtrl.teamAScore);
        if (NetGameControllerBase.serverOnlineGameRoomType == FightServerRoomType.FightWithBots || lifeObject.controledByPlayer || own + 1 >= others)
            AddTeamScore(lifeObject.teamID == 1 ? 2 : 1, 1);
    }

    protected override void OnBasketBallGetScore(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish)
    {
        if (ball.damage.By.Team is > 0 and var team)
            AddTeamScore(team, score);
    }

    public override void TimeOverAndProcessBattleReport() => GameCtrl.GameOver(GetTeamModeGameOverResult(LeadingTeam));

    static void AddTeamScore(int team, int points)
    {
        if (team == 1)
            GameCtrl.teamAScore += points;
        else
            GameCtrl.teamBScore += points;
    }
}

using Game.Combat;

namespace Game.Battle.Modes;

/// <summary>Players side by side against the computer: they win when none of its tanks is left, and it wins when the time is up.</summary>
public sealed class PVEMode : BaseTeamPlayMode
{
    const int Players = 1, Computer = 2;

    public override GamePlayModeType ModeType => GamePlayModeType.PVE;
    [TextKey] public override string InitModeKey => "GMIT_Init_PVEMode";
    [TextKey] public override string InGameModeKey => "GMIT_In_PVEMode";

    public override int PeopleSeats => Config.teamSize;

    public override float GameDuration() => Config.pveGameTime;

    /// <summary>What the computer has lost is gone.</summary>
    public override bool NeedReviveTank(BaseLifeObject lifeObject) => lifeObject.controledByPlayer;

    public override void OnTankDead(BaseLifeObject lifeObject)
    {
        if (lifeObject.teamID != Computer || EnemyTankCount() > 0)
            return;
        DLog.L(static () => "PVE Mode 敌人被摧毁，胜利");
        GameCtrl.GameOver(GetTeamModeGameOverResult(Players));
    }

    public override void TimeOverAndProcessBattleReport()
    {
        var winTeam = EnemyTankCount() > 0 ? Computer : Players;
        DLog.L(() => $"PVE Mode Time Over, Win Team:{winTeam}");
        GameCtrl.GameOver(GetTeamModeGameOverResult(winTeam));
    }

    /// <summary>How many tanks the computer has left. Every peer knows.</summary>
    public static int EnemiesLeft => BaseLifeObject.LifeObjectsPool.Count(static life => life is { teamID: Computer, hp: > 0 });

    static int EnemyTankCount()
    {
        var count = EnemiesLeft;
        DLog.L(() => $"当前敌方坦克的数量{count}");
        return count;
    }
}

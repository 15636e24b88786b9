/*
 * Stands in for a real play mode with the simplest answers, so that a test can follow what the
 * game asks of its rules. The calls for the beginning, a death and the end go to Probe in the
 * order in which they come.
 */
using Game.Battle.Modes;
using Game.Combat;

namespace Tests.Battle;

/// <summary>Everybody for himself, from places in a row, for a minute. What it is asked is written down.</summary>
class TestRules : BaseGamePlayMode
{
    public override GamePlayModeType ModeType => GamePlayModeType.ChaosFight;
    public override bool IsTeamMode => false;
    public override string InitModeKey => "";
    public override string InGameModeKey => "";

    public override float GameDuration() => 60;
    public override void InitMode() => Probe.Write("begin");
    public override void TimeOverAndProcessBattleReport() => Probe.Write("end");
    public override void OnTankDead(BaseLifeObject lifeObject) => Probe.Write($"dead {lifeObject.nickName}");
    public override int GetTeamIDBySeatID(int seatID) => 0;
    /// <summary>
    /// Seats are ten metres apart along x: seat 0 starts at 0 and seat 3 at 30.
    /// </summary>
    public override Vector3 GetStartPosBySeatID(int seatID) => new(seatID * 10, 0, 0);
    /// <summary>
    /// Uses the same two answers as the separate questions, so team and place agree whichever way
    /// they are asked for.
    /// </summary>
    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos) =>
        (teamID, startPos) = (GetTeamIDBySeatID(seatID), GetStartPosBySeatID(seatID));
}

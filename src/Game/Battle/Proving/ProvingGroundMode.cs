using Game.Battle.Modes;
using Game.Combat;

namespace Game.Battle.Proving;

/// <summary>Players against the computer, for as long as they like. Everybody comes back, and may change his tank at any time.</summary>
public sealed class ProvingGroundMode : BaseGamePlayMode
{
    /// <summary>The players' team; the computer has the other one.</summary>
    const int Players = 1;

    /// <summary>By seats.</summary>
    public required SceneObject[] Starts { get; init; }

    public override GamePlayModeType ModeType => GamePlayModeType.PVE;
    public override bool MayChangeTank => true;
    public override bool IsTeamMode => false;
    public override string InitModeKey => "";
    public override string InGameModeKey => "";

    public override float GameDuration() => float.PositiveInfinity;
    public override int GetTeamIDBySeatID(int seatID) => Players;
    public override Vector3 GetStartPosBySeatID(int seatID) => Starts[seatID % Starts.Length].Position;

    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos) =>
        (teamID, startPos) = (Players, GetStartPosBySeatID(seatID));
}

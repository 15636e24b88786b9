using Game.Ai;
using Game.Battle.Modes;
using Game.Combat;

namespace Game.Battle.Proving;

/// <summary>Players against the computer, for as long as they like. Everybody comes back, and may change his tank at any time.</summary>
public sealed class ProvingGroundMode : BaseGamePlayMode
{
    /// <summary>The players' team; the computer has the other one.</summary>
    const int Players = 1;

    /// <summary>So far from everybody who fights somebody comes back if he can, in metres.</summary>
    const float Distance = 11;

    /// <summary>By seats.</summary>
    public required SceneObject[] Starts { get; init; }

    public override GamePlayModeType ModeType => GamePlayModeType.PVE;
    public override bool MayChangeTank => true;
    public override bool IsTeamMode => false;
    public override string InitModeKey => "";
    [TextKey] public override string InGameModeKey => "PG_Task";

    public override float GameDuration() => float.PositiveInfinity;
    public override int GetTeamIDBySeatID(int seatID) => Players;

    /// <summary>Players have the first places. Nobody waits for them where they come back: they take another one then.</summary>
    public override Vector3 GetStartPosBySeatID(int seatID) => seatID >= Config.maxPlayerCount ? Starts[seatID % Starts.Length].Position
        : Enumerable.Range(seatID, Config.maxPlayerCount).Select(seat => Starts[seat % Config.maxPlayerCount].Position).MaxBy(static place => Math.Min(Distance, RoomAt(place)));

    public override void OnAddPlayerStartPosAndTeamID(BaseLifeObject lifeObject, int seatID, out int teamID, out Vector3 startPos) =>
        (teamID, startPos) = (Players, GetStartPosBySeatID(seatID));

    protected override void OnCreate()
    {
        base.OnCreate();
        BaseLifeObject.onAddToLifeObjectPool += OfferTruce;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        BaseLifeObject.onAddToLifeObjectPool -= OfferTruce;
    }

    /// <summary>Metres to the nearest tank.</summary>
    static float RoomAt(Vector3 place) => BaseLifeObject.LifeObjectsPool.Where(static life => life is NetTankBody { hp: > 0 })
        .Select(life => Vector3.Distance(life.Object.Position, place)).DefaultIfEmpty(float.MaxValue).Min();

    /// <summary>Each of the computer's tanks begins in peace, also when it comes back.</summary>
    static void OfferTruce(BaseLifeObject life)
    {
        if (life.Object.Find<BTTankController>() != null)
            life.Object.Add(new Truce());
    }
}

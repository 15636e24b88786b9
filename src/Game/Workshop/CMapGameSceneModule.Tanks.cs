using Game.Battle;
using Game.Battle.Levels;
using Game.Combat;
using Game.Showcase;
using Game.Workshop.Guards;
using Game.Workshop.Things;

namespace Game.Workshop;

// Where and in what one plays who is alone, and against whom.
public sealed partial class CMapGameSceneModule
{
    /// <summary>Puts the player where a map of this kind begins. One for battles is tried out against the computer.</summary>
    public void CreateTankInSAModeGameScene()
    {
        if (Content is not { } map)
            return;
        var (position, rotation) = (Vector3.Zero, Quaternion.Identity);
        PVPMode? battle = map.data.mode == CMapGameMode.PVP ? map.data.GetPVPModeType() : null;
        if (map.data.mode == CMapGameMode.SinglePlay)
            GetStartPosAndRotation(out position, out rotation);
        else
            GetSARevivePos(ref position, ref rotation);
        if (battle == PVPMode.ChaosFight)
            rotation = Space.Turn(0, 90); // his opponents look the other way
        Enter(TankFor(map.limit_type, CMapCenter.CurrentGameSceneMode), position, rotation);
        if (battle is { } kind)
            BringOpponents(kind, position);
        if (map.data.mode == CMapGameMode.SinglePlay || GameOverDetector.Instance is not { } referee)
            return;
        foreach (var guard in Guards)
            if (guard.SubNetObject is { } tank)
                referee.AddEnemyTank(tank.Get<NetTankBody>());
        referee.SetWinFailedCallBack(static isWon =>
        {
            if (isWon)
                NetConstructGameController.FinishTrial();
        });
    }

    /// <summary>Where one comes to the first map.</summary>
    public void GetStartPosAndRotation(out Vector3 position, out Quaternion rotation)
    {
        if (targetRoot.Brige is { } bridge)
            (position, rotation) = (bridge.TankStartPosition(), bridge.TankStartRotation());
        else
            targetRoot.GetEntrancePosAndRot(out position, out rotation);
    }

    /// <summary>Where one comes back: at the last point on the map that he has reached, or on the bridge if that is where he was. Else it is where the map begins.</summary>
    public void GetSARevivePos(ref Vector3 position, ref Quaternion rotation)
    {
        var map = Content?.data;
        if (map is { mode: CMapGameMode.PVP } && map.GetPVPModeType() == PVPMode.ChaosFight)
            (position, rotation) = (GetRandomPosition(), Quaternion.Identity);
        else if (map is { mode: CMapGameMode.PVP } or { mode: CMapGameMode.PVE } && Construct_RevivePoint.Current == null)
            (position, rotation) = (targetRoot.GetPVPModeStartPos(0), Quaternion.Identity);
        else if (targetRoot.Brige is { HasTank: true })
            GetStartPosAndRotation(out position, out rotation);
        else if (Construct_RevivePoint.Current is { } point)
            (position, rotation) = (point.RevivePos, point.rotation);
        else
            targetRoot.GetEntrancePosAndRot(out position, out rotation);
    }

    /// <summary>The one that the map asks for, if the player has it; else the one that he has chosen at home. What everybody is to finish, he finishes in an E1.</summary>
    public static TankType TankFor(int limit, CMapGameSceneMode mode) =>
        limit > 0 && PlayerData.Singleton.IfTankContainsData(limit) ? (TankType)limit
        : mode == CMapGameSceneMode.SelfReviewMode ? TankType.E1
        : ShowSingleTankController.GetSelectedOwnedTankType();

    static void Enter(TankType type, Vector3 position, Quaternion rotation)
    {
        if (PlayerTankSetter.instance is not { } setter)
            return;
        NetGameController.instance!.CreateTank_StandAlone(position, rotation, type, setter.Object);
        setter.Init();
    }

    /// <summary>Three drivers of the computer: each for himself, or where the other team begins.</summary>
    /// <param name="player">Where he begins.</param>
    void BringOpponents(PVPMode kind, Vector3 player)
    {
        const int Tries = 12; // for a place with nobody nearby
        var (isBrawl, taken) = (kind == PVPMode.ChaosFight, new List<Vector3> { player });
        for (var seat = Config.teamSize; seat < 2 * Config.teamSize; seat++)
        {
            var start = isBrawl ? Enumerable.Range(0, Tries).Select(_ => GetRandomPosition()).MaxBy(place => taken.Min(other => Vector3.Distance(other, place))) : targetRoot.GetPVPModeStartPos(seat);
            taken.Add(start);
            var made = NetGameController.instance!.CreateTank_StandAlone(start, Space.Turn(0, isBrawl ? -90 : 180), TankType.E1, Scene.Active,
                tank => Construct_Tank.SetUp(tank, TankType.E1, isBrawl ? 0 : Construct_Tank.Team, seat));
            GameOverDetector.Instance?.AddEnemyTank(made.Get<NetTankBody>());
        }
    }
}

using Game.Battle;
using Game.Battle.Levels;
using Game.Showcase;
using Game.Workshop.Things;

namespace Game.Workshop;

// Where and in what one plays who is alone.
public sealed partial class CMapGameSceneModule
{
    /// <summary>Puts the player where a map of this kind begins.</summary>
    public void CreateTankInSAModeGameScene()
    {
        if (Content is not { data.mode: CMapGameMode.SinglePlay } map)
            return;
        GetStartPosAndRotation(out var position, out var rotation);
        Enter(TankFor(map), position, rotation);
    }

    /// <summary>Where one comes to the first map.</summary>
    public void GetStartPosAndRotation(out Vector3 position, out Quaternion rotation)
    {
        if (targetRoot.Brige is { } bridge)
            (position, rotation) = (bridge.TankStartPosition(), bridge.TankStartRotation());
        else
            targetRoot.GetEntrancePosAndRot(out position, out rotation);
    }

    /// <summary>Where one comes back: at the last point on the map that he has reached, or on the bridge if that is where he was.</summary>
    public void GetSARevivePos(ref Vector3 position, ref Quaternion rotation)
    {
        if (targetRoot.Brige is { HasTank: true })
            GetStartPosAndRotation(out position, out rotation);
        else if (Construct_RevivePoint.Current is { } point)
            (position, rotation) = (point.RevivePos, point.rotation);
        else
            targetRoot.GetEntrancePosAndRot(out position, out rotation);
    }

    /// <summary>The one that the map asks for, if the player has it; else the one that he has chosen at home.</summary>
    static TankType TankFor(CMapContent map) =>
        map.limit_type > 0 && PlayerData.Singleton.IfTankContainsData(map.limit_type) ? (TankType)map.limit_type : ShowSingleTankController.GetSelectedOwnedTankType();

    static void Enter(TankType type, Vector3 position, Quaternion rotation)
    {
        if (PlayerTankSetter.instance is not { } setter)
            return;
        NetGameController.instance!.CreateTank_StandAlone(position, rotation, type, setter.Object);
        setter.Init();
    }
}

using Game.Battle.Peers;
using Game.Combat;
using Game.Data.Workshop;
using Game.Workshop;
using Tests.Net;

namespace Tests.Workshop;

/// <summary>One plays alone on a map that the test has drawn.</summary>
static class BuiltBattle
{
    public static CMapRoot Map => CMapGameSceneModule.Instance!.targetRoot;
    public static NetTankBody Player => (NetTankBody)BaseCampObject.localCampObject!;

    /// <param name="drawing">See <see cref="MapDrawing"/>; a stroke ends a line.</param>
    public static void Enter(string drawing)
    {
        CMapCenter.CurrentSAMapDic = new Dictionary<int, CMapContent> { [1] = MapDrawing.Read(drawing.Replace('/', '\n')) };
        new MemoryNet().Join();
        TankNetWorkManager.SharedManager.ApiStartClient_Standalone("ConstructGameScene");
        Frames(4 * Second);
    }

    /// <summary>Puts the player onto the block of a cell.</summary>
    public static void Stand(XYZPos cell, float higher = 0)
    {
        Player.Object.Position = Map.TopOf(cell) + new Vector3(0, higher, 0);
        Frames(15);
    }
}
